import type { HomeUI } from 'client/Script/game/ui/HomeUI';
import type { ShopBuyUI } from 'client/Script/game/ui/ShopBuyUI';
import type { ShopUI } from 'client/Script/game/ui/ShopUI';
import type { SignInUI } from 'client/Script/game/ui/SignInUI';
import { GameLanch } from 'client/Script/GameLanch';
import type { GameInfo } from 'client/Script/data/GameInfo';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { replaceRecord } from 'client/Script/game/manager/record';
import { RedDotMgr } from 'client/Script/game/manager/RedDotMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { deepClone } from '../../define/values';
import { i18nMgr } from '../../i18n/i18nMgr';
import { entry } from '../entry';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

export class IntoGameHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    entry.end();
    if (errorMsg) {
      GameEvent.emit(GameEvent.EVENT_INTOGAME, null, errorMsg);
      if (GameLanch.ins.islogin) GameUtil.showTips(errorMsg);
      // The login screen is gone and the hall can't come: only a new start helps.
      else {
        const message = { msg: errorMsg, isTouchBgClose: true };
        UIMgr.showTipsUI(message, null, () => GameLanch.ins.restartGame());
      }
      return;
    }
    const reply = bundle.engin.IntoGameInfoResp.decode(data);
    replaceRecord(deepClone(reply) as GameInfo);
    RedDotMgr.ins.initRedDotMgr();
    GameEvent.emit(GameEvent.EVENT_INTOGAME, reply);
    GameEvent.emit('LoginOK');
    GameLanch.ins.setServerTime(reply.serverTime);
    this.tellScreens();
  }

  private tellScreens(): void {
    if (liveScreen<ShopUI>('ShopUI')) UIMgr.showTipsUI(i18nMgr.t('shopUI_tipsRefresh'));
    liveScreen<ShopBuyUI>('ShopBuyUI')?.closeUI();
    // What the chest was asked may have been lost with the old connection.
    liveScreen<HomeUI>('HomeUI')?.hideMask();
    if (liveScreen<SignInUI>('SignInUI')) GameUtil.showTips(i18nMgr.t('signUI_refresh'));
  }
}
