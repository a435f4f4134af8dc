import { Animation, type Node, type Point, type Prefab, radians, register, vec } from 'engine';
import type { Body } from 'client/Tool/collision/Body';
import { CollisionObject, Trigger } from 'client/Tool/collision/Object';
import { fastStringSplit } from 'client/Tool/define/cells';
import { add, sub } from 'client/Tool/define/decimals';
import { getAngleToPoint, turnTowards } from 'client/Tool/define/geometry';
import { ContinuousAudio } from 'client/Tool/gameWork/ContinuousAudio';
import { type BulletRow, BulletTypeEnum } from 'client/Script/data/battle/rows';
import BulletExcel from 'client/Script/data/BulletExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { SkillMgr } from 'client/Script/game/manager/SkillMgr';
import { UseSkillEnum } from 'client/Script/game/type/Enum';
import { battle } from './Battle';
import { startBeam, touchWithBeam, updateBeam } from './beam';
import { groups } from './groups';
import type { Gun } from './Gun';
import { showGlance, showImpact } from './impact';
import { worldPlace } from './places';
import { Player } from './Player';
import { isEnemyGroup, isInvincible, nearestTarget, type Target, targetOn } from './targets';

/** Why a shot ends. */
export enum BulletDieEnum {
  outSide = 0,
  hit = 1,
  timeOut = 2,
}

/** How shots lie over each other. Signs of what the player has used or caught never hide what comes at the plane. */
export const shotOrder = { player: 0, playerBeam: 1, sign: 1.5, enemy: 2 };

/** What a gun hands its bullet. */
export interface BulletSetup {
  bulletID: number | string;
  atk: number;
  isPlayerBullet: boolean;
  /** "updates=step": after so many updates the speed factor changes by the step. */
  changeSpeed?: string | 0;
  /** -1 passes through everything, n is used up by the nth target, 0 by the first. */
  penetrateType?: number;
  /** Milliseconds between hits for as long as it touches. */
  continuousDamageInterval?: number;
  bulletIndex: number;
  bulletSpeed?: number;
  /** Seconds between re-aims. */
  Maxlockdt?: number;
  /** Degrees that a homing bullet turns at each re-aim. */
  AutoFollow?: number;
  angle: number;
  /** Goes off at its end, with this attack or the bullet's own. */
  dieSkillID?: number;
  nextFireAtk?: number;
}

/** Whom a bullet can hurt. */
export type Victim = Player | Target;

/** The player's plane sees to its own protection. */
const isSafe = (victim: Victim | null): boolean =>
  victim !== null && !(victim instanceof Player) && isInvincible(victim);

/** Changes of speed count frames of a fast screen. */
const frameRate = 60;
/** How far from the middle a bullet may fly. */
const edge = 1300;

const own = vec();
const goal = vec();

/**
 * One shot: a projectile, which may home in on its target, a standing blast, or a beam (`beam`). Comes from a pool and
 * goes back there.
 */
export class Bullet extends CollisionObject {
  // What each update of each bullet reads stands together: there are thousands of them.
  lifeTime = 0;
  private isDead = false;
  /** Flies straight on at one speed, and hurts what it meets once. */
  private isPlain = false;

  maxLaserLength = 2400;
  isLaser = false;
  penetrateType = 0;
  noTargetFrames = 0;
  /** Until it hurts again what it touches. */
  hitTime = 0;
  bullet_i = 0;
  continuousDamageInterval = 0;
  /** It hurts again what it touches, until the next update. */
  openHit = false;
  isAutoFollow = false;
  bulletSpeed = 0;
  lockdt = 0;
  Maxlockdt = 0.1;
  turnStep = 0;
  bulletID: number | string = '';
  power = 0;
  /** What stops the beam in this frame. */
  tagertS: Node | null = null;
  speedFrameCount = 1;
  speedStep = 0;
  /** Frames between changes of speed. */
  Maxdt = 1;
  speedFactor = 1;
  lockEnemy: Node | null = null;
  /** It has struck sparks from what can't be hurt. */
  private hasGlanced = false;
  /** Whom it has hit and not left yet, by their numbers in the battle. */
  readonly isEnterEnemy = new Set<number>();

  data: BulletSetup | null = null;
  animation: Animation | null = null;
  bulletType = 0;
  myAngle = 0;
  /** The gun that holds the beam, and its muzzle. */
  gunFun: Gun | null = null;
  followPoint: Node | null = null;
  cycleTime = 0;

  private row: BulletRow | null = null;
  private readonly startVelocity = vec();

  static get(prefab: Prefab | null): Bullet | null {
    return (prefab && PoolMgr.get(prefab)?.getComponent(Bullet)) ?? null;
  }

  static put(bullet: Bullet): void {
    PoolMgr.gamePut(bullet.node);
    if (bullet.row?.gun_audio) bullet.getComponent(ContinuousAudio)?.clear();
    bullet.remove();
  }

  get defVelocity(): Required<Point> {
    return this.startVelocity;
  }
  /** Also makes it the present velocity. */
  set defVelocity({ x, y }: Point) {
    this.startVelocity.x = this.velocity.x = x;
    this.startVelocity.y = this.velocity.y = y;
  }

  /** The bit of its collision group. */
  get group(): number {
    return 1 << this.node.group;
  }
  get isEnemys(): boolean {
    return this.group === groups.enemyShot;
  }
  /** It hangs below the plane instead of following a muzzle. */
  get isOwnBeam(): boolean {
    return this.bulletType === BulletTypeEnum.ownBeam;
  }

  // --- set-up ---

  setBulletID(setup: BulletSetup): void {
    if (!setup.atk) console.warn('A bullet without attack', setup.bulletID);
    this.data = setup;
    this.animation = this.getComponent(Animation);
    this.gunFun = this.followPoint = this.tagertS = this.lockEnemy = null;
    this.bulletID = setup.bulletID;
    this.isDead = this.openHit = this.isAutoFollow = this.isLaser = this.hasGlanced = false;
    this.hitTime = this.noTargetFrames = this.lockdt = 0;
    this.setSpeedChange(setup.changeSpeed);
    this.forgetHits();
    this.row = BulletExcel.bullet[setup.bulletID] ?? null;
    this.power = this.row ? setup.atk : 0;
    if (!this.row) {
      console.warn('There is no bullet', setup.bulletID);
      return;
    }
    this.penetrateType = setup.penetrateType ?? 0;
    this.continuousDamageInterval = setup.continuousDamageInterval ?? 0;
    this.myAngle = setup.angle;
    this.bulletType = this.row.bulletType ?? 0;
    this.isLaser = this.bulletType === BulletTypeEnum.beam || this.isOwnBeam;
    const own = this.isLaser ? shotOrder.playerBeam : shotOrder.player;
    this.node.zIndex = setup.isPlayerBullet ? own : shotOrder.enemy;
    this.bulletSpeed = setup.bulletSpeed ?? 0;
    this.setI(setup.bulletIndex);
    if (this.isLaser) startBeam(this);
    if (!this.isLaser || !this.hasLoop()) this.animation?.play();
    if ((setup.AutoFollow ?? 0) > 0) this.startHoming(setup);
    this.startSounds(this.row);
    this.isPlain =
      !this.isLaser && !this.isAutoFollow && !this.speedStep && !(this.continuousDamageInterval > 0);
  }

  private hasLoop(): boolean {
    const { animation } = this;
    return animation?.clips.some((clip) => clip.name === animation.defaultClip && clip.loop) ?? false;
  }

  private setSpeedChange(pair: string | 0 | undefined): void {
    this.speedFactor = this.Maxdt = 1;
    this.speedStep = this.speedFrameCount = 0;
    if (!pair || pair === '0') return;
    const [updates, step] = fastStringSplit(pair, '=').map(Number);
    if (!step) console.warn('A change of speed needs two numbers', pair);
    this.Maxdt = updates;
    this.speedStep = step || 0;
  }

  private startSounds({ fire_audio, gun_audio }: BulletRow): void {
    if (fire_audio) AudiosMgr.play(fire_audio);
    if (!gun_audio) return;
    const sound = this.getComponent(ContinuousAudio) ?? this.node.addComponent(ContinuousAudio);
    sound.startLoopAudio(gun_audio);
  }

  setI(index: number): void {
    this.bullet_i = index;
  }

  bindLaser(muzzle: Node, gun: Gun): void {
    this.followPoint = muzzle;
    this.gunFun = gun;
  }

  setCycleTime(seconds: number): void {
    this.cycleTime = seconds;
  }

  // --- flight ---

  override update(dt: number): void {
    if (!battle.runing || this.isDead) return;
    this.lifeTime -= dt;
    if (this.lifeTime < 0) {
      this.death(BulletDieEnum.timeOut);
      return;
    }
    if (!this.isPlain) this.prepare(dt);
    if (this.isLaser) {
      updateBeam(this);
      return;
    }
    this.flyOn(dt);
    const { x, y } = this.node;
    if (x < -edge || x > edge || y < -edge || y > edge) this.death(BulletDieEnum.outSide);
  }

  private prepare(dt: number): void {
    if (this.isAutoFollow && (this.lockdt -= dt) < 0) this.lockOn();
    if (this.continuousDamageInterval > 0) this.hitTime = sub(this.hitTime, dt);
    if (this.speedStep) this.changeSpeed(dt);
    if (!this.isLaser) this.updateOpenHit();
  }

  private changeSpeed(dt: number): void {
    if (this.speedFrameCount >= this.Maxdt) {
      this.speedFrameCount -= this.Maxdt;
      this.speedFactor = Math.max(0, add(this.speedFactor, this.speedStep));
      const from = this.isAutoFollow ? this.velocity : this.startVelocity;
      this.velocity.x = from.x * this.speedFactor;
      this.velocity.y = from.y * this.speedFactor;
    }
    this.speedFrameCount += dt * frameRate;
  }

  updateOpenHit(): void {
    this.openHit = this.continuousDamageInterval > 0 && this.hitTime <= 0;
    if (this.openHit) this.startInterval();
  }

  startInterval(): void {
    this.hitTime = add(this.hitTime, this.continuousDamageInterval / 1000);
  }

  // --- homing: it looks where its target is now and then, and turns a little towards it ---

  private startHoming({ AutoFollow = 0, Maxlockdt = 0 }: BulletSetup): void {
    this.isAutoFollow = true;
    this.turnStep = AutoFollow;
    this.Maxlockdt = Maxlockdt;
    if (Maxlockdt <= 0) console.warn('Maxlockdt == 0 buleltID =', this.bulletID);
    this.scheduleOnce(this.lockFirst);
  }

  private readonly lockFirst = (): void => {
    // Meanwhile the bullet may have been spent, and fired again as one that flies straight.
    if (this.isAutoFollow && !this.isDead) this.lockOn();
  };

  private lockOn(): void {
    this.lockdt = this.Maxlockdt;
    this.lockEnemy ??= this.autoLockEnemy();
    this.getLockEnemy();
  }

  /** The player for an enemy's bullet, the nearest enemy for the player's. */
  autoLockEnemy(): Node | null {
    const { group, node } = this;
    if (group === groups.enemyShot) return battle.player?.valid ? battle.player.node : null;
    if (group === groups.playerShot) return nearestTarget(worldPlace(node, own)).node;
    console.error('A bullet of no side', node.name);
    return null;
  }

  /** Turns towards the target. */
  getLockEnemy(): void {
    const { node, velocity, bulletSpeed } = this;
    if (!this.lockEnemy?.valid || !this.lockEnemy.parent) this.lockEnemy = null;
    if (!this.lockEnemy) return;
    const wanted = getAngleToPoint(worldPlace(node, own), worldPlace(this.lockEnemy, goal));
    const angle = turnTowards(node.angle, wanted, this.turnStep);
    velocity.x = Math.cos(radians(angle)) * bulletSpeed;
    velocity.y = Math.sin(radians(angle)) * bulletSpeed;
    this.speedFactor = 1;
    this.speedFrameCount = 0;
    this.setAngle(angle);
  }

  // --- contacts ---

  getEnemyCom(node: Node): Target | null {
    return targetOn(node);
  }

  override onTrigger(other: Body, state: Trigger): void {
    const { object } = other;
    if (!object || this.isDead || !this.row) return;
    if (!object.node) {
      console.error('A bullet met an object without a node', this.bulletID);
      return;
    }
    const isPlayer = other.group === groups.player;
    const victim = isPlayer ? battle.player : isEnemyGroup(other.group) ? targetOn(object.node) : null;
    if (state === Trigger.exit) {
      if (victim) this.isEnterEnemy.delete(victim.planeCheckId);
    } else if (this.isLaser) {
      touchWithBeam(this, object.node, victim, state);
    } else if (state === Trigger.stay) {
      if (this.openHit) this.hurt(victim, true);
    } else if (!isSafe(victim)) {
      if (victim && !this.isEnterEnemy.has(victim.planeCheckId)) {
        // Most shots end here, and have nobody to remember.
        if (this.penetrateType !== 0 && this.power !== 0) this.isEnterEnemy.add(victim.planeCheckId);
        this.hurt(victim);
      }
      if (this.penetrateType !== -1) this.useUp();
      else this.playEff(this.bulletType === BulletTypeEnum.standing ? worldPlace(object.node, goal) : null);
    } else if (!this.hasGlanced) {
      this.hasGlanced = true;
      showGlance(this.node);
    }
  }

  hurt(victim: Victim | null, isContinuous?: boolean): void {
    if (!victim || this.power === 0 || isSafe(victim)) return;
    if (victim instanceof Player) victim.reduceHealth(this.power);
    else victim.reduceHealth(this.power, this.bullet_i, isContinuous);
  }

  useUp(): void {
    if (this.penetrateType > 0 && --this.penetrateType > 0) return;
    this.death(BulletDieEnum.hit);
  }

  // --- the end ---

  death(reason: BulletDieEnum, place: Required<Point> | null = null): void {
    if (this.isDead) return;
    this.isDead = true;
    const skill = this.data?.dieSkillID;
    if (reason === BulletDieEnum.hit || (reason === BulletDieEnum.timeOut && skill)) {
      this.playEff(place);
      if (skill) this.playDieSkill();
    }
    if (this.isLaser && this.gunFun?.valid) this.gunFun.deleteLaserBullet(this.node);
    this.forgetHits();
    Bullet.put(this);
  }

  /** An empty set makes garbage when it is cleared. */
  private forgetHits(): void {
    if (this.isEnterEnemy.size) this.isEnterEnemy.clear();
  }

  /** The hit effect, at a place of the world or where the bullet is. */
  playEff(place: Required<Point> | null = null): void {
    if (!this.bulletID || !this.row) return;
    if (!this.row.effect) {
      console.error('The bullet has no hit effect', this.bulletID);
      return;
    }
    showImpact(this.node, this.row, this.isEnemys, place);
  }

  playDieSkill(): void {
    const { dieSkillID: id, nextFireAtk = this.power } = this.data!;
    if (!this.bulletID || !id) return;
    if (!SkillExcel.skill[id]) {
      console.error('There is no skill', id);
      return;
    }
    const source = this.isEnemys ? UseSkillEnum.enemy : UseSkillEnum.plane;
    SkillMgr.ins.useSkill(id, source, this.node, nextFireAtk);
  }
}

register('Bullet', Bullet);
