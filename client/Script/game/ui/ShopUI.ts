import { Label, Layout, node, type Node, register, screen, ScrollView, tween } from 'engine';
import { diamonds, gold } from 'client/Script/data/itemIds';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import ShopDrawExcel from 'client/Script/data/ShopDrawExcel';
import ShopExcel from 'client/Script/data/ShopExcel';
import { rowsOf } from 'client/Script/data/Table';
import { addCell } from 'client/Script/game/item/addCell';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { isUnlock } from 'client/Script/game/manager/game/unlocks';
import { GameUnlockEnum } from 'client/Script/game/type/Enum';
import type { shop_item } from 'client/Script/game/item/shop_item';
import type { shop_menu } from 'client/Script/game/item/shop_menu';
import type { shopdraw_item } from 'client/Script/game/item/shopdraw_item';
import { click } from 'client/Script/game/util/click';
import { type Goods, goodsBySection, sectionsByPage } from './shop/shopOrder';
import { TemplateUI } from './TemplateUI';

/** The page that has the draw boxes too. */
const mainPage = 1;
const listHeight = 1100;
/** Cells are looked at for being out of sight in every third frame. */
const cullEvery = 3;
const fadeStep = 0.02;
const fadeTime = 0.2;

type GoodsBySection = ReadonlyMap<number, readonly Goods[]>;
/** A list, and what it shows. */
type Filling = [list: ScrollView, page: number, sections?: readonly number[], goods?: GoodsBySection];

/** The shop: pages of sections with their goods, and on the first page the boxes to draw from. */
export class ShopUI extends TemplateUI {
  static ins: ShopUI;

  override shows = ['itemPackage', 'shopInfos', 'boxDrawInfos'] as const;

  lbl_gold!: Label;
  lbl_diamond!: Label;
  /** The list of the first page, and that of the others. */
  sv_mian!: ScrollView;
  sv!: ScrollView;
  /** Tabs that are there once their features are unlocked. */
  tab_shard!: Node;
  tab_monthly!: Node;

  designHeight = 1708;
  cullFrame = 0;
  /** Cells may be hidden while they are out of sight: none is still appearing. */
  refashOK = false;
  /** A list is about to be filled. */
  isUpdateUI = false;
  /** The page whose cells the lists hold. */
  changeIndex = -1;
  /** The pages, by their tabs, and the sections of each. */
  shopTypeList: number[] = [];
  listparam = new Map<number, number[]>();
  /** Boxes and goods, in the order in which they were made. */
  shopItemList: Node[] = [];
  /** Headings, by the place of their section. */
  shopMenuList = new Map<number, Node>();
  /** Each writes into one of these cells what the player's record says. */
  private writers: (() => void)[] = [];

  private _tapIndex = 0;

  get tapIndex(): number {
    return this._tapIndex;
  }
  set tapIndex(value: number | string) {
    if (Number(value) === this._tapIndex) return;
    this._tapIndex = Number(value);
    this.initUI();
  }

  override onLoad(): void {
    this.lbl_gold = this.at('top/gold/lbl_gold', Label);
    this.lbl_diamond = this.at('top/diamond/lbl_diamond', Label);
    this.sv_mian = this.at('sv_mian', ScrollView);
    this.sv = this.at('sv', ScrollView);
    this.tab_shard = this.at('tabs/toggle_1');
    this.tab_monthly = this.at('tabs/toggle_2');
  }

  override onEnable(): void {
    screen.on('resize', this.fitHeight, this);
  }

  override onDisable(): void {
    screen.off('resize', undefined, this);
  }

  /** The lists take what a taller screen has more. */
  private fitHeight(): void {
    const height = screen.height - this.designHeight + listHeight;
    for (const list of [this.sv_mian, this.sv]) {
      for (const node of [list.view!, list.node]) node.height = height;
    }
  }

  override start(): void {
    this.fitHeight();
    // A list that was to be filled when the shop closed is filled now, before it shows what has changed since.
    this.isUpdateUI = false;
    this.initUI();
  }

  override initUI(): void {
    this.lbl_gold.text = DataMgr.ins.getItem(gold);
    this.lbl_diamond.text = DataMgr.ins.getItem(diamonds);
    if (this.isUpdateUI) return;
    this.updateUIUnlock();
    this.isUpdateUI = true;
    this.listparam = sectionsByPage();
    this.shopTypeList = [...this.listparam.keys()];
    const page = this.shopTypeList[this.tapIndex];
    const sections = this.listparam.get(page);
    for (const list of [this.sv_mian, this.sv]) list.node.active = false;
    if (page === mainPage) this.initMainSv(this.sv_mian, page, sections, goodsBySection());
    else this.iniSv(this.sv, page, sections, goodsBySection());
  }

  updateUIUnlock(): void {
    const { ShopUI_Fragment, ShopUI_Arena } = GameUnlockEnum;
    this.tab_shard.active = isUnlock(ShopUI_Fragment);
    this.tab_monthly.active = isUnlock(ShopUI_Arena);
  }

  touchIndex(_toggle: unknown, index: number | string): void {
    click();
    this.tapIndex = index;
  }

  override touchClose(): void {
    this.closeUI();
  }

  override beforeCloseUI(): void {
    this.refashOK = true;
  }

  // --- the lists ---

  /** The first page: boxes, then goods. */
  initMainSv(...filling: Filling): void {
    this.fill(...filling);
  }

  /** Any other page. */
  iniSv(...filling: Filling): void {
    this.fill(...filling);
  }

  /** In the next frame, makes the page's cells unless they are there, and writes what is true by now into them. */
  private fill(...[list, page, sections = [], goods = new Map()]: Filling): void {
    const isNew = this.changeIndex !== this.tapIndex;
    list.node.active = true;
    if (isNew) {
      this.refashOK = false;
      this.changeIndex = this.tapIndex;
      this.shopItemList = [];
      this.shopMenuList.clear();
      this.writers = [];
      list.content!.clearChildren(true);
    }
    this.scheduleOnce(() => {
      if (isNew) this.build(list.content!, sections, goods, page === mainPage);
      for (const write of this.writers) write();
      this.isUpdateUI = false;
      // Another page was chosen meanwhile.
      if (this.changeIndex !== this.tapIndex) this.initUI();
    });
  }

  private build(content: Node, sections: readonly number[], goods: GoodsBySection, isMain: boolean): void {
    if (isMain) this.buildBoxes(this.NewBoxPanel(content));
    const filled = sections.filter((section) => goods.has(section));
    sections.forEach((section, place) => {
      const rows = goods.get(section);
      if (!rows) return;
      const sold = rows.filter(({ isEnable }) => isEnable);
      if (sold.length) this.buildHeading(content, section, place, rows[0].id);
      const isLast = isMain || section === filled.at(-1);
      this.buildGoods(this.NewItemPanel(content), section, sold, isLast);
    });
  }

  private buildHeading(content: Node, section: number, place: number, firstGoods: number): void {
    const heading = addCell('shop_menu', content);
    if (!heading) return;
    this.runOpacityShow(heading, this.shopItemList.length);
    this.shopMenuList.set(place, heading);
    this.writers.push(() => writeHeading(heading, section, firstGoods));
  }

  private buildBoxes(panel: Node): void {
    for (const [id, { res }] of rowsOf(ShopDrawExcel.boxDraw)) {
      const card = addCell(res, panel)?.getComponent<shopdraw_item>('shopdraw_item');
      if (!card) continue;
      this.runOpacityShow(card.node, this.shopItemList.length);
      this.shopItemList.push(card.node);
      this.writers.push(() => card.refresh(id, AlgoMath.getBoxDrawInfo(id)));
    }
  }

  private buildGoods(panel: Node, section: number, rows: readonly Goods[], isLast: boolean): void {
    for (const { id } of rows) {
      const cell = addCell(ShopExcel.shopType[section]!.res, panel)?.getComponent<shop_item>('shop_item');
      if (!cell) continue;
      this.runOpacityShow(cell.node, this.shopItemList.length, isLast && id === rows.at(-1)?.id);
      this.shopItemList.push(cell.node);
      this.writers.push(() => cell.refresh(id, AlgoMath.getShopItemInfo(id)));
    }
  }

  NewItemPanel = (parent: Node): Node => panel(parent, 40, 35);
  NewBoxPanel = (parent: Node): Node => panel(parent, 21, 40);

  /** One cell appears after the other. */
  runOpacityShow(cell: Node, index: number, isLast = false): void {
    cell.opacity = 0;
    tween(cell)
      .delay(fadeStep * index)
      .to(fadeTime, { opacity: 255 })
      .call(() => {
        if (isLast) this.refashOK = true;
      })
      .start();
  }

  /** Cells out of sight needn't be drawn. */
  override update(): void {
    if (++this.cullFrame < cullEvery) return;
    this.cullFrame = 0;
    if (!this.refashOK) return;
    const window = this.sv.node.worldBox;
    const show = (cell: Node) => (cell.opacity = meets(cell.worldBox, window) ? 255 : 0);
    for (const list of [this.sv, this.sv_mian]) {
      if (!list.node.active) continue;
      for (const child of list.content?.children ?? []) {
        if (child.name === 'shop_menu') show(child);
        else child.children.forEach(show);
      }
    }
  }
}

type Box = Node['worldBox'];
const meets = (a: Box, b: Box): boolean =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;

/** Holds cells in rows, and grows with them. */
function panel(parent: Node, margin: number, gap: number): Node {
  const layout = Object.assign(new Layout(), { kind: 'grid', resize: true, align: 'start' });
  Object.assign(layout, { gap, paddingLeft: margin, paddingRight: margin });
  return parent.add(node('panel', { width: 960, anchorY: 1, with: [layout] }));
}

function writeHeading(node: Node, section: number, firstGoods: number): void {
  const heading = node.getComponent<shop_menu>('shop_menu')!;
  const { refreshRule, shopName } = ShopExcel.shopType[section]!;
  const { refreshTime = 0 } = AlgoMath.getShopItemInfo(firstGoods) ?? {};
  if (refreshRule) heading.setTime(refreshRule, shopName, refreshTime);
  else heading.hideTime();
  heading.lbl.text = i18nMgr.t(shopName);
}

register('ShopUI', ShopUI);
