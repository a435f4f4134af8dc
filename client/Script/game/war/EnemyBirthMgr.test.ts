/*
 * Drives the enemy spawner with hand-made level rows and compares what comes, and when, with a
 * written log. The registered screen logs planes and bosses instead of making them, and a listener
 * on GAMEUI logs the warnings. Level spawns are driven by passing clock times in directly, boss
 * waves by advancing the director's timers.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Component, director, Node, node, part, register } from 'engine';
import type { SpawnRow } from 'client/Script/data/battle/rows';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { battle } from './Battle';
import { EnemyBirthMgr } from './EnemyBirthMgr';

/** What has come, in order: planes by their place, warnings by their kind. */
const log: string[] = [];

class Screen extends Component {
  static ins: Screen;
  enemy = new Node('enemy');
  blood = new Node('blood');
  enemyLand = new Node('enemyLand');
  /**
   * Planes of a boss's waves arrive with isRandomBirth set and are logged as "sent"; those of the
   * level show the layer they were put into.
   */
  createEnemyPlane({ posX }: SpawnRow, layer: Node, _bars: Node, isRandomBirth: boolean): void {
    log.push(`${isRandomBirth ? 'sent' : layer.name} ${posX}`);
  }
  createBoss({ posX }: SpawnRow): void {
    log.push(`boss ${posX}`);
  }
}
register('GameUI', Screen);
class Host extends Component {
  static ins: Host;
}
register('GameUISchedule', Host);

let rows: SpawnRow[];
const row = (showtime: number, posX: number, more: Partial<SpawnRow> = {}): SpawnRow => ({
  ...{ level: 1, enemyID: 1001001, showtime, posX },
  ...more,
});

beforeEach(() => {
  log.length = 0;
  Screen.ins = part(Screen);
  Host.ins = part(Host);
  director.run(node('battle', { with: [Screen.ins, Host.ins] }));
  // Reads rows only when it is called, so a test can assign them after this set-up.
  vi.spyOn(DataMgr.ins, 'getLevelInfoArray').mockImplementation(() => rows);
  GameEvent.on('GAMEUI', (kind: string, x = '') => log.push(`warning ${kind} ${x}`.trim()));
});

afterEach(() => {
  GameEvent.remove('GAMEUI');
  EnemyBirthMgr.clearStageEnemy();
  vi.restoreAllMocks();
});

/** Runs the battle clock, and notes the moments at which something comes. */
function play(seconds: number): string[] {
  const { enemy, blood, enemyLand } = Screen.ins;
  const story: string[] = [];
  // Counts whole ticks and divides, because adding 0.01 again and again would gather rounding
  // errors and spoil the logged times.
  for (let tick = 1; tick <= seconds * 100; tick++) {
    log.length = 0;
    EnemyBirthMgr.playEnemy(tick / 100, enemy, blood, enemyLand);
    if (log.length) story.push(`${tick / 100}: ${log.join(', ')}`);
  }
  return story;
}

test('planes come in groups, bosses and rockets are announced', () => {
  const stop = vi.spyOn(battle, 'stopSchedules').mockReturnValue();
  rows = [
    row(1.006, 3),
    row(1, 1),
    row(1.004, 2),
    row(8, 5, { warnType: 2, warnTime: 1 }),
    row(8, 6, { warnType: 2, warnTime: 2 }),
    row(4, 4, { enemyID: 77, warnType: 1, warnTime: 3 }),
    row(9, 7, { enemyID: 77, warnType: 1, warnTime: -1 }),
    // Nothing can come before the first tick.
    row(0, 0),
  ];
  EnemyBirthMgr.setEnemyInfo(1);
  expect([GameMgr.ins.totalPlane, GameMgr.ins.nowPlane]).toEqual([8, 0]);
  // Times go by hundredths: 1.004 comes with 1, but 1.006 at 1.01. The boss at 4 is announced 3
  // seconds ahead, at 1. The two planes at 8 share one warning time, 7, though the second row asks
  // for 2 seconds. A warnTime of -1 gives no warning.
  expect(play(8.99)).toEqual([
    '0.01: enemy 0',
    '1: enemy 1, enemy 2, warning 3',
    '1.01: enemy 3',
    '4: boss 4',
    '7: warning 4 5, warning 4 6',
    '8: enemy 5, enemy 6',
  ]);
  expect(stop).not.toHaveBeenCalled();
  // The clock starts again at 0.01, yet only the boss at 9 appears: rows that have come don't come
  // twice.
  expect(play(9)).toEqual(['9: boss 7']);
  expect(stop).toHaveBeenCalledOnce();
});

test('the waves of a boss start over until it is gone, and wait while the battle does', () => {
  GameMgr.ins.runing = true;
  rows = [row(1, 1), row(2, 2, { warnType: 2, warnTime: 0.5 })];
  const boss = Object.entries(PlaneExcel.plane).find(([, plane]) => plane!.autoMonsterLv)!;
  EnemyBirthMgr.startWaves(Number(boss[0]), 2, '57');
  expect(director.timers.count).toBe(0);
  EnemyBirthMgr.startWaves(Number(boss[0]), 1, '57');
  director.advance(1.2);
  // The same key again changes nothing.
  EnemyBirthMgr.startWaves(Number(boss[0]), 1, '57');
  GameMgr.ins.runing = false;
  director.advance(10);
  GameMgr.ins.runing = true;
  director.advance(3);
  // The waves run for 1.2 + 3 = 4.2 seconds, as the 10 in between don't count. The first round
  // gives 1, 1.5 (the warning, 2 - 0.5) and 2; the next starts at 2 and gives 3, 3.5 and 4.
  expect(log).toEqual(['sent 1', 'warning 4 2', 'sent 2', 'sent 1', 'warning 4 2', 'sent 2']);
  EnemyBirthMgr.removeStageEnemy('57');
  // Long enough for two more rounds, so an unchanged log shows that the waves have ended.
  director.advance(5);
  expect(log).toHaveLength(6);
  expect(director.timers.count).toBe(0);
});
