import { bundles, Component, director, Node, node, part, register } from 'engine';
import { cCollider } from 'client/Tool/collision/Collider';
import { CollisionObject } from 'client/Tool/collision/Object';
import { ShapeType } from 'client/Tool/collision/Shape';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import { BuffMgr } from 'client/Script/game/manager/BuffMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { GamesEnum } from 'client/Script/game/type/Enum';
import { emitterShoot } from 'client/Script/game/war/emitterShoot';
import { Gun } from 'client/Script/game/war/Gun';
import { allocated, type Bench, type Figure } from './Bench';

const wanted = { enemies: 200, playerBullets: 1500, enemyBullets: 1000 };
const layers = [
  ...['bg', 'goods', 'bullet', 'player', 'effect', 'effectTop', 'warn', 'enemy', 'enemyLand', 'blood'],
];
const [playerGun, enemyGun] = [1001101, 200100101];
const frame = 1 / 60;

/** The battle screen, as far as battle objects need it. */
class BattleScreen extends Component {
  static ins: BattleScreen | null = null;

  override onLoad(): void {
    BattleScreen.ins = this;
    for (const name of layers) {
      Object.assign(this, { [name]: this.node.add(node(name, { width: 960, height: 2085 })) });
    }
  }

  override update(dt: number): void {
    cCollider.inst.update(dt);
    BuffMgr.ins.updateBuff(dt);
  }
}
register('GameUI', BattleScreen);

/** Sways about its place and stands every hit. */
class Drone extends CollisionObject {
  planeCheckId = 0;
  hp = 1e9;
  invincibleType = 0;
  invincibleTime = 0;
  private time = 0;

  reduceHealth(power: number): void {
    this.hp -= power;
  }

  override update(dt: number): void {
    this.time += dt;
    this.node.setPosition(60 * Math.sin(this.time + this.planeCheckId), 30 * Math.cos(this.time));
  }
}
register('Enemy', Drone);

/** A plane with a gun, in a holder as enemies have it. */
function armed(group: string, id: number, gunID: number, place: Partial<Node>): { holder: Node; gun: Gun } {
  const owner = part(Drone, { planeCheckId: id, type: ShapeType.Sphere, radius: 26 });
  const [point, shooter] = [node('point'), part(emitterShoot)];
  const gun = part(Gun, { point });
  const emitter = node('emitter', { with: [shooter] }, [node('gun', { with: [gun] }, [point])]);
  const angle = group === 'player' ? 0 : 180;
  const plane = node('plane', { angle, group: collisionGroups.indexOf(group as 'player'), with: [owner] }, [
    emitter,
  ]);
  gun.setPlane({ plane: owner, gunID, atk: 50 });
  shooter.addGun(gun);
  return { holder: node('holder', place, [plane]), gun };
}

/** Guns in a row along the lower edge for the player; enemies with their own in the upper half. */
function stage() {
  const screen = part(BattleScreen);
  director.run(node('GameUI', { with: [screen] }));
  const { player, enemy } = screen as unknown as Record<'player' | 'enemy', Node>;
  const fleet = Array.from({ length: wanted.enemies }, (_, i) =>
    armed('enemy_sky', i + 1, enemyGun, { x: (i % 20) * 46 - 437, y: 200 + Math.floor(i / 20) * 80 }),
  );
  const wing = Array.from({ length: 30 }, (_, i) =>
    armed('player', 0, playerGun, { x: i * 30 - 435, y: -950 }),
  );
  for (const { holder } of fleet) enemy.add(holder);
  for (const { holder } of wing) player.add(holder);
  return { fleet, wing, bullets: () => screen.node.find('bullet')!.children };
}

/** Keeps as many bullets in the air as are wanted. */
function topUp({ fleet, wing, bullets }: ReturnType<typeof stage>): () => void {
  const group = collisionGroups.indexOf('p_bullet');
  let own = 0;
  for (const bullet of bullets()) if (bullet.group === group) own++;
  const [more, moreEnemy] = [wanted.playerBullets - own, wanted.enemyBullets - (bullets().length - own)];
  return () => {
    const { chance } = director;
    for (let i = 0; i < more; i++) wing[i % wing.length].gun.shootBullet(75 + 30 * chance.next());
    for (let i = 0; i < moreEnemy; i++) fleet[i % fleet.length].gun.shootBullet(210 + 120 * chance.next());
  };
}

export const bench: Bench = async () => {
  for (const name of ['YuZhiTi', 'TeXiao', 'Audio']) {
    bundles.define(name, () => import(`../../content/${name}/index.ts`));
    await (await bundles.load(name)).loadFolder('');
  }
  Object.assign(GameMgr.ins, { runing: true, gameState: GamesEnum.runing });
  const battle = stage();
  const step = () => {
    const fire = topUp(battle);
    const start = performance.now();
    fire();
    director.step(frame);
    return performance.now() - start;
  };
  // Guns find their bullets when they fire for the first time.
  director.advance(2);
  for (let i = 0; i < 900; i++) step();
  const times = Array.from({ length: 1200 }, step).sort((a, b) => a - b);
  const share = (part: number) => times[Math.floor(times.length * part)];
  const what = `${wanted.enemies} enemies, ${wanted.playerBullets + wanted.enemyBullets} bullets`;
  const figures: Figure[] = [
    { what: `${what}: one step, median`, value: share(0.5), unit: 'ms', limit: 5 },
    { what: `${what}: one step, 99 of 100`, value: share(0.99), unit: 'ms', limit: 10 },
    { what: `${what}: memory a step`, value: allocated(300, step), unit: 'kB' },
  ];
  director.root?.destroy();
  return figures;
};
