import { chancesFrom } from 'client/Tool/define/chances';

/** Numbers from 0 up to, but not including, 1; the same seed gives the same ones. */
function seeded(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
}

export const makeChance = (seed?: number) => chancesFrom(seed === undefined ? Math.random : seeded(seed));

export type Chances = ReturnType<typeof makeChance>;
