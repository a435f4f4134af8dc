/*
 * Sets off blasts in the current battle. `boom` finds the point where a node stands, has
 * `placeBlast` put the damaging shape there, and plays the effect at that same point. Without a
 * battle screen nothing is placed, and a node that is gone ends `boom` at once.
 */
import { type Node, part, type Point, node as makeNode } from 'engine';
import { ShapeType } from 'client/Tool/collision/Shape';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import CommonRes from 'client/Script/data/CommonRes';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { SkillBoom } from 'client/Script/game/war/SkillBoom';

export const usualBlast = CommonRes.res.plane_die_effect.path;
/** For which blast effects are drawn. */
const drawnRadius = 100;

/** Hurts all enemies around a node, and shows it. */
export function boom(
  damage: number,
  radius: number,
  at: Node | undefined,
  effect: string,
  scale: number,
): void {
  const battle = battleScreen();
  if (!at?.valid || !battle) return;
  // The point is in the enemy layer's coordinates but is used in the effect and bullet layers too,
  // so the three have to line up.
  const place = battle.enemy.toLocal(at.worldPosition);
  placeBlast(radius, place, damage);
  const shown = effect && ResUtil.playEffect(effect, battle.effect, true, place);
  // A scale of 0 means one that fits the radius: 250 / 100 draws the effect at 2.5.
  if (shown) shown.scale = scale || radius / drawnRadius;
}

export function placeBlast(radius: number, { x, y }: Point, power: number): void {
  const layer = battleScreen()?.bullet;
  if (!layer) {
    console.warn('There is no battle for a blast');
    return;
  }
  const blast = part(SkillBoom, { trigger: true, type: ShapeType.Sphere, radius, power });
  // A blast meets what the player's shots meet.
  makeNode('SkillBoom', { x, y, group: collisionGroups.indexOf('p_bullet'), with: [blast] });
  blast.startBoom(layer);
}
