import { director, type Point, type Prefab } from 'engine';
import { getDirection } from 'client/Tool/define/geometry';
import type { SkillRow } from 'client/Script/data/battle/rows';
import SkillExcel from 'client/Script/data/SkillExcel';
import { prefabOf } from 'client/Script/game/util/prefabOf';
import { type Battle, battle } from 'client/Script/game/war/Battle';
import { battleScreen } from 'client/Script/game/war/battleScreen';
import { Bullet_Skill } from 'client/Script/game/war/bullet_skill';

/** Units a second. */
const speed = 1000;
/** Seconds. */
const life = 15;
const usualRadius = 100;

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
    if (own === battle && !battle.runing) return;
    if (own !== battle || this.isSpent) this.stop();
    else this.shoot();
  }

  protected get isSpent(): boolean {
    return this.allMissileNumber <= 0;
  }

  shoot(): void {
    this.allMissileNumber--;
    this.initBullet();
  }

  /** Sends one off, by default the way that all of them go. */
  abstract initBullet(angle?: number): void;

  /** Where one starts depends on its size. */
  protected launch(angle: number, startOf: (width: number, height: number) => Point): void {
    const { skillID, skillInfo, power } = this;
    this.bulletPrefab ??= skillInfo?.res ? prefabOf(skillInfo.res) : null;
    if (!this.bulletPrefab) console.warn('[openFire]:fail no bulletPrefab', skillID, skillInfo?.res);
    const layer = battleScreen()?.bullet;
    const bullet = layer && Bullet_Skill.get(this.bulletPrefab);
    if (!bullet) return;
    bullet.insert(layer);
    bullet.init();
    if (!power) console.warn('not find power ', skillID);
    bullet.setBulletID(power, skillInfo?.radius ?? usualRadius);
    bullet.setPosition(startOf(bullet.node.width, bullet.node.height));
    bullet.setAngle(angle);
    bullet.velocity = getDirection(angle, speed);
    bullet.lifeTime = life;
  }
}
