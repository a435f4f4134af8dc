import { node, part } from 'engine';
import type { GameInfo } from 'client/Script/data/GameInfo';
import { GameLanch } from 'client/Script/GameLanch';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { backToHallEnum, FightModeEnum } from 'client/Script/game/type/Enum';
import type { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { beforeEach, expect, test, vi } from 'vitest';
import { passRequest } from './launch/passRequest';

const game = GameMgr.ins;
const { win, lose, none } = backToHallEnum;
const { MAIN, ENDLESS } = FightModeEnum;
const closeUI = vi.fn();
/**
 * The name is kept so that a test can read the order of screens; every screen shares one closeUI,
 * which therefore counts closings of them all.
 */
const opened = vi.fn((name: string) => ({ name, closeUI }) as unknown as TemplateUI);
const passed = vi.spyOn(passRequest, 'send').mockReturnValue();
const started = vi.spyOn(WskMgr.ins, 'sendMainLevelStart').mockResolvedValue();
vi.spyOn(UIMgr, 'createUI').mockImplementation(opened as never);

let launch: GameLanch;

beforeEach(() => {
  launch = part(GameLanch, { ServerTime: 1_700_000_000 });
  game.gameInfo.planeInfos = [{ planeId: 1031, star: 0, quality: 1, isDrive: true, attrInfos: [] }];
  vi.clearAllMocks();
});

// The columns are the mode, the level flown, the last level passed, the result and the expected
// requests. Level 6 after 5 is new; 5 after 5 is not. Without a record, level 1 is the new one.
test.each([
  ['the newest level', MAIN, 6, 5, win, [[6, 1031]]],
  ['the first level of a player without a record', MAIN, 1, null, win, [[1, 1031]]],
  ['an older level', MAIN, 5, 5, win, []],
  ['an endless level', ENDLESS, 6, 5, win, []],
  ['a lost level', MAIN, 6, 5, lose, []],
  ['a level that was left', MAIN, 6, 5, none, []],
])('%s: the server hears of it if it is a new win', (_, mode, fightLevel, level, result, told) => {
  game.gameInfo.mainLevelInfo = level === null ? null : ({ level } as GameInfo['mainLevelInfo']);
  Object.assign(game, { gameFightMode: mode, fightLevel });
  DataMgr.ins.sd.level = fightLevel;
  launch.openHall(result);
  // A second visit without a result must neither report the win again nor open another hall.
  launch.openHall();
  expect(passed.mock.calls).toEqual(told);
  const screens = opened.mock.calls.map(([name]) => name);
  expect(screens).toEqual(result === lose ? ['MainUI', 'DefeatUI'] : ['MainUI']);
});

test.each([
  ['the hall', () => launch.openHall(lose)],
  ['a restart, maybe for another player', () => launch.restartGame()],
])('an earlier level is flown for one battle alone: %s ends it', (_, leave) => {
  DataMgr.ins.sd.level = 9;
  game.gameFightMode = MAIN;
  launch.node = node('Canvas');
  launch.startFight(3);
  expect([game.getGameLevel(), game.level]).toEqual([3, 9]);
  leave();
  expect(game.getGameLevel()).toBe(9);
});

test('the server hears of the start of main levels, a little into the past', () => {
  DataMgr.ins.sd.level = 5;
  for (const mode of [MAIN, ENDLESS]) {
    game.gameFightMode = mode;
    launch.openHall();
    launch.startFight(7);
  }
  // Level 7 is capped at the player's 5, and 1,700,000,000 less 100 seconds gives the time. The
  // endless round sends nothing.
  expect(started.mock.calls).toEqual([[5, 1_699_999_900]]);
  expect(closeUI).toHaveBeenCalledTimes(2);
  expect(opened).toHaveBeenLastCalledWith('LoadingUI', { data: 7, opener: expect.any(Function), floor: 99 });
});
