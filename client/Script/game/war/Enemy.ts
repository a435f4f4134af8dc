import { type Node, register } from 'engine';
import { randomNumber } from 'client/Tool/dice';
import CommonRes from 'client/Script/data/CommonRes';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { battleScreen } from './battleScreen';
import { EnemyUnit } from './EnemyUnit';
import { fitTo } from './places';

/** Explosions that look different each time. */
const turnedEffects = ['ef_plane_die_1', CommonRes.res.ef_plane_die_2.path];

/** So many seconds before its end, a bubble cracks. */
const crackTime = 0.5;
const { ef_shield_cracks: cracks, ef_shield_break: burst } = CommonRes.res;

/** An enemy plane. Clips carry it along its path. */
export class Enemy extends EnemyUnit {
  /** Over the bubble, while it cracks. */
  private cracks: Node | null = null;

  protected override updateInvincible(dt: number): void {
    if (this.InvincibleEffectNode) this.updateBubble(this.InvincibleEffectNode);
    super.updateInvincible(dt);
  }

  private updateBubble(bubble: Node): void {
    if (bubble.parent) bubble.setPosition(this.placeIn(bubble.parent));
    if (this.invincibleTime <= 0) {
      this.show(burst.path);
      this.removeInvincibleEffect();
    } else if (this.invincibleTime <= crackTime) {
      this.cracks ??= this.show(cracks.path);
      this.cracks?.setPosition(bubble.position);
    }
  }

  protected override removeInvincibleEffect(): void {
    super.removeInvincibleEffect();
    this.cracks = null;
  }

  /** Plays an effect as large as the plane where that is. */
  private show(name: string): Node | null {
    return fitTo(ResUtil.playEffectOver(name, battleScreen()?.effect, this.node), this.node) ?? null;
  }

  protected override playDeathEffect(name: string): void {
    const effect = this.show(name);
    if (effect) effect.angle = turnedEffects.includes(name) ? randomNumber(0, 359) : 0;
  }
}

register('Enemy', Enemy);
