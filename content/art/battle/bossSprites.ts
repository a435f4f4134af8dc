import type { Drawing } from '../Drawing';
import { type Point, at, glow, n, path, radial, random, rounded } from '../svg';
import { type Boss, bossPlanes, bosses } from './bosses';
import { drawBoss, drawBossBody, drawBossWing } from './drawBoss';
import { drawEngine, drawGunBase, drawGunHead } from './machine';
import { turnedBy } from './metal';
import { centred, enemyTurn, shadow } from './sprites';

/** How large the bosses in one body are beside those of many parts. */
const planeScale = 0.6;

/** Bosses in one body: one picture and its shadow each. */
export const bossPlaneSprites: Drawing[] = Object.entries(bossPlanes).flatMap(([number, boss]) => {
  const name = `plane/prefab_enemy_boss_${number}`;
  const draw = () => turnedBy(enemyTurn, () => at(0, 0, drawBoss(boss), planeScale));
  return [centred(name, 300, 200, draw), shadow(name, 300, 200, draw)];
});

/** The parts of a big boss, each around its own joint: what can be shot off is a picture of its own. */
function partsOf(number: string, boss: Boss): Drawing[] {
  const part = (name: string, halfWidth: number, halfHeight: number, draw: () => string) =>
    centred(`boss/${number}/${name}`, halfWidth, halfHeight, () => turnedBy(enemyTurn, draw));
  const dark = (name: string, halfWidth: number, halfHeight: number, draw: () => string) => ({
    ...shadow(`boss/${number}/${name}`, halfWidth, halfHeight, () => turnedBy(enemyTurn, draw)),
    density: 0.25,
  });
  const plates: [name: string, halfWidth: number, halfHeight: number, draw: () => string][] = [
    ['body', 180, 320, () => drawBossBody(boss)],
    ['wing_right', 350, 280, () => drawBossWing(boss, 1)],
    ['wing_left', 350, 280, () => drawBossWing(boss, -1)],
    ['engine', 60, 130, () => drawEngine(boss.livery)],
  ];
  return [
    ...plates.flatMap((plate) => [part(...plate), dark(...plate)]),
    part('gun_base', 60, 60, () => drawGunBase(boss.livery)),
    part('gun', 60, 90, () => drawGunHead(boss.livery)),
    dark('whole', 500, 330, () => drawBoss(boss)),
  ];
}

/** A burnt hole with glowing cracks, laid over the stump of a part that has gone. */
function scorch(r: number, seed: number): string {
  const chance = random(seed);
  const hole = path(
    rounded(
      Array.from({ length: 14 }, (_, i): Point => {
        const [angle, reach] = [i * 0.4488, r * (0.62 + chance() * 0.5)];
        return [reach * Math.cos(angle), reach * Math.sin(angle), r * 0.1];
      }),
    ),
  );
  const embers = radial(0, 0, r, [
    [0, '#FFD06A'],
    [0.3, '#FF6A18'],
    [0.7, '#7A1A12'],
    [1, '#1A0A14'],
  ]);
  const cracks = Array.from({ length: 5 }, (_, i) => {
    const from = i * 1.26 + chance() * 0.9;
    const bend = from + (chance() - 0.5) * 0.7;
    const end = r * (1.5 + chance() * 0.8);
    const point = (angle: number, reach: number) =>
      `${n(reach * Math.cos(angle))} ${n(reach * Math.sin(angle))}`;
    return `<path d="M${point(from, r)}L${point(bend, (r + end) / 2)}L${point(from, end)}" fill="none" stroke="#FF8A2E" stroke-width="2" stroke-linejoin="round" opacity=".85"/>`;
  }).join('');
  return (
    glow(0, 0, r * 1.7, r * 1.7, [
      [0, '#05060F', 0.9],
      [0.5, '#05060F', 0.55],
      [1, '#05060F', 0],
    ]) + `<path d="${hole}" fill="${embers}" stroke="#FF7A1E" stroke-width="3"/>${cracks}`
  );
}

export const bossPartSprites: Drawing[] = [
  ...Object.entries(bosses).flatMap(([number, boss]) => partsOf(number, boss)),
  ...[3, 7, 11].map((seed, i) => centred(`boss/scorch_${i}`, 70, 70, () => scorch(30, seed))),
];
