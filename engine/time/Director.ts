import type { Component } from '../scene/Component';
import { Events } from '../scene/Events';
import type { Node } from '../scene/Node';
import { Chance } from './Chance';
import { type Clock, SystemClock } from './Clock';
import { SlotList } from './SlotList';
import { Timers } from './Timers';

/** Something that plays on in game time: a tween, a clip, a skeletal or particle animation. */
export interface Motion {
  /** Rests while this node is outside the scene, ends with it. */
  readonly node: Node | null;
  /** Tweens end when their node is taken out with clean-up; clips and the like go on when it returns. */
  readonly endsWithCleanUp?: boolean;
  /** Plays on; false when it is over. */
  step(dt: number): boolean;
  /** It has been taken out before its end. */
  cut?(): void;
  /** Managed by the director. */
  entry?: Entry;
}

/** A motion's place among those that play, and the frame in which it began: it moves from the next one on. */
interface Entry {
  readonly motion: Motion;
  slot: number;
  born: number;
}

/** Shows the scene. Absent where nobody looks: the game runs all the same. */
export interface Output {
  /** Place, looks, components or active flag of a node have changed. */
  changed(node: Node): void;
  /** The children of a node have changed, or their order. */
  reordered(node: Node): void;
  removed(node: Node): void;
  destroyed(node: Node): void;
  draw(dt: number): void;
  /** What shows now, as the address of a PNG picture that holds it all. */
  capture(): string;
  /**
   * Leaves what shows now in view, below all that comes, until `letGo`. With a time it lies above all, for so many
   * seconds at most, and fades away.
   */
  hold(seconds?: number): void;
  letGo(): void;
}

const longestStep = 0.1;

/**
 * Runs the scene, frame by frame: input, start steps, updates, then timers, tweens and clips, then drawing.
 */
export class Director {
  /** The running scene's root. */
  root: Node | null = null;
  /** Number of the running frame. */
  frame = 0;
  /** Game time since the start, in seconds. */
  time = 0;
  /** Factor on the time of every frame. */
  speed = 1;
  paused = false;
  output: Output | null = null;
  clock: Clock = new SystemClock();
  chance = new Chance();

  readonly timers = new Timers();
  /** Game-wide events. */
  readonly events = new Events();
  /** Called first in each frame: touches that wait are delivered here. */
  readonly beforeFrame: (() => void)[] = [];

  /** What holds time up for a moment. */
  private drag = { share: 1, seconds: 0, left: 0 };
  private readonly waiting: Component[] = [];
  /** Components with an update step, by execution order. */
  private readonly groups = new Map<number, SlotList<Component>>();
  private orders: number[] = [];
  private readonly motions = new SlotList<Entry>();
  private readonly errors: unknown[] = [];

  run(root: Node): void {
    if (this.root) this.root.leaveScene();
    this.root = root;
    root.joinScene();
    this.output?.reordered(root);
  }

  pause(): void {
    this.paused = true;
  }

  resume(): void {
    this.paused = false;
  }

  /**
   * Plays one frame of the given length, in seconds. An error in an update, a timer or a motion doesn't keep the
   * others from theirs: it is thrown at the end.
   */
  step(dt: number): void {
    this.frame++;
    this.timers.frame = this.frame;
    const time = this.slowed(Math.min(dt, longestStep)) * this.speed;
    if (!this.paused) this.time += time;
    for (const call of this.beforeFrame) call();
    this.startWaiting();
    for (const order of this.orders) {
      const list = this.groups.get(order)!;
      list.each(this.update, time);
      list.closeGaps();
    }
    this.timers.step(time, this.runs, this.fail);
    this.motions.each(this.playMotion, time);
    this.motions.closeGaps();
    this.output?.draw(time);
    if (this.errors.length) this.throwErrors();
  }

  /** Lets time pass at a share of its speed, for so many real seconds; in the last half it picks up again. */
  slow(share: number, seconds: number): void {
    this.drag = { share, seconds, left: seconds };
  }

  private slowed(dt: number): number {
    const { drag } = this;
    if (drag.left <= 0 || this.paused) return dt;
    const { share, seconds, left } = drag;
    drag.left -= dt;
    return dt * (share + (1 - share) * Math.max(0, 1 - (2 * left) / seconds));
  }

  /** Plays game time at once, in ordinary frames. */
  advance(seconds: number, frameTime = 1 / 60): void {
    const frames = Math.round(seconds / frameTime);
    for (let i = 0; i < frames; i++) this.step(frameTime);
  }

  play(motion: Motion): void {
    const entry = (motion.entry ??= { motion, slot: -1, born: 0 });
    if (entry.slot >= 0) return;
    entry.born = this.frame;
    this.motions.add(entry);
  }

  stop(motion: Motion): void {
    if (motion.entry && this.motions.remove(motion.entry)) motion.cut?.();
  }

  /** All that plays. */
  playing(): Motion[] {
    return this.motions.all().map(({ motion }) => motion);
  }

  /** Ends the tweens on a node and on all below it. */
  cleanUp(node: Node): void {
    this.motions.each(this.endWithin, node);
  }

  // --- called by nodes and components ---

  admit(component: Component): void {
    if (!component.started) this.waiting.push(component);
    else if (component.update) this.addUpdate(component);
  }

  dismiss(component: Component): void {
    this.groups.get(orderOf(component))?.remove(component);
  }

  changed(node: Node): void {
    this.output?.changed(node);
  }
  reordered(node: Node): void {
    this.output?.reordered(node);
  }
  removed(node: Node): void {
    this.output?.removed(node);
  }
  destroyed(node: Node): void {
    this.output?.destroyed(node);
  }

  // --- the steps of a frame ---

  private readonly fail = (error: unknown): void => void this.errors.push(error);

  private throwErrors(): void {
    const [first, ...others] = this.errors.splice(0);
    for (const error of others) console.error(error);
    throw first;
  }

  private readonly runs = (component: Component): boolean =>
    component.running && (!this.paused || isUnpaused(component.node));

  private startWaiting(): void {
    // One by one, so that an error in one start step doesn't keep the others from theirs.
    for (let component = this.waiting.shift(); component; component = this.waiting.shift()) {
      if (component.started || !component.running) continue;
      component.started = true;
      component.start();
      if (component.update && component.running && component.slot < 0) this.addUpdate(component);
    }
  }

  private addUpdate(component: Component): void {
    const order = orderOf(component);
    let list = this.groups.get(order);
    if (!list) {
      this.groups.set(order, (list = new SlotList()));
      this.orders = [...this.groups.keys()].sort((a, b) => a - b);
    }
    list.add(component);
  }

  private readonly update = (component: Component, dt: number): void => {
    if (this.paused && !isUnpaused(component.node)) return;
    try {
      component.update!(dt);
    } catch (error) {
      this.fail(error);
    }
  };

  private readonly endWithin = ({ motion }: Entry, node: Node): void => {
    if (motion.endsWithCleanUp && node.contains(motion.node)) this.stop(motion);
  };

  private readonly playMotion = (entry: Entry, dt: number): void => {
    const { motion, born } = entry;
    const { node } = motion;
    if (node && !node.valid) return this.stop(motion);
    if (born === this.frame || (node && !node.live)) return;
    if (this.paused && !(node && isUnpaused(node))) return;
    try {
      if (!motion.step(dt)) this.motions.remove(entry);
    } catch (error) {
      this.fail(error);
    }
  };
}

const orderOf = (component: Component) => (component.constructor as typeof Component).order;

function isUnpaused(node: Node): boolean {
  for (let at: Node | null = node; at; at = at.parent) if (at.unpaused) return true;
  return false;
}

export const director = new Director();
