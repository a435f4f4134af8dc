/*
 * Checks the battle tables against the pictures and the ground against its own tile height. The
 * first test compares names alone, the second walks the levels and remembers the last coat of each
 * boss, and the third measures the ground function and then the outline that Relief makes of it.
 * The tests share nothing but imported data, so their order doesn't matter.
 */
import { expect, test } from 'vitest';
import { returns } from 'client/Script/data/battle/returns';
import BossExcel from 'client/Script/data/BossExcel';
import BulletExcel from 'client/Script/data/BulletExcel';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import LevelExcel from 'client/Script/data/LevelExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import PlaneGoodsExcel from 'client/Script/data/PlaneGoodsExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { sheets as playerSheets } from 'content/GameSpine/pictures';
import { sheets as backgroundSheets } from 'content/YuZhiTi/backgroundPictures';
import { sheets } from 'content/YuZhiTi/pictures';
import type { Sheet } from '../Drawing';
import { Relief, hills, tile } from './ground/Relief';

const namesOf = (list: Sheet[]) => list.flatMap(({ drawings }) => drawings.map(({ name }) => name));

test('everything that the battle tables name is drawn', () => {
  const drawn = new Set(namesOf([...sheets, ...backgroundSheets, ...playerSheets]));
  const rows = <T>(table: Record<number, T | undefined>) => Object.values(table).map((row) => row!);
  const levels = [...rows(LevelConfigExcel.levelConfig), ...rows(LevelConfigExcel.levelEndless)];
  // The tables spell their pictures differently, so the prefixes added here have to match the
  // names of the drawings. Skills count only when their bundle is YuZhiTi, and the gold icon is
  // looked up as item/coin_0.
  const named = [
    ...rows(PlaneExcel.plane).map(({ res, isWinman }) => `${isWinman ? 'wingMan' : 'plane'}/${res}`),
    ...rows(BulletExcel.bullet).map(({ res }) => `bullet/${res}`),
    ...rows(SkillExcel.skill).flatMap(({ bundle, res }) => (bundle === 'YuZhiTi' ? res! : [])),
    ...levels.map(({ bg }) => `bg/${bg}`),
    ...rows(PlaneGoodsExcel.goods).map(({ res }) => (res === 'item/icon_gold_1' ? 'item/coin_0' : res)),
    ...rows(PlayerPlaneExcel.plane).map(({ model }) => `${model}/plane`),
  ];
  expect([...new Set(named)].filter((name) => !drawn.has(name as string))).toEqual([]);
});

test('a boss that comes back wears another coat than the last time', () => {
  const last = new Map<string, number>();
  const unchanged: string[] = [];
  for (const row of Object.values(LevelExcel.level)) {
    const { level, enemyID } = row!;
    const plane = PlaneExcel.plane[enemyID];
    const boss = BossExcel.boss[enemyID]?.res ?? (plane?.isBoss ? plane.res : undefined);
    if (!boss) continue;
    // A level missing from `returns` counts as coat 0. Only the last showing is compared: coats 0,
    // 1, 0 pass, while 0, 0 is reported.
    const coat = returns[level] ?? 0;
    if (last.get(boss) === coat) unchanged.push(`${boss} in level ${level}`);
    last.set(boss, coat);
  }
  // If no boss were found at all, the empty list below would pass without having checked anything.
  expect(last.size).toBeGreaterThan(0);
  expect(unchanged).toEqual([]);
});

test('the ground goes on without a joint where its tile repeats', () => {
  const ground = hills(5, 205, 5, 1.4);
  const steps = [100, 400, 900].map((x) => Math.abs(ground(x, 0) - ground(x, tile.height)));
  expect(Math.max(...steps)).toBeLessThan(1e-9);

  // Where a level's outline leaves the tile at the bottom, it comes in at the top.
  const outline = new Relief(ground).above(0.5);
  // Takes the end point of each Q curve and skips its control point.
  const points = [...outline.matchAll(/Q\S+ \S+ (\S+) ([^QZM]+)/g)].map(([, x, y]) => [Number(x), Number(y)]);
  // Crossings near one height, sorted by x so that the first at the top pairs with the first at
  // the bottom.
  const near = (height: number) =>
    points
      .filter(([x, y]) => Math.abs(y - height) < 4 && x > 0 && x < tile.width)
      .map(([x]) => x)
      .sort((a, b) => a - b);
  const [top, bottom] = [near(0), near(tile.height)];
  expect(top.length).toBeGreaterThan(0);
  expect(bottom).toHaveLength(top.length);
  top.forEach((x, i) => expect(Math.abs(bottom[i] - x)).toBeLessThan(0.1));
});
