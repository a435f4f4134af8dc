/*
 * Lists the player's items, filtered by the chosen tab and sorted. `initUI` marks new items as
 * seen and passes the items of the player's record to `setEquipList`, which builds `nowEquipList`
 * and tells the list view how many cells it needs. `updateItem` then fills a cell from that array
 * by index, so the array and the shown count have to change together. Closing depends on whether
 * the bag is the hall's current page.
 */
import { type Node, register } from 'engine';
import { showList } from 'client/Tool/GridList/showList';
import { viewListView } from 'client/Tool/GridList/viewListView';
import type { ItemInfo } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import type { item_item } from 'client/Script/game/item/item_item';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { playerRecord } from 'client/Script/game/manager/record';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { RedDotMgr } from 'client/Script/game/manager/RedDotMgr';
import { click } from 'client/Script/game/util/click';
import { MainUI, menuEnum } from './MainUI';
import { TemplateUI } from './TemplateUI';

/** What the bag shows. */
export enum BackpackTabEnum {
  None = 0,
  goods = 1,
  upgrade = 2,
  material = 3,
}

/**
 * Undefined for an id that the item table doesn't know, which the callers allow for.
 */
const rowOf = ({ id }: ItemInfo) => ItemExcel.item[id];

/** The bag: a page of the hall, and a popup over its home page. */
export class BackpackUI extends TemplateUI {
  override shows = ['itemPackage'] as const;

  selectedIndex: number = BackpackTabEnum.None;
  nowEquipList: ItemInfo[] = [];
  viewListView!: viewListView;

  /**
   * The list view has to be found here, before `initUI` first fills it.
   */
  override onLoad(): void {
    this.viewListView = this.at('all/sv_equip', viewListView);
  }

  override start(): void {
    this.reSetUI();
  }

  /**
   * The chosen tab is kept.
   */
  reSetUI(): void {
    this.initUI();
  }

  /** Whoever looks has seen what was new. */
  override initUI(): void {
    // The flag is cleared first, so that the red dot is refreshed from the new state.
    DataMgr.ins.setNewItem(false);
    RedDotMgr.ins.reFashPathRedDotIsShow(RedPathEnum.Root_Backpack);
    this.setEquipList(playerRecord().itemPackage?.items);
  }

  setEquipList(list: readonly ItemInfo[] = []): void {
    const { selectedIndex: tab } = this;
    // `filter` makes a new array, so sorting it later leaves the order in the player's record
    // alone.
    this.nowEquipList = list.filter((item) => {
      const row = rowOf(item);
      // Left out are items without a row, with a count of 0, or marked `isExhibit`. The tab `None`
      // lets every other item through.
      return row && item.num && !row.isExhibit && (tab === BackpackTabEnum.None || row.tabType === tab);
    });
    this.sortEquipList();
    showList(this.viewListView, this.nowEquipList.length);
  }

  sortEquipList(): void {
    const tab = (item: ItemInfo) => rowOf(item)?.tabType ?? 0;
    const quality = (item: ItemInfo) => rowOf(item)?.quality ?? 0;
    // Lower tabs come first, and within a tab the higher quality: tab 1 quality 3, tab 1 quality
    // 2, tab 2 quality 4.
    this.nowEquipList.sort((a, b) => tab(a) - tab(b) || quality(b) - quality(a));
  }

  updateItem(_list: viewListView, index: number, cell: Node): void {
    const item = this.nowEquipList[index];
    // An index past the end of the array leaves the cell as it is.
    if (item) cell.getComponent<item_item>('item_item')?.refresh(item);
  }

  touchColor(_toggle: unknown, data: string): void {
    click();
    // The button's data is the tab's number as text: '2' leaves just the `upgrade` items.
    this.selectedIndex = Number(data);
    this.initUI();
  }

  touchEnd(): void {
    this.leave();
  }

  override touchClose(): void {
    click();
    this.leave();
  }

  /** The hall is never without a page: it turns to home. */
  private leave(): void {
    const hall = MainUI.ins;
    // As the hall's current page the bag hands over to the home page; as a popup, or without a
    // valid hall, it simply closes.
    if (hall?.valid && hall.lastUI === this) hall.touchBtn(hall.toggleOf(menuEnum.Home), menuEnum.Home);
    else this.closeUI();
  }
}

register('BackpackUI', BackpackUI);
