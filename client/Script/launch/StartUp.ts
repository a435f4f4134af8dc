import { bundles, director } from 'engine';
import { device } from 'client/Tool/device';
import { LocalManager } from 'client/Tool/LocalManager';
import { PlayerTelemetryHelper } from 'client/Tool/playerTelemetry/PlayerTelemetryHelper';
import { GameConfig, resPkg, resPkg_screenLogo } from 'client/Script/data/GameConfig';
import type { ResPackage } from 'client/Script/data/ResPackage';
import type { GameLanch } from 'client/Script/GameLanch';
import { ADMgr } from 'client/Script/game/manager/ADMgr';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { BuyMgr } from 'client/Script/game/manager/BuyMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { LoginMgr } from 'client/Script/game/manager/LoginMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { abBundleNameEnum, AudioEnum, GameEventEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { say } from 'client/Script/game/util/say';
import type { LoadingScene } from 'client/Script/LoadingScene';
import { loadAhead } from './loadAhead';
import { passRequest } from './passRequest';

const loadingScene = 'LoadingScene';
const privacyScreen = 'UserPrivacyUI';
/** A load that has not moved for so many milliseconds is begun again, and then has more time: the line may be slow. */
const longestStandstill = 20_000;
const betweenTries = 3000;
/** For the bar, which stands still with the frames. */
const longestFill = 1000;
/** After so many tries the game goes on without its sounds, effects and models: a battle asks for its own again. */
const mostTries = 3;

const wait = (ms: number) => new Promise<void>((go) => director.clock.after(ms, go));

/** Waits for something, but not longer than so many milliseconds. */
async function until(isThere: () => boolean, longest: number): Promise<void> {
  for (let waited = 0; !isThere() && waited < longest; waited += 10) await wait(10);
}

/** Whether all of a package could be had. */
const isLoaded = (pack: ResPackage): boolean =>
  Object.entries(pack).every(([bundle, { assetType, urls }]) =>
    urls.every((url) => ResMgr.ins.getAsset(bundle, url, assetType) !== null),
  );

/** Waits for the next event of a name, in place of all who have waited for it before. */
function next(event: string): Promise<void> {
  GameEvent.remove(event);
  return new Promise((go) => GameEvent.once(event, () => go()));
}

/** One run of the game's start, step by step up to the hall. A run ends early when another one has taken its place. */
export class StartUp {
  constructor(private readonly launch: GameLanch) {}

  private get isOver(): boolean {
    return this.launch.startUp !== this;
  }

  async run(): Promise<void> {
    const steps = [
      this.startManagers,
      this.loadFirstScreens,
      this.showLoadingScene,
      this.askForPrivacy,
      this.openLogin,
      this.waitForPlayer,
      this.launch.checkHotUpdate,
      this.loadHall,
      this.fillBar,
      this.waitForLogo,
      this.enter,
    ];
    for (const step of steps) {
      await step();
      if (this.isOver) return;
    }
  }

  private readonly startManagers = () => {
    this.launch.islogin = false;
    AudiosMgr.initMgr();
    GameMgr.initMgr();
    BuyMgr.initMgr();
    ADMgr.initMgr();
    GameMgr.ins.getMaxLevel();
    PlayerTelemetryHelper.sendLaunchEvent();
    LoginMgr.checkRecord('game_launch');
  };

  private readonly loadFirstScreens = async () => {
    const { GameLogo, ...others } = resPkg_screenLogo;
    const pack = this.launch.isPlayLogo ? { GameLogo, ...others } : others;
    await this.insist(async () => {
      const resources = await bundles.load('resources');
      const loaded = new Promise<void>((end) => void ResMgr.ins.preloadResPackage(pack, null, end));
      await Promise.all([resources.loadFolder('UI', 'prefab'), loaded]);
      return isLoaded({ YuZhiTi: others.YuZhiTi });
    });
    if (!this.isOver) this.showLogo();
  };

  private showLogo(): void {
    const { launch } = this;
    const { urls } = resPkg_screenLogo.GameLogo;
    const logo = launch.isPlayLogo && ResUtil.createNodeThroughAsset('GameLogo', urls[0]);
    if (logo) launch.node.parent!.add(logo);
    else launch.loadingOKCB();
  }

  private readonly showLoadingScene = async () => {
    ServerMgr.ins.start();
    const { launch } = this;
    const node = launch.node.add(ResUtil.createNodeThroughAsset(abBundleNameEnum.Prefab, loadingScene)!);
    launch.LoadingScenes = node.getComponent<LoadingScene>(loadingScene);
    if (!launch.isloadingNodeinit) await next(GameEventEnum.Loading_init);
  };

  private readonly askForPrivacy = async () => {
    if (LocalManager.readBool(GameConfig.privacyKey, false)) return;
    UIMgr.createResourceUI(privacyScreen);
    await next(GameEventEnum.Agree_ok);
  };

  private readonly openLogin = async () => {
    LoginMgr.checkRecord('game_login');
    void loadAhead();
    await LoginMgr.openLoginUI();
  };

  private readonly waitForPlayer = async () => {
    await next('LoginOK');
    DataMgr.ins.setTipsDecomposeEquip(false);
    this.launch.islogin = true;
  };

  private readonly loadHall = () => {
    const scene = this.launch.LoadingScenes!;
    let load = () => scene.startLoading();
    return this.insist(
      async (tries) => {
        load();
        load = () => scene.loadResGame();
        await next(GameEventEnum.Loading_ok);
        return isLoaded(tries < mostTries ? resPkg : { YuZhiTi: resPkg.YuZhiTi });
      },
      () => scene.progress,
    );
  };

  /** The last files of a slow line are given up all at once: the bar catches up. */
  private readonly fillBar = () => {
    const { ProgressBar: bar } = this.launch.LoadingScenes!;
    return until(() => bar.progress >= 1, longestFill);
  };

  /** A logo that never ends holds nobody up. */
  private readonly waitForLogo = () => until(() => this.launch.isLogoEnd, longestStandstill);

  private readonly enter = () => {
    const { launch } = this;
    AudiosMgr.playMusic(AudioEnum.bgm);
    DataMgr.ins.initGameInformation();
    if (DataMgr.ins.checkGuideOver()) launch.openHall();
    else launch.startFight(1);
    launch.LoadingScenes?.node.destroy();
    launch.LoadingScenes = null;
    BuyMgr.ins.resendPendingOrders();
    passRequest.repeat();
  };

  /** Repeats some work until it succeeds, and tells the player about each try that fails or comes to a standstill. */
  private async insist(work: (tries: number) => Promise<boolean>, progress?: () => number): Promise<void> {
    for (let tries = 1; ; tries++) {
      const tried = work(tries).catch((error) => {
        console.error('The game could not be loaded:', error);
        return false;
      });
      const end = await Promise.race([tried, this.standstill(tries * longestStandstill, progress)]);
      if (end === true || this.isOver) return;
      say('loading_again');
      // Maybe a connection has died without a word: what it carries can't be asked for before it is broken off.
      // Where no progress is known, it may just be slow.
      if (end === 'standstill' && progress) device.stopLoading();
      await wait(betweenTries);
    }
  }

  private async standstill(longest: number, progress = () => 0): Promise<'standstill'> {
    for (let before = -1; progress() !== before && !this.isOver;) {
      before = progress();
      await wait(longest);
    }
    return 'standstill';
  }
}
