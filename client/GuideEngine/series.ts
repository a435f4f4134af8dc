import type { Continuation } from 'client/Script/game/guide/GuideTask';

/** Does something with each item, one after another, and then goes on. */
export function eachSeries<T>(
  list: readonly T[],
  iterator: (item: T, next: Continuation) => void,
  done: Continuation,
): void {
  const [first, ...rest] = list;
  if (list.length) iterator(first, () => eachSeries(rest, iterator, done));
  else done();
}
