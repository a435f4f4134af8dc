/*
 * Describes the bosses as data: colours, a body shape, a wing shape and the places where the
 * pieces meet. The entries point into one shared table of liveries, and the coat tables offer
 * another livery for the same form. Places are written for the right side and mirrored when drawn,
 * with 0, 0 in the middle of the body and y growing towards the tail. A coat is joined to its boss
 * by key, so its key has to exist in the matching boss table.
 */
import { type BossKind, bossKinds } from 'client/Script/data/battle/bossKinds';
import type { Livery } from './machine';
import type { BodyShape, WingShape } from './machineShapes';

/**
 * Shared greys that each livery spreads first, so that its own colours win. Only ember keeps all
 * four; the others replace steel, mid and dark, which leaves `pit` the same for all of them.
 */
const metal = { steel: '#7F8BA8', mid: '#566180', dark: '#262D47', pit: '#0D1226' };

/**
 * With `satisfies`, each entry is checked to be a whole Livery while the names stay known, so a
 * misspelt `liveries.jade` fails to compile. Entries are shared, not copied: a new tone in ember
 * shows on 201 and 209 and also on the second coats of 205, 210 and 308.
 */
export const liveries = {
  ember: { ...metal, main: '#C8452F', deep: '#8C2A2A', trim: '#FFB24A', glow: '#FF3FA4' },
  orchid: {
    ...metal,
    steel: '#8D86B8',
    mid: '#5A5488',
    dark: '#2A2448',
    main: '#8A4FD8',
    deep: '#553092',
    trim: '#FF8AD8',
    glow: '#FF5AC8',
  },
  brass: {
    ...metal,
    steel: '#9C917E',
    mid: '#6A6052',
    dark: '#332C2C',
    main: '#C98A2E',
    deep: '#8A5320',
    trim: '#FFE08A',
    glow: '#FF6A3C',
  },
  jade: {
    ...metal,
    steel: '#86A098',
    mid: '#4F6B68',
    dark: '#20343A',
    main: '#2F9070',
    deep: '#1D5E54',
    trim: '#D8F06A',
    glow: '#8CFF5A',
  },
  olive: {
    ...metal,
    steel: '#98A088',
    mid: '#62695A',
    dark: '#2B3030',
    main: '#7C8446',
    deep: '#535A34',
    trim: '#FF9A3C',
    glow: '#FF5A3C',
  },
  bone: {
    ...metal,
    steel: '#C9C2B4',
    mid: '#867F78',
    dark: '#38323A',
    main: '#A8324A',
    deep: '#6E2038',
    trim: '#FFD9A0',
    glow: '#FF4A5A',
  },
  night: {
    ...metal,
    steel: '#6A7290',
    mid: '#454B68',
    dark: '#1E2236',
    main: '#39405E',
    deep: '#252A44',
    trim: '#FFC23E',
    glow: '#FFB03C',
  },
  crimson: {
    ...metal,
    steel: '#747C98',
    mid: '#4C5270',
    dark: '#241C2E',
    main: '#9C1F3A',
    deep: '#5E1430',
    trim: '#FF7A8A',
    glow: '#FF3C7C',
  },
} satisfies Record<string, Livery>;

/** A big machine: a body, a pair of wings, engines at the back and turrets on the wings. */
export interface Boss {
  /**
   * The one field that a further coat replaces. A coat should differ from the one before it, or
   * the boss looks unchanged when it returns: 203 goes from brass to crimson to jade.
   */
  livery: Livery;
  /**
   * A key into bodyShapes, not a shape of its own, so an edit there changes each boss that names
   * it. The crab and the spider, for example, share the body 'crab' and differ in wings and
   * livery.
   */
  body: BodyShape;
  /**
   * A key into wingShapes. The wing is drawn round its own origin, once with side 1 and once with
   * side -1, and is then moved to the joint, so one shape fits bodies of different width.
   */
  wings: WingShape;
  /** Where the joint of the right wing lies. */
  joint: [x: number, y: number];
  /**
   * Middle of the right engine, measured from the middle of the body. The values of y run from 120
   * to 176, behind the middle, and the body is painted later and covers whatever overlaps it. The
   * separate engine picture of a big boss is drawn round its own origin and doesn't contain this
   * offset.
   */
  engine: [x: number, y: number];
  /** Turrets, for the right side. */
  guns: [x: number, y: number][];
}

/** The bosses whose parts can be shot off one by one. */
export const bosses: Record<BossKind, Boss> = {
  [bossKinds.battleship]: {
    livery: liveries.ember,
    body: 'helm',
    wings: 'scythe',
    joint: [104, 0],
    engine: [62, 150],
    guns: [[248, -12]],
  },
  [bossKinds.crab]: {
    livery: liveries.orchid,
    body: 'crab',
    wings: 'claw',
    joint: [126, 10],
    engine: [58, 120],
    guns: [[170, 16]],
  },
  [bossKinds.manta]: {
    livery: liveries.brass,
    body: 'lance',
    wings: 'arrow',
    joint: [84, 10],
    engine: [44, 156],
    guns: [[234, 76]],
  },
  [bossKinds.orb]: {
    livery: liveries.jade,
    body: 'orb',
    wings: 'blades',
    joint: [126, 0],
    engine: [56, 126],
    guns: [[210, -52]],
  },
  [bossKinds.ark]: {
    livery: liveries.olive,
    body: 'ark',
    wings: 'slab',
    joint: [100, 0],
    engine: [50, 176],
    guns: [[304, 14]],
  },
  [bossKinds.spider]: {
    livery: liveries.bone,
    body: 'crab',
    wings: 'disc',
    joint: [124, 10],
    engine: [58, 120],
    guns: [],
  },
  [bossKinds.dreadnought]: {
    livery: liveries.crimson,
    body: 'ark',
    wings: 'scythe',
    joint: [102, 20],
    engine: [50, 176],
    guns: [[248, 8]],
  },
  [bossKinds.cruiser]: {
    livery: liveries.night,
    body: 'orb',
    wings: 'arrow',
    joint: [130, 0],
    engine: [56, 126],
    guns: [[280, 66]],
  },
};

/** The bosses that fight in one body, smaller than the others. */
export const bossPlanes: Record<string, Boss> = {
  201: {
    livery: liveries.ember,
    body: 'lance',
    wings: 'scythe',
    joint: [78, 20],
    engine: [42, 150],
    guns: [[222, 8]],
  },
  202: {
    livery: liveries.orchid,
    body: 'helm',
    wings: 'arrow',
    joint: [98, 0],
    engine: [58, 150],
    guns: [[248, 66]],
  },
  203: { livery: liveries.brass, body: 'crab', wings: 'slab', joint: [122, 10], engine: [58, 120], guns: [] },
  204: {
    livery: liveries.crimson,
    body: 'orb',
    wings: 'claw',
    joint: [132, 10],
    engine: [56, 126],
    guns: [],
  },
  205: { livery: liveries.jade, body: 'lance', wings: 'blades', joint: [80, 0], engine: [42, 150], guns: [] },
  206: { livery: liveries.olive, body: 'helm', wings: 'disc', joint: [98, 0], engine: [58, 150], guns: [] },
  207: {
    livery: liveries.night,
    body: 'ark',
    wings: 'arrow',
    joint: [98, -20],
    engine: [50, 170],
    guns: [[248, 46]],
  },
  208: {
    livery: liveries.bone,
    body: 'orb',
    wings: 'scythe',
    joint: [128, 0],
    engine: [56, 126],
    guns: [[272, -12]],
  },
  209: {
    livery: liveries.ember,
    body: 'crab',
    wings: 'blades',
    joint: [126, 0],
    engine: [58, 120],
    guns: [],
  },
  210: { livery: liveries.orchid, body: 'ark', wings: 'claw', joint: [98, 0], engine: [50, 170], guns: [] },
  211: {
    livery: liveries.crimson,
    body: 'helm',
    wings: 'slab',
    joint: [98, 0],
    engine: [58, 150],
    guns: [[300, 14]],
  },
  308: {
    livery: liveries.jade,
    body: 'crab',
    wings: 'arrow',
    joint: [122, 0],
    engine: [58, 120],
    guns: [[272, 66]],
  },
  309: { livery: liveries.brass, body: 'orb', wings: 'disc', joint: [128, 0], engine: [56, 126], guns: [] },
};

/** Second coats, with the light of the reactor and the flames. */
export const secondCoats: Partial<Record<BossKind, { livery: Livery; glow: string; flame: string }>> = {
  [bossKinds.crab]: { livery: liveries.jade, glow: 'mint', flame: 'green' },
  [bossKinds.manta]: { livery: liveries.crimson, glow: 'magenta', flame: 'pink' },
  [bossKinds.ark]: { livery: liveries.orchid, glow: 'magenta', flame: 'pink' },
};

/** Second coats of the smaller bosses. */
export const secondPlaneCoats: Record<string, Livery> = {
  201: liveries.night,
  202: liveries.jade,
  203: liveries.crimson,
  205: liveries.ember,
  206: liveries.orchid,
  207: liveries.bone,
  208: liveries.brass,
  209: liveries.night,
  210: liveries.ember,
  308: liveries.ember,
  309: liveries.orchid,
};

/** Third coats of the smaller bosses. */
export const thirdPlaneCoats: Record<string, Livery> = {
  203: liveries.jade,
  206: liveries.night,
  308: liveries.orchid,
  309: liveries.crimson,
};
