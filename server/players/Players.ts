import { randomInt } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { fits, sortOut } from './fits';
import { makeLeaderboards } from './Leaderboard';
import type { PlayerState } from './PlayerState';
import { storeText } from './storeText';

interface Kept {
  state: PlayerState;
  text: string;
  /** Of the file; 0 while there is none. */
  time: number;
}

const timeOf = (path: string) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** What a player is known by: secrets and a phone number. */
const namesOf = ({ touristId, openId, account }: PlayerState): string[] =>
  [touristId, openId, account?.number ?? ''].filter(Boolean);

/** The players, each in a file of its own. */
export class Players {
  readonly leaderboards = makeLeaderboards();
  private readonly byId = new Map<number, Kept>();
  /** What players are known by whose files another version of the game has written. */
  private readonly elsewhere = new Map<number, string[]>();
  /** The folder's time when all that is in it was known. */
  private knownTime = 0;

  constructor(
    private readonly folder: string,
    private readonly log: (line: string) => void,
  ) {
    mkdirSync(folder, { recursive: true });
    this.readNew();
  }

  private readNew(): void {
    const time = timeOf(this.folder);
    if (time === this.knownTime) return;
    this.knownTime = time;
    for (const file of readdirSync(this.folder)) {
      const id = Number(/^(\d+)\.json$/.exec(file)?.[1]);
      if (id && !this.byId.has(id) && !this.elsewhere.has(id)) this.read(id);
    }
  }

  private read(id: number): void {
    const path = this.pathOf(id);
    const time = timeOf(path);
    if (!time) return;
    const text = readFileSync(path, 'utf8');
    let state: PlayerState;
    try {
      state = Object(JSON.parse(text)) as PlayerState;
    } catch (error) {
      const aside = `${path}.damaged-${Date.now()}`;
      renameSync(path, aside);
      return this.log(
        `A player's file is damaged and was set aside as ${aside}: ${(error as Error).message}`,
      );
    }
    if (fits(state)) return this.keep({ state: sortOut(state), text, time });
    this.elsewhere.set(id, namesOf(state));
    this.log(`A player's file is of another version of the game and stays as it is: ${path}`);
  }

  private keep(kept: Kept): void {
    const { id } = kept.state;
    for (const board of this.leaderboards.values()) board.follow(this.byId.get(id)?.state, kept.state);
    this.byId.set(id, kept);
  }

  private drop(id: number): void {
    for (const board of this.leaderboards.values()) board.follow(this.byId.get(id)?.state);
    this.byId.delete(id);
  }

  /** Not to be changed: `save` takes a changed copy. */
  get all(): PlayerState[] {
    return [...this.byId.values()].map(({ state }) => state);
  }

  /** As the folder has it: a server in another container may write there, too. */
  get(id: number): PlayerState | undefined {
    const known = this.byId.get(id);
    const time = timeOf(this.pathOf(id));
    if (known?.time && known.time !== time) {
      if (!time) {
        // While the whole folder is away, as with a drive that was unplugged, nobody is deleted: this fails.
        statSync(this.folder);
        // The file may come back, and the folder's time with it.
        this.knownTime = 0;
      }
      this.drop(id);
      this.read(id);
      // Damaged since: what was known still holds.
      if (time && !this.byId.has(id) && !this.elsewhere.has(id)) this.save(known.state);
      if (this.byId.get(id)?.text !== known.text)
        this.log(`A player's file was changed by somebody else: ${this.pathOf(id)}`);
    }
    return this.byId.get(id)?.state;
  }

  /** Who has come furthest, should there be several: folders that were put together may have one person twice. */
  find(isMeant: (state: PlayerState) => boolean): PlayerState | undefined {
    this.readNew();
    return this.all.filter(isMeant).sort((a, b) => b.level - a.level)[0];
  }

  /** Whether somebody plays here, but with another version of the game. */
  isElsewhere(name: string): boolean {
    return [...this.elsewhere.values()].some((names) => names.includes(name));
  }

  private pathOf(id: number): string {
    return join(this.folder, `${id}.json`);
  }

  /** An id that no player has. */
  newId(): number {
    for (;;) {
      const id = randomInt(1e8, 1e9);
      if (!this.byId.has(id) && !existsSync(this.pathOf(id))) return id;
    }
  }

  /** Takes in a player who has nothing to lose yet: stored with the first change, and gone with `release` until then. */
  add(state: PlayerState): void {
    this.keep({ state, text: JSON.stringify(state), time: 0 });
  }

  release(id: number): void {
    if (this.byId.get(id)?.time === 0) this.drop(id);
  }

  /** Once this returns, nothing of it can be lost. */
  save(state: PlayerState): void {
    const text = JSON.stringify(state);
    if (text === this.byId.get(state.id)?.text) return;
    const path = this.pathOf(state.id);
    const isAllKnown = timeOf(this.folder) === this.knownTime;
    storeText(path, text);
    if (isAllKnown) this.knownTime = timeOf(this.folder);
    this.keep({ state, text, time: timeOf(path) });
  }

  /** Deletes a player, with files that were set aside: those of an earlier player of the same person, too. */
  delete(state: PlayerState): void {
    const { id } = state;
    this.drop(id);
    for (const file of readdirSync(this.folder))
      if (file.startsWith(`${id}.json`)) rmSync(join(this.folder, file));
    this.deleteDamaged(namesOf(state));
  }

  /** Whether there were damaged files with one of these names. */
  deleteDamaged(names: string[]): boolean {
    const isTheirs = (path: string) => {
      const text = readFileSync(path, 'utf8');
      return names.some((name) => name && text.includes(`"${name}"`));
    };
    const damaged = readdirSync(this.folder).filter((file) => file.includes('.damaged-'));
    const theirs = damaged.map((file) => join(this.folder, file)).filter(isTheirs);
    for (const path of theirs) rmSync(path);
    return theirs.length > 0;
  }
}
