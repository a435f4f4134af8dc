import { Animation, type Clip, node, type Node, part, sprite } from 'engine';
import { escort, muzzles } from 'client/Script/data/battle/emitters';
import EquipExcel from 'client/Script/data/EquipExcel';
import { rowsOf } from 'client/Script/data/Table';
import { wingMan } from 'client/Script/game/war/wingMan';
import { flameSize } from 'content/art/battle/flames';
import { wingMen as crafts } from 'content/art/battle/wingMen';
import { family } from 'content/families';
import { GroundShadow } from './GroundShadow';

const folder = 'wingMan';
const picture = (name: string) => `YuZhiTi/${folder}/${name}`;

/** The sides of the player's plane on which there are guns to carry: both, as a rule. */
function sidesOf(name: string): number[] {
  const row = rowsOf(EquipExcel.equip).find(([, { res }]) => res === name)?.[1];
  const sides = new Set(muzzles(row?.emitterId ?? '').map(([x]) => Math.sign(-x)));
  return sides.size ? [...sides] : [-1, 1];
}

const flicker: Clip = {
  name: 'flicker',
  length: 0.16,
  loop: true,
  tracks: [
    {
      path: 'fire',
      property: 'scaleY',
      keys: [
        [0, 1],
        [0.08, 0.8],
        [0.16, 1],
      ],
    },
  ],
};

/** Drawings count their heights downwards. */
const flames = (name: string): Node[] =>
  (crafts[name].engines ?? []).flatMap(([x, y, , length = 26], i) =>
    (x ? [-x, x] : [0]).map((side, k) => {
      const motion = part(Animation, { clips: [flicker], playOnLoad: true });
      return node(`flame${i}_${k}`, { x: side, y: -y, scale: length / flameSize.length, with: [motion] }, [
        sprite('fire', { picture: 'YuZhiTi/flame/blue' }),
      ]);
    }),
  );

function plane(name: string, side: number): Node {
  const dark = picture(`${name}_shadow`);
  const shadow = sprite('far', { picture: dark, scale: 0.6, opacity: 107 });
  const place = { x: side * escort.x, y: escort.y };
  return node(side < 0 ? 'left' : 'right', { ...place, with: [part(GroundShadow, { shadow })] }, [
    sprite('near', { picture: dark, x: 7, y: -13, opacity: 128 }),
    ...flames(name),
    sprite('plane', { picture: picture(name) }),
  ]);
}

/** The player's company. */
export const wingMen = family(
  folder,
  () => Object.keys(crafts),
  (name) =>
    node(
      name,
      { with: [new wingMan()] },
      sidesOf(name).map((side) => plane(name, side)),
    ),
);
