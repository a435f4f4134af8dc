import { Component, type Label, type ProgressBar, register } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { resPkg } from './data/GameConfig';
import { GameLanch } from './GameLanch';
import { GameEvent } from './game/manager/GameEvent';
import { ResMgr } from './game/manager/ResMgr';
import { UIMgr } from './game/manager/UIMgr';
import { ClickRecordEnum, GameEventEnum } from './game/type/Enum';
import { click } from './game/util/click';

const creep = 0.1;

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
  }

  override update(): void {
    const { ProgressBar: bar } = this;
    if (bar.progress < 1 && bar.progress < this.progress) bar.progress += creep;
    else if (bar.progress < 1) return;
    bar.node.active = true;
  }

  /** Loads the hall. */
  startLoading(): void {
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
    void ResMgr.ins.preloadResPackage(resPkg, progress, () => {
      this.progress = 1;
      GameEvent.emit(GameEventEnum.Loading_ok, 'ok');
      this.isloading = false;
    });
  }

  // --- for buttons ---

  touchSetting(): void {
    UIMgr.createUI('SettingUI');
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
