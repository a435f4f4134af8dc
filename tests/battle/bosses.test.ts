/*
 * Plays battles against bosses step by step and checks what is left on the screen, in the counters
 * and in the guns. A single variable holds the battle under test: a test fills it itself or
 * through quietBattle, and the hook after each test leaves it. In most quiet battles a boss is
 * sent by the id of its row, then nextStage and winStage take turns, one pair for each stage,
 * until it falls. The tables of rows are shared, so a test that changes a row also puts it back.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { Animation, director } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import BossExcel from 'client/Script/data/BossExcel';
import BossPartExcel from 'client/Script/data/BossPartExcel';
import CommonRes from 'client/Script/data/CommonRes';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import GunExcel from 'client/Script/data/GunExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { backToHallEnum } from 'client/Script/game/type/Enum';
import { bgMove } from 'client/Script/game/war/bgMove';
import type { Enemy } from 'client/Script/game/war/Enemy';
import type { EnemyBoss } from 'client/Script/game/war/EnemyBoss';
import type { EnemyBossPart } from 'client/Script/game/war/EnemyBossPart';
import type { enemyLand } from 'client/Script/game/war/enemyLand';
import { Player } from 'client/Script/game/war/Player';
import { dodger } from './dodger';
import { Fight } from './Fight';
import { loadContent } from './loadContent';
import { grownPlayer } from './newPlayer';

let fight: Fight;

beforeAll(loadContent);
beforeEach(() => {
  for (const what of ['sendPlayerCountKillPlane', 'sendClientData'] as const) {
    vi.spyOn(WskMgr.ins, what).mockResolvedValue(undefined as never);
  }
});
// Leaves the battle even when an expectation failed halfway. The first test has already left its
// fight by then, so leave() has to bear a second call.
afterEach(() => {
  fight.leave();
  vi.restoreAllMocks();
});

test.each([5, 10, 15, 20, 25, 30])(
  'the boss of level %i is fought to an end, in the same way each time',
  (level) => {
    const runs = [1, 2].map(() => {
      fight = new Fight({ level, seed: 3, pilot: dodger, player: grownPlayer(level - 1) });
      expect([backToHallEnum.win, backToHallEnum.lose]).toContain(fight.finish(240));
      // The next random number is part of the record: two runs that end alike but drew a different
      // number of times would still differ here. All of it is read before leave().
      const told = [fight.result, fight.seconds, Player.inst?.hp, fight.game.goldNum, director.chance.next()];
      fight.leave();
      return told;
    });
    expect(runs[1]).toEqual(runs[0]);
  },
);

/** A battle in which nothing comes but what a test sends. */
function quietBattle(): void {
  fight = new Fight({ level: 10 });
  fight.game.stopSchedules();
}

function send(enemyID: number, isRandomBirth = false): EnemyBoss {
  const { enemy, blood } = fight.screen;
  fight.screen.createBoss({ level: 10, showtime: 0, enemyID }, enemy, blood, isRandomBirth);
  return enemy.getComponentsInChildren<EnemyBoss>('EnemyBoss').at(-1)!;
}

const parts = () => fight.screen.enemy.getComponentsInChildren<EnemyBossPart>('EnemyBossPart');
/**
 * A part counts as open once it is set up and its invincible time has run out. Like the list
 * above, this takes in the parts of every boss on the screen.
 */
const open = () => parts().filter((one) => one.isinit && one.invincibleTime <= 0);

/** Plays on until the next stage is fought, or the boss is gone. */
function nextStage(): void {
  // Stops early at the first open part, or when no parts are left. After 600 steps it gives up
  // without failing, so the caller's expectations have to notice that. The player is made
  // invincible anew before each step, so that the wait does not cost the battle.
  for (let i = 0; i < 600 && !open().length && parts().length; i++) {
    Player.inst!.isInvincible = 1;
    fight.step();
  }
}

function winStage(): void {
  // The list is made once, before the first blow, so a part that opens because another fell is not
  // struck in the same round.
  for (const one of open()) one.reduceHealth(one.hp);
}

describe('a boss of many parts', () => {
  test('has all the parts of its rows, and leaves nothing behind', () => {
    const complaints = (['warn', 'error'] as const).map((kind) => vi.spyOn(console, kind));
    quietBattle();
    // Keyed by model, so that rows sharing one collapse into the last of them, and each model is
    // fought once.
    const models = new Map(Object.entries(BossExcel.boss).map(([id, row]) => [row!.res, Number(id)]));
    expect(models.size).toBe(8);
    for (const id of models.values()) {
      const done = fight.game.nowPlane;
      const boss = send(id);
      fight.play(0.1);
      expect(parts()).toHaveLength(String(BossExcel.boss[id]!.part).split(';').length);
      const stages = boss.stageList.length;
      for (let stage = 1; stage <= stages; stage++) {
        nextStage();
        expect([boss.stageID, fight.game.nowPlane]).toEqual([stage, done]);
        winStage();
      }
      fight.play(4);
      expect([boss.valid, fight.game.nowPlane - done]).toEqual([false, 1]);
      expect([fight.screen.blood.children, fight.screen.pb_Boss.node.active]).toEqual([[], false]);
    }
    for (const complaint of complaints) expect(complaint).not.toHaveBeenCalled();
  });

  test('shows the health of its parts, and loses no more than a part has left', () => {
    quietBattle();
    const boss = send(9021002);
    nextStage();
    const { screen } = fight;
    expect([screen.lbl_Boss.text, open().length]).toEqual(['X100', 4]);
    const [first] = open();
    const { MaxHP, hp } = first;
    expect(MaxHP).toBe(Math.floor(133260 * 0.3666));
    // The part has 48853 health (133260 * 0.3666, cut to a whole number), and this leaves 5. The
    // next blow of 500 may take only those 5, and the third meets a dead part, so the boss loses
    // 48853 in all and not 49848.
    first.reduceHealth(hp - 5);
    first.reduceHealth(500);
    first.reduceHealth(500);
    expect([first.hp, boss.MaxHP - boss.curHP, first.isdie]).toEqual([0, MaxHP, true]);
    expect(screen.lbl_Boss.text).toBe('X88');
    fight.game.runing = false;
    open()[0].reduceHealth(50);
    expect(boss.MaxHP - boss.curHP).toBe(MaxHP);
  });

  test('ends, and the shots of enemies with it; time slows down for a moment', () => {
    quietBattle();
    send(901101);
    const { bullet } = fight.screen;
    const shots = () => bullet.children.filter(({ group }) => group === collisionGroups.indexOf('e_bullet'));
    const held = vi.spyOn(director, 'slow');
    let most = 0;
    for (let stage = 0; stage < 9 && parts().length; stage++) {
      nextStage();
      for (let i = 0; i < 300; i++) {
        Player.inst!.isInvincible = 1;
        fight.step();
      }
      // Counted before the stage is won, because the end of the boss clears the list that is
      // checked below; the peak proves that there were shots to clear.
      most = Math.max(most, shots().length);
      winStage();
    }
    expect([most > 5, shots()]).toEqual([true, []]);
    fight.play(3);
    expect(held).toHaveBeenCalledTimes(1);
  });

  test('a body without parts to lose changes its attack at half its health', () => {
    quietBattle();
    send(9051002);
    nextStage();
    winStage();
    nextStage();
    const [body] = open();
    const ids = () => new Set(body.guns.map(({ gunID }) => Number(gunID)));
    const first = ids();
    // Stops just short of half: with 1000 health, 499 are lost and 501 left, so the guns stay. Two
    // more leave 499, and then no gun of the first set may remain.
    body.reduceHealth(Math.floor(body.MaxHP / 2) - 1);
    expect(ids()).toEqual(first);
    body.reduceHealth(2);
    expect([...ids()].filter((id) => first.has(id))).toEqual([]);
    fight.play(9);
    const shots = fight.screen.bullet.children.filter(({ name }) => name.includes('enemy'));
    expect(new Set(shots.map(({ name }) => name)).size).toBeGreaterThan(2);
  });

  test('those that are left of its parts change their attack when half of them are gone', () => {
    quietBattle();
    send(9021002);
    nextStage();
    const guns = () => open().map(({ guns: [gun] }) => gun.gunID);
    const first = guns();
    open()[0].reduceHealth(1e9);
    // Four parts are open at first. With one gone, the other three keep their guns; with the
    // second gone, half are lost, and the two that remain must have new ones.
    expect(guns()).toEqual(first.slice(1));
    open()[0].reduceHealth(1e9);
    expect(guns().filter((id) => first.includes(id))).toEqual([]);
  });

  test.each([
    [9061002, 'dieBoss6'],
    [9071001, 'dieBoss7'],
  ])('%i goes up as a great one, though its row names no such end', (id, end) => {
    quietBattle();
    const boss = send(id);
    for (let stage = 0; stage < 4 && boss.valid; stage++) {
      nextStage();
      winStage();
    }
    fight.play(0.5);
    expect([fight.screen.effect.find(end)?.live, boss.valid]).toEqual([true, true]);
    fight.play(4);
    expect(boss.valid).toBe(false);
  });

  test('each stage has its music, its speed and its own waves, which end with it', () => {
    quietBattle();
    const music = vi.spyOn(AudiosMgr, 'playMusic');
    const boss = send(9021001);
    const ground = fight.screen.gameBG!.getComponentInChildren(bgMove)!;
    const speed = vi.spyOn(ground, 'setSpeed');
    nextStage();
    expect(music.mock.calls).toEqual([['bgm_fight_boss_902']]);
    const sent = () => fight.screen.enemy.getComponentsInChildren<EnemyBoss>('Enemy');
    for (let i = 0; i < 12 && !sent().length; i++) fight.play(1);
    expect(sent().length).toBeGreaterThan(0);
    winStage();
    fight.play(1);
    // The wave vanishes with the stage and is not counted as shot down: the counter stays at 0.
    expect([sent(), fight.game.nowPlane]).toEqual([[], 0]);
    nextStage();
    expect([boss.stageID, music.mock.calls.length]).toEqual([2, 1]);
    winStage();
    fight.play(4);
    expect(speed.mock.calls).toEqual([[600], [800], [600]]);
  });

  test('one that another has sent is not counted; one with a follower hands over to it', () => {
    quietBattle();
    const row = BossExcel.boss[9051002]!;
    const fell = (isRandomBirth: boolean) => {
      send(9051002, isRandomBirth);
      for (let stage = 0; stage < 2; stage++) {
        nextStage();
        winStage();
      }
      fight.play(4);
      return fight.game.nowPlane;
    };
    expect(fell(true)).toBe(0);
    // The row belongs to the shared table. Without the finally block, a failed expectation would
    // leave the follower in place for later tests.
    row.bossNext = 9021002;
    try {
      expect(fell(false)).toBe(0);
    } finally {
      delete row.bossNext;
    }
    expect(fight.screen.enemy.getComponentsInChildren<EnemyBoss>('EnemyBoss')[0].planeID).toBe(9021002);
  });

  test('parts that are lost before their stage leave no stage without an end', () => {
    quietBattle();
    const boss = send(9021002);
    nextStage();
    // Kills the parts of stage 2 while stage 1 is still being fought. Winning stage 1 must then
    // finish the boss, or it would wait for a stage with nobody in it.
    for (const one of parts()) if (one.stage === 2) one.death();
    expect(boss.stageID).toBe(1);
    winStage();
    fight.play(6);
    expect([boss.valid, fight.game.nowPlane]).toEqual([false, 1]);
  });

  test('parts that nothing can hurt hold a stage only by themselves, and go with their boss', () => {
    quietBattle();
    const boss = send(9021002);
    const rows = String(boss.bossInfo!.part)
      .split(';')
      .map((id) => BossPartExcel.bossPart[id]!);
    const armoured = [...rows.filter(({ stage }) => stage === 2), rows[0]];
    // Set after the boss was sent but before its parts open, and that is early enough to take
    // effect. One part of the first stage and all of the second become untouchable.
    for (const row of armoured) row.untouched = 1;
    try {
      nextStage();
      expect(open().length).toBe(3);
      winStage();
      nextStage();
      // A stage made up of untouchable parts alone does not end by itself: nextStage runs through
      // all its steps and finds nothing open.
      expect([boss.stageID, open(), boss.curHP > 0]).toEqual([2, [], true]);
      boss.death();
      expect([fight.screen.pb_Boss.node.active, fight.screen.blood.children]).toEqual([false, []]);
    } finally {
      for (const row of armoured) delete row.untouched;
    }
  });

  test('waits while the battle rests', () => {
    quietBattle();
    const boss = send(9021002);
    nextStage();
    winStage();
    fight.play(0.2);
    fight.game.runing = false;
    const { y } = boss.node;
    fight.play(8);
    expect([boss.stageID, open(), boss.node.y]).toEqual([1, [], y]);
    fight.game.runing = true;
    nextStage();
    expect([boss.stageID, open().length]).toEqual([2, 5]);
  });

  test('its parts grow with each endless round', () => {
    fight = new Fight({ endless: 23 });
    fight.game.stopSchedules();
    send(902101);
    fight.play(0.1);
    // 119988 * 1.4 is 167983.2, cut to 167983.
    expect([parts()[0].MaxHP, parts()[0].atk]).toEqual([Math.floor(119988 * 1.4), 7875]);
  });
});

test('a boss in one body changes its attack once, at half its health, for guns as strong as their rows say', () => {
  quietBattle();
  const { enemy, blood } = fight.screen;
  const row = { level: 10, showtime: 0, enemyID: 4021001, flyin: 'boss_4001_1', flyinSpeed: 3 };
  fight.screen.createEnemyPlane(row, enemy, blood);
  fight.play(0.1);
  const boss = enemy.getComponentsInChildren<Enemy>('Enemy').find(({ isBoss }) => isBoss)!;
  const ids = () => boss.guns.map(({ gunID }) => Number(gunID));
  expect(ids()).toEqual([402100101, 402100102, 402100103]);
  const later = GunExcel.gun[402100122]!;
  // Power is tripled only around the blow that changes the guns. A ratio of 3 afterwards shows
  // that the row was read at that moment; undoing it at once keeps the table intact even if an
  // expectation fails.
  later.power *= 3;
  boss.reduceHealth(boss.MaxHP * 0.6);
  later.power /= 3;
  expect(ids()).toEqual([402100121, 402100122, 402100123]);
  const [first, second] = boss.guns.map(({ data }) => data!.atk);
  expect(second! / first!).toBeCloseTo(3);
  boss.reduceHealth(boss.MaxHP * 0.2);
  expect(ids()).toEqual([402100121, 402100122, 402100123]);
});

test('an enemy on the ground goes with it, and is counted when the ground has taken it', () => {
  quietBattle();
  const { enemyLand: ground, effect, blood } = fight.screen;
  const tankId = 990001;
  PlaneExcel.plane[tankId] = { ...PlaneExcel.plane[1001001]!, layerType: 1 };
  const stand = () => {
    const row = { level: 10, showtime: 0, enemyID: tankId, flyin: 'boss_4001_1', invincible: 9 };
    fight.screen.createEnemyPlane(row, ground, blood);
    const tank = ground.getComponentsInChildren<enemyLand>('enemyLand').at(-1)!;
    // With its own animation stopped and y at 0, the movement that remains to the tank comes from
    // its parent node.
    tank.getComponent(Animation)!.stop();
    tank.node.y = 0;
    tank.parnetNode!.y = 500;
    return tank;
  };
  const tank = stand();
  tank.setInvincibleEffect();
  fight.play(2);
  // The light stays where it was first shown, for as long as the tank lives.
  expect(tank.parnetNode!.y).toBeLessThan(500);
  expect(effect.find(CommonRes.res.ef_skill_Invincible.path)?.y).toBe(500);
  tank.reduceHealth(1e9);
  expect([fight.game.nowPlane, effect.children, blood.children]).toEqual([1, [], []]);
  expect(ground.children).toHaveLength(1);

  const passed = stand();
  // Down here the tank is taken off without a shot, and the counter still rises, from 1 to 2.
  passed.parnetNode!.y = -2350;
  fight.play(0.1);
  expect([passed.isdie, fight.game.nowPlane]).toEqual([true, 2]);
  delete PlaneExcel.plane[tankId];
});
