/*
 * Gives an enemy unit the look of its protection and of its death. As long as there is a bubble,
 * each update moves it to the plane, cracks it near the end of the protection and finally swaps it
 * for a burst.
 */
import { type Node, register, vec } from 'engine';
import { randomNumber } from 'client/Tool/dice';
import CommonRes from 'client/Script/data/CommonRes';
import { EnemyUnit } from './EnemyUnit';
import { showOver } from './impact';
import { placeIn, wrapIn } from './places';

/** Explosions that look different each time. */
const turnedEffects = ['ef_plane_die_1', CommonRes.res.ef_plane_die_2.path];

/** So many seconds before its end, a bubble cracks. */
const crackTime = 0.5;
const { ef_shield_cracks: cracks, ef_shield_break: burst } = CommonRes.res;

const place = vec();

/** An enemy plane. Clips carry it along its path. */
export class Enemy extends EnemyUnit {
  /** Over the bubble, while it cracks. */
  private cracks: Node | null = null;

  protected override updateInvincible(dt: number): void {
    // Comes before the inherited update, so the bubble goes by the time left at the start of this
    // call.
    if (this.InvincibleEffectNode) this.updateBubble(this.InvincibleEffectNode);
    super.updateInvincible(dt);
  }

  private updateBubble(bubble: Node): void {
    if (bubble.parent) bubble.setPosition(placeIn(bubble.parent, this.node, place));
    if (this.invincibleTime <= 0) {
      wrapIn(showOver(burst.path, this.node), this.node);
      this.removeInvincibleEffect();
    } else if (this.invincibleTime <= crackTime) {
      // Made once per bubble; later updates only move it.
      this.cracks ??= wrapIn(showOver(cracks.path, this.node), this.node);
      this.cracks?.setPosition(bubble.position);
    }
  }

  protected override removeInvincibleEffect(): void {
    super.removeInvincibleEffect();
    // Otherwise the next bubble would find the old cracks here and get none of its own.
    this.cracks = null;
  }

  protected override playDeathEffect(name: string): void {
    const effect = showOver(name, this.node);
    if (effect) effect.angle = turnedEffects.includes(name) ? randomNumber(0, 359) : 0;
  }
}

register('Enemy', Enemy);
