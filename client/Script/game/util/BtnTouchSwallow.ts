import { Component, register, type Touch } from 'engine';

type Callback = (touch: Touch) => void;

/** Tells of every touch that starts on its node, and lets the touch on to what lies below. */
export class BtnTouchSwallow extends Component {
  _isSwallow = true;
  callback: Callback | null = null;

  /** Whether touches end here. At first they pass, whatever this says. */
  get swallowing(): boolean {
    return this._isSwallow;
  }
  set swallowing(value: boolean) {
    this.setSwallow(value);
    this._isSwallow = value;
  }

  override onLoad(): void {
    this.eventOn();
  }

  eventReset(): void {
    this.eventOff();
    this.eventOn();
  }

  eventOff(): void {
    this.node.off('touchstart', this.onTouch, this);
  }

  eventOn(): void {
    this.node.on('touchstart', this.onTouch, this);
    this.node.passesTouches = true;
  }

  /** Only a node that listens to touches can keep them. */
  setSwallow(value: boolean): void {
    if (this.node?.has('touchstart')) this.node.passesTouches = !value;
  }

  onTouch(touch: Touch): void {
    this.callback?.(touch);
  }

  setCallback(callback: Callback): void {
    this.callback = callback;
  }

  clearCallback(): void {
    this.callback = null;
  }
}

register('BtnTouchSwallow', BtnTouchSwallow);
