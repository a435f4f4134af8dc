import { bundles, director, type Label, ProgressBar, register } from 'engine';
import { device } from 'client/Tool/device';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { ResPackage } from 'client/Script/data/ResPackage';
import { GameLanch } from 'client/Script/GameLanch';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { ownPart } from 'client/Script/game/manager/data/LevelPackage';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { abBundleNameEnum, ClickRecordEnum } from 'client/Script/game/type/Enum';
import { say } from 'client/Script/game/util/say';
import { battle } from 'client/Script/game/war/Battle';
import { TemplateUI } from './TemplateUI';

/** Without these bundles there is no plane to see, and no enemy that flies. */
const needed = [abBundleNameEnum.Spine, abBundleNameEnum.EnemyAnimation];
const mostTries = 3;
/** Seconds. */
const betweenTries = 3;
/** Seconds. */
const longestStandstill = 20;

/**
 * Stands between hall and battle while the level loads, and exchanges the assets of the last battle for those of the
 * next.
 */
export class LoadingUI extends TemplateUI {
  /** The level. */
  declare ui_data?: number;
  /** Called when all is there. */
  declare ui_parent?: () => void;
  override isAddRemoveUI = false;

  lbl!: Label;
  pb!: ProgressBar;

  override onLoad(): void {
    this.pb = this.at('bj_jiazai/pb', ProgressBar);
  }

  override start(): void {
    this.show(0, 1);
    this.node.off('finished', undefined, this);
    this.node.once('finished', () => this.loading(), this);
  }

  /** A restart of the game may close the screen before it has loaded all, or anything: then no battle follows. */
  override beforeCloseUI(): void {
    this.node.off('finished', undefined, this);
    this.unscheduleAll();
    this.ui_parent = undefined;
    director.output?.letGo();
  }

  /** Loads what the fight needs. One that can't be played leads back to the hall. */
  loading(): void {
    director.output?.letGo();
    void WskMgr.ins.sendPlayerClickRecord(ClickRecordEnum.game_loading_fight, 'began to load a battle');
    const game = GameMgr.ins;
    const pack = DataMgr.ins.getLevelLoadingInfo(game.getGameLevel(), game.gameFightMode);
    if (!pack) {
      GameLanch.ins.openHall();
      this.closeUI();
      return;
    }
    const last = GameMgr.lastRPK;
    GameMgr.lastRPK = pack;
    this.watch();
    this.load(pack, last);
  }

  /** Breaks off what stands still: its connection may have died without a word, and it can't be asked for before. */
  private watch(patience = longestStandstill): void {
    const before = this.pb.progress;
    this.scheduleOnce(() => {
      const moves = this.pb.progress !== before;
      if (!moves) device.stopLoading();
      // The line may just be slow.
      this.watch(moves ? patience : 2 * patience);
    }, patience);
  }

  private load(pack: ResPackage, last: ResPackage | null, tries = 1): void {
    const { ui_parent: play } = this;
    // A restart closes the screen, which may be loading another battle by now.
    const isLeft = () => play !== this.ui_parent;
    const progress = (done: number, total: number) => {
      if (!isLeft()) this.show(done, total);
    };
    const end = () => {
      // Not earlier: what both battles need stays loaded.
      if (last) void ResMgr.ins.releaseResPackage(last);
      if (isLeft()) return;
      const canPlay = needed.every((name) => bundles.get(name));
      if (!canPlay && tries < mostTries) {
        say('loading_again');
        this.scheduleOnce(() => this.load(pack, null, tries + 1), betweenTries);
        return;
      }
      if (canPlay) play?.();
      else GameLanch.ins.openHall();
      this.closeUI();
    };
    void ResMgr.ins.preloadResPackage(pack, progress, end, battle.isLesson ? ownPart(pack) : pack);
  }

  private show(done: number, total: number): void {
    this.pb.progress = done / total;
    this.lbl.text = `${Math.floor((done / total) * 100)}%`;
  }
}

register('LoadingUI', LoadingUI);
