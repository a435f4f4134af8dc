import { ignoreTouches, type Touch } from '../input/Input';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { register } from '../scene/registry';
import { Press, type PressLook } from './Press';
import { Sprite } from './Sprite';
import { runTaps, type Tap } from './Tap';

/** Acts when a touch that began on its node ends there. */
export class Button extends Component {
  /** Called with (touch, text). */
  taps: Tap[] = [];
  onTap: ((touch: Touch) => void) | null = null;
  /** How the face answers a touch. */
  press: PressLook = 'sink';
  /** The node that moves; the button's own by default. */
  target: Node | null = null;
  /** The face turns grey while it can't be used. */
  grays = false;

  private _interactable = true;
  private finger: Touch | null = null;
  private motion: Press | null = null;

  /** When false, it does nothing, and still keeps touches from what lies below. */
  get interactable(): boolean {
    return this._interactable;
  }
  set interactable(value: boolean) {
    this._interactable = value;
    if (!value) this.release();
    this.showState();
  }

  override onLoad(): void {
    this.showState();
  }

  override onEnable(): void {
    this.node.on('touchstart', this.begin, this);
    this.node.on('touchmove', this.follow, this);
    this.node.on('touchend', this.finish, this);
    this.node.on('touchcancel', this.release, this);
  }

  override onDisable(): void {
    ignoreTouches(this.node, this);
    this.finger = null;
    this.motion?.reset();
    this.motion = null;
  }

  /** What a tap does; also for use by code. */
  tap(touch: Touch | null = null): void {
    this.onTap?.(touch as Touch);
    runTaps(this.taps, this.node, touch);
  }

  private showState(): void {
    const face = this.grays && (this.target ?? this.node)?.getComponent(Sprite);
    if (face) face.gray = !this._interactable;
  }

  private begin(touch: Touch): void {
    if (!this._interactable || this.finger) return;
    this.finger = touch;
    this.motion ??= new Press(this.target ?? this.node, this.press);
    this.motion.set(true);
  }

  private follow(touch: Touch): void {
    if (touch === this.finger) this.motion?.set(this.node.hitTest(touch));
  }

  private finish(touch: Touch): void {
    if (touch !== this.finger) return;
    const inside = this.node.hitTest(touch);
    this.release();
    if (inside) this.tap(touch);
  }

  private release(): void {
    this.finger = null;
    this.motion?.set(false);
  }
}

register('Button', Button);
