import { viewListView } from 'client/Tool/GridList/viewListView';
import type { Node } from 'engine';
import { caption } from './text';

/** A list that says in its middle what will come there, while it is empty. */
export function withHint(key: string, list: Node): Node {
  const hint = caption('lbl_hint', { key, size: 34, wrap: 640, active: false });
  list.getComponent(viewListView)!.hint = list.add(hint);
  return list;
}
