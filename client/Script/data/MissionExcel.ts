import type { MissionRow, MissionTypeRow } from './economy/rows';
import { tables, type Table } from './Table';

/** What missions count. */
const [login, kills, level, battles, upgrades, draws, purchases, storyMissions, outfits] = [
  1, 2, 3, 4, 5, 7, 8, 9, 11,
];

const daily = [login, kills, battles, upgrades, draws, purchases];

type Goal = [missionType: number, num: number];
const reach = (...levels: number[]): Goal[] => levels.map((num) => [level, num]);
const errands: Goal[] = [
  [draws, 3],
  [purchases, 3],
  [upgrades, 3],
];

/** The story, chapter by chapter. */
const chapters: Goal[][] = [
  [[outfits, 1], [upgrades, 1], ...reach(3, 5, 7, 10)],
  [[draws, 1], [purchases, 1], ...reach(13, 15, 17, 20)],
  [...reach(23, 25, 27, 30), ...errands.slice(0, 2)],
  [...reach(33, 35, 37, 40), ...errands],
  [...reach(45, 50, 55, 60), ...errands],
  [...reach(65, 70, 75, 80), ...errands],
  [...reach(85, 90, 95, 100), ...errands],
];

const often = [10, 20, 30, 50, 70, ...Array.from({ length: 19 }, (_, i) => 100 + i * 50)];
const achievements = [
  {
    first: 31001,
    counts: draws,
    steps: [5, 10, 15, 20, 30, 70, 100, 150, 200, 250, 300, 350, 400, 450, 500, 600, 700, 800, 900, 1000],
  },
  { first: 32001, counts: upgrades, steps: often },
  { first: 33001, counts: purchases, steps: often },
];

/** The last upgrade achievements open together. */
const shownBy = (id: number, first: number) => (id > 32019 && id < 33000 ? 32018 : id === first ? 0 : id - 1);

const texts = (type: number) => ({
  taskName: `MissionExcel_missionType_name_${type}`,
  taskDesc: `MissionExcel_missionType_desc_${type}`,
});

function mission(): Table<MissionRow> {
  const table: Table<MissionRow> = {};
  daily.forEach((missionTypeId, i) => {
    table[10001 + i] = {
      type: 1,
      missionTypeId,
      countType: 1,
      num: missionTypeId === kills ? 100 : 1,
      awardId: 10001,
      ...texts(missionTypeId),
    };
  });
  chapters.forEach((goals, i) => {
    const chapter = i + 1;
    goals.forEach(([missionTypeId, num], at) => {
      const id = 20000 + chapter * 100 + at + 1;
      const countType = chapter === 1 || missionTypeId === level ? 2 : 1;
      table[id] = {
        type: 2,
        mainId: chapter,
        missionTypeId,
        countType,
        num,
        awardId: id,
        ...texts(missionTypeId),
      };
    });
    table[41000 + chapter] = {
      type: 4,
      unlockId: i && 41000 + i,
      missionTypeId: storyMissions,
      countType: 1,
      condition: chapter,
      num: goals.length,
      awardId: 41000 + chapter,
      ...texts(storyMissions),
    };
  });
  for (const { first, counts, steps } of achievements)
    steps.forEach((num, i) => {
      table[first + i] = {
        type: 3,
        unlockId: shownBy(first + i, first),
        missionTypeId: counts,
        countType: 2,
        num,
        awardId: 30000,
        ...texts(counts),
      };
    });
  return table;
}

const missionType: Table<MissionTypeRow> = {
  1: { typeId: 1 },
  2: { typeId: 2, jumpID: 101 },
  3: { typeId: 3, jumpID: 101 },
  4: { typeId: 4, jumpID: 101 },
  5: { typeId: 5, jumpID: 2 },
  6: { typeId: 6, jumpID: 3 },
  7: { typeId: 7, jumpID: 3 },
  8: { typeId: 8, jumpID: 3 },
  9: { typeId: 9, jumpID: 202 },
  10: { typeId: 10, jumpID: 2 },
  11: { typeId: 11, jumpID: 2 },
  12: { typeId: 12, jumpID: 2 },
};

export default tables({ mission, missionType: () => missionType });
