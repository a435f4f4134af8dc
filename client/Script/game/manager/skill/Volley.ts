import { director, type Prefab } from 'engine';
import type { SkillRow } from 'client/Script/data/battle/rows';
import SkillExcel from 'client/Script/data/SkillExcel';
import { type Battle, battle } from 'client/Script/game/war/Battle';

/** Sends projectiles one by one, at the pace of a skill: the first at once. */
export abstract class Volley {
  readonly skillInfo: SkillRow | undefined;
  /** Seconds. */
  readonly liveTime: number;
  /** Projectiles a second. */
  readonly num: number;
  /** Milliseconds from one to the next: those of a second are spread over all of it. */
  readonly delayTime: number;
  /** How many are left. */
  allMissileNumber: number;
  /** The running timer. */
  sinval: number | null = null;
  bulletPrefab: Prefab | null = null;

  constructor(
    readonly skillID: number | string,
    /** Damage of each blast. */
    readonly power: number,
  ) {
    this.skillInfo = SkillExcel.skill[skillID];
    this.liveTime = this.skillInfo?.time ?? 0;
    this.num = this.skillInfo?.num ?? 1;
    this.delayTime = Math.floor(1000 / Math.max(1, this.num - 1));
    this.allMissileNumber = this.liveTime * this.num;
    this.startShoot();
  }

  startShoot(): void {
    const own = battle;
    this.shoot();
    if (this.allMissileNumber < 0) this.stop();
    else this.sinval = director.clock.every(this.delayTime, () => this.goOn(own));
  }

  stop(): void {
    if (this.sinval !== null) director.clock.cancel(this.sinval);
    this.sinval = null;
  }

  /** Rests with its battle, and ends with it. */
  private goOn(own: Battle): void {
    if (own !== battle) this.stop();
    else if (battle.runing) this.tick();
  }

  abstract shoot(): void;
  protected abstract tick(): void;
}
