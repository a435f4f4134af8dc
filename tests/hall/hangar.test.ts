/*
 * Opens the game's screens on a stage without a server and checks what they list, say and send, by
 * tapping nodes found by path or by calling a screen's own methods. A test first fills the
 * player's record through have() and then opens a screen, which works on that record. Requests end
 * up in `sent` and toasts in `toasts`, so a test plays the server's part itself: it changes the
 * record or calls the method that shows a result. Time is moved by hand, with director.advance()
 * or the manual clock.
 */
import { type Button, director, Label, type ManualClock, type Node, Sprite, TextLook, Toggle } from 'engine';
import { AlgoMath } from 'client/Script/AlgoMath';
import type { EquipInfo } from 'client/Script/data/GameInfo';
import Language from 'client/Script/data/Language';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { change, redraw } from 'client/Script/game/manager/record';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUIFloorEnum } from 'client/Script/game/type/Enum';
import type { BackpackUI } from 'client/Script/game/ui/BackpackUI';
import type { DecomposeEquipUI } from 'client/Script/game/ui/DecomposeEquipUI';
import type { EquipUI } from 'client/Script/game/ui/EquipUI';
import type { EquipUpUI } from 'client/Script/game/ui/EquipUpUI';
import type { HomeUI } from 'client/Script/game/ui/HomeUI';
import { menuEnum } from 'client/Script/game/ui/MainUI';
import type { PlaneUpUI } from 'client/Script/game/ui/PlaneUpUI';
import { isRectOverlap } from 'client/Script/game/util/rectangles';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { longestAnswer } from 'client/Tool/netWork/Deals';
import { addPlane } from 'client/Tool/netWork/handler/inventory';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { loadContent } from '../battle/loadContent';
import { newPlayer } from '../battle/newPlayer';
import { noteRequests } from './noteRequests';
import { setStage } from './setStage';

/**
 * Vitest lifts vi.mock above the imports, so an array that its factory uses has to be hoisted as
 * well.
 */
const toasts = vi.hoisted((): string[] => []);
vi.mock('client/Script/game/util/toasts', async (load) => ({
  ...(await load<object>()),
  showTips: (text: string) => void toasts.push(text),
}));
/**
 * The spies keep hold of this one array, so it may be emptied but not replaced.
 */
const sent = noteRequests();

let canvas: Node;
/**
 * The 0.5 that passes here gives the screen time to finish opening before a test touches it.
 */
const open = <T>(name: string, data?: unknown) => {
  const screen = UIMgr.createUI(name, null, null, data) as unknown as T;
  director.advance(0.5);
  return screen;
};
/**
 * Reads `canvas` at each call, since beforeEach puts a new one in its place.
 */
const find = (path: string) => canvas.find(path)!;
const tap = (path: string) => {
  find(path).getComponent<Button>('Button')!.tap();
  director.advance(0.5);
};
const text = (path: string) => find(path).getComponent(Label)!.text;

/**
 * Type and quality are read from the id: 40011 gives type 4 and quality 1, 10023 gives type 1 and
 * quality 3. What `more` holds comes last and overrides the rest, as with a level of 3.
 */
const piece = (specialId: number, id: number, more: Partial<EquipInfo> = {}): EquipInfo =>
  ({
    ...{ specialId, id, type: Math.floor(id / 10000), quality: id % 10, dress: false, lv: 1, star: 1 },
    ...{ skillId: 0, upStarPro: 0, rangeAtk: 0, rangeHp: 0 },
    ...more,
  }) as EquipInfo;

/** Pieces besides those that are worn, and items. */
function have(pieces: EquipInfo[], items: Record<number, number> = {}): void {
  // Each call starts from a fresh record of a player at level 20, so nothing of an earlier call
  // remains in it. The pieces are pushed as they are, not copied, and stand last in the list.
  const info = (GameMgr.ins.gameInfo = newPlayer(20));
  info.playerEquipInfos.equipInfo.push(...pieces);
  const counts = Object.entries(items).map(([id, num]) => ({ id: Number(id), num }));
  info.itemPackage = { items: counts, equipInfos: [], planeInfos: [] } as unknown as typeof info.itemPackage;
  // Comes after the record is filled, so that what it sets up takes in the pieces and items above.
  DataMgr.ins.initGameInformation();
}

beforeAll(async () => {
  for (const way of ['log', 'warn'] as const) vi.spyOn(console, way).mockReturnValue();
  await loadContent();
  DataMgr.ins.initData();
});

beforeEach(() => {
  canvas = setStage({ getServerTime: () => 1000 });
  // Emptied in place, because the toast mock and the request spies go on pushing into these same
  // arrays.
  toasts.length = sent.length = 0;
  // DataMgr.ins outlives a test and setStage doesn't touch it, so a flag set by one test would
  // reach the next.
  DataMgr.ins.setTipsDecomposeEquip(false);
});

test('the hangar lists what is not worn, the best first; an empty slot asks for what fits', () => {
  have([piece(11, 10021), piece(12, 40011), piece(13, 10023), piece(14, 10031), piece(15, 20011, { lv: 3 })]);
  const hangar = open<EquipUI>('EquipUI');
  const listed = () => hangar.equipPanel.nowEquipList.map(({ specialId }) => specialId);
  // Quality decides first (13 has 3), then level (15 has 3). The others are equal in both and
  // follow as 10031, 10021, 40011: the lower type first, and the higher id within a type.
  expect(listed()).toEqual([13, 15, 14, 11, 12]);
  // Nothing is worn in slot 4, so the tap narrows the list to type 4, which only piece 12 has, and
  // the menu's toggle follows.
  tap('EquipUI/top/equipPanel/icon_frame4');
  expect([listed(), find('EquipUI/bottom/tcmenu').children[4].getComponent(Toggle)!.checked]).toEqual([
    [12],
    true,
  ]);
  const hint = find('EquipUI/top/equipPanel/sv_equip/lbl_hint');
  expect(hint.active).toBe(false);
  // No piece of type 5 exists, so the list is empty and the hint has to appear.
  tap('EquipUI/top/equipPanel/icon_frame5');
  expect([listed(), hint.active]).toEqual([[], true]);
  // Slot 1 holds a worn piece, so the same kind of tap opens the bench for it, with the button to
  // take it off.
  tap('EquipUI/top/equipPanel/icon_frame1');
  expect([text('EquipUpUI/all/lbl_name'), find('EquipUpUI/all/btn_equipDown').active]).toEqual([
    'Old Faithful',
    true,
  ]);
});

test('a piece that was left out stays out when another quality is chosen', () => {
  have([piece(11, 10021), piece(12, 10031), piece(13, 10022)]);
  const yard = open<DecomposeEquipUI>('DecomposeEquipUI');
  tap('DecomposeEquipUI/all/layout/btn_color1');
  // Quality 1 has just chosen 11 and 12; choosing 11 again takes it out. Quality 2 may then add 13
  // but must not bring 11 back.
  yard.choseItem(11);
  tap('DecomposeEquipUI/all/layout/btn_color2');
  expect([...yard.choseList].sort()).toEqual([12, 13]);
});

test('fresh pieces are chosen by quality, others one by one; what is of value takes a question', () => {
  have([piece(11, 10022), piece(12, 10032, { lv: 2 }), piece(13, 10042), piece(14, 10014)]);
  const yard = open<DecomposeEquipUI>('DecomposeEquipUI');
  // With nothing chosen the button gives one toast and sends no request.
  tap('DecomposeEquipUI/all/btn_lvup');
  expect([toasts.length, sent]).toEqual([1, []]);

  const quality = (number: number) => tap(`DecomposeEquipUI/all/layout/btn_color${number}`);
  // Three pieces have quality 2, but 12 has been raised to level 2 and is passed over, so 13 and
  // 11 are chosen.
  quality(2);
  expect([yard.choseList, text('DecomposeEquipUI/all/img_black_di1/lbl_res1')]).toEqual([[13, 11], '400']);
  const cell = (index: number) =>
    tap(`DecomposeEquipUI/all/sv_equip/view/content/delequip_item_${index}/touch`);
  // Cell 0 holds 14 for its quality and cell 1 holds 12 for its level. Choosing 12 opens a
  // question, and cancelling leaves the choice as it was.
  cell(1);
  tap('TipsUI/all/btn_cancel');
  expect(yard.choseList).toEqual([13, 11]);
  cell(1);
  tap('TipsUI/all/btn_ok');
  // A second tap on the same quality takes back 13 and 11 and leaves 12, which was chosen by hand.
  quality(2);
  expect(yard.choseList).toEqual([12]);

  // Piece 14 is fresh, yet its quality of 4 calls for a question. After a refusal the toggle must
  // be off again, or it would show a choice that wasn't made.
  quality(4);
  tap('TipsUI/all/btn_cancel');
  const best = find('DecomposeEquipUI/all/layout/btn_color4').getComponent(Toggle)!;
  expect([best.checked, yard.choseList]).toEqual([false, [12]]);
  tap('DecomposeEquipUI/all/btn_lvup');
  expect(sent).toEqual([['sendEquipDecompose', [12], false]]);

  // The answer is lost: that the piece is gone shows with the next record.
  const { playerEquipInfos } = change('playerEquipInfos');
  playerEquipInfos.equipInfo = playerEquipInfos.equipInfo.filter(({ specialId }) => specialId !== 12);
  // The redraw alone has to drop 12 from the choice and clear the yield counted for it; no answer
  // to the request ever arrives here.
  redraw();
  expect([yard.choseList, yard.allres, yard.nowEquipList.length]).toEqual([[], {}, 3]);
});

test('a try for a star takes the chosen helpers, and a failed one shows what is lost', () => {
  have([piece(11, 30012, { star: 10 })], { 1: 1e6, 3: 1, 104: 1000 });
  const bench = open<EquipUpUI>('EquipUpUI', 11);
  const panel = 'EquipUpUI/all/upstarPanel';
  const loss = () => find(`${panel}/lbl_upSrarFail`).getComponent<Label>('RichText')!.text;
  const chance = () => find(`${panel}/lbl_upSrarDesc`).getComponent<Label>('RichText')!.text;
  expect([find('EquipUpUI/all/toggle/toggle1').active, loss()]).toEqual([
    false,
    expect.stringContaining('-1'),
  ]);
  // This helper is refused: one toast, and the box stays unticked. That toast is still the only
  // one counted at the end.
  tap(`${panel}/toggle_StarCheck`);
  expect([toasts.length, find(`${panel}/toggle_StarCheck`).getComponent(Toggle)!.checked]).toEqual([
    1,
    false,
  ]);
  tap(`${panel}/toggle_UpCheck`);
  expect(chance()).toMatch(/65%.*\+58\.5%/);

  // The second tap comes while the first request is unanswered and must not send another. The one
  // that goes out carries the ticked helper, one of item 3.
  tap(`${panel}/btn_starup`);
  tap(`${panel}/btn_starup`);
  expect(sent).toEqual([['sendEquipUpStar', 11, [{ id: 3, num: 1 }]]]);
  // A touch outside would close the bench, but not while it waits for an answer.
  bench.touchOut();
  expect(bench.node.live).toBe(true);
  // The record gets the lost star first, as with a real answer: have() pushed piece 11 last, so
  // at(-1) is that piece, and its star goes from 10 to 9.
  Object.assign(GameMgr.ins.gameInfo.playerEquipInfos.equipInfo.at(-1)!, { star: 9 });
  const shown = () => bench.at('all/info/row_star/lbl_star', TextLook).text;
  const before = shown();
  // From here the bench knows the outcome but must keep the old star text until its effect is
  // over.
  bench.playStarUpResult(false, 9);
  // Nothing gives the result away before its time.
  bench.touchTapStar();
  expect(shown()).toBe(before);
  // Nor does the bench take another order, even from somebody who has just stopped the repeating.
  bench.toouchStopAuto();
  bench.touchUpStar();
  bench.touchUpLv();
  expect([toasts.length, sent.length]).toEqual([1, 1]);
  // Once this time has passed the text changes, the bench takes orders again and remembers star 9.
  director.advance(1.6);
  expect(shown()).not.toBe(before);
  expect([bench.isRequesting, bench.stars.lastStar]).toEqual([false, 9]);
});

test.each([
  ['comes too late', () => (director.clock as ManualClock).advance(longestAnswer)],
  ["is lost, and the player's state comes in its place", () => GameEvent.emit(GameEvent.EVENT_INTOGAME, {})],
])('an answer that %s keeps neither the bench nor the chest waiting', (_, lose) => {
  have([piece(11, 10012)], { 1: 1e6, 101: 1000 });
  const bench = open<EquipUpUI>('EquipUpUI', 11);
  open<HomeUI>('HomeUI').chest.showMask();
  // The noted request brings no answer, so the bench and the chest's mask would both wait on
  // unless something releases them.
  bench.touchUpLv();
  expect([bench.isRequesting, canvas.find('mask')]).toEqual([true, expect.anything()]);
  lose();
  expect([bench.isRequesting, canvas.find('mask')]).toEqual([false, null]);
});

test('a star that is decided while the bench closes holds up no other piece', () => {
  have([piece(11, 30012, { star: 3 }), piece(12, 10012)]);
  const bench = open<EquipUpUI>('EquipUpUI', 11);
  bench.closeUI();
  // The result arrives after closeUI() but before the closing time has passed. The bench opened
  // next for piece 12 must not still count as waiting.
  bench.playStarUpResult(true, 4);
  director.advance(0.5);
  open('EquipUpUI', 12);
  expect([text('EquipUpUI/all/lbl_name'), bench.isRequesting]).toEqual(['Trident II', false]);
});

test('levels that repeat end without a word at the highest one', () => {
  let lv = 1;
  // Finds the highest level by counting up until the check reports it. The gun starts one below,
  // so a single step ends the repetition.
  while (!AlgoMath.checkEquipMaxLv(10012, lv)) lv++;
  const gun = piece(11, 10012, { lv: lv - 1 });
  // Gold and material are plentiful, so that only the level can stop the repeating.
  have([gun], { 1: 1e9, 101: 1e9 });
  const bench = open<EquipUpUI>('EquipUpUI', 11);
  find('EquipUpUI/all/uplvPanel/toggle_autoUpLv').getComponent(Toggle)!.tap();
  tap('EquipUpUI/all/uplvPanel/btn_lvup');
  expect(sent).toEqual([['sendEquipUpLv', 11]]);
  // have() put this same object into the record, so the raise is visible there before the bench
  // draws it and plays its effect. At the top level no second request and no toast may follow.
  gun.lv = lv;
  bench.initUI();
  bench.playLvOKEffect();
  director.advance(1);
  expect([toasts, sent.length, bench.isRequesting]).toEqual([[], 1, false]);
});

test('all planes are listed, the own ones first; a missing one is built from its shards', () => {
  // Shards have the plane's id plus 1000: 2014 belongs to plane 1014 and 2024 to 1024.
  have([], { 2014: 99, 2024: 150 });
  const hangar = open<EquipUI>('EquipUI');
  hangar.touchTapPlane();
  director.advance(0.5);
  expect(hangar.planePanel.nowPlaneList.slice(0, 3).map(({ planeId }) => planeId)).toEqual([
    1031, 1014, 1024,
  ]);
  expect([hangar.planePanel.nowPlaneList.length, hangar.planePanel.selectPlaneInfo!.planeId]).toEqual([
    52, 1031,
  ]);
  // Chooses a plane and at once tries to build it, then returns the shard count shown. It runs
  // before the toasts and requests beside it in the array are read.
  const choose = (index: number) => {
    hangar.planePanel.selectPlane(hangar.planePanel.nowPlaneList[index]);
    hangar.planePanel.touchConflatePlane();
    return text('EquipUI/top/planePanel/shards/lbl_planePiece');
  };
  // With 99 of 100 shards there is a toast and no request. With 150 the request names the 100 that
  // are needed, not all that are there.
  expect([choose(1), toasts.length, sent]).toEqual(['99/100', 1, []]);
  expect([choose(2), sent]).toEqual(['150/100', [['sendItemMerge', 2024, 100]]]);

  // It comes from the shop instead.
  addPlane({ planeId: 1024, quality: 4, star: 0, isDrive: false, attrInfos: [] });
  hangar.initUI();
  expect(find('EquipUI/top/planePanel/btn_fuse').active).toBe(false);
});

test('whoever logs in next finds the chosen plane as he has it himself', () => {
  have([]);
  GameMgr.ins.gameInfo.planeInfos!.push({
    planeId: 1014,
    quality: 4,
    star: 2,
    isDrive: false,
    attrInfos: [],
  });
  const hangar = open<EquipUI>('EquipUI');
  hangar.touchTapPlane();
  // Index 1 is plane 1014, which is owned here and so stands right behind 1031.
  hangar.planePanel.selectPlane(hangar.planePanel.nowPlaneList[1]);
  const offers = () =>
    ['btn_peiyang', 'btn_fuse'].map((name) => find(`EquipUI/top/planePanel/${name}`).active);
  expect(offers()).toEqual([true, false]);
  hangar.closeUI();
  // The new record lacks plane 1014. The choice outlives the change of player, but the buttons
  // must follow the new record and offer to build the plane instead of raising it.
  have([]);
  open('EquipUI');
  expect([hangar.planePanel.selectPlaneInfo!.planeId, offers()]).toEqual([1014, [false, true]]);
});

test('the bench keeps nothing of the piece before: no light, and no picture or button of an unknown one', () => {
  // The id 99991 gives type 9 and stands for a piece the game's tables don't know.
  have([piece(11, 10012), piece(12, 99991)]);
  const hangar = open<EquipUI>('EquipUI');
  const icon = (index: number) =>
    find(`EquipUI/top/equipPanel/sv_equip/view/content/equip_item_${index}/icon`).getComponent(Sprite)!;
  const bench = open<EquipUpUI>('EquipUpUI', 11);
  const lights = () => bench.node.getComponentsInChildren('EffectAutoPlay').length;
  bench.playLvOKEffect();
  bench.playStarUpResult(true, 2);
  expect(lights()).toBeGreaterThan(0);
  // Checked right after closing, before any time passes: effects still running would otherwise
  // light up the next piece.
  bench.closeUI();
  expect([lights(), bench.node.find('equipUpUi_starLevelUp')]).toEqual([0, null]);
  director.advance(0.5);
  // The bench can't show an unknown piece, so it must not be left standing open.
  open('EquipUpUI', 12);
  director.advance(0.5);
  expect(bench.node.live).toBe(false);
  // Swaps the owners of the cells: cell 0 had the picture of 11 and now gets 12, so a picture that
  // isn't cleared would show up here.
  hangar.equipPanel.nowEquipList.reverse();
  hangar.equipPanel.viewListView!.lastContentY = undefined;
  hangar.equipPanel.viewListView!.init();
  expect([icon(0).picture, icon(1).picture]).toEqual(['', 'GamePictures/icon_fort_1001']);
});

test('each star of a plane names its bonus, and skills explain themselves', () => {
  have([], { 2031: 40 });
  const screen = open<PlaneUpUI>('PlaneUpUI', 1031);
  const rows = screen.content!.children;
  // The 40 shards of plane 1031 make 40%, which is too few: the button below gives a toast and
  // sends nothing.
  expect([rows.length, screen.content!.height, text('PlaneUpUI/all/upPanel/pbUp/lbl_uph')]).toEqual([
    6,
    752,
    '40%',
  ]);
  const bonus = (row: Node) => row.find('lbl_val')!.getComponent(Label)!.text;
  expect(rows.map(bonus).slice(1, 3)).toEqual(['Sea Salvo II', '+1.2%']);
  tap('PlaneUpUI/all/upPanel/btn_up');
  expect([toasts.length, sent]).toEqual([1, []]);
  rows[1].find('img_bigmir')!.getComponent<Button>('Button')!.tap();
  const tip = find('PlaneUpUI/all/skillTips');
  expect([tip.active, tip.find('lbl_desc')!.getComponent<Label>('RichText')!.text]).toEqual([
    true,
    expect.stringMatching(/^3 missiles .* 5 seconds\. .* \d+% /),
  ]);
});

/**
 * Turns a box given by its corner into one given by its centre, the form isRectOverlap takes. With
 * x 10 and width 40, centerX is 30.
 */
const boxOf = ({ worldBox: { x, y, width, height } }: Node) => {
  return { centerX: x + width / 2, centerY: y + height / 2, width, height };
};

test('in no language do names of planes and skills reach what stands beside them', async () => {
  have([]);
  const hidden: string[] = [];
  // The best plane of each family has the longest name.
  const planes = Object.keys(PlayerPlaneExcel.plane).filter((id) => id.endsWith('4'));
  for (const { language } of Object.values(Language.main)) {
    // The language has to be in place before the screen opens and fills its labels.
    await i18nMgr.setLanguage(language);
    for (const id of planes.map(Number)) {
      GameMgr.ins.gameInfo.planeInfos = [{ planeId: id, quality: 4, star: 4, isDrive: true, attrInfos: [] }];
      const screen = open<PlaneUpUI>('PlaneUpUI', id);
      // Here `text` is the path of a node in the row, not the words in it. Overlaps are collected
      // rather than asserted, so one run names every language and plane concerned.
      const keepClear = (row: Node, text: string, ...others: string[]) => {
        for (const other of others)
          if (isRectOverlap(boxOf(row.at(text)), boxOf(row.at(other))))
            hidden.push(`${language} ${id} ${text}`);
      };
      keepClear(screen.node.at('all/upPanel'), 'lbl_desc', 'btn_up');
      for (const row of screen.content.children) keepClear(row, 'lbl_val', 'sp_star', 'img_lock');
      screen.closeUI();
      director.advance(0.5);
    }
  }
  // Goes back to English before the assertion, so that a failure can't leave later tests, which
  // compare English names, in the last language.
  await i18nMgr.setLanguage('en');
  expect(hidden).toEqual([]);
});

test('the bag shows what there is by kind, and as a page of the hall gives way to home', () => {
  have([], { 1: 500, 12: 1, 3: 0, 101: 5, 102: 5, 2031: 3, 999999: 1 });
  const hall = UIMgr.MainUI('MainUI', null, null, null, null, GamesUIFloorEnum.UIFLOOR_ONE)!;
  director.advance(0.1);
  hall.index = menuEnum.Bag;
  director.advance(0.1);
  const bag = hall.BackpackUI as BackpackUI;
  const shown = () => bag.nowEquipList.map(({ id }) => id);
  // Item 1 isn't listed despite its 500, nor is 3 with a count of 0, nor 999999, which is unknown.
  expect(shown()).toEqual([12, 102, 101, 2031]);
  tap('BackpackUI/all/layout/btn_color3');
  expect(shown()).toEqual([102, 101]);
  // Cell 1 of the narrowed list is item 101.
  tap('BackpackUI/all/sv_equip/view/content/item_item_1/touch');
  expect(find('ItemUI/all/jumpPanel/sv/view/content').children.length).toBe(2);
  tap('ItemUI/all/btn_close');
  tap('BackpackUI/all/btn_close');
  expect([hall.index, bag.node.live]).toEqual([menuEnum.Home, false]);
});
