/*
 * Sends chosen planes and bosses into battles and checks how they change as they lose health: new
 * guns, new stages, calls for help, and what the screen shows of it. The helpers work on the
 * shared fight, so a test has to create one, mostly through quietBattle, before it calls
 * sendPlane, sendBoss or until. Damage is dealt directly with reduceHealth, and until plays on
 * step by step to the state that the test waits for. Other tests compare the shots of bosses with
 * the pictures listed for loading, and the strength of endless enemies with that of the plane.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Sprite } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { silent } from 'client/Script/data/battle/guns/turns';
import BulletExcel from 'client/Script/data/BulletExcel';
import GunExcel from 'client/Script/data/GunExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { backToHallEnum, GameNoticeEnum } from 'client/Script/game/type/Enum';
import { Bullet } from 'client/Script/game/war/Bullet';
import type { Enemy } from 'client/Script/game/war/Enemy';
import type { EnemyBoss } from 'client/Script/game/war/EnemyBoss';
import type { EnemyBossPart } from 'client/Script/game/war/EnemyBossPart';
import { EnemyBirthMgr } from 'client/Script/game/war/EnemyBirthMgr';
import { Player } from 'client/Script/game/war/Player';
import { Fight } from './Fight';
import { loadContent } from './loadContent';
import { newPlayer, playerAt } from './newPlayer';

let fight: Fight;

// Loading gets up to 60 s here, in place of the default limit for hooks.
beforeAll(loadContent, 60_000);
beforeEach(() => {
  for (const what of ['sendPlayerCountKillPlane', 'sendClientData'] as const) {
    vi.spyOn(WskMgr.ins, what).mockResolvedValue(undefined as never);
  }
});
afterEach(() => {
  fight.game.outGame();
  fight.leave();
  vi.restoreAllMocks();
});

/** A battle in which nothing comes but what a test sends. */
function quietBattle(level: number): void {
  fight = new Fight({ level });
  fight.game.stopSchedules();
}

/**
 * Sends one plane on the same way in, whatever its kind, and plays 0.1 s before it hands the plane
 * over. It takes the last Enemy in the layer, so it relies on new planes being added behind the
 * others.
 */
function sendPlane(enemyID: number, isRandomBirth = false): Enemy {
  const { enemy, blood } = fight.screen;
  const row = { level: 10, showtime: 0, enemyID, flyin: 'boss_4001_1', flyinSpeed: 3 };
  fight.screen.createEnemyPlane(row, enemy, blood, isRandomBirth);
  fight.play(0.1);
  return enemy.getComponentsInChildren<Enemy>('Enemy').at(-1)!;
}

/** Plays on, out of harm's way, until something holds. */
function until(holds: () => boolean, longest = 20): void {
  // The limit is in seconds, at 60 steps each: 20 allows 1200 steps. The condition is asked before
  // each step, so one that holds already costs no time.
  for (let i = 0; i < longest * 60 && !holds(); i++) {
    // Set anew before each step, so that it can't run out during a long wait.
    Player.inst!.isInvincible = 1;
    fight.step();
  }
  // Putting the function into the message prints its source, which tells which wait ran out of
  // time.
  expect(holds(), `within ${longest} s: ${holds}`).toBe(true);
}

const parts = () => fight.screen.enemy.getComponentsInChildren<EnemyBossPart>('EnemyBossPart');
/**
 * The parts that can be hurt now: set up, and with no invincible time left. The tests tell by it
 * when a stage has begun and when it is over.
 */
const open = () => parts().filter((one) => one.isinit && one.invincibleTime <= 0);

/**
 * Returns only when a part can be hurt, so a test may strike at once. It takes the first EnemyBoss
 * in the layer, which suits battles with a single great boss.
 */
function sendBoss(enemyID: number): EnemyBoss {
  const { enemy, blood } = fight.screen;
  fight.screen.createBoss({ level: 10, showtime: 0, enemyID }, enemy, blood);
  until(() => open().length > 0);
  return enemy.getComponentsInChildren<EnemyBoss>('EnemyBoss')[0];
}

test('the boss of 85 gathers itself at half its health, and fights on with one wing', () => {
  quietBattle(85);
  const boss = sendPlane(4101001);
  // All guns must be firing first; otherwise a gun found silent after the blow might just not have
  // started yet.
  until(() => boss.guns.every(({ onfire }) => onfire));
  // One blow leaves 40 percent, which is past the half without killing it.
  boss.reduceHealth(boss.MaxHP * 0.6);
  // It leaves its gold when it falls.
  expect(fight.screen.goods.children).toEqual([]);
  expect(boss.guns.map(({ onfire }) => onfire)).toEqual([false, false, true, true]);
  expect([boss.invincibleType, boss.invincibleTime > 1]).toEqual([1, true]);
  fight.play(0.1);
  expect(boss.node.find('wreck')?.live).toBe(true);
});

test('a small boss that returns fights in another way, also in its second half, and as before in a replay', () => {
  // Collects the guns before and after half health. By default the player has passed the level
  // before this one, so it is a first flight; guns(7, 12) flies level 7 with 12 passed, which
  // makes it a replay.
  const guns = (level: number, passed = level - 1) => {
    fight = new Fight({ level, player: newPlayer(passed) });
    fight.game.stopSchedules();
    const boss = sendPlane(3091001);
    const ids = () => boss.guns.map(({ gunID }) => Number(gunID));
    const first = ids();
    boss.reduceHealth(boss.MaxHP * 0.6);
    return [...first, ...ids()];
  };
  const met = guns(7);
  fight.leave();
  expect(guns(13).filter((id) => met.includes(id))).toEqual([]);
  fight.leave();
  expect(guns(7, 12)).toEqual(met);
});

test('the wheels of the spider open one pair after the other', () => {
  quietBattle(70);
  sendBoss(9061002);
  const stages: number[] = [];
  // Five rounds are allowed though three are expected, so a surplus stage would show up in the
  // list instead of being cut off.
  for (let i = 0; i < 5 && parts().length; i++) {
    fight.play(0.1);
    until(() => open().length > 0 || !parts().length);
    if (open().length) stages.push(open().length);
    // open() is asked once for the loop, so parts that drop out under the blows don't disturb it.
    // Each part loses exactly the health it has left.
    for (const one of open()) one.reduceHealth(one.hp);
  }
  expect(stages).toEqual([3, 2, 2]);
});

test('the spider leaps out of sight, and comes down where the player is', () => {
  quietBattle(70);
  const boss = sendBoss(9061002);
  const { screen } = fight;
  const shadow = () => screen.node.find('shadow/landing');
  // Moves the player well to the right, so that a landing beyond x = 60 shows that the boss
  // followed.
  screen.player.x = 400;
  // Both must hold at once: the boss is above the screen and its shadow marks the place. While it
  // is up there, no part can be hurt.
  until(() => boss.node.y > 1400 && shadow() !== null);
  expect(open()).toEqual([]);
  until(() => !shadow());
  expect([boss.node.y < 400, boss.node.parent!.x > 60, open().length]).toEqual([true, true, 3]);
});

test('the battleship swings its beam, and flies straight again when it goes on', () => {
  quietBattle(20);
  const boss = sendBoss(9011002);
  // Two rounds clear stages 1 and 2. Each waits until stageID has gone beyond the stage just
  // cleared, so the test goes on in stage 3, where the beam is expected.
  for (let stage = 1; stage < 3; stage++) {
    for (const one of open()) one.reduceHealth(one.hp);
    until(() => boss.stageID > stage && open().length > 0);
  }
  const beam = () =>
    fight.screen.bullet.getComponentsInChildren(Bullet).find(({ isLaser, isEnemys }) => isLaser && isEnemys);
  until(() => beam() !== undefined);
  const { node } = beam()!;
  const from = node.angle;
  // The beam has 2 s to turn by more than 20 degrees from where it was first seen, in either
  // direction.
  until(() => Math.abs(node.angle - from) > 20, 2);
  expect(Math.abs(node.angle - from)).toBeGreaterThan(20);
  for (const one of open()) one.reduceHealth(one.hp);
  until(() => boss.stageID > 3 && open().length > 0);
  expect(boss.node.angle).toBe(180);
});

test('a great boss that returns has other guns, from its first stage on', () => {
  // Gathers the guns of the first two stages. It leaves its battle itself, so that the next call
  // can start another.
  const guns = (level: number, boss: number) => {
    quietBattle(level);
    sendBoss(boss);
    const ids = () => open().flatMap((one) => one.guns.map(({ gunID }) => Number(gunID)));
    const stage = ids();
    for (const one of open()) one.reduceHealth(one.hp);
    until(() => open().length > 0);
    stage.push(...ids());
    fight.leave();
    return stage;
  };
  const first = guns(10, 9031002);
  expect(guns(50, 9031001).filter((id) => first.includes(id))).toEqual([]);
  // Both battles above have been left already; this one is there for afterEach to end.
  quietBattle(1);
});

test('the last guns of the dreadnought fire for those that are gone, its heart after them', () => {
  quietBattle(100);
  const boss = sendBoss(9071001);
  for (let stage = 1; stage < 4; stage++) {
    for (const one of open()) one.reduceHealth(one.hp);
    until(() => boss.stageID > stage && open().length > 0);
  }
  fight.play(0.1);
  // The tempos of all guns that can be hurt now, without those that shoot lasers. It is a function
  // because the set of open parts shrinks during the test.
  const tempos = () => open().flatMap(({ guns }) => guns.filter(({ isShootLaser }) => !isShootLaser)).map(({ tempo }) => tempo); // prettier-ignore
  expect(Math.max(...tempos())).toBe(1);
  // Asks for the open parts anew in each round and ends when two are left. This relies on a
  // destroyed part no longer counting as open at once, since no step is played in the loop.
  while (open().length > 2) open()[0].reduceHealth(1e9);
  // Even the slower of the guns left now fires at more than twice the tempo that was the highest
  // before.
  expect(Math.min(...tempos())).toBeGreaterThan(2);
  for (const one of open()) one.reduceHealth(1e9);
  until(() => open().length > 0);
  expect(open().map(({ node }) => node.name)).toEqual(['stage4_1']);
  expect(Math.min(...tempos())).toBeGreaterThan(2);
});

test('half of its last body gone, the cruiser calls for help', () => {
  quietBattle(60);
  const boss = sendBoss(9081002);
  open()[0].reduceHealth(1e9);
  until(() => boss.stageID === 2 && open().length > 0);
  const helpers = () => fight.screen.enemy.getComponentsInChildren<Enemy>('Enemy');
  const later = fight.seconds + 6;
  // Six seconds pass through until rather than fight.play, because until keeps the player
  // invincible all the while.
  until(() => fight.seconds > later);
  expect(helpers()).toEqual([]);
  // Takes 60 percent of the health it has now, which brings it below half.
  open()[0].reduceHealth(open()[0].hp * 0.6);
  until(() => helpers().length > 0);
  expect([helpers().length > 0, open().length]).toEqual([true, 1]);
});

test('the cruiser falls, even in the moment in which it begins to rage', () => {
  quietBattle(60);
  const boss = sendBoss(9081002);
  open()[0].reduceHealth(1e9);
  until(() => boss.stageID === 2 && open().length > 0);
  const [body] = open();
  // The first blow takes it below half, where the rage begins; the fatal one follows 0.1 s later
  // and must still count.
  body.reduceHealth(body.MaxHP * 0.6);
  fight.play(0.1);
  body.reduceHealth(1e9);
  until(() => !boss.valid);
  expect(boss.valid).toBe(false);
});

test.each([
  [60, 9081002, 5],
  [90, 9051001, 3],
])('level %i: the last body of %i tries %i attacks, and all their shots are loaded', (level, id, count) => {
  quietBattle(level);
  const boss = sendBoss(id);
  open()[0].reduceHealth(1e9);
  until(() => boss.stageID === 2 && open().length > 0);
  const [body] = open();
  // The guns are read before each blow of 17 percent, so the six readings are taken at 100, 83,
  // 66, 49, 32 and 15 percent. The last blow exceeds what is left, but comes after the last
  // reading.
  const attacks = Array.from({ length: 6 }, () => {
    const shots = body.guns.map(({ gunInfo }) => gunInfo!.res);
    body.reduceHealth(body.MaxHP * 0.17);
    return shots;
  });
  // Each list of shots becomes a string, so the set counts different attacks; readings with the
  // same shots count once.
  expect(new Set(attacks.map(String)).size).toBe(count);
  const { urls } = DataMgr.ins.getLevelLoadingInfo(level)!.YuZhiTi;
  const pictures = attacks.flat().map((shot) => `bullet/${BulletExcel.bullet[shot]!.res}`);
  expect(pictures.filter((picture) => !urls.includes(picture))).toEqual([]);
});

test('all that small bosses can shoot in a level is loaded with it', () => {
  quietBattle(1);
  const missing = [13, 23, 60, 85, 95].flatMap((level) => {
    const { urls } = DataMgr.ins.getLevelLoadingInfo(level)!.YuZhiTi;
    const sent = DataMgr.ins.getLevelInfoArray(level)!.map(({ enemyID }) => enemyID);
    const bosses = sent.filter((id) => PlaneExcel.plane[id]?.isBoss);
    // The number of a gun is that of its plane with two more digits: 410100102 divided by 100 and
    // rounded down gives plane 4101001.
    const own = Object.keys(GunExcel.gun).filter((gun) => bosses.includes(Math.floor(Number(gun) / 100)));
    const shots = own.map((gun) => `bullet/${BulletExcel.bullet[GunExcel.gun[gun]!.res]!.res}`);
    return shots.filter((shot) => !urls.includes(shot)).map((shot) => `${level}: ${shot}`);
  });
  expect(missing).toEqual([]);
  expect(GunExcel.gun[silent]).toBeUndefined();
});

test.each([
  ['a main', { level: 13 }],
  ['an endless', { endless: 1 }],
])('with the last boss of %s level its helpers give up, and no more of them come', (_, flown) => {
  fight = new Fight(flown);
  fight.game.stopSchedules();
  const [boss, helper] = [sendPlane(401101), sendPlane(301101)];
  const late = { level: 1, showtime: 90, enemyID: 301101 };
  EnemyBirthMgr.ins.map_list = [[late, late]];
  // Four planes make up the level: the boss, its helper and the two late ones in map_list. When
  // the boss falls, all four are counted at once, though the late ones never flew.
  Object.assign(fight.game, { nowPlane: 0, totalPlane: 4 });
  boss.reduceHealth(1e9);
  expect([helper.isdie, fight.game.nowPlane, fight.screen.isLeaving]).toEqual([true, 4, true]);
});

test('its helpers fight on while there is a great boss beside it', () => {
  quietBattle(1);
  sendBoss(9021001);
  const [boss, helper] = [sendPlane(401101), sendPlane(301101)];
  EnemyBirthMgr.ins.map_list = [];
  boss.reduceHealth(1e9);
  expect([boss.isdie, helper.isdie]).toEqual([true, false]);
});

test('once the last boss has fallen, nobody is warned of rockets that no longer come', () => {
  fight = new Fight({ level: 23 });
  const notices: unknown[] = [];
  // The array is the list of what was heard and also the target of the listener, so the same pair
  // must be given to GameEvent.off.
  const hear = (kind: unknown) => void notices.push(kind);
  const bosses = () => fight.screen.enemy.getComponentsInChildren<Enemy>('Enemy').filter((one) => one.isBoss);
  until(() => bosses().length > 0, 30);
  GameEvent.on(GameNoticeEnum.GAMEUI, hear, notices);
  until(() => notices.includes(GameNoticeEnum.rocketWarning));
  // Empties the array in place, because hear goes on adding to this very one. From here on it
  // holds only what is announced after the last boss was struck.
  notices.length = 0;
  bosses()[0].reduceHealth(1e9);
  expect(fight.finish()).toBe(backToHallEnum.win);
  GameEvent.off(GameNoticeEnum.GAMEUI, hear, notices);
  expect(notices).not.toContain(GameNoticeEnum.rocketWarning);
});

test('endless shots cost a veteran as much as a novice, and more with each round', () => {
  /** The share of the plane's health that a shot costs. */
  const hit = (passed: number, endless: number, enemy: number) => {
    // playerAt gets the level that comes after the last one passed.
    fight = new Fight({ endless, player: playerAt(passed + 1) });
    fight.game.stopSchedules();
    const { atk } = sendPlane(enemy).guns[0]!.data!;
    const { MaxHP } = fight.plane;
    fight.leave();
    return atk! / MaxHP;
  };
  const [marksman, boss] = [301101, 402101];
  expect(hit(99, 1, marksman) / hit(1, 1, marksman)).toBeCloseTo(1);
  // Between rounds 11 and 12 alone, the share must grow by more than half.
  expect(hit(99, 12, marksman) / hit(99, 11, marksman)).toBeGreaterThan(1.5);
  // Weak weapons have a boss for longer.
  expect(hit(1, 1, boss)).toBeLessThan(hit(99, 1, boss));
  quietBattle(1);
});

test('when one of several bosses falls, the large bar shows the next one', () => {
  quietBattle(1);
  const [first, second] = [sendPlane(405101), sendPlane(404101)];
  // The second boss keeps 70 percent of its health, which the label gives as X70 once the first
  // one has gone.
  second.reduceHealth(second.MaxHP * 0.3);
  first.reduceHealth(1e9);
  const { pb_Boss, lbl_Boss } = fight.screen;
  expect([pb_Boss.node.active, lbl_Boss.text]).toEqual([true, 'X70']);
  second.reduceHealth(1e9);
  expect(pb_Boss.node.active).toBe(false);
});

test("a won battle lets the player's own shots fade", () => {
  fight = new Fight({ level: 2, player: newPlayer(1, [[30011]]) });
  fight.game.stopSchedules();
  const { screen } = fight;
  const own = () => screen.bullet.getComponentsInChildren(Bullet).filter((shot) => !shot.isEnemys);
  // Waits for several shots, because every() would also be true of an empty list.
  until(() => own().length > 4);
  Object.assign(fight.game, { nowPlane: 0, totalPlane: 1 });
  fight.game.checkGame();
  fight.play(0.2);
  expect(own().every(({ node }) => node.opacity < 255)).toBe(true);
  fight.play(0.5);
  expect(own()).toEqual([]);
});

test("the plane's bar and the edges of the screen warn before it falls", () => {
  quietBattle(1);
  const { screen } = fight;
  const { MaxHP } = Player.inst!;
  // Health goes up again at the end, from 0.2 to 0.9, so the red rim must also disappear, not just
  // appear.
  const looks = [0.8, 0.4, 0.2, 0.9].map((share) => {
    screen.changeBlood(share * MaxHP, MaxHP, false);
    fight.play(0.3);
    const color = screen.pb_HP.node.find('bar')!.getComponent(Sprite)!.picture.split('/').at(-1);
    return [color, screen.node.find('rim')!.opacity > 0];
  });
  expect(looks).toEqual([['green', false], ['orange', false], ['red', true], ['green', false]]); // prettier-ignore
  screen.changeBlood(0.2 * MaxHP, MaxHP, false);
  // The rim is up again at a fifth of the health; winning has to take it away although the health
  // hasn't risen.
  Object.assign(fight.game, { nowPlane: 0, totalPlane: 1 });
  fight.game.checkGame();
  fight.play(0.5);
  expect(screen.node.find('rim')!.opacity).toBe(0);
});
