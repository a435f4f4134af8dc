import { GameLanch } from 'client/Script/GameLanch';
import type { GameInfo } from 'client/Script/data/GameInfo';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { RedDotMgr } from 'client/Script/game/manager/RedDotMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { deepClone } from '../../define/values';
import { i18nMgr } from '../../i18n/i18nMgr';
import { entry } from '../entry';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { redraw } from './screens';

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
    GameMgr.ins.gameInfo = deepClone(reply) as GameInfo;
    RedDotMgr.ins.initRedDotMgr();
    GameEvent.emit(GameEvent.EVENT_INTOGAME, reply);
    GameEvent.emit('LoginOK');
    GameLanch.ins.setServerTime(reply.serverTime);
    this.redrawScreens();
  }

  private redrawScreens(): void {
    const shop = liveScreen('ShopUI');
    if (shop) {
      shop.initUI();
      UIMgr.showTipsUI(i18nMgr.t('shopUI_tipsRefresh'));
    }
    liveScreen('ShopBuyUI')?.closeUI();
    // What the chest was asked may have been lost with the old connection.
    liveScreen('HomeUI')?.hideMask();
    redraw('HomeUI', 'TaskUI', 'EquipUI', 'EquipUpUI', 'PlaneUpUI', 'BackpackUI');
    const signIn = liveScreen('SignInUI');
    if (signIn) {
      GameUtil.showTips(i18nMgr.t('signUI_refresh'));
      signIn.initUI();
    }
  }
}
