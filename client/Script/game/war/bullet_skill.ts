import { type Prefab, register, restartAll } from 'engine';
import type { Body } from 'client/Tool/collision/Body';
import { CollisionObject, type Trigger } from 'client/Tool/collision/Object';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { metTarget } from './targets';
import { battle } from './Battle';
import { blast } from './blast';

/** How far above or below the middle it may fly. */
const edge = 1300;

/** A missile or meteor of a skill: flies straight on and bursts at the first enemy that it meets. */
export class Bullet_Skill extends CollisionObject {
  /** Of its blast. */
  boomR = 0;
  /** Seconds left. */
  lifeTime = 10;
  power = 0;

  static get(prefab: Prefab | null): Bullet_Skill | null {
    return (prefab && PoolMgr.get(prefab)?.getComponent(Bullet_Skill)) ?? null;
  }

  static put(bullet: Bullet_Skill): void {
    PoolMgr.gamePut(bullet.node);
    bullet.remove();
  }

  override init(): void {
    restartAll(this.node);
  }

  setBulletID(power = 1, boomR = 100): void {
    this.power = power;
    this.boomR = boomR;
  }

  override onTrigger(other: Body, state: Trigger): void {
    if (metTarget(other, state)) this.death();
  }

  override update(dt: number): void {
    if (!battle.runing) return;
    this.lifeTime -= dt;
    if (this.lifeTime < 0) {
      Bullet_Skill.put(this);
      return;
    }
    this.flyOn(dt);
    if (Math.abs(this.node.y) > edge) this.death(false);
  }

  death(bursts = true): void {
    if (bursts) blast(this.power, this.boomR, this.node);
    Bullet_Skill.put(this);
  }
}

register('Bullet_Skill', Bullet_Skill);
