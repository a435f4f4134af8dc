import { type Lookup, type Node, type Point, vec } from 'engine';
import type { Body } from 'client/Tool/collision/Body';
import { type CollisionObject, Trigger } from 'client/Tool/collision/Object';
import { battleScreen } from './battleScreen';
import { worldPlace } from './places';
import { groups } from './groups';

/** What the player shoots at: planes, ground units and parts of bosses. */
export interface Target extends CollisionObject {
  /** Its number in this battle: bullets keep by it whom they have hit. */
  planeCheckId: number;
  hp: number;
  invincibleType: number;
  /** Seconds left. */
  invincibleTime: number;
  reduceHealth(power: number, bulletIndex?: number | null, isContinuous?: boolean): void;
}

const kinds: readonly Lookup<Target>[] = ['Enemy', 'enemyLand', 'EnemyBossPart'];

/** The enemy that a node carries. */
export function targetOn(node: Node): Target | null {
  for (let i = 0; i < kinds.length; i++) {
    const target = node.getComponent(kinds[i]);
    if (target) return target;
  }
  return null;
}

/** Shots and blasts pass it. */
export const isInvincible = (target: Target): boolean =>
  target.invincibleType !== 0 && target.invincibleTime > 0;

/** The usual kind of invincibility spares it, and the plane that rams it, too. */
export const isRamProof = (target: Target): boolean => target.invincibleType === 1 && isInvincible(target);

export const isEnemyGroup = (group: number): boolean =>
  group === groups.enemySky || group === groups.enemyLand;

/** The enemy that something has just met, if it can be hurt. */
export function metTarget({ object, group }: Body, state: Trigger): Target | null {
  if (state !== Trigger.enter || !isEnemyGroup(group) || !object?.valid) return null;
  const target = targetOn(object.node);
  return target && !isInvincible(target) ? target : null;
}

const found = { node: null as Node | null, x: 0, y: 0, distance: Infinity };
const place = vec();
const parts: Target[] = [];

/** Equally near ones: the last one holds. */
function consider(node: Node, from: Point): void {
  worldPlace(node, place);
  const distance = (place.x - from.x) ** 2 + (place.y - from.y) ** 2;
  if (distance > found.distance) return;
  found.node = node;
  found.x = place.x;
  found.y = place.y;
  found.distance = distance;
}

/** Each plane hangs in a holder of its own. */
function considerLayer(layer: Node, kind: Lookup<Target>, from: Point): void {
  const holders = layer.children;
  for (let i = 0; i < holders.length; i++) {
    const node = holders[i].children[0];
    const target = node?.active ? node.getComponent(kind) : null;
    if (target && target.invincibleTime <= 0) consider(node, from);
  }
}

/** The nearest enemy that can be hurt, and where in the world it is. The answer is overwritten by the next one. */
export function nearestTarget(from: Point): Readonly<typeof found> {
  found.node = null;
  found.distance = Infinity;
  const screen = battleScreen();
  if (!screen) return found;
  considerLayer(screen.enemy, kinds[0], from);
  considerLayer(screen.enemyLand, kinds[1], from);
  parts.length = 0;
  for (const part of screen.enemy.getComponentsInChildren(kinds[2], parts)) {
    if (part.node.active && part.invincibleTime <= 0) consider(part.node, from);
  }
  parts.length = 0;
  return found;
}
