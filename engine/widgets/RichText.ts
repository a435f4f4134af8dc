import { register } from '../scene/registry';
import type { TextBlock } from './text/layout';
import { readMarkup } from './text/markup';
import { TextLook } from './TextLook';

/** A text with `<color=#rrggbb>…</color>` (or `</c>`), `<b>…</b>` and `<br/>`. The node takes its size. */
export class RichText extends TextLook {
  protected fitText(): TextBlock {
    return this.spread(readMarkup(this.text, this.font));
  }
}

register('RichText', RichText);
