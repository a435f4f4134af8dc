import { Component, register } from 'engine';
import { i18nMgr } from './i18nMgr';

enum I18nLanguageEnum {
  en = 1,
  pt = 2,
  ja = 3,
  es = 4,
  in_id = 5,
  ko = 6,
}

/** For developers: a node that carries it switches the whole game to its language. */
export class I18nChange extends Component {
  nowLanguage = I18nLanguageEnum.en;

  get language(): I18nLanguageEnum {
    return this.nowLanguage;
  }
  set language(value: I18nLanguageEnum) {
    this.nowLanguage = value;
    void i18nMgr.setLanguage(I18nLanguageEnum[value]);
  }

  override onLoad(): void {
    this.language = this.nowLanguage;
  }
}

register('I18nChange', I18nChange);
