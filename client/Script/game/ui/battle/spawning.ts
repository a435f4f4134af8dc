/*
 * Builds an enemy from a level's row: takes its plane from the pool, gives it a new holder in the
 * layer, and hands holder, health bar and settings to the enemy's own component. Ordinary planes
 * get their clips here and start to fly in at once, while a boss is given its Animation to work
 * with. Whatever can't be built is logged and goes through skip, which keeps the level's count
 * going.
 */
import { Animation, Node, screen } from 'engine';
import type { SpawnRow } from 'client/Script/data/battle/rows';
import BossExcel from 'client/Script/data/BossExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { abBundleNameEnum } from 'client/Script/game/type/Enum';
import { prefabOf } from 'client/Script/game/util/prefabOf';
import { battle } from 'client/Script/game/war/Battle';
import { addBloodbar } from 'client/Script/game/war/Bloodbar';
import type { Enemy } from 'client/Script/game/war/Enemy';
import type { EnemyBoss } from 'client/Script/game/war/EnemyBoss';

// Turns the rows of a level into enemies.

const flyin = 'flyin';
const loop = 'fly_loop';
/** Ground units come in with the ground, just above the screen. */
const groundY = 853;

const clipOf = (name: string | undefined) =>
  name ? ResMgr.ins.getAsset(abBundleNameEnum.EnemyAnimation, name, 'clip') : null;

/** An enemy that can't be made counts as done: the level's end doesn't wait for it. */
function skip(isRandomBirth: boolean): void {
  // Random births are left out of this check.
  if (!isRandomBirth) battle.checkGame();
}

/** Puts a plane into a holder of its own, nose down and out of sight: there its way in begins. */
function place(plane: Node, layer: Node, x = 0, y = 0): Node {
  const holder = new Node(plane.name);
  holder.setPosition(x, y);
  layer.add(holder);
  plane.angle = 180;
  // Measured from the holder: with a screen 1280 high and a plane of 100, it starts at 740.
  plane.setPosition(0, screen.height / 2 + plane.height);
  return holder;
}

/**
 * A plane from the pool may bring an Animation from its last use, so that one is stopped and
 * enabled again instead of adding a second.
 */
function animationOf(node: Node): Animation {
  const animation = node.getComponent(Animation) ?? node.addComponent(Animation);
  animation.stop();
  animation.enabled = true;
  return animation;
}

export function createEnemyPlane(row: SpawnRow, layer: Node, bars: Node, isRandomBirth = false): void {
  const { enemyID, fly } = row;
  const info = PlaneExcel.plane[enemyID] ?? BossExcel.boss[enemyID];
  const path = `plane/${info?.res}`;
  const clip = clipOf(row.flyin);
  if (!clip) console.warn('An enemy has no way in', row.flyin, enemyID);
  // Without a clip for the way in, nothing is taken from the pool.
  const plane = clip && PoolMgr.get(prefabOf(path));
  const enemy = plane && (plane.getComponent<Enemy>('Enemy') ?? plane.getComponent<Enemy>('enemyLand'));
  if (!info || !plane || !enemy) {
    // A missing clip has been reported above, so this message is kept for a missing row, prefab or
    // component.
    if (clip) console.error(`There is no enemy ${path}`);
    return skip(isRandomBirth);
  }

  const isLand = PlaneExcel.plane[enemyID]?.layerType === 1;
  // Ground units ignore the row's posY: one that is 100 high gets its holder at 853 + 100 = 953.
  const holder = place(plane, layer, row.posX, isLand ? groundY + plane.height : row.posY);
  holder.zIndex = PlaneExcel.plane[enemyID]?.isBoss === 1 ? 0 : 1;
  enemy.moveMode = '';
  const animation = animationOf(plane);
  const bar = info.hideBloodBar ? null : addBloodbar(plane, bars);

  const play = (name: string, speed = 1) => {
    const state = animation.play(name);
    if (state) state.speed = speed;
  };
  animation.addClip(clip, flyin);
  const loopClip = fly ? clipOf(fly) : null;
  if (loopClip) animation.addClip(loopClip, loop);
  else if (fly) console.error('[flyin]: fail', fly);
  // A plane from the pool may still have the listener of its last life.
  plane.off('finished');
  // Set before the way in is played, so its end can't be missed. With a fly clip named, the loop
  // follows; without one, the enemy is removed through death(false).
  plane.once('finished', () => (fly ? play(loop, row.flySpeed) : enemy.death(false)));
  play(flyin, row.flyinSpeed);

  // Here an invincibleDescr of 0 also becomes 1, whereas createBoss fills in only an undefined
  // one.
  enemy.initEnemy(enemyID, holder, bar, row.invincibleDescr || 1, row.invincible, isRandomBirth);
  if (row.isInvincibleEffect) enemy.setInvincibleEffect();
  enemy.insert(holder);
}

export function createBoss(row: SpawnRow, layer: Node, bars: Node, isRandomBirth = false): void {
  const { enemyID } = row;
  const info = BossExcel.boss[enemyID];
  if (!info) {
    console.error('There is no boss', enemyID);
    return skip(isRandomBirth);
  }
  const path = `plane/${info.res}`;
  const node = PoolMgr.get(prefabOf(path));
  const boss = node?.getComponent<EnemyBoss>('EnemyBoss');
  if (!node || !boss) {
    console.warn(`There is no boss ${path}`);
    return skip(isRandomBirth);
  }
  const holder = place(node, layer, row.posX, row.posY);
  // place only positions the plane and leaves it outside the holder, so it has to be added here.
  holder.add(node);
  const bar = info.hideBloodBar ? null : addBloodbar(node, bars);
  const { invincibleDescr = 1, invincible = 0 } = row;
  boss.initBoss(enemyID, holder, bar, invincibleDescr, invincible, animationOf(node), isRandomBirth);
}
