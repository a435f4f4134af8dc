/*
 * Plays battles of level 1 to the points where they halt or end (pause, defeat, victory, revive)
 * and checks what the screens and the game state show then. Each test gets a new Fight from
 * beforeEach, moves it on by seconds with fight.play, and reaches screens by name through
 * fight.open or the canvas. The calls to the server are mocked, so an answer comes only when a
 * test emits the event itself. The director and the managers are shared by all tests, so afterEach
 * ends the battle, resumes the director and restores the spies.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { director, Label, type Node } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { GameLanch } from 'client/Script/GameLanch';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { ADMgr } from 'client/Script/game/manager/ADMgr';
import CommonExcel from 'client/Script/data/CommonExcel';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { backToHallEnum, FightModeEnum, GameEventEnum, GamesEnum } from 'client/Script/game/type/Enum';
import type { HelpUI } from 'client/Script/game/ui/HelpUI';
import { MainUI } from 'client/Script/game/ui/MainUI';
import type { PauseGameUI } from 'client/Script/game/ui/PauseGameUI';
import type { SettingUI } from 'client/Script/game/ui/SettingUI';
import { Player } from 'client/Script/game/war/Player';
import { attackOf, strengthOf } from 'client/Script/game/war/strength';
import { Fight } from './Fight';
import { loadContent } from './loadContent';

let fight: Fight;

beforeAll(loadContent);

beforeEach(() => {
  for (const what of ['sendPlayerCountKillPlane', 'sendClientData'] as const)
    vi.spyOn(WskMgr.ins, what).mockResolvedValue();
  fight = new Fight({ level: 1 });
});

afterEach(() => {
  fight.game.outGame();
  // A test that fails in the middle of a pause would otherwise hand a halted director to the next
  // one.
  director.resume();
  fight.leave();
  vi.restoreAllMocks();
});

/**
 * Flattens position and angle of a node and its whole subtree, parents before children, into one
 * list. Comparing two such lists shows a node that moved or turned, and one that was added or
 * removed too, since the length changes by three.
 */
const places = (node: Node): number[] => [node.x, node.y, node.angle, ...node.children.flatMap(places)];
const canvas = () => director.root!.find('Canvas')!;

test('the battle of a player who turns away is held where it stands, until the player goes on', () => {
  const { screen, game } = fight;
  fight.play(6);
  director.events.emit('hide');
  fight.play(0.3);
  const held = places(screen.node);
  // Keeps the comparison from being an empty one: at three numbers a node, more than 300 means
  // over a hundred nodes on the screen.
  expect(held.length).toBeGreaterThan(300);
  fight.play(10);
  expect(places(screen.node)).toEqual(held);
  const pause = fight.open<PauseGameUI>('PauseGameUI');
  pause.touchSetting();
  fight.play(1);
  const settings = fight.open<SettingUI>('SettingUI');
  expect(settings.node.find('all')!.scale).toBe(1);
  settings.touchClose();
  fight.play(1);
  expect([canvas().find('SettingUI'), places(screen.node)]).toEqual([null, held]);
  pause.touchClose();
  // Again while it closes: the battle mustn't stand still without the screen.
  fight.play(0.05);
  screen.touchPuse();
  fight.play(1);
  expect([director.paused, game.runing, canvas().find('PauseGameUI')?.live]).toEqual([true, false, true]);
  pause.touchClose();
  // Takes the number as it is now. Of the second played next, less than half may be added to
  // director.time, so the battle must stay held for the rest of it.
  const { time } = director;
  fight.play(1);
  expect([director.paused, game.runing, canvas().find('PauseGameUI')]).toEqual([false, true, null]);
  // It leaves the thumb time to find the plane.
  expect(director.time - time).toBeLessThan(0.5);
  expect(places(screen.node)).not.toEqual(held);

  // Out at once: nothing pauses the hall afterwards.
  screen.touchPuse();
  pause.touchOut();
  fight.play(1);
  expect([director.paused, fight.result, game.gameState]).toEqual([
    false,
    backToHallEnum.none,
    GamesEnum.init,
  ]);
});

test('a pause that ends before its first frame holds nothing', () => {
  PoolMgr.ins.clearAllPools();
  fight.play(1);
  fight.screen.touchPuse();
  // No frame is played between opening and closing. The second that follows would reveal a pause
  // that takes hold late.
  fight.open<PauseGameUI>('PauseGameUI').touchClose();
  fight.play(1);
  expect([director.paused, fight.game.runing]).toEqual([false, true]);
});

test("the enemies of a replay keep their strength, whatever becomes of the player's own level", () => {
  const strength = () => [strengthOf({ hp: 1000, atk: 1000 }), attackOf(null, 1000, 10000, false)];
  const before = strength();
  fight.game.level = 41;
  expect(strength()).toEqual(before);
});

test('a battle that is over, lost or not yet begun can not be paused', () => {
  const { screen, game } = fight;
  for (const state of [{ gameState: GamesEnum.overing }, { gameState: GamesEnum.init }, { runing: false }]) {
    // Each state is laid over a battle that runs, so one field at a time forbids the pause.
    // Without the reset, init from the second round would still be set in the third.
    Object.assign(game, { gameState: GamesEnum.runing, runing: true }, state);
    screen.touchPuse();
    expect(canvas().find('PauseGameUI')).toBe(null);
  }
});

test('a plane that is shot down is given up after eleven seconds, or at once', () => {
  Player.inst!.reduceHealth(1e9);
  fight.play(1.1);
  const offer = fight.open<HelpUI>('HelpUI');
  fight.play(9.95);
  expect([offer.lbl_number.text, fight.result]).toEqual(['0', null]);
  expect(fight.finish()).toBe(backToHallEnum.lose);
  // The offer came after 1.1 s and stood for eleven, which makes 12.1. With 0 digits, toBeCloseTo
  // accepts a difference below 0.5.
  expect(fight.seconds).toBeCloseTo(12.1, 0);
  fight.play(1);
  expect(canvas().find('HelpUI')).toBe(null);
});

test('a plane that falls together with the last enemy has won: no revive is offered', () => {
  const { game } = fight;
  // One short of the total: checkGame then brings the win, although the plane has already been
  // shot down.
  game.nowPlane = game.totalPlane - 1;
  Player.inst!.reduceHealth(1e9);
  game.checkGame();
  fight.play(1.5);
  expect([fight.result, canvas().find('HelpUI')]).toEqual([backToHallEnum.win, null]);
});

test('each revive for diamonds costs more; an unpaid one is offered again, a paid one is never lost', () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { game } = fight;
  const asked = vi.spyOn(WskMgr.ins, 'sendItemConsume').mockResolvedValue();
  const own = (diamonds: number) => {
    game.gameInfo.itemPackage = { items: [{ id: 2, num: diamonds }] } as typeof game.gameInfo.itemPackage;
  };
  const die = () => {
    // Invincibility is cleared first, as it could keep the blow from killing a plane that was
    // revived a moment ago.
    Object.assign(Player.inst!, { isInvincible: 0 }).reduceHealth(1e9);
    fight.play(1.3);
    return fight.open<HelpUI>('HelpUI');
  };
  own(20);
  expect(die().price).toBe('20');
  fight.open<HelpUI>('HelpUI').touchDiamond();
  fight.play(0.5);
  expect([asked.mock.lastCall, canvas().find('HelpUI')]).toEqual([[1, [{ id: 2, num: 20 }]], null]);
  GameEvent.emit(GameEventEnum.revive, true);
  expect([game.runing, Player.inst!.hp]).toEqual([true, Player.inst!.MaxHP]);

  // One diamond short of the second price: no request goes out, so the count stays at 1, and the
  // offer stays open to be tapped again with 50.
  own(49);
  die().touchDiamond();
  expect(asked).toHaveBeenCalledTimes(1);
  own(50);
  fight.open<HelpUI>('HelpUI').touchDiamond();
  // A refusal brings the offer back, and the next tap asks again. The refused attempt isn't
  // counted, which is why diamondReviveCount ends at 2.
  GameEvent.emit(GameEventEnum.revive, false);
  fight.play(0.5);
  fight.open<HelpUI>('HelpUI').touchDiamond();
  // The answer was lost with the connection: the player's new record shows that it was paid.
  own(0);
  GameEvent.emit(GameEvent.EVENT_INTOGAME, {});
  expect([game.runing, Player.inst!.isdie, game.diamondReviveCount]).toEqual([true, false, 2]);
});

test('a video brings the plane back once; the countdown waits for its end', () => {
  const { game } = fight;
  const offered = vi.spyOn(CommonExcel.common, 'deathAdNum', 'get').mockReturnValue(1);
  // The stub does nothing, so a video lasts until the test itself calls onPlayVideoCancel or
  // onPlayVideoFinish.
  vi.stubGlobal('CorvaneAndroid', { playVideo() {} });
  const die = () => {
    Object.assign(Player.inst!, { isInvincible: 0 }).reduceHealth(1e9);
    fight.play(1.3);
    return fight.open<HelpUI>('HelpUI');
  };
  const offer = die();
  fight.play(4);
  const left = offer.time;
  offer.touchWacth();
  fight.play(20);
  ADMgr.ins.onPlayVideoCancel();
  fight.play(1.05);
  // The 20 s of the video took nothing from the countdown; the 1.05 s after it was cancelled took
  // one.
  expect(offer.time).toBe(left - 1);
  offer.touchWacth();
  ADMgr.ins.onPlayVideoFinish();
  fight.play(0.5);
  // deathAdNum is mocked as 1, so the one video that was watched uses up the offer, and the second
  // death shows no button for it.
  expect([game.runing, game.adReviveCount, die().btn_ad!.active]).toEqual([true, 1, false]);
  offered.mockRestore();
  // vi.restoreAllMocks in afterEach doesn't undo stubbed globals.
  vi.unstubAllGlobals();
});

test('a defeat says where to grow stronger, and the same level can be flown again', () => {
  const again = vi.spyOn(GameLanch.ins, 'againGame').mockReturnValue();
  const jump = vi.fn();
  MainUI.ins = { jumoToGame: jump } as unknown as MainUI;
  // A replay: in the hall, the player's own level takes its place again.
  fight.game.fightLevel = 1;
  fight.game.overGame(false);
  fight.game.level = 9;
  const defeat = UIMgr.SubSubUI('DefeatUI')!;
  fight.play(0.1);
  expect([defeat.btn_1, defeat.btn_2, defeat.btn_3].map(({ node }) => node.active)).toEqual([
    false,
    true,
    true,
  ]);
  expect([defeat.lbl_1, defeat.lbl_2, defeat.lbl_3].every(({ text }) => text.length > 5)).toBe(true);
  const reached = defeat.at('lbl_reached', Label);
  expect(reached.text).toBe('');
  Object.assign(fight.game, { gameFightMode: FightModeEnum.ENDLESS, endlessLevel: 7 });
  // The screen was filled for the earlier mode, so it has to be filled again before it can name
  // the endless level.
  defeat.initUI();
  expect(reached.text).toContain('level 7');
  defeat.btn_2.tap();
  expect(jump).toHaveBeenCalledWith(7);
  defeat.touchAgain();
  defeat.touchEnd();
  // The replay starts fightLevel 1, not the 9 set as the player's own level, and touchEnd after it
  // starts nothing more.
  expect(again.mock.calls).toEqual([[1]]);
});
