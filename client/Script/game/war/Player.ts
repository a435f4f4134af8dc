import { type Node, register, Skeleton, tween } from 'engine';
import type { Body } from 'client/Tool/collision/Body';
import { CollisionObject, Trigger } from 'client/Tool/collision/Object';
import CommonRes from 'client/Script/data/CommonRes';
import GameExcel from 'client/Script/data/GameExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { eatItem } from 'client/Script/game/manager/game/pickups';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { abBundleNameEnum, GameNoticeEnum, GamesEnum } from 'client/Script/game/type/Enum';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { armGuns, createEmitter, shareOf } from './armGuns';
import { battle } from './Battle';
import { battleScreen } from './battleScreen';
import { MAIN_EMITTER_KEY } from './emitterKeys';
import { EnemyBirthMgr } from './EnemyBirthMgr';
import type { goods } from './goods';
import type { Gun } from './Gun';
import { playerPlaneInfo } from './playerPlaneInfo';
import { isEnemyGroup, isRamProof, type Target } from './targets';
import type { wingMan } from './wingMan';

/** A weapon on the plane. */
interface Emitter {
  emitter: Node;
  /** Seconds left. */
  time: number;
  gunID: string;
  /** Goes when its time is up. */
  isClean: boolean;
}

const idle = 'idle';
const { invinvibleHit, resurrectionInvincible } = GameExcel.main;
/** Seconds of one blink after a revive. */
const blink = 0.2;

/** The player's plane. Its container follows the finger; the plane carries the weapons and takes the damage. */
export class Player extends CollisionObject {
  static get inst(): Player | null {
    return battle.player;
  }

  /** It follows the finger, however fast that moves. */
  override leaps = true;
  plane = new playerPlaneInfo();
  hp = 0;
  MaxHP = 0;
  atk = 0;
  planeID = 0;
  /** Bullets keep by it whether they have hit the plane. */
  planeCheckId = 0;
  /** Seconds without damage that are left. */
  isInvincible = 0;
  isdie = false;
  /** The shield around the plane. */
  shield: Node | null = null;
  /** Flies along, when one is worn. */
  wingMan: wingMan | null = null;
  skeleton: Skeleton | null = null;

  emitterList: Record<string, Emitter | null | undefined> = {};
  /** Weapons that wait for a swapped one to run out. */
  cacheEmitterMap: Record<string, Emitter | undefined> = {};

  override onLoad(): void {
    super.onLoad();
    battle.player = this;
  }

  initPlayer(info: playerPlaneInfo): void {
    this.plane = info;
    this.hp = this.MaxHP = info.hp;
    this.atk = info.atk || 1;
    this.planeID = info.planeID;
    this.loadModel(PlayerPlaneExcel.plane[info.planeID]?.model);
    this.planeCheckId = EnemyBirthMgr.ins.getcheckId();
  }

  private loadModel(model: string | undefined): void {
    if (!model) return;
    ResMgr.ins.getResForBundle(`${model}/${model}`, abBundleNameEnum.Spine, 'skeleton', (data) => {
      if (!this.valid || !this.skeleton) return;
      this.skeleton.data = data;
      this.skeleton.set(0, idle, true);
    });
  }

  override start(): void {
    this.addEmitter(MAIN_EMITTER_KEY, 0, undefined, undefined, this.plane.atk);
  }

  override onDestroy(): void {
    this.cleanAllEmitter();
    super.onDestroy();
  }

  // --- weapons ---

  /** Adds a weapon, by default the plane's own. With a `time`, it is taken away after so many seconds. */
  addEmitter(
    key: string,
    time = 0,
    emitterID: string | number = this.plane.emitterID,
    gunID: string | number = this.plane.gunID,
    atk = 0,
    parent: Node = this.node,
  ): Node | null {
    const name = String(emitterID || '');
    if (!name || !key) {
      if (name) console.warn('An emitter needs a key, planeID = ', this.planeID);
      else console.warn('[initEmitter]:on find emitterID  planeID = ', this.planeID);
      return null;
    }
    const emitter = createEmitter(name);
    if (!emitter) {
      console.warn(`There is no emitter/${name}, planeID = `, this.planeID);
      return null;
    }
    parent.add(emitter);
    this.emitterList[key] = { emitter, time, gunID: String(gunID), isClean: time > 0 };
    armGuns(emitter, emitter.getComponentsInChildren<Gun>('Gun'), gunID, {
      isExact: true,
      plane: this,
      attack: shareOf(atk),
      emitterName: key,
    });
    return emitter;
  }

  hasEmitter(key: string): boolean {
    return Boolean(this.emitterList[key]);
  }

  setEmitter(key: string, time = 0): void {
    const entry = this.emitterList[key];
    if (entry) entry.time = time;
  }

  /** Puts another weapon in the place of one. With `keep`, the old one returns when the new one runs out. */
  swichEmitter(
    key: string,
    time = 0,
    emitterID?: string | number,
    gunID?: string | number,
    atk = 0,
    keep = false,
  ): void {
    if (keep) {
      if (this.cacheEmitterMap[key]) return;
      this.cacheEmitter(key);
    } else this.removeEmitter(key);
    this.addEmitter(key, time, emitterID, gunID, atk);
  }

  cacheEmitter(key: string): void {
    const entry = this.emitterList[key];
    if (!entry) return;
    if (!entry.emitter.valid) {
      console.warn('The emitter is gone', key);
      return;
    }
    entry.emitter.detach(false);
    entry.emitter.active = false;
    this.cacheEmitterMap[key] = { ...entry };
    this.emitterList[key] = null;
  }

  removeEmitter(key: string): void {
    this.emitterList[key]?.emitter.destroy();
    this.emitterList[key] = null;
  }

  cleanAllEmitter(): void {
    for (const entry of Object.values(this.emitterList)) entry?.emitter.destroy();
    this.emitterList = {};
  }

  private updateEmitters(dt: number): void {
    for (const key in this.emitterList) {
      const entry = this.emitterList[key];
      if (!entry?.isClean || entry.time <= 0) continue;
      entry.time -= dt;
      if (entry.time > 0) continue;
      this.removeEmitter(key);
      this.restoreEmitter(key);
    }
  }

  private restoreEmitter(key: string): void {
    const kept = this.cacheEmitterMap[key];
    if (!kept) return;
    delete this.cacheEmitterMap[key];
    this.emitterList[key] = kept;
    this.node.add(kept.emitter);
    kept.emitter.active = true;
  }

  // --- each frame ---

  override update(dt: number): void {
    if (!battle.runing) return;
    this.updateEmitters(dt);
    if (this.shield) this.protect(1);
    if (this.isInvincible > 0) this.isInvincible -= dt;
    if (this.wingMan?.valid) this.wingMan.walk_to(this.worldPosition);
  }

  // --- damage ---

  /** A longer protection that is running stays. */
  private protect(seconds: number): void {
    this.isInvincible = Math.max(this.isInvincible, seconds);
  }

  reduceHealth(power = 1): void {
    if (this.isInvincible > 0 || this.hp <= 0) return;
    this.hp -= power;
    if (this.hp <= 0 && battle.isLesson) this.hp = 1;
    if (this.hp <= 0 && !this.isdie) this.death();
    this.showHealth();
    this.protect(invinvibleHit);
  }

  healingHP(amount = 1): void {
    this.hp = Math.min(this.hp + amount, this.MaxHP);
    this.showHealth(false);
    this.protect(invinvibleHit);
  }

  private showHealth(...more: boolean[]): void {
    GameEvent.emit(GameNoticeEnum.GAMEUI, GameNoticeEnum.blood, this.hp, this.MaxHP, ...more);
  }

  /** Rams what it touches: each side loses what the other had. */
  override onTrigger({ object, group }: Body, state: Trigger): void {
    if (this.isInvincible > 0 || battle.gameState !== GamesEnum.runing) return;
    if (state === Trigger.exit || !isEnemyGroup(group) || !object?.valid) return;
    const enemy = object.getComponent<Target>('Enemy') ?? object.getComponent<Target>('EnemyBossPart');
    if (!enemy || isRamProof(enemy)) return;
    const { hp } = this;
    const enemyHp = enemy.hp;
    enemy.reduceHealth(hp);
    this.reduceHealth(enemyHp);
  }

  // --- death and return ---

  /** What the finger moves. */
  private get container(): Node {
    return this.node.parent ?? this.node;
  }

  private get escort(): Node[] {
    return this.wingMan?.valid ? [this.wingMan.node] : [];
  }

  /** The wing men and all beams lie in other layers, and go with it. */
  private show(visible: boolean): void {
    const opacity = visible ? 255 : 0;
    for (const node of [this.container, ...this.escort]) {
      node.opacity = opacity;
      for (const gun of node.getComponentsInChildren<Gun>('Gun'))
        for (const beam of gun.laserBullet) beam.opacity = opacity;
    }
  }

  death(showEffect = true): void {
    if (this.isdie) return;
    if (showEffect) this.showDeath();
    this.isdie = true;
    this.show(false);
    battle.playerDead();
  }

  private showDeath(): void {
    const row = PlayerPlaneExcel.plane[this.planeID];
    const layer = battleScreen()?.effectTop;
    if (row?.die_effect && layer) {
      const effect = ResUtil.playEffectInNode(row.die_effect, layer, true, this.container.position);
      if (effect?.width && this.node.width) effect.scale = this.node.width / effect.width;
      // Small enemies end with the same effect: this one is to be heard among theirs.
      ResUtil.playEffectInNode(CommonRes.res.plane_die_effect.path, layer, true, this.container.position);
    }
    if (row?.die_sound) AudiosMgr.play(row.die_sound);
  }

  revivePlayer(): void {
    this.hp = this.MaxHP;
    this.showHealth();
    this.isdie = false;
    this.isInvincible = resurrectionInvincible;
    this.show(true);
    for (const node of [this.node, ...this.escort])
      tween(node)
        .blink(resurrectionInvincible, resurrectionInvincible / blink)
        .start();
    this.scheduleOnce(this.endBlink, resurrectionInvincible);
  }

  private readonly endBlink = (): void => {
    this.node.opacity = 255;
  };

  dontRevive(): void {
    this.removeMySelf();
  }

  /** The battle is lost. */
  removeMySelf(): void {
    this.remove(false);
    PoolMgr.gamePut(this.node);
    battle.overGame(false);
  }

  // --- company and pickups ---

  setWingMan(node: Node): void {
    if (this.wingMan?.valid) {
      this.wingMan.removeMySelf();
      this.wingMan.destroy();
    }
    this.wingMan = node.getComponent<wingMan>('wingMan');
  }

  eatItem(id: number | string): void {
    eatItem(id);
  }

  /** Pulls a pickup that the detector has found. */
  attractGoods({ object }: Body): void {
    object?.getComponent<goods>('goods')?.flyTo(this.worldPosition);
  }

  debugHook(): void {}
}

register('Player', Player);
