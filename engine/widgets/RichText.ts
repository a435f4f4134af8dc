import { register } from '../scene/registry';
import { layOut, type TextBlock } from './text/layout';
import { readMarkup } from './text/markup';
import { TextLook } from './TextLook';

/** A text with `<color=#rrggbb>…</color>` (or `</c>`), `<b>…</b>` and `<br/>`. The node takes its size. */
export class RichText extends TextLook {
  protected fitText(): TextBlock {
    const block = layOut(readMarkup(this.text, this.font), this.size, this.wrap, this.lineHeight);
    this.node.setSize(this.wrap || block.width, block.height);
    return block;
  }
}

register('RichText', RichText);
