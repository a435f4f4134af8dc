import type { Drawing } from '../Drawing';
import { at, picture } from '../svg';
import { beams } from './beams';
import { gloom, type Ink, type InkName, inks } from './inks';
import * as shots from './shots';

/** A shot's picture: half its width, half its height, and how it is drawn. */
type Look = [halfWidth: number, halfHeight: number, draw: () => string];

const { cyan, gold, lilac, magenta, orange, violet } = inks;

/** A link of the player's stream: its picture is as high as the way to the next one. */
const link = (
  outline: shots.Outline,
  width: number,
  length: number,
  ink: InkName,
  accent?: InkName,
  light?: number,
): Look => [
  width * (accent ? 1.35 : 1.1),
  (length * shots.stride) / 2,
  () => shots.link(outline, width, length, inks[ink], accent && inks[accent], light),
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

/**
 * Colours of the player's shots go by the calibre, their shapes by the family. None is yellow: over rock and sand that
 * looks like danger.
 */
const calibres: InkName[] = ['cyan', 'cyan', 'azure', 'mint', 'azure', 'lilac', 'snow', 'cyan'];

const families: Record<number, [outline: shots.Outline, width: number, length: number]> = {
  1: ['leaf', 16, 50],
  2: ['leaf', 22, 64],
  3: ['arrow', 24, 48],
  4: ['nib', 17, 52],
  5: ['spear', 34, 78],
  6: ['shard', 22, 44],
  7: ['wing', 54, 46],
  8: ['spear', 32, 80],
  10: ['nib', 20, 56],
  11: ['arrow', 22, 40],
  12: ['leaf', 15, 44],
  13: ['arrow', 30, 44],
  14: ['spear', 34, 100],
  15: ['spear', 38, 90],
  16: ['shard', 26, 50],
  17: ['wing', 42, 44],
  18: ['wing', 116, 84],
};

/** Fine shots fly between glints of the other metal. */
const accentOf = (ink: InkName): InkName => (ink === 'gold' ? 'snow' : 'gold');

const beam = (width: number, ink: InkName): Look => [
  shots.beamPeriod / 2,
  width * 1.3,
  () => at(-shots.beamPeriod / 2, 0, shots.beam(width, inks[ink])),
];

/** A missile, on the light that it draws behind it. */
const missile = (length: number, ink: InkName, draw: () => string): Look => [
  length * 0.5,
  length * 2.2,
  () => shots.plume(length * 0.3, length * 2.2, inks[ink]) + draw(),
];

const seeker = (length: number, ink: InkName): Look =>
  missile(length, ink, () => at(0, -length * 0.2, shots.seeker(length, inks[ink])));

const rocket = (length: number, ink: InkName): Look =>
  missile(length, ink, () => at(0, -length * 0.25, shots.rocket(length, inks[ink])));

/** A heavy front that pushes through, with a plume behind it. */
const ram = (width: number, ink: InkName, accent: InkName): Look => [
  width * 1.35,
  width * 1.1,
  () =>
    shots.plume(width * 0.3, width * 1.1, inks[ink]) +
    at(0, -width * 0.1, shots.link('wing', width, width * 0.8, inks[ink], inks[accent])) +
    at(0, width * 0.1, shots.link('wing', width * 0.7, width * 0.6, inks[accent])),
];

/** Shots with a look of their own. */
const single: Record<string, Look> = {
  // Those that look for their targets.
  bullet_normal_6_3001: seeker(54, 'mint'),
  bullet_normal_6_5001: seeker(54, 'lilac'),
  bullet_normal_7_3001: rocket(62, 'mint'),
  bullet_normal_11_5001: link('arrow', 46, 62, 'lilac', 'gold'),
  // A ball in name only: whatever is round comes from the enemy.
  bullet_normal_17_6001: ram(150, 'snow', 'gold'),
  bullet_shotgun_101_1: [190, 415, () => at(0, 415, shots.buckshot(820, cyan, 3))],
  bullet_missile_13: rocket(64, 'cyan'),
  bullet_missile_16: seeker(66, 'cyan'),
  bullet_missile_24: rocket(64, 'azure'),
  bullet_missile_27: seeker(76, 'lilac'),
  ef_skill_1001: link('leaf', 56, 124, 'gold', 'snow'),
  ef_skill_1004: link('nib', 52, 122, 'lilac', 'gold'),
  ef_skill_1007_01: [520, 505, () => at(0, 505, shots.surge(1000, cyan, 5))],
  ef_skill_1007_02: [520, 505, () => at(0, 505, shots.surge(1000, lilac, 8))],
  ef_skill_1007_03: [520, 505, () => at(0, 505, shots.surge(1000, gold, 12))],
  ef_skill_1008: link('wing', 94, 66, 'mint', 'gold'),
  ef_skill_1011: link('shard', 40, 60, 'snow', 'gold'),
  ef_skill_1013: seeker(72, 'mint'),
  ef_skill_5001: rocket(84, 'azure'),
  ef_skill_5002: rocket(84, 'cyan'),
};

function lookOf(name: string, isPlain: boolean): Look | undefined {
  if (beams[name]) return beam(...beams[name]);
  const [, enemy] = /^bullet_enemy_(\d+)$/.exec(name) ?? [];
  if (enemy) return enemyShots[Number(enemy)];
  const [, family, calibre] = /^bullet_normal_(\d+)_(\d+)$/.exec(name) ?? [];
  if (single[name] || !family) return single[name];
  const isHeavy = Number(calibre) > 1000;
  const size = isHeavy ? 1 : 0.78;
  const ink = calibres[(isHeavy ? Math.floor(Number(calibre) / 1000) : Number(calibre)) % calibres.length];
  const [outline, width, length] = families[Number(family)];
  const shape = [outline, width * size, length * size, ink] as const;
  if (isPlain) return link(...shape);
  // Streams of wide shots overlap: strong light would become a fog over whom they hit.
  return link(...shape, accentOf(ink), Math.max(0.45, Math.min(0.95, 20 / (width * size))));
}

/** The picture of a bullet by its name in the bullet table. Plain ones are for equipment of low quality. */
export function drawShot(name: string, isPlain = false): Drawing {
  const look = lookOf(name, isPlain);
  if (!look) throw new Error(`no shot is called "${name}"`);
  const [x, y, draw] = look;
  const [width, height] = [Math.ceil(x) * 2, Math.ceil(y) * 2];
  return {
    name: `bullet/${name}${isPlain ? '_plain' : ''}`,
    width,
    height,
    svg: () => picture(() => at(width / 2, height / 2, draw())),
    // Nobody sees waves stand still.
    density: name.startsWith('ef_skill_1007') ? 0.4 : 1,
  };
}
