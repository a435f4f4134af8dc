import { type Node, Skeleton, vec } from 'engine';
import { ShapeType } from 'client/Tool/collision/Shape';
import type { PlaneRow } from 'client/Script/data/battle/rows';
import CommonRes from 'client/Script/data/CommonRes';
import PlaneExcel from 'client/Script/data/PlaneExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { isInScreen } from 'client/Script/game/util/rectangles';
import { battle } from './Battle';
import { battleScreen } from './battleScreen';
import { EnemyBirthMgr } from './EnemyBirthMgr';
import { followBattle, Hostile } from './Hostile';
import { showOver } from './impact';
import { placeIn, wrapIn } from './places';

const hit = 'hit';
/** Above the tracks of the model itself. */
const hitTrack = 1;
/** Frames until it is first asked whether the plane is on the screen. */
const entryDelay = 3;

/** Seconds that a boss takes between its two ways to fight. */
const breath = 2.4;

/** So close above the player nobody could dodge a shot. */
const pointBlank = 240;

const place = vec();

/** An enemy in the air or on the ground. It can be hurt once it has come onto the screen, and goes back to its pool. */
export abstract class EnemyUnit extends Hostile {
  /** Layers of a boss's health bar. */
  bars = 0;
  /** Sent by a boss: the level's end doesn't wait for it. */
  isRandomBirth = false;
  /** It has come onto the screen: from now on it can be hurt. */
  enter = false;
  initDt = 0;
  isinitEnemy = false;
  moveMode = '';

  /** Holds the plane at the place from which its path starts. */
  parnetNode: Node | null = null;
  InvincibleEffectNode: Node | null = null;

  private skeleton: Skeleton | null = null;
  private isPast = false;

  protected get row(): PlaneRow | undefined {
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
    this.takeRow(row, this.isBoss ? null : bloodNode);
    this.initDt = entryDelay;
    this.enter = this.isPast = false;
    this.invincibleType = invincibleType || 1;
    this.invincibleTime = invincibleTime;
    this.isinitEnemy = true;
    this.initEmitter();
    if (this.isBoss) this.startBoss(row);
  }

  private startBoss(row: PlaneRow): void {
    this.bars = row.bossHealthBarNum ?? 1;
    this.showHealth();
    EnemyBirthMgr.startWaves(this.planeID, 1, String(this.planeCheckId));
    if (row.bgmProminence) AudiosMgr.playMusic(row.bgmProminence);
    if (row.entrance_sound) AudiosMgr.play(row.entrance_sound);
  }

  /** On the large bar, which all bosses share. */
  private showHealth(): void {
    battleScreen()?.moreBlood(this.MaxHP, this.hp, this.bars);
  }

  initEmitter(): void {
    if (this.emitter) console.warn('The plane has its guns already', this.emitter.name);
    this.arm(this.node, { plane: this });
  }

  setInvincibleEffect(): void {
    const { path } = CommonRes.res.ef_skill_Invincible;
    this.InvincibleEffectNode = wrapIn(showOver(path, this.node, false), this.node);
  }

  // --- each frame ---

  override update(dt: number): void {
    if (!this.isinitEnemy) return;
    followBattle(this);
    if (!battle.runing) return;
    this.updateInvincible(dt);
    this.holdFire();
    if (this.initDt > 0) this.initDt--;
    else if (!this.enter && !this.isBoss) this.enter = this.isOnScreen();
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
    const player = battleScreen()?.player;
    if (!player?.parent) return;
    const isPast = placeIn(player.parent, this.node, place).y < Math.min(player.y + pointBlank, 0);
    if (isPast === this.isPast) return;
    this.isPast = isPast;
    if (this.emitter) this.emitter.active = !isPast;
  }

  private isOnScreen(): boolean {
    const { x, y } = placeIn(battleScreen()!.node, this.node, place);
    const { type, size, radius } = this;
    const width = type === ShapeType.Box ? size.x : type === ShapeType.Sphere ? radius : 0;
    const height = type === ShapeType.Box ? size.y : width;
    return isInScreen({ centerX: x, centerY: y, width, height });
  }

  // --- damage ---

  reduceHealth(power = 1, _bulletIndex: number | null = null, _flag = false): void {
    if (!this.isinitEnemy || !(this.enter || this.isBoss)) return;
    if (this.isBoss) this.wear(power, 1);
    this.hp = Math.max(0, this.hp - power);
    this.playHit();
    if (this.bloodNode?.valid) this.bloodNode.setProgress(this.hp / this.MaxHP);
    if (this.isBoss) this.showHealth();
    if (this.hp <= 0 && !this.isdie) this.death();
  }

  /** It gathers itself behind a shield: nobody misses that its second half begins. */
  override changeAttack(): void {
    super.changeAttack();
    if (this.InvincibleEffectNode) return;
    this.invincibleType = 1;
    this.invincibleTime = breath;
    this.setInvincibleEffect();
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

  /** `showEffect` is false for an enemy that has flown past: it leaves nothing behind. */
  death(showEffect = true): void {
    if (this.isdie || !this.isinitEnemy) return;
    this.isdie = true;
    if (showEffect) {
      this.showDeath();
      if (this.hp <= 0) battle.kills++;
    }
    this.cleanNode();
    if (!this.isRandomBirth) battle.checkGame();
    if (!this.isBoss) return;
    EnemyBirthMgr.removeStageEnemy(String(this.planeCheckId));
    battleScreen()?.killAllEnemy();
    EnemyBirthMgr.callOff();
    const others = battleScreen()?.enemy.getComponentsInChildren<EnemyUnit>('Enemy');
    others?.find(({ isBoss, isdie }) => isBoss && !isdie)?.showHealth();
  }

  /** The plane goes back to its pool, and all that it had with it. */
  cleanNode(): void {
    this.isinitEnemy = false;
    this.animtion?.stop();
    this.remove(false);
    this.removeAnimtionClips();
    this.parnetNode?.destroy();
    this.parnetNode = null;
    this.dropArms();
    this.guns = [];
    this.removeInvincibleEffect();
    PoolMgr.gamePut(this.node);
  }

  removeAnimtionClips(): void {
    for (const { name } of [...(this.animtion?.clips ?? [])]) this.animtion!.removeClip(name);
  }
}
