import { Component, Label } from 'engine';

/** Writes a text letter by letter on the first label below its node. */
export class TypedText extends Component {
  /** Seconds for a letter. */
  stringPlaySpeed = 0.01;

  private whole = '';
  private shown = '';

  get text(): string {
    return this.shown;
  }
  set text(text: string) {
    this.shown = text;
    this.node.getComponentInChildren(Label)!.text = text;
  }

  get typing(): boolean {
    return this.shown !== this.whole;
  }

  type(text: string, isSlow = true): void {
    this.unscheduleAll();
    this.whole = text;
    this.text = isSlow ? '' : text;
    if (this.typing) this.schedule(this.addLetter, this.stringPlaySpeed);
  }

  /** Shows the rest at once. */
  finish(): void {
    this.type(this.whole, false);
  }

  private readonly addLetter = (): void => {
    this.text = this.whole.slice(0, this.shown.length + 1);
    if (!this.typing) this.unschedule(this.addLetter);
  };
}
