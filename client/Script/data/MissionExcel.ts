/*
 * Builds the missions and, for each kind of deed, where its button leads. Daily missions, story
 * chapters with their chests, and achievements are short lists here, and `mission` turns them into
 * rows whose ids come from their place in the list. Moving or inserting an entry therefore changes
 * the ids after it, and with them the links between rows.
 */
import type { MissionRow, MissionTypeRow } from './economy/rows';
import { tables, type Table } from './Table';

export enum MissionType {
  daily = 1,
  story = 2,
  achieve = 3,
  /** The chest at the end of a story chapter. */
  chapter = 4,
}

export enum MissionState {
  running = 0,
  /** The reward waits. */
  complete = 1,
  claimed = 2,
}

/** Since when a mission counts: its chapter's opening, or the player's first day. */
export enum CountFrom {
  opening = 1,
  firstDay = 2,
}

/** What missions count. The types ask for the jump and the picture of each, `npm run check:tables` for the rest. */
export enum Deed {
  login = 1,
  kill = 2,
  level = 3,
  battle = 4,
  upgrade = 5,
  video = 6,
  draw = 7,
  purchase = 8,
  storyMission = 9,
  upgradeOf = 10,
  outfit = 11,
  newOutfit = 12,
}

/**
 * The order sets the ids: login is 10001, kill 10002, and so on to purchase at 10006.
 */
const daily = [Deed.login, Deed.kill, Deed.battle, Deed.upgrade, Deed.draw, Deed.purchase];

type Goal = [deed: Deed, num: number];
/**
 * One goal for each level named: `reach(3, 5)` gives two goals, level 3 and level 5.
 */
const reach = (...levels: number[]): Goal[] => levels.map((num) => [Deed.level, num]);
const errands: Goal[] = [
  [Deed.draw, 3],
  [Deed.purchase, 3],
  [Deed.upgrade, 3],
];

/** The story, chapter by chapter. */
const chapters: Goal[][] = [
  [[Deed.outfit, 1], [Deed.upgrade, 1], ...reach(3, 5, 7, 10)],
  [[Deed.draw, 1], [Deed.purchase, 1], ...reach(13, 15, 17, 20)],
  [...reach(23, 25, 27, 30), ...errands.slice(0, 2)],
  [...reach(33, 35, 37, 40), ...errands],
  [...reach(45, 50, 55, 60), ...errands],
  [...reach(65, 70, 75, 80), ...errands],
  [...reach(85, 90, 95, 100), ...errands],
];

/**
 * Five small steps, then 100 to 1000 by fifties: 24 in all.
 */
const often = [10, 20, 30, 50, 70, ...Array.from({ length: 19 }, (_, i) => 100 + i * 50)];
const achievements = [
  {
    first: 31001,
    counts: Deed.draw,
    steps: [5, 10, 15, 20, 30, 70, 100, 150, 200, 250, 300, 350, 400, 450, 500, 600, 700, 800, 900, 1000],
  },
  { first: 32001, counts: Deed.upgrade, steps: often },
  { first: 33001, counts: Deed.purchase, steps: often },
];

/** The last upgrade achievements open together. */
const shownBy = (id: number, first: number) => (id > 32019 && id < 33000 ? 32018 : id === first ? 0 : id - 1);

const texts = (type: Deed) => ({
  taskName: `MissionExcel_missionType_name_${type}`,
  taskDesc: `MissionExcel_missionType_desc_${type}`,
});

function mission(): Table<MissionRow> {
  const table: Table<MissionRow> = {};
  daily.forEach((missionTypeId, i) => {
    // All daily missions share one award. Only the kills ask for more than one, namely 100.
    table[10001 + i] = {
      type: MissionType.daily,
      missionTypeId,
      countType: CountFrom.opening,
      num: missionTypeId === Deed.kill ? 100 : 1,
      awardId: 10001,
      ...texts(missionTypeId),
    };
  });
  chapters.forEach((goals, i) => {
    const chapter = i + 1;
    goals.forEach(([missionTypeId, num], at) => {
      // Chapter 3's third goal, level 27, gets 20000 + 300 + 2 + 1 = 20303. The award has the same
      // id, so renumbering a goal also changes its reward.
      const id = 20000 + chapter * 100 + at + 1;
      // Levels count from the first day, since a player may have passed them before the chapter
      // opens. Other deeds of later chapters start from zero at the opening.
      const isEarly = chapter === 1 || missionTypeId === Deed.level;
      table[id] = {
        type: MissionType.story,
        mainId: chapter,
        missionTypeId,
        countType: isEarly ? CountFrom.firstDay : CountFrom.opening,
        num,
        awardId: id,
        ...texts(missionTypeId),
      };
    });
    // The chest asks for as many story missions as the chapter has goals, six in chapter 1, so
    // adding a goal raises it too. Chapter 1 has `unlockId` 0, and each later chest names the one
    // before: 41002 names 41001.
    table[41000 + chapter] = {
      type: MissionType.chapter,
      unlockId: i && 41000 + i,
      missionTypeId: Deed.storyMission,
      countType: CountFrom.opening,
      condition: chapter,
      num: goals.length,
      awardId: 41000 + chapter,
      ...texts(Deed.storyMission),
    };
  });
  for (const { first, counts, steps } of achievements)
    steps.forEach((num, i) => {
      // Each step names the one before it, and the first names 0. For upgrades, 32019 to 32024 all
      // name 32018.
      table[first + i] = {
        type: MissionType.achieve,
        unlockId: shownBy(first + i, first),
        missionTypeId: counts,
        countType: CountFrom.firstDay,
        num,
        awardId: 30000,
        ...texts(counts),
      };
    });
  return table;
}

/** Where the "Go" button leads. */
const jumps: Record<Deed, number | null> = {
  [Deed.login]: null,
  [Deed.kill]: 101,
  [Deed.level]: 101,
  [Deed.battle]: 101,
  [Deed.upgrade]: 2,
  [Deed.video]: 3,
  [Deed.draw]: 3,
  [Deed.purchase]: 3,
  [Deed.storyMission]: 202,
  [Deed.upgradeOf]: 2,
  [Deed.outfit]: 2,
  [Deed.newOutfit]: 2,
};

/**
 * Object keys come back as strings, so the id is made a number again. A null jump leaves `jumpID`
 * out: login gets only its `typeId`.
 */
const missionType = (): Table<MissionTypeRow> =>
  Object.fromEntries(
    Object.entries(jumps).map(([type, jumpID]) => [
      type,
      { typeId: Number(type), ...(jumpID && { jumpID }) },
    ]),
  );

/**
 * Both are passed as functions, not as finished tables.
 */
export default tables({ mission, missionType });
