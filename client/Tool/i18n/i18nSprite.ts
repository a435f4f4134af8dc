import { Component, register, Sprite } from 'engine';
import { i18nMgr } from './i18nMgr';

/** Shows a picture that each language has its own version of. No prefab carries it yet. */
export class i18nSprite extends Component {
  /** The picture's name in the folder of each language. */
  i18n_string = '';
  /** Counts the loads: a late one of an earlier language is dropped. */
  private loads = 0;

  get string(): string {
    return this.i18n_string;
  }
  set string(name: string) {
    this.i18n_string = name;
    const sprite = this.node?.getComponent(Sprite);
    if (!sprite) return;
    const load = ++this.loads;
    i18nMgr.loadLanguageSprite(name, (picture) => {
      if (load === this.loads && sprite.valid) sprite.picture = picture ?? '';
    });
  }

  override start(): void {
    i18nMgr._addOrDelSprite(this, true);
    this._resetValue();
  }

  override onDestroy(): void {
    i18nMgr._addOrDelSprite(this, false);
  }

  _resetValue(): void {
    this.string = this.i18n_string;
  }
}

register('i18nSprite', i18nSprite);
