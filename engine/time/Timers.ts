import type { Component } from '../scene/Component';

type Callback = (dt: number) => void;

interface Timer {
  owner: Component;
  callback: Callback;
  interval: number;
  /** Calls left after the next one. */
  repeat: number;
  /** Game time until the next call. */
  left: number;
  /** Frame in which it was scheduled: it rests in that one. */
  born: number;
  over: boolean;
}

/** Less than any game step: sums of frame times fall short of whole intervals by this little. */
const tolerance = 1e-9;

/** The scheduled calls of all components, called in the order in which they were scheduled. */
export class Timers {
  private timers: Timer[] = [];
  private readonly byOwner = new Map<Component, Timer[]>();
  private spent = 0;

  add(owner: Component, callback: Callback, interval: number, repeat: number, delay: number): void {
    // One that has ended would never take it off again.
    if (owner.node && !owner.valid) return;
    this.remove(owner, callback);
    const timer = { owner, callback, interval, repeat, left: delay, born: this.frame, over: false };
    this.timers.push(timer);
    const own = this.byOwner.get(owner);
    if (own) own.push(timer);
    else this.byOwner.set(owner, [timer]);
  }

  remove(owner: Component, callback: Callback): void {
    const timer = this.byOwner.get(owner)?.find((t) => t.callback === callback);
    if (timer) this.end(timer);
  }

  removeAll(owner: Component): void {
    for (const timer of [...(this.byOwner.get(owner) ?? [])]) this.end(timer);
  }

  get count(): number {
    return this.timers.length - this.spent;
  }

  /** The running frame, set by the director. */
  frame = 0;

  step(dt: number, runs: (owner: Component) => boolean, fail: (error: unknown) => void): void {
    const { timers, frame } = this;
    const count = timers.length;
    for (let i = 0; i < count; i++) {
      const timer = timers[i];
      if (timer.over || timer.born === frame || !runs(timer.owner)) continue;
      timer.left -= dt;
      while (!timer.over && timer.left <= tolerance && runs(timer.owner)) {
        if (timer.repeat <= 0) this.end(timer);
        timer.repeat--;
        timer.left += timer.interval;
        try {
          timer.callback.call(timer.owner, timer.interval || dt);
        } catch (error) {
          fail(error);
        }
        if (timer.interval <= 0) {
          timer.left = 0;
          break;
        }
      }
    }
    if (this.spent > 32 && this.spent > this.timers.length / 2) {
      this.timers = this.timers.filter((timer) => !timer.over);
      this.spent = 0;
    }
  }

  private end(timer: Timer): void {
    if (timer.over) return;
    timer.over = true;
    this.spent++;
    const own = this.byOwner.get(timer.owner)!;
    own.splice(own.indexOf(timer), 1);
    if (!own.length) this.byOwner.delete(timer.owner);
  }
}
