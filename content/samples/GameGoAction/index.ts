/*
 * Builds a plain 100 by 100 sprite whose trigger sphere of radius 50 reaches just to its edges,
 * and exports it as a bundle.
 */
import { part, plain, prefab, sprite } from 'engine';
import { CollisionObject } from 'client/Tool/collision/Object';
import { ShapeType } from 'client/Tool/collision/Shape';
import { listed, prefabBundle } from 'content/families';

const goAction = prefab('GoAction', () =>
  sprite('GoAction', {
    ...{ picture: plain, width: 100, height: 100 },
    with: [part(CollisionObject, { type: ShapeType.Sphere, radius: 50, trigger: true })],
  }),
);

export const bundle = prefabBundle({ '': listed(goAction) });
