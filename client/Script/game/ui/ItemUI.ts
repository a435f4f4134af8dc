/*
 * Shows one item: its name, number, description and picture, and below them either a panel for
 * using it or a list of places to get more. The item comes in as ui_data; initUI looks up its row
 * in the item table, and showPanel chooses the panel from that row. The list is built in two
 * steps, clearing now and filling later. The glow is drawn last, since it needs the row that
 * initUI has found.
 */
import { Layout, type Node, ProgressBar, register, Slider, Sprite } from 'engine';
import { fastStringSplit } from 'client/Tool/define/cells';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { ItemRow } from 'client/Script/data/economy/rows';
import { shardTab } from 'client/Script/data/itemIds';
import ItemExcel from 'client/Script/data/ItemExcel';
import { addCell } from 'client/Script/game/item/addCell';
import type { ItemEntry } from 'client/Script/game/item/item_item';
import type { jump_item } from 'client/Script/game/item/jump_item';
import { showGlow } from 'client/Script/game/item/showGlow';
import { showPicture } from 'client/Script/game/util/showAsset';
import { ItemPanelEnum } from './RewardBaseUI';
import { TemplateUI } from './TemplateUI';

export { ItemPanelEnum };

const rowHeight = 140;

/** Says what an item is, and where there is more of it. */
export class ItemUI extends TemplateUI {
  /**
   * Declared only, so that this class creates no field of its own that would overwrite the value
   * with undefined.
   */
  declare ui_data?: ItemEntry;

  item: ItemEntry | null = null;
  ItemInfo: ItemRow | undefined;
  tapIndex = ItemPanelEnum.usePanel;
  effect_item: Sprite[] = [];
  content!: Node;

  override onLoad(): void {
    this.content = this.at('all/jumpPanel/sv/view/content');
  }

  override start(): void {
    this.initUI();
    this.showEffect();
  }

  override initUI(): void {
    const item = (this.item = this.ui_data ?? null);
    const row = (this.ItemInfo = ItemExcel.item[item?.id ?? 0]);
    // Without an item, or with an id that the table lacks, the texts and panels stay as they are.
    if (!item || !row) return;
    this.write('all/lbl_name', i18nMgr.t(row.name));
    this.write('all/lbl_num', `${i18nMgr.t('tips_ItemNum')}:${item.num}`);
    this.write('all/lbl_desc', i18nMgr.t(row.desc));
    this.at('all/img_kuang_suipian').active = row.tabType === shardTab;
    showPicture(this.at('all/iconbg', Sprite), `icon_quality${row.quality}`);
    if (!row.icon) console.warn('item no icon for ', item.id);
    showPicture(this.at('all/icon', Sprite), row.icon);
    this.showPanel(row);
  }

  private showPanel({ useType = 0, jump }: ItemRow): void {
    const { None, usePanel, jumpPanel } = ItemPanelEnum;
    // Use goes before jump: a row with useType 1 and places in jump gets the use panel, and its
    // list is not built.
    this.tapIndex = useType > 0 ? usePanel : jump ? jumpPanel : None;
    this.at('all/usePanel').active = this.tapIndex === usePanel;
    this.at('all/jumpPanel').active = this.tapIndex === jumpPanel;
    if (this.tapIndex === jumpPanel) this.initList();
    if (this.tapIndex !== usePanel) return;
    const slider = this.at('all/usePanel/slider', Slider);
    slider.progress = 1;
    // Called by hand so that the bar behind the slider is full from the start as well.
    this.sliderListen(slider);
    this.write('all/usePanel/lbl_itemNum', '');
  }

  /** A row for each place. They come a frame later, when the former ones are gone. */
  initList(): void {
    this.content.clearChildren(true);
    // Two calls in quick succession would otherwise risk adding the rows twice.
    this.unschedule(this.addRows);
    this.scheduleOnce(this.addRows);
  }

  private readonly addRows = (): void => {
    const content = this.content;
    for (const id of fastStringSplit(this.ItemInfo?.jump, ';')) {
      addCell('jump_item', content)?.getComponent<jump_item>('jump_item')?.refresh(id);
    }
    // Counts the children, so former rows must be gone by now. Three rows give 140 * 3 - 20 = 400:
    // the last one needs no gap below it.
    content.height = rowHeight * content.children.length - 20;
    content.getComponent(Layout)?.update();
  };

  showEffect(): void {
    showGlow(this.effect_item, this.ItemInfo?.quality);
  }

  sliderListen(slider: Slider): void {
    const bar = slider.node.getComponent(ProgressBar);
    if (bar) bar.progress = slider.progress;
  }

  /** Nothing in the bag has a use of its own yet. */
  touchUse(): void {}

  touchEnd(): void {
    this.closeUI();
  }
}

register('ItemUI', ItemUI);
