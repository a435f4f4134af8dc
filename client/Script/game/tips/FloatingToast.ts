import { Component, Label, type Node, stopTweens, type Tween, tween } from 'engine';
import { reFashLabel } from 'client/Tool/define/nodes';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';

const aboveAll = 1000;
const widest = 1000;

/** What the toasts share: they pop up, hold, fade and go back to their pool, and make room for newer ones. */
export abstract class FloatingToast extends Component {
  /** The plate: a toast moves up by its height. */
  bg!: Node;
  lbl_str!: Node;
  /** The text, and for how many seconds it holds. */
  strlist = { str: '', delay_time: 0 };
  /** Where the toast has started, above the centre of its parent. */
  heights = 0;
  /** Newer toasts since then. */
  cj = 0;
  moveUpTime = 0.2;
  moveuping: Tween<Node> | null = null;

  override onLoad(): void {
    this.bg = this.node.at('bg');
    this.lbl_str = this.node.at('lbl_str');
  }

  init(text: string, startY: number): void {
    this.cj = 0;
    this.strlist = { str: text, delay_time: 0.7 };
    this.heights = startY;
    const { node } = this;
    node.setPosition(0, startY);
    node.opacity = 0;
    node.scale = 0;
    node.zIndex = aboveAll;
    this.initUI();
  }

  initUI(): void {
    const label = this.lbl_str.getComponent(Label)!;
    label.wrap = 0;
    this.write(label);
    if (this.lbl_str.width > widest) {
      label.wrap = widest;
      reFashLabel(label);
    }
    tween(this.node)
      .to(0.3, { opacity: 255, scale: 1 })
      .delay(this.strlist.delay_time)
      .to(0.2, { opacity: 1 })
      .call(() => this.cleanSelf())
      .start();
  }

  /** Puts the text on the label, whose node then has its width. */
  protected write(label: Label): void {
    label.text = this.strlist.str;
    reFashLabel(label);
  }

  moveUp(): void {
    this.cj++;
    this.moveuping?.stop();
    this.moveuping = tween(this.node)
      .to(this.moveUpTime, { y: this.heights + this.bg.height * this.cj })
      .start();
  }

  cleanSelf(): void {
    stopTweens(this.node);
    this.node.detach();
    PoolMgr.put(this.node);
  }
}
