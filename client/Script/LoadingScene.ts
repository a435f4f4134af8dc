/*
 * Shows the progress of the first load and starts that load. The loader's callbacks write the text
 * at once and set `progress`, while update() moves the bar after it frame by frame, so the bar may
 * still be moving when the end is announced. GameLanch.ins must exist before start() runs, because
 * the scene reports its arrival there before it emits its events.
 */
import { Component, director, type Label, type ProgressBar, register } from 'engine';
import { device } from 'client/Tool/device';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { firstPkg, resPkg } from './data/GameConfig';
import type { ResPackage } from './data/ResPackage';
import { GameLanch } from './GameLanch';
import { DataMgr } from './game/manager/DataMgr';
import { GameEvent } from './game/manager/GameEvent';
import { ResMgr } from './game/manager/ResMgr';
import { UIMgr } from './game/manager/UIMgr';
import { ClickRecordEnum, GameEventEnum, GamesUINameEnum } from './game/type/Enum';
import { click } from './game/util/click';

const creep = 0.1;

/** Before the first battle the pictures of the hall can wait: they come while it is flown. */
function soonSeen(): ResPackage {
  // The data is loaded before the question whether the guide is over, which decides between the
  // two packages.
  DataMgr.ins.loadServerData();
  return device.isNative || DataMgr.ins.checkGuideOver() ? resPkg : firstPkg;
}

/** What shows while the game starts: how far it has come. */
export class LoadingScene extends Component {
  ProgressBar!: ProgressBar;
  tipsLabel!: Label;
  versionLabel!: Label;

  /** How much is loaded, from 0 to 1. The bar creeps towards it. */
  progress = 0;
  isloading = false;

  override start(): void {
    this.ProgressBar.node.active = false;
    GameLanch.ins.isloadingNodeinit = true;
    GameEvent.emit(GameEventEnum.Loading_init);
    director.events.emit('begun');
  }

  override update(): void {
    const { ProgressBar: bar } = this;
    // One step a frame while the bar is behind: with progress at 0.5 an empty bar needs five
    // frames and then rests. From 1 on it stays put and visible.
    if (bar.progress < 1 && bar.progress < this.progress) bar.progress += creep;
    else if (bar.progress < 1) return;
    bar.node.active = true;
  }

  /** Loads the hall. */
  startLoading(): void {
    // A second call during a load does nothing, so there is one load and one record of it.
    if (this.isloading) return;
    this.tipsLabel.text = '';
    void WskMgr.ins.sendPlayerClickRecord(ClickRecordEnum.game_loading_start, 'began to load the game');
    this.loadResGame();
  }

  loadResGame(): void {
    this.isloading = true;
    const progress = (done: number, total: number) => {
      this.progress = done / total;
      this.tipsLabel.text = `${Math.floor((done / total) * 100)}%`;
      this.ProgressBar.node.active = true;
    };
    // The flag falls only after the event, so a listener that calls startLoading() at once is
    // ignored.
    const end = () => {
      this.progress = 1;
      GameEvent.emit(GameEventEnum.Loading_ok, 'ok');
      this.isloading = false;
    };
    void ResMgr.ins.preloadResPackage(resPkg, progress, end, soonSeen());
  }

  // --- for buttons ---

  touchSetting(): void {
    UIMgr.createUI(GamesUINameEnum.UI_SETTING);
    this.touchSound();
  }

  touchOpenUI(): void {
    UIMgr.createUI('LanguageUI', { data: true });
    this.touchSound();
  }

  touchSound(): void {
    click();
  }
}

register('LoadingScene', LoadingScene);
