/*
 * Brings the plane down twice in one fight: the first time diamonds revive it, the second time the
 * player gives up, starts the level again and then leaves for the hall.
 */
import { expect, test } from 'vitest';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { Player } from 'client/Script/game/war/Player';
import { session } from './eachSession';

test('diamonds bring the plane back; who gives up can try again, or go to the hall', async () => {
  await session.enterTrained();
  const { id } = GameMgr.ins.gameInfo.playerInfo;
  session.server.world.surprise(id, ({ gains }) => gains.add([{ id: 2, num: 30 }]));
  await session.play(0.5);
  const diamonds = DataMgr.ins.getItem(2);
  expect(diamonds).toBeGreaterThanOrEqual(30);

  Player.inst!.reduceHealth(1e9);
  await session.tap('HelpUI/all/btn_diamond');
  await session.play(0.5);
  // The revival costs 20 diamonds, which the 30 granted above cover. The fight must be running
  // again with the same count less 20.
  expect([GameMgr.ins.runing, Player.inst!.isdie, DataMgr.ins.getItem(2)]).toEqual([
    true,
    false,
    diamonds - 20,
  ]);

  // Cleared first, so that a plane just revived can be hit at once.
  Player.inst!.isInvincible = 0;
  Player.inst!.reduceHealth(1e9);
  await session.tap('HelpUI/all/btn_skip');
  await session.tap('DefeatUI/btn_again');
  await session.see('GameUI');
  await session.play(0.5);
  expect([GameMgr.ins.runing, GameMgr.ins.fightLevel]).toEqual([true, 1]);
  await session.tap('GameUI/top/btn_puse');
  await session.tap('PauseGameUI/img_window1/btn_quit');
  await session.see('HomeUI');
  expect([GameMgr.ins.runing, session.find('DefeatUI')]).toEqual([false, null]);
});
