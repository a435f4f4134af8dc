import { Label, type Node, register, Sprite } from 'engine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import Language from 'client/Script/data/Language';
import { TemplateUI } from './TemplateUI';

const { main } = Language;

/** Three languages to choose from. */
export class LanguageUI extends TemplateUI {
  btnlist: Node[] = [];
  /** Pictures of the current language's button, and of the others. */
  chose1_spf = '';
  chose2_spf = '';

  /** In the order of the buttons. */
  LanguageList = ['en', 'zh', 'ja'];
  LanguageName: Record<string, string | undefined> = { en: main[1].name, zh: '中文', ja: main[9].name };

  /** Whose texts are to change with the language. */
  declare ui_parent?: { initUI?(): void };

  override initUI(): void {
    const current = i18nMgr.getLanguage();
    this.btnlist.forEach((button, i) => {
      const code = this.LanguageList[i];
      button.getComponentInChildren(Label)!.text = this.LanguageName[code] ?? '';
      button.getComponentInChildren(Sprite)!.picture = code === current ? this.chose1_spf : this.chose2_spf;
    });
  }

  async touchEnd(_event: unknown, index: string): Promise<void> {
    await i18nMgr.setLanguage(this.LanguageList[Number(index)]);
    this.ui_parent?.initUI?.();
    this.closeUI();
  }

  closeTouchEnd(): void {
    this.touchClose();
  }
}

register('LanguageUI', LanguageUI);
