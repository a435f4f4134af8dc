import type { KeyValue, Track } from './Clip';
import { easings, type Easing } from './easing';

const mixPart = (from: number, to: number, share: number): number => {
  const value = Math.round(from + (to - from) * share);
  return value < 0 ? 0 : value > 255 ? 255 : value;
};

/** Between two colours 0xrrggbb. */
export const mixColors = (from: number, to: number, share: number): number =>
  (mixPart((from >> 16) & 255, (to >> 16) & 255, share) << 16) |
  (mixPart((from >> 8) & 255, (to >> 8) & 255, share) << 8) |
  mixPart(from & 255, to & 255, share);

/** The value of a track at any time. */
export class Curve {
  private static readonly made = new WeakMap<Track, Curve>();

  /** Each track's curve is made once, however many nodes it moves. */
  static of(track: Track): Curve {
    let curve = this.made.get(track);
    if (!curve) this.made.set(track, (curve = new Curve(track)));
    return curve;
  }

  /** Whether the values are numbers, to be mixed. */
  readonly numeric: boolean;
  private readonly smooth: boolean;
  private readonly colored: boolean;
  private readonly values: readonly KeyValue[];
  // The keys once more, in the form that is read fastest.
  private readonly times: Float64Array;
  private readonly numbers: Float64Array;
  private readonly easings: readonly (Easing | null)[];

  private constructor(track: Track) {
    const keys = [...track.keys].sort((a, b) => a[0] - b[0]);
    this.values = keys.map(([, value]) => value);
    this.numeric = this.values.every((value) => typeof value === 'number');
    this.smooth = track.smooth ?? false;
    this.colored = /(^|\.)color$/i.test(track.property);
    this.times = Float64Array.from(keys, ([time]) => time);
    this.numbers = Float64Array.from(this.values, Number);
    this.easings = keys.map(([, , easing]) => (easing ? easings[easing] : null));
  }

  at(time: number): KeyValue {
    return this.numeric ? this.numberAt(time) : this.values[this.before(time)];
  }

  /** For tracks of numbers. */
  numberAt(time: number): number {
    const { times, numbers } = this;
    const i = this.before(time);
    if (i === times.length - 1 || time <= times[i]) return numbers[i];
    const share = (time - times[i]) / (times[i + 1] - times[i]);
    if (this.smooth) return this.bend(i, share);
    const easing = this.easings[i];
    const from = numbers[i];
    const way = numbers[i + 1] - from;
    if (this.colored) return mixColors(from, numbers[i + 1], easing ? easing(share) : share);
    return easing ? from + way * easing(share) : from + way * share;
  }

  /** The last key at or before a time, or the first one. */
  private before(time: number): number {
    const { times } = this;
    let low = 0;
    let high = times.length - 1;
    while (low < high) {
      const middle = (low + high + 1) >> 1;
      if (times[middle] <= time) low = middle;
      else high = middle - 1;
    }
    return low;
  }

  /** Runs through the keys with the slope that their neighbours give. */
  private bend(i: number, t: number): number {
    const { times, numbers } = this;
    const span = times[i + 1] - times[i];
    const out = this.slope(i) * span;
    const into = this.slope(i + 1) * span;
    const u = 1 - t;
    return (
      u * u * (1 + 2 * t) * numbers[i] + t * t * (3 - 2 * t) * numbers[i + 1] + t * u * (u * out - t * into)
    );
  }

  private slope(i: number): number {
    const { times, numbers } = this;
    const before = Math.max(0, i - 1);
    const after = Math.min(times.length - 1, i + 1);
    return (numbers[after] - numbers[before]) / (times[after] - times[before]);
  }
}
