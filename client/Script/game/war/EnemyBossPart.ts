/*
 * Runs one piece of a boss from set-up to its loss. The boss calls setPartInfo, then
 * initEnemyBossPart, and startFire when the stage's entry is over. Damage taken here is passed on
 * to the boss's total, and a part at zero health reports to the boss, which may then end the
 * stage. Being open or closed to damage is kept in invincibleType, which startFire and the boss
 * change through setOpen.
 */
import { type Node, register, vec } from 'engine';
import { EffectAutoPlay } from 'client/Tool/gameWork/EffectAutoPlay';
import type { BossPartRow } from 'client/Script/data/battle/rows';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battle } from './Battle';
import { battleScreen } from './battleScreen';
import type { EnemyBoss } from './EnemyBoss';
import { Gun } from './Gun';
import { followBattle, Hostile } from './Hostile';
import { fitTo, placeIn } from './places';

/** Where a boss's nose points, in its own space. */
const ahead = 90;

/** A piece of a boss that can be shot off. It shoots and can be hurt while its stage is fought. */
export class EnemyBossPart extends Hostile {
  stage = 0;
  isinit = false;
  /** Its own track of the boss's model. */
  skeletonTrack = 0;
  bossPartInfo: BossPartRow | null = null;
  boss: EnemyBoss | null = null;
  /** What the last hit took. */
  bosshp = 0;

  protected get row(): BossPartRow | null {
    return this.bossPartInfo;
  }

  // --- set-up ---

  setPartInfo(row: BossPartRow, skeletonTrack: number): void {
    this.bossPartInfo = row;
    this.stage = row.stage;
    this.MaxHP = row.hp;
    this.skeletonTrack = skeletonTrack;
  }

  initEnemyBossPart(boss: EnemyBoss, bar: Node | null, invincibleType = 0, invincibleTime = 0): void {
    const row = this.bossPartInfo;
    // Without a row from setPartInfo the part stays uninitialised: it can't be hurt and doesn't
    // move with the battle.
    if (!row) return;
    this.takeRow(row, bar, true);
    Object.assign(this, { boss, planeID: boss.planeID, invincibleType, invincibleTime });
    if (!this.trigger) console.error('A part that nothing can touch', boss.node.name, this.node.name);
    this.guns = [];
    this.scheduleOnce(this.initEmitter);
    this.isinit = true;
  }

  /**
   * An arrow field keeps `this` when handed to the scheduler. It runs later than the set-up, so
   * the part may be dead by then.
   */
  initEmitter = (): void => {
    const { bossPartInfo: row, boss } = this;
    if (!row || !boss || this.isdie) return;
    const place = row.emitterPath ? boss.node.find(row.emitterPath) : this.node;
    if (!place) console.error('emitterPath not find', row.emitterPath);
    this.arm(place ?? this.node, { plane: boss, isBossGun: true, part: this });
  };

  /** Its stage has begun. */
  startFire(): void {
    this.guns = this.node.getComponentsInChildren(Gun);
    if (!this.bossPartInfo?.untouched) this.setOpen(true);
    for (const gun of this.guns) gun.shootReady();
  }

  // --- each frame ---

  override update(): void {
    if (!this.isinit) return;
    followBattle(this);
  }

  // --- damage ---

  /** Whether it can be hurt. */
  get isOpen(): boolean {
    // The boss closes just the parts that are open and later reopens those same ones, so parts of
    // other stages stay shut.
    return this.isinit && !this.isdie && !this.invincibleType;
  }

  setOpen(isOpen: boolean): void {
    this.invincibleType = this.invincibleTime = isOpen ? 0 : 1;
  }

  reduceHealth(damage = 1): void {
    if (!this.isinit || !battle.runing) return;
    // A hit takes no more than is left: with 30 health, a hit of 50 takes 30 from the part and
    // from the boss alike.
    this.bosshp = Math.min(damage, this.hp);
    const { changesAttack } = this.bossPartInfo!;
    if (changesAttack) this.wear(this.bosshp, changesAttack);
    this.hp -= this.bosshp;
    this.boss?.reduceHealth(this.bosshp);
    this.playHit();
    this.bloodNode?.setProgress(this.hp / this.MaxHP);
    if (this.hp <= 0 && !this.isdie) this.death();
  }

  private playHit(): void {
    const clip = this.bossPartInfo?.hit_spine;
    if (!clip || this.isdie || this.ishit) return;
    const play = this.boss?.setSpine(clip, this.skeletonTrack);
    if (!play) return;
    // Further hits don't restart the clip until it has ended.
    this.ishit = true;
    play.onEnd = () => void (this.ishit = false);
  }

  // --- the end ---

  death(showEffect = true): void {
    const { boss, bossPartInfo: row } = this;
    if (this.isdie || !boss || !row) return;
    // Set before the boss is told: that call can run on to the boss's own death, which cleans up
    // only parts not yet marked.
    this.isdie = true;
    // Death clips lie above all the parts' own tracks: with three parts on 6 to 8 they use 9 to
    // 11.
    if (row.die_spine) boss.addSpine(row.die_spine, this.skeletonTrack + boss.getTotalPartNumber());
    boss.bossPartDie(this);
    if (showEffect) this.showDeath();
    this.cleanNode();
  }

  /** Some explosions leave a fire that goes on burning on the boss. */
  protected playDeathEffect(name: string): void {
    const effect = ResUtil.playEffect(name);
    const { node } = this;
    if (!effect) return;
    const rides = effect.getComponent(EffectAutoPlay)?.attachToOwner;
    const layer = rides ? node.parent : battleScreen()?.effect;
    if (!layer) return effect.destroy();
    effect.setPosition(placeIn(layer, node, vec()));
    // Needs the part still in the tree with its guns, so it must come before cleanNode.
    effect.angle = rides ? (node.getComponentInChildren(Gun)?.node.angle ?? ahead) : 0;
    fitTo(effect, node);
    layer.add(effect);
  }

  /**
   * The node isn't destroyed here; the boss does that in its onDestroy.
   */
  cleanNode(): void {
    this.remove();
    this.dropArms();
  }
}

register('EnemyBossPart', EnemyBossPart);
