import CommonExcel from 'client/Script/data/CommonExcel';
import { ItemType } from 'client/Script/data/economy/rows';
import EquipExcel from 'client/Script/data/EquipExcel';
import type { EquipInfo, ItemInfo } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import type { Chances } from '../chance';
import type { PlayerState } from '../players/PlayerState';
import { ensure, Status } from '../Refusal';
import { openBoxes } from './awards';
import { makePiece } from './equipment';
import { addItem, itemList } from './items';
import { owns } from './planes';

/** What came in during one request. */
export class Gains {
  readonly items = new Map<number, number>();
  readonly equips: EquipInfo[] = [];
  readonly planes: number[] = [];

  constructor(
    private readonly state: PlayerState,
    private readonly chance: Chances,
  ) {}

  /**
   * Hands out rewards and gives them as the player sees them, one entry a piece or plane. When the hangar is full
   * the request is refused, unless it can't come again: then the pieces go to scrap.
   */
  add(rewards: readonly ItemInfo[], { scrapWhenFull = false } = {}): ItemInfo[] {
    return openBoxes(rewards, this.chance).flatMap((item) => {
      const { type } = ItemExcel.item[item.id]!;
      const each = (give: () => ItemInfo[]) => Array.from({ length: item.num }, give).flat();
      if (type === ItemType.equipment) return each(() => this.addEquipment(item.id, scrapWhenFull));
      if (type === ItemType.plane) return each(() => this.addPlane(item.id));
      return this.addCount(item);
    });
  }

  /** Takes in a piece that has its values already. */
  addPiece(piece: EquipInfo): void {
    ensure(this.hasRoom, Status.hangarFull);
    this.state.equips.push(piece);
    this.equips.push(piece);
  }

  private get hasRoom(): boolean {
    return this.state.equips.length < CommonExcel.common.equipGridNumLimit;
  }

  private addCount({ id, num }: ItemInfo): ItemInfo {
    const added = addItem(this.state, id, num);
    if (added) this.items.set(id, (this.items.get(id) ?? 0) + added);
    return { id, num };
  }

  private addEquipment(id: number, scrapWhenFull: boolean): ItemInfo[] {
    if (!this.hasRoom && scrapWhenFull)
      return itemList(EquipExcel.equip[id]!.repeatToItemList).map((item) => this.addCount(item));
    this.addPiece(makePiece(this.state, id, this.chance));
    return [{ id, num: 1 }];
  }

  /** A second copy of a plane comes as its shards. */
  private addPlane(planeId: number): ItemInfo[] {
    if (owns(this.state, planeId))
      return itemList(PlayerPlaneExcel.plane[planeId]!.breakItemList).map((item) => this.addCount(item));
    this.state.planes.push({ planeId, star: 0 });
    this.planes.push(planeId);
    return [{ id: planeId, num: 1 }];
  }
}
