/*
 * Plays the spawn tables through without a game and collects complaints about when and where
 * enemies appear. levels sends the main and the endless table through timelines, which groups the
 * rows by level, drops unknown enemies and hands the rest to the checks. Positions come from
 * placeAt and flightTime; an enemy that isn't in the plane table is a boss of many parts and has
 * no flight to follow. The checks write to one shared array, which levels empties at its start and
 * returns.
 */
import BossExcel from 'client/Script/data/BossExcel';
import BossPartExcel from 'client/Script/data/BossPartExcel';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import LevelExcel from 'client/Script/data/LevelExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import { rowsOf, type Table } from 'client/Script/data/Table';
import { waypoints } from 'client/Script/data/battle/flightPath';
import type { SpawnRow } from 'client/Script/data/battle/rows';
import { flightTime, onScreen, outside, placeAt, type Place } from '../timeline';

const { plane } = PlaneExcel;
const { boss } = BossExcel;
const { bossPart } = BossPartExcel;

/** Seconds. */
const limits = { shortest: 60, longest: 150, quiet: 6, touch: 1.6, fetch: 9 };
/** Seconds that a player takes for a boss, for a strong plane that doesn't leave, and for others. */
const fights = { boss: 45, siege: 14, passing: 4 };

const findings: string[] = [];
const find = (text: string) => void findings.push(text);

const exists = (id: number) => id in plane || id in boss;

/** Half the size of a plane, roughly. */
function half(id: number): number {
  const row = plane[id];
  if (!row || row.isBoss) return 190;
  return row.hp! > 5000 ? 65 : 36;
}

/** Hit points of the usual boss, before the level's multiplier. */
const bossHealth = 1_199_460;

/** How long a plane that stays will last. */
function life(id: number): number {
  if (plane[id]) return plane[id].isBoss ? fights.boss : fights.siege;
  const parts = String(boss[id]?.part ?? '').split(';');
  const health = parts.reduce((sum, part) => sum + (bossPart[part]?.hp ?? 0), 0);
  // Time grows with health: parts with 2,398,920 hit points together, twice the usual, give 90 s.
  return (fights.boss * health) / bossHealth;
}

function rows(where: string, level: SpawnRow[], isWave: boolean): void {
  const warnings: number[] = [];
  if (level.filter(({ enemyID }) => enemyID in boss).length > 1) find(`${where}: two bosses of many parts`);
  for (const row of level) {
    const name = `${where} at ${row.showtime} s`;
    // Rounding has to give the same time back: 1.25 passes as 125, while 1.234 becomes 123 and is
    // reported. So is 0.
    const hundredths = Math.round(row.showtime * 100);
    if (hundredths < 1 || hundredths / 100 !== row.showtime) find(`${name}: not a time on the clock's grid`);
    // The moment the warning begins, in whole hundredths so that comparing is exact.
    if (row.warnType === 1) warnings.push(hundredths - Math.round(row.warnTime! * 100));
    if (!plane[row.enemyID]) {
      if (isWave) find(`${name}: a wave can't bring a boss of many parts`);
      continue;
    }
    if (!waypoints(row.flyin ?? '')) find(`${name}: no flight ${row.flyin}`);
    if (row.fly && !waypoints(row.fly)) find(`${name}: no flight ${row.fly}`);
  }
  // Warnings have to begin in the order of the rows, each later than the one before: a second one
  // at the same hundredth is reported.
  if (warnings.some((time, i) => time < 1 || time <= (warnings[i - 1] ?? 0)))
    find(`${where}: a boss warning comes too early, or together with another`);
}

/** What a dying plane sets off would take a boss with it. */
function bombs(where: string, level: SpawnRow[]): void {
  const bosses = level.filter(({ enemyID }) => !plane[enemyID] || plane[enemyID].isBoss);
  for (const row of level.filter(({ enemyID }) => plane[enemyID]?.die_skill)) {
    // A plane that comes at 10 s and flies for 8 s is in the way of a boss at 17 s, but not of one
    // at 18 s. A boss that came before the plane counts too, however long ago.
    if (bosses.some((boss) => boss.showtime < row.showtime + flightTime(row)))
      find(`${where}: the bomb at ${row.showtime} s meets a boss`);
  }
}

/** It does nothing but bring a gift. */
const supplyPlane = 'prefab_enemy_3999';

/** Who fetches a gift must not meet rockets on the way; those that guard a boss keep to the edges. */
function gifts(where: string, level: SpawnRow[]): void {
  const carriers = level.filter(({ enemyID }) => plane[enemyID]?.res === supplyPlane);
  for (const { showtime, posX, warnType } of level) {
    if (warnType !== 2 || Math.abs(posX!) >= 380) continue;
    // With 9 s to fetch it, a gift of 20 s bars rockets after 20 s and before 29 s.
    if (carriers.some((gift) => gift.showtime < showtime && gift.showtime > showtime - limits.fetch))
      find(`${where}: a gift floats into the rocket of ${showtime} s`);
  }
}

/** Planes come from outside the screen and leave it; those that stay can be seen. */
function edges(where: string, level: SpawnRow[]): void {
  for (const row of level) {
    // Unknown flights are reported by rows already; skipping them here matters because the places
    // below are taken to exist.
    if (!row.flyin || !waypoints(row.flyin)) continue;
    const size = half(row.enemyID) - 5;
    const name = `${where}: ${row.flyin} from ${row.posX};${row.posY}`;
    const end = row.showtime + flightTime(row) - 0.001;
    if (!outside(placeAt(row, row.showtime)!, size)) find(`${name} begins on the screen`);
    if (!row.fly && !outside(placeAt(row, end)!, size)) find(`${name} ends on the screen`);
    if (!onScreen(placeAt(row, (row.showtime + end) / 2)!)) find(`${name} is out of sight halfway`);
    if (row.fly && !onScreen(placeAt(row, end + 1)!)) find(`${name} waits where nobody can see it`);
  }
}

/** Flies through a level in which nobody shoots. */
function flow(where: string, level: SpawnRow[]): void {
  const last = Math.max(...level.map((row) => row.showtime));
  // What stays lasts as long as the fight with it, the others until their flight ends. A boss
  // plane that stays and comes at 60 s stretches the level to at least 105 s.
  const end = Math.max(
    ...level.map((row) => row.showtime + (row.fly || !row.flyin ? life(row.enemyID) : flightTime(row))),
  );
  if (end < limits.shortest || end > limits.longest) find(`${where} takes ${end.toFixed(0)} s`);
  const step = 0.15;
  const touching = new Map<string, number>();
  let quiet = 0;
  for (let time = 1; time < last; time += step) {
    const places = level
      .filter((row) => row.showtime <= time && row.showtime > time - 60)
      .map((row) => placeAt(row, time, life(row.enemyID)))
      .filter((place): place is Place => !!place && onScreen(place));
    // A boss of many parts has no flight that could be followed here.
    const bossFights = level.some((row) => !row.flyin && row.showtime <= time);
    // Once a boss of many parts has come, the rest of the level counts as busy.
    quiet = places.length || bossFights ? 0 : quiet + step;
    // Holds only for the step that crosses the limit, at 6.15 s but no longer at 6.3 s, so a long
    // gap is reported once.
    if (quiet > limits.quiet && quiet <= limits.quiet + step)
      find(`${where}: nothing to shoot at ${time.toFixed(0)} s`);
    // Planes other than bosses can collide only in their first 4 s, as if they were shot down by
    // then.
    const alive = places.filter(
      ({ row }) => plane[row.enemyID]?.isBoss || time < row.showtime + fights.passing,
    );
    alive.forEach((a, i) => {
      for (const b of alive.slice(i + 1)) {
        // Two small planes touch at a distance of 54 or less, 0.75 times 36 + 36.
        const reach = 0.75 * (half(a.row.enemyID) + half(b.row.enemyID));
        if (Math.hypot(a.x - b.x, a.y - b.y) > reach) continue;
        const pair = `${a.row.flyin} of ${a.row.showtime} s and ${b.row.flyin} of ${b.row.showtime} s`;
        // Time adds up over separate meetings of a pair. With 0.15 s a step, the eleventh makes
        // 1.65 s and is the one that reports.
        const before = touching.get(pair) ?? 0;
        touching.set(pair, before + step);
        if (before <= limits.touch && before + step > limits.touch)
          find(`${where}: ${pair} fly into each other`);
      }
    });
  }
}

function timelines(kind: string, spawns: Table<SpawnRow>, levels: Table<unknown>): void {
  const byLevel = new Map<number, SpawnRow[]>();
  for (const [, row] of rowsOf(spawns)) byLevel.set(row.level, [...(byLevel.get(row.level) ?? []), row]);
  for (const [level] of rowsOf(levels)) if (!byLevel.has(level)) find(`${kind} level ${level} has no rows`);
  for (const [level, all] of byLevel) {
    const where = `${kind} level ${level}`;
    const sent = new Set(all.map(({ enemyID }) => enemyID));
    for (const id of sent) if (!exists(id)) find(`${where} sends ${id}, which doesn't exist`);
    // The checks take any enemy missing from the plane table for a boss of many parts, so unknown
    // ones have to go first.
    const list = all.filter(({ enemyID }) => exists(enemyID));
    // A level with spawn rows but no row of its own is a wave, which needs neither the gift check
    // nor a full length.
    const isWave = !levels[level];
    rows(where, list, isWave);
    edges(where, list);
    bombs(where, list);
    if (!isWave) gifts(where, list);
    if (!isWave && level < 99001) flow(where, list);
  }
}

/** What is wrong with the choreography of the levels. */
export function levels(): string[] {
  // Emptied in place: the result of an earlier call is this same array and changes with it.
  findings.length = 0;
  timelines('main', LevelExcel.level, LevelConfigExcel.levelConfig);
  timelines('endless', LevelExcel.levelEndless, LevelConfigExcel.levelEndless);
  return findings;
}
