/*
 * Draws wing men from the same pictures and engine flames for two uses. `wingMen` is the family of
 * pairs, one craft on each side, with shadows. `wornWingMan` is a single one without shadows that
 * looks up the player's equipment whenever it is enabled, and draws the craft once its bundle has
 * answered.
 */
import { Animation, type Clip, Component, node, type Node, part, type Props, register, sprite } from 'engine';
import { AlgoMath } from 'client/Script/AlgoMath';
import { escort } from 'client/Script/data/battle/emitters';
import EquipExcel from 'client/Script/data/EquipExcel';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { abBundleNameEnum, EquipPostEnum } from 'client/Script/game/type/Enum';
import { wingMan } from 'client/Script/game/war/wingMan';
import { flameSize } from 'content/art/battle/flames';
import { wingMen as crafts } from 'content/art/battle/wingMen';
import { family } from 'content/families';
import { GroundShadow } from './GroundShadow';

const folder = 'wingMan';
const picture = (name: string) => `YuZhiTi/${folder}/${name}`;

/**
 * Ends at the scale it starts with, so the loop shows no jump.
 */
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
      // The clip's path is `fire`, looked up below the node that has the animation. So each flame
      // is a node of its own with the picture as its child.
      const motion = part(Animation, { clips: [flicker], playOnLoad: true });
      // Scaled so that the flame gets the engine's length, or 26 if none is given. An engine off
      // the middle yields two mirrored flames, one at x 0 a single flame.
      return node(`flame${i}_${k}`, { x: side, y: -y, scale: length / flameSize.length, with: [motion] }, [
        sprite('fire', { picture: 'YuZhiTi/flame/blue' }),
      ]);
    }),
  );

/** Without its shadows. */
const aloft = (name: string): Node[] => [...flames(name), sprite('plane', { picture: picture(name) })];

/**
 * `side` is -1 or 1. It mirrors the place across the middle and picks the node's name, while the
 * height stays the same.
 */
function plane(name: string, side: number): Node {
  const dark = picture(`${name}_shadow`);
  const shadow = sprite('far', { picture: dark, scale: 0.6, opacity: 107 });
  const place = { x: side * escort.x, y: escort.y };
  return node(side < 0 ? 'left' : 'right', { ...place, with: [part(GroundShadow, { shadow })] }, [
    sprite('near', { picture: dark, x: 7, y: -13, opacity: 128 }),
    ...aloft(name),
  ]);
}

/** Shows the wing man that the player wears, or nothing. */
class WornWingMan extends Component {
  /**
   * Name of the craft asked for last. It is set before loading starts, so that an answer coming
   * late can be told from the current one.
   */
  private shown = '';

  override onEnable(): void {
    // With nothing worn the id becomes 0. An id that has no row in the table gives no name, and
    // then the place stays bare.
    const id = AlgoMath.getPlayerUseEquipInfoForPost(EquipPostEnum.Wingman)?.id ?? 0;
    const name = EquipExcel.equip[id]?.res ?? '';
    // Enabling happens again each time the page comes back; the same craft is then left as it is.
    if (name === this.shown) return;
    this.shown = name;
    this.node.clearChildren(true);
    if (!name) return;
    const show = () => {
      // The player may have changed craft while this one was loading, or the node may be gone. If
      // A was asked for and then B, the answer for A finds B in `shown` and adds nothing.
      if (this.valid && name === this.shown) for (const part of aloft(name)) this.node.add(part);
    };
    // `show` takes no argument: the loaded prefab is not used itself, and the craft is put
    // together by `aloft`.
    ResMgr.ins.getResForBundle(`${folder}/${name}`, abBundleNameEnum.Prefab, 'prefab', show);
  }
}
register('WornWingMan', WornWingMan);

export const wornWingMan = (props: Props): Node => node('body', { ...props, with: [new WornWingMan()] });

/** The player's company: one on each side. */
export const wingMen = family(
  folder,
  () => Object.keys(crafts),
  (name) =>
    node(
      name,
      { with: [new wingMan()] },
      [-1, 1].map((side) => plane(name, side)),
    ),
);
