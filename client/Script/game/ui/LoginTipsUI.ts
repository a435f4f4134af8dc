import { register, type ScrollView } from 'engine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { LongText } from 'client/Script/game/util/LongText';
import { TemplateUI } from './TemplateUI';

/** The user agreement, to read. Reading it accepts nothing. */
export class LoginTipsUI extends TemplateUI {
  /** Lies on the view's content, which grows with it. */
  lbl!: LongText;
  sv!: ScrollView;

  override initUI(): void {
    this.lbl.text = i18nMgr.t('loginTipsUI_txt');
    this.sv.scrollToTop();
  }

  touchOk(): void {
    this.closeUI();
  }

  override touchClose(): void {
    this.closeUI();
  }
}

register('LoginTipsUI', LoginTipsUI);
