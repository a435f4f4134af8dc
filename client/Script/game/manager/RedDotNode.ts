import { Component, Label, type Node, register } from 'engine';
import { GameEvent } from './GameEvent';
import { RedPathEnum } from './redDot/RedPathEnum';
import { RedDotMgr } from './RedDotMgr';

export enum RedDotShowType {
  /** The dot is there or not. */
  NODE = 0,
  /** The dot is always there and tells the count. */
  LABEL = 1,
}

/** Shows whether something waits at a place, or how much. It follows the count also while it is hidden. */
export class RedDotNode extends Component {
  /** The dot, or what carries the label with the count. */
  rdNode: Node | null = null;
  showType = RedDotShowType.NODE;
  /** The place that it speaks for. */
  EventTypeName = RedPathEnum.Root;

  override start(): void {
    const name = RedDotMgr.getRDName(this.EventTypeName);
    GameEvent.on(name, this.onRedDotChange, this);
    this.onRedDotChange(RedDotMgr.ins.getRedNum(name));
  }

  override onDestroy(): void {
    GameEvent.off(RedDotMgr.getRDName(this.EventTypeName), this.onRedDotChange, this);
  }

  onRedDotChange(count = 0): void {
    const { rdNode: dot } = this;
    if (!dot) return;
    if (this.showType === RedDotShowType.NODE) {
      dot.active = count > 0;
      return;
    }
    const label = dot.getComponent(Label);
    if (!label) return;
    dot.active = true;
    label.text = count;
  }
}

register('RedDotNode', RedDotNode);
