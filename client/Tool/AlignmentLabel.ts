import { Component, type Label, type Node, register } from 'engine';
import { reFashLabel } from 'client/Tool/define/nodes';

/** Keeps an icon beside a text whose length changes. Both are anchored at their centre. */
export class AlignmentLabel extends Component {
  label: Label | null = null;
  icon: Node | null = null;
  /** The icon stands to the left, else to the right. */
  trueLeftFalseRight = true;
  /** The gap between text and icon. */
  shifting = 0;
  _string = '';

  get text(): string {
    return this._string;
  }
  set text(text: string) {
    this.setString(text);
    this._string = text;
  }

  setString(text: string): void {
    const { label, icon } = this;
    if (!label || !icon) {
      console.warn('AlignmentLabel Label or Icon is not assigned! = ', text);
      return;
    }
    label.text = text;
    reFashLabel(label);
    const distance = this.shifting + label.node.width / 2 + icon.width / 2;
    icon.x = label.node.x + (this.trueLeftFalseRight ? -distance : distance);
  }
}

register('AlignmentLabel', AlignmentLabel);
