/*
 * Follows a newcomer by taps alone from a first victory to a second flight. The steps build on
 * each other: the gun put on after the victory is the one improved, and its figures are looked for
 * in the plane at the end. After the upgrade, the client's level and counts must equal those the
 * server holds, read through the server's own world.
 */
import { AlgoMath } from 'client/Script/AlgoMath';
import EquipExcel from 'client/Script/data/EquipExcel';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { EquipPostEnum } from 'client/Script/game/type/Enum';
import { EquipUI } from 'client/Script/game/ui/EquipUI';
import { EquipUpUI } from 'client/Script/game/ui/EquipUpUI';
import { Player } from 'client/Script/game/war/Player';
import type { PlayerState } from 'server/players/PlayerState';
import { countOf } from 'server/rules/items';
import { expect, test } from 'vitest';
import { session } from './eachSession';

const hangar = 'EquipUI/top/equipPanel';
/** Gold and parts for guns. */
const counted = [1, 101];

/** The player's state and one of his pieces, as the server has them. */
function onServer(specialId: number): { state: PlayerState; piece: EquipInfo } {
  // The `!` holds because surprise runs its callback before it returns: the return line reads
  // `known` at once.
  let known!: PlayerState;
  session.server.world.surprise(GameMgr.ins.gameInfo.playerInfo.id, ({ state }) => {
    known = state;
  });
  return { state: known, piece: known.equips.find((piece) => piece.specialId === specialId)! };
}

/** Flies with a plane that nothing can harm. */
async function win(): Promise<void> {
  // The plane comes some time after the entry, and nothing can be set on it before. The loop below
  // ends only with the victory screen.
  await session.until(() => Player.inst !== null);
  Player.inst!.isInvincible = 1e9;
  GameMgr.ins.goGuide = false;
  while (!session.find('VictoryUI')) await session.play(1);
}

test('a new player wins, wears the new gun, improves it until the parts run out, and flies on with it', async () => {
  await session.enter();
  await win();
  await session.tap('VictoryUI/btn_back');
  await session.tap('MainUI/bottom/toggle_menu/toggle2');
  await session.tap(`${hangar}/sv_equip/view/content/equip_item_0`);
  await session.tap('EquipUpUI/all/btn_equip');
  await session.until(() => !session.find('EquipUpUI'));
  const gun = AlgoMath.getPlayerUseEquipInfoForPost(EquipPostEnum.Weapon)!;
  expect([gun.specialId, EquipUI.ins.equipPanel.nowEquipList.map(({ id }) => id)]).toEqual([3, [10002]]);
  const power = EquipUI.ins.equipPanel.lbl_power!.text;

  await session.tap(`${hangar}/icon_frame1`);
  await session.tap('EquipUpUI/all/uplvPanel/toggle_autoUpLv');
  await session.tap('EquipUpUI/all/uplvPanel/btn_lvup');
  // Two waits, since the node may not be there right after the tap: waiting only for its absence
  // could end before the upgrade has begun.
  await session.until(() => session.find('EquipUpUI/stopTouchNode') !== null);
  await session.until(() => session.find('EquipUpUI/stopTouchNode') === null);
  const { lv } = AlgoMath.getEquipForSpecialId(gun.specialId)!;
  const { state, piece } = onServer(gun.specialId);
  expect(lv).toBeGreaterThan(1);
  expect([lv, ...counted.map(DataMgr.ins.getItem)]).toEqual([
    piece.lv,
    ...counted.map((id) => countOf(state, id)),
  ]);
  expect(EquipUpUI.ins.levels.isCovered).toBe(false);
  await session.tap('EquipUpUI/all/btn_close');
  await session.until(() => !session.find('EquipUpUI'));
  // The first character of both labels is cut off. What is left must be a number, as a comparison
  // with NaN fails.
  expect(Number(EquipUI.ins.equipPanel.lbl_power!.text.slice(1))).toBeGreaterThan(Number(power.slice(1)));

  await session.tap('MainUI/bottom/toggle_menu/toggle3');
  await session.tap('HomeUI/bottom/start/btn_fight');
  // The plane of the first fight may still be held here, so the wait is for a different one.
  const before = Player.inst;
  await session.tap('LevelUI/sv/view/content/level_2');
  await session.until(() => Player.inst !== before);
  const { emitterID, atk } = Player.inst!.plane;
  expect([emitterID, atk]).toEqual([
    EquipExcel.equip[gun.id]!.emitterId,
    AlgoMath.getFinalDamageAndHP().damage,
  ]);
});
