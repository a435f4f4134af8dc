import type { viewListView } from './viewListView';

/** Shows so many entries, and those in view anew. */
export function showList(list: viewListView, count: number): void {
  list.totalCount = count;
  list.lastContentY = undefined;
  list.init();
}
