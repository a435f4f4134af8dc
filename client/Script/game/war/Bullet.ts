import { Animation, director, type Node, type Point, type Prefab, radians, register, vec } from 'engine';
import type { Body } from 'client/Tool/collision/Body';
import { CollisionObject, Trigger } from 'client/Tool/collision/Object';
import { fastStringSplit } from 'client/Tool/define/cells';
import { add, sub } from 'client/Tool/define/decimals';
import { getAngleToPoint } from 'client/Tool/define/geometry';
import { ContinuousAudio } from 'client/Tool/gameWork/ContinuousAudio';
import type { BulletRow } from 'client/Script/data/battle/rows';
import BulletExcel from 'client/Script/data/BulletExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { UseSkillEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from './battleScreen';
import type { Gun } from './Gun';
import { placeIn, toSpace, worldPlace } from './places';
import { Player } from './Player';
import { isEnemyGroup, isInvincible, nearestTarget, type Target, targetOn } from './targets';

/** Why a shot ends. */
export enum BulletDieEnum {
  outSide = 0,
  hit = 1,
  timeOut = 2,
}

/** What a gun hands its bullet. */
export interface BulletSetup {
  bulletID: number | string;
  atk: number;
  isPlayerBullet: boolean;
  /** "updates=step": after so many updates the speed factor changes by the step. */
  changeSpeed?: string | 0;
  /** -1 passes through everything, n is used up by the nth target, 0 by the first. */
  penetrateType?: number;
  shootDelay?: number;
  lifeTime?: number;
  /** Milliseconds between hits for as long as it touches. */
  continuousDamageInterval?: number;
  bulletIndex: number;
  bulletSpeed?: number;
  /** Seconds between re-aims. */
  Maxlockdt?: number;
  /** Degrees that a homing bullet turns at each re-aim. */
  AutoFollow?: number;
  angle: number;
  dieSkillID?: number;
  nextFireAtk?: number;
}

/** How far from the middle a bullet may fly. */
const edge = 1300;
/** Updates without a target after which a beam grows back. */
const patience = 10;
/** The part of a hit effect that turns and grows at random. */
const spark = 'hit_normal';
const [beam, standing, ownBeam] = [1, 2, 4];

const next = vec();
const own = vec();
const goal = vec();

/** One shot: a projectile, a standing blast, or a beam. Comes from a pool and goes back there. */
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
  /** Updates between changes of speed. */
  Maxdt = 1;
  speedFactor = 1;
  lockEnemy: Node | null = null;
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
  /** The bullet sets out with it. */
  set defVelocity({ x, y }: Point) {
    this.startVelocity.x = this.velocity.x = x;
    this.startVelocity.y = this.velocity.y = y;
  }

  private get group(): number {
    return 1 << this.node.group;
  }

  // --- set-up ---

  setBulletID(setup: BulletSetup): void {
    if (!setup.atk) console.warn('A bullet without attack', setup.bulletID);
    this.data = setup;
    this.animation = this.getComponent(Animation);
    this.gunFun = this.followPoint = this.tagertS = this.lockEnemy = null;
    this.bulletID = setup.bulletID;
    this.isDead = this.openHit = this.isAutoFollow = this.isLaser = false;
    this.hitTime = this.noTargetFrames = this.lockdt = 0;
    this.setSpeedChange(setup.changeSpeed);
    this.isEnterEnemy.clear();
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
    this.isLaser = this.bulletType === beam || this.bulletType === ownBeam;
    this.node.zIndex = setup.isPlayerBullet ? Number(this.isLaser) : 2;
    this.bulletSpeed = setup.bulletSpeed ?? 0;
    this.setI(setup.bulletIndex);
    if (this.isLaser) {
      this.node.width = this.maxLaserLength;
      this.setBeamLength(this.maxLaserLength);
    }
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

  private startHoming({ AutoFollow = 0, Maxlockdt = 0 }: BulletSetup): void {
    this.isAutoFollow = true;
    this.turnStep = AutoFollow;
    this.Maxlockdt = Maxlockdt;
    if (Maxlockdt <= 0) console.warn('Maxlockdt == 0 buleltID =', this.bulletID);
    this.scheduleOnce(this.lockFirst);
  }

  private readonly lockFirst = (): void => {
    // The shot for which this was asked may be over, and the bullet on its next one.
    if (this.isAutoFollow && !this.isDead) this.lockOn();
  };

  private lockOn(): void {
    this.lockdt = this.Maxlockdt;
    this.lockEnemy ??= this.autoLockEnemy();
    this.getLockEnemy();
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
    if (!GameMgr.ins.runing || this.isDead) return;
    this.lifeTime -= dt;
    if (this.lifeTime < 0) {
      this.death(BulletDieEnum.timeOut);
      return;
    }
    if (!this.isPlain) this.prepare(dt);
    if (this.isLaser) this.updateLaser();
    else this.fly(dt);
  }

  private prepare(dt: number): void {
    if (this.isAutoFollow && (this.lockdt -= dt) < 0) this.lockOn();
    this.hitTime = sub(this.hitTime, dt);
    if (this.speedStep) this.changeSpeed();
    if (!this.isLaser) this.updateOpenHit();
  }

  private changeSpeed(): void {
    if (this.speedFrameCount >= this.Maxdt) {
      this.speedFrameCount = 0;
      this.speedFactor = Math.max(0, add(this.speedFactor, this.speedStep));
      const from = this.isAutoFollow ? this.velocity : this.startVelocity;
      this.velocity.x = from.x * this.speedFactor;
      this.velocity.y = from.y * this.speedFactor;
    }
    this.speedFrameCount++;
  }

  private fly(dt: number): void {
    const { node, velocity } = this;
    next.x = node.x + velocity.x * dt;
    next.y = node.y + velocity.y * dt;
    next.z = node.z;
    this.setPosition(next);
    if (next.x < -edge || next.x > edge || next.y < -edge || next.y > edge) this.death(BulletDieEnum.outSide);
  }

  private updateOpenHit(): void {
    this.openHit = this.continuousDamageInterval > 0 && this.hitTime <= 0;
    if (this.openHit) this.startInterval();
  }

  private startInterval(): void {
    this.hitTime = add(this.hitTime, this.continuousDamageInterval / 1000);
  }

  // --- beams ---

  private updateLaser(): void {
    this.holdToGun();
    if (!this.tagertS?.valid) this.tagertS = null;
    if (this.tagertS) this.burn(this.tagertS);
    else this.reachOut();
  }

  private holdToGun(): void {
    const { node, followPoint } = this;
    if (this.bulletType === beam && followPoint?.valid && node.parent) {
      this.setPosition(placeIn(node.parent, followPoint, next));
    } else {
      this.setPosition(this.getPosition());
    }
    const plane = this.gunFun?.valid ? this.gunFun.plane : null;
    if (!this.isAutoFollow && plane?.valid) this.setAngle(this.myAngle + plane.node.angle);
  }

  /** Cuts the beam at its target and hurts it. The contacts of the next frame choose anew. */
  private burn(node: Node): void {
    this.setBeamLength(this.distanceTo(node));
    const target = targetOn(node);
    if (target && isInvincible(target)) return;
    if (this.power !== 0 && this.hitTime <= 0) {
      this.startInterval();
      if (target) target.reduceHealth(this.power);
      else if (node.getComponent(Player)) Player.inst?.reduceHealth(this.power);
    }
    this.tagertS = null;
  }

  private reachOut(): void {
    if (++this.noTargetFrames > patience) {
      this.setBeamLength(this.maxLaserLength);
      this.noTargetFrames = 0;
    }
    this.updateOpenHit();
  }

  private setBeamLength(length: number): void {
    const visible = this.node.children[0];
    if (visible) visible.width = length;
  }

  private distanceTo(node: Node): number {
    worldPlace(this.node, own);
    worldPlace(node, goal);
    return Math.hypot(goal.x - own.x, goal.y - own.y, goal.z);
  }

  // --- homing ---

  /** The player for an enemy's bullet, the nearest enemy for the player's. */
  autoLockEnemy(): Node | null {
    const { group } = this;
    if (group === GameMgr.Group_E_BULLET) return Player.inst?.valid ? Player.inst.node : null;
    if (group === GameMgr.Group_P_BULLET) return nearestTarget(worldPlace(this.node, own)).node;
    console.error('A bullet of no side', this.node.name);
    return null;
  }

  /** Turns towards the target. */
  getLockEnemy(): void {
    if (!this.lockEnemy?.valid || !this.lockEnemy.parent) this.lockEnemy = null;
    if (!this.lockEnemy) return;
    const wanted = getAngleToPoint(worldPlace(this.node, own), worldPlace(this.lockEnemy, goal));
    const angle = this.turnedTo(wanted);
    this.velocity.x = Math.cos(radians(angle)) * this.bulletSpeed;
    this.velocity.y = Math.sin(radians(angle)) * this.bulletSpeed;
    this.speedFactor = 1;
    this.speedFrameCount = 0;
    this.setAngle(angle);
  }

  private turnedTo(wanted: number): number {
    const now = this.node.angle;
    let turn = wanted - now;
    if (turn > 180) turn -= 360;
    else if (turn < -180) turn += 360;
    if (Math.abs(turn) <= this.turnStep) return wanted;
    return turn > 0 ? (now + this.turnStep) % 360 : (now - this.turnStep + 360) % 360;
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
    const isPlayer = other.group === GameMgr.Group_PLAYER;
    const target = isEnemyGroup(other.group) ? this.getEnemyCom(object.node) : null;
    if (state === Trigger.exit) {
      const number = isPlayer ? Player.inst?.planeCheckId : target?.planeCheckId;
      if (number !== undefined) this.isEnterEnemy.delete(number);
    } else if (this.isLaser) {
      this.touchWithBeam(object.node, target, isPlayer, state);
    } else if (state === Trigger.enter) {
      this.strike(object.node, target, isPlayer);
    } else if (this.continuousDamageInterval > 0 && this.openHit) {
      this.hurt(target, isPlayer, true);
    }
  }

  private hurt(target: Target | null, isPlayer: boolean, isContinuous?: boolean): void {
    if (this.power === 0) return;
    if (isPlayer) Player.inst?.reduceHealth(this.power);
    else if (target && !isInvincible(target)) target.reduceHealth(this.power, this.bullet_i, isContinuous);
  }

  private touchWithBeam(node: Node, target: Target | null, isPlayer: boolean, state: Trigger): void {
    if (this.penetrateType === -1) {
      if (state === Trigger.enter || this.openHit)
        this.hurt(target, isPlayer, this.continuousDamageInterval > 0);
    } else if (this.penetrateType > 0) {
      if (isPlayer) {
        if (!this.tagertS && Player.inst?.valid) this.tagertS = Player.inst.node;
      } else if (target && target.invincibleTime <= 0 && this.isNearer(node)) {
        this.tagertS = node;
      }
      if (state === Trigger.enter) this.useUp();
    }
  }

  private isNearer(node: Node): boolean {
    return !this.tagertS?.valid || this.distanceTo(node) < this.distanceTo(this.tagertS);
  }

  /** A projectile or a blast meets something. */
  private strike(node: Node, target: Target | null, isPlayer: boolean): void {
    if (target && isInvincible(target)) return;
    const number = isPlayer ? Player.inst?.planeCheckId : target?.planeCheckId;
    if (number !== undefined && this.power !== 0 && !this.isEnterEnemy.has(number)) {
      this.isEnterEnemy.add(number);
      this.hurt(target, isPlayer);
    }
    if (this.penetrateType !== -1) this.useUp();
    else this.playEff(this.bulletType === standing ? worldPlace(node, goal) : null);
  }

  private useUp(): void {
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
    this.isEnterEnemy.clear();
    Bullet.put(this);
  }

  /** The hit effect, at a place of the world or where the bullet is. */
  playEff(place: Required<Point> | null = null): void {
    if (!this.bulletID || !this.row) return;
    const { effect: name, hitSound } = this.row;
    if (!name) {
      console.error('The bullet has no hit effect', this.bulletID);
      return;
    }
    const screen = battleScreen();
    const layer = this.group === GameMgr.Group_E_BULLET ? screen?.effectTop : screen?.effect;
    if (!layer) return;
    const at = toSpace(layer, place ?? worldPlace(this.node, goal));
    const effect = ResUtil.playEffectByIdInNode(name, layer, true, at);
    if (effect) {
      for (const child of effect.children) if (child.name === spark) scatter(child);
      effect.angle = this.node.angle - 90;
    }
    if (hitSound) AudiosMgr.play(hitSound);
  }

  playDieSkill(): void {
    const { dieSkillID: id, nextFireAtk } = this.data!;
    if (!this.bulletID || !id) return;
    if (!SkillExcel.skill[id]) {
      console.error('There is no skill', id);
      return;
    }
    const isEnemy = this.group === GameMgr.Group_E_BULLET;
    GameMgr.ins.useSkill(id, isEnemy ? UseSkillEnum.enemy : UseSkillEnum.plane, this.node, nextFireAtk);
  }
}

function scatter(sparks: Node): void {
  sparks.scale = 1 + 0.4 * director.chance.next();
  sparks.angle = 360 * director.chance.next();
}

register('Bullet', Bullet);
