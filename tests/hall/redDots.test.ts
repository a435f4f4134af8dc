/*
 * Checks when red dots appear and vanish, by feeding encoded server messages through the real
 * handlers and asking RedDotMgr afterwards. The handlers must be registered and a launcher with a
 * clock must be in place before the first message. There is no reset between tests: each one logs
 * in through enter(), which replaces the state that the one before left behind.
 */
import { director, node } from 'engine';
import { GameInfo } from 'client/Script/data/GameInfo';
import { GameLanch } from 'client/Script/GameLanch';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { RedDotMgr } from 'client/Script/game/manager/RedDotMgr';
import { CmdData, type Command } from 'client/Tool/netWork/CmdData';
import { HandleMgr } from 'client/Tool/netWork/HandleMgr';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { RegisterHandlerMgr } from 'client/Tool/netWork/RegisterHandlerMgr';
import { beforeAll, expect, test, vi } from 'vitest';
import { newPlayer } from '../battle/newPlayer';

const { Root_Equip, Root_Backpack, Root_treasureBox_full, Root_Equip_equip_cell4 } = RedPathEnum;
const { Root_Equip_equip_newEquip, Root_Equip_plane } = RedPathEnum;
const shows = (path: RedPathEnum) => RedDotMgr.ins.isShow(RedDotMgr.getRDName(path));
/**
 * Encodes the message to bytes and dispatches it by its command numbers, so decoding and handling
 * run as they do for a real reply.
 */
const hear = ({ Cmd, SubCmd }: Command, message: { finish(): Uint8Array }) =>
  HandleMgr.dispatch(Cmd, SubCmd, message.finish());

const now = 1_700_000_000;
/**
 * A piece of type 4, hence the dot on cell 4 in the last test. Its specialId 90 is what the
 * decompose reply names.
 */
const spare = {
  ...{ specialId: 90, id: 40011, type: 4, quality: 1, dress: false, lv: 1, star: 1 },
  ...{ skillId: 0, upStarPro: 0, rangeAtk: 0, rangeHp: 0 },
};

/** The player comes in with these levels behind him, and a chest that has filled since then. */
function enter(level: number, filledSince: number, flags = {}): void {
  const record: GameInfo = newPlayer(level);
  // The flags travel as JSON text inside the record, the form in which the client's own data is
  // stored.
  record.clientData = { data: JSON.stringify(flags) };
  record.mainLevelInfo!.receiveTime = filledSince;
  const reply = bundle.engin.IntoGameInfoResp.encode({ ...record, serverTime: now } as never);
  hear(CmdData.IntoGameCmd, reply);
}

beforeAll(() => {
  for (const way of ['log', 'warn'] as const) vi.spyOn(console, way).mockReturnValue();
  director.run(node('scene', {}, [node('Canvas')]));
  let time = 0;
  // Both functions share `time`, so a time set by a message is what the game reads next. It starts
  // at 0, before any login.
  const launcher = { getServerTime: () => time, setServerTime: (seconds: number) => (time = seconds) };
  GameLanch.ins = launcher as unknown as GameLanch;
  RegisterHandlerMgr.ins.registCmd();
});

test('a chest that is full shows its dot right after the login', () => {
  // One minute isn't enough to fill the chest, while the 100,000 seconds further down, almost 28
  // hours, are.
  enter(10, now - 60);
  expect(shows(Root_treasureBox_full)).toBe(false);
  // The next login begins without a player.
  GameMgr.ins.gameInfo = new GameInfo();
  // The time arrives while there is no player yet, so handling it must not depend on a chest being
  // known.
  hear(CmdData.SystemTimeSubCmd, bundle.engin.SyncSystemTimeResp.encode({ systemTimeSeconds: now }));
  enter(10, now - 100_000);
  expect(shows(Root_treasureBox_full)).toBe(true);
});

test('what is new since the last visit shows its dot right after the login', () => {
  const news = [Root_Equip_equip_newEquip, Root_Equip_plane, Root_Backpack];
  // A login without flags comes first, to show that the dots below stem from the flags alone.
  enter(10, now);
  expect(news.map(shows)).toEqual([false, false, false]);
  enter(10, now, { isNewEquip: true, isNewPlane: true, isNewItem: true });
  expect(news.map(shows)).toEqual([true, true, true]);
});

test('what the first battles bring shows once its page unlocks, and no longer than it is there', () => {
  // At level 0 both pages are locked, so the gains are taken in but show no dot until level 10 is
  // passed.
  enter(0, now);
  const gains = { equipInfos: [spare], items: [{ id: 12, num: 1 }] };
  hear(CmdData.itemAllAddSubCmd, bundle.item.ItemPackageInfo.encode(gains));
  expect([shows(Root_Equip), shows(Root_Backpack)]).toEqual([false, false]);
  const passed = { passSuccess: true, mainLevelInfo: { level: 10 }, showReward: [] };
  hear(CmdData.MainLevelPassSubCmd, bundle.mainLevel.MainLevelPassResp.encode(passed));
  expect([shows(Root_Equip), shows(Root_Backpack)]).toEqual([true, true]);

  expect(shows(Root_Equip_equip_cell4)).toBe(true);
  const scrap = { specialIds: [spare.specialId], showReward: [] };
  // Piece 90 was the reason for the dot on cell 4, so the dot must go with it.
  hear(CmdData.EquipDecomposeSubCmd, bundle.equip.EquipDecomposeResp.encode(scrap));
  expect(shows(Root_Equip_equip_cell4)).toBe(false);
});
