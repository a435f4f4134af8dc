import { Component, Label, type Prefab, register } from 'engine';

const isHeading = (line: string) => line.startsWith('【');

/**
 * Shows a long text as a column with a label for each paragraph: one picture of all of it would be larger than a
 * screen can draw sharply. Its node carries the layout.
 */
export class LongText extends Component {
  /** A label each. Titles stand in 【】. */
  paragraph: Prefab | null = null;
  heading: Prefab | null = null;

  private _text = '';

  get text(): string {
    return this._text;
  }
  set text(value: string) {
    if (value === this._text) return;
    this._text = value;
    for (const child of [...this.node.children]) child.destroy();
    for (const line of value.split(/\r?\n/)) if (line) this.add(line);
  }

  private add(line: string): void {
    const made = (isHeading(line) ? this.heading : this.paragraph)?.create();
    if (!made) return;
    made.getComponent(Label)!.text = line;
    this.node.add(made);
  }
}

register('LongText', LongText);
