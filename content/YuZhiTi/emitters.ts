import { Component, node, part, register } from 'engine';
import { emitterSizes, muzzles } from 'client/Script/data/battle/emitters';
import { emitterShoot } from 'client/Script/game/war/emitterShoot';
import { Gun } from 'client/Script/game/war/Gun';
import { family } from 'content/families';

/** So soon before the next shot the gun changes sides: by then its last burst or beam has ended. */
const ahead = 0.05;

/** Two wing men share a gun: now one fires it, now the other. */
class TakesTurns extends Component {
  private hasFired = false;

  override update(): void {
    const { nextCycle, onfire } = this.getComponent(Gun)!;
    if (nextCycle > ahead) this.hasFired = onfire;
    else if (this.hasFired) {
      this.node.x = -this.node.x;
      this.hasFired = false;
    }
  }
}
register('TakesTurns', TakesTurns);

function gun(x: number, y: number, i: number, takesTurns = false) {
  const point = node('point');
  const parts = takesTurns ? [part(Gun, { point }), new TakesTurns()] : [part(Gun, { point })];
  return node(`gun${i + 1}`, { x, y, with: parts }, [point]);
}

/**
 * A gun at each muzzle, in the order in which the tables hand out gun ids. Those ids go by rising angle, from
 * right to left: so do the guns, or their shots would cross.
 */
export const emitters = family(
  'emitter',
  () => emitterSizes().keys(),
  (name) =>
    node(
      name,
      { with: [part(emitterShoot)] },
      muzzles(name).map(([x, y, takesTurns], i) => gun(-x, y, i, takesTurns)),
    ),
);
