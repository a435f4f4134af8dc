/*
 * Runs the red-dot checks for tasks, mail, sign-in and rankings by name against small made-up
 * player records. Each helper builds one part of a record, and `check` lays that part over a fresh
 * `GameInfo`, so that no case sees what another has left. The expected values also hang on the
 * game tables that the checks read, so a changed table can turn a case.
 */
import { beforeEach, expect, test } from 'vitest';
import { GameInfo } from 'client/Script/data/GameInfo';
import { GameMgr } from '../GameMgr';
import { RedDotLogic } from '../RedDotLogic';

/**
 * Hides TypeScript's built-in `Record` throughout these tests.
 */
type Record = Partial<GameInfo>;
/**
 * Must equal the values of `MissionState`, with which the checks compare.
 */
const [complete, claimed] = [1, 2];

/**
 * Whole-number keys come out of `Object.entries` as strings in ascending order, so a case cannot
 * choose the order of its missions.
 */
const missions = (states: { [id: number]: number }, gained: number[] = []): Record => ({
  missionSetInfo: {
    dayActiveGainList: gained,
    missionInfos: Object.entries(states).map(([id, state]) => ({
      missionId: Number(id),
      state,
      progress: '0',
    })),
  },
});
/**
 * The mission list stays empty, so only a chest can make the check pass.
 */
const points = (item: number, num: number, gained: number[] = []): Record => ({
  ...missions({}, gained),
  itemPackage: { items: [{ id: item, num }] } as GameInfo['itemPackage'],
});
const signIn = (receiveState: number, totalDays: number, receiveDays: number[]): Record => ({
  systemActivityInfo: { totalDaySignInInfo: { receiveState, totalDays, consecutiveDays: 1, receiveDays } },
});
const mails = (...receiveTimes: number[]): Record => ({
  emailInfos: receiveTimes.map((receiveTime) => ({ receiveTime, endTime: 1 })) as GameInfo['emailInfos'],
});
const likes = (...given: [type: number, num: number][]): Record => ({
  playerInfo: { allGiveRankMap: given.map(([key, value]) => ({ key, value })) } as GameInfo['playerInfo'],
});

let level: number;
beforeEach(() => void (level = 40));

function check(name: keyof typeof RedDotLogic, record: Record): unknown {
  GameMgr.ins.gameInfo = Object.assign(new GameInfo(), { mainLevelInfo: { level } }, record);
  return (RedDotLogic[name] as () => unknown)();
}

// With 60 and 20 claimed, a chest needs an id from 61 to 79 to count at 79 points; taking the last
// entry, 20, as the mark would wrongly let 60 through. One claimed chapter makes chapter 2 the
// current one, which is why mission 20201 counts only beside 41001.
test.each<[string, keyof typeof RedDotLogic, Record, boolean]>([
  ['a daily mission is complete', 'Root_Task_daily', missions({ 10001: complete }), true],
  ['a mission is unknown', 'Root_Task_daily', missions({ 99: complete }), false],
  ['the first chest is reached', 'Root_Task_daily', points(10, 20), true],
  ['the first chest is near', 'Root_Task_daily', points(10, 19), false],
  ['the next chest counts from the highest', 'Root_Task_daily', points(10, 79, [60, 20]), false],
  ['all chests are open', 'Root_Task_daily', points(10, 500, [100]), false],
  ['a mission of this chapter', 'Root_Task_story', missions({ 41001: claimed, 20201: complete }), true],
  ['a mission of a later chapter', 'Root_Task_story', missions({ 20201: complete }), false],
  ['a chest of any chapter', 'Root_Task_story', missions({ 41003: complete }), true],
  ['an achievement', 'Root_Task_achieve', missions({ 31001: complete }), true],
  ['enough points', 'Root_Task_achieve', points(11, 100), true],
  ['too few points', 'Root_Task_achieve', points(11, 99), false],
  ['no mail', 'Root_Mail', mails(), false],
  ['an expired mail that was never opened', 'Root_Mail', mails(5, 0), true],
  ["today's sign-in", 'Root_Check', signIn(0, 0, []), true],
  ['a box for seven days', 'Root_Check', signIn(1, 7, [2]), true],
  ['no box left', 'Root_Check', signIn(1, 7, [2, 7]), false],
  ['no sign-in record', 'Root_Check', {}, false],
  ['a like left', 'Root_Rank_power', likes([1, 2]), true],
  ['no like left', 'Root_Rank_power', likes([1, 3]), false],
  ['likes of another ranking', 'Root_Rank_main', likes([1, 0]), false],
])('%s', (_, name, record, isWaiting) => {
  expect(check(name, record)).toBe(isWaiting);
});

// The same mission passes at level 40 in the table above, so only the lock can make the
// difference.
test('what is locked has no dot', () => {
  level = 1;
  expect(check('Root_Task_daily', missions({ 10001: complete }))).toBe(false);
});
