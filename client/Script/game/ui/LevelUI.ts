import { Animation, Label, type Node, type Point, register, ScrollView, Sprite } from 'engine';
import { diamonds, gold } from 'client/Script/data/itemIds';
import { setAllDark } from 'client/Tool/define/nodes';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import type { LevelConfigRow } from 'client/Script/data/battle/rows';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import { rowsOf } from 'client/Script/data/Table';
import { GameLanch } from 'client/Script/GameLanch';
import type { item_level } from 'client/Script/game/item/item_level';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { isUnlock } from 'client/Script/game/manager/game/unlocks';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { passedLevel } from 'client/Script/game/manager/record';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { FightModeEnum, GamesUINameEnum, GameUnlockEnum, TipsEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { prefabOf } from 'client/Script/game/util/prefabOf';
import { say } from 'client/Script/game/util/say';
import { bgLevel } from 'client/Script/game/war/bgLevel';
import { homeJump, shopJump } from './hall/jumps';
import { showPhoto } from './hall/showPhoto';
import { MainUI } from './MainUI';
import { TemplateUI } from './TemplateUI';

const buttonPool = 'item_level';
const linkPool = 'link';
/** Links are made of dashes of this length, and leave room for the levels at both ends. */
const dash = 32;
const linkGap = 125;

/** Above the last level. */
const headroom = 400;
/** The map ends so many levels above the one to play. */
const ahead = 20;

const levelRow = (level: number): LevelConfigRow | undefined => LevelConfigExcel.levelConfig[level];

function placeOf(level: number): Point {
  const [x, y] = levelRow(level)!.Coordinates.split(';').map(Number);
  return { x, y };
}

/** The long map of all main levels. Only the levels in view exist as nodes. */
export class LevelUI extends TemplateUI {
  static ins: LevelUI;

  /** The level to play. */
  declare ui_data?: number;
  override shows = ['mainLevelInfo', 'itemPackage'] as const;

  sv!: ScrollView;
  /** Counts from its lower left: y grows along the way. */
  content!: Node;
  view!: Node;
  bg!: Node;
  bgnode: Node | null = null;
  /** Of one level's node. */
  nodeSize = { width: 0, height: 0 };
  /** The level to play. */
  levels = 1;
  /** The level to play, kept here while an earlier one is flown again. */
  curLevel: number | null = null;
  lastKey = 0;
  contentHeight = 0;
  /** The map is being built, or closed. */
  isFirst = false;
  activeLevelButtons = new Map<number, Node>();
  /** By the level from which a link leads on. */
  activeConnections = new Map<number, Node>();

  lbl_gold!: Label;
  lbl_diamond!: Label;
  lbl_fight!: Label;
  btn_shop!: Node;

  override onLoad(): void {
    this.sv = this.at('sv', ScrollView);
    this.view = this.at('sv/view');
    this.content = this.at('sv/view/content');
    this.bg = this.at('bg');
    this.lbl_gold = this.at('top/gold/lbl_gold', Label);
    this.lbl_diamond = this.at('top/diamond/lbl_diamond', Label);
    this.lbl_fight = this.at('top/btn_head/lbl_fight', Label);
    this.btn_shop = this.at('btn_shop');
  }

  override start(): void {
    this.curLevel = null;
    const sample = prefabOf('item/item_level')?.create();
    if (sample) this.nodeSize = { width: sample.width, height: sample.height };
    sample?.destroy();
    this.bgnode ??= PoolMgr.get(prefabOf('bg/gameGBLevel'), this.bg);
    showPhoto(this.at('top/btn_head/head', Sprite));
    this.initUI();
    this.setLevel(this.ui_data ?? 1);
    this.sv.node.on('scrolling', this.updateVisibleButtons, this);
    this.view.on('size', this.updateVisibleButtons, this);
  }

  /** The next opening builds the map anew, perhaps in a window of another size. */
  override onDisable(): void {
    this.isFirst = true;
  }

  override initUI(): void {
    this.updateFightPower();
    this.updateMoney();
    this.btn_shop.active = isUnlock(GameUnlockEnum.ShopUI);
    this.bgnode?.getComponent(Animation)?.play();
  }

  /** A win that is confirmed late opens the next level. */
  override follow(): void {
    this.updateMoney();
    const { level } = GameMgr.ins;
    if (level !== this.levels) this.setLevel(level);
  }

  /** Builds the map anew, around another level to play. */
  setLevel(level: number): void {
    this.levels = level;
    this.initLevelButtons();
  }

  updateFightPower(): void {
    this.lbl_fight.text = AlgoMath.getPower();
  }

  private updateMoney(): void {
    this.lbl_gold.text = String(DataMgr.ins.getItem(gold));
    this.lbl_diamond.text = String(DataMgr.ins.getItem(diamonds));
  }

  // --- the map ---

  initLevelButtons(): void {
    const { content } = this;
    this.isFirst = true;
    for (const level of this.activeLevelButtons.keys()) this.removeButton(level);
    for (const level of this.activeConnections.keys()) this.removeLink(level);
    content.clearChildren();
    for (const [level] of rowsOf(LevelConfigExcel.levelConfig)) {
      this.lastKey = Number(level);
      this.contentHeight = placeOf(this.lastKey).y + this.nodeSize.height + headroom;
    }
    content.height = this.contentHeight;
    if (this.lastKey) this.createLink(content, this.lastKey);
    this.levels = Math.min(this.levels, this.lastKey);
    // The map may still stand far above, from a player who had come further. Shortened while it scrolls down, it would
    // stop at another level.
    this.limitWay();
    this.scrollToCurrentLevel();
  }

  scrollToCurrentLevel(): void {
    const { height } = this.view;
    const range = this.content.height - height;
    const y = placeOf(this.levels).y - height / 2;
    this.sv.scrollTo({ x: 0, y: Math.min(Math.max(y, 0), range) / range }, 0.5);
    this.scheduleOnce(this.finishBuilding);
  }

  private readonly finishBuilding = (): void => {
    this.isFirst = false;
    this.updateVisibleButtons();
  };

  updateVisibleButtons(): void {
    if (this.isFirst) return;
    this.updateBgPosition();
    this.showGround();
    this.limitWay();
    for (const [key] of rowsOf(LevelConfigExcel.levelConfig)) this.updateLevel(Number(key));
    const top = this.activeConnections.get(this.lastKey);
    if (top) top.active = this.activeLevelButtons.has(this.lastKey);
  }

  /** Only the ground in view is drawn. */
  private showGround(): void {
    const y = this.bgnode?.y ?? 0;
    for (const cell of this.bgnode?.find('bottom')?.children ?? []) {
      cell.active = cell.y + 2 * cell.height + y >= 0 && cell.y + y <= this.view.height;
    }
  }

  /** Once the last level that the player may see comes into view, the map ends there. */
  private limitWay(): void {
    const end = this.levels + ahead;
    if (end >= this.lastKey) return;
    const top = placeOf(end).y + this.nodeSize.height;
    if (this.view.height > top + this.content.y + 150) this.content.height = top + 100;
  }

  private updateLevel(level: number): void {
    const { content } = this;
    const { height } = this.view;
    const { y } = placeOf(level);
    if (y + this.nodeSize.height + content.y > 0 && y + content.y < height) {
      if (!this.activeLevelButtons.has(level)) this.createButton(content, level);
      if (!this.activeConnections.has(level)) this.createLink(content, level, level + 1);
    }
    const button = this.activeLevelButtons.get(level);
    if (button) {
      const bottom = button.y + button.box.y + content.y;
      if (bottom > height || bottom + 420 < 0) this.removeButton(level);
    }
    const link = this.activeConnections.get(level);
    if (!link) return;
    if (level !== this.lastKey) {
      const { y: low, height: length } = boxOf(link);
      if (low + content.y > height || low + length + content.y + 150 < 0) return this.removeLink(level);
    }
    setAllDark(link, level >= this.levels);
  }

  private removeButton(level: number): void {
    PoolMgr.put(this.activeLevelButtons.get(level), buttonPool);
    this.activeLevelButtons.delete(level);
  }

  private removeLink(level: number): void {
    PoolMgr.put(this.activeConnections.get(level), linkPool);
    this.activeConnections.delete(level);
  }

  createButton(parent: Node, level: number): void {
    const node = PoolMgr.get(prefabOf('item/item_level'), parent, buttonPool);
    if (!node) return;
    node.at('lbl', Label).text = String(level);
    node.name = `level_${level}`;
    node.zIndex = 2;
    node.setPosition(placeOf(level));
    node.getComponent<item_level>('item_level')?.initLevelNode(levelRow(level)!.levelType, level);
    this.activeLevelButtons.set(level, node);
    this.sortList();
  }

  /** The way to the next level; without one, nothing of it shows: there the campaign ends. */
  createLink(parent: Node, level: number, next?: number): void {
    if (next !== undefined && !levelRow(next)) return;
    const from = placeOf(level);
    const to = next === undefined ? { x: from.x, y: this.content.height + 1000 } : placeOf(next);
    const node = PoolMgr.get(prefabOf('item/link'), parent, linkPool);
    if (!node) return;
    const way = Math.hypot(to.x - from.x, to.y - from.y);
    const rest = (way - linkGap) % dash;
    const [line] = node.children;
    line.height = way - linkGap - rest - (Math.round(rest) ? 0 : dash);
    line.y = (way - line.height) / 2;
    line.opacity = next === undefined ? 0 : 255;
    node.name = `link_${level}`;
    node.zIndex = 1;
    node.setPosition(from);
    node.angle = this.calculateAngle(from, to) - 90;
    this.activeConnections.set(level, node);
    this.sortList();
  }

  calculateAngle(from: Point, to: Point): number {
    return ((Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI + 360) % 360;
  }

  /** Nearer levels lie over those behind them. */
  sortList(): void {
    const { children } = this.content;
    const sorted = [...children].sort((a, b) => b.y - a.y);
    sorted.forEach((node, i) => children[i] !== node && this.content.add(node, i));
  }

  getScrollPercent(): number {
    return Math.min(Math.max(-this.content.y, 0), this.contentHeight) / this.contentHeight;
  }

  updateBgPosition(): void {
    bgLevel.ins?.ShowHeightPercent(this.getScrollPercent());
  }

  // --- taps ---

  touchLevel(level: number): void {
    if (level > this.levels) return say('level_later_tips');
    if (level === this.levels && passedLevel() < this.lastKey) return this.fight(level);
    const message = { msg: i18nMgr.t('level_before_tips'), type: TipsEnum.OK_CANCEL };
    UIMgr.showTipsUI(message, null, (confirmed) => {
      if (!confirmed) return;
      if (level < this.levels) this.curLevel = this.levels;
      this.fight(level);
    });
  }

  private fight(level: number): void {
    click();
    GameMgr.ins.gameFightMode = FightModeEnum.MAIN;
    GameLanch.ins.startFight(level);
    this.closeUI();
  }

  touchHead(): void {
    click();
    UIMgr.SubUI(GamesUINameEnum.UI_SETTING);
  }

  touchBack(): void {
    MainUI.ins.jumoToGame(homeJump);
  }

  jumpToShop(): void {
    MainUI.ins.jumoToGame(shopJump);
  }
}

/** The upright box, in the parent's space, that a turned link fills. */
function boxOf(link: Node): { y: number; height: number } {
  const way = (link.children[0].height + linkGap / 2) * Math.cos((link.angle * Math.PI) / 180);
  return { y: link.y + Math.min(0, way), height: Math.abs(way) };
}

register('LevelUI', LevelUI);
