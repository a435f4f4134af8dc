/** Milliseconds by which refreshes of a steady screen may stray. */
const slack = 2;

/** Says which refreshes of the screen are frames, so that no more than `rate` a second are. */
export class Pacer {
  private readonly interval: number;
  private next = -Infinity;

  constructor(rate: number) {
    this.interval = 1000 / rate;
  }

  /** Whether the refresh at this moment, in milliseconds, is a frame. */
  isFrame(time: number): boolean {
    const late = time - this.next;
    if (late < -slack) return false;
    // A screen at the very rate must not drift into a skipped refresh; a faster one keeps the rate on average.
    this.next = late < slack || late > this.interval ? time + this.interval : this.next + this.interval;
    return true;
  }
}
