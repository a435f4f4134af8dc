import { Animation, type Node, register, vec } from 'engine';
import { CollisionObject } from 'client/Tool/collision/Object';
import { fastStringSplit } from 'client/Tool/define/cells';
import { EffectAutoPlay } from 'client/Tool/gameWork/EffectAutoPlay';
import { AlgoMath } from 'client/Script/AlgoMath';
import { laterGuns } from 'client/Script/data/battle/guns/bossPartGuns';
import type { BossPartRow } from 'client/Script/data/battle/rows';
import GunExcel from 'client/Script/data/GunExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { abBundleNameEnum, UseSkillEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from './battleScreen';
import { Bloodbar } from './Bloodbar';
import { dropFrom, type DropLists, readDropLists } from './dropLists';
import { emitterShoot } from './emitterShoot';
import type { EnemyBoss } from './EnemyBoss';
import { EnemyBirthMgr } from './EnemyBirthMgr';
import { Gun, type GunPart } from './Gun';
import { placeIn } from './places';
import { attackLevel, strengthOf } from './strength';

const full = 10000;
/** Where a boss's nose points, in its own space. */
const ahead = 90;

/** A piece of a boss that can be shot off. It shoots and can be hurt while its stage is fought. */
export class EnemyBossPart extends CollisionObject implements DropLists, GunPart {
  MaxHP = 10;
  guns: Gun[] = [];
  stage = 0;
  hp = 0;
  atk = 0;
  isdie = false;
  ispause = false;
  dropStrList: string[] = [];
  weight_list: number[][] = [];
  id_list: string[][] = [];
  num_list: number[][] = [];
  emitter: Node | null = null;
  isBoss = false;
  invincibleType = 0;
  /** Doesn't run down: the boss ends it. */
  invincibleTime = 0;
  die_skill: number | null = null;
  isinit = false;
  /** Its own track of the boss's model. */
  skeletonTrack = 0;
  ishit = false;

  bossPartInfo: BossPartRow | null = null;
  boss: EnemyBoss | null = null;
  bloodNode: Bloodbar | null = null;
  animtion: Animation | null = null;
  /** Bullets remember by it whom they have hit. */
  planeCheckId = 0;
  /** What the last hit took. */
  bosshp = 0;

  // --- set-up ---

  setPartInfo(row: BossPartRow, skeletonTrack: number): void {
    this.bossPartInfo = row;
    this.stage = row.stage;
    this.MaxHP = row.hp;
    this.skeletonTrack = skeletonTrack;
  }

  initEnemyBossPart(boss: EnemyBoss, bar: Node | null, invincibleType = 0, invincibleTime = 0): void {
    const row = this.bossPartInfo;
    if (!row) return;
    Object.assign(this, strengthOf(row, true), { invincibleType, invincibleTime });
    this.hp = this.MaxHP;
    this.boss = boss;
    this.isdie = this.ishit = false;
    this.animtion = this.getComponent(Animation);
    this.bloodNode = bar?.getComponent(Bloodbar) ?? null;
    this.initDropList(row);
    this.die_skill = row.die_skill ?? null;
    if (!this.trigger) console.error('A part that nothing can touch', boss.node.name, this.node.name);
    this.guns = [];
    this.planeCheckId = EnemyBirthMgr.getcheckId();
    this.scheduleOnce(this.initEmitter);
    this.isinit = true;
  }

  initDropList(row: BossPartRow): void {
    Object.assign(this, readDropLists(row));
  }

  initEmitter = (): void => {
    const { bossPartInfo: row, boss } = this;
    if (!row || !boss || this.isdie) return;
    if (!row.emitter) {
      console.error('A part without an emitter', boss.node.name, this.node.name);
      return;
    }
    const path = `emitter/${row.emitter}`;
    this.emitter = ResUtil.createNodeThroughAsset(abBundleNameEnum.Prefab, path) ?? null;
    if (!this.emitter) {
      console.error(`There is no ${path}`);
      return;
    }
    const place = row.emitterPath ? boss.node.find(row.emitterPath) : this.node;
    if (!place) console.error('emitterPath not find', row.emitterPath);
    (place ?? this.node).add(this.emitter);
    this.arm(row, boss, this.emitter);
  };

  private arm(row: BossPartRow, boss: EnemyBoss, emitter: Node): void {
    const shooter = emitter.getComponent(emitterShoot) ?? emitter.addComponent(emitterShoot);
    const ids = fastStringSplit(row.gun, ';');
    this.guns = this.node.getComponentsInChildren(Gun);
    this.guns.forEach((gun, i) => {
      // Emitters are shared: some have more guns than this part uses.
      if (!ids[i]) return;
      gun.setEmitterPath(row.emitterPath);
      gun.setPlane({
        plane: boss,
        gunID: ids[i],
        atk: this.attackWith(GunExcel.gun[ids[i]]?.power ?? full),
        isBossGun: true,
        laserbulletParent: this.node,
        nextFireAtk: this.atk,
      });
      gun.setBossPart(true, this);
      shooter.addGun(gun);
    });
  }

  private attackWith(power: number): number {
    const level = attackLevel(this.bossPartInfo);
    return AlgoMath.getEnemyAtk(this.atk, level, power, GameMgr.ins.gameFightMode, this.isBoss);
  }

  /** Its stage has begun. */
  startFire(): void {
    this.guns = this.node.getComponentsInChildren(Gun);
    if (!this.bossPartInfo?.untouched) this.invincibleType = this.invincibleTime = 0;
    for (const gun of this.guns) gun.shootReady();
  }

  // --- each frame ---

  override update(): void {
    if (!this.isinit) return;
    const { runing } = GameMgr.ins;
    if (runing === this.ispause) {
      this.ispause = !runing;
      if (runing) this.animtion?.resume();
      else this.animtion?.pause();
    }
    if (!runing) return;
    this.setPosition(this.getPosition());
    this.setAngle(this.getAngle());
  }

  // --- damage ---

  reduceHealth(damage = 1): void {
    if (!this.isinit || !GameMgr.ins.runing) return;
    this.bosshp = Math.min(damage, this.hp);
    const half = this.MaxHP / 2;
    if (this.bossPartInfo?.hideBloodBar && this.hp > half && this.hp - this.bosshp <= half)
      this.changeAttack();
    this.hp -= this.bosshp;
    this.boss?.reduceHealth(this.bosshp);
    this.playHit();
    this.bloodNode?.setProgress(this.hp / this.MaxHP);
    if (this.hp <= 0 && !this.isdie) this.death();
  }

  private changeAttack(): void {
    for (const gun of this.guns) {
      const later = laterGuns[gun.gunID];
      if (gun.data && later) gun.setPlane({ ...gun.data, gunID: later });
    }
  }

  private playHit(): void {
    const clip = this.bossPartInfo?.hit_spine;
    if (!clip || this.isdie || this.ishit) return;
    const play = this.boss?.setSpine(clip, this.skeletonTrack);
    if (!play) return;
    this.ishit = true;
    play.onEnd = () => void (this.ishit = false);
  }

  // --- the end ---

  death(showEffect = true): void {
    const { boss, bossPartInfo: row } = this;
    if (this.isdie || !boss || !row) return;
    this.isdie = true;
    if (row.die_spine) boss.addSpine(row.die_spine, this.skeletonTrack + boss.getTotalPartNumber());
    boss.bossPartDie(this);
    if (showEffect) this.showDeath(row);
    this.cleanNode();
  }

  private showDeath(row: BossPartRow): void {
    if (row.die_effect) this.playDeathEffect(row.die_effect);
    this.dropItem();
    if (row.die_sound) AudiosMgr.play(row.die_sound);
    if (this.die_skill) {
      GameMgr.ins.useSkill(this.die_skill, UseSkillEnum.enemy, this.node, this.attackWith(full));
    }
  }

  /** Some explosions leave a fire that goes on burning on the boss. */
  private playDeathEffect(name: string): void {
    const effect = ResUtil.playEffect(name);
    const { node } = this;
    if (!effect) return;
    const rides = effect.getComponent(EffectAutoPlay)?.attachToOwner;
    const layer = rides ? node.parent : battleScreen()?.effect;
    if (!layer) return effect.destroy();
    effect.setPosition(placeIn(layer, node, vec()));
    effect.angle = rides ? (node.getComponentInChildren(Gun)?.node.angle ?? ahead) : 0;
    if (effect.width) effect.scale = Math.max(node.width, node.height) / effect.width;
    layer.add(effect);
  }

  dropItem(): void {
    dropFrom(this, this.node);
  }

  cleanNode(): void {
    this.remove();
    this.emitter?.destroy();
    if (this.bloodNode?.valid) PoolMgr.gamePut(this.bloodNode.node);
    this.emitter = this.bloodNode = null;
  }
}

register('EnemyBossPart', EnemyBossPart);
