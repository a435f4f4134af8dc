/*
 * Turns the boss descriptions into named drawings. A boss in one body becomes a single picture
 * with a shadow, and its further coats are the same drawing with another livery. A big boss is
 * split into plates and guns, each drawn round its own origin, with shadows for the plates and for
 * the whole. Bosses are drawn nose up, so their draw functions are wrapped in the same enemyTurn
 * before they are centred.
 */
import type { BossKind } from 'client/Script/data/battle/bossKinds';
import type { Drawing } from '../Drawing';
import { type Point, at, glow, n, path, radial, random, ring, rounded } from '../svg';
import {
  type Boss,
  bossPlanes,
  bosses,
  liveries,
  secondCoats,
  secondPlaneCoats,
  thirdPlaneCoats,
} from './bosses';
import { drawBoss, drawBossBody, drawBossWing } from './drawBoss';
import { drawEngine, drawGunBase, drawGunHead, type Livery } from './machine';
import { plate, turnedBy } from './metal';
import { centred, enemyTurn, shadow } from './sprites';

/** How large the bosses in one body are beside those of many parts. */
const planeScale = 0.6;

const drawPlane = (boss: Boss) => () => turnedBy(enemyTurn, () => at(0, 0, drawBoss(boss), planeScale));

/** Bosses in one body: one picture and its shadow each. */
export const bossPlaneSprites: Drawing[] = Object.entries(bossPlanes).flatMap(([number, boss]) => {
  // The half size of 300 by 200 is the 500 by 330 of a big boss's whole shadow times 0.6, rounded
  // up from 198.
  const name = `plane/prefab_enemy_boss_${number}`;
  const draw = drawPlane(boss);
  return [centred(name, 300, 200, draw), shadow(name, 300, 200, draw)];
});

/**
 * Each key in `coats` has to exist in bossPlanes as well: spreading a missing entry would leave a
 * boss with a livery and no body. No shadows are made, as the outline stays the same.
 */
const repainted = (coats: Record<string, Livery>, coat: string): Drawing[] =>
  Object.entries(coats).map(([number, livery]) =>
    centred(
      `plane/prefab_enemy_boss_${number}_${coat}`,
      300,
      200,
      drawPlane({ ...bossPlanes[number], livery }),
    ),
  );

export const bossPlaneCoats = repainted(secondPlaneCoats, 'second');
export const bossPlaneThirdCoats = repainted(thirdPlaneCoats, 'third');

type Part = [name: string, halfWidth: number, halfHeight: number, draw: () => string];

const platesOf = (boss: Boss): Part[] => [
  ['body', 180, 320, () => drawBossBody(boss)],
  ['wing_right', 350, 280, () => drawBossWing(boss, 1)],
  ['wing_left', 350, 280, () => drawBossWing(boss, -1)],
  ['engine', 60, 130, () => drawEngine(boss.livery)],
];
/**
 * Kept apart from the plates because guns get pictures but no shadows.
 */
const gunsOf = ({ livery }: Boss): Part[] => [
  ['gun_base', 60, 60, () => drawGunBase(livery)],
  ['gun', 60, 90, () => drawGunHead(livery)],
];

const partOf =
  (folder: string) =>
  ([name, halfWidth, halfHeight, draw]: Part): Drawing =>
    centred(`${folder}/${name}`, halfWidth, halfHeight, () => turnedBy(enemyTurn, draw));

/** The parts of a big boss, each around its own joint: what can be shot off is a picture of its own. */
function partsOf(number: string, boss: Boss): Drawing[] {
  // The density stands after the spread, so that it wins over one set by shadow().
  const dark = (name: string, halfWidth: number, halfHeight: number, draw: () => string) => ({
    ...shadow(`boss/${number}/${name}`, halfWidth, halfHeight, () => turnedBy(enemyTurn, draw)),
    density: 0.25,
  });
  return [
    ...[...platesOf(boss), ...gunsOf(boss)].map(partOf(`boss/${number}`)),
    ...platesOf(boss).map((plate) => dark(...plate)),
    dark('whole', 500, 330, () => drawBoss(boss)),
  ];
}

export const bossPartCoats: Drawing[] = Object.entries(secondCoats).flatMap(([number, { livery }]) => {
  // Object.entries gives its keys as strings, hence the Number(). Only the livery is replaced, so
  // joints and outlines stay those of the first coat.
  const boss = { ...bosses[Number(number) as BossKind], livery };
  return [...platesOf(boss), ...gunsOf(boss)].map(partOf(`boss/${number}/second`));
});

/** A hole that has burnt out, laid over the stump of a part that has gone: nothing there shines any more. */
function scorch(r: number, seed: number): string {
  // One seeded sequence feeds first the hole and then the cracks, so an extra call to chance()
  // changes everything drawn after it.
  const chance = random(seed);
  const hole = path(
    rounded(
      Array.from({ length: 14 }, (_, i): Point => {
        // Fourteen steps of 0.4488 make a full turn of 6.283. With chance from 0 to 1, a radius of
        // 30 gives an edge between 18.6 and 33.6 from the middle.
        const [angle, reach] = [i * 0.4488, r * (0.62 + chance() * 0.5)];
        return [reach * Math.cos(angle), reach * Math.sin(angle), r * 0.1];
      }),
    ),
  );
  const embers = radial(0, 0, r, [
    [0, '#3E1A16'],
    [0.35, '#24100F'],
    [0.75, '#0E0A12'],
    [1, '#07060C'],
  ]);
  const cracks = Array.from({ length: 5 }, (_, i) => {
    // Five steps of 1.26 go about once round. A crack starts at r, bends halfway and ends at 1.5
    // to 2.3 times r: at most 69 for a radius of 30, just inside the picture's half size of 70.
    const from = i * 1.26 + chance() * 0.9;
    const bend = from + (chance() - 0.5) * 0.7;
    const end = r * (1.5 + chance() * 0.8);
    const point = (angle: number, reach: number) =>
      `${n(reach * Math.cos(angle))} ${n(reach * Math.sin(angle))}`;
    return `<path d="M${point(from, r)}L${point(bend, (r + end) / 2)}L${point(from, end)}" fill="none" stroke="#07060C" stroke-width="3" stroke-linejoin="round" opacity=".8"/>`;
  }).join('');
  return (
    glow(0, 0, r * 1.7, r * 1.7, [
      [0, '#05060F', 0.9],
      [0.5, '#05060F', 0.55],
      [1, '#05060F', 0],
    ]) + `<path d="${hole}" fill="${embers}" stroke="#4A3A40" stroke-width="2"/>${cracks}`
  );
}

/** Six blades over a reactor that can't be hurt yet: where nothing shines, there is nothing to shoot at. */
function lid(r: number): string {
  const { steel, mid, dark } = liveries.night;
  // A blade spans 1.62 radians while the next one starts after 1.05, so neighbours overlap and
  // close the middle.
  const blade = (turn: number) => {
    const point = (angle: number, reach: number, corner = 0): Point => [
      reach * r * Math.cos(turn + angle),
      reach * r * Math.sin(turn + angle),
      corner,
    ];
    const outline = [
      point(0, 0.04),
      point(0.5, 0.9, 3),
      point(1.05, 0.93, 3),
      point(1.62, 0.86, 3),
      point(1.5, 0.4),
    ];
    return plate(outline, { fill: mid, bevel: 3, shadow: 2 });
  };
  return (
    plate(ring(0, 0, r, 36), { fill: steel, bevel: 5, shadow: 3 }) +
    `<circle r="${n(r * 0.9)}" fill="${dark}"/>` +
    Array.from({ length: 6 }, (_, i) => blade((i * Math.PI) / 3)).join('') +
    `<circle r="${n(r * 0.09)}" fill="${dark}" stroke="#0A0E1C" stroke-width="2"/>`
  );
}

export const bossPartSprites: Drawing[] = [
  centred('boss/lid', 72, 72, () => lid(66)),
  ...Object.entries(bosses).flatMap(([number, boss]) => partsOf(number, boss)),
  ...[3, 7, 11].map((seed, i) => centred(`boss/scorch_${i}`, 70, 70, () => scorch(30, seed))),
];
