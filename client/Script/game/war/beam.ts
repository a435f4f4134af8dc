import { type Node, vec } from 'engine';
import { Trigger } from 'client/Tool/collision/Object';
import type { Bullet, Victim } from './Bullet';
import { placeIn, worldPlace } from './places';
import { Player } from './Player';
import { isInvincible, targetOn } from './targets';
import { battle } from './Battle';

// A beam stays on its gun's muzzle and turns with the plane. It burns all that it touches, or stops at the nearest.

/** Updates without a target after which a beam grows back. */
const emptyUpdates = 10;

const own = vec();
const goal = vec();

export function startBeam(bullet: Bullet): void {
  bullet.node.width = bullet.maxLaserLength;
  setBeamLength(bullet, bullet.maxLaserLength);
}

export function updateBeam(bullet: Bullet): void {
  holdToGun(bullet);
  if (!bullet.tagertS?.valid) bullet.tagertS = null;
  if (bullet.tagertS) burn(bullet, bullet.tagertS);
  else reachOut(bullet);
}

/** Changes how long the beam looks. What it can touch always has the full length. */
function setBeamLength(bullet: Bullet, length: number): void {
  const visible = bullet.node.children[0];
  if (visible) visible.width = length;
}

function holdToGun(bullet: Bullet): void {
  const { node, followPoint, gunFun } = bullet;
  const ridesOnMuzzle = !bullet.isOwnBeam && followPoint?.valid && node.parent;
  bullet.setPosition(ridesOnMuzzle ? placeIn(node.parent!, followPoint, own) : bullet.getPosition());
  const plane = gunFun?.valid ? gunFun.plane : null;
  if (!bullet.isAutoFollow && plane?.valid) bullet.setAngle(bullet.myAngle + plane.node.angle);
}

/** Cuts the beam at its target and hurts it. The contacts of the next frame choose anew. */
function burn(bullet: Bullet, node: Node): void {
  worldPlace(bullet.node, own);
  setBeamLength(bullet, Math.sqrt(squareTo(node)));
  const target = targetOn(node);
  if (target && isInvincible(target)) return;
  if (bullet.power !== 0 && bullet.hitTime <= 0) {
    bullet.startInterval();
    if (target) target.reduceHealth(bullet.power);
    else if (node.getComponent(Player)) battle.player?.reduceHealth(bullet.power);
  }
  bullet.tagertS = null;
}

function reachOut(bullet: Bullet): void {
  if (++bullet.noTargetFrames > emptyUpdates) {
    setBeamLength(bullet, bullet.maxLaserLength);
    bullet.noTargetFrames = 0;
  }
  bullet.updateOpenHit();
}

/** A contact, new or lasting. */
export function touchWithBeam(bullet: Bullet, node: Node, victim: Victim | null, state: Trigger): void {
  if (bullet.penetrateType === -1) {
    if (state === Trigger.enter || bullet.openHit) bullet.hurt(victim, bullet.continuousDamageInterval > 0);
  } else if (bullet.penetrateType > 0) {
    if (victim instanceof Player) {
      if (!bullet.tagertS && victim.valid) bullet.tagertS = victim.node;
    } else if (victim && victim.invincibleTime <= 0 && isNearer(bullet, node)) {
      bullet.tagertS = node;
    }
    if (state === Trigger.enter) bullet.useUp();
  }
}

function isNearer({ node: from, tagertS }: Bullet, node: Node): boolean {
  if (!tagertS?.valid) return true;
  worldPlace(from, own);
  return squareTo(node) < squareTo(tagertS);
}

/** The square of the distance from `own`. */
function squareTo(node: Node): number {
  worldPlace(node, goal);
  const x = goal.x - own.x;
  const y = goal.y - own.y;
  return x * x + y * y + goal.z * goal.z;
}
