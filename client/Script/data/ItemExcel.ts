/*
 * Builds the item table from four sources: the goods written out here, then planes with their
 * shards, equipment, and boxes. All write into one table by item id, so a later source would
 * replace an earlier row with the same id. Quality and picture are mostly read from the digits of
 * the id, while names and descriptions are text keys made from it.
 */
import { equipIcon, equipIds } from './economy/armoury';
import { boxIds } from './economy/boxes';
import { planeFamilies, planeIds, shardOf } from './economy/fleet';
import { type ItemRow, ItemType } from './economy/rows';
import { tables, type Table } from './Table';

/**
 * What a row of `goods` has to state itself; `item` derives the other four fields from the key.
 */
type Given = Omit<ItemRow, 'icon' | 'res' | 'name' | 'desc'>;

const texts = (id: number) => ({ name: `ItemExcel_item_name_${id}`, desc: `ItemExcel_item_desc_${id}` });
const picture = (icon: string) => ({ icon, res: icon });

/** Money, tickets, points and upgrade materials. */
const goods: Record<number, Given> = {
  1: { quality: 1, tabType: 1, isExhibit: 1, type: ItemType.goods, jump: 3 },
  2: { quality: 3, tabType: 1, isExhibit: 1, type: ItemType.goods, jump: '3;201' },
  3: { quality: 2, tabType: 2, type: ItemType.booster, value: 9000, jump: 3 },
  4: { quality: 2, tabType: 2, type: ItemType.keeper, value: 2, jump: 3 },
  5: { quality: 1, tabType: 1, type: ItemType.goods, jump: 3 },
  6: { quality: 1, tabType: 1, isExhibit: 1, type: ItemType.goods, price: '2=10' },
  7: { quality: 1, tabType: 1, isExhibit: 1, type: ItemType.goods },
  8: { quality: 1, tabType: 1, isExhibit: 1, type: ItemType.goods },
  9: { quality: 1, tabType: 1, isExhibit: 1, type: ItemType.goods },
  10: { quality: 1, tabType: 1, isExhibit: 1, type: ItemType.goods, jump: 201 },
  11: { quality: 1, tabType: 1, isExhibit: 1, type: ItemType.goods, jump: 203 },
  12: { quality: 4, tabType: 1, type: ItemType.goods, value: '2=180', price: '2=180', jump: '3;202' },
  13: { quality: 4, tabType: 1, type: ItemType.goods, value: '2=180', price: '2=180', jump: '3;202' },
  14: { quality: 1, tabType: 1, isExhibit: 1, type: ItemType.goods },
  101: { quality: 1, tabType: 2, type: ItemType.goods, jump: '101;3' },
  102: { quality: 2, tabType: 2, type: ItemType.goods, jump: 3 },
  103: { quality: 1, tabType: 2, type: ItemType.goods, jump: '101;3' },
  104: { quality: 2, tabType: 2, type: ItemType.goods, jump: 201 },
  105: { quality: 2, tabType: 2, type: ItemType.goods, jump: 3 },
  106: { quality: 2, tabType: 2, type: ItemType.goods, jump: 3 },
};

/** Trade tokens for a plane's shard: the two commonest planes bring no more in a better make. */
const tokens = (planeId: number): number =>
  [101, 103].includes(Math.floor(planeId / 10)) ? 10 : [10, 20, 50, 100][(planeId % 10) - 1]!;

function item(): Table<ItemRow> {
  const table: Table<ItemRow> = {};
  for (const [key, row] of Object.entries(goods))
    table[key] = { ...row, icon: `icon_thing_${key}`, res: `icon_small_${key}`, ...texts(Number(key)) };

  // A plane's id is its family and one digit of quality: 1154 is family 115 in quality 4. Each id
  // yields two rows, the plane and its shard.
  for (const id of planeIds()) {
    // The family must be in `planeFamilies`: the "!" only quiets the type check, and taking `look`
    // from undefined would throw.
    const { look } = planeFamilies.find((family) => family.id === Math.floor(id / 10))!;
    const quality = id % 10;
    // Plane and shard share this, so they show the same picture and lead to the same place.
    const both = { jump: 3, ...picture(`icon_thing_${look}`) };
    const shard = shardOf(id);
    table[id] = { quality, isExhibit: 1, type: ItemType.plane, ...both, ...texts(id) };
    // `value2` leads from the shard back to its plane. `value` is an item and a count: for plane
    // 1154 it is "5=100", for 1031 "5=10".
    table[shard] = {
      quality,
      tabType: 3,
      type: ItemType.shard,
      value: `5=${tokens(id)}`,
      value2: id,
      ...both,
      ...texts(shard),
    };
  }

  const equipment = (id: number, quality: number, icon: string) => {
    table[id] = {
      quality,
      isExhibit: 1,
      type: ItemType.equipment,
      value: id,
      jump: 3,
      ...picture(icon),
      ...texts(id),
    };
  };
  // The last digit is the quality, the three before it and the ten-thousands choose the icon:
  // 10111 would give quality 1 and `equipIcon(1, 11)`.
  for (const id of equipIds())
    equipment(id, id % 10, equipIcon(Math.floor(id / 10000), Math.floor(id / 10) % 1000));
  // These two ids don't follow the digit rule, which would read quality 2 and icon number 0 from
  // 10002, so both figures are given by hand.
  equipment(10002, 1, equipIcon(1, 11));
  equipment(20002, 1, equipIcon(2, 1));

  for (const id of boxIds())
    table[id] = {
      quality: id % 10,
      tabType: 1,
      isExhibit: 1,
      useType: 2,
      type: ItemType.box,
      value: id,
      jump: 3,
      ...picture(`icon_tactic_box_${Math.floor(id / 10) % 10}`),
      ...texts(id),
    };
  return table;
}

export default tables({ item });
