import { type BossKind, bossKinds } from 'client/Script/data/battle/bossKinds';

// How the big bosses are armed and how they move. Places are those of the drawings, nose up, with y upwards.

export type Side = 'left' | 'right';

/** What carries a part: the hull, or one of its pairs of limbs, at whose joint the part's place is measured. */
export type Carrier = 'hull' | 'wing' | 'engine';

/** What can be hurt first, and what only when that is off. All at once, unless it says otherwise. */
type Turn = 1 | 2 | 3;

export type Mount = { turn?: Turn } & (
  | { kind: 'turret'; on: Carrier; x: number; y: number; size: number; side?: Side }
  /** A whole limb that breaks off. */
  | { kind: 'wing' | 'engine'; side?: Side }
  /** The reactor. */
  | { kind: 'core' }
  /** Hull and wings as one. */
  | { kind: 'whole' }
);

/**
 * Seconds, and the place at that moment; the game flies smoothly through them. Who leans turns all its guns and beams:
 * above 0, towards the right edge.
 */
export type Way = [time: number, x: number, y: number, lean?: number][];

export interface BossStage {
  /** In the order in which the tables count them. */
  parts: Mount[];
  /** Where it flies while it fights; it ends where it began. */
  way: Way;
}

/** How it comes into the battle. */
export type Entry = 'dive' | 'overhead' | 'descend';

/** A pair of limbs that nobody can shoot off: from stage to stage they change its outline. */
export interface Shell {
  limb: 'wing' | 'engine';
  /** Of the joint on the right side. */
  x: number;
  y: number;
  angle: number;
  size: number;
  /** It unfolds with this stage, if it isn't there from the beginning. */
  from?: number;
  /** It breaks off with this stage, if it isn't there to the end. */
  until?: number;
  /** It comes off in the middle of a stage, with the last mood. */
  isArmour?: true;
}

export interface BossPlan {
  entry: Entry;
  /** Where it flies when its last body has no more than a share of its health left. With the last one, its armour comes off. */
  moods?: [share: number, way: Way][];
  /** The height at which it comes down from its leaps. */
  landing?: number;
  shells?: Shell[];
  stages: BossStage[];
  /** Degrees by which the wings move as it flies, and seconds for one beat. */
  beat: [angle: number, seconds: number];
}

const turret = (on: Carrier, x: number, y: number, size = 0.85): Mount => ({
  ...{ kind: 'turret', on },
  ...{ x, y, size },
});
const wing: Mount = { kind: 'wing' };
const engine: Mount = { kind: 'engine' };
const core: Mount = { kind: 'core' };

const inTurn = (turn: Turn, mount: Mount): Mount => ({ ...mount, turn });

const onSide = (mount: Mount, side: Side): Mount => ({ ...mount, side }) as Mount;

/** From the left tip inwards, the middle, and out again to the right tip. */
const across = (half: Mount[], middle: Mount[] = []): Mount[] => [
  ...half.map((mount) => onSide(mount, 'left')),
  ...middle,
  ...half.map((mount) => onSide(mount, 'right')).reverse(),
];

/** Where bosses fight. */
export const home = { x: 0, y: 430 };

const around = (...points: Way): Way => {
  const last = points.at(-1)!;
  return [[0, home.x, home.y], ...points.slice(0, -1), [last[0], home.x, home.y]];
};

// With its wings it fills the screen, and has little room; without them it is all the faster.
const slow = around([2.5, 35, 440], [5, 0, 415], [7.5, -35, 440], [10, 0, 0]);
const wide = around([2, 60, 460], [4, 0, 400], [6, -60, 460], [8, 0, 0]);
const eight = around([1.5, 45, 480], [3, 60, 390], [4.5, 0, 430], [6, -45, 480], [7.5, -60, 390], [9, 0, 0]);
/** Backs away, comes down at the player, and withdraws. */
const charge = around(
  ...([[1.6, 0, 500], [2.8, 40, 270], [4.2, 80, 420], [5.8, 0, 500], [7, -40, 270], [8.4, -80, 420]] as Way), // prettier-ignore
  [10, 0, 0],
);
/** Comes down at the player, turns its guns from edge to edge, and takes a breath: as long as a cycle of these. */
const broadside = around(
  ...([[1.4, 0, 380], [3.6, -40, 460, -14], [6.4, 40, 450, 14], [7.4, 0, 500]] as Way), // prettier-ignore
  [8.4, 0, 0],
);
/** Swings its beam across the field like a sword, and back: as long as two cycles of the beam. */
const sword = around(
  [1.2, -50, 470, -15],
  [2.8, -50, 450, -15],
  [5, 50, 430, 15],
  [6, 50, 450, 15],
  [8.8, 50, 450, 15],
  [11, -50, 430, -15],
  [12, 0, 0],
);
/** Turns to the right and to the left, and its two lights with it. */
const lighthouse = around(
  [1.4, 0, 470, -21],
  [2.6, 0, 470, -21],
  [6.4, 0, 440, 21],
  [10.6, 0, 470, 21],
  [14.4, 0, 440, -21],
  [16, 0, 0],
);
const landing = 300;
/** Crouches, leaps out of sight, and comes down again. */
const leaps = around(
  ...([[1.2, 45, 480], [2.4, -45, 400], [3.4, 0, 470], [3.9, 0, 380]] as Way), // prettier-ignore
  ...([[4.4, 0, 1500], [7.8, 0, 1500], [8.3, 0, landing], [8.8, 0, 0]] as Way), // prettier-ignore
);
/** Waits at one side, then at the other. */
const darts = around([1, 230, 450], [2.6, 230, 440], [3.8, -230, 450], [5.4, -230, 440], [6.4, 0, 0]);

/** Carries its cage of light to one side, and to the other: as long as two cycles of the beams. */
const cage = around([2.4, 0, 450], [5.4, 150, 430], [6.4, 130, 450], [8.4, 130, 450], [11.2, -150, 430], [12, 0, 0]); // prettier-ignore
/** Swings like a bell, and all that it shoots with it. */
const bell = around([1.2, 130, 460, 7], [3.6, -130, 460, -7], [4.8, 0, 0]);

/** Each on the left and on the right. */
const pairs = (...half: Mount[]): Mount[] =>
  half.flatMap((mount) => [onSide(mount, 'left'), onSide(mount, 'right')]);

export const plans: Record<BossKind, BossPlan> = {
  /** Turrets, broadsides, then wings and engines, until the bare hull fights on. */
  [bossKinds.battleship]: {
    entry: 'dive',
    beat: [1.5, 4],
    stages: [
      { parts: across([turret('wing', 222, 96, 0.75), turret('wing', 142, 8)]), way: slow },
      { parts: across([turret('wing', 46, -14, 0.8), turret('engine', 0, -36, 0.7)]), way: broadside },
      { parts: [...across([wing]), turret('hull', 0, 92)], way: sword },
      { parts: [...across([engine]), core], way: darts },
    ],
  },
  /** Crossing salvos, then it strikes with its claws. */
  [bossKinds.crab]: {
    entry: 'overhead',
    beat: [7, 2.4],
    stages: [
      { parts: across([turret('wing', 164, -10, 0.85), turret('wing', 56, -12, 0.8)]), way: eight },
      { parts: across([wing, engine], [core]), way: charge },
    ],
  },
  [bossKinds.manta]: {
    entry: 'dive',
    beat: [2.5, 3],
    stages: [
      { parts: across([turret('wing', 206, -92, 0.6), turret('wing', 132, -62, 0.8)]), way: wide },
      { parts: across([turret('wing', 50, -16, 0.8), turret('engine', 0, -36, 0.7)]), way: eight },
      { parts: across([wing, engine], [core]), way: charge },
    ],
  },
  /** Its lights are in its heart: they go out last. */
  [bossKinds.orb]: {
    entry: 'descend',
    beat: [5, 5],
    stages: [
      { parts: across([turret('wing', 150, 62, 0.6), turret('wing', 150, -10, 0.6)]), way: slow },
      { parts: across([turret('wing', 46, 0, 0.8), turret('engine', 0, -36, 0.7)]), way: wide },
      { parts: across([wing, engine], [inTurn(2, core)]), way: lighthouse },
    ],
  },
  /** Armour all over, and what it has hidden. */
  [bossKinds.ark]: {
    entry: 'descend',
    moods: [[1 / 3, darts]],
    beat: [0.6, 5],
    shells: [
      { limb: 'wing', x: 66, y: 60, angle: 40, size: 0.74, from: 2, isArmour: true },
      { limb: 'wing', x: 72, y: -60, angle: -30, size: 0.92, from: 2 },
      { limb: 'engine', x: 96, y: -96, angle: -14, size: 0.9, from: 2 },
      { limb: 'engine', x: 34, y: -150, angle: 0, size: 1, from: 2 },
    ],
    stages: [
      { parts: [{ kind: 'whole' }], way: slow },
      { parts: [core], way: darts },
    ],
  },
  /** All its limbs fight at once, but the wheels lie behind their lids until the guns above them are gone. */
  [bossKinds.spider]: {
    entry: 'overhead',
    landing,
    beat: [9, 1.8],
    stages: [
      {
        parts: [
          ...across([turret('hull', 62, 92, 0.7)]),
          ...across([inTurn(2, engine)]),
          turret('hull', 0, 112, 0.7),
          ...across([inTurn(3, wing)]),
        ],
        way: leaps,
      },
    ],
  },
  /**
   * It bristles with guns, and loses a deck with each stage: guns that fire come first, armoured hatches after them. At the
   * end nothing is left but its heart.
   */
  [bossKinds.dreadnought]: {
    entry: 'dive',
    beat: [1, 5],
    shells: [
      { limb: 'wing', x: 96, y: -120, angle: -34, size: 0.86, until: 1 },
      { limb: 'wing', x: 70, y: 130, angle: 42, size: 0.6, until: 2 },
      { limb: 'engine', x: 128, y: -70, angle: 0, size: 1, until: 3 },
    ],
    stages: [
      {
        parts: [
          ...pairs(turret('wing', 150, 26, 0.95), turret('wing', 58, -8, 0.95)),
          ...pairs(turret('hull', 50, -96, 0.85)),
          turret('hull', 0, -16, 1.2),
          ...pairs(turret('wing', 206, 86), turret('hull', 56, 66), turret('hull', 50, 146, 0.8)),
          turret('hull', 0, 110, 0.8),
        ],
        way: slow,
      },
      {
        parts: [
          turret('hull', 0, 0, 1.3),
          ...pairs(turret('wing', 196, 74, 0.95), turret('engine', 0, -36, 0.8)),
          ...pairs(turret('wing', 116, 12), turret('wing', 40, -14, 0.8), turret('hull', 56, 84)),
          ...pairs(turret('hull', 46, 150, 0.75), turret('hull', 52, -100, 0.75)),
        ],
        way: wide,
      },
      {
        parts: [
          turret('hull', 0, -30, 1.4),
          ...pairs(turret('wing', 160, 34, 1), turret('wing', 64, -6, 1)),
          turret('hull', 0, -130, 0.9),
          ...pairs(turret('hull', 56, 60), turret('hull', 50, 140, 0.8)),
          turret('hull', 0, 100, 0.8),
          ...pairs(turret('hull', 50, -96, 0.75)),
          turret('hull', 0, 170, 0.6),
        ],
        way: charge,
      },
      {
        parts: [
          inTurn(2, core),
          ...pairs(wing, engine, turret('hull', 54, -104)),
          ...pairs(turret('wing', 110, 10, 0.95)),
          ...pairs(turret('hull', 56, 66)),
          turret('hull', 0, 130, 0.9),
        ],
        way: eight,
      },
    ],
  },
  /** Its wings are only a coat. */
  [bossKinds.cruiser]: {
    entry: 'overhead',
    moods: [
      [5 / 6, cage],
      [4 / 6, bell],
      [1 / 2, charge],
    ],
    beat: [4, 2],
    shells: [
      { limb: 'wing', x: 90, y: -20, angle: 38, size: 0.62, from: 2, isArmour: true },
      { limb: 'engine', x: 50, y: -120, angle: 0, size: 0.9, from: 2 },
    ],
    stages: [
      { parts: [{ kind: 'whole' }], way: eight },
      { parts: [core], way: darts },
    ],
  },
};
