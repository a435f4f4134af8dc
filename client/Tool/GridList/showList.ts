import type { viewListView } from './viewListView';

/** Shows so many entries, and those in view anew. A list that has yet to start does so by itself. */
export function showList(list: viewListView, count: number): void {
  if (list.hint) list.hint.active = !count;
  list.totalCount = count;
  list.lastContentY = undefined;
  list.init();
}
