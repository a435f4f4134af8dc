import type { viewListView } from 'client/Tool/GridList/viewListView';

/** Shows so many entries anew. A list that has yet to start does so by itself. */
export function fillList(list: viewListView | null, count: number): void {
  if (!list) return;
  list.totalCount = count;
  list.lastContentY = undefined;
  list.init();
}
