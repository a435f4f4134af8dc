import { clamp } from '../math/Vec';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { register } from '../scene/registry';
import { Sprite } from './Sprite';

/** Shows a share of a whole. */
export class ProgressBar extends Component {
  private _bar: Node | Sprite | null = null;
  private _progress = 0;
  private length = 0;

  /** The part that fills: a sprite is cut, a node without one changes its width. */
  get bar(): Node | Sprite | null {
    return this._bar;
  }
  set bar(value: Node | Sprite | null) {
    this._bar = value;
    this.length = value instanceof Sprite ? 0 : (value?.width ?? 0);
    this.show();
  }

  /** 0 to 1. Larger values are kept, and drawn as 1. */
  get progress(): number {
    return this._progress;
  }
  set progress(value: number) {
    this._progress = Math.max(0, value || 0);
    this.show();
  }

  private show(): void {
    const bar = this._bar;
    if (!bar) return;
    const share = clamp(this._progress, 0, 1);
    const sprite = bar instanceof Sprite ? bar : bar.getComponent(Sprite);
    if (sprite) sprite.fill = share;
    else (bar as Node).width = this.length * share;
  }
}

register('ProgressBar', ProgressBar);
