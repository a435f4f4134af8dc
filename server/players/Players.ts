import { randomInt } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { fits } from './fits';
import type { PlayerState } from './PlayerState';
import { storeText } from './storeText';

/** The players, each in a file of its own. */
export class Players {
  private readonly byId = new Map<number, { state: PlayerState; text: string }>();
  /** What players are known by whose files another version of the game has written: secrets and phone numbers. */
  private readonly elsewhere = new Set<string>();

  constructor(
    private readonly folder: string,
    private readonly log: (line: string) => void,
  ) {
    mkdirSync(folder, { recursive: true });
    for (const file of readdirSync(folder)) if (/^\d+\.json$/.test(file)) this.read(join(folder, file));
  }

  private read(path: string): void {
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
    if (fits(state)) this.byId.set(state.id, { state, text });
    else {
      const { touristId, openId, account } = state;
      for (const name of [touristId, openId, account?.number]) if (name) this.elsewhere.add(name);
      this.log(`A player's file is of another version of the game and stays as it is: ${path}`);
    }
  }

  /** Not to be changed: `save` takes a changed copy. */
  get all(): PlayerState[] {
    return [...this.byId.values()].map(({ state }) => state);
  }

  get(id: number): PlayerState | undefined {
    return this.byId.get(id)?.state;
  }

  find(isMeant: (state: PlayerState) => boolean): PlayerState | undefined {
    return this.all.find(isMeant);
  }

  /** Whether somebody plays here, but with another version of the game. */
  isElsewhere(name: string): boolean {
    return this.elsewhere.has(name);
  }

  private pathOf(id: number): string {
    return join(this.folder, `${id}.json`);
  }

  /** An id that no player has. */
  newId(): number {
    for (;;) {
      const id = randomInt(1e8, 1e9);
      if (!existsSync(this.pathOf(id))) return id;
    }
  }

  /** Once this returns, nothing of it can be lost. */
  save(state: PlayerState): void {
    const text = JSON.stringify(state);
    if (text !== this.byId.get(state.id)?.text) storeText(this.pathOf(state.id), text);
    this.byId.set(state.id, { state, text });
  }

  /** Deletes a player, with files that were set aside. */
  delete(id: number): void {
    this.byId.delete(id);
    for (const file of readdirSync(this.folder))
      if (file.startsWith(`${id}.json`)) rmSync(join(this.folder, file));
  }
}
