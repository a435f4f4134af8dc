import type { ShopRow } from 'client/Script/data/economy/rows';
import ShopExcel from 'client/Script/data/ShopExcel';
import { rowsOf } from 'client/Script/data/Table';

/** Goods of the shop by their ids, as the table has them. */
export type Goods = ShopRow & { id: number };

/** The pages of the shop, and the sections of each in their order. */
export function sectionsByPage(): Map<number, number[]> {
  const pages = new Map<number, number[]>();
  for (const [id, { shopType }] of rowsOf(ShopExcel.shopType)) {
    pages.set(shopType, [...(pages.get(shopType) ?? []), id]);
  }
  const rank = (id: number) => ShopExcel.shopType[id]!.rank;
  for (const sections of pages.values()) sections.sort((a, b) => rank(a) - rank(b));
  return pages;
}

/** What each section sells, in its order. */
export function goodsBySection(): Map<number, Goods[]> {
  const sections = new Map<number, Goods[]>();
  for (const [id, row] of rowsOf(ShopExcel.shop)) {
    const { shopTypeId: section } = row;
    sections.set(section, [...(sections.get(section) ?? []), { ...row, id }]);
  }
  for (const goods of sections.values()) goods.sort((a, b) => a.rank - b.rank);
  return sections;
}
