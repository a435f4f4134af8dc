import { equipIds } from './armoury';
import { boxContent, boxIds } from './boxes';
import { type AwardRow, AwardType } from './rows';
import MissionExcel, { MissionType } from '../MissionExcel';
import { rowsOf, type Table } from '../Table';

const all = (awards: string): AwardRow => ({ type: AwardType.all, awards });
const oneOf = (entries: [item: number, weight: number][]): AwardRow => ({
  type: AwardType.one,
  awards: entries.map(([item, weight]) => `${item}=1_1=${weight}`).join(';'),
});
const each = (entries: [item: number, count: number, chance?: number][]): AwardRow => ({
  type: AwardType.each,
  awards: entries.map(([item, count, chance = 10000]) => `${item}=${count}_${count}=${chance}`).join(';'),
});

/** Bundles written out one by one. */
const given: Table<AwardRow> = {
  // Diamonds for money.
  1: all('2=60'),
  2: all('2=320'),
  3: all('2=648'),
  4: all('2=1280'),
  5: all('2=3280'),
  6: all('2=6480'),

  // Signing in on 2, 7, 14 and 23 days of a month.
  11: all('1=5000;2=50'),
  12: all('12=2;104=10'),
  13: all('13=2;105=10;106=10'),
  14: all('2=300;12=3;13=3'),

  // The seven days.
  21: all('102=6'),
  22: all('2=30'),
  23: all('1=2000'),
  24: all('3=1'),
  25: all('105=2'),
  26: all('106=2'),
  27: all('2=100;12=1;13=1'),

  // A daily mission, and the chests that its points open.
  10001: all('10=20'),
  11001: all('1=5000'),
  11002: all('1=15000'),
  11003: all('105=2'),
  11004: all('104=2'),
  11005: all('2=100'),

  // An achievement, and the chest that its points open.
  30000: all('11=20;2=10;106=1'),
  31001: all('2=100;12=2;13=2'),

  // The chests at the end of a story chapter. The first one arms wing man and missile for what comes on the same evening.
  41001: all('2=100;1=10000;12=3;13=3;104=6;105=6'),
  41002: all('2=100;1=15000;12=10;13=10'),
  41003: all('2=100;1=20000;100023=1'),
  41004: all('2=100;1=25000;12=10;13=10'),
  41005: all('2=100;1=30000;100024=1'),
  41006: all('2=100;1=35000'),
  41007: all('2=100;1=40000'),
};

/** Of a hundred draws: 48 of quality 1, 30 of 2, 20 of 3 and 2 of 4. */
export const drawShares = [48, 30, 20, 2] as const;
const equipBoxes = [1, 2, 3, 4, 5];
const planeBox = 6;
const box = (family: number, quality: number) => 100000 + family * 10 + quality;

const draws: Table<AwardRow> = {
  101: oneOf(
    drawShares.flatMap((share, i) =>
      equipBoxes.map((family): [number, number] => [box(family, i + 1), share]),
    ),
  ),
  102: oneOf(equipBoxes.map((family) => [box(family, 4), 10])),
  201: oneOf(drawShares.map((share, i) => [box(planeBox, i + 1), share])),
  202: oneOf([[box(planeBox, 4), 10000]]),
};

/** Upgrade materials that each mission of a story chapter brings. */
const materials = [10, 100, 500, 1000, 2000, 3000, 5000];

/** Something for each slot and a second plane soon, then a better gun now and then. */
const treats: Record<number, number> = {
  4: 30011,
  5: 50081,
  6: 1071,
  7: 20012,
  9: box(1, 2),
  10: box(1, 3),
  20: box(1, 3),
  35: box(1, 3),
};

/** The first win of a level shows the player one new piece after another, then draws from all of them. */
function trophy(level: number): number {
  const pieces = [...equipIds(1, 1).slice(0, 9), ...equipIds(3, 1), ...equipIds(4, 1), ...equipIds(5, 1)];
  return treats[level] ?? (level < 37 ? pieces[level - 1]! : box(0, 1));
}

function pass(level: number): AwardRow {
  return each([
    [2, 30],
    [1, 100 * level],
    [101, 10 * level],
    ...(level === 3 ? [] : [[103, 10 * level] satisfies [number, number]]),
    [trophy(level), 1],
  ]);
}

/** A minute of idle time. */
function idle(level: number): AwardRow {
  return each([
    [1, Math.floor((2 * level + 10) / 3)],
    ...(level === 1 ? [] : [[101, Math.floor((27 * level + 150) / 100)] satisfies [number, number]]),
    [103, Math.floor(0.8 * level + 4.2)],
  ]);
}

/** Half an hour of idle time: a chance of star modules, later of equipment too. */
function idleLuck(level: number): AwardRow {
  const chance = (aDay: number) => Math.floor((aDay * 10000) / 48);
  const modules = level < 5 ? level / 4 : level < 10 ? 2 + (level - 5) / 5 : 3 + ((level - 10) * 17) / 90;
  const boxes = level < 6 ? [] : [box(1, 1), box(3, 1), box(4, 1)];
  return each([
    ...boxes.map((item): [number, number, number] => [item, 1, chance(0.15 * level)]),
    [102, 1, chance(modules)],
  ]);
}

export function awards(): Table<AwardRow> {
  const table: Table<AwardRow> = { ...given, ...draws };
  for (const [, { type, mainId, awardId }] of rowsOf(MissionExcel.mission)) {
    if (type !== MissionType.story) continue;
    const count = materials[mainId! - 1];
    table[awardId] = all(`1=1000;101=${count};103=${count}`);
  }
  for (const id of boxIds()) table[id] = oneOf(boxContent(id).map((item) => [item, 10]));
  for (let level = 1; level <= 100; level++) {
    table[101000 + level] = pass(level);
    table[102000 + level] = idle(level);
    table[103000 + level] = idleLuck(level);
  }
  return table;
}
