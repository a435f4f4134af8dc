import { node, part, prefab, Skeleton } from 'engine';
import { ShapeType } from 'client/Tool/collision/Shape';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import GameExcel from 'client/Script/data/GameExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { detector } from 'client/Script/game/war/detector';
import { Player } from 'client/Script/game/war/Player';
import { type Family, listed } from 'content/families';

/** What can be hit: far less than what shows. */
const cockpit = 15;

/** The player's plane without its model, which comes with the plane that is flown. */
const plane = prefab('Player', () => {
  const skeleton = part(Skeleton);
  const magnet = part(detector, {
    trigger: true,
    type: ShapeType.Sphere,
    radius: GameExcel.main.goldAbsorbRadius,
  });
  const player = part(Player, { trigger: true, type: ShapeType.Sphere, radius: cockpit, skeleton });
  return node(
    'Player',
    { width: 150, height: 180, group: collisionGroups.indexOf('player'), with: [player] },
    [node('model', { zIndex: 1, with: [skeleton] }), node('detector', { with: [magnet] })],
  );
});

/** A beginner's model comes with it, to be there in the first battle's first frame. Others have shown in the hall. */
export const playerPlane: Family = {
  ...listed(plane),
  more() {
    const starter = Object.values(PlayerPlaneExcel.plane).find((row) => row!.defaultPlane)!;
    return [`GameSpine/${starter.model}/plane`];
  },
};
