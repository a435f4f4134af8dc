import { equipIds } from './armoury';
import { boxIds } from './boxes';
import { planeIds, shardOf } from './fleet';
import type { Texts } from '../texts/Texts';

type Named = [name: string, line: string];

/** The words of one language, from which the texts of planes, equipment, shards and boxes are put together. */
export interface EconomyWords {
  /** By family. */
  planes: Record<number, Named>;
  /** By slot, in the order of the families. */
  equipment: Record<number, Named[]>;
  /** Pieces outside the families: the empty slots and what a new pilot wears. */
  issued: Record<number, string>;
  /** By what is in them: any equipment, the five slots, planes, shards. */
  boxes: Named[];
  /** Name of the better planes, equipment and boxes of a family; quality is 1 to 4. */
  planeGrade(name: string, quality: number): string;
  equipGrade(name: string, quality: number): string;
  boxGrade(name: string, quality: number): string;
  shard(plane: string): Named;
  /** Money, tickets, points and materials. */
  items: Record<number, Named>;
}

export function economyTexts(words: EconomyWords): Texts {
  const texts: Record<string, string> = {};
  const item = (id: number | string, [name, line]: Named) => {
    texts[`ItemExcel_item_name_${id}`] = name;
    texts[`ItemExcel_item_desc_${id}`] = line;
  };

  for (const [id, named] of Object.entries(words.items)) item(id, named);

  for (const id of planeIds()) {
    const [name, line] = words.planes[Math.floor(id / 10)]!;
    const graded = words.planeGrade(name, id % 10);
    texts[`PlayerPlaneExcel_plane_name_${id}`] = graded;
    item(id, [graded, line]);
    item(shardOf(id), words.shard(graded));
  }

  const equipment = (id: number, name: string, like: number) => {
    const line = words.equipment[Math.floor(like / 10000)]![(Math.floor(like / 10) % 1000) - 1]![1];
    texts[`EquipExcel_equip_name_${id}`] = name;
    texts[`EquipExcel_equip_desc_${id}`] = line;
    return [name, line] satisfies Named;
  };
  for (const id of equipIds()) {
    const [name] = words.equipment[Math.floor(id / 10000)]![(Math.floor(id / 10) % 1000) - 1]!;
    item(id, equipment(id, words.equipGrade(name, id % 10), id));
  }
  for (const [id, name] of Object.entries(words.issued)) {
    const named = equipment(Number(id), name, id.startsWith('1') ? 10111 : 20011);
    if (id.endsWith('2')) item(id, named);
  }

  for (const id of boxIds()) {
    const [name, line] = words.boxes[Math.floor(id / 10) % 10]!;
    item(id, [words.boxGrade(name, id % 10), line]);
  }
  return texts;
}
