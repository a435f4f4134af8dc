/*
 * Plays short battles in a small scene and checks what they leave behind: wounds, bullets, health,
 * gold and buffs. The prefabs are loaded once; each test then gets a new screen and collider,
 * while pools and buffs, which outlive a scene, are emptied after it. The add helpers hang
 * enemies, guns and a player in the layers of the screen, and play lets time pass. Nothing moves
 * between two calls of play, so a test can change fields there and read exact results.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { bundles, Chance, Component, director, Node, node, part, register } from 'engine';
import { cCollider } from 'client/Tool/collision/Collider';
import { CollisionObject } from 'client/Tool/collision/Object';
import { ShapeType } from 'client/Tool/collision/Shape';
import type { GunRow } from 'client/Script/data/battle/rows';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import GunExcel from 'client/Script/data/GunExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { BuffMgr, GamesBuffEnum } from 'client/Script/game/manager/BuffMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { SkillMgr } from 'client/Script/game/manager/SkillMgr';
import { GameNoticeEnum, GamesEnum, UseSkillEnum } from 'client/Script/game/type/Enum';
import { prefabBundle } from 'content/families';
import { bullets } from 'content/YuZhiTi/bullets';
import { emitters } from 'content/YuZhiTi/emitters';
import { pickups } from 'content/YuZhiTi/pickups';
import { playerPlane } from 'content/YuZhiTi/playerPlane';
import { armGuns } from './armGuns';
import { battle } from './Battle';
import { Bullet } from './Bullet';
import { MAIN_EMITTER_KEY } from './emitterKeys';
import { emitterShoot } from './emitterShoot';
import { EnemyBirthMgr } from './EnemyBirthMgr';
import type { goods } from './goods';
import { Gun } from './Gun';
import { Player } from './Player';
import { playerPlaneInfo } from './playerPlaneInfo';

const layer = (name: string) => node(name, { width: 960, height: 2085 });

class BattleScreen extends Component {
  static ins: BattleScreen;
  goods = layer('goods');
  bullet = layer('bullet');
  player = layer('player');
  effect = layer('effect');
  effectTop = layer('effectTop');
  warn = layer('warn');
  enemy = layer('enemy');
  enemyLand = layer('enemyLand');

  override onAttach(): void {
    // Hangs each layer that a field holds below the screen. The component's own node is left out,
    // as it can't be its own child.
    for (const one of Object.values(this)) if (one instanceof Node && one !== this.node) this.node.add(one);
  }
}
register('GameUI', BattleScreen);

/** Stands where it is put and counts its wounds. */
class Enemy extends CollisionObject {
  planeCheckId = EnemyBirthMgr.getcheckId();
  hp = 1000;
  invincibleType = 0;
  invincibleTime = 0;
  wounds: number[] = [];

  /**
   * Nothing dies at 0 here, so health may fall below it and a test can read the full loss.
   */
  reduceHealth(power: number): void {
    this.hp -= power;
    this.wounds.push(power);
  }
}
// targetOn and nearestTarget look enemies up by this name, so this is the class that they find.
register('Enemy', Enemy);

const frame = 1 / 60;
const game = GameMgr.ins;
let screen: BattleScreen;
let skills: unknown[][];

beforeAll(async () => {
  const prefabs = prefabBundle({ bullet: bullets, emitter: emitters, item: pickups, player: playerPlane });
  bundles.define('YuZhiTi', async () => ({ bundle: prefabs }));
  bundles.define('TeXiao', () => import('content/TeXiao'));
  bundles.define('GameSpine', () => import('content/GameSpine'));
  // Everything is loaded in advance because addPlayer takes its prefab from the bundle without
  // waiting.
  for (const name of ['YuZhiTi', 'TeXiao', 'GameSpine']) await (await bundles.load(name)).loadFolder('');
});

beforeEach(() => {
  cCollider._inst = new cCollider();
  // A fixed seed makes whatever is drawn from this chance come out alike in each run.
  director.chance = new Chance(7);
  // GameMgr.ins is shared by all tests, so what one of them stopped or collected has to be set
  // back.
  Object.assign(game, { runing: true, gameState: GamesEnum.runing, goldNum: 0, pickLimitList: {} });
  skills = [];
  // Skills don't go off here; only the first two arguments of each call are kept for comparison.
  vi.spyOn(SkillMgr.ins, 'useSkill').mockImplementation((...use) => void skills.push(use.slice(0, 2)));
  vi.spyOn(AudiosMgr, 'play').mockReturnValue(0);
  screen = BattleScreen.ins = part(BattleScreen);
  director.run(node('GameUI', { with: [screen] }));
});

afterEach(() => {
  PoolMgr.clearGamePool();
  BuffMgr.ins.clearAllBuff();
  director.root?.destroy();
  vi.restoreAllMocks();
});

/** Plays frames as the launcher does: first the contacts, then the buffs, then all that moves. */
function play(seconds: number, dt = frame): void {
  // Rounding keeps a fraction lost in the division from costing a frame: 1.05 seconds at 0.05 are
  // 21 frames.
  for (let i = Math.round(seconds / dt); i > 0; i--) {
    // Asked anew in each frame, since the battle may stop midway. The director steps on even then,
    // so components have to heed the stop themselves.
    if (game.runing) {
      cCollider.inst.update();
      BuffMgr.ins.updateBuff(dt);
    }
    director.step(dt);
  }
}

function addEnemy(x: number, y: number, fields: Partial<Enemy> = {}): Enemy {
  const enemy = part(Enemy, { type: ShapeType.Sphere, radius: 30, ...fields });
  const plane = node('plane', { angle: 180, group: collisionGroups.indexOf('enemy_sky'), with: [enemy] });
  // The holder is needed: considerLayer looks at the first child of each child of the layer, and
  // would miss a plane hung there directly.
  screen.enemy.add(node('holder', { x, y }, [plane]));
  return enemy;
}

function addPlayer(info: Partial<playerPlaneInfo> = {}): Player {
  const plane = bundles.get('YuZhiTi')!.get('player/Player', 'prefab')!.create();
  screen.player.add(plane);
  const player = plane.getComponent(Player)!;
  // A test names only what it is about, since the fields of info are assigned last and win over
  // these.
  const own = { hp: 100, atk: 100, emitterID: 'gun_location_1001', gunID: '1', planeID: 1031 };
  player.initPlayer(Object.assign(new playerPlaneInfo(), own, info));
  return player;
}

/** A gun of its own row on a plane of the given group. */
function addGun(row: Partial<GunRow>, group: 'player' | 'enemy_sky' = 'player', key = ''): Gun {
  const id = 7;
  // Each call replaces this row for all guns made here. A power of 10000 is the full share of the
  // attack of 50 given below, hence the wounds of 50 in the tests.
  GunExcel.gun[id] = { res: 200101, power: 10000, gunValue: 1, shootAngle: 90, ...row };
  // The owner hangs in the player's layer whatever its group is. nearestTarget searches only the
  // enemy layers, so a gun doesn't aim at its own plane.
  const owner = part(Enemy, { radius: 0, type: ShapeType.Sphere });
  const muzzle = node('point');
  const gun = part(Gun, { point: muzzle });
  const shooter = part(emitterShoot);
  const emitter = node('emitter', { with: [shooter] }, [node('gun', { with: [gun] }, [muzzle])]);
  screen.player.add(node('owner', { group: collisionGroups.indexOf(group), with: [owner] }, [emitter]));
  gun.setPlane({ plane: owner, gunID: id, atk: 50, emitterName: key });
  shooter.addGun(gun);
  return gun;
}

const shots = () => screen.bullet.getComponentsInChildren(Bullet);

describe('guns', () => {
  const spread = { bulletNum: 3, shootIntervalAngel: 15 };
  const list = { bulletNum: 6, shootScopeAngel: '83;85;89;91;95;97' };

  // Three bullets 15 degrees apart lie round the shootAngle of 90: 75, 90 and 105. A list is taken
  // as it stands, but only if bulletNum equals its length: six angles for five bullets fire
  // nothing.
  test.each<[string, Partial<GunRow>, number[]]>([
    ['a spread', spread, [75, 90, 105]],
    ['a list of angles', list, [83, 85, 89, 91, 95, 97]],
    ['a list that does not fit the number of bullets', { ...list, bulletNum: 5 }, []],
    ['two bullets without a spread', { bulletNum: 2 }, [90]],
    ['a burst without a number', { BurstNum: '0=100' }, []],
    ['a shot that waits for its effect', { res: 400301 }, []],
  ])('%s', (_, row, angles) => {
    // The cycle is given in milliseconds, so a second firing is out of reach and only the first is
    // seen.
    addGun({ cycleTime: 999999999, lifeTime: 9, ...row });
    play(0.1);
    expect(shots().map(({ node }) => node.angle)).toEqual(angles);
  });

  test('the first shot comes after its delay, the others once a cycle; none while the battle rests', () => {
    addGun({ cycleTime: 100, shootDelay: 0.5, lifeTime: 99, bulletSpeed: 1 });
    // The times add up. At 0.4 seconds the delay of 0.5 still holds, at 0.6 there is one shot, and
    // the next second adds ten at a cycle of 0.1.
    const counts = [0.4, 0.2, 1].map((seconds) => {
      play(seconds, 0.05);
      return shots().length;
    });
    game.runing = false;
    play(1, 0.05);
    expect([...counts, shots().length]).toEqual([0, 1, 11, 11]);
  });

  test('a list turns further at each firing, and a burst numbers each of its bullets', () => {
    // The second firing is the first one turned by 18: 83 becomes 101, and 97 becomes 115.
    const turning = addGun({ ...list, autoRotate: 18, cycleTime: 100, lifeTime: 99 });
    play(0.2, 0.05);
    expect(shots().map(({ node }) => node.angle)).toEqual([
      83, 85, 89, 91, 95, 97, 101, 103, 107, 109, 113, 115,
    ]);
    turning.node.parent!.destroy();
    // The twelve bullets of the list are still flying. The burst adds one at once and one 100
    // milliseconds later, which makes 13 and then 14; if two bullets shared a number, the set
    // would be smaller.
    addGun({ BurstNum: '2=100', cycleTime: 999999999, lifeTime: 99 });
    play(0.1, 0.05);
    expect(shots()).toHaveLength(13);
    play(0.1, 0.05);
    expect(new Set(shots().map(({ bullet_i }) => bullet_i)).size).toBe(14);
  });

  // If the count has to fit, two or four ids for three guns arm none and give one warning.
  // Otherwise guns and ids are paired as far as both reach: two ids leave the third gun out, and
  // of four ids the last is dropped.
  test.each([
    [true, '1;2', [], 1],
    [true, '1;2;1;2', [], 1],
    [false, '1;2', [1, 2], 0],
    [false, '1;2;1;2', [1, 2, 1], 0],
  ])('three guns that have to fit (%s), and the ids %s', (isExact, ids, armed, complaints) => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    const guns = [1, 2, 3].map(() => part(Gun));
    const emitter = node('emitter', {}, guns.map((gun) => node('gun', { with: [gun] }))); // prettier-ignore
    const plane = addEnemy(0, 0);
    armGuns(emitter, guns, ids, { isExact, plane, attack: () => 5 });
    // An emitter without an emitterShoot counts as one with no armed guns.
    expect(emitter.getComponent(emitterShoot)?.gunList.map(({ gunID }) => Number(gunID)) ?? []).toEqual(
      armed,
    );
    expect(warn).toHaveBeenCalledTimes(complaints);
  });

  test('only the main weapon of the player gets faster', () => {
    const guns = [
      addGun({ cycleTime: 200 }, 'player', MAIN_EMITTER_KEY),
      addGun({ cycleTime: 200 }, 'player', 'secondary'),
      addGun({ cycleTime: 0 }),
      addGun({ cycleTime: 0 }, 'enemy_sky'),
    ];
    // The values add up, and 10000 stands for the usual speed: 20000 halves 0.2 to 0.1, then
    // -15000 leaves 5000 and doubles it to 0.4. A cycle of 0 becomes 0.01 on the player's side and
    // stays 0 on the enemy's.
    const cycles = [0, 20000, -15000].map((value) => {
      if (value) BuffMgr.ins.addBuff(GamesBuffEnum.atkSpeed, value);
      for (const gun of guns) gun.refreshCycleTime();
      return guns.map(({ cycleTime }) => cycleTime);
    });
    expect(cycles).toEqual([[0.2, 0.2, 0.01, 0], [0.1, 0.2, 0.01, 0], [0.4, 0.2, 0.01, 0]]); // prettier-ignore
  });

  test('aims at the nearest enemy that can be hurt, the last of equals, and else ahead', () => {
    const gun = addGun({ autoShootAngel: 1, shootAngle: 77 });
    expect(gun.getAutoShootAngel(77)).toBe(77);
    // This one is nearest but passed over, as its invincibleTime is above 0; the next lies to the
    // left, at 180 degrees. The last is exactly as far away on the right, and consider lets a
    // later equal replace an earlier one, so the answer becomes 0.
    addEnemy(0, 100, { invincibleTime: 1 });
    addEnemy(-200, 0);
    expect(gun.getAutoShootAngel(77)).toBe(180);
    addEnemy(200, 0);
    expect(gun.getAutoShootAngel(77)).toBe(0);
  });
});

describe('bullets', () => {
  const once = { cycleTime: 999999999, lifeTime: 9, bulletSpeed: 600 };

  // In one second the bullet covers 600 and so could meet all three enemies. penetrateType is the
  // number that it may hit; with -1 it is never used up and is still flying at the end.
  test.each<[string, Partial<GunRow>, number[][], number]>([
    ['a plain one hurts the first', {}, [[50], [], []], 0],
    ['one that passes through two', { penetrateType: 2 }, [[50], [50], []], 0],
    ['one that passes through all', { penetrateType: -1 }, [[50], [50], [50]], 1],
  ])('%s', (_, row, wounds, left) => {
    const enemies = [200, 300, 400].map((y) => addEnemy(0, y));
    addGun({ ...once, ...row });
    play(1);
    expect(enemies.map((enemy) => enemy.wounds)).toEqual(wounds);
    expect(shots()).toHaveLength(left);
  });

  test('flies through an enemy that cannot be hurt, and is not used up by it', () => {
    // The plain bullet ends at its first hit, so the wound at 400 proves that the enemy at 200
    // didn't count as one.
    const [safe, next] = [addEnemy(0, 200, { invincibleType: 1, invincibleTime: 9 }), addEnemy(0, 400)];
    addGun(once);
    play(1);
    expect([safe.wounds, next.wounds]).toEqual([[], [50]]);
  });

  test('hurts again and again while it touches, at its own pace', () => {
    const enemy = addEnemy(0, 30);
    // At a speed of 1 the bullet stays in touch all the time. An interval of 100 milliseconds
    // gives about ten wounds in 1.05 seconds, one more or less depending on the frame of the first
    // contact.
    addGun({ ...once, bulletSpeed: 1, penetrateType: -1, continuousDamageInterval: 100 });
    play(1.05, 0.05);
    expect(enemy.wounds.length).toBeGreaterThanOrEqual(9);
    expect(enemy.wounds.length).toBeLessThanOrEqual(11);
  });

  // Every 10 sixtieths of a second add half of the first speed, not of the present one: 60, 90,
  // 120. A frame of double length counts as two, so the same steps come at half the index.
  test.each([
    ['short', 1, [9, 10, 19, 20]],
    ['long', 2, [4, 5, 9, 10]],
  ])('changes its speed in %s frames alike; the next one from the pool does not', (_, length, at) => {
    const gun = addGun({ ...once, bulletSpeed: 60, changeSpeed: '10=0.5' });
    play(2 * frame);
    const [bullet] = shots();
    const speeds = Array.from({ length: 30 / length }, () => {
      play(length * frame, length * frame);
      return bullet.velocity.y;
    });
    expect(at.map((i) => Math.round(speeds[i]))).toEqual([60, 90, 90, 120]);
    // The dead bullet goes back to the pool. With changeSpeed gone from the row, setPlane makes
    // the gun fire anew, and the same object has to come out without the steps of its former
    // flight.
    bullet.death(0);
    delete GunExcel.gun[7]!.changeSpeed;
    gun.setPlane(gun.data!);
    play(0.5);
    expect(shots()[0]).toBe(bullet);
    expect(bullet.velocity.y).toBeCloseTo(60);
  });

  test('homes in by its largest turn', () => {
    addEnemy(-300, 0);
    addGun({ ...once, bulletSpeed: 1, Maxlockdt: 0.1, AutoFollow: 30 });
    play(0.05, 0.05);
    play(0.05, 0.05);
    const [bullet] = shots();
    // The bullet starts at 90 and the enemy is at 180. Turns of at most 30 bring it to 150 and
    // then to 180, where it stays. The sign is dropped because 180 and -180 are the same
    // direction.
    const angles = [0, 1, 2].map(() => {
      play(0.15, 0.05);
      return Math.abs(bullet.node.angle);
    });
    expect(angles).toEqual([150, 180, 180]);
  });

  test('leaves at the edge without a sound; at the end of its time its skill goes off', () => {
    // At 1400 a second the bullet is past the edge long before its lifeTime of 9 is over, and
    // die_skill must not go off for that.
    addGun({ ...once, bulletSpeed: 1400, die_skill: 1001 });
    play(1);
    expect([shots().length, skills]).toEqual([0, []]);
    addGun({ ...once, bulletSpeed: 10, lifeTime: 0.5, die_skill: 504 });
    play(1);
    expect(skills).toEqual([[504, UseSkillEnum.plane]]);
  });

  test('a beam burns the nearest enemy alone, reaches on when that is gone, and dies with its gun', () => {
    const [near, far] = [addEnemy(0, 300), addEnemy(0, 600)];
    const gun = addGun({ res: 400101, ...once, penetrateType: 999999999, continuousDamageInterval: 50 });
    play(0.5);
    const [beam] = shots();
    expect(near.wounds.length).toBeGreaterThan(7);
    expect(far.wounds).toEqual([]);
    // The beam ends where the near enemy stands. That keeps the far one at 600 unhurt, in spite of
    // the huge penetrateType.
    expect(beam.node.children[0].width).toBe(300);
    near.remove();
    play(0.2);
    expect(far.wounds.length).toBeGreaterThan(1);
    far.remove();
    play(0.3);
    // With nobody left in its way, the beam has its full length.
    expect(beam.node.children[0].width).toBe(2400);
    gun.node.parent!.destroy();
    expect(beam.valid).toBe(false);
  });
});

describe('the player', () => {
  test('is spared for a moment after each hit, and a longer protection is never cut short', () => {
    const player = addPlayer();
    player.reduceHealth(30);
    // This second hit falls into the protection that the first one gave, so only 30 is lost.
    player.reduceHealth(30);
    expect(player.hp).toBe(70);
    player.isInvincible = 4;
    // Healing stops at the full health of 100, and must leave the 4 seconds as they are.
    player.healingHP(500);
    expect([player.hp, player.isInvincible]).toEqual([100, 4]);
  });

  test('cannot die while the guide leads; else it dies once, with a notice, and comes back whole', () => {
    const notices: unknown[] = [];
    const listen = (_kind: string, hp: number) => notices.push(hp);
    // The listener has a name so that the same function can be taken off at the end; otherwise it
    // would hear the notices of later tests.
    GameEvent.on(GameNoticeEnum.GAMEUI, listen);
    const player = addPlayer();
    const dead = vi.spyOn(battle, 'playerDead').mockReturnValue();
    battle.isLesson = true;
    player.reduceHealth(500);
    battle.isLesson = false;
    // Without this, the protection after the first hit would swallow the second one. In the lesson
    // 500 leaves 1 health, and now 1 - 500 gives -499.
    player.isInvincible = 0;
    player.reduceHealth(500);
    // The hit has already killed the plane, so this call must not report its death again.
    player.death();
    expect([notices, player.isdie, dead.mock.calls.length]).toEqual([[1, -499], true, 1]);
    expect(screen.player.opacity).toBe(0);
    player.revivePlayer();
    play(4.1);
    expect([player.hp, player.isdie, player.node.opacity, screen.player.opacity]).toEqual([
      100,
      false,
      255,
      255,
    ]);
    GameEvent.off(GameNoticeEnum.GAMEUI, listen);
  });

  test('rams: each side loses what the other had', () => {
    const player = addPlayer({ gunID: '1' });
    // Both touch the plane. The second takes its 60 from the player's 100 and loses 100 itself,
    // which gives 40 and -40. The first is ram-proof: it neither loses health nor costs the player
    // any.
    const [safe, enemy] = [
      addEnemy(0, 20, { hp: 40, invincibleType: 1, invincibleTime: 1 }),
      addEnemy(0, 0, { hp: 60 }),
    ];
    play(0.1);
    expect([player.hp, enemy.hp, safe.hp]).toEqual([40, -40, 40]);
  });

  test('gets a swapped weapon back when the other one has run out', () => {
    const player = addPlayer({ gunID: '1001101' });
    play(0.1);
    const own = player.emitterList[MAIN_EMITTER_KEY]!.emitter;
    player.swichEmitter(MAIN_EMITTER_KEY, 0.5, 'gun_location_1', '1000101', 10, true);
    // A second swap during the first doesn't lengthen it: the time stays 0.5. The own emitter is
    // only taken out of the plane, not destroyed, so the very same node can come back.
    player.swichEmitter(MAIN_EMITTER_KEY, 5, 'gun_location_1', '1000101', 10, true);
    expect([own.parent, player.emitterList[MAIN_EMITTER_KEY]!.time]).toEqual([null, 0.5]);
    play(0.6);
    expect(player.emitterList[MAIN_EMITTER_KEY]!.emitter).toBe(own);
    expect(own.parent).toBe(player.node);
  });

  test('an emitter whose guns do not match the ids stays silent', () => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    const player = addPlayer({ gunID: '1001101;1001101' });
    play(0.5);
    // The refused emitter is still listed under its key; it just has no gun that fires.
    expect([shots().length, player.hasEmitter(MAIN_EMITTER_KEY), warn.mock.calls.length]).toEqual([
      0,
      true,
      1,
    ]);
  });
});

describe('pickups', () => {
  test.each([
    [60, 0],
    [20, 0],
    [20, 800],
  ])(
    'drift about, are drawn in by the plane, and are eaten once: %i frames a second, a plane at speed %i',
    (rate, speed) => {
      game.dropItem(2, { x: 100, y: 1500 });
      const [coin] = screen.goods.getComponentsInChildren<goods>('goods');
      play(1, 1 / rate);
      // 1042.5 is half the height of the layer, so the coin dropped at 1500 has come inside by
      // now.
      expect(Math.abs(coin.node.y)).toBeLessThanOrEqual(1042.5);
      const { node } = addPlayer();
      // The plane flies off for one second and back for the next. At 800 and 20 frames a second it
      // jumps 40 in each frame, and the coin must still be caught, and paid out once.
      for (let i = 0; i < 2 * rate; i++) {
        node.x += (i < rate ? speed : -speed) / rate;
        play(1 / rate, 1 / rate);
      }
      expect([game.goldNum, coin.isdie, screen.goods.children.length]).toEqual([32, true, 0]);
    },
  );

  test('blink, and go when their time is up', () => {
    game.dropItem(1, { x: 0, y: 0 });
    const [coin] = screen.goods.getComponentsInChildren<goods>('goods');
    // No player is there to catch the coin. After 10.5 seconds it blinks, and 4 seconds later it
    // is gone without any gold.
    play(10.5);
    expect(coin.tw).not.toBeNull();
    play(4);
    expect([coin.isdie, game.goldNum]).toEqual([true, 0]);
  });
});

test('buffs add up, run out one by one, and are dropped without a word at the end', () => {
  const over: string[] = [];
  const buffs = BuffMgr.ins;
  // The manager's count runs on from test to test, so the expected key is worked out from here:
  // the third buff gets first + 2.
  const first = buffs.getBuffNumber(GamesBuffEnum.atkSpeed) + 1;
  const glow = node('glow');
  buffs.addBuff(GamesBuffEnum.atkSpeed, 20000, 3, glow, () => over.push('first'));
  // A time of 0 means no end: this buff stays until all are cleared.
  buffs.addBuff(GamesBuffEnum.atkSpeed, 10000, 0, null, () => over.push('second'));
  // For two seconds both count, 20000 + 10000. In the third the first buff runs out, takes its
  // glow with it and calls its callback, and 10000 is left.
  const sums = [1, 1, 1, 1].map((dt) => {
    buffs.updateBuff(dt);
    return buffs.getBuffValueUp(GamesBuffEnum.atkSpeed);
  });
  expect([sums, glow.valid, over]).toEqual([[30000, 30000, 10000, 10000], false, ['first']]);
  // Clearing drops the second buff but doesn't call its callback, so only the first one is ever
  // reported.
  buffs.clearAllBuff();
  buffs.addBuff(GamesBuffEnum.atkSpeed, 1);
  expect([over, [...buffs.gameBuff.keys()]]).toEqual([['first'], [`1_${first + 2}`]]);
});
