import { type Label, register } from 'engine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { LanguageRow } from 'client/Script/data/Language';
import { redrawAll } from 'client/Script/game/manager/record';
import { knownScreen } from 'client/Script/game/util/liveScreen';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';

/** A language to choose. */
export class item_language extends NodeHelper {
  lbl!: Label;
  /** Its code. */
  language = '';

  refresh({ name, language }: LanguageRow): void {
    this.language = language;
    this.lbl.text = name;
  }

  /** Localised labels change by themselves; other texts are written anew. */
  async touchChange(): Promise<void> {
    const settings = knownScreen('SettingUI');
    const texts = i18nMgr.setLanguage(this.language);
    // This closes the list of languages, and takes this cell away.
    settings?.touchLanguageEnd();
    await texts;
    if (settings?.valid && settings.bindNode.active) settings.bindFun.initUI();
    knownScreen('TaskUI')?.clearAllItemMissionId();
    // On a slow line the player is elsewhere by now.
    redrawAll();
  }
}

register('item_language', item_language);
