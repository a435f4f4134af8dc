import { Animation, type Node, vec } from 'engine';
import { CollisionObject } from 'client/Tool/collision/Object';
import { randomWeightIndex } from 'client/Tool/dice';
import { dropsOf } from 'client/Script/data/battle/drops';
import GunExcel from 'client/Script/data/GunExcel';
import { gunsAfter, gunsIn, nextGun, silent } from 'client/Script/data/battle/guns/turns';
import type { BossPartRow, PlaneRow } from 'client/Script/data/battle/rows';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { dropItem } from 'client/Script/game/manager/game/pickups';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { SkillMgr } from 'client/Script/game/manager/SkillMgr';
import { FightModeEnum, UseSkillEnum } from 'client/Script/game/type/Enum';
import { battle } from './Battle';
import { Bloodbar } from './Bloodbar';
import { EnemyBirthMgr } from './EnemyBirthMgr';
import { type Arming, armGuns, createEmitter } from './armGuns';
import { Gun } from './Gun';
import { worldPlace } from './places';
import { attackOf, strengthOf, wrathOfEndless } from './strength';

const full = 10000;

/** Clips stand still while the battle does. */
export function followBattle(one: { ispause: boolean; animtion: Animation | null }): void {
  const { runing } = battle;
  if (runing !== one.ispause) return;
  one.ispause = !runing;
  if (runing) one.animtion?.resume();
  else one.animtion?.pause();
}

/** What planes, ground units and parts of bosses have in common: they shoot, and leave their gold behind. */
export abstract class Hostile extends CollisionObject {
  /** Its kind; that of a part is its boss's. */
  planeID = 0;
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
  /** How often these can change what they shoot, counted with the first hit. */
  private changes: number | null = null;

  // What it leaves behind, by drop list: what each entry weighs, which goods it is and how many.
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
    this.changes = null;
    this.animtion = this.getComponent(Animation);
    this.bloodNode = bar?.getComponent(Bloodbar) ?? null;
    this.initDropList(row);
    this.die_skill = row.die_skill ?? null;
  }

  initDropList(row: PlaneRow | BossPartRow): void {
    const lists = dropsOf(row);
    const columns = row as unknown as Record<string, unknown>;
    this.dropStrList = lists.map((_, i) => String(columns[`drop${i + 1}`]));
    this.weight_list = lists.map((drops) => drops.map(({ weight }) => weight));
    this.id_list = lists.map((drops) => drops.map(({ id }) => id));
    this.num_list = lists.map((drops) => drops.map(({ count }) => count));
  }

  /** Drops one entry of each list. */
  dropItem(): void {
    const place = worldPlace(this.node, vec());
    this.weight_list.forEach((weights, list) => {
      const i = randomWeightIndex(weights);
      if (i === undefined) return;
      for (let n = this.num_list[list][i]; n > 0; n--) dropItem(this.id_list[list][i], place);
    });
  }

  /** What a share of its attack, in 1/10000, does in this battle. */
  protected attackWith(power: number): number {
    return attackOf(this.row, this.atk, power * wrathOfEndless(this.planeID), this.isBoss);
  }

  /** Hangs its emitter below a node, and arms all guns that it has then. */
  protected arm(place: Node, own: Pick<Arming, 'plane' | 'isBossGun' | 'part'>): void {
    const { emitter, emitterPath, gun } = this.row!;
    this.emitter ??= emitter ? createEmitter(emitter) : null;
    if (!this.emitter) {
      console.error('[initEmitter]: emitter fail planeID = ', this.planeID, this.node.name, emitter);
      return;
    }
    place.add(this.emitter);
    this.guns = this.node.getComponentsInChildren(Gun);
    // Who returns comes with other guns.
    const gunIDs = battle.mode === FightModeEnum.MAIN ? gunsIn(battle.attackLevel, gun, own.isBossGun) : gun;
    armGuns(this.emitter, this.guns, gunIDs, {
      ...own,
      attack: (power) => this.attackWith(power || 1),
      emitterPath,
    });
  }

  /** Its attacks last for equal shares of its health. They change as often as its guns can, and at least so often. */
  protected wear(damage: number, least: number): void {
    this.changes ??= Math.max(0, ...this.guns.map(({ gunID }) => gunsAfter(Number(gunID)).length));
    const shares = 1 + Math.max(least, this.changes);
    const left = (hp: number) => Math.max(1, Math.ceil((hp * shares) / this.MaxHP));
    for (let i = left(this.hp) - left(this.hp - damage); i > 0; i--) this.changeAttack();
  }

  /** Bosses fight on in another way, and harder; some with fewer guns. */
  changeAttack(): void {
    for (const gun of this.guns) {
      const gunID = nextGun(Number(gun.gunID));
      const row = GunExcel.gun[gunID ?? 0];
      if (gunID === silent) gun.onfire = false;
      else if (gun.data && gunID && row) {
        gun.setPlane({ ...gun.data, gunID, atk: this.attackWith(row.power) });
      }
    }
  }

  protected showDeath(): void {
    const { row } = this;
    if (row?.die_effect) this.playDeathEffect(row.die_effect);
    this.dropItem();
    if (row?.die_sound) AudiosMgr.play(row.die_sound);
    if (this.die_skill) {
      SkillMgr.ins.useSkill(this.die_skill, UseSkillEnum.enemy, this.node, this.attackWith(full));
    }
  }

  protected abstract playDeathEffect(name: string): void;

  protected dropArms(): void {
    this.emitter?.destroy();
    if (this.bloodNode?.valid) PoolMgr.gamePut(this.bloodNode.node);
    this.emitter = this.bloodNode = null;
  }
}
