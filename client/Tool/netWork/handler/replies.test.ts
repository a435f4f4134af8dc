/*
 * Sends encoded messages to the handlers and checks what they show the player and what they change
 * in the record. receive() dispatches a reply through HandleMgr and refuse() an error; both hand
 * back the shared list did, where mocked toasts, windows and screen operations are noted in the
 * order of their calls. show() puts a screen that only takes notes into the scene, so that redraws
 * and effects are seen too. Scene, handlers and the record info are built anew before each test,
 * which then compares did and info with what it expects.
 */
import { Component, director, Node, register } from 'engine';
import { GameInfo, type RecordField } from 'client/Script/data/GameInfo';
import { GameLanch } from 'client/Script/GameLanch';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { redraw, replaceRecord } from 'client/Script/game/manager/record';
import { type Opening, UIMgr } from 'client/Script/game/manager/UIMgr';
import { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { device } from 'client/Tool/device';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { CmdData } from '../CmdData';
import { HandleMgr } from '../HandleMgr';
import { bundle } from '../protobufBundle/bundle';
import type { Fields, MessageName } from '../protobufBundle/Message';
import { RegisterHandlerMgr } from '../RegisterHandlerMgr';

/** What the handlers show the player. */
const { did, note } = vi.hoisted(() => {
  // Made inside vi.hoisted because vi.mock is moved above the imports, and its factory already
  // needs note().
  const did: unknown[][] = [];
  const note =
    (name: string) =>
    (...args: unknown[]) =>
      void did.push([name, ...args]);
  return { did, note };
});
// Of a toast only the text is noted, so further arguments to showTips never reach the expected
// lists. Gains are noted with all arguments.
vi.mock('client/Script/game/util/toasts', () => ({
  showTips: (text: string) => note('toast')(text),
  showReward: note('gains'),
}));
// The three ways of opening are noted alike, by the screen's name and its data: an entry such as
// ['RewardUI', [...]] does not tell which of them was used. Nothing is really opened.
for (const way of ['SubUI', 'SubSubUI', 'createUI'] as const) {
  vi.spyOn(UIMgr, way).mockImplementation(((name: string, { data }: Opening) => note(name)(data)) as never);
}
vi.spyOn(device, 'openUrl').mockImplementation(note('page'));
vi.spyOn(console, 'warn').mockReturnValue();
vi.spyOn(console, 'log').mockReturnValue();

/**
 * Looks the text up by its key, so that the tests do not depend on the wording.
 */
const toast = (key: string) => ['toast', i18nMgr.t(key)];

type Command = keyof typeof CmdData;

/**
 * The message name is the path into the bundle: 'item.ItemsUpdateResp' is encoded by
 * bundle.item.ItemsUpdateResp. The result is did itself and no copy, so the next receive() or
 * refuse() empties it; whoever keeps several results has to spread each one.
 */
function receive<N extends MessageName>(command: Command, message: N, fields: Fields<N>): unknown[][] {
  const [pack, name] = message.split('.');
  const classes = bundle as unknown as Record<
    string,
    Record<string, { encode(fields: unknown): { finish(): Uint8Array } }>
  >;
  const { Cmd, SubCmd } = CmdData[command];
  // Emptied in place, since note() holds this very array. This also drops what was noted while a
  // test set up its screens.
  did.length = 0;
  HandleMgr.dispatch(Cmd, SubCmd, classes[pack][name].encode(fields).finish());
  return did;
}

/**
 * A refusal has an empty body, followed by the error text and a status. The status matters to just
 * one test here, which passes 1101.
 */
function refuse(command: Command, text: string, status = 5): unknown[][] {
  const { Cmd, SubCmd } = CmdData[command];
  did.length = 0;
  HandleMgr.dispatch(Cmd, SubCmd, new Uint8Array(0), text, status);
  return did;
}

/** Shows a screen that notes which of its operations are used, and follows these fields of the record. */
function show(
  name: string,
  shows: RecordField[] = [],
  operations: string[] = [],
  fields: object = {},
): Component & Record<string, unknown> {
  class Screen extends TemplateUI {
    static ins: Screen | null = null;
    /**
     * On the right stands the parameter of show(): the initializer of a class field sees the
     * surrounding scope, not the field itself.
     */
    override shows = shows;
  }
  register(name, Screen);
  const screen = new Node(name).addComponent(new Screen());
  // Set on the instance, these hide the methods of the class. initUI is among them for every
  // screen, so a redraw is noted, as in 'HomeUI.initUI', instead of drawing.
  for (const operation of ['initUI', ...operations]) {
    Object.assign(screen, { [operation]: note(`${name}.${operation}`) });
  }
  Screen.ins = screen;
  // The node needs a parent, because shownScreen() takes a screen outside the scene for a closed
  // one. The operations are replaced before this, so whatever joining the scene sets off meets the
  // noting ones.
  director.root!.add(screen.node);
  return Object.assign(screen, fields) as never;
}

/**
 * Pieces are told apart by specialId, and several may share the id 10002. What is in more comes
 * last and wins.
 */
const equip = (specialId: number, more = {}) => ({
  ...{ specialId, id: 10002, type: 1, dress: false, skillId: 0, lv: 1, star: 1 },
  ...{ upStarPro: 0, quality: 1, rangeAtk: 0, rangeHp: 0, ...more },
});
const plane = (planeId: number, more = {}) => ({
  ...{ planeId, isDrive: false, star: 0, quality: 1, attrInfos: [], ...more },
});
const gold = (num: number) => ({ id: 1, num });

/**
 * The same object that replaceRecord() is given: tests read from it what the handlers changed, and
 * some prepare fields on it directly.
 */
let info: GameInfo;

beforeEach(() => {
  // The scene has to be there before a test calls show(), which adds its node to director.root.
  director.run(new Node('scene'));
  for (const name of ['HomeUI', 'EquipUI', 'EquipUpUI', 'ShopUI', 'TaskUI', 'LevelUI', 'LeaderboardUI']) {
    register(name, class extends Component {});
  }
  // Without a GameUI the player is in no battle; tests that need one set it later. The fixed time
  // of 1000 and the receiveTime of 400 below give the 600 in the test of idle rewards.
  GameLanch.ins = { getServerTime: () => 1000 } as GameLanch;
  // Listeners left by an earlier test, such as the one for 'revive', would otherwise go on noting
  // into did.
  GameEvent.clearAll();
  RegisterHandlerMgr.ins.registCmd();
  info = Object.assign(new GameInfo(), {
    itemPackage: { items: [gold(100), { id: 7, num: 5 }], equipInfos: [], planeInfos: [], gemInfos: [] },
    planeInfos: [plane(1031, { isDrive: true }), plane(1011)],
    mainLevelInfo: { level: 3, isActive: true, freeNum: 0, adNum: 0, receiveNum: 0, receiveTime: 400 },
  });
  // That piece 1 is worn stands in two places: the slot names its specialId, and the piece itself
  // has dress set. The equipment tests check that both change together.
  info.playerEquipInfos = {
    equipWearIds: [{ id: 1, post: 1, specialId: 1 }],
    equipInfo: [equip(1, { dress: true }), equip(2)],
  };
  replaceRecord(info);
  redraw();
});

test('every answer and push of the game has its handler, and a refusal changes nothing', () => {
  const unused = [
    'OutGameCmd',
    'CreatePlayerCmd',
    'TestAddSubCmd',
    'ExchangeCodeSubCmd',
    'MissionInfoSubCmd',
  ];
  // These two are refused without a word; every other command in the loop must give exactly one
  // toast.
  const quiet = ['MainLevelStartSubCmd', 'MissionInfoListSubCmd'];
  const others = ['PlayerCountKillPlaneSubCmd', 'ClientDataSubCmd', 'PlayerClickRecordSubCmd'];
  // A deep copy, because handlers change info in place: a mere reference would equal itself
  // whatever happened.
  const before = structuredClone(info);
  // PlayerGiveRankSubCmd is named by itself, so that it is tested whatever its Cmd is.
  const commands = (Object.keys(CmdData) as Command[]).filter(
    (name) => CmdData[name].Cmd > 2 || name === 'PlayerGiveRankSubCmd',
  );
  for (const command of commands.filter((name) => ![...unused, ...others].includes(name))) {
    const toasts = refuse(command, 'no').filter(([what]) => what === 'toast');
    // The command stands on both sides only so that a failure names it.
    expect([command, toasts.length]).toEqual([command, quiet.includes(command) ? 0 : 1]);
  }
  expect(structuredClone(info)).toEqual(before);
});

describe('the package', () => {
  // Item 7 comes twice, and its last count, 3, holds. As a total it replaces the 5 in the package;
  // as an addition it gives 5 + 3 = 8, not 5 + 2 + 3 = 10. Items 8 and 9 are not held yet and are
  // appended by id, although 9 was sent first.
  const items = [
    { id: 9, num: 1 },
    { id: 7, num: 2 },
    { id: 8, num: 4 },
    { id: 7, num: 3 },
  ];
  test.each([
    ['itemSubCmd', 'item.ItemsUpdateResp', 3],
    ['itemAllSubCmd', 'item.ItemPackageInfo', 3],
    ['itemAllAddSubCmd', 'item.ItemPackageInfo', 8],
  ] as const)('%s: the last count of an item holds, new items follow by id', (command, message, ofSeven) => {
    receive(command, message, { items });
    const counts = info.itemPackage!.items.map(({ id, num }) => [id, num]);
    expect(counts).toEqual([
      [1, 100],
      [7, ofSeven],
      [8, 4],
      [9, 1],
    ]);
  });

  test('equipment is added, planes take the place of their old records, and only gains are new', () => {
    // Piece 2 is held already and is still appended, since pieces are not matched by specialId
    // here. Plane 1031 is replaced where it stands, while 1041 is unknown and goes to the end.
    const gains = { equipInfos: [equip(2)], planeInfos: [plane(1031, { star: 2 }), plane(1041)] };
    expect(receive('itemAllSubCmd', 'item.ItemPackageInfo', gains)).toEqual([]);
    expect(info.playerEquipInfos.equipInfo.map(({ specialId }) => specialId)).toEqual([1, 2, 2]);
    expect(info.planeInfos!.map(({ planeId, star }) => [planeId, star])).toEqual([
      [1031, 2],
      [1011, 0],
      [1041, 0],
    ]);

    show('HomeUI', ['itemPackage', 'playerEquipInfos']);
    const news = () => [DataMgr.ins.getNewEquip(), DataMgr.ins.getNewPlane(), DataMgr.ins.getNewItem()];
    // Spreads what was noted and puts the three flags for equipment, planes and items behind it,
    // read after the message was handled.
    const gain = (what: Fields<'item.ItemPackageInfo'>) => [
      ...receive('itemAllAddSubCmd', 'item.ItemPackageInfo', what),
      news(),
    ];
    // The message above raised no flag although it brought a piece and a plane. Once raised, a
    // flag stays: that of equipment is still true in both later gains.
    expect(news()).toEqual([false, false, false]);
    expect(gain({ equipInfos: [equip(5)] })).toEqual([['HomeUI.initUI'], [true, false, false]]);
    // Gold is never listed in the bag; 2011 is a shard.
    expect(gain({ items: [gold(1)] })).toEqual([['HomeUI.initUI'], [true, false, false]]);
    expect(gain({ items: [{ id: 2011, num: 1 }] })).toEqual([['HomeUI.initUI'], [true, false, true]]);
  });
});

describe('main levels', () => {
  const passed = { level: 4, isActive: true, freeNum: 0, adNum: 0, receiveNum: 0, receiveTime: 400 };

  test('a level that is passed opens the victory screen over a hall that is up to date', () => {
    // Both screens follow mainLevelInfo, so their initUI must be noted before VictoryUI:
    // showRewards() redraws first and opens the window afterwards.
    for (const name of ['HomeUI', 'MainUI']) show(name, ['mainLevelInfo']);
    const reply = { passSuccess: true, mainLevelInfo: passed, showReward: [gold(5), gold(6)] };
    expect(receive('MainLevelPassSubCmd', 'mainLevel.MainLevelPassResp', reply)).toEqual([
      ['HomeUI.initUI'],
      ['MainUI.initUI'],
      ['VictoryUI', [gold(5), gold(6)]],
    ]);
    // With level 4 in the record, getLevel() comes to 5.
    expect([info.mainLevelInfo, DataMgr.ins.getLevel()]).toEqual([passed, 5]);
    // The answer comes late, and the next battle has begun.
    GameLanch.ins.GameUI = {} as GameLanch['GameUI'];
    // With a GameUI set, showRewards() notes gains and opens no window over the battle. The
    // redraws may stand in the list as well, hence toContainEqual.
    expect(receive('MainLevelPassSubCmd', 'mainLevel.MainLevelPassResp', reply)).toContainEqual([
      'gains',
      [gold(5), gold(6)],
    ]);
    // The failed reply carries level 9 to prove that its record is not taken over: 4 stays.
    const failed = { ...reply, passSuccess: false, mainLevelInfo: { level: 9 } };
    expect(receive('MainLevelPassSubCmd', 'mainLevel.MainLevelPassResp', failed)).toEqual([]);
    expect(info.mainLevelInfo!.level).toBe(4);
  });

  test('a refusal is told, unless it only says that the level is passed already', () => {
    expect(refuse('MainLevelPassSubCmd', 'no')).toEqual([['toast', 'no']]);
    // Status 1101 is the one that is not told to the player.
    expect(refuse('MainLevelPassSubCmd', 'passed before', 1101)).toEqual([]);
  });

  test('idle rewards count from the last claim, and show where they were claimed', () => {
    show('HomeUI', [], ['showBoxEffect']);
    show('NoHookAwardsUI', ['mainLevelInfo']);
    const reply = { mainLevelInfo: { ...passed, receiveTime: 1000 }, showReward: [gold(5)] };
    const claim = (type: number) =>
      receive('MainLevelNoHookAwardsSubCmd', 'mainLevel.NoHookReceiveAwardsResp', { ...reply, type });
    // The 600 is 1000 - 400, the server's time less the old receiveTime. It has to be worked out
    // before the reply's record, with a receiveTime of 1000, takes the old one's place, or it
    // would be 0. Type 1 plays the effect in the hall, type 2 opens the reward window.
    expect(claim(1)).toEqual([['HomeUI.showBoxEffect', [gold(5)], 600], ['NoHookAwardsUI.initUI']]);
    expect(info.mainLevelInfo!.receiveTime).toBe(1000);
    expect(claim(2)).toEqual([['NoHookAwardsUI.initUI'], ['RewardUI', [gold(5)]]]);
  });
});

describe('equipment', () => {
  const pieces = () =>
    info.playerEquipInfos.equipInfo.map(({ specialId, dress, star }) => [specialId, dress, star]);

  test('a level and a star, also a lost one, are taken over', () => {
    show('EquipUpUI', ['playerEquipInfos'], ['playLvOKEffect', 'playStarUpResult', 'toouchStopAuto']);
    expect(receive('EquipUpLvSubCmd', 'equip.EquipUpLvResp', { info: equip(2, { lv: 7 }) })).toEqual([
      ['EquipUpUI.initUI'],
      ['EquipUpUI.playLvOKEffect'],
    ]);
    expect(info.playerEquipInfos.equipInfo[1].lv).toBe(7);
    // The attempt failed, yet its piece is still taken over: the star falls from 1 to 0.
    const failed = { isSuccess: false, info: equip(2, { star: 0 }) };
    expect(receive('EquipUpStarSubCmd', 'equip.EquipUpStarResp', failed)).toEqual([
      toast('start_Failed'),
      ['EquipUpUI.playStarUpResult', false, 0],
      ['EquipUpUI.initUI'],
    ]);
    expect(pieces()[1]).toEqual([2, false, 0]);
    // The screen's automatic run is stopped before the toast, and the record is left alone.
    expect(refuse('EquipUpStarSubCmd', 'no')).toEqual([['EquipUpUI.toouchStopAuto'], ['toast', 'no']]);
  });

  test('a piece takes the place of the one that was worn, and leaves it again', () => {
    show('EquipUI', ['playerEquipInfos'], ['playEquipFlyEffect']);
    // ui_data holds the specialId of the piece that the bench shows. It is closed only when the
    // answer is about that piece, here 2.
    const bench = show('EquipUpUI', [], ['closeUI'], { ui_data: 2 });
    const slot = { id: 1, post: 1, specialId: 2 };
    const dress = { action: 1, replaceId: 1, equipWearIds: slot, info: equip(2, { dress: true }) };
    expect(receive('EquipDressOrRemoveSubCmd', 'equip.EquipDressOrRemoveResp', dress)).toEqual([
      ['EquipUI.playEquipFlyEffect', '1'],
      ['EquipUpUI.closeUI'],
      toast('equip_Dress'),
      ['EquipUI.initUI'],
    ]);
    expect(pieces()).toEqual([
      [1, false, 1],
      [2, true, 1],
    ]);
    expect(info.playerEquipInfos.equipWearIds).toEqual([slot]);

    // The reply still names piece 2 in its slot, but the slot is kept in the record with specialId
    // 0, which means that nothing is worn there.
    const remove = { action: 2, equipWearIds: slot, info: equip(2) };
    expect(receive('EquipDressOrRemoveSubCmd', 'equip.EquipDressOrRemoveResp', remove)).toEqual([
      ['EquipUpUI.closeUI'],
      toast('equip_Remove'),
      ['EquipUI.initUI'],
    ]);
    expect([pieces()[1], info.playerEquipInfos.equipWearIds]).toEqual([
      [2, false, 1],
      [{ ...slot, specialId: 0 }],
    ]);

    // Now the bench shows piece 1, so a late answer about piece 2 must leave it open.
    bench.ui_data = 1;
    const late = receive('EquipDressOrRemoveSubCmd', 'equip.EquipDressOrRemoveResp', dress);
    expect(late).not.toContainEqual(['EquipUpUI.closeUI']);
  });

  test('what pieces are taken apart into is shown item by item', () => {
    show('DecomposeEquipUI', ['playerEquipInfos']);
    // Item 11 comes twice and is shown once, as 2 + 3 = 5, behind gold because entries are sorted
    // by id. Of the pieces only 2 goes: 99 is not held, and 1 is listed as failed.
    const showReward = [{ id: 11, num: 2 }, gold(5), { id: 11, num: 3 }];
    const reply = { specialIds: [2, 99], failSpecialIds: [1], showReward };
    expect(receive('EquipDecomposeSubCmd', 'equip.EquipDecomposeResp', reply)).toEqual([
      ['DecomposeEquipUI.initUI'],
      ['RewardUI', [gold(5), { id: 11, num: 5 }]],
    ]);
    expect(pieces()).toEqual([[1, true, 1]]);
  });
});

describe('planes and items', () => {
  const planes = () => info.planeInfos!.map(({ planeId, isDrive, star }) => [planeId, isDrive, star]);

  test('another plane is flown, unless the server names none that was flown before', () => {
    show('EquipUI', ['planeInfos']);
    // replaceId names the plane flown until now, which has to lose isDrive when 1011 gets it. With
    // a replaceId of 0 the whole answer is turned down and 1031 flies on.
    const reply = { replaceId: 1031, info: plane(1011, { isDrive: true }) };
    const refused = receive('PlaneDriveSubCmd', 'plane.PlaneDriveResp', { ...reply, replaceId: 0 });
    expect([refused, planes()[0]]).toEqual([[toast('plane_Failed')], [1031, true, 0]]);
    expect(receive('PlaneDriveSubCmd', 'plane.PlaneDriveResp', reply)).toEqual([
      toast('plane_Success'),
      ['EquipUI.initUI'],
    ]);
    expect(planes()).toEqual([
      [1031, false, 0],
      [1011, true, 0],
    ]);
  });

  test('a star, and a plane made of shards, take the place of the old record', () => {
    const screen = show('PlaneUpUI', [], ['playPlaneUpStarEffect'], { planeID: 1011 });
    show('EquipUI', ['planeInfos'], ['playPlaneConflateEffect']);
    const star = { planeId: 1011, info: plane(1011, { star: 1 }) };
    expect(receive('PlaneUpStarSubCmd', 'plane.PlaneUpStarResp', star)).toEqual([
      toast('plane_UpStar'),
      ['PlaneUpUI.playPlaneUpStarEffect'],
      ['EquipUI.initUI'],
    ]);
    // The screen now shows another plane, so its effect is left out. The toast and the redraw of
    // EquipUI make up the two entries.
    screen.planeID = 1031;
    expect(receive('PlaneUpStarSubCmd', 'plane.PlaneUpStarResp', star)).toHaveLength(2);
    // Plane 1011 is held and takes its new star. Plane 1161 is not, and the list below shows that
    // it is not added here.
    const itemUseResult = { planeInfos: [plane(1011, { star: 3 }), plane(1161)] };
    expect(receive('ItemMergeSubCmd', 'item.ItemMergeResp', { itemUseResult })).toEqual([
      ['EquipUI.playPlaneConflateEffect'],
      ['EquipUI.initUI'],
    ]);
    expect(planes()).toEqual([
      [1031, true, 0],
      [1011, false, 3],
    ]);
  });

  test('an item that is to revive the player says whether it does', () => {
    GameEvent.on('revive', note('revive'));
    // The copy is needed because three results are compared at once: without it all three would be
    // the same array, emptied by the last call. Only type 1 concerns reviving; type 2 raises no
    // event.
    const use = (type: number, result: boolean) => [
      ...receive('ItemConsumeSubCmd', 'item.ItemConsumeResp', { type, result }),
    ];
    expect([use(1, true), use(1, false), use(2, true)]).toEqual([
      [['revive', true]],
      [['revive', false]],
      [],
    ]);
    // A refusal carries no type, and 'revive' is raised with false all the same, so whoever waits
    // for it gets an answer.
    expect(refuse('ItemConsumeSubCmd', 'poor')).toEqual([
      ['toast', 'poor'],
      ['revive', false],
    ]);
  });
});

describe('shop', () => {
  const goods = (goodsId: number, boughNum: number) => ({ goodsId, boughNum });

  test('goods and boxes take their new state, and unknown ones are left out', () => {
    show('ShopUI', ['shopInfos', 'boxDrawInfos']);
    show('ShopBuyUI', [], ['closeUI']);
    Object.assign(info, { shopInfos: [goods(5, 0), goods(6, 0)], boxDrawInfos: [{ boxId: 1, boughNum: 0 }] });
    // setShopInfo() closes the buying window before it looks for the goods, so this pair is noted
    // even for goods 7, which the shop does not have and which are not added.
    const after = [['ShopBuyUI.closeUI'], ['ShopUI.initUI']];
    expect(receive('BuyGoodsSubCmd', 'shop.BuyGoodsResp', { goodsInfo: goods(6, 1) })).toEqual([
      ...after,
      ['RewardUI', []],
    ]);
    expect(receive('GoodsInfoSubCmd', 'shop.GoodsInfo', goods(7, 1))).toEqual([...after]);
    expect(info.shopInfos!.map(({ goodsId, boughNum }) => [goodsId, boughNum])).toEqual([
      [5, 0],
      [6, 1],
    ]);

    // BoxDrawUI is given the whole reply, not just the rewards. toMatchObject lets the decoded
    // message carry more fields than are named here.
    const draw = { boxDrawInfo: { boxId: 1, boughNum: 10 }, showReward: [gold(1)] };
    const opened = receive('BoxDrawSubCmd', 'shop.BoxDrawResp', draw);
    expect(opened).toMatchObject([['ShopUI.initUI'], ['BoxDrawUI', draw]]);
    expect(info.boxDrawInfos![0].boughNum).toBe(10);

    // So late that the player flies again.
    Object.assign(GameLanch.ins, { GameUI: {} });
    // The record is still taken over and the shop redrawn during a battle; only the window gives
    // way to a note of the gains.
    const late = receive('BoxDrawSubCmd', 'shop.BoxDrawResp', draw);
    expect(late).toMatchObject([['ShopUI.initUI'], ['gains', [gold(1)]]]);
  });

  test('an order is paid on its own page', () => {
    const track = vi.fn();
    vi.stubGlobal('kwaiq', { instance: () => ({ track }) });
    const code = { orderCode: 'a1', rechargeId: 3 };
    const payUrl = 'https://pay.example/a1';
    // The form takes its orderId from the reply's orderCode and its projectIds from the
    // rechargeId.
    const form = { orderId: 'a1', projectIds: 3 };
    expect(receive('GetOrderCodeSubCmd', 'order.GetOrderCodeResp', code)).toEqual([['PayUI', form]]);
    expect(receive('OrderBaXiPaySubCmd', 'order.OrderBaXiPayResp', { payUrl: '' })).toEqual([]);
    expect(receive('OrderBaXiPaySubCmd', 'order.OrderBaXiPayResp', { payUrl })).toEqual([['page', payUrl]]);
    // None of these three reports shows the player anything, and together they lead to a single
    // 'purchase'.
    for (const [code, platformType] of [
      [0, 4],
      [0, 1],
      [1, 4],
    ]) {
      expect(receive('OrderPayInfoSubCmd', 'order.OrderPayInfo', { code, platformType })).toEqual([]);
    }
    expect(track.mock.calls).toEqual([['addToCart'], ['purchase']]);
    const paid = { showReward: [gold(9)] };
    expect(receive('PayAwardInfoSubCmd', 'order.PayAwardInfo', paid)).toEqual([['RewardUI', [gold(9)]]]);
    vi.unstubAllGlobals();
  });
});

describe('missions and sign-in', () => {
  const mission = (missionId: number, state: number) => ({ missionId, state, progress: '1' });
  const states = () => info.missionSetInfo.missionInfos.map(({ missionId, state }) => [missionId, state]);

  test('missions take their new state', () => {
    show('TaskUI', ['missionSetInfo']);
    info.missionSetInfo = { dayActiveGainList: [1], missionInfos: [mission(1, 0), mission(2, 1)] };
    // Mission 2 is known and goes from state 1 to 2. Mission 9 is not in the record and is left
    // out, as replaceMissions() only goes through the missions held.
    const missionInfos = [mission(2, 2), mission(9, 1)];
    const claim = { missionInfos, showReward: [gold(1)] };
    expect(receive('MissionAllFinishSubCmd', 'mission.MissionFinishRewardOneKeyResp', claim)).toEqual([
      ['TaskUI.initUI'],
      ['RewardUI', [gold(1)]],
    ]);
    const push = { missionInfoList: [mission(1, 1)] };
    expect(receive('MissionInfoListSubCmd', 'mission.MissionInfoUpdateList', push)).toEqual([
      ['TaskUI.initUI'],
    ]);
    expect(states()).toEqual([
      [1, 1],
      [2, 2],
    ]);
    // The list is replaced and not extended: the earlier 1 is gone.
    receive('MissionFinishSubCmd', 'mission.MissionDayActiveRewardResp', { gainList: [20, 40] });
    expect(info.missionSetInfo.dayActiveGainList).toEqual([20, 40]);
    expect(refuse('MissionAllFinishSubCmd', 'no')).toEqual([['toast', 'no']]);
  });

  test.each([
    ['TotalDaySignInReceiveSubCmd', 'systemActivity.TotalDaySignInReceiveAwardResp'],
    ['SevenDaySignInReceiveSubCmd', 'systemActivity.TotalDaySignInResp'],
  ] as const)('%s replaces the sign-in as a whole', (command, message) => {
    // Neither reply names rewards, and the window still opens with an empty list.
    const totalDaySignInInfo = { receiveState: 1, totalDays: 4, consecutiveDays: 2, receiveDays: [3] };
    expect(receive(command, message, { totalDaySignInInfo })).toEqual([['RewardUI', []]]);
    expect(info.systemActivityInfo!.totalDaySignInInfo).toEqual(totalDaySignInInfo);
  });
});

describe('mail', () => {
  const ids = () => info.emailInfos!.map(({ id, receiveTime }) => [id, receiveTime]);
  const after = [['MailUI.initUI']];

  test('comes, changes and goes', () => {
    show('MailUI', ['emailInfos']);
    expect(receive('EmailNoticeSubCmd', 'email.EmailInfo', { id: 1 })).toEqual(after);
    receive('EmailNoticeSubCmd', 'email.EmailInfo', { id: 2 });
    // Despite the command's name the mail is not lost: its new state replaces the old one and
    // moves to the end, behind mail 2.
    expect(receive('EmailDeleteNoticeSubCmd', 'email.EmailInfo', { id: 1, receiveTime: 8 })).toEqual(after);
    expect(ids()).toEqual([
      [2, 0],
      [1, 8],
    ]);
    // Mail 3 does not exist, and its id is passed over.
    expect(receive('EmailDeleteSubCmd', 'email.EmailDeleteResp', { emailIds: [2, 3] })).toEqual([
      ['MailUI.initUI'],
    ]);
    expect(ids()).toEqual([[1, 8]]);
  });

  test('brings what it holds, counted by item', () => {
    show('MailUI', ['emailInfos']);
    receive('EmailNoticeSubCmd', 'email.EmailInfo', { id: 1 });
    const rewardList = {
      items: [gold(200), { id: 99, num: 1 }],
      equipInfos: [equip(8, { id: 301 }), equip(9, { id: 301 })],
      planeInfos: [plane(1011, { star: 1 }), plane(1161)],
    };
    const reply = { emailInfos: [{ id: 1, receiveTime: 5 }, { id: 7 }], rewardList };
    // Skips the first entry, the redraw of MailUI, and takes the data from the second, the reward
    // window.
    const [, [, rewards]] = receive('EmailReceiveRewardSubCmd', 'email.EmailReceiveRewardResp', reply);
    const counted = [
      gold(200),
      { id: 99, num: 1 },
      { id: 301, num: 2 },
      { id: 1011, num: 1 },
      { id: 1161, num: 1 },
    ];
    // Two pieces with id 301 are shown as one entry of 2. Mail 7 is not in the record and is left
    // out.
    expect([rewards, ids()]).toEqual([counted, [[1, 5]]]);
    // Gold is a new total, 200 in place of 100. Item 99 is shown among the rewards but is not in
    // the package afterwards, just as plane 1161 is not among the planes below. Equipment is
    // appended: 2 + 2 = 4.
    expect(info.itemPackage!.items).toEqual([gold(200), { id: 7, num: 5 }]);
    expect(info.playerEquipInfos.equipInfo).toHaveLength(4);
    expect(info.planeInfos!.map(({ star }) => star)).toEqual([0, 1]);
    // Without a rewardList no reward window opens, unlike a list that is there but empty in other
    // answers.
    const empty = { emailInfos: [{ id: 1, receiveTime: 6 }] };
    expect(receive('EmailReceiveRewardSubCmd', 'email.EmailReceiveRewardResp', empty)).toEqual(after);
  });
});

test('likes that were given count', () => {
  show('LeaderboardUI', ['playerInfo'], ['follow']);
  info.playerInfo.allGiveRankMap = [
    { key: 1, value: 3 },
    { key: 2, value: 0 },
  ];
  // rankType picks the entry by its key, and giveNum is added to it: 3 + 2 = 5, while key 2 stays
  // at 0. The gains are noted without a reward window, though no battle is on.
  const likes = { rankType: 1, giveNum: 2, showReward: [gold(1)] };
  expect(receive('PlayerGiveRankSubCmd', 'player.PlayerGiveRankResp', likes)).toEqual([
    ['gains', [gold(1)]],
    ['LeaderboardUI.follow'],
  ]);
  expect(info.playerInfo.allGiveRankMap.map(({ value }) => value)).toEqual([5, 0]);
});
