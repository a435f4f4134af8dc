/*
 * Hands pickups that the plane's magnet touches to the player once they are within the radius,
 * which start reads from the game table.
 */
import { register } from 'engine';
import type { Body } from 'client/Tool/collision/Body';
import { CollisionObject, Trigger } from 'client/Tool/collision/Object';
import GameExcel from 'client/Script/data/GameExcel';
import { battle } from './Battle';
import { groups } from './groups';

/** The plane's magnet: finds pickups near it. */
export class detector extends CollisionObject {
  attackRaidus = 0;
  private absorbRadius = 0;

  override start(): void {
    this.absorbRadius = GameExcel.main.goldAbsorbRadius;
  }

  override onTrigger(other: Body, state: Trigger): void {
    if (state === Trigger.exit || other.group !== groups.goods || !other.object) return;
    const from = this.worldPosition;
    const to = other.getPosition();
    // Comparing squares spares a root. With a radius of 100, a pickup 60 across and 80 up is just
    // on the rim and stays.
    if ((to.x - from.x) ** 2 + (to.y - from.y) ** 2 < this.absorbRadius ** 2)
      battle.player?.attractGoods(other);
  }
}

register('detector', detector);
