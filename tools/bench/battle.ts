import { bundles, type Clip, Component, director, type Node, node, part, register } from 'engine';
import { cCollider } from 'client/Tool/collision/Collider';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import { BuffMgr } from 'client/Script/game/manager/BuffMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { GamesEnum } from 'client/Script/game/type/Enum';
import { Bloodbar } from 'client/Script/game/war/Bloodbar';
import { emitterShoot } from 'client/Script/game/war/emitterShoot';
import { Enemy } from 'client/Script/game/war/Enemy';
import { Gun } from 'client/Script/game/war/Gun';
import { prefabBundle } from 'content/families';
import { bullets } from 'content/YuZhiTi/bullets';
import { emitters } from 'content/YuZhiTi/emitters';
import { enemyPlanes } from 'content/YuZhiTi/enemyPlanes';
import { healthBar } from 'content/YuZhiTi/healthBar';
import { allocated, type Bench, type Figure } from './Bench';

const wanted = { enemies: 200, playerBullets: 1500, enemyBullets: 1000 };
const layers = [
  ...['bg', 'goods', 'bullet', 'player', 'effect', 'effectTop', 'warn', 'enemy', 'enemyLand', 'blood'],
];
const planeID = 2001001;
const gunID = 1001101;

const sway: Clip = {
  name: 'sway',
  length: 6,
  loop: true,
  tracks: (['x', 'y'] as const).map((property, i) => ({
    path: '',
    property,
    smooth: true,
    keys: Array.from(
      { length: 9 },
      (_, k) => [k * 0.75, 60 * Math.sin(((k + 2 * i) * Math.PI) / 4)] as const,
    ),
  })),
};
const frame = 1 / 60;

/** The battle screen, as far as battle objects need it. */
class BattleScreen extends Component {
  static ins: BattleScreen | null = null;
  enemy!: Node;
  bullet!: Node;
  player!: Node;
  blood!: Node;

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

const prefab = (path: string) => bundles.get('YuZhiTi')!.get(path, 'prefab')!;

/** An enemy on its path, with its guns and its health bar. It never dies. */
function addEnemy(screen: BattleScreen, x: number, y: number): Gun {
  const holder = screen.enemy.add(node('holder', { x, y }));
  const plane = PoolMgr.get(prefab(`plane/${PlaneExcel.plane[planeID]!.res}`), holder);
  const bar = PoolMgr.get(prefab('item/Bloodbar'), screen.blood);
  const enemy = plane.getComponent(Enemy)!;
  bar.getComponent(Bloodbar)!.initBloodbar(plane);
  plane.angle = 180;
  enemy.initEnemy(planeID, holder, bar);
  enemy.insert(holder);
  enemy.hp = enemy.MaxHP = 1e12;
  enemy.animtion!.addClip(sway);
  enemy.animtion!.play(sway.name)!.time = director.chance.next() * sway.length;
  return enemy.guns[0];
}

/** One gun of the player's side. */
function addGun(screen: BattleScreen, x: number): Gun {
  const [point, shooter] = [node('point'), part(emitterShoot)];
  const gun = part(Gun, { point });
  const plane = part(Component);
  const emitter = node('emitter', { with: [shooter] }, [node('gun', { with: [gun] }, [point])]);
  const group = collisionGroups.indexOf('player');
  screen.player.add(node('plane', { x, y: -950, group, with: [plane] }, [emitter]));
  gun.setPlane({ plane, gunID, atk: 50 });
  shooter.addGun(gun);
  return gun;
}

/** Enemies in the upper half, guns in a row along the lower edge. */
function stage() {
  const screen = part(BattleScreen);
  director.run(node('GameUI', { with: [screen] }));
  const place = (i: number) => [(i % 20) * 46 - 437, 200 + Math.floor(i / 20) * 80] as const;
  const fleet = Array.from({ length: wanted.enemies }, (_, i) => addEnemy(screen, ...place(i)));
  const wing = Array.from({ length: 30 }, (_, i) => addGun(screen, i * 30 - 435));
  return { fleet, wing, bullets: screen.bullet.children };
}

/** Keeps as many bullets in the air as are wanted. */
function topUp({ fleet, wing, bullets }: ReturnType<typeof stage>): () => void {
  const group = collisionGroups.indexOf('p_bullet');
  let own = 0;
  for (const bullet of bullets) if (bullet.group === group) own++;
  const [more, moreEnemy] = [wanted.playerBullets - own, wanted.enemyBullets - (bullets.length - own)];
  return () => {
    const { chance } = director;
    for (let i = 0; i < more; i++) wing[i % wing.length].shootBullet(75 + 30 * chance.next());
    for (let i = 0; i < moreEnemy; i++) fleet[i % fleet.length].shootBullet(210 + 120 * chance.next());
  };
}

export const bench: Bench = async () => {
  const prefabs = prefabBundle({ bullet: bullets, emitter: emitters, plane: enemyPlanes, item: healthBar });
  bundles.define('YuZhiTi', async () => ({ bundle: prefabs }));
  bundles.define('TeXiao', () => import('content/TeXiao'));
  bundles.define('Audio', () => import('content/Audio'));
  for (const name of ['YuZhiTi', 'TeXiao', 'Audio']) await (await bundles.load(name)).loadFolder('');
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
