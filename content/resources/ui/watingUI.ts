/*
 * Builds a waiting layer that is pinned to all four edges and blocks input while its spinner
 * turns.
 */
import { Align, BlockInput, node, part, prefab } from 'engine';
import { watingUI } from 'client/Script/game/ui/watingUI';
import { spinner } from './spinner';

export const waitingPanel = prefab('watingUI', () =>
  node(
    'watingUI',
    { with: [part(Align, { left: 0, right: 0, top: 0, bottom: 0 }), new BlockInput(), new watingUI()] },
    [spinner('content')],
  ),
);
