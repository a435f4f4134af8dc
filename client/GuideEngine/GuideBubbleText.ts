import { register } from 'engine';
import { TypedText } from './TypedText';

const lowPlace = -380;

/** A speech bubble. */
export class GuideBubbleText extends TypedText {
  /** Shows a text at a height, by default a low one; without a text the bubble is left empty. */
  show(text: string, y = 0, isSlow = true): void {
    this.type(text, isSlow);
    if (!text) return;
    this.node.active = true;
    this.node.find('bubble')!.y = y || lowPlace;
  }

  close(): void {
    this.node.active = false;
    this.type('', false);
  }
}

register('GuideBubbleText', GuideBubbleText);
