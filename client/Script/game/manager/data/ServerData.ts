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

type Change = (flags: ServerFlags) => void;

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
  private changes: Change[] = [];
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
    this.changes = [];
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
      if (WskMgr.ins.isOpen && WskMgr.ins.socket === socket) this.changes = [];
    });
  }

  set(flag: Flag, value: boolean): void {
    if (this.record[flag] === value) return;
    this.alter((flags) => (flags[flag] = value));
    this.send();
  }

  /** False when the hint already was so. */
  setGuide(name: string, done: boolean): boolean {
    if (this.record.otherGuide[name] === done) return false;
    this.alter((flags) => (flags.otherGuide[name] = done));
    return true;
  }

  /** The server has sent the player's record anew: what it may have missed is put in again. */
  entered(): void {
    if (this.changedBy !== playerId()) this.changes = [];
    if (!this.changes.length) return;
    this.load();
    for (const change of this.changes) change(this.record);
    this.mirror();
    this.send();
  }

  private alter(change: Change): void {
    if (this.changedBy !== playerId()) this.changes = [];
    this.changedBy = playerId();
    director.clock.cancel(this.transit);
    this.changes.push(change);
    change(this.record);
    this.mirror();
  }

  private mirror(): void {
    (change('clientData').clientData ??= { data: '' }).data = JSON.stringify(this.record);
  }
}
