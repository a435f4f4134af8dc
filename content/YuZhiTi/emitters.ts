import { node, part } from 'engine';
import { emitterSizes, muzzles } from 'client/Script/data/battle/emitters';
import { emitterShoot } from 'client/Script/game/war/emitterShoot';
import { Gun } from 'client/Script/game/war/Gun';
import { family } from 'content/families';

function gun(x: number, y: number, i: number) {
  const point = node('point');
  return node(`gun${i + 1}`, { x, y, with: [part(Gun, { point })] }, [point]);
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
      muzzles(name).map(([x, y], i) => gun(-x, y, i)),
    ),
);
