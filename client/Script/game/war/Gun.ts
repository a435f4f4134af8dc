import { type Component, type Node, type Prefab, register, vec } from 'engine';
import { fastStringSplit } from 'client/Tool/define/cells';
import { div } from 'client/Tool/define/decimals';
import { getAngleToPoint, getDirection } from 'client/Tool/define/geometry';
import { WarnEffect } from 'client/Tool/gameWork/WarnEffect';
import BulletExcel from 'client/Script/data/BulletExcel';
import { type BulletRow, BulletTypeEnum, type GunRow } from 'client/Script/data/battle/rows';
import GunExcel from 'client/Script/data/GunExcel';
import { BuffMgr, GamesBuffEnum } from 'client/Script/game/manager/BuffMgr';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { prefabOf } from 'client/Script/game/util/prefabOf';
import { battle } from './Battle';
import { battleScreen } from './battleScreen';
import { Bullet, type BulletSetup } from './Bullet';
import type { EnemyBossPart } from './EnemyBossPart';
import { MAIN_EMITTER_KEY } from './emitterKeys';
import { placeIn, worldPlace } from './places';
import { isEnemyGroup, nearestTarget } from './targets';
import { groups } from './groups';

/** Whose node, turn and collision group a gun goes by. */
export interface GunOwner extends Component {
  planeID?: number | string;
}

/** All that a gun is told when it is armed. */
export interface GunSetup {
  plane: GunOwner;
  gunID: number | string;
  /** Damage of each bullet. */
  atk?: number;
  /** Under which key the player's plane has the emitter. */
  emitterName?: string;
  /** Below the owner, what carries the beams that hang there. */
  emitterPath?: string;
  /** The gun waits until `part`, which carries it, calls `shootReady`. */
  isBossGun?: boolean;
  part?: EnemyBossPart;
}

/** The rest of a burst. */
interface Burst {
  angle: number;
  /** With the turn that the owner had at the first bullet. */
  launch: number;
  left: number;
  next: number;
}

const shortestCycle = 0.01;
const full = 10000;

/** Frame times summed up in ten decimals, so that three tenths less three times a tenth is nothing. */
const settled = (seconds: number) => Math.round(seconds * 1e10) / 1e10;

/** A cell may hold 0 as a number or as a text. */
const isSet = (cell: string | number | undefined) => Boolean(cell) && cell !== '0';

const muzzle = vec();
const aim = vec();

/** Fires by itself once it is set up and armed. Angles in degrees, 90 up; times in seconds. */
export class Gun extends NodeHelper {
  /** Where bullets start. */
  point: Node | null = null;

  data: GunSetup | null = null;
  plane: GunOwner | null = null;
  gunID: number | string = '';
  gunInfo: GunRow | null = null;
  bulletInfo: BulletRow | null = null;

  atk = 0;
  bulletSpeed = 1;
  lifeTime = 0.5;
  /** From one firing to the next. */
  cycleTime = 0.5;
  /** How many times as often it fires as its row says. */
  tempo = 1;
  /** Until the next firing; what is below 0 shortens the cycle that follows. */
  nextCycle = 0;

  shootAngle = 90;
  /** Added at each firing, and their sum so far. */
  autoRotate = 0;
  addAutoRotate = 0;
  /** The sum for a list of angles. */
  spScopeAngel = 0;
  /** Looks for its target itself. */
  autoShootAngel = false;

  fire_effect: string | null = null;
  warn_effect: string | null = null;
  /** From the effects to the shot. */
  starEffectTime = 0;
  isShootLaser = false;
  BurstNum: string | 0 | null = null;

  onfire = false;
  isBossGun = false;
  part: EnemyBossPart | null = null;
  emitterName = '';
  emitterPath: string | null = null;
  bulletPrefab: Prefab | null = null;
  bulletParent: Node | null = null;
  fireDelayList: { angle: number; delay: number }[] = [];
  laserBullet: Node[] = [];

  /** What its bullets are told. All share the record: only direction and number change, and bullets copy these. */
  private shot: BulletSetup | null = null;
  private ownCycle = 0;
  private scope: number[] = [];
  /** The directions of the present firing. */
  private readonly angles: number[] = [];
  private burst: { num: number; time: number } | null = null;
  private readonly bursts: Burst[] = [];

  // --- set-up ---

  setPlane(setup: GunSetup): void {
    const { plane, gunID } = setup;
    if (!gunID) {
      console.error('A gun without an id, planeID = ', plane?.planeID, 'gunID = ', gunID);
      return;
    }
    this.data = setup;
    this.plane = plane;
    this.gunID = gunID;
    this.emitterPath = setup.emitterPath ?? this.emitterPath;
    this.emitterName = setup.emitterName ?? '';
    this.isBossGun = setup.isBossGun ?? false;
    this.part = setup.part ?? null;
    this.bulletPrefab = this.bulletParent = null;
    this.fireDelayList.length = this.bursts.length = 0;
    const row = (this.gunInfo = GunExcel.gun[gunID] ?? null);
    if (!row) {
      console.warn('[initgun]: fail no find emitter planeID = ', plane.planeID, gunID);
      return;
    }
    if (!row.res) console.warn('The gun has no bullet', gunID);
    const bullet = BulletExcel.bullet[row.res];
    if (!bullet) {
      console.error('There is no bullet', row.res);
      this.bulletInfo = null;
      return;
    }
    this.takeBullet(bullet);
    this.takeRow(row, setup.atk || 1);
    this.shootAngle = (row.shootAngle ?? 0) - plane.node.angle;
    this.node.angle = this.shootAngle;
    if (!setup.isBossGun) this.scheduleOnce(this.shootReady);
  }

  private takeBullet(bullet: BulletRow): void {
    this.bulletInfo = { ...bullet };
    this.isShootLaser =
      bullet.bulletType === BulletTypeEnum.beam || bullet.bulletType === BulletTypeEnum.ownBeam;
    this.starEffectTime = bullet.starEffectTime ?? 0;
    this.fire_effect = bullet.fire_effect ?? null;
    this.warn_effect = bullet.warn_effect ?? null;
  }

  private takeRow(row: GunRow, atk: number): void {
    this.atk = atk;
    this.bulletSpeed = row.bulletSpeed ?? 1000;
    this.lifeTime = row.lifeTime ?? 1;
    this.cycleTime = 0;
    this.ownCycle = div(row.cycleTime ?? 0, 1000);
    this.autoRotate = row.autoRotate ?? 0;
    this.addAutoRotate = this.spScopeAngel = 0;
    this.nextCycle = Number(row.shootDelay ?? 0);
    this.autoShootAngel = row.autoShootAngel === 1;
    this.scope = isSet(row.shootScopeAngel) ? fastStringSplit(row.shootScopeAngel, ';').map(Number) : [];
    this.BurstNum = isSet(row.BurstNum) ? row.BurstNum! : null;
    const [num = 0, time = 0] = fastStringSplit(this.BurstNum, '=').map(Number);
    this.burst = this.BurstNum ? { num, time } : null;
    this.shot = {
      bulletID: row.res,
      atk,
      isPlayerBullet: this.group === groups.player,
      changeSpeed: row.changeSpeed,
      penetrateType: row.penetrateType,
      continuousDamageInterval: row.continuousDamageInterval,
      bulletSpeed: this.bulletSpeed,
      Maxlockdt: row.Maxlockdt ?? 0,
      AutoFollow: row.AutoFollow ?? 0,
      dieSkillID: row.die_skill,
      nextFireAtk: row.nextFireAtk,
      angle: 0,
      bulletIndex: 0,
    };
  }

  // For code that hands over the set-up field by field.
  setEmitterPath(path: string | null | undefined): void {
    this.emitterPath = path ?? null;
  }
  setEmitterName(key = ''): void {
    this.emitterName = key;
  }
  setBossPart(isBossGun = false, part: EnemyBossPart | null = null): void {
    this.isBossGun = isBossGun;
    this.part = part;
  }

  shootReady = (): void => {
    this.onfire = true;
  };

  /** The bit of the owner's collision group. */
  private get group(): number {
    return 1 << this.plane!.node.group;
  }

  private get ownerAngle(): number {
    return this.plane!.node.angle;
  }

  // --- each frame ---

  /** One frame, called by the emitter. */
  updateFire(dt: number): void {
    if (!this.onfire || !this.gunInfo || !battle.runing || !battleScreen()) return;
    this.turn(this.autoShootAngel ? this.getAutoShootAngel(this.gunInfo.shootAngle) : 0);
    this.nextCycle = settled(this.nextCycle - dt);
    this.updateBursts(dt);
    if (this.fireDelayList.length) {
      this.openFireDelay(dt);
    } else if (this.nextCycle <= 0) {
      this.fire();
      this.refreshCycleTime();
      this.nextCycle = settled(this.cycleTime + this.nextCycle);
    }
  }

  /** Shows where the gun points. */
  private turn(aimed: number): void {
    const { node } = this;
    const angle = this.autoShootAngel
      ? aimed - this.ownerAngle
      : (this.gunInfo!.shootAngle ?? 0) + this.addAutoRotate;
    if (node.angle !== angle) node.angle = angle;
  }

  refreshCycleTime(): void {
    this.cycleTime = this.tempo === 1 ? this.ownCycle : this.ownCycle / this.tempo;
    if (this.group !== groups.player) return;
    const faster = BuffMgr.ins.getBuffValueUp(GamesBuffEnum.atkSpeed);
    if (faster && this.emitterName === MAIN_EMITTER_KEY) this.cycleTime /= faster / full;
    if (this.cycleTime < shortestCycle) this.cycleTime = shortestCycle;
  }

  // --- a firing ---

  /** Shows each shot at its muzzle, and lets it go at once or when its effect has played. */
  fire(): void {
    const row = this.gunInfo;
    if (!row) {
      console.error('A gun without a row', this.plane?.node.name);
      return;
    }
    if (!this.bulletParent?.valid) this.initBulletParent();
    if (!this.bulletPrefab && !this.findBullet()) return;
    this.addAutoRotate += this.autoRotate;
    this.shootAngle = this.autoShootAngel
      ? this.getAutoShootAngel(row.shootAngle)
      : (row.shootAngle ?? 0) + this.ownerAngle + this.addAutoRotate;
    if (this.isShootLaser) this.shootAngle -= this.ownerAngle;

    const angles = this.chooseAngles(row);
    if (!angles.length) return;
    for (let i = 0; i < angles.length; i++) {
      if (this.fire_effect || this.warn_effect) this.showShot(angles[i]);
      if (this.starEffectTime) this.addDelayBullet(angles[i], this.starEffectTime);
      else this.shootBullet(angles[i]);
    }
    this.turn(this.shootAngle);
    this.playBossFire();
  }

  private findBullet(): boolean {
    const res = this.bulletInfo?.res;
    if (!res) {
      console.error('A gun without a bullet', this.plane?.node.name);
      return false;
    }
    this.bulletPrefab = prefabOf(`bullet/${res}`);
    if (!this.bulletPrefab) console.error(`There is no prefab bullet/${res}`);
    return this.bulletPrefab !== null;
  }

  /** A spread, a list of angles, or a single shot. A list that doesn't fit the number of bullets gives none. */
  private chooseAngles({ bulletNum: count = 0, shootIntervalAngel: step = 0 }: GunRow): readonly number[] {
    const { angles, scope } = this;
    angles.length = 0;
    if (step) {
      const first = this.shootAngle - (step * (count - 1)) / 2;
      for (let i = 0; i < count; i++) angles.push(first + i * step);
    } else if (!scope.length) {
      angles.push(this.shootAngle);
    } else if (scope.length === count) {
      for (let i = 0; i < count; i++) angles.push(scope[i] + this.spScopeAngel);
      this.spScopeAngel = (this.spScopeAngel + this.autoRotate) % 360;
    }
    return angles;
  }

  private showShot(shotAngle: number): void {
    const { fire_effect, warn_effect, point, node } = this;
    if (!point || !node.parent) return;
    const owner = this.plane!.node;
    const angle = this.isShootLaser ? shotAngle : shotAngle + owner.angle;
    if (fire_effect) {
      const layer = this.isBossGun ? node.parent : owner;
      const flash = ResUtil.playEffectInNode(fire_effect, layer, true, placeIn(node.parent, point, muzzle));
      if (flash) flash.angle = angle;
    }
    const warning = warn_effect && ResUtil.playEffectInNode(warn_effect, battleScreen()?.warn);
    if (!warning) return;
    const follower = warning.getComponent(WarnEffect) ?? warning.addComponent(WarnEffect);
    follower.setWarnEffect(point, angle, owner);
  }

  private playBossFire(): void {
    const { boss, bossPartInfo, skeletonTrack = 0 } = this.part ?? {};
    const clip = bossPartInfo?.fire_spine;
    if (clip) boss?.setSpine(clip, skeletonTrack + boss.getTotalPartNumber());
  }

  addDelayBullet(angle: number, delay = 0): void {
    this.fireDelayList.push({ angle, delay });
  }

  /** While a shot waits for its effect, no new firing begins. */
  openFireDelay(dt: number): void {
    for (let i = this.fireDelayList.length - 1; i >= 0; i--) {
      const shot = this.fireDelayList[i];
      shot.delay = settled(shot.delay - dt);
      if (shot.delay > 0) continue;
      this.shootBullet(shot.angle);
      this.fireDelayList.splice(i, 1);
    }
  }

  // --- its bullets ---

  /** One shot, or the first of its burst. */
  shootBullet(angle: number): void {
    const launch = this.isShootLaser ? angle + this.ownerAngle : angle;
    if (this.burst) {
      const { num, time } = this.burst;
      if (!(num > 0 && time > 0)) return;
      if (num > 1) this.bursts.push({ angle, launch, left: num - 1, next: time / 1000 });
    }
    this.initBullet(this.nextShot(angle), launch);
  }

  private updateBursts(dt: number): void {
    const { bursts } = this;
    if (!bursts.length) return;
    const interval = this.burst!.time / 1000;
    let open = 0;
    for (let i = 0; i < bursts.length; i++) {
      const burst = bursts[i];
      burst.next = settled(burst.next - dt);
      while (burst.left > 0 && burst.next <= 0) {
        burst.left--;
        burst.next = settled(burst.next + interval);
        this.initBullet(this.nextShot(burst.angle), burst.launch);
      }
      if (burst.left) bursts[open++] = burst;
    }
    bursts.length = open;
  }

  /** What a bullet is told that sets out now. */
  private nextShot(angle: number): BulletSetup {
    const shot = this.shot!;
    shot.angle = angle;
    shot.bulletIndex = battle.getBullet_i();
    return shot;
  }

  initBullet(setup: BulletSetup, angle: number): void {
    const { point, bulletParent: parent, isShootLaser } = this;
    if (!point) {
      console.error('A gun without a muzzle, planeID = ', this.plane?.planeID);
      return;
    }
    const bullet = parent && Bullet.get(this.bulletPrefab);
    if (!bullet) {
      console.warn('init bullet fail', this.plane?.planeID);
      return;
    }
    const type = this.bulletInfo?.bulletType;
    bullet.insert(parent);
    bullet.setBulletID(setup);
    if (type === BulletTypeEnum.ownBeam) muzzle.x = muzzle.y = muzzle.z = 0;
    else placeIn(parent, point, muzzle);
    bullet.setPosition(muzzle);
    bullet.setAngle(angle);
    const isStill = isShootLaser || type === BulletTypeEnum.standing;
    bullet.defVelocity = getDirection(angle, isStill ? 0 : this.bulletSpeed, aim);
    bullet.lifeTime = this.lifeTime;
    if (!isShootLaser) return;
    this.laserBullet.push(bullet.node);
    bullet.bindLaser(point, this);
  }

  /** Own beams hang below the plane; without the node that they name, on the plane itself. */
  initBulletParent(): void {
    if (this.bulletInfo?.bulletType !== BulletTypeEnum.ownBeam) {
      this.bulletParent = battleScreen()?.bullet ?? null;
      return;
    }
    const owner = this.plane!.node;
    this.bulletParent = (this.emitterPath && owner.find(this.emitterPath)) || owner;
  }

  /** The direction to the player, or from the player to the nearest enemy. */
  getAutoShootAngel(defaultAngle = 90): number {
    const { group } = this;
    if (isEnemyGroup(group)) {
      const player = battle.player;
      if (!player?.valid) return defaultAngle;
      return getAngleToPoint(worldPlace(this.node, muzzle), worldPlace(player.node, aim));
    }
    if (group !== groups.player) return 0;
    const target = nearestTarget(worldPlace(this.node, muzzle));
    return target.node ? getAngleToPoint(muzzle, target) : defaultAngle;
  }

  // --- its beams ---

  deleteLaserBullet(node: Node): void {
    const at = this.laserBullet.indexOf(node);
    if (at >= 0) this.laserBullet.splice(at, 1);
  }

  /** Beams lie in another layer, and are shown and hidden with their gun. */
  override onEnable(): void {
    for (const beamNode of this.laserBullet) beamNode.getComponent(Bullet)?.insert(this.bulletParent);
  }
  override onDisable(): void {
    for (const beamNode of this.laserBullet) if (beamNode.valid) beamNode.getComponent(Bullet)?.remove();
  }

  override onDestroy(): void {
    for (const beamNode of this.laserBullet) if (beamNode.valid) beamNode.destroy();
    this.laserBullet = [];
    this.emitterPath = null;
  }
}

register('Gun', Gun);
