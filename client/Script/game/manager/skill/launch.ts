/*
 * Fires single projectiles for a volley. `launch` finds the prefab, takes a bullet made from it,
 * puts it in the battle's bullet layer, and then sets its power, place, angle, velocity and
 * lifetime. Without a layer or a prefab nothing is fired.
 */
import type { Point } from 'engine';
import { getDirection } from 'client/Tool/define/geometry';
import { prefabOf } from 'client/Script/game/util/prefabOf';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { Bullet_Skill } from 'client/Script/game/war/bullet_skill';
import type { Volley } from './Volley';

/** Units a second. */
const speed = 1000;
/** Seconds. */
const life = 15;
/**
 * Used when the skill's row has no radius; a radius of 0 is kept.
 */
const usualRadius = 100;

function findPrefab(volley: Volley): boolean {
  const res = volley.skillInfo?.res;
  // Once found, the prefab stays on the volley for later shots, while a failed search is repeated
  // at the next one.
  volley.bulletPrefab ??= res ? prefabOf(res) : null;
  if (!volley.bulletPrefab) console.warn('[openFire]:fail no bulletPrefab', volley.skillID, res);
  return volley.bulletPrefab !== null;
}

/** Sends one projectile on its way. Where it starts depends on its size. */
export function launch(
  volley: Volley,
  angle: number,
  startOf: (width: number, height: number) => Point,
): void {
  const layer = battleScreen()?.bullet;
  const bullet = layer && findPrefab(volley) ? Bullet_Skill.get(volley.bulletPrefab) : null;
  if (!bullet) return;
  bullet.insert(layer);
  bullet.init();
  if (!volley.power) console.warn('not find power ', volley.skillID);
  bullet.setBulletID(volley.power, volley.skillInfo?.radius ?? usualRadius);
  // The start can be worked out only now, because it depends on the size of this bullet's node.
  bullet.setPosition(startOf(bullet.node.width, bullet.node.height));
  bullet.setAngle(angle);
  bullet.velocity = getDirection(angle, speed);
  bullet.lifeTime = life;
}
