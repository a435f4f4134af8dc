import { Component, director, node, Node, part, register } from 'engine';
import FunctionUnlockExcel from 'client/Script/data/FunctionUnlockExcel';
import type { GameInfo } from 'client/Script/data/GameInfo';
import PlaneGoodsExcel from 'client/Script/data/PlaneGoodsExcel';
import { GameLanch } from 'client/Script/GameLanch';
import { GameNoticeEnum, GameUnlockEnum, UseSkillEnum } from 'client/Script/game/type/Enum';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { GameEvent } from './GameEvent';
import { GameMgr } from './GameMgr';
import { unbuilt } from './game/unbuilt';

/**
 * Mock factories are lifted above the imports, so what they refer to has to be hoisted with them.
 */
const { toasts, played, skills, save } = vi.hoisted(() => ({
  toasts: [] as string[],
  played: [] as string[],
  skills: [] as unknown[][],
  save: { level: 1 },
}));
vi.mock('client/Script/game/util/toasts', () => ({ showTips: (text: string) => toasts.push(text) }));
vi.mock('client/Script/game/manager/AudiosMgr', () => ({
  AudiosMgr: { play: (name: string) => played.push(name) },
}));
vi.mock('client/Script/game/manager/SkillMgr', () => ({
  SkillMgr: { ins: { useSkill: (...args: unknown[]) => skills.push(args) } },
}));
vi.mock('client/Script/game/manager/DataMgr', () => ({
  DataMgr: { ins: { getLevel: () => save.level, getLastLevel: () => 100 } },
}));
vi.mock('client/Script/game/manager/UIMgr', () => ({ UIMgr: {} }));
vi.mock('client/Script/game/util/ResUtil', () => ({
  ResUtil: {
    // The path 'gone' plays an asset that can't be loaded; other paths give a node that can take
    // an item id.
    createNodeThroughAsset: (_: string, path: string) =>
      path === 'gone' ? undefined : node(path, { with: [part(Pickup)] }),
  },
}));

class Pickup extends Component {
  initItem(id: number): void {
    // The id goes into the node's name, where the tests can read which item was dropped.
    this.node.name = `pickup ${id}`;
  }
}
register('goods', Pickup);

class BattleScreen extends Component {
  static ins: BattleScreen | null = null;
  goods = new Node('goods');
}
register('GameUI', BattleScreen);

const game = GameMgr.ins;
unbuilt.clear();
const pass = (level: number) => (game.gameInfo.mainLevelInfo = { level } as GameInfo['mainLevelInfo']);

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue();
  // The lists are emptied in place because the mocks keep pushing to these same arrays.
  for (const list of [toasts, played, skills]) list.length = 0;
  GameMgr.initMgr();
  // The counts belong to the battle, not to the record, so initMgr doesn't reset them.
  game.pickLimitList = {};
});

describe('features', () => {
  // In the second row both conditions must hold: at level 7 the 3 is met but the 8 is not. A
  // condition of 1 without a value stays closed even at level 999.
  test.each([
    ['1', '5', [4, 5], [false, true]],
    ['1|1', '3|8', [7, 8], [false, true]],
    ['1|2', 10, [9, 10], [false, true]],
    [1, undefined, [999], [false]],
    [3, 7, [0], [true]],
  ])('conditions %j with %j at the passed levels %j: %j', (condition, param, levels, open) => {
    // The comma sets the passed level first and then yields the check's result, one for each
    // level.
    expect(levels.map((level) => (pass(level), game.checkAllAndUnlock(condition, param)))).toEqual(open);
  });

  test('open at their level, and always without a row', () => {
    expect([game.isUnlock(GameUnlockEnum.MainBox), game.isUnlock('77')]).toEqual([false, true]);
    pass(5);
    expect(game.isUnlock(GameUnlockEnum.MainBox)).toBe(true);
  });

  test('a tip names what is missing; values that there are none of leave their place empty', () => {
    game.showUnlockTips(GameUnlockEnum.MainBox);
    expect(toasts[0]).toContain('5');
    FunctionUnlockExcel.funcUnlock[7] = {
      type: 1,
      condition: 1,
      param: '10|3',
      floatWords: 'after {1}, {2}{3}.',
    };
    // Empty words give no toast, which is why only row 7's text is expected below.
    FunctionUnlockExcel.funcUnlock[8] = { type: 1, condition: 1, param: 0, floatWords: '' };
    game.showUnlockTips(7);
    game.showUnlockTips(8);
    // The values 10 and 3 fill the first two places; {3} has none and vanishes.
    expect(toasts.slice(1)).toEqual(['after 10, 3.']);
    expect(game.extractContent('{1} and {b}')).toEqual(['1', 'b']);
    // In a plain string replacement `$&` would insert the matched text; here it has to come out
    // literally.
    expect(game.extractAndReplaceContent('{1} and {b}', '$&')).toBe('$& and $&');
  });
});

describe('pickups', () => {
  beforeEach(() => {
    const screen = part(BattleScreen);
    const root = node('root', {}, [node('GameUI', { with: [screen] })]);
    screen.node.add(screen.goods);
    // The layer's offset shows that drops are given in world coordinates: x 150 less 100 becomes
    // 50.
    screen.goods.setPosition(100, 0);
    director.run(root);
    BattleScreen.ins = screen;
  });
  const dropped = () => BattleScreen.ins!.goods.children;

  test('lie where they were dropped; limited ones only so often in a battle', () => {
    const limited = Object.entries(PlaneGoodsExcel.goods).find(([, row]) => row!.pickLimit === 1)![0];
    // Item 1 may drop twice, the limited one once, and 77777 yields nothing.
    for (const id of [1, 1, limited, limited, 77777]) game.dropItem(id, { x: 150, y: 20 });
    expect(dropped().map(({ name }) => name)).toEqual(['pickup 1', 'pickup 1', `pickup ${limited}`]);
    expect(dropped()[0].position).toMatchObject({ x: 50, y: 20 });
  });

  test('one that cannot be made does not count', () => {
    // With a limit of 1, counting the failed drop would use up the item's only chance.
    PlaneGoodsExcel.goods[66666] = { ...PlaneGoodsExcel.goods[1]!, res: 'gone', pickLimit: 1 };
    game.dropItem(66666, { x: 0, y: 0 });
    expect([dropped().length, game.pickLimitList[66666]]).toEqual([0, undefined]);
  });

  test('give gold with a notice, and all their skills', () => {
    const notices: unknown[] = [];
    GameEvent.on(GameNoticeEnum.GAMEUI, (kind: unknown) => notices.push(kind));
    game.eatItem(1);
    game.eatItem(99);
    expect([game.goldNum, notices]).toEqual([8, [GameNoticeEnum.gold]]);
    expect(played).toHaveLength(2);
    // The 22 calls are the sum over both items.
    expect(skills).toHaveLength(22);
    expect(skills[0]).toEqual([expect.any(String), UseSkillEnum.eatItem]);
  });
});

describe('levels', () => {
  test('endless levels start again behind the last one', () => {
    const begun: number[] = [];
    GameLanch.ins = part(GameLanch, { startFight: (level) => begun.push(level) });
    // The expected pairs rest on 11 endless levels. Level 12 leaves remainder 1 after one round;
    // 22 leaves 0, which stands for level 11, and already counts two rounds; 99001 is 9000 rounds
    // of 11 and 1 more. A missing level and 0 both start at 1.
    const levels = [undefined, 0, 11, 12, 22, 23, 99001].map((level) => {
      game.startEndless(level);
      return [game.getGameLevel(), game.getLevelofCycles()];
    });
    expect(levels).toEqual([
      [1, 0],
      [1, 0],
      [11, 0],
      [1, 1],
      [11, 2],
      [1, 2],
      [1, 9000],
    ]);
    // The launcher is given the running number, not the level it wraps round to.
    expect(begun).toEqual([1, 1, 11, 12, 22, 23, 99001]);
  });

  test('the main level never lies beyond the last one', () => {
    // One more than the stubbed last level of 100, as after winning that one.
    save.level = 101;
    expect(game.level).toBe(100);
  });
});
