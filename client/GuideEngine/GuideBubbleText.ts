import { register } from 'engine';
import { TypedText } from './TypedText';

const lowPlace = -380;
/** How far the text stands below the height that a step gives. */
const drop = 30;

/** A speech bubble. */
export class GuideBubbleText extends TypedText {
  /** Shows a text at a height, by default a low one; without a text the bubble is left empty. */
  show(text: string, y = 0, isSlow = true): void {
    this.type(text, isSlow);
    if (!text) return;
    this.node.active = true;
    this.node.find('bg')!.y = y || lowPlace;
    this.node.find('label')!.y = y ? y - drop : lowPlace;
  }

  close(): void {
    this.node.active = false;
    this.type('', false);
  }
}

register('GuideBubbleText', GuideBubbleText);
