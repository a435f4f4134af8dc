/*
 * Builds the family of things to pick up in battle, with names taken from the goods table. Each is
 * a node with a round body for collisions and one looping clip that starts by itself. Both clips
 * address the child named 'icon', so that name has to stay.
 */
import { Animation, type Clip, node, part, sprite } from 'engine';
import { ShapeType } from 'client/Tool/collision/Shape';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import PlaneGoodsExcel from 'client/Script/data/PlaneGoodsExcel';
import { rowsOf } from 'client/Script/data/Table';
import { goods } from 'client/Script/game/war/goods';
import { family } from 'content/families';

const folder = 'item';
const picture = (name: string) => `YuZhiTi/${folder}/${name}`;

const coin = 'icon_gold_1';
const coinFrames = 7;

/**
 * Seven pictures 0.1 apart take the keys from 0 to 0.6, and the last one stays until the clip ends
 * at 0.7. With another number of frames the length has to change too.
 */
const turning: Clip = {
  name: 'turn',
  length: 0.7,
  loop: true,
  tracks: [
    {
      path: 'icon',
      property: 'Sprite.picture',
      keys: Array.from({ length: coinFrames }, (_, i) => [i / 10, picture(`coin_${i}`)]),
    },
  ],
};

const swelling: Clip = {
  name: 'swell',
  length: 0.9,
  loop: true,
  tracks: [
    {
      path: 'icon',
      property: 'scale',
      keys: [
        [0, 1, 'sineInOut'],
        [0.45, 1.1, 'sineInOut'],
        [0.9, 1],
      ],
    },
  ],
};

/** Gold turns in the air, all else swells and shrinks. */
export const pickups = family(
  folder,
  () => rowsOf(PlaneGoodsExcel.goods).map(([, { res }]) => res.slice(folder.length + 1)),
  (name) => {
    // The names come without their folder: 'item/icon_gold_1' loses five characters, the slash
    // included, and then equals coin.
    const isCoin = name === coin;
    const body = part(goods, { type: ShapeType.Sphere, radius: 24 });
    const motion = part(Animation, { clips: [isCoin ? turning : swelling], playOnLoad: true });
    // The group is a position in the list of collision groups, so reordering that list is taken up
    // here. The glow comes first to lie behind the coin.
    return node(
      name,
      { width: 48, height: 48, group: collisionGroups.indexOf('goods'), with: [body, motion] },
      [
        isCoin ? sprite('glow', { picture: picture('coin_glow') }) : null,
        sprite('icon', { picture: picture(isCoin ? 'coin_0' : name) }),
      ],
    );
  },
);
