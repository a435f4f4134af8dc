import { Component, Label, type Node, register, RichText } from 'engine';
import { reFashLabel } from 'client/Tool/define/nodes';

/** Keeps a row of texts and pictures together: each node stands next to the one before, whose width may change. */
export class AlignmentArray extends Component {
  nodeList: Node[] = [];
  /** The row runs to the left, else to the right. */
  trueLeftFalseRight = true;
  /** The gap between neighbours. */
  shifting = 0;

  set text(texts: readonly string[]) {
    this.setString(texts);
  }

  /** Hands the texts to the labels of the row, in order. An empty text holds back those behind it. */
  setString(texts: readonly string[]): void {
    if (!this.nodeList) {
      console.warn('AlignmentArray has no nodes for', texts);
      return;
    }
    let next = 0;
    const fill = (label: Label | RichText | null) => {
      if (label && texts[next]) label.text = texts[next++];
    };
    for (const node of this.nodeList) {
      fill(node.getComponent(RichText));
      const label = node.getComponent(Label);
      fill(label);
      if (label) reFashLabel(label);
    }
    this.place();
  }

  private place(): void {
    const { nodeList, shifting } = this;
    const way = this.trueLeftFalseRight ? -1 : 1;
    for (let i = 1; i < nodeList.length; i++) {
      const before = nodeList[i - 1];
      nodeList[i].x = before.x + way * (shifting + before.width);
    }
  }
}

register('AlignmentArray', AlignmentArray);
