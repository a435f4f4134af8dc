import { type Component, register } from 'engine';
import { RecyclingList } from './RecyclingList';

type Cell = Component & { remove(): void };

/**
 * A recycling grid. Its cells carry a component named like their node, which gives them back in `remove`. No screen
 * has one yet.
 */
export class GridListView extends RecyclingList {
  override onLoad(): void {
    this.build();
  }

  clear(): void {
    for (const cell of this.items) if (cell.valid) cell.getComponent<Cell>(cell.name)?.remove();
    if (this.content?.valid) this.content.clearChildren();
    this.items = [];
  }
}

register('GridListView', GridListView);
