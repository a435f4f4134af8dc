/*
 * Puts the ball game together from two nodes: Canvas holds the manager that builds the field and
 * makes balls from the prefab, and the other node holds zzzBallGameMgr. The latter reaches the
 * field through zzzBoundaryManager.ins when it starts, so the Canvas must have loaded by then.
 */
import { Align, node, part, prefab, sprite } from 'engine';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import { ShapeType } from 'client/Tool/collision/Shape';
import { listed, prefabBundle } from 'content/families';
import { zzzBall } from './zzzBall';
import { zzzBallGameMgr } from './zzzBallGameMgr';
import { zzzBoundaryManager } from './zzzBoundaryManager';

const picture = (name: string) => `GameShader/${name}`;

const ball = prefab('zzzBall', () =>
  sprite('zzzBall', {
    picture: picture('bullet_normal_4_1001_1'),
    group: collisionGroups.indexOf('player'),
    with: [part(zzzBall, { type: ShapeType.Sphere, radius: 14 })],
  }),
);

/**
 * A function, so that each game made gets its own manager, while all share one ball prefab.
 */
const field = () =>
  part(zzzBoundaryManager, {
    ballPrefab: ball,
    boundarySpriteFrame: picture('zzzsc'),
    pointSpriteFrame: picture('zzzlight'),
  });

/** A game of its own: a ball, four walls and ten targets. */
const LittleBall = prefab('LittleBall', () =>
  node('LittleBall', {}, [
    node('Canvas', { with: [part(Align, { left: 0, right: 0, top: 0, bottom: 0 }), field()] }),
    node('New Node', { with: [new zzzBallGameMgr()] }),
  ]),
);

/** Nothing in the game loads this bundle: the gallery plays it. */
export const bundle = prefabBundle({ '': listed(ball, LittleBall) });
