import { director } from '../time/Director';
import type { Lookup, Node } from './Node';

/**
 * Behaviour on a node. Subclasses override the steps they need:
 * `onLoad` once, when the node first enters the running scene; `start` once, before the next frame;
 * `update` each frame while the node is active there.
 */
export class Component {
  /** Components with a lower order update first. */
  static order = 0;

  /** The node that carries the component. */
  node!: Node;

  /** Managed by its node: false before it is put there, and once it has been taken off. */
  attached = false;
  /** Managed by the scene: whether `onLoad` has run. */
  loaded = false;
  /** Managed by the scene: whether `start` has run. */
  started = false;
  /** Managed by the scene: active, enabled and in the running scene. */
  running = false;
  /** Managed by the director: place in its update list. */
  slot = -1;

  private on = true;

  get enabled(): boolean {
    return this.on;
  }
  set enabled(value: boolean) {
    if (value === this.on) return;
    this.on = value;
    if (this.node?.live) this.setRunning(value);
    if (this.node) director.changed(this.node);
  }

  get valid(): boolean {
    return this.attached && this.node.valid;
  }

  /** When it is put on its node, in or out of the scene. */
  onAttach(): void {}
  onLoad(): void {}
  onEnable(): void {}
  start(): void {}
  onDisable(): void {}
  onDestroy(): void {}
  update?(dt: number): void;

  /**
   * Calls back every `interval` seconds, as often as it has fallen due; `repeat` more times after the first,
   * and after `delay` instead of `interval` the first time. The same callback is scheduled once.
   */
  schedule(callback: (dt: number) => void, interval = 0, repeat = Infinity, delay = interval): void {
    director.timers.add(this, callback, interval, repeat, delay);
  }

  /** Calls back once. A delay of 0 means the next frame, never this one. */
  scheduleOnce(callback: (dt: number) => void, delay = 0): void {
    director.timers.add(this, callback, 0, 0, delay);
  }

  unschedule(callback: (dt: number) => void): void {
    director.timers.remove(this, callback);
  }

  unscheduleAll(): void {
    director.timers.removeAll(this);
  }

  getComponent<T extends Component>(type: Lookup<T>): T | null {
    return this.node.getComponent(type);
  }

  /** Takes the component off its node for good. */
  destroy(): void {
    this.node?.removeComponent(this);
  }

  /** Called by the scene alone. */
  joinScene(): void {
    if (!this.loaded) {
      this.loaded = true;
      this.onLoad();
    }
    if (this.on && this.node?.live) this.setRunning(true);
  }

  /** Called by the scene alone. */
  leaveScene(): void {
    this.setRunning(false);
  }

  private setRunning(value: boolean): void {
    if (value === this.running || (value && !this.attached)) return;
    this.running = value;
    if (value) {
      director.admit(this);
      this.onEnable();
    } else {
      director.dismiss(this);
      this.onDisable();
    }
  }
}
