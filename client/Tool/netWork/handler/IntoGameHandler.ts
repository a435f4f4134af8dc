/*
 * Replaces the whole player record with the server's answer, then lets managers and listeners
 * catch up with it. The old record is kept aside, so a player who is already in the game can be
 * told what differs: a new account, a new day, or rewards whose own answers were lost. While the
 * game is still starting, none of this is shown.
 */
import { isSameDay } from 'client/Tool/define/times';
import { deepClone } from 'client/Tool/define/values';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { GameInfo } from 'client/Script/data/GameInfo';
import { GameLanch } from 'client/Script/GameLanch';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { playerRecord, replaceRecord } from 'client/Script/game/manager/record';
import { RedDotMgr } from 'client/Script/game/manager/RedDotMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { say } from 'client/Script/game/util/say';
import { showTips } from 'client/Script/game/util/toasts';
import { entry } from '../entry';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { WskMgr } from '../WskMgr';
import { arrivals } from './arrivals';
import { takeAccount } from './PlayerBindAccountHandler';
import { showRewards } from './screens';

/** All about the player: at the start, after a lost connection or answer, and on a new day. */
export class IntoGameHandler implements IHandler {
  execute(data: Uint8Array): void {
    entry.end();
    // Must be fetched before `replaceRecord`, or the new record would be compared with itself.
    const before = playerRecord();
    const hasLost = WskMgr.ins.deals.takeLost();
    const reply = bundle.engin.IntoGameInfoResp.decode(data);
    // The record gets a copy, so later changes to it leave the `reply` that the listeners receive
    // untouched.
    replaceRecord(deepClone(reply) as GameInfo);
    DataMgr.ins.initGameInformation();
    RedDotMgr.ins.initRedDotMgr();
    GameEvent.emit(GameEvent.EVENT_INTOGAME, reply);
    GameEvent.emit('LoginOK');
    GameLanch.ins.setServerTime(reply.serverTime);
    if (!GameLanch.ins.islogin) return;
    this.tellPlayer(before, playerRecord());
    if (hasLost) this.showArrivals(before, playerRecord());
  }

  failed(text: string): void {
    entry.end();
    GameEvent.emit(GameEvent.EVENT_INTOGAME, null, text);
    if (GameLanch.ins.islogin) return showTips(text);
    // The login screen is gone and the hall can't come: only a new start helps.
    UIMgr.showTipsUI({ msg: text, isTouchBgClose: true }, null, () => GameLanch.ins.restartGame());
  }

  private tellPlayer(before: GameInfo, now: GameInfo): void {
    liveScreen('ShopBuyUI')?.closeUI();
    const { openId } = now.playerInfo;
    // An account that the old record already had is no news and isn't taken again.
    if (openId && !before.playerInfo.openId) takeAccount(openId);
    if (!isSameDay(before.serverTime ?? 0, now.serverTime ?? 0)) this.greetDay();
  }

  /** What the lost answers would have shown. */
  private showArrivals(before: GameInfo, now: GameInfo): void {
    const rewards = arrivals(before, now);
    if (!rewards.length) return;
    // A level that has risen, say from 4 to 5, means that the answer to a won battle was among the
    // lost ones.
    const isWin = levelOf(now) > levelOf(before);
    showRewards(rewards, isWin ? GamesUINameEnum.UI_VICTORY : GamesUINameEnum.UI_REWARD);
  }

  private greetDay(): void {
    if (liveScreen('ShopUI')) UIMgr.showTipsUI(i18nMgr.t('shopUI_tipsRefresh'));
    if (liveScreen('SignInUI')) say('signUI_refresh');
  }
}

/**
 * Without level information the level counts as 0, so getting a first level is a rise as well.
 */
const levelOf = ({ mainLevelInfo }: GameInfo): number => mainLevelInfo?.level ?? 0;
