type Handler = (...args: never[]) => unknown;

interface Entry {
  handler: Handler;
  owner: unknown;
  once: boolean;
}

/** A small event source. The same handler and owner are registered once per event. */
export class Events<Name extends string = string> {
  private entries: Map<string, Entry[]> | null = null;

  on(event: Name, handler: Handler, owner?: unknown, once = false): void {
    this.entries ??= new Map();
    const list = this.entries.get(event) ?? [];
    if (list.some((e) => e.handler === handler && e.owner === owner)) return;
    // A new list each time: a running `emit` goes on over the old one.
    this.entries.set(event, [...list, { handler, owner, once }]);
  }

  once(event: Name, handler: Handler, owner?: unknown): void {
    this.on(event, handler, owner, true);
  }

  /** Without a handler, removes all of the owner's; without both, all of the event's. */
  off(event: Name, handler?: Handler, owner?: unknown): void {
    const list = this.entries?.get(event);
    if (!list) return;
    const left = list.filter(
      (e) => (handler !== undefined && e.handler !== handler) || (owner !== undefined && e.owner !== owner),
    );
    if (left.length) this.entries!.set(event, left);
    else this.entries!.delete(event);
  }

  has(event: Name): boolean {
    return this.entries?.has(event) ?? false;
  }

  emit(event: Name, ...args: unknown[]): void {
    const list = this.entries?.get(event);
    if (!list) return;
    for (const entry of list) {
      if (!this.entries?.get(event)?.includes(entry)) continue;
      if (entry.once) this.off(event, entry.handler, entry.owner);
      (entry.handler as (...args: unknown[]) => unknown).apply(entry.owner, args);
    }
  }

  /** Removes every handler. */
  silence(): void {
    this.entries = null;
  }
}
