/*
 * Plays battles in simulated time and checks what they leave behind: health, counters, screens and
 * messages to the server. A test puts its battle in the shared variable fight, moves it on with
 * step, play or finish, or calls the game's own methods to reach a situation quickly. Spies catch
 * outgoing messages in sent, and afterEach clears the battle away. The managers are singletons
 * that outlive a battle, so one battle has to be left before the next begins.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { director, input, ProgressBar } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { GameLanch } from 'client/Script/GameLanch';
import BossExcel from 'client/Script/data/BossExcel';
import { BuffMgr, GamesBuffEnum } from 'client/Script/game/manager/BuffMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { backToHallEnum, BuffTypeEnum, GamesEnum } from 'client/Script/game/type/Enum';
import type { VictoryEndlessUI } from 'client/Script/game/ui/VictoryEndlessUI';
import { Bullet } from 'client/Script/game/war/Bullet';
import { EnemyBirthMgr } from 'client/Script/game/war/EnemyBirthMgr';
import type { Enemy } from 'client/Script/game/war/Enemy';
import { Player } from 'client/Script/game/war/Player';
import { dodger } from './dodger';
import { Fight } from './Fight';
import { loadContent } from './loadContent';
import { playerAt } from './newPlayer';
import { survey } from './survey';

let fight: Fight;
/**
 * Emptied in place before each test, not replaced, since the spies push to this very array. The
 * second entry is the battle's time in seconds.
 */
const sent: [what: string, at: number, ...args: unknown[]][] = [];

beforeAll(loadContent);

beforeEach(() => {
  sent.length = 0;
  for (const what of ['sendPlayerCountKillPlane', 'sendPlayerClickRecord', 'sendClientData'] as const) {
    vi.spyOn(WskMgr.ins, what).mockImplementation(async (...args: unknown[]) => {
      // The question mark is for messages sent while the first Fight is still being built, before
      // the variable is set.
      sent.push([what, fight?.seconds ?? 0, ...args]);
    });
  }
});

afterEach(() => {
  fight.leave();
  vi.restoreAllMocks();
});

/** The first plane of the game, sent by hand. */
const ahead = { showtime: 0, enemyID: 1001001, flyin: 'line_1001_1', flyinSpeed: 3 };

const enemies = () => fight.screen.enemy.getComponentsInChildren<Enemy>('Enemy');

describe('a simple pilot wins', () => {
  // The next random number is part of the story: it gives away a run that drew more numbers than
  // the other, even when time and health agree.
  const story = () => {
    const { plane, seconds } = fight;
    return [seconds, plane.hp, sent.at(-1), director.chance.next()];
  };

  test.each([1, 2])('level %i, in the same way each time', (level) => {
    const runs = [1, 2].map(() => {
      const start = process.cpuUsage();
      fight = new Fight({ level, seed: 5, pilot: dodger });
      expect(fight.finish()).toBe(backToHallEnum.win);
      const { user, system } = process.cpuUsage(start);
      const told = story();
      // Has to come after story(), as leaving steps the engine once more, and before the next
      // Fight, which uses the same GameMgr. afterEach leaves the last run again, so leave() must
      // bear a second call.
      fight.leave();
      return { told, seconds: (user + system) / 1e6 };
    });
    expect(runs[1].told).toEqual(runs[0].told);
    // Far more than it takes: work takes longer, too, where many others work.
    expect(Math.min(...runs.map(({ seconds }) => seconds))).toBeLessThan(5);
  });
});

test.each([11, 36, 58])('strong weapons leave a full sky on level %i', (level) => {
  const { planes, life, empty } = survey(level);
  expect(planes).toBeGreaterThan(4);
  expect(life).toBeGreaterThan(0.8);
  expect(empty).toBeLessThan(2);
});

test('heavy planes burn whoever stays below them, however strong the weapons are', () => {
  fight = new Fight({ level: 54, player: playerAt(54), pilot: () => ({ x: -210, y: -500 }) });
  fight.play(7);
  const { hp, MaxHP } = Player.inst!;
  expect(hp / MaxHP).toBeLessThan(0.7);
});

test.each([
  [1, 449, 5625],
  [2, 598, 6840],
])('on level %i the first plane has %i hit points and hits for %i', (level, hp, damage) => {
  fight = new Fight({ level });
  fight.screen.createEnemyPlane({ ...ahead, level }, fight.screen.enemy, fight.screen.blood);
  const [enemy] = enemies();
  expect(enemy.MaxHP).toBe(hp);
  expect(enemy.guns.map(({ data }) => data!.atk)).toEqual([damage]);
});

test('rows come at their moment on an exact clock, in the order of the table', () => {
  fight = new Fight({ level: 1 });
  const clock = vi.spyOn(EnemyBirthMgr, 'playEnemy');
  const made = vi.spyOn(fight.screen, 'createEnemyPlane');
  Player.inst!.isInvincible = Infinity;
  fight.play(8.5);
  const rows = made.mock.calls.map(([row]) => row);
  expect(rows.filter(({ showtime }) => showtime === 8).map(({ id }) => id)).toEqual(['1008', '1071', '1081']);
  fight.play(4.5);
  // The clock counts in hundredths from 0.01, so call 1234, at index 1233, has to read 12.34. toBe
  // allows no rounding error: adding 0.01 over and over would drift away from it.
  expect(clock.mock.calls[1233][0]).toBe(12.34);
});

test('after the last enemy the plane flies out, then the kills are sent, then the hall opens', () => {
  fight = new Fight({ level: 1 });
  fight.play(1);
  const start = fight.seconds;
  DataMgr.ins.setPlayerCountKillPlane(7);
  // Each call reports one enemy as gone, so the last one wins the battle without a shot.
  for (let i = 0; i < fight.game.totalPlane; i++) fight.game.checkGame();
  expect(Player.inst!.isInvincible).toBe(5);
  fight.finish();
  const [[, report, kills]] = sent;
  expect(kills).toBe(7);
  // With one digit, toBeCloseTo allows less than 0.05 either way: the report comes 3.5 seconds
  // after the last enemy, and the hall opens one second after the report.
  expect(report - start).toBeCloseTo(3.5, 1);
  expect(fight.seconds - start).toBeCloseTo(4.5, 1);
  expect([fight.result, fight.game.gameState]).toEqual([backToHallEnum.win, GamesEnum.init]);
});

test('a won battle calms down: shots go out, guns rest, and all that lies about is caught', () => {
  fight = new Fight({ level: 1 });
  const { game, screen } = fight;
  game.stopSchedules();
  screen.createEnemyPlane({ ...ahead, level: 1, posX: 400 }, screen.enemy, screen.blood);
  const shots = () => screen.bullet.getComponentsInChildren(Bullet);
  const [{ guns }] = enemies();
  fight.play(1);
  guns[0].fire();
  expect(shots().filter(({ isEnemys }) => isEnemys)).not.toEqual([]);

  const gold = game.goldNum;
  // In the farthest corner from the plane.
  game.dropItem(1, { x: -470, y: 1000 });
  // One enemy short of the total, so the next death is the last and wins the battle.
  game.nowPlane = game.totalPlane - 1;
  enemies()[0].death(false);
  fight.play(1.2);
  expect(shots().filter(({ isEnemys }) => isEnemys)).toEqual([]);
  fight.play(1);
  expect([shots(), game.goldNum - gold]).toEqual([[], 8]);
});

test('haze hides a ground that stands below a boss, but not one that stops with the last enemy', () => {
  fight = new Fight({ level: 1 });
  const { game, screen } = fight;
  const haze = screen.gameBG!.find('haze')!;
  const after = (speed: number) => {
    game.setBGSpeed(speed);
    fight.play(0.9);
    return Math.round(haze.opacity);
  };
  // The order within the array matters: standing still brings the haze first, then speed has to
  // clear it to 0 within 0.9 seconds.
  expect([after(0) > 150, after(600)]).toEqual([true, 0]);
  for (let i = 0; i < game.totalPlane; i++) game.checkGame();
  expect(after(0)).toBe(0);
});

test('endless enemies grow with each round, and a win leads on', () => {
  // The third time round the eleven levels.
  fight = new Fight({ endless: 23 });
  const { game, screen } = fight;
  screen.createEnemyPlane({ ...ahead, level: 1 }, screen.enemy, screen.blood);
  // Rounded down: 2994 * 1.4 = 4191.6 gives 4191, where the same plane has 449 on main level 1.
  expect(enemies()[0].MaxHP).toBe(Math.floor(2994 * 1.4));
  game.overGame();
  fight.play(1.1);
  const victory = fight.open<VictoryEndlessUI>('VictoryEndlessUI');
  expect([victory.lbl!.text, game.runing]).toEqual(['LEVEL:24', false]);
  expect(sent).toEqual([]);
  victory.touchBack();
  // none is not null: null would mean that the hall has not opened at all.
  expect([fight.result, game.gameState]).toEqual([backToHallEnum.none, GamesEnum.init]);
});

test('a beginner has to fly to both sides before anything comes', () => {
  fight = new Fight({ level: 1, isBeginner: true });
  const { screen, game } = fight;
  fight.play(3);
  expect(enemies()).toHaveLength(0);
  input.feed('start', 1, { x: 0, y: 0 });
  // A step between the moves lets the game see each position: left, right, then far outside. The
  // plane stops at 480 although the finger goes on to 2000.
  for (const x of [-60, 60, 2000]) {
    fight.step();
    input.feed('move', 1, { x, y: 0 });
  }
  fight.play(1.1);
  input.feed('end', 1, { x: 0, y: 0 });
  expect(game.goGuide).toBe(false);
  expect([screen.player.x, screen.player.y]).toEqual([480, -400]);
  expect(enemies()).toHaveLength(1);
  expect(sent.map(([, , name]) => name)).toEqual(['game_guide_move', 'game_guide_finish']);
  // Nobody is shot down here, and the bar doesn't threaten with it.
  Player.inst!.isInvincible = 0;
  // Far more damage than the plane has health. With isInvincible at 0, it is the guide that keeps
  // the plane alive and the bar at 0.2.
  Player.inst!.reduceHealth(1e9);
  fight.play(0.2);
  expect([Player.inst!.isdie, screen.pb_HP.progress]).toEqual([false, 0.2]);
  // Winning it ends the guide, also when an earlier level's notice was lost.
  game.overGame();
  fight.finish();
  expect(DataMgr.ins.checkGuideOver()).toBe(true);
});

test('an enemy is safe until it is on the screen, shows its wounds, and comes back whole', () => {
  fight = new Fight({ level: 1 });
  const { screen, game } = fight;
  const send = () => {
    screen.createEnemyPlane({ ...ahead, level: 1 }, screen.enemy, screen.blood);
    return enemies().at(-1)!;
  };
  const enemy = send();
  enemy.reduceHealth(9999);
  expect(enemy.hp).toBe(449);

  fight.play(0.8);
  enemy.reduceHealth(224);
  const bar = screen.blood.children[0];
  expect([bar.opacity, bar.getComponent(ProgressBar)!.progress]).toEqual([255, 225 / 449]);
  // Clips move planes last in a frame, and bars follow in the next one.
  expect(Math.abs(bar.y - (enemy.node.worldPosition.y - enemy.node.height / 2 - 20))).toBeLessThan(9);
  const kills = DataMgr.ins.getPlayerCountKillPlane();
  enemy.reduceHealth(9999);
  enemy.reduceHealth(9999);
  expect([game.nowPlane, DataMgr.ins.getPlayerCountKillPlane() - kills]).toEqual([1, 1]);
  expect([screen.blood.children, enemy.node.parent]).toEqual([[], null]);

  const again = send();
  expect([again, again.hp, again.isdie, again.ishit]).toEqual([enemy, 449, false, false]);
  // Its way ends below the screen: it is done, but nobody has shot it down.
  fight.play(6);
  expect(again.node.parent).toBe(null);
  expect(DataMgr.ins.getPlayerCountKillPlane() - kills).toBeLessThan(20);
});

test.each([60, 30])('at %i frames a second, no finger is so fast that it slips past a shot', (rate) => {
  const goal = { x: 0, y: -400 };
  fight = new Fight({ level: 1, rate, pilot: () => goal });
  const { screen, game, plane } = fight;
  game.stopSchedules();
  screen.createEnemyPlane({ ...ahead, level: 1, posX: 400 }, screen.enemy, screen.blood);
  fight.play(1);
  enemies()[0].guns[0].fire();
  const [shot] = screen.bullet.getComponentsInChildren(Bullet).filter(({ isEnemys }) => isEnemys);
  shot.defVelocity = { x: 0, y: 0 };
  // The shot stands between start and goal. At 30 frames a second the finger moves 1800 / 30 = 60
  // a frame, so x goes 0, 60, 120, 180, 240 and jumps over 210. The hit must be found although no
  // frame ends on the shot.
  shot.setPosition({ x: 210, y: -380 });
  goal.x = 400;
  fight.play(0.5);
  expect([screen.player.x, plane.hp < plane.MaxHP]).toEqual([400, true]);
});

test('a plane that has passed the player holds its fire', () => {
  fight = new Fight({ level: 1 });
  const { screen, game } = fight;
  game.stopSchedules();
  const slow = { flyin: 'march_2001_1', flyinSpeed: 1 };
  screen.createEnemyPlane({ ...ahead, ...slow, level: 1, posX: 400 }, screen.enemy, screen.blood);
  const [{ node, guns }] = enemies();
  const fire = vi.spyOn(guns[0], 'fire');
  while (node.worldPosition.y > 0) fight.step();
  const shots = fire.mock.calls.length;
  expect(shots).toBeGreaterThan(0);
  while (node.worldPosition.y > screen.player.y) fight.step();
  // Shots before this point only prove that the gun works. Afterwards the plane must still have a
  // parent, or the silence would merely mean that it has gone.
  fire.mockClear();
  fight.play(4.5);
  expect([node.parent === null, fire.mock.calls.length]).toEqual([false, 0]);
});

test('nothing of a battle reaches the next one', () => {
  fight = new Fight({ level: 1 });
  const next = vi.spyOn(GameLanch.ins, 'nextGame').mockReturnValue();
  BuffMgr.ins.addBuff(GamesBuffEnum.atk, 100, 60);
  EnemyBirthMgr.addStageEnemy([[{ ...ahead, level: 1 }]], [], '57');
  Object.assign(fight.game, { weaponLevel: 3, goldNum: 80 });
  fight.game.nextGame();
  const { weaponLevel, goldNum, MapSchedule } = fight.game;
  expect([weaponLevel, goldNum, MapSchedule, BuffMgr.ins.gameBuff.size]).toEqual([1, 0, null, 0]);
  expect(EnemyBirthMgr.ins.map_stageEnemyList.size).toBe(0);
  expect(next).toHaveBeenCalledOnce();
});

test('a buff that other code gives during a battle runs out', () => {
  fight = new Fight({ level: 1 });
  // Written into the table directly, not through addBuff. buff is the same object as the entry, so
  // the test can watch its time run down.
  const buff = (fight.game.gameBuff[BuffTypeEnum.atkSpeed_sustain] = { time: 1 });
  fight.play(0.5);
  expect(buff.time).toBeCloseTo(0.5, 1);
  fight.play(1);
  // By now 1.5 seconds have passed for a buff of 1, and the time has to stop at 0, not go below.
  expect(buff.time).toBe(0);
});

test('what cannot come is counted once, and the battle ends', () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  fight = new Fight({ level: 1 });
  const { screen, game } = fight;
  const row = { ...ahead, level: 1 };
  screen.createEnemyPlane({ ...row, flyin: 'nowhere' }, screen.enemy, screen.blood);
  screen.createBoss({ ...row, enemyID: 77 }, screen.enemy, screen.blood);
  // The third way to fail, after an unknown flight path and a boss id without a row: a row whose
  // res does not exist. The table is shared, so the row is deleted again before other tests can
  // meet it.
  BossExcel.boss[78] = { ...BossExcel.boss[901101]!, res: 'nothing' };
  screen.createBoss({ ...row, enemyID: 78 }, screen.enemy, screen.blood);
  delete BossExcel.boss[78];
  // Each failure counts as one enemy gone; otherwise nowPlane could not reach totalPlane and the
  // battle would not end. The last argument, true, leaves the count as it is.
  expect(game.nowPlane).toBe(3);
  screen.createEnemyPlane({ ...row, flyin: 'nowhere' }, screen.enemy, screen.blood, true);
  expect(game.nowPlane).toBe(3);
  expect(GameMgr.ins.gameState).toBe(GamesEnum.runing);
});
