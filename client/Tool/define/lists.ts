/** Characters by character; `laster` marks a node as made for a character. */
export type WordTrie = Map<string, WordTrie | true>;

export const arrayRemoveDuplicates = <T>(list: readonly T[]): T[] => [...new Set(list)];

/** Takes the first such element out of the list itself. */
export function arrayRemove<T>(list: T[] = [], value?: T | null): T[] | undefined {
  if (value === undefined || value === null) {
    console.warn('arrayRemove: no value given');
    return undefined;
  }
  const at = list.indexOf(value);
  if (at >= 0) list.splice(at, 1);
  return list;
}

/** The values that occur exactly once in both lists together. */
export function getArrDifference<T>(a: readonly T[], b: readonly T[]): T[] {
  const all = [...a, ...b];
  return all.filter((value) => all.indexOf(value) === all.lastIndexOf(value));
}

export const getArrIntersection = <T>(a: readonly T[], b: readonly T[]): T[] =>
  b.flatMap((value) => a.filter((other) => other === value));

/** A tree of characters in which words with a common beginning share their nodes. */
export function buildWordTrie(words: readonly string[]): WordTrie {
  const root: WordTrie = new Map();
  for (const word of words) {
    let at = root;
    for (const character of word) {
      let next = at.get(character) as WordTrie | undefined;
      if (!next) {
        next = new Map([['laster', true]]);
        at.set(character, next);
      }
      at = next;
    }
  }
  return root;
}
