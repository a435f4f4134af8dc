import LevelConfigExcel from '../../LevelConfigExcel';
import PlaneExcel from '../../PlaneExcel';
import { scorchers } from '../guns/planeGuns';
import type { SpawnRow } from '../rows';
import { mirrored, rest, together, type Figure } from './figures';
import { bee, ember, kite, moon, moth, petal, shard, wisp } from './fleet';
import { rowsOfScore, type Score } from './score';

/** Figures in a list come together, and then once more as their mirror image. */
export type Wave = Figure | Figure[];

/** Damage a second that a usual player's weapons do by then. */
const fire: [level: number, damage: number][] = [
  [1, 1400],
  [2, 3200],
  [5, 7000],
  [9, 11000],
  [11, 20000],
  [16, 27000],
  [20, 50000],
  [25, 84000],
  [30, 90000],
  [40, 122000],
  [60, 150000],
  [80, 195000],
  [100, 270000],
];

export function fireAt(level: number): number {
  const next = Math.max(
    1,
    fire.findIndex(([at]) => at >= level),
  );
  const [[from, weak], [to, strong]] = [fire[next - 1]!, fire[next]!];
  return weak * (strong / weak) ** ((level - from) / (to - from));
}

/** By how much planes come faster in each ten levels; most where weapons have just got better. */
const haste = [0, 0.6, 0, 0.4, 0, 0.1, 0.2, 0.5, 0.5, 0.5];

/** Planes come faster than weapons bring them down, the more so the nearer the next boss is. */
const pressureAt = (level: number) => 1.7 + 0.08 * ((level - 1) % 10) + haste[Math.floor((level - 1) / 10)]!;
/** Seconds to find a plane, however weak it is. */
const aim = 0.07;
/** Seconds between a figure and the next. */
const gap = { shortest: 1.8, longest: 4.8 };
/** Seconds after a wave. */
const breath = 0.6;
/** Seconds between the last figure and its mirror image: a level ends with a full sky. */
const finale = 1.5;

/** Unarmed planes, and sisters of theirs that shoot. */
const armed: Record<number, number> = {
  [kite]: petal,
  [bee]: ember,
  [moth]: moon,
  [wisp]: shard,
};
/** The share of unarmed planes whose place a sister takes: none until 20, half of them at the end. */
const armedShareAt = (level: number) => (level > 20 ? (level - 10) / 180 : 0);

/** Who has learnt to dodge is asked for more: among those that only fly, more and more shoot. */
function arm(figure: Figure, share: number): Figure {
  let sisters = 0;
  for (const spawn of figure.spawns) {
    const sister = armed[spawn.enemy];
    if (!sister) continue;
    sisters += share;
    if (sisters < 1) continue;
    sisters--;
    spawn.enemy = sister;
  }
  return figure;
}

/** Strong weapons would bring these planes down before their beam burns. */
function shield(figure: Figure): Figure {
  for (const spawn of figure.spawns) {
    const staysAbove = /^(hold|flank|patrol)/.test(spawn.flight ?? '');
    if (staysAbove && scorchers.includes(spawn.enemy)) spawn.shield = 3.4;
  }
  return figure;
}

/** Rockets wait until the beams before them have burnt out: nobody could find a way through both. */
const fading = 2.5;
const isRockets = ({ spawns }: Figure) => Boolean(spawns[0]?.flight?.startsWith('rocket'));
const burns = (wave?: Wave) =>
  Array.isArray(wave) && wave.some(({ spawns }) => spawns.some(({ enemy }) => scorchers.includes(enemy)));

/** Seconds that a usual player's weapons need for a hit point of a main level's planes. */
const effortAt = (level: number): number =>
  LevelConfigExcel.levelConfig[level]!.planeHpTemp / 10000 / fireAt(level) / pressureAt(level);

/** Seconds until weapons have made room for the next figure. */
function roomAfter({ spawns }: Figure, effort: number): number {
  const work = spawns.reduce((sum, { enemy }) => sum + aim + (PlaneExcel.plane[enemy]?.hp ?? 0) * effort, 0);
  return Math.min(gap.longest, Math.max(gap.shortest, work));
}

/** Those who take a place do it each time at another height: others may still be there. */
const heights: [flight: RegExp, lifts: number[]][] = [
  [/^(hold|orbit)/, [130, -130, 30, -230]],
  [/^flank/, [0, -115]],
];

function liftInTurn(score: Score): Score {
  let turn = 0;
  for (const { spawns } of score) {
    for (const spawn of spawns) {
      const lifts = heights.find(([name]) => name.test(spawn.flight ?? ''))?.[1];
      if (lifts) spawn.y = (spawn.y ?? 0) + lifts[turn % lifts.length]!;
    }
    if (spawns.length) turn++;
  }
  return score;
}

/** Seconds that a level lasts at least, without its boss. */
const shortest = 58;

/** A level that is over too soon plays its first waves once more before the last one. */
function withReprise(waves: Figure[][], endsWithBoss: boolean): Figure[] {
  const length = (figures: Figure[]) => figures.reduce((sum, figure) => sum + figure.length, 0);
  const all = [...waves];
  for (let i = 0; !endsWithBoss && length(all.flat()) < shortest; i++)
    all.splice(-1, 0, waves[i % (waves.length - 1)]!.map(mirrored));
  return all.flat();
}

/** Those that start in file at the upper edge, and at the lower one. */
const files = [/^(line|wave|bow|turn|loop|braid|dive|slope|march)/, /^climb/];
const room = { width: 110, seconds: 0.3, slow: 0.6, neighbours: 16 };

/** Who would start on top of somebody else waits a moment. */
function inFile(rows: SpawnRow[]): SpawnRow[] {
  for (const file of files) queue(rows.filter(({ flyin, warnType }) => !warnType && file.test(flyin ?? '')));
  return rows.sort((a, b) => a.showtime - b.showtime);
}

function queue(started: SpawnRow[]): void {
  started.forEach((row, i) => {
    for (let k = Math.max(0, i - room.neighbours); k < i; k++) {
      const other = started[k]!;
      if (Math.abs(other.posX! - row.posX!) >= room.width) continue;
      const wait = other.flyin!.startsWith('march') ? room.slow : room.seconds;
      row.showtime = Math.max(row.showtime, Math.round((other.showtime + wait) * 100) / 100);
    }
  });
}

/** The rows of a level: wave after wave, as fast as weapons can take them. */
export function rowsOfWaves(
  level: number,
  waves: readonly Wave[],
  tempo: number,
  effort = effortAt(level),
): SpawnRow[] {
  const figures = waves.map((wave, i) => {
    if (!Array.isArray(wave)) return isRockets(wave) && burns(waves[i - 1]) ? [rest(fading), wave] : [wave];
    const figure = shield(arm(together(...wave), armedShareAt(level)));
    figure.length = i === waves.length - 1 ? finale : roomAfter(figure, effort);
    return [figure, mirrored(figure), rest(breath)];
  });
  const score = withReprise(figures, !Array.isArray(waves.at(-1)));
  return inFile(rowsOfScore(level, liftInTurn(score), tempo));
}
