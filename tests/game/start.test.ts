/*
 * Plays whole stretches of the game, from the privacy and login screens into a battle or the hall,
 * and checks what is left on the screen after restarts, refused logins and failed downloads. The
 * tests share `session`, which moves game time, taps buttons by path, waits for screens and
 * reaches the launcher and the server. Trouble is arranged beforehand, as a `fault` for chosen
 * commands or as a bundle that is released and defined anew with a failing loader. Where something
 * must not turn up late, more time is played before the last check.
 */
import { bundles, director } from 'engine';
import { device } from 'client/Tool/device';
import { LocalManager } from 'client/Tool/LocalManager';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { GameConfig } from 'client/Script/data/GameConfig';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { FingerMgr } from 'client/Script/game/manager/FingerMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { FightModeEnum } from 'client/Script/game/type/Enum';
import { expect, test, vi } from 'vitest';
import { session } from './eachSession';

/**
 * Hidden screens are listed as well, since `active` is not looked at, so a battle that a restart
 * had merely hidden would still show up.
 */
const screens = () => director.root!.find('Canvas')!.children.map(({ name }) => name);

test('a restart during a paused battle leaves nothing of it, and the game can be played again', async () => {
  await session.enter();
  FingerMgr.ins.addFinger('guide_btn');
  expect(FingerMgr.ins.checkIsAddFinish('guide_btn')).toBe(false);
  GameMgr.ins.gameFightMode = FightModeEnum.ENDLESS;
  director.pause();
  session.launch.restartGame();
  // One more, while the first one is under way.
  await session.play(0.1);
  session.launch.restartGame();
  await session.see('LoginUI/all');
  await session.play(1);
  // The whole sorted list is compared, so a screen that both restarts had made would fail as a
  // second entry.
  expect(screens().sort()).toEqual(['LoadingScene', 'LoginUI', 'upTouch']);
  expect([GameMgr.ins.runing, GameMgr.ins.gameFightMode]).toEqual([false, FightModeEnum.MAIN]);
  expect(FingerMgr.ins.checkIsAddFinish('guide_btn')).toBe(true);
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.see('GameUI');
});

test.each([0, 1])(
  'a restart while a battle is about to load, %i s into another, leads to login',
  async (seconds) => {
    await session.enter();
    await session.play(seconds);
    session.launch.againGame(1);
    await session.play(0.1);
    session.launch.restartGame();
    await session.see('LoginUI/all');
    // Gives the battle that was about to load another second to turn up over the login screen.
    await session.play(1);
    expect(screens().sort()).toEqual(['LoadingScene', 'LoginUI', 'upTouch']);
  },
);

test('a login needs consent to the terms, and can be tried again when it is refused', async () => {
  await session.tap('UserPrivacyUI/all/btn_out');
  const asked = session.listen();
  // Consent is on at first: this tap takes it away, and the same tap further down gives it back.
  // In between, the login button may only bring a tip, and `asked` has to stay empty.
  await session.tap('LoginUI/all/terms/tg_btn');
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.see('showTips');
  expect(asked).toEqual([]);
  await session.tap('LoginUI/all/terms/tg_btn');
  // Only the login itself is refused. For other commands the handler returns undefined, which lets
  // them through.
  session.server.world.fault = ({ Cmd, SubCmd }) =>
    Cmd === CmdData.loginCmd.Cmd && SubCmd === CmdData.loginCmd.SubCmd ? { status: 14 } : undefined;
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.tap('TipsUI/all/btn_ok');
  session.server.world.fault = null;
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.see('GameUI');
});

test('who is refused between login and game gets back to the login screen', async () => {
  await session.tap('UserPrivacyUI/all/btn_out');
  let logins = 0;
  // The first login passes, as `logins` is 1, but the command into the game is cut. The login that
  // the game then sends by itself makes `logins` 2 and is refused, which brings the dialog with
  // btn_ok.
  session.server.world.fault = ({ Cmd, SubCmd }) => {
    if (Cmd !== CmdData.loginCmd.Cmd) return undefined;
    if (SubCmd === CmdData.IntoGameCmd.SubCmd) return 'cutAfter';
    return ++logins > 1 ? { status: 14 } : undefined;
  };
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.tap('TipsUI/all/btn_ok');
  session.server.world.fault = null;
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.see('GameUI');
});

test.each([
  ['YuZhiTi', () => import('content/YuZhiTi')],
  ['GameSpine', () => import('content/GameSpine')],
  ['GameEnemyAnimations', () => import('content/GameEnemyAnimations')],
])('what cannot be loaded is tried again, and the player is told: %s', async (name, load) => {
  await session.tap('UserPrivacyUI/all/btn_out');
  await session.see('LoginUI/all');
  let failures = 0;
  // The bundle has to be released before it is defined anew, so that the login really asks the new
  // loader for it.
  bundles.release(name);
  bundles.define(name, () => {
    // `failures` counts calls of the loader: the first seven throw and the eighth loads. The tip
    // has to show before GameUI does.
    if (++failures <= 7) throw new Error('The network is gone');
    return load();
  });
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.see('showTips');
  await session.see('GameUI');
  expect(bundles.get(name)).not.toBeNull();
});

test('what a slow line brings for the first screens is not broken off', async () => {
  const stop = vi.spyOn(device, 'stopLoading');
  bundles.release('TeXiao');
  bundles.define('TeXiao', async () => {
    // The bundle comes only after 25 000 on the director's clock. That is slow but not dead, so
    // `stopLoading` must not be called meanwhile. The spy has no implementation of its own and
    // passes calls on to the device.
    await new Promise<void>((go) => director.clock.after(25_000, go));
    return import('content/TeXiao');
  });
  session.launch.restartGame();
  await session.play(20);
  await session.see('UserPrivacyUI/all');
  expect(stop).not.toHaveBeenCalled();
});

test.each([
  ['GameSpine', () => import('content/GameSpine')],
  ['GameEnemyAnimations', () => import('content/GameEnemyAnimations')],
])(
  'a script whose connection dies without a word is broken off, and asked for again: %s',
  async (name, load) => {
    await session.tap('UserPrivacyUI/all/btn_out');
    await session.see('LoginUI/all');
    const stop = vi.spyOn(device, 'stopLoading');
    bundles.release(name);
    bundles.define(name, () => {
      if (stop.mock.calls.length) return load();
      // This promise never settles by itself; only a call of `stopLoading` rejects it. GameUI can
      // therefore be reached only if the game breaks the load off and then asks again, when the
      // recorded call makes the loader answer with the real bundle.
      return new Promise((_, fail) => stop.mockImplementation(() => fail(new Error('Broken off'))));
    });
    await session.tap('LoginUI/all/btn_touristLogin');
    await session.see('GameUI');
  },
);

test.each(['GameSpine', 'GameEnemyAnimations'])(
  'nobody flies without a plane or wins without enemies: %s',
  async (name) => {
    await session.enter();
    // Released after entering, so that the next battle has to load it once more, and then fails at
    // every try.
    bundles.release(name);
    bundles.define(name, () => Promise.reject(new Error('The network is gone')));
    session.launch.againGame(1);
    await session.see('HomeUI');
    await session.play(2);
    expect(screens().sort()).toEqual(['HomeUI', 'MainUI', 'upTouch']);
  },
);

test('sounds that can never be had keep nobody out', async () => {
  await session.tap('UserPrivacyUI/all/btn_out');
  bundles.release('Audio');
  // Unlike the planes and enemies above, this bundle may fail for good without keeping the battle
  // from opening.
  bundles.define('Audio', () => Promise.reject(new Error('Half of the game is missing')));
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.see('GameUI');
});

test('the loading bar gets to its end before the game opens', async () => {
  await session.see('UserPrivacyUI/all/btn_out');
  // The bar is picked up while the loading scene stands, and read only after the game has opened.
  const { ProgressBar: bar } = session.launch.LoadingScenes!;
  await session.enter();
  expect(bar.progress).toBeGreaterThanOrEqual(1);
});

test('a logo covers the start, and makes way for it', async () => {
  const { launch } = session;
  launch.restartGame();
  launch.isPlayLogo = true;
  const logo = () => director.root!.find('screenLogo');
  await session.see('UserPrivacyUI/all/btn_out');
  // The button below is there already while the logo still covers it: the start goes on behind the
  // logo.
  expect([logo()?.live, launch.isLogoEnd]).toEqual([true, false]);
  await session.play(3);
  expect([logo(), launch.isLogoEnd]).toEqual([null, true]);
  await session.tap('UserPrivacyUI/all/btn_out');
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.see('GameUI');
});

test('the guide leads through every try of the first battle, and ends with it', async () => {
  await session.enter();
  await session.see('GuideLayer/GuideBubbleText');
  // A lost battle that is tried again must bring the guide back; only leaving for the hall ends
  // it.
  GameMgr.ins.overGame(false);
  await session.tap('DefeatUI/btn_again');
  await session.see('GuideLayer/GuideBubbleText');
  session.launch.openHall();
  await session.see('HomeUI');
  await session.play(1);
  expect(screens()).not.toContain('GuideLayer');
});

test('a first win that was lost with the page counts at the next start, and shows over the hall', async () => {
  await session.enter();
  const { id } = GameMgr.ins.gameInfo.playerInfo;
  // The record is one text with semicolons that begins with the player's id, so it is written for
  // the player who logs in again below. It raises the level to 2.
  LocalManager.write(GameConfig.passKey, [id, 1, 1031].join(';'));
  session.launch.restartGame();
  await session.tap('LoginUI/all/btn_touristLogin');
  await session.see('VictoryUI');
  expect([session.find('GameUI'), DataMgr.ins.getLevel()]).toEqual([null, 2]);
});

test('a battle takes the place of all that is open in the hall, but for what must be answered', async () => {
  await session.enter();
  session.launch.openHall();
  await session.see('HomeUI');
  UIMgr.SubSubUI('SignInUI');
  await session.see('SignInUI');
  // The tip could be closed by a touch beside it, and yet the battle must leave it open while it
  // clears away SignInUI.
  UIMgr.showTipsUI({ msg: 'Kicked out', isTouchBgClose: true });
  session.launch.startFight(1);
  await session.see('GameUI');
  expect(screens()).not.toContain('SignInUI');
  expect(screens()).toContain('TipsUI');
});

test('who comes back the next day gets the data of that day, once', async () => {
  await session.enter();
  const asked = session.listen();
  const count = ({ Cmd, SubCmd }: typeof CmdData.IntoGameCmd) =>
    asked.filter((command) => command.Cmd === Cmd && command.SubCmd === SubCmd).length;
  director.events.emit('hide');
  // Just over 5000 on the session's clock pass while the game is hidden. Coming back asks for the
  // server's time alone; the data is asked for only once that time lies past `refashTime`.
  session.clock.set(session.clock.now() + 5001);
  director.events.emit('show');
  await session.until(() => count(CmdData.SystemTimeSubCmd) === 1);
  expect(count(CmdData.IntoGameCmd)).toBe(0);
  // The answer that a device gets after a long sleep.
  session.launch.setServerTime(session.launch.refashTime + 60);
  await session.until(() => count(CmdData.IntoGameCmd) > 0);
  // The wait above ends with the first request, so a second one could only be noticed after some
  // more time.
  await session.play(2);
  expect(count(CmdData.IntoGameCmd)).toBe(1);
});
