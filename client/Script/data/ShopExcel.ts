/*
 * Sets out the shop: its sections in `shopType` and the offers in `shop`. An offer names its
 * section by `shopTypeId`, and its own key is that id with two more digits, as 10402 is in section
 * 104. Three helpers make the rows, one for purchases with money, one for coins and one for all
 * other goods.
 */
import type { ShopRow, ShopTypeRow } from './economy/rows';
import type { Table } from './Table';

/**
 * Both names use the same text key.
 */
const texts = (id: number) => ({
  shopName: `ShopExcel_shopType_shopName_${id}`,
  subName: `ShopExcel_shopType_shopName_${id}`,
});

/**
 * Sections 201 and 301 have no `subType`; the four sections of shop type 1 number theirs from 1.
 */
const shopType: Table<ShopTypeRow> = {
  101: { shopType: 1, subType: 1, rank: 101, refreshRule: 1, res: 'shop_item_101', ...texts(101) },
  102: { shopType: 1, subType: 2, rank: 102, refreshRule: 0, res: 'shop_item_102', ...texts(102) },
  103: { shopType: 1, subType: 3, rank: 103, refreshRule: 0, res: 'shop_item_103', ...texts(103) },
  104: { shopType: 1, subType: 4, rank: 104, refreshRule: 1, res: 'shop_item_104', ...texts(104) },
  201: { shopType: 2, rank: 201, refreshRule: 3, res: 'shop_item_201', ...texts(201) },
  301: { shopType: 3, rank: 301, refreshRule: 2, res: 'shop_item_301', ...texts(301) },
};

/**
 * Money offers have no `item` or `cost`. They point to a project instead, and `n` must be a key of
 * `project` in the recharge table, 1 to 6. It also chooses the award, rank and picture.
 */
const money = (n: number): ShopRow => ({
  shopTypeId: 102,
  isEnable: 0,
  rank: n,
  limit: 0,
  awardsId: n,
  projectId: n,
  icon: `img_store_diamond${n}`,
});
/**
 * The rank also chooses the picture, so changing the order of the coin packs changes their icons.
 */
const gold = (rank: number, item: string, cost: string): ShopRow => ({
  shopTypeId: 103,
  isEnable: 1,
  rank,
  item,
  cost,
  limit: 0,
  icon: `img_store_coin${rank}`,
});
/**
 * `item` and `cost` are written as an item id and a count: "2=40" is 40 of item 2.
 */
const goods = (shopTypeId: number, rank: number, item: string, cost: string, limit: number): ShopRow => ({
  shopTypeId,
  isEnable: 1,
  rank,
  item,
  cost,
  limit,
});

/**
 * Ranks are given separately from the keys and may differ or repeat: 30101 and 30102 both have
 * rank 1, and 30104 ranks before 30103. Larger coin packs give more for each unit paid: 500, about
 * 514 and 540.
 */
const shop: Table<ShopRow> = {
  10201: money(1),
  10202: money(2),
  10203: money(3),
  10204: money(4),
  10205: money(5),
  10206: money(6),

  10301: gold(1, '1=20000', '2=40'),
  10302: gold(2, '1=36000', '2=70'),
  10303: gold(3, '1=54000', '2=100'),

  10401: { ...goods(104, 1, '2=20', '2=40', 1), freeNum: 1 },
  10402: goods(104, 2, '101=500', '1=1000', 2),
  10403: goods(104, 3, '103=500', '1=1000', 2),
  10404: goods(104, 4, '12=1', '2=120', 1),
  10405: goods(104, 5, '13=1', '2=100', 1),

  // Whole planes, and the shards of three more.
  20101: goods(201, 1, '1154=1', '2=20000', 1),
  20102: goods(201, 2, '1024=1', '2=10000', 1),
  20103: goods(201, 3, '2024=1', '2=100', 100),
  20104: goods(201, 4, '2124=1', '2=100', 100),
  20105: goods(201, 5, '2154=1', '2=200', 100),
  20106: goods(201, 6, '2034=1', '2=100', 100),

  30101: goods(301, 1, '12=1', '2=180', 0),
  30102: goods(301, 1, '13=1', '2=180', 0),
  30103: goods(301, 3, '104=12', '2=150', 50),
  30104: goods(301, 2, '102=30', '2=120', 50),
  30105: goods(301, 4, '105=12', '2=160', 50),
  30106: goods(301, 5, '106=12', '2=160', 50),
  30107: goods(301, 6, '3=20', '2=600', 25),
  30108: goods(301, 7, '4=20', '2=600', 20),
};

export default { shopType, shop };
