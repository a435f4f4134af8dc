/** Random choices from a source of numbers from 0 up to, but not including, 1. */
export function chancesFrom(roll: () => number) {
  /** A whole number from min to max, both included. */
  const randomInt = (min: number, max: number): number => Math.floor(roll() * (max - min + 1)) + min;

  /**
   * A whole number between the two bounds, both included; without a second bound, from 0. With a list that the
   * caller keeps, each number comes once before any comes again.
   */
  function randomNumber(min: number, max?: number, drawn?: number[]): number {
    const low = Math.min(min, max ?? 0);
    const high = Math.max(min, max ?? 0);
    if (!drawn) return randomInt(low, high);

    // The list holds the offsets drawn so far, in ascending order.
    const count = high - low + 1;
    if (drawn.length >= count) drawn.length = 0;
    let offset = randomInt(0, count - 1 - drawn.length);
    let at = 0;
    while (at < drawn.length && drawn[at] <= offset) {
      offset++;
      at++;
    }
    drawn.splice(at, 0, offset);
    return low + offset;
  }

  /** True with a chance of 1 in n. */
  const oneIn = (n: number): boolean => roll() * n < 1;

  /** A position, chosen with the chance of its whole-number weight; nothing for an empty list. */
  function randomWeightIndex(weights: readonly number[]): number | undefined {
    const total = weights.reduce((sum, weight) => sum + weight, 0);
    const target = Math.ceil(roll() * total);
    let sum = 0;
    for (const [i, weight] of weights.entries()) {
      sum += weight;
      if (sum >= target) return i;
    }
    return undefined;
  }

  const arrayRandomOne = <T>(list: readonly T[]): T | undefined => list[Math.floor(roll() * list.length)];

  /** Picks n elements at random; a list that isn't longer comes back itself. */
  function arrayRandomSome<T>(list: T[], n = 1): T[] {
    if (list.length <= n) return list;
    const copy = [...list];
    const rest = copy.length - n;
    for (let i = copy.length - 1; i >= rest; i--) swap(copy, i, Math.floor((i + 1) * roll()));
    return copy.slice(rest);
  }

  /** A shuffled copy, or its first n elements. */
  function shuffleArray<T>(list: readonly T[], n?: number): T[] {
    const copy = [...list];
    for (let i = 0; i < copy.length; i++) swap(copy, i, randomInt(0, i));
    return n ? copy.slice(0, n) : copy;
  }

  return { randomInt, randomNumber, oneIn, randomWeightIndex, arrayRandomOne, arrayRandomSome, shuffleArray };
}

function swap<T>(list: T[], i: number, j: number): void {
  [list[i], list[j]] = [list[j], list[i]];
}
