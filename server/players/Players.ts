import { randomInt } from 'node:crypto';
import { mkdirSync, readdirSync, readFileSync, renameSync } from 'node:fs';
import { join } from 'node:path';
import type { PlayerState } from './PlayerState';
import { storeText } from './storeText';

/** The players, each in a file of its own. */
export class Players {
  private readonly byId = new Map<number, { state: PlayerState; text: string }>();

  constructor(
    private readonly folder: string,
    log: (line: string) => void,
  ) {
    mkdirSync(folder, { recursive: true });
    for (const file of readdirSync(folder).filter((name) => /^\d+\.json$/.test(name))) {
      const path = join(folder, file);
      const text = readFileSync(path, 'utf8');
      try {
        const state = parsePlayer(text);
        this.byId.set(state.id, { state, text });
      } catch (error) {
        const aside = `${path}.damaged-${Date.now()}`;
        renameSync(path, aside);
        log(`A player's file is damaged and was set aside as ${aside}: ${(error as Error).message}`);
      }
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

  /** An id that no player has. */
  newId(): number {
    for (;;) {
      const id = randomInt(1e8, 1e9);
      if (!this.byId.has(id)) return id;
    }
  }

  /** Once this returns, nothing of it can be lost. */
  save(state: PlayerState): void {
    const text = JSON.stringify(state);
    if (text !== this.byId.get(state.id)?.text) storeText(join(this.folder, `${state.id}.json`), text);
    this.byId.set(state.id, { state, text });
  }
}

function parsePlayer(text: string): PlayerState {
  const state = JSON.parse(text) as PlayerState;
  if (state?.version !== 1) throw new Error('it is of another version');
  const isWhole =
    Number.isSafeInteger(state.id) && state.items && state.signIn && Array.isArray(state.equips);
  if (!isWhole) throw new Error('it lacks parts');
  return state;
}
