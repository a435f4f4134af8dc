import { Animation, type Node } from 'engine';
import { CollisionObject } from 'client/Tool/collision/Object';
import { AlgoMath } from 'client/Script/AlgoMath';
import type { BossPartRow, PlaneRow } from 'client/Script/data/battle/rows';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { UseSkillEnum } from 'client/Script/game/type/Enum';
import { Bloodbar } from './Bloodbar';
import { dropFrom, type DropLists, readDropLists } from './dropLists';
import { EnemyBirthMgr } from './EnemyBirthMgr';
import { type Arming, armGuns } from './armGuns';
import { Gun } from './Gun';
import { attackLevel, strengthOf } from './strength';

const full = 10000;

/** What planes, ground units and parts of bosses have in common: they shoot, and leave their gold behind. */
export abstract class Hostile extends CollisionObject implements DropLists {
  MaxHP = 10;
  hp = 0;
  atk = 0;
  isBoss = false;
  /** Bullets remember by it whom they have hit. */
  planeCheckId = 0;
  invincibleType = 0;
  /** Seconds left. */
  invincibleTime = 0;
  die_skill: number | null = null;
  isdie = false;
  ishit = false;
  ispause = false;

  animtion: Animation | null = null;
  bloodNode: Bloodbar | null = null;
  emitter: Node | null = null;
  guns: Gun[] = [];

  dropStrList: string[] = [];
  weight_list: number[][] = [];
  id_list: string[][] = [];
  num_list: number[][] = [];

  protected abstract readonly row: PlaneRow | BossPartRow | null | undefined;

  /** Takes over what its row says, for a new life. */
  protected takeRow(row: PlaneRow | BossPartRow, bar: Node | null, isPart = false): void {
    Object.assign(this, strengthOf(row, isPart));
    this.hp = this.MaxHP;
    this.planeCheckId = EnemyBirthMgr.getcheckId();
    this.isdie = this.ishit = this.ispause = false;
    this.animtion = this.getComponent(Animation);
    this.bloodNode = bar?.getComponent(Bloodbar) ?? null;
    this.initDropList(row);
    this.die_skill = row.die_skill ?? null;
  }

  initDropList(row: PlaneRow | BossPartRow): void {
    Object.assign(this, readDropLists(row));
  }

  dropItem(): void {
    dropFrom(this, this.node);
  }

  /** What a share of its attack, in 1/10000, does in this battle. */
  protected attackWith(power: number): number {
    const { gameFightMode } = GameMgr.ins;
    return AlgoMath.getEnemyAtk(this.atk, attackLevel(this.row), power, gameFightMode, this.isBoss);
  }

  /** Gives ids to all guns that it carries; the emitter is one of its own. */
  protected arm(emitter: Node, own: Pick<Arming, 'misfit' | 'plane' | 'part'>): void {
    const { gun, emitterPath } = this.row!;
    this.guns = this.node.getComponentsInChildren(Gun);
    armGuns(emitter, this.guns, gun, {
      ...own,
      attack: (power) => this.attackWith(power || 1),
      emitterPath,
      laserbulletParent: this.node,
      nextFireAtk: this.atk,
    });
  }

  /** Its clips stand still while the battle does. */
  protected followBattle(): void {
    const { runing } = GameMgr.ins;
    if (runing !== this.ispause) return;
    this.ispause = !runing;
    if (runing) this.animtion?.resume();
    else this.animtion?.pause();
  }

  protected showDeath(): void {
    const { row } = this;
    if (row?.die_effect) this.playDeathEffect(row.die_effect);
    this.dropItem();
    if (row?.die_sound) AudiosMgr.play(row.die_sound);
    if (this.die_skill) {
      GameMgr.ins.useSkill(this.die_skill, UseSkillEnum.enemy, this.node, this.attackWith(full));
    }
  }

  protected abstract playDeathEffect(name: string): void;

  protected dropArms(): void {
    this.emitter?.destroy();
    if (this.bloodNode?.valid) PoolMgr.gamePut(this.bloodNode.node);
    this.emitter = this.bloodNode = null;
  }
}
