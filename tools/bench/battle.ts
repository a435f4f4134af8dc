/*
 * Times one step of a battle that is kept at a fixed load, and measures the memory such a step
 * takes. The battle is built once and shared by all steps: its guns are looked up in advance, and
 * its bullets are counted anew before each step to find how many shots are missing. Content must
 * be loaded before the battle is built, and the battle is left only after the memory is measured,
 * since that flies further steps.
 */
import { director, type Node } from 'engine';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import { Enemy } from 'client/Script/game/war/Enemy';
import { Gun } from 'client/Script/game/war/Gun';
import { Player } from 'client/Script/game/war/Player';
import { Fight } from '../../tests/battle/Fight';
import { loadContent } from '../../tests/battle/loadContent';
import { allocated, type Bench, type Figure } from './Bench';

const wanted = { enemies: 200, playerBullets: 1500, enemyBullets: 1000 };
const endless = 1e12;
/** A light plane that shoots now and then, and sways at its post. */
const enemy = { enemyID: 1001001, flyin: 'boss_4105_1', fly: 'boss_4105_1', level: 0, showtime: 0 };
const weapon = [
  'gun_location_equip_10091',
  '1009101;1009102;1009103;1009104;1009105;1009106;1009107',
] as const;

/** A battle whose clock stands still, with enemies in the upper half that never die. */
function stage(): { fight: Fight; fleet: Gun[]; wing: Gun[]; bullets: readonly Node[] } {
  const fight = new Fight({ level: 2 });
  const { screen, game } = fight;
  game.goGuide = true;
  for (let i = 0; i < wanted.enemies; i++) {
    // Twenty to a row: enemy 0 stands at (-437, -300), enemy 199 at (437, 420).
    const place = { posX: (i % 20) * 46 - 437, posY: Math.floor(i / 20) * 80 - 300 };
    screen.createEnemyPlane({ ...enemy, ...place }, screen.enemy, screen.blood);
  }
  for (const one of screen.enemy.getComponentsInChildren(Enemy)) one.hp = one.MaxHP = endless;
  const player = Player.inst!;
  screen.player.setPosition(0, -950);
  player.isInvincible = endless;
  const wing = player.addEmitter('wing', 0, ...weapon, 50)!.getComponentsInChildren(Gun);
  return { fight, wing, fleet: screen.enemy.getComponentsInChildren(Gun), bullets: screen.bullet.children };
}

/** Keeps as many bullets in the air as are wanted. */
function topUp({ fleet, wing, bullets }: ReturnType<typeof stage>): () => void {
  const group = collisionGroups.indexOf('p_bullet');
  let own = 0;
  for (const bullet of bullets) if (bullet.group === group) own++;
  // With 1,480 bullets of the player among 2,470, 20 of his and 10 of the enemies' are missing. A
  // surplus gives a negative number, and its loop does not run.
  const [more, moreEnemy] = [wanted.playerBullets - own, wanted.enemyBullets - (bullets.length - own)];
  return () => {
    const { chance } = director;
    for (let i = 0; i < more; i++) wing[i % wing.length].shootBullet(65 + 50 * chance.next());
    for (let i = 0; i < moreEnemy; i++) fleet[i % fleet.length].shootBullet(210 + 120 * chance.next());
  };
}

export const bench: Bench = async () => {
  await loadContent();
  const battle = stage();
  const step = () => {
    // Counting comes before the clock starts, so only the shots and the step are timed.
    const fire = topUp(battle);
    const start = performance.now();
    fire();
    battle.fight.step();
    return performance.now() - start;
  };
  // Guns find their bullets when they fire for the first time.
  battle.fight.play(2);
  for (let i = 0; i < 900; i++) step();
  const times = Array.from({ length: 1200 }, step).sort((a, b) => a - b);
  // Of 1,200 sorted times, 0.5 picks index 600 and 0.99 index 1188, with 11 above it. A part of 1
  // would be past the end.
  const share = (part: number) => times[Math.floor(times.length * part)];
  const what = `${wanted.enemies} enemies, ${wanted.playerBullets + wanted.enemyBullets} bullets`;
  const figures: Figure[] = [
    { what: `${what}: one step, median`, value: share(0.5), unit: 'ms', limit: 5 },
    { what: `${what}: one step, 99 of 100`, value: share(0.99), unit: 'ms', limit: 10 },
    { what: `${what}: memory a step`, value: allocated(300, step), unit: 'kB', limit: 20 },
  ];
  battle.fight.game.outGame();
  battle.fight.leave();
  return figures;
};
