/*
 * Counts the bubble's time down while the battle runs and turns its contacts into deaths. Both the
 * end of the time and a touch by an enemy marked as boss lead to removeShield, which clears the
 * skill, the player's reference and the node.
 */
import { register } from 'engine';
import type { Body } from 'client/Tool/collision/Body';
import { CollisionObject, Trigger } from 'client/Tool/collision/Object';
import CommonRes from 'client/Script/data/CommonRes';
import GameExcel from 'client/Script/data/GameExcel';
import { SkillMgr, SkillTypeEnum } from 'client/Script/game/manager/SkillMgr';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from './battleScreen';
import type { Enemy } from './Enemy';
import type { EnemyBossPart } from './EnemyBossPart';
import { battle } from './Battle';
import { groups } from './groups';

/** The bubble around the plane: ends every plane that touches it, and bursts at a boss. */
export class shield extends CollisionObject {
  /** Seconds left. */
  liveTime = 0;
  /** Seconds until the next contact counts. */
  isInvincible = 0;

  override update(dt: number): void {
    if (!battle.runing) return;
    if (this.isInvincible > 0) this.isInvincible -= dt;
    // Whoever makes the bubble has to set liveTime: left at 0, it is removed in its first running
    // frame.
    if (this.liveTime > 0) this.liveTime -= dt;
    else this.removeShield();
  }

  override onTrigger({ object, group }: Body, state: Trigger): void {
    if (state === Trigger.exit || this.isInvincible > 0 || !object?.valid) return;
    this.isInvincible = GameExcel.main.shieldHit;
    if (group !== groups.enemySky) return;
    const enemy = object.getComponent<Enemy>('Enemy') ?? object.getComponent<EnemyBossPart>('EnemyBossPart');
    if (enemy?.isBoss) this.removeShield();
    else enemy?.death();
  }

  removeShield(): void {
    SkillMgr.ins.removeSkillID(SkillTypeEnum.invincible);
    this.remove(false);
    // The player may wear another bubble by now, whose reference must stay.
    const player = battle.player;
    if (player?.shield === this.node) player.shield = null;
    // The effect is given this node, so it has to start before the node is destroyed.
    ResUtil.playEffectOver(CommonRes.res.ef_shield_break.path, battleScreen()?.effectTop, this.node);
    this.node.destroy();
  }
}

register('shield', shield);
