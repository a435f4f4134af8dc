import type { Drawing } from '../Drawing';
import { at, picture } from '../svg';
import { gloom, type Ink, type InkName, inks } from './inks';
import * as shots from './shots';

/** A shot's picture: half its width, half its height, and how it is drawn. */
type Look = [halfWidth: number, halfHeight: number, draw: () => string];

const { cyan, gold, mint, azure, lilac, snow, magenta, orange, violet } = inks;

const bolt = (width: number, length: number, ink: InkName, darts = 4): Look => [
  width * 1.8,
  shots.tracerReach(length, darts),
  // Gold ones shine less than what comes the other way.
  () => `<g opacity="${ink === 'gold' ? 0.78 : 1}">${shots.tracer(width, length, inks[ink], darts)}</g>`,
];

/** A shot with a wake, which reaches back from the middle by `length`. */
const fast = (width: number, length: number, ink: InkName, [x, y, draw]: Look): Look => [
  Math.max(x, width),
  Math.max(y, length),
  () => shots.wake(width, length, inks[ink]) + draw(),
];

const pair = (gap: number, [x, y, draw]: Look): Look => [
  x + gap,
  y,
  () => at(-gap, 0, draw()) + at(gap, 0, draw()),
];

/** On a dark ground of its own, as wide as the shot is by these shares. */
const hostile = (rx: number, ry: number, ink: Ink, [x, y, draw]: Look): Look => [
  Math.max(x, rx),
  Math.max(y, ry),
  () => gloom(rx, ry, ink) + draw(),
];

/** What enemies shoot, by the number of the kind. Orange ones are larger: they fly over fire and rock, too. */
const enemyShots: Record<number, Look> = {
  1: hostile(25, 25, magenta, [29, 29, () => shots.orb(15, magenta)]),
  2: hostile(29, 29, orange, [33, 33, () => shots.orb(17, orange)]),
  3: hostile(24, 36, orange, [36, 36, () => shots.petal(25, 45, orange)]),
  4: hostile(34, 26, magenta, [36, 32, () => shots.crescent(46, magenta)]),
  5: hostile(16, 40, magenta, [20, 42, () => shots.needle(14, 58, magenta)]),
  6: hostile(31, 31, violet, [38, 38, () => shots.star(21, 5, violet)]),
  7: hostile(34, 34, orange, [40, 40, () => shots.hoop(23, orange)]),
  8: hostile(19, 27, magenta, [30, 30, () => shots.petal(18, 32, magenta)]),
  10: hostile(24, 36, violet, [32, 38, () => shots.needle(24, 52, violet)]),
  11: hostile(37, 37, magenta, [46, 46, () => shots.orb(24, magenta)]),
  12: hostile(38, 38, orange, [48, 48, () => shots.mine(24, orange)]),
  15: [34, 100, () => at(0, -20, shots.rocket(76, orange, '#C9A0A0'))],
};

/** Colours and sizes of the player's shots go by the calibre, their shapes by the family. */
const calibres: InkName[] = ['cyan', 'cyan', 'gold', 'mint', 'azure', 'lilac', 'snow', 'gold'];

const families: Record<number, (ink: InkName, calibre: number) => Look> = {
  1: (ink) => bolt(16, 66, ink),
  2: (ink, calibre) => bolt(12.5 + calibre * 0.5, 54 + calibre * 2, ink),
  3: (ink) => bolt(8, 42, ink, 3),
  4: (ink) => fast(11, 150, ink, [18, 38, () => shots.needle(11, 52, inks[ink])]),
  5: (ink) => bolt(15, 50, ink, 3),
  6: (ink) => fast(16, 110, ink, [24, 36, () => shots.shard(17, 46, inks[ink])]),
  7: (ink) => [40, 34, () => shots.crescent(50, inks[ink])],
  8: (ink) => fast(24, 130, ink, [38, 56, () => shots.needle(25, 76, inks[ink])]),
  10: (ink) => pair(8, bolt(7, 48, ink, 3)),
  11: (ink) => bolt(11, 40, ink, 2),
  12: (ink) => pair(7, bolt(7, 50, ink, 2)),
  13: (ink) => pair(9, bolt(10, 46, ink)),
  14: (ink) => bolt(20, 108, ink, 2),
  15: (ink) => bolt(24, 92, ink, 2),
  16: (ink) => [24, 40, () => shots.shard(22, 50, inks[ink])],
  17: (ink) => pair(12, [18, 42, () => shots.needle(11, 58, inks[ink])]),
  18: (ink) => [60, 44, () => shots.crescent(76, inks[ink])],
};

const beam = (width: number, ink: InkName): Look => [
  shots.beamPeriod / 2,
  width * 1.3,
  () => at(-shots.beamPeriod / 2, 0, shots.beam(width, inks[ink])),
];

const seeker = (length: number, ink: InkName): Look => [
  length * 0.45,
  length * 1.1,
  () => at(0, -length * 0.2, shots.seeker(length, inks[ink])),
];

const rocket = (length: number, ink: InkName): Look => [
  length * 0.5,
  length * 1.3,
  () => at(0, -length * 0.25, shots.rocket(length, inks[ink])),
];

/** Shots with a look of their own. */
const single: Record<string, Look> = {
  bullet_normal_4_2001: fast(26, 90, 'gold', [84, 62, () => shots.crescent(112, gold)]),
  bullet_normal_17_2001: [74, 54, () => shots.crescent(98, gold)],
  // A ball in name only: whatever is round comes from the enemy.
  bullet_normal_17_6001: fast(60, 150, 'snow', [84, 84, () => shots.star(50, 7, snow)]),
  bullet_shotgun_101_1: [170, 325, () => at(0, 325, shots.buckshot(640, snow, 3))],
  bullet_laser_1_1001: beam(26, 'cyan'),
  bullet_laser_1_3001: beam(26, 'gold'),
  bullet_laser_1_4001: beam(26, 'mint'),
  bullet_laser_1_6001: beam(32, 'azure'),
  bullet_laser_1_7001: beam(36, 'lilac'),
  bullet_laser_4_1001: beam(22, 'snow'),
  bullet_laser_5_4001: beam(40, 'mint'),
  bullet_laser_5_7001: beam(44, 'gold'),
  bullet_laser_6_2001: beam(30, 'gold'),
  bullet_laser_7_2001: beam(60, 'snow'),
  bullet_enemy_laser_2: beam(46, 'magenta'),
  bullet_enemy_laser_3: beam(30, 'magenta'),
  bullet_enemy_laser_5: beam(36, 'orange'),
  bullet_enemy_core_1: beam(60, 'violet'),
  bullet_enemy_core_2: beam(76, 'magenta'),
  bullet_missile_13: rocket(50, 'gold'),
  bullet_missile_16: seeker(54, 'cyan'),
  bullet_missile_24: rocket(52, 'azure'),
  bullet_missile_27: seeker(56, 'lilac'),
  ef_skill_1001: bolt(30, 120, 'cyan', 2),
  ef_skill_1003: beam(44, 'cyan'),
  ef_skill_1004: fast(22, 150, 'azure', [34, 66, () => shots.needle(22, 92, azure)]),
  ef_skill_1007_01: [520, 505, () => at(0, 505, shots.surge(1000, cyan, 5))],
  ef_skill_1007_02: [520, 505, () => at(0, 505, shots.surge(1000, lilac, 8))],
  ef_skill_1007_03: [520, 505, () => at(0, 505, shots.surge(1000, gold, 12))],
  ef_skill_1008: [70, 54, () => shots.crescent(94, mint)],
  ef_skill_1011: [52, 52, () => shots.star(29, 4, snow)],
  ef_skill_1012: beam(70, 'lilac'),
  ef_skill_1013: seeker(72, 'mint'),
  ef_skill_1014: beam(56, 'gold'),
  ef_skill_1016: beam(80, 'mint'),
  ef_skill_5001: rocket(84, 'gold'),
  ef_skill_5002: rocket(84, 'cyan'),
};

function lookOf(name: string): Look | undefined {
  const [, enemy] = /^bullet_enemy_(\d+)$/.exec(name) ?? [];
  if (enemy) return enemyShots[Number(enemy)];
  const [, family, calibre] = /^bullet_normal_(\d+)_(\d+)$/.exec(name) ?? [];
  if (single[name] || !family) return single[name];
  const size = Number(calibre) > 1000 ? Math.floor(Number(calibre) / 1000) : Number(calibre);
  return families[Number(family)]?.(calibres[size % calibres.length], size);
}

/** The picture of a bullet by its name in the bullet table. */
export function drawShot(name: string): Drawing {
  const look = lookOf(name);
  if (!look) throw new Error(`no shot is called "${name}"`);
  const [x, y, draw] = look;
  const [width, height] = [Math.ceil(x) * 2, Math.ceil(y) * 2];
  return {
    name: `bullet/${name}`,
    width,
    height,
    svg: () => picture(() => at(width / 2, height / 2, draw())),
    // Nobody sees tracers and waves stand still.
    density: name.startsWith('bullet_normal_') ? 0.75 : name.startsWith('ef_skill_1007') ? 0.4 : 1,
  };
}
