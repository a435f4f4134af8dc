/**
 * Wall-clock time and wall-clock timers, apart from the game's frames: they go on while the game is paused
 * and while the page is hidden. Tests put a `ManualClock` in its place and step it.
 */
export interface Clock {
  /** Milliseconds since 1970-01-01 UTC. */
  now(): number;
  after(ms: number, callback: () => void): number;
  every(ms: number, callback: () => void): number;
  cancel(id: number): void;
}

export class SystemClock implements Clock {
  private readonly running = new Map<number, () => void>();
  private lastId = 0;

  now(): number {
    return Date.now();
  }

  after(ms: number, callback: () => void): number {
    const id = ++this.lastId;
    const timer = setTimeout(() => {
      this.running.delete(id);
      callback();
    }, ms);
    this.running.set(id, () => clearTimeout(timer));
    return id;
  }

  every(ms: number, callback: () => void): number {
    const timer = setInterval(callback, ms);
    this.running.set(++this.lastId, () => clearInterval(timer));
    return this.lastId;
  }

  cancel(id: number): void {
    this.running.get(id)?.();
    this.running.delete(id);
  }
}

export class ManualClock implements Clock {
  private timers: { id: number; at: number; every: number; callback: () => void }[] = [];
  private lastId = 0;

  constructor(private time = Date.UTC(2030, 0, 1, 12)) {}

  now(): number {
    return this.time;
  }

  after(ms: number, callback: () => void): number {
    this.timers.push({ id: ++this.lastId, at: this.time + ms, every: 0, callback });
    return this.lastId;
  }

  every(ms: number, callback: () => void): number {
    const step = Math.max(1, ms);
    this.timers.push({ id: ++this.lastId, at: this.time + step, every: step, callback });
    return this.lastId;
  }

  cancel(id: number): void {
    this.timers = this.timers.filter((timer) => timer.id !== id);
  }

  /** Lets time pass, calling each timer at its own moment. */
  advance(ms: number): void {
    const end = this.time + ms;
    for (;;) {
      const next = this.timers.reduce<(typeof this.timers)[0] | null>(
        (first, timer) => (timer.at <= end && (!first || timer.at < first.at) ? timer : first),
        null,
      );
      if (!next) break;
      this.time = Math.max(this.time, next.at);
      if (next.every) next.at += next.every;
      else this.cancel(next.id);
      next.callback();
    }
    this.time = end;
  }

  /** Jumps to a moment, as a device does that slept: timers go on where they were. */
  set(time: number): void {
    for (const timer of this.timers) timer.at += time - this.time;
    this.time = time;
  }
}
