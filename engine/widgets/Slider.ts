/*
 * Turns the horizontal place of a finger into a progress from 0 to 1 and keeps the handle at the
 * matching spot. The first touch to begin is held until it ends or is cancelled, and other touches
 * are ignored meanwhile. A changed value goes through the setter, which moves the handle, before
 * the callback and the taps run.
 */
import { ignoreTouches, type Touch } from '../input/Input';
import { clamp } from '../math/Vec';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { register } from '../scene/registry';
import { runTaps, type Tap } from './Tap';

/** A handle that a finger moves along the node's width. Setting it from code raises no event. */
export class Slider extends Component {
  /** Called with (slider, text). */
  taps: Tap[] = [];
  onSlide: ((progress: number) => void) | null = null;

  private _handle: Node | null = null;
  private _progress = 0;
  private finger: Touch | null = null;

  /** A child of the slider's node. */
  get handle(): Node | null {
    return this._handle;
  }
  set handle(value: Node | null) {
    this._handle = value;
    this.show();
  }

  /** 0 to 1. */
  get progress(): number {
    return this._progress;
  }
  set progress(value: number) {
    // NaN counts as 0.
    this._progress = clamp(value || 0, 0, 1);
    this.show();
  }

  override onAttach(): void {
    this.show();
  }

  override onEnable(): void {
    // The handle may stand out beyond the slider's own box.
    for (const node of this.touched()) {
      node.on('touchstart', this.begin, this);
      node.on('touchmove', this.follow, this);
      node.on('touchend', this.end, this);
      node.on('touchcancel', this.end, this);
    }
  }

  override onDisable(): void {
    for (const node of this.touched()) ignoreTouches(node, this);
    this.finger = null;
  }

  private touched(): Node[] {
    return this._handle ? [this.node, this._handle] : [this.node];
  }

  private begin(touch: Touch): void {
    if (this.finger) return;
    this.finger = touch;
    this.slideTo(touch);
  }

  private follow(touch: Touch): void {
    if (touch === this.finger) this.slideTo(touch);
  }

  private end(touch: Touch): void {
    if (touch === this.finger) this.finger = null;
  }

  private slideTo(touch: Touch): void {
    const box = this.node.box;
    // With x -100 and width 200, a touch at local x 50 gives 150 / 200 = 0.75. A width of 0
    // divides by 1 instead.
    const progress = clamp((this.node.toLocal(touch).x - box.x) / (box.width || 1), 0, 1);
    // Dragging on beyond an end stays clamped, so it raises nothing more.
    if (progress === this._progress) return;
    this.progress = progress;
    this.onSlide?.(progress);
    runTaps(this.taps, this.node, this);
  }

  private show(): void {
    // Fields may be set before there is a node; onAttach then places the handle.
    if (!this._handle || !this.node) return;
    const { x, width } = this.node.box;
    this._handle.x = x + width * this._progress;
  }
}

register('Slider', Slider);
