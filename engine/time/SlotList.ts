/** A list from which things can be taken while it is walked: they leave gaps, until these are closed. */
export class SlotList<T extends { slot: number }> {
  private readonly slots: (T | null)[] = [];
  private gaps = 0;

  /** Puts it at the end. */
  add(one: T): void {
    one.slot = this.slots.length;
    this.slots.push(one);
  }

  /** False if it isn't there. */
  remove(one: T): boolean {
    if (one.slot < 0) return false;
    this.slots[one.slot] = null;
    one.slot = -1;
    this.gaps++;
    return true;
  }

  /** Calls with each, but for those that come in meanwhile, and with the value given. */
  each<Value>(call: (one: T, value: Value) => void, value: Value): void {
    const { slots } = this;
    const { length } = slots;
    for (let i = 0; i < length; i++) {
      const one = slots[i];
      if (one) call(one, value);
    }
  }

  all(): T[] {
    return this.slots.filter((one) => one !== null);
  }

  /** When there are many. Not for while it is walked. */
  closeGaps(): void {
    if (this.gaps <= 32 || this.gaps <= this.slots.length / 4) return;
    let to = 0;
    for (const one of this.slots) {
      if (!one) continue;
      one.slot = to;
      this.slots[to++] = one;
    }
    this.slots.length = to;
    this.gaps = 0;
  }
}
