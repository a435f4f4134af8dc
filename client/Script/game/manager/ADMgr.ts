import { director } from 'engine';
import { device } from 'client/Tool/device';
import { answerHost, callHost, hostOffers } from 'client/Tool/hostBridge';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import ADExcel from 'client/Script/data/ADExcel';
import { rowsOf } from 'client/Script/data/Table';
import { GamesUIFloorEnum } from 'client/Script/game/type/Enum';
import { say } from 'client/Script/game/util/say';
import { ServerMgr } from './ServerMgr';
import { UIMgr } from './UIMgr';

/** What a video is watched for: rows of the ad table. */
export enum ADIDEnum {
  draw = 1,
  shopGoods = 2,
  revive = 3,
  idleReward = 4,
}

/** How a video can end. Nothing reads it: the host calls a function for each. */
export enum ADEnum {
  OK = 1,
  Cancel = 2,
  Fail = 3,
}

/** Told how a video has ended: true only when it was watched to the end. */
export type VideoCallback = (isWatched: boolean, report?: string) => void;

const reloadDelay = 1000;

/** Shows rewarded videos, one at a time. The host application plays them; in a browser, developers get a stand-in. */
export class ADMgr {
  private static made: ADMgr | null = null;
  static get ins(): ADMgr {
    return (this.made ??= new ADMgr());
  }

  isPlayingVideoAD = false;
  cb: VideoCallback | null = null;

  /** Whether a video can be played: offers that need one are hidden otherwise. */
  static get hasVideos(): boolean {
    return device.isNative ? hostOffers('playVideo') : ServerMgr.ins.isDeveloper;
  }

  static initMgr(): void {
    answerHost({
      onPlayVideoFinish: (data) => this.ins.onPlayVideoFinish(data),
      onPlayVideoCancel: (data) => this.ins.onPlayVideoCancel(data),
      onPlayVideoFail: (data) => this.ins.onPlayVideoFail(data),
    });
    director.clock.after(reloadDelay, () => this.ins.reloadAD());
  }

  /** The host loads its videos by itself: this only tells which ones the game will ask for. */
  reloadAD(): void {
    if (device.system !== 'android') return;
    const units = new Set(rowsOf(ADExcel.ad).flatMap(([, { google }]) => google || []));
    for (const unit of units) console.log('Video unit', unit);
  }

  /** Dropped, without an answer, while another video plays. */
  static playVideoAD(callback: VideoCallback, placement: ADIDEnum): void {
    this.ins.play(callback, placement);
  }

  private play(callback: VideoCallback, placement: ADIDEnum): void {
    if (this.isPlayingVideoAD) return;
    this.isPlayingVideoAD = true;
    this.cb = callback;
    if (device.isNative ? this.playInHost(placement) : this.openStandIn()) return;
    this.isPlayingVideoAD = false;
    callback(false, i18nMgr.t('AD_play_video_Fail'));
  }

  private playInHost(placement: ADIDEnum): boolean {
    const { google, ios } = ADExcel.ad[placement] ?? {};
    const unit = device.system === 'ios' ? ios : google;
    if (unit) console.log('Plays a video of', unit);
    return Boolean(unit) && callHost('playVideo', String(unit));
  }

  private openStandIn(): boolean {
    if (!ADMgr.hasVideos) return false;
    return UIMgr.createUI('ADUI', { floor: GamesUIFloorEnum.UIFLOOR_TOP }) !== null;
  }

  onPlayVideoFinish(data?: string): void {
    this.end('AD_play_video_Finish', true, data);
  }

  onPlayVideoCancel(data?: string): void {
    this.end('AD_play_video_Cancel', false, data);
  }

  onPlayVideoFail(data?: string): void {
    this.end('AD_play_video_Fail', false, data);
  }

  private end(textKey: string, isWatched: boolean, data?: string): void {
    this.isPlayingVideoAD = false;
    say(textKey);
    this.cb?.(isWatched, data);
  }
}
