import { Component, Label, register, RichText } from 'engine';
import { i18nMgr } from './i18nMgr';

/** Shows the text of a key on its node's label, in the language of the moment. */
export class i18nLabel extends Component {
  /** The text key. */
  i18n_string = '';
  /** What stands for the marks #0, #1, ... */
  i18n_params: (string | number)[] = [];

  get string(): string {
    return this.i18n_string;
  }
  set string(key: string) {
    this.i18n_string = key;
    this.setEndValue();
  }

  get params(): (string | number)[] {
    return this.i18n_params;
  }
  set params(params: (string | number)[]) {
    this.i18n_params = params;
    this.setEndValue();
  }

  /** What a timer brings into view is drawn once before it starts. */
  override onLoad(): void {
    this.setEndValue();
  }

  override start(): void {
    i18nMgr._addOrDelLabel(this, true);
    this.setEndValue();
  }

  override onDestroy(): void {
    i18nMgr._addOrDelLabel(this, false);
  }

  init(key: string, params: (string | number)[] = []): void {
    this.i18n_string = key;
    this.i18n_params = params;
    this.setEndValue();
  }

  setEndValue(): void {
    const label = this.node?.getComponent(Label) ?? this.node?.getComponent(RichText);
    if (label) label.text = i18nMgr._getLabel(this.i18n_string, this.i18n_params);
  }

  _resetValue(): void {
    this.string = this.i18n_string;
  }
}

register('i18nLabel', i18nLabel);
