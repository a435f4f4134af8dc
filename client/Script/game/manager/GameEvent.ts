type Listener = (...args: never[]) => unknown;

interface Entry {
  callback: Listener;
  object: unknown;
}

/** Carries named events between parts that don't know each other. Duplicates are called twice. */
export class GameEvent {
  static readonly EVENT_LOGIN = 'EVENT_LOGIN';
  static readonly EVENT_INTOGAME = 'EVENT_INTOGAME';
  static readonly EVENT_CONNECT_SERVER = 'EVENT_CONNECT_SERVER';

  static events = new Map<string, Entry[]>();
  static onceEvents = new Map<string, Entry[]>();

  static on(name: string, callback: Listener, object?: unknown): void {
    append(this.events, name, { callback, object });
  }

  static once(name: string, callback: Listener, object?: unknown): void {
    append(this.onceEvents, name, { callback, object });
  }

  /** Ends what was registered with the same callback and target, one-time waits too. */
  static off(name: string, callback: Listener, object?: unknown): void {
    const stays = (entry: Entry) => entry.callback !== callback || entry.object !== object;
    for (const events of [this.events, this.onceEvents]) {
      const list = events.get(name);
      if (list) events.set(name, list.filter(stays));
    }
  }

  /** Calls the lasting listeners, then the one-time ones; those added meanwhile are called too. */
  static emit(name: string, ...args: unknown[]): void {
    const lasting = this.events.get(name) ?? [];
    for (let i = 0; i < lasting.length; i++) {
      if (this.events.get(name)?.includes(lasting[i])) call(lasting[i], args);
    }
    for (let next; (next = this.onceEvents.get(name)?.shift());) call(next, args);
  }

  static remove(name: string): void {
    this.events.delete(name);
    this.onceEvents.delete(name);
  }

  static clearAll(): void {
    this.events = new Map();
    this.onceEvents = new Map();
  }
}

function append(events: Map<string, Entry[]>, name: string, entry: Entry): void {
  const list = events.get(name);
  if (list) list.push(entry);
  else events.set(name, [entry]);
}

const call = ({ callback, object }: Entry, args: unknown[]) =>
  (callback as (...args: unknown[]) => unknown).apply(object, args);
