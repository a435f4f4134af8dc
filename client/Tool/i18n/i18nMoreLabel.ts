import { Component, Label, register } from 'engine';
import { i18nMgr } from './i18nMgr';

/** Frames whatever other code writes on its node's label with the texts of two keys. No prefab carries it yet. */
export class i18nMoreLabel extends Component {
  /** Shown as it is, in place of what the label holds. */
  main_string = '';
  /** Keys of the texts before and behind. */
  i18n_first_string = '';
  i18n_end_string = '';

  /** What it wrote last. */
  i18n_string = '';
  label: Label | null = null;
  /** The label's own text, without its frame. */
  private bare = '';

  get first_string(): string {
    return this.i18n_first_string;
  }
  set first_string(key: string) {
    this.i18n_first_string = key;
    this.setEndValue();
  }

  get end_string(): string {
    return this.i18n_end_string;
  }
  set end_string(key: string) {
    this.i18n_end_string = key;
    this.setEndValue();
  }

  get main_text(): string {
    return this.main_string;
  }
  set main_text(text: string) {
    this.main_string = text;
    this.setEndValue();
  }

  override start(): void {
    if (!this.label) {
      this.label = this.getComponent(Label);
      i18nMgr._addOrDelMoreLabel(this, true);
    }
    this._resetValue();
  }

  override update(): void {
    if (this.label?.valid && this.label.text !== this.i18n_string) this.setEndValue();
  }

  override onDestroy(): void {
    i18nMgr._addOrDelMoreLabel(this, false);
  }

  init(): void {
    this.setEndValue();
  }

  setEndValue(): void {
    const { label } = this;
    if (!label?.valid) return;
    if (!this.i18n_string || label.text !== this.i18n_string) this.bare = label.text;
    const main = this.main_string || this.bare;
    this.i18n_string = i18nMgr._getMoreLabel(main, this.i18n_first_string, this.i18n_end_string);
    label.text = this.i18n_string;
  }

  _resetValue(): void {
    this.setEndValue();
  }
}

register('i18nMoreLabel', i18nMoreLabel);
