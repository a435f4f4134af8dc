import { director } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { change, playerRecord } from 'client/Script/game/manager/record';

/** Flags that follow the player from device to device: the server keeps them as a text. */
export interface ServerFlags {
  /** The beginner guide is over. */
  isGuide?: boolean;
  order?: unknown;
  /** Finger hints that are done. */
  otherGuide: Record<string, boolean | undefined>;
  // Something new came that the player hasn't looked at yet.
  isNewEquip?: boolean;
  isNewPlane?: boolean;
  isNewItem?: boolean;
}

export type Flag = 'isGuide' | 'isNewEquip' | 'isNewPlane' | 'isNewItem';

const defaults = (): ServerFlags => ({
  isGuide: false,
  order: {},
  otherGuide: {},
  isNewEquip: false,
  isNewPlane: false,
  isNewItem: false,
});

type Changes = Omit<ServerFlags, 'order'>;

/** After so many milliseconds on one connection, what was sent over it has arrived. */
const longestTransit = 12_000;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function parse(text: string): ServerFlags {
  try {
    const stored: unknown = JSON.parse(text);
    if (isRecord(stored)) {
      if (!isRecord(stored.otherGuide)) stored.otherGuide = {};
      return stored as unknown as ServerFlags;
    }
  } catch {
    // No JSON: as if nothing were stored.
  }
  return defaults();
}

const playerId = () => playerRecord().playerInfo?.id ?? 0;

/** The client's flags on the server: every change is sent as a whole record, and mirrored in the player record. */
export class ServerData {
  private flags: ServerFlags | null = null;
  /** Whose flags they are. */
  private owner = 0;

  /** Changes that may not have reached the server, and whose they are. */
  private changes: Changes = { otherGuide: {} };
  private changedBy = 0;
  private transit = 0;

  get record(): ServerFlags {
    if (!this.flags || this.owner !== playerId()) this.record = defaults();
    return this.flags!;
  }
  set record(flags: ServerFlags | null) {
    this.flags = flags;
    this.owner = playerId();
  }

  reset(): void {
    this.record = defaults();
    this.changes = { otherGuide: {} };
    this.send();
    this.mirror();
  }

  /** Takes the flags that the player record brought, if it brought any. */
  load(): void {
    const text = playerRecord().clientData?.data;
    if (text) this.record = parse(text);
  }

  send(): void {
    void WskMgr.ins.sendClientData(JSON.stringify(this.record));
    const { isOpen, socket } = WskMgr.ins;
    if (!isOpen) return;
    director.clock.cancel(this.transit);
    this.transit = director.clock.after(longestTransit, () => {
      if (WskMgr.ins.isOpen && WskMgr.ins.socket === socket) this.changes = { otherGuide: {} };
    });
  }

  set(flag: Flag, value: boolean): void {
    if (this.record[flag] === value) return;
    this.record[flag] = value;
    this.remember((changes) => (changes[flag] = value));
    this.mirror();
    this.send();
  }

  /** False when the hint already was so. */
  setGuide(name: string, done: boolean): boolean {
    if (this.record.otherGuide[name] === done) return false;
    this.record.otherGuide[name] = done;
    this.remember((changes) => (changes.otherGuide[name] = done));
    this.mirror();
    return true;
  }

  /** The server has sent the player's record anew: what it may have missed is put in again. */
  entered(): void {
    if (this.changedBy !== playerId()) {
      this.changes = { otherGuide: {} };
      return;
    }
    const { otherGuide, ...flags } = this.changes;
    if (!Object.keys(flags).length && !Object.keys(otherGuide).length) return;
    this.load();
    Object.assign(this.record, flags);
    Object.assign(this.record.otherGuide, otherGuide);
    this.mirror();
    this.send();
  }

  private remember(change: (changes: Changes) => void): void {
    if (this.changedBy !== playerId()) this.changes = { otherGuide: {} };
    this.changedBy = playerId();
    director.clock.cancel(this.transit);
    change(this.changes);
  }

  private mirror(): void {
    (change('clientData').clientData ??= { data: '' }).data = JSON.stringify(this.record);
  }
}
