/*
 * Describes the two boxes to draw from and lists what each can give. The lists are made from the
 * equipment and plane ids of each quality, so a new piece appears in them without a change here.
 * `boxProbDisc` refers to a box by its key in `boxDraw`.
 */
import { equipIds } from './economy/armoury';
import { drawShares } from './economy/awards';
import { planeIds } from './economy/fleet';
import type { BoxDrawRow, BoxProbDiscRow } from './economy/rows';
import { tables, type Table } from './Table';

const boxDraw: Table<BoxDrawRow> = {
  1: {
    shopTypeId: 101,
    title: 'shop_drawTitle1',
    guaranteed: 100,
    guaranteedQuality: 4,
    desc: 'shop_drawTenMsg',
    normalAwardsId: 101,
    guaranteedAwardsId: 102,
    freeNum: 1,
    adNum: 0,
    costItemList: '12=1',
    res: 'shop_item_101_1',
  },
  2: {
    shopTypeId: 101,
    title: 'shop_drawTitle2',
    guaranteed: 100,
    guaranteedQuality: 4,
    desc: 'shop_drawTenMsg',
    normalAwardsId: 201,
    guaranteedAwardsId: 202,
    freeNum: 1,
    adNum: 0,
    costItemList: '13=1',
    res: 'shop_item_101_2',
  },
};

/** What each box can give, best first. */
function boxProbDisc(): Table<BoxProbDiscRow> {
  const table: Table<BoxProbDiscRow> = {};
  for (const boxId of [1, 2])
    ['ssr', 'sr', 'r', 'n'].forEach((name, i) => {
      // The names run from best to worst, so quality counts down: "ssr" is 4 and "n" is 1.
      // `drawShares` starts at quality 1, hence the index one lower.
      const quality = 4 - i;
      // Box 1 holds equipment, box 2 planes. Row 203 is box 2's "r", quality 2.
      const pool = boxId === 1 ? equipIds(undefined, quality) : planeIds(quality);
      table[boxId * 100 + i + 1] = {
        boxId,
        quality: name,
        prob: drawShares[quality - 1]!,
        itemList: pool.join(';'),
      };
    });
  return table;
}

export default tables({ boxDraw: () => boxDraw, boxProbDisc });
