/*
 * Shows what one draw box can yield: for each rarity a heading with its chance, and below it a
 * grid of the items. Opening sets the list's height, writes the text with the box's guaranteed
 * value, and calls initUI. That sorts the chance rows by box and rarity, empties the list and
 * leaves the making of the cells to a scheduled call, with isUpdateUI set until it has run.
 */
import { Layout, node, type Node, register, type RichText, ScrollView } from 'engine';
import { fastStringSplit } from 'client/Tool/define/cells';
import { extractAndReplaceContent } from 'client/Tool/i18n/extractAndReplaceContent';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { BoxProbDiscRow } from 'client/Script/data/economy/rows';
import ShopDrawExcel from 'client/Script/data/ShopDrawExcel';
import { rowsOf } from 'client/Script/data/Table';
import { addCell } from 'client/Script/game/item/addCell';
import type { draw_menu } from 'client/Script/game/item/draw_menu';
import type { shopDrawShow_item } from 'client/Script/game/item/shopDrawShow_item';
import { TemplateUI } from './TemplateUI';

const listHeight = 1100;
/**
 * Order matters: a rarity's place here picks its frame in the heading's rarityFrames.
 */
const rarities = ['n', 'r', 'sr', 'ssr'];

/** What a draw box can give, and how likely. */
export class ShopDrawUI extends TemplateUI {
  /** The id of the box. */
  declare ui_data?: number;

  sv!: ScrollView;
  lbl_msg!: RichText;
  /** The list is about to be filled. */
  isUpdateUI = false;
  /** By box and rarity. */
  list = new Map<number, Map<string, BoxProbDiscRow>>();

  override onLoad(): void {
    this.sv = this.at('all/sv', ScrollView);
  }

  private get boxId(): number {
    return this.ui_data ?? 0;
  }

  override start(): void {
    for (const node of [this.sv.node, this.sv.view]) if (node) node.height = listHeight;
    const { guaranteed = 0 } = ShopDrawExcel.boxDraw[this.boxId] ?? {};
    const words = i18nMgr.t('shop_draw_Desc');
    this.lbl_msg.text = extractAndReplaceContent(words, guaranteed);
    this.initUI();
  }

  override initUI(): void {
    // A build is pending already and reads ui_data when it runs. A second one would add every cell
    // twice, as the list is emptied here and not in build.
    if (this.isUpdateUI) return;
    this.isUpdateUI = true;
    this.list = new Map();
    for (const [, row] of rowsOf(ShopDrawExcel.boxProbDisc)) {
      const box = this.list.get(row.boxId) ?? new Map<string, BoxProbDiscRow>();
      // A second row for the same box and rarity replaces the first.
      this.list.set(row.boxId, box.set(row.quality, row));
    }
    this.sv.content?.clearChildren(true);
    this.scheduleOnce(() => {
      this.build();
      this.isUpdateUI = false;
    });
  }

  private build(): void {
    const content = this.sv.content;
    if (!content) return;
    for (const row of this.list.get(this.boxId)?.values() ?? []) {
      const ids = fastStringSplit(row.itemList, ';').filter(Boolean);
      // A rarity without items gets neither heading nor grid.
      if (!ids.length) continue;
      showHeading(addCell('draw_menu', content), row);
      const items = content.add(grid());
      for (const id of ids) {
        addCell('shopDrawShow_item', items)
          ?.getComponent<shopDrawShow_item>('shopDrawShow_item')
          ?.refresh(id, true);
      }
    }
    this.sv.scrollToTop();
  }

  touchBg(): void {
    this.touchClose();
  }
}

function grid(): Node {
  const layout = Object.assign(new Layout(), { kind: 'grid', resize: true, align: 'center' });
  Object.assign(layout, { padding: 20, gapX: 50, gapY: 30 });
  return node('items', { width: 840, anchorY: 1, with: [layout] });
}

function showHeading(heading: Node | null, { quality, prob }: BoxProbDiscRow): void {
  const parts = heading?.getComponent<draw_menu>('draw_menu');
  if (!parts) return;
  // 'sr' takes frame 2; an unknown rarity gives -1, raised to 0, and so takes the first frame.
  parts.lbl.picture = parts.rarityFrames[Math.max(0, rarities.indexOf(quality))];
  parts.probLabel.text = `${prob}%`;
}

register('ShopDrawUI', ShopDrawUI);
