import { type Node, part, scrollView } from 'engine';
import { viewListView } from 'client/Tool/GridList/viewListView';

// All heights count from the screen's upper edge down. A taller screen only makes the lists longer.

/** Where the lower part begins. */
export const lower = -995;
/** The panels lie so that their lists meet the lower part. */
export const equipY = lower + 690;
export const planeY = lower + 800;

/** A list that calls `operation` for each cell that it has to fill. */
export const list = (name: string, cell: string, operation: string): Node =>
  scrollView(name, {
    ...{ width: 920, height: 860 },
    with: [part(viewListView, { poolKey: cell, spaceX: 16, spaceY: 16, delegate: { operation } })],
  });
