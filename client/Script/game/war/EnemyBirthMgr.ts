import type { Node } from 'engine';
import { fastStringSplit } from 'client/Tool/define/cells';
import type { SpawnRow } from 'client/Script/data/battle/rows';
import BossExcel from 'client/Script/data/BossExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { FightModeEnum, GameNoticeEnum } from 'client/Script/game/type/Enum';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { battle } from './Battle';
import { battleScreen } from './battleScreen';
import type { EnemyBoss } from './EnemyBoss';
import type { EnemyUnit } from './EnemyUnit';

/** Rows that come at the same moment. */
type Group = SpawnRow[];

/** A rocket's lane, and when to warn of it. */
interface RocketWarning {
  time: number;
  posX: number;
}

/** What a boss sends again and again while it lives. */
interface StageWaves {
  /** Its own clock, in hundredths of a second. */
  enemyBirthTime: number;
  /** What is left of the present pass, and the whole of it. */
  array: Group[];
  arrayCopy: Group[];
  rocketWarnArray: RocketWarning[][];
  rocketWarnArrayCopy: RocketWarning[][];
}

const isBoss = ({ enemyID }: SpawnRow) =>
  Boolean(BossExcel.boss[enemyID] ?? PlaneExcel.plane[enemyID]?.isBoss);

const host = () => liveScreen('GameUISchedule');

const tick = 0.01;
const [bossWarning, rocketWarning] = [1, 2];

/** All times are compared for equality, as whole hundredths of a second. */
const hundredths = (seconds = 0): number => Math.round(seconds * 100);

/** The clock's first tick is the first moment at which anything can come. */
const momentOf = (row: SpawnRow): number => Math.max(1, hundredths(row.showtime));

const copyOf = <T extends object>(groups: readonly T[][]): T[][] =>
  groups.map((group) => group.map((item) => ({ ...item })));

/** Lines up the rows of a level: what comes when, and the warnings ahead of it. */
function lineUp(rows: readonly SpawnRow[]) {
  const groups: Group[] = [];
  const bossWarnings: number[] = [];
  const rocketWarnings: RocketWarning[][] = [];
  let last = 0;
  let lastRocket = 0;
  for (const row of [...rows].sort((a, b) => a.showtime - b.showtime)) {
    const moment = momentOf(row);
    if (moment !== last) groups.push([]);
    groups.at(-1)!.push(row);
    last = moment;

    const ahead = hundredths(row.warnTime);
    if (ahead < 0) continue;
    const time = (moment - ahead) / 100;
    if (row.warnType === bossWarning) bossWarnings.push(time);
    if (row.warnType !== rocketWarning) continue;
    if (moment !== lastRocket) rocketWarnings.push([]);
    rocketWarnings.at(-1)!.push({ time, posX: row.posX ?? 0 });
    lastRocket = moment;
  }
  return { groups, bossWarnings, rocketWarnings };
}

function wavesIn(level: number) {
  const rows = level ? DataMgr.ins.getLevelInfoArray(level) : undefined;
  return rows?.length ? lineUp(rows) : null;
}

/** The list of what a boss sends in a stage; 0 for none. */
function levelOf(planeId: number, stage: number): number {
  const levels = BossExcel.boss[planeId]?.autoMonsterLv || PlaneExcel.plane[planeId]?.autoMonsterLv;
  return Number(fastStringSplit(levels, ';')[stage - 1] || 0);
}

/** Has the battle screen make what comes now. What a boss sends doesn't count towards the level's end. */
function release(group: Group, enemy: Node, blood: Node, enemyLand: Node, isRandomBirth: boolean): void {
  for (const row of group) {
    const plane = PlaneExcel.plane[row.enemyID];
    if (plane) {
      const layer = plane.layerType === 1 ? enemyLand : enemy;
      battleScreen()?.createEnemyPlane(row, layer, blood, isRandomBirth);
    } else battleScreen()?.createBoss(row, enemy, blood, isRandomBirth);
  }
}

function warnOfRockets(groups: RocketWarning[][], now: number): void {
  if (!groups.length || hundredths(groups[0][0].time) !== now) return;
  for (const { posX } of groups.shift()!) {
    GameEvent.emit(GameNoticeEnum.GAMEUI, GameNoticeEnum.rocketWarning, posX);
  }
}

/** Releases a level's enemies at their moments on the battle clock, and the waves that bosses send. */
export class EnemyBirthMgr {
  static get ins(): EnemyBirthMgr {
    return battle.its(EnemyBirthMgr);
  }

  map_list: Group[] = [];
  /** Seconds on the battle clock. */
  bosswarnlist: number[] = [];
  rocketwarnlist: RocketWarning[][] = [];
  readonly map_stageEnemyList = new Map<string, StageWaves>();
  bossPlayEnemySchedule: (() => void) | null = null;
  /** The last number given out in this battle. */
  planeCheckId = 0;

  // --- the level ---

  static setEnemyInfo(level: number): void {
    const { ins } = this;
    const isMain = battle.mode === FightModeEnum.MAIN;
    const rows = isMain ? DataMgr.ins.getLevelInfoArray(level) : DataMgr.ins.getLevelEndlessInfo(level);
    const { groups, bossWarnings, rocketWarnings } = lineUp(rows ?? []);
    battle.totalPlane = rows?.length ?? 0;
    battle.nowPlane = 0;
    ins.planeCheckId = 1;
    ins.map_list = groups;
    ins.bosswarnlist = bossWarnings;
    ins.rocketwarnlist = rocketWarnings;
  }

  /** One tick of the battle clock, which stands at so many seconds. */
  static playEnemy(time: number, enemy: Node, blood: Node, enemyLand: Node): void {
    const { map_list, bosswarnlist, rocketwarnlist } = this.ins;
    const now = hundredths(time);
    if (map_list.length && momentOf(map_list[0][0]) === now) {
      release(map_list.shift()!, enemy, blood, enemyLand, false);
      if (!map_list.length) battle.stopSchedules();
    }
    if (bosswarnlist.length && hundredths(bosswarnlist[0]) === now) {
      bosswarnlist.shift();
      GameEvent.emit(GameNoticeEnum.GAMEUI, GameNoticeEnum.bossWarning);
    }
    warnOfRockets(rocketwarnlist, now);
  }

  /** With the last boss of a level its helpers give up: they fall with it, and no more of them come. */
  static callOff(): void {
    const layer = battleScreen()?.enemy;
    if (!layer) return;
    const left = this.ins.map_list.flat();
    const enemies = layer.getComponentsInChildren<EnemyUnit>('Enemy').filter(({ isdie }) => !isdie);
    const great = layer.getComponentsInChildren<EnemyBoss>('EnemyBoss').filter(({ valid }) => valid);
    if (great.length || left.some(isBoss) || enemies.some((one) => one.isBoss)) return;
    this.ins.map_list = [];
    // Nor is anybody warned of rockets that would have come.
    battle.stopSchedules();
    for (const one of enemies) one.death(true);
    for (let i = left.length; i > 0; i--) battle.checkGame();
  }

  // --- waves of bosses ---

  /** Starts what a boss sends in a stage, counted from 1, if it sends anything, under a key that ends it. */
  static startWaves(planeId: number, stage: number, key: string): void {
    this.callWaves(levelOf(planeId, stage), key);
  }

  /** Starts the waves of a list, under a key that ends them. */
  static callWaves(level: number, key: string): void {
    const waves = wavesIn(level);
    if (waves) this.addStageEnemy(waves.groups, waves.rocketWarnings, key);
  }

  /** As `startWaves`, but leaves the waves in the game's lists. False when there are none. */
  static loadStageEnemy(planeId: number, stage: number): boolean {
    const waves = wavesIn(levelOf(planeId, stage));
    if (!waves) return false;
    battle.enemyBirthInfo = waves.groups;
    battle.enemyBirthRocketInfo = waves.rocketWarnings;
    return true;
  }

  /** Starts waves, under a key that ends them. */
  static addStageEnemy(groups: Group[], rocketGroups: RocketWarning[][], key: string): void {
    const { map_stageEnemyList } = this.ins;
    if (!key || map_stageEnemyList.has(key)) return;
    map_stageEnemyList.set(key, {
      enemyBirthTime: 0,
      array: copyOf(groups),
      arrayCopy: copyOf(groups),
      rocketWarnArray: copyOf(rocketGroups),
      rocketWarnArrayCopy: copyOf(rocketGroups),
    });
    this.checkIsStart();
  }

  static removeStageEnemy(key: string): void {
    this.ins.map_stageEnemyList.delete(key);
    this.checkPlayEnemy();
  }

  static checkIsStart(): void {
    const { ins } = this;
    if (ins.bossPlayEnemySchedule) return;
    ins.bossPlayEnemySchedule = () => {
      const layers = battleScreen();
      // Planes that come while the battle rests would wait at one spot, and set off together.
      if (layers && battle.runing) this.playStageEnemy(layers.enemy, layers.blood, layers.enemyLand);
    };
    host()?.schedule(ins.bossPlayEnemySchedule, tick);
  }

  static checkPlayEnemy(): void {
    if (!this.ins.map_stageEnemyList.size) this.stopStageEnemy();
  }

  static stopStageEnemy(): void {
    const { ins } = this;
    if (ins.bossPlayEnemySchedule) host()?.unschedule(ins.bossPlayEnemySchedule);
    ins.bossPlayEnemySchedule = null;
  }

  static clearStageEnemy(): void {
    this.ins.map_stageEnemyList.clear();
    this.stopStageEnemy();
  }

  static playStageEnemy(enemy: Node, blood: Node, enemyLand: Node): void {
    for (const waves of this.ins.map_stageEnemyList.values()) {
      const rockets = waves.rocketWarnArray;
      const now = ++waves.enemyBirthTime;
      if (waves.array.length && momentOf(waves.array[0][0]) === now) {
        release(waves.array.shift()!, enemy, blood, enemyLand, true);
      }
      if (!waves.array.length) {
        waves.enemyBirthTime = 0;
        waves.array = copyOf(waves.arrayCopy);
        if (waves.rocketWarnArrayCopy.length) waves.rocketWarnArray = copyOf(waves.rocketWarnArrayCopy);
      }
      // The last tick of a pass is the zeroth of the next one.
      warnOfRockets(rockets, waves.enemyBirthTime);
    }
  }

  // --- numbers ---

  static getcheckId(): number {
    return this.ins.getcheckId();
  }
  static createNextBoss(): number {
    return this.getcheckId();
  }

  /** A number for whatever can be hit: bullets remember by it whom they have hit. */
  getcheckId(): number {
    return ++this.planeCheckId;
  }
}
