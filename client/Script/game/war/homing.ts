/*
 * Steers a bullet in rounds: when its countdown runs out, a target is looked up if none is held,
 * and the flight turns towards it by a limited step. startHoming comes first, as it sets the step
 * and the interval. Places are worked out in two vectors that all bullets share, so they hold only
 * within one call.
 */
import { type Node, radians, vec } from 'engine';
import { getAngleToPoint } from 'client/Tool/define/geometry';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import type { Bullet, BulletSetup } from './Bullet';
import { worldPlace } from './places';
import { Player } from './Player';
import { nearestTarget } from './targets';

// A homing shot looks where its target is now and then, and turns a little towards it.

const own = vec();
const goal = vec();

export function startHoming(bullet: Bullet, { AutoFollow = 0, Maxlockdt = 0 }: BulletSetup): void {
  bullet.isAutoFollow = true;
  bullet.turnStep = AutoFollow;
  bullet.Maxlockdt = Maxlockdt;
  if (Maxlockdt <= 0) console.warn('Maxlockdt == 0 buleltID =', bullet.bulletID);
  bullet.scheduleOnce(bullet.lockFirst);
}

export function updateHoming(bullet: Bullet, dt: number): void {
  // With an interval of 0, each update that takes time aims anew.
  if ((bullet.lockdt -= dt) < 0) lockOn(bullet);
}

export function lockOn(bullet: Bullet): void {
  bullet.lockdt = bullet.Maxlockdt;
  // A held target is kept even if another comes nearer. turnToTarget lets go of one that is gone,
  // and the shot flies straight until the next round.
  bullet.lockEnemy ??= findTarget(bullet);
  turnToTarget(bullet);
}

/** The player for an enemy's bullet, the nearest enemy for the player's. */
export function findTarget({ node, group }: Bullet): Node | null {
  if (group === GameMgr.Group_E_BULLET) return Player.inst?.valid ? Player.inst.node : null;
  if (group === GameMgr.Group_P_BULLET) return nearestTarget(worldPlace(node, own)).node;
  console.error('A bullet of no side', node.name);
  return null;
}

export function turnToTarget(bullet: Bullet): void {
  const { node, velocity, bulletSpeed } = bullet;
  if (!bullet.lockEnemy?.valid || !bullet.lockEnemy.parent) bullet.lockEnemy = null;
  if (!bullet.lockEnemy) return;
  const wanted = getAngleToPoint(worldPlace(node, own), worldPlace(bullet.lockEnemy, goal));
  const angle = turned(node.angle, wanted, bullet.turnStep);
  velocity.x = Math.cos(radians(angle)) * bulletSpeed;
  velocity.y = Math.sin(radians(angle)) * bulletSpeed;
  bullet.speedFactor = 1;
  bullet.speedFrameCount = 0;
  bullet.setAngle(angle);
}

/** From one angle towards another, by a step at most. */
function turned(now: number, wanted: number, step: number): number {
  let turn = wanted - now;
  // Takes the short way round: from 350 to 10 the difference of -340 becomes 20, and a step of 5
  // gives 355.
  if (turn > 180) turn -= 360;
  else if (turn < -180) turn += 360;
  if (Math.abs(turn) <= step) return wanted;
  return turn > 0 ? (now + step) % 360 : (now - step + 360) % 360;
}
