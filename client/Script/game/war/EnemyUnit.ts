import { Animation, type Node, Skeleton, vec } from 'engine';
import { CollisionObject } from 'client/Tool/collision/Object';
import { ShapeType } from 'client/Tool/collision/Shape';
import { fastStringSplit } from 'client/Tool/define/cells';
import { AlgoMath } from 'client/Script/AlgoMath';
import type { PlaneRow } from 'client/Script/data/battle/rows';
import CommonRes from 'client/Script/data/CommonRes';
import GunExcel from 'client/Script/data/GunExcel';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { abBundleNameEnum, UseSkillEnum } from 'client/Script/game/type/Enum';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from './battleScreen';
import { Bloodbar } from './Bloodbar';
import { dropFrom, type DropLists, readDropLists } from './dropLists';
import { emitterShoot } from './emitterShoot';
import { EnemyBirthMgr } from './EnemyBirthMgr';
import { Gun } from './Gun';
import { toSpace, worldPlace } from './places';
import { attackLevel, strengthOf } from './strength';

const full = 10000;
const hit = 'hit';
/** Above the tracks of the model itself. */
const hitTrack = 1;
/** Frames until it is first asked whether the plane is on the screen. */
const entryDelay = 3;

/** So close above the player nobody could dodge a shot. */
const pointBlank = 240;

const place = vec();
const screen = battleScreen;

/** What enemies in the air and on the ground have in common: they shoot, take damage, and leave their gold behind. */
export abstract class EnemyUnit extends CollisionObject implements DropLists {
  planeID = 0;
  /** Bullets remember by it whom they have hit. */
  planeCheckId = 0;
  MaxHP = 10;
  hp = 0;
  atk = 0;
  isBoss = false;
  /** Layers of a boss's health bar. */
  bars = 0;
  /** Sent by a boss: the level's end doesn't wait for it. */
  isRandomBirth = false;
  invincibleType = 0;
  /** Seconds left. */
  invincibleTime = 0;
  die_skill: number | null = null;
  /** It has come onto the screen: from now on it can be hurt. */
  enter = false;
  initDt = 0;
  isdie = false;
  isinitEnemy = false;
  ishit = false;
  ispause = false;
  moveMode = '';

  /** Holds the plane at the place from which its path starts. */
  parnetNode: Node | null = null;
  animtion: Animation | null = null;
  bloodNode: Bloodbar | null = null;
  InvincibleEffectNode: Node | null = null;
  emitter: Node | null = null;
  guns: Gun[] = [];

  dropStrList: string[] = [];
  weight_list: number[][] = [];
  id_list: string[][] = [];
  num_list: number[][] = [];

  private skeleton: Skeleton | null = null;
  private isPast = false;

  private get row(): PlaneRow | undefined {
    return PlaneExcel.plane[this.planeID];
  }

  // --- set-up ---

  initEnemy(
    planeID: number,
    parnetNode: Node,
    bloodNode: Node | null,
    invincibleType = 0,
    invincibleTime = 0,
    isRandomBirth = false,
  ): void {
    const row = PlaneExcel.plane[planeID];
    if (this.isinitEnemy || !row) return;
    this.planeID = planeID;
    this.parnetNode = parnetNode;
    this.isRandomBirth = isRandomBirth;
    this.isBoss = row.isBoss === 1;
    Object.assign(this, strengthOf(row));
    this.hp = this.MaxHP;
    this.planeCheckId = EnemyBirthMgr.getcheckId();
    this.initDt = entryDelay;
    this.isdie = this.ishit = this.ispause = this.enter = this.isPast = false;
    this.animtion = this.getComponent(Animation);
    this.bloodNode = (!this.isBoss && bloodNode?.getComponent(Bloodbar)) || null;
    this.initDropList(row);
    this.invincibleType = invincibleType || 1;
    this.invincibleTime = invincibleTime;
    this.die_skill = row.die_skill ?? null;
    if (!this.trigger) console.log(`${planeID} = ${this.trigger}`);
    this.isinitEnemy = true;
    this.initEmitter();
    if (this.isBoss) this.startBoss(row);
  }

  private startBoss(row: PlaneRow): void {
    this.bars = row.bossHealthBarNum ?? 1;
    const battle = screen();
    if (battle) {
      battle.pb_Boss.node.active = true;
      battle.moreBlood(this.MaxHP, this.MaxHP, this.bars);
    }
    if (EnemyBirthMgr.loadStageEnemy(this.planeID, 1)) {
      const { enemyBirthInfo, enemyBirthRocketInfo } = GameMgr.ins;
      EnemyBirthMgr.addStageEnemy(enemyBirthInfo, enemyBirthRocketInfo, String(this.planeCheckId));
    }
    if (row.bgmProminence) AudiosMgr.playMusic(row.bgmProminence);
    if (row.entrance_sound) AudiosMgr.play(row.entrance_sound);
  }

  private attackWith(power: number): number {
    const { gameFightMode } = GameMgr.ins;
    return AlgoMath.getEnemyAtk(this.atk, attackLevel(this.row), power, gameFightMode, this.isBoss);
  }

  initEmitter(): void {
    const { row, planeID } = this;
    this.guns = [];
    if (!row?.emitter) {
      console.warn('[initEmitter]: emitter fail planeID = ', planeID);
      return;
    }
    if (this.emitter) console.warn('The plane has its guns already', this.emitter.name);
    const path = `emitter/${row.emitter}`;
    this.emitter ??= ResUtil.createNodeThroughAsset(abBundleNameEnum.Prefab, path) ?? null;
    if (!this.emitter) {
      console.error('[initEmitter]: emitter fail ', path);
      return;
    }
    this.node.add(this.emitter);
    const shooter = this.emitter.getComponent(emitterShoot) ?? this.emitter.addComponent(emitterShoot);
    const ids = fastStringSplit(row.gun, ';');
    this.guns = this.node.getComponentsInChildren(Gun);
    this.guns.forEach((gun, i) => {
      const gunRow = GunExcel.gun[ids[i]];
      if (!gunRow) console.warn('gun is null ', planeID, 'gunID', ids[i]);
      gun.setEmitterPath(row.emitterPath);
      gun.setPlane({
        plane: this,
        gunID: ids[i],
        atk: this.attackWith(gunRow?.power || 1) || 1,
        isBossGun: false,
        laserbulletParent: this.node,
        nextFireAtk: this.atk,
      });
      shooter.addGun(gun);
    });
  }

  initDropList(row: PlaneRow): void {
    Object.assign(this, readDropLists(row));
  }

  setInvincibleEffect(): void {
    const layer = screen()?.effect;
    const { path } = CommonRes.res.ef_skill_Invincible;
    const effect = ResUtil.playEffectInNode(path, layer, false, this.placeIn(layer));
    this.InvincibleEffectNode = effect ?? null;
    if (effect) this.fit(effect);
  }

  /** Makes an effect as large as the plane. */
  protected fit(effect: Node): void {
    if (effect.width) effect.scale = Math.max(this.node.width, this.node.height) / effect.width;
  }

  protected placeIn(layer: Node | null | undefined) {
    worldPlace(this.node, place);
    return layer ? toSpace(layer, place) : place;
  }

  // --- each frame ---

  override update(dt: number): void {
    if (!this.isinitEnemy) return;
    this.followBattle();
    if (!GameMgr.ins.runing) return;
    this.updateInvincible(dt);
    this.setPosition(this.getPosition());
    this.holdFire();
    if (this.initDt > 0) this.initDt--;
    else if (!this.enter && !this.isBoss) this.enter = this.isOnScreen();
  }

  /** Stands still while the battle does. */
  private followBattle(): void {
    const { runing } = GameMgr.ins;
    if (runing !== this.ispause) return;
    this.ispause = !runing;
    if (runing) this.animtion?.resume();
    else this.animtion?.pause();
  }

  protected updateInvincible(dt: number): void {
    if (this.invincibleTime > 0) this.invincibleTime -= dt;
  }

  protected removeInvincibleEffect(): void {
    if (this.InvincibleEffectNode) PoolMgr.gamePut(this.InvincibleEffectNode);
    this.InvincibleEffectNode = null;
  }

  /** Behind the player's back, and too close to be dodged, it doesn't shoot. */
  private holdFire(): void {
    const player = screen()?.player;
    const isPast = !!player && this.placeIn(player.parent).y < Math.min(player.y + pointBlank, 0);
    if (isPast === this.isPast) return;
    this.isPast = isPast;
    if (this.emitter) this.emitter.active = !isPast;
  }

  private isOnScreen(): boolean {
    const { x, y } = this.placeIn(screen()?.enemy.parent);
    const { type, size, radius } = this;
    const width = type === ShapeType.Box ? size.x : type === ShapeType.Sphere ? radius : 0;
    const height = type === ShapeType.Box ? size.y : width;
    return GameUtil.isInScreen({ centerX: x, centerY: y, width, height });
  }

  // --- damage ---

  reduceHealth(power = 1, _bulletIndex: number | null = null, _flag = false): void {
    if (!this.isinitEnemy || !(this.enter || this.isBoss)) return;
    this.hp = Math.max(0, this.hp - power);
    this.playHit();
    if (this.bloodNode?.valid) this.bloodNode.setProgress(this.hp / this.MaxHP);
    if (this.isBoss) screen()?.moreBlood(this.MaxHP, this.hp, this.bars);
    if (this.hp <= 0 && !this.isdie) this.death();
  }

  playHit(): void {
    this.skeleton ??= this.node.getComponentInChildren(Skeleton);
    if (!this.skeleton || this.ishit || this.hp <= 0) return;
    this.ishit = this.skeleton.set(hitTrack, hit, false, this.endHit) !== null;
  }

  private readonly endHit = (): void => {
    this.ishit = false;
  };

  // --- the end ---

  /** Without effects it just leaves. */
  death(showEffect = true): void {
    if (this.isdie || !this.isinitEnemy) return;
    this.isdie = true;
    if (showEffect) this.showDeath();
    this.cleanNode();
    if (!this.isRandomBirth) GameMgr.ins.checkGame();
    if (!this.isBoss) return;
    EnemyBirthMgr.removeStageEnemy(String(this.planeCheckId));
    screen()?.killAllEnemy();
  }

  private showDeath(): void {
    const { row } = this;
    if (row?.die_effect) this.playDeathEffect(row.die_effect);
    this.dropItem();
    if (row?.die_sound) AudiosMgr.play(row.die_sound);
    if (this.die_skill) {
      GameMgr.ins.useSkill(this.die_skill, UseSkillEnum.enemy, this.node, this.attackWith(full));
    }
    if (this.hp <= 0) DataMgr.ins.addPlayerCountKillPlane();
  }

  protected abstract playDeathEffect(name: string): void;

  dropItem(): void {
    dropFrom(this, this.node);
  }

  /** The plane goes back to its pool, and all that it had with it. */
  cleanNode(): void {
    this.isinitEnemy = false;
    this.animtion?.stop();
    this.remove(false);
    this.removeAnimtionClips();
    this.parnetNode?.destroy();
    this.emitter?.destroy();
    if (this.bloodNode?.valid) PoolMgr.gamePut(this.bloodNode.node);
    this.parnetNode = this.emitter = this.bloodNode = null;
    this.guns = [];
    this.removeInvincibleEffect();
    PoolMgr.gamePut(this.node);
  }

  removeAnimtionClips(): void {
    for (const { name } of [...(this.animtion?.clips ?? [])]) this.animtion!.removeClip(name);
  }
}
