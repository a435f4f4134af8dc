import { type Node, node as makeNode, part, type Point } from 'engine';
import { ShapeType } from 'client/Tool/collision/Shape';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import CommonRes from 'client/Script/data/CommonRes';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from './battleScreen';
import { SkillBoom } from './SkillBoom';

const usualBlast = CommonRes.res.plane_die_effect.path;
/** For which blast effects are drawn. */
const drawnRadius = 100;

/** Hurts the enemies around a node, and shows it. Without a scale, the effect is as large as the blast. */
export function blast(damage: number, radius: number, node?: Node, effectName = usualBlast, scale = 0): void {
  const screen = battleScreen();
  if (!node?.valid || !screen) return;
  const place = screen.enemy.toLocal(node.worldPosition);
  placeBlast(radius, place, damage);
  const shown = effectName && ResUtil.playEffect(effectName, screen.effect, true, place);
  if (shown) shown.scale = scale || radius / drawnRadius;
}

/** A blast that nobody sees. */
export function placeBlast(radius: number, { x, y }: Point, power: number): void {
  const layer = battleScreen()?.bullet;
  if (!layer) {
    console.warn('There is no battle for a blast');
    return;
  }
  const body = part(SkillBoom, { trigger: true, type: ShapeType.Sphere, radius, power });
  // It meets what the player's shots meet.
  makeNode('SkillBoom', { x, y, group: collisionGroups.indexOf('p_bullet'), with: [body] });
  body.startBoom(layer);
}
