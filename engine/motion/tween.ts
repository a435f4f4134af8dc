import type { Point } from '../math/Vec';
import { Component } from '../scene/Component';
import { Node } from '../scene/Node';
import { director, type Motion } from '../time/Director';
import { mixColors } from './Curve';
import { easings, type EasingName } from './easing';

/** The numbers of a target, to be reached or added. */
export type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

/** A part of a tween. */
interface Step {
  begin(): void;
  /** Plays on; returns the time left over when it is done, and `unfinished` before. */
  play(dt: number, tween: Tween): number;
  /** Called when it is cut short. */
  cut?(): void;
}

const unfinished = -1;

/** Something that takes a while. */
abstract class Span implements Step {
  private time = 0;

  constructor(
    private readonly seconds: number,
    private readonly easing: EasingName = 'linear',
  ) {}

  begin(): void {
    this.time = 0;
    this.enter();
  }

  play(dt: number): number {
    this.time += dt;
    const left = this.time - this.seconds;
    // Sums of frame times fall short of whole spans by less than this.
    const done = left >= -1e-9;
    this.show(done ? 1 : easings[this.easing](this.time / this.seconds));
    return done ? Math.max(0, left) : unfinished;
  }

  protected enter(): void {}
  /** Shows a share of the way: 1 is its end; some easings go beyond. */
  protected show(_share: number): void {}
}

class Delay extends Span {}

class Change extends Span {
  private readonly keys: string[];
  private readonly ways: number[];
  private readonly from: number[] = [];
  private readonly last: number[] = [];

  constructor(
    private readonly target: Record<string, number>,
    seconds: number,
    values: Record<string, number | undefined>,
    easing: EasingName | undefined,
    private readonly relative: boolean,
  ) {
    super(seconds, easing);
    this.keys = Object.keys(values).filter((key) => values[key] !== undefined);
    this.ways = this.keys.map((key) => values[key]!);
  }

  protected override enter(): void {
    this.keys.forEach((key, i) => (this.from[i] = this.last[i] = this.target[key]));
  }

  protected override show(share: number): void {
    const { target, keys, ways, from, last } = this;
    for (let i = 0; i < keys.length; i++) {
      const key = keys[i];
      if (this.relative) {
        // What others have moved meanwhile stays.
        const now = target[key];
        if (now !== last[i]) from[i] += now - last[i];
        target[key] = from[i] + ways[i] * share;
        last[i] = target[key];
      } else if (share === 1) target[key] = ways[i];
      else if (key === 'color') target[key] = mixColors(from[i], ways[i], share);
      else target[key] = from[i] + (ways[i] - from[i]) * share;
    }
  }
}

class Bezier extends Span {
  private x = 0;
  private y = 0;

  constructor(
    private readonly target: Partial<Point>,
    seconds: number,
    private readonly points: readonly [Point, Point, Point],
    easing?: EasingName,
  ) {
    super(seconds, easing);
  }

  protected override enter(): void {
    this.x = this.target.x ?? 0;
    this.y = this.target.y ?? 0;
  }

  protected override show(t: number): void {
    const [one, two, end] = this.points;
    const u = 1 - t;
    const [a, b, c, d] = [u * u * u, 3 * u * u * t, 3 * u * t * t, t * t * t];
    this.target.x = a * this.x + b * one.x + c * two.x + d * end.x;
    this.target.y = a * this.y + b * one.y + c * two.y + d * end.y;
  }
}

/** Goes dark and comes back; the opacity it found holds again at the end. */
class Blink extends Span {
  private opacity = 255;

  constructor(
    private readonly target: { opacity?: number },
    seconds: number,
    private readonly times: number,
  ) {
    super(seconds);
  }

  protected override enter(): void {
    this.opacity = this.target.opacity ?? 255;
  }

  protected override show(share: number): void {
    this.target.opacity = share < 1 && (share * this.times) % 1 < 0.5 ? 0 : this.opacity;
  }

  cut(): void {
    this.target.opacity = this.opacity;
  }
}

class Call implements Step {
  private called = false;

  constructor(private readonly callback: () => void) {}

  begin(): void {
    this.called = false;
  }

  play(dt: number): number {
    // Once, even when it fails.
    if (!this.called) {
      this.called = true;
      this.callback();
    }
    return dt;
  }
}

class Sequence implements Step {
  readonly steps: Step[] = [];
  private at = 0;
  private begun = false;
  /** Counts beginnings: a callback may start its own tween anew. */
  private round = 0;

  begin(): void {
    this.at = 0;
    this.begun = false;
    this.round++;
  }

  play(dt: number, tween: Tween): number {
    const { round } = this;
    while (this.at < this.steps.length) {
      const step = this.steps[this.at];
      if (!this.begun) {
        this.begun = true;
        step.begin();
      }
      const left = step.play(dt, tween);
      if (left < 0 || this.round !== round || tween.over) return unfinished;
      dt = left;
      this.at++;
      this.begun = false;
    }
    return dt;
  }

  cut(): void {
    if (this.begun) this.steps[this.at]?.cut?.();
  }
}

class Repeat implements Step {
  private left = 0;

  constructor(
    private readonly body: Step,
    private readonly times: number,
  ) {}

  begin(): void {
    this.left = this.times;
    this.body.begin();
  }

  play(dt: number, tween: Tween): number {
    while (this.left > 0) {
      const left = this.body.play(dt, tween);
      if (left < 0) return unfinished;
      this.left--;
      this.body.begin();
      // Endless rounds that take no time come once a frame.
      if (this.left === Infinity && left === dt) return unfinished;
      dt = left;
    }
    return dt;
  }

  cut(): void {
    this.body.cut?.();
  }
}

class Parallel implements Step {
  private readonly done: boolean[] = [];

  constructor(private readonly branches: readonly Step[]) {}

  begin(): void {
    this.branches.forEach((branch, i) => {
      this.done[i] = false;
      branch.begin();
    });
  }

  play(dt: number, tween: Tween): number {
    let least = dt;
    let all = true;
    for (let i = 0; i < this.branches.length; i++) {
      if (this.done[i]) continue;
      const left = this.branches[i].play(dt, tween);
      if (tween.over) return unfinished;
      if (left < 0) all = false;
      else {
        this.done[i] = true;
        least = Math.min(least, left);
      }
    }
    return all ? least : unfinished;
  }

  cut(): void {
    this.branches.forEach((branch, i) => {
      if (!this.done[i]) branch.cut?.();
    });
  }
}

/**
 * Steps that change a target over game time, one after the other. A tween on a node, or on a component, rests
 * with the node and ends with it.
 */
export class Tween<T extends object = object> implements Motion {
  readonly node: Node | null;
  readonly endsWithCleanUp = true;

  /** Not started, done or stopped. */
  over = true;
  private sequence = new Sequence();

  constructor(readonly target: T) {
    this.node = target instanceof Node ? target : target instanceof Component ? (target.node ?? null) : null;
  }

  to(seconds: number, values: Numbers<T>, easing?: EasingName): this {
    return this.add(new Change(this.target as Record<string, number>, seconds, values, easing, false));
  }

  /** Adds to what the target has; several such tweens at once add up. */
  by(seconds: number, values: Numbers<T>, easing?: EasingName): this {
    return this.add(new Change(this.target as Record<string, number>, seconds, values, easing, true));
  }

  /** From where the target stands to the end, drawn to two points on the way. */
  bezier(seconds: number, one: Point, two: Point, end: Point, easing?: EasingName): this {
    return this.add(new Bezier(this.target, seconds, [one, two, end], easing));
  }

  delay(seconds: number): this {
    return this.add(new Delay(seconds));
  }

  call(callback: () => void): this {
    return this.add(new Call(callback));
  }

  blink(seconds: number, times: number): this {
    return this.add(new Blink(this.target, seconds, times));
  }

  /** Goes on with the steps of another tween, which is not started itself. */
  then(tween: Tween): this {
    return this.add(tween.sequence);
  }

  /** Plays the steps of other tweens at once, and goes on when all are done. */
  parallel(...tweens: Tween[]): this {
    return this.add(new Parallel(tweens.map((tween) => tween.sequence)));
  }

  /** Plays all steps so far this many times. */
  repeat(times: number): this {
    const body = this.sequence;
    this.sequence = new Sequence();
    return this.add(new Repeat(body, times));
  }

  /** Plays all steps so far without end. */
  forever(): this {
    return this.repeat(Infinity);
  }

  /** Moves from the next frame on. */
  start(): this {
    if (!this.over) this.stop();
    this.over = false;
    this.sequence.begin();
    director.play(this);
    return this;
  }

  stop(): void {
    director.stop(this);
  }

  step(dt: number): boolean {
    if (this.sequence.play(dt, this) >= 0) this.over = true;
    return !this.over;
  }

  /** Called by the director when it takes the tween out before its end. */
  cut(): void {
    this.over = true;
    this.sequence.cut();
  }

  private add(step: Step): this {
    this.sequence.steps.push(step);
    return this;
  }
}

/** Moves a node, a component or any record of numbers: `tween(node).to(0.3, { x: 100 }, 'quadOut').start()`. */
export const tween = <T extends object>(target: T): Tween<T> => new Tween(target);

/** Stops every tween on a target. */
export function stopTweens(target: object): void {
  for (const motion of director.playing())
    if (motion instanceof Tween && motion.target === target) motion.stop();
}
