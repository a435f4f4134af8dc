import { director, type Node, type Point, vec } from 'engine';
import type { BulletRow } from 'client/Script/data/battle/rows';
import CommonRes from 'client/Script/data/CommonRes';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from './battleScreen';
import { fitTo, toSpace, worldPlace } from './places';

/** The part of a hit effect that turns and grows at random. */
const spark = 'hit_normal';

const goal = vec();

/** What is seen and heard of a hit, at a place of the world or where the bullet is. */
export function showImpact(
  bullet: Node,
  { effect: name, hitSound }: BulletRow,
  isEnemy: boolean,
  place: Required<Point> | null,
): void {
  const screen = battleScreen();
  const layer = isEnemy ? screen?.effectTop : screen?.effect;
  if (!layer) return;
  const at = toSpace(layer, place ?? worldPlace(bullet, goal));
  const effect = ResUtil.playEffectInNode(name!, layer, true, at);
  if (effect) {
    for (const child of effect.children) if (child.name === spark) scatter(child);
    effect.angle = bullet.angle - 90;
  }
  if (hitSound) AudiosMgr.play(hitSound);
}

/** A blast reaches somebody. */
export function showStruck(target: Node): void {
  const layer = battleScreen()?.effect;
  if (layer)
    ResUtil.playEffect(CommonRes.res.blast_hit.path, layer, true, toSpace(layer, worldPlace(target, goal)));
}

/** Sparks where a shot meets what can't be hurt. It flies on. */
export const showGlance = (bullet: Node): void =>
  void ResUtil.playEffectOver(CommonRes.res.shot_glances.path, battleScreen()?.effect, bullet);

/** Plays an effect where a node is, and as large. */
export const showOver = (name: string, node: Node, addComponent = true): Node | null =>
  fitTo(ResUtil.playEffectOver(name, battleScreen()?.effect, node, addComponent), node) ?? null;

function scatter(sparks: Node): void {
  sparks.scale = 1 + 0.4 * director.chance.next();
  sparks.angle = 360 * director.chance.next();
}
