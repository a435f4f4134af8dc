/*
 * Builds three lists of drawings when the module loads: explosion frames, flashes in each ink, and
 * loose pieces for skills, particles and wrecks. Each entry hands centred a name, two measures and
 * a function that returns the SVG, with additive or density added where needed. Templates build
 * many of the names, so a new size, ink or frame moment brings new names with it.
 */
import type { Drawing } from '../Drawing';
import { at } from '../svg';
import { blaze, explosion, explosionReach, explosionTimes } from './explosion';
import { type InkName, inks } from './inks';
import {
  cracks,
  hitSpark,
  muzzle,
  scrap,
  shield,
  shockwave,
  smokePuff,
  splinter,
  spot,
  streak,
} from './lights';
import { beamMouth } from './shots';
import { centred } from './sprites';

/**
 * All eight frames of a size share one seed, so the puffs keep their places while the time moves
 * on. A medium frame passes 76 * 1.9 = 144.4 for both measures.
 */
const explosions: Record<string, { radius: number; seed: number }> = {
  medium: { radius: 76, seed: 3 },
  big: { radius: 118, seed: 9 },
};

/** "boom/medium_0" to "boom/big_7". */
export const boomFrames: Drawing[] = Object.entries(explosions).flatMap(([size, { radius, seed }]) =>
  explosionTimes.map((time, i) =>
    centred(
      `boom/${size}_${i}`,
      radius * explosionReach,
      radius * explosionReach,
      () => explosion(radius, time, seed),
      // Fire that is gone in a moment.
      { density: 0.8 },
    ),
  ),
);

/**
 * Object.keys returns plain strings, hence the cast; the order of the keys is the order of the
 * drawings.
 */
const colors = Object.keys(inks) as InkName[];

/** What flashes when something fires or is hit, in every colour of shot. */
export const flashes: Drawing[] = colors.flatMap((color) => {
  const ink = inks[color];
  // Six drawings for each ink: one muzzle, three moments of a hit, one beam and one glow.
  return [
    centred(`muzzle/${color}`, 36, 36, () => muzzle(22, ink)),
    ...[0.05, 0.45, 0.8].map((time, i) =>
      centred(`hit/${color}_${i}`, 42, 42, () => hitSpark(22, ink, time, 1)),
    ),
    centred(`beam/${color}`, 80, 80, () => beamMouth(30, ink), { additive: true }),
    centred(`glow/${color}`, 48, 48, () => spot(48, ink.halo), { additive: true, density: 0.5 }),
  ];
});

/** Pieces for skills, particles and wrecks. */
export const pieces: Drawing[] = [
  centred('shield', 130, 130, () => shield(110, '#4FD8FF')),
  ...[0.3, 1].map((share, i) => centred(`crack/${i}`, 112, 112, () => cracks(108, share, 6))),
  centred('splinter', 16, 16, () => splinter(13)),
  centred('ring/white', 100, 100, () => shockwave(100, '#DFF4FF'), { additive: true }),
  centred('ring/gold', 100, 100, () => shockwave(100, '#FFC86A'), { additive: true }),
  centred('ring/green', 100, 100, () => shockwave(100, '#6CFFB0'), { additive: true }),
  centred('spark/white', 6, 32, () => streak(9, 60, '#DFF4FF')),
  centred('spark/gold', 6, 32, () => streak(9, 60, '#FFC64B')),
  centred('spark/red', 6, 32, () => streak(9, 60, '#FF5A3C')),
  // Lies on its side: particles fly to the right.
  centred('ember', 34, 5, () => at(0, 0, streak(9, 64, '#FFB63A'), 1, 90)),
  ...['#8793B2', '#D04A33', '#4A5270'].map((fill, i) =>
    centred(`scrap/${i}`, 40, 40, () => scrap(24, fill, 3 + i * 8)),
  ),
  centred('smoke/dark', 48, 48, () => smokePuff(48, '#2A2432', 2), { density: 0.5 }),
  centred('smoke/light', 48, 48, () => smokePuff(48, '#C8D4E4', 5), { density: 0.5 }),
  ...[5, 8, 12, 17].map((seed, i) => centred(`blaze/${i}`, 84, 130, () => at(0, 60, blaze(38, 150, seed)))),
];
