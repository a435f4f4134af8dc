/*
 * Shows a request for consent in two colours, with a button that opens the agreement. Agreeing
 * stores a flag on the device, tells the rest of the game through an event, and closes the screen.
 */
import { register, type RichText } from 'engine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { LocalManager } from 'client/Tool/LocalManager';
import CommonExcel from 'client/Script/data/CommonExcel';
import { GameConfig } from 'client/Script/data/GameConfig';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { GameEventEnum } from 'client/Script/game/type/Enum';
import { openUrl } from 'client/Script/game/util/addresses';
import { TemplateUI } from './TemplateUI';

/** Asks once, before the first login, for the player's consent. */
export class UserPrivacyUI extends TemplateUI {
  lbl!: RichText;

  override start(): void {
    const [white, yellow] = [i18nMgr.t('agreeUI_white'), i18nMgr.t('agreeUI_yellow')];
    this.lbl.text = `<color=#ffffff>${white} </c><color=#ffff00>${yellow}</color>`;
  }

  touchUrl(): void {
    // Without an address in the table the touch does nothing.
    const url = CommonExcel.common.urlPrivacyAgreement;
    if (url) openUrl(url);
  }

  touchEnd(): void {
    // Written before the event goes out, so that listeners already find the consent stored.
    LocalManager.write(GameConfig.privacyKey, true);
    GameEvent.emit(GameEventEnum.Agree_ok);
    this.closeUI();
  }
}

register('UserPrivacyUI', UserPrivacyUI);
