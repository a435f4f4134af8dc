import { Component, Label, register } from 'engine';

const perLetter = 0.01;
const lowPlace = -380;

/** A speech bubble that writes its text letter by letter. */
export class GuideBubbleText extends Component {
  private written = '';

  get text(): string {
    return this.written;
  }
  set text(text: string) {
    this.written = text;
    this.node.getComponentInChildren(Label)!.text = text;
  }

  /** Shows a text at a height; without a text the bubble is left empty. */
  show(text: string, y = lowPlace, isSlow = true): void {
    this.unscheduleAll();
    this.text = isSlow ? '' : text;
    if (!text) return;
    this.node.active = true;
    this.node.find('bubble')!.y = y;
    if (!isSlow) return;
    const write = () => {
      this.text = text.slice(0, this.text.length + 1);
      if (this.text === text) this.unschedule(write);
    };
    this.schedule(write, perLetter);
  }

  close(): void {
    this.unscheduleAll();
    this.node.active = false;
    this.text = '';
  }
}

register('GuideBubbleText', GuideBubbleText);
