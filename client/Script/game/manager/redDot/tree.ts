/*
 * Lays out the red-dot tree as plain pairs and finds the leaves under a place in it. In the list a
 * parent's own row stands before those of its children; keep it so, since a `RedDotTreeNode` looks
 * up its parent while it is constructed.
 */
import { RedPathEnum as Path } from './RedPathEnum';

/** The tree below its root: each path with the one above it, in the order in which siblings are counted. */
export const tree: readonly [path: Path, above: Path][] = [
  [Path.Root_Task, Path.Root],
  [Path.Root_Task_daily, Path.Root_Task],
  [Path.Root_Task_story, Path.Root_Task],
  [Path.Root_Task_achieve, Path.Root_Task],

  [Path.Root_Mail, Path.Root],
  [Path.Root_Backpack, Path.Root],

  [Path.Root_Equip, Path.Root],
  [Path.Root_Equip_equip, Path.Root_Equip],
  [Path.Root_Equip_plane, Path.Root_Equip],
  [Path.Root_Equip_equip_cell1, Path.Root_Equip_equip],
  [Path.Root_Equip_equip_cell2, Path.Root_Equip_equip],
  [Path.Root_Equip_equip_cell3, Path.Root_Equip_equip],
  [Path.Root_Equip_equip_cell4, Path.Root_Equip_equip],
  [Path.Root_Equip_equip_cell5, Path.Root_Equip_equip],
  [Path.Root_Equip_equip_newEquip, Path.Root_Equip_equip],

  [Path.Root_Shop, Path.Root],
  [Path.Root_Shop_Regular, Path.Root_Shop],
  [Path.Root_Shop_Shard, Path.Root_Shop],
  [Path.Root_Shop_Monthly, Path.Root_Shop],
  [Path.Root_Shop_Regular_equipBoxOne, Path.Root_Shop_Regular],
  [Path.Root_Shop_Regular_equipBoxTen, Path.Root_Shop_Regular],
  [Path.Root_Shop_Regular_planeBoxOne, Path.Root_Shop_Regular],
  [Path.Root_Shop_Regular_planeBoxTen, Path.Root_Shop_Regular],
  [Path.Root_Shop_Regular_itemFree, Path.Root_Shop_Regular],

  [Path.Root_treasureBox, Path.Root],
  [Path.Root_treasureBox_box, Path.Root_treasureBox],
  [Path.Root_treasureBox_full, Path.Root_treasureBox],

  [Path.Root_Check, Path.Root],

  [Path.Root_Rank, Path.Root],
  [Path.Root_Rank_power, Path.Root_Rank],
  [Path.Root_Rank_main, Path.Root_Rank],
];

/** The leaves below a path, in the order in which they are counted. */
export function leavesBelow(path: Path): Path[] {
  // For `Root_Equip` this finds `Root_Equip_equip` and `Root_Equip_plane`. The first is followed
  // down to its end, so the five cells and `newEquip` come before the plane.
  const below = tree.filter(([, above]) => above === path).map(([child]) => child);
  // A path with nothing below it gives itself, even one without a row. A row that led back to a
  // path above it would recurse without end.
  return below.length ? below.flatMap(leavesBelow) : [path];
}
