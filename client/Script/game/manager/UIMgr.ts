import { Animation, type Component, director, Node, type Prefab } from 'engine';
import JumpExcel from 'client/Script/data/JumpExcel';
import type { ScreenOf } from 'client/Script/game/ui/screens';
import type { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { GamesUIFloorEnum, GamesUINameEnum, TipsEnum } from 'client/Script/game/type/Enum';
import { PoolMgr } from './PoolMgr';
import { ResMgr } from './ResMgr';

type Place = Node | null;

/** How a screen is opened. Its class declares which data and opener it reads. */
export interface Opening<Screen = unknown> {
  data?: Screen extends { ui_data?: infer Data } ? Data | null : unknown;
  opener?: Screen extends { ui_parent?: infer Opener } ? Opener | null : unknown;
  floor?: number | null;
  /** The canvas by default. */
  parent?: Place;
  /** The component, when it isn't named like the screen. */
  compName?: string | null;
}

/** An opening, or its fields one by one. */
type Given<Screen> = [
  parent?: Opening<Screen> | Place,
  compName?: string | null,
  data?: unknown,
  opener?: unknown,
  floor?: number | null,
];

/** What a message box shows. */
export interface TipsMessage {
  msg?: string | null;
  /** Caption of the check box. */
  msgTips?: string | null;
  type?: TipsEnum | null;
  /** True: only a button closes the box, and the box waits for its turn while another is open. */
  isTouchBgClose?: boolean | null;
}

/** `confirmed`: OK was pressed; `ticked`: the state of the check box. */
export type TipsCallback = (confirmed: boolean, ticked: boolean) => void;

const { UIFLOOR_NORMAL, UIFLOOR_TWO, UIFLOOR_THREE } = GamesUIFloorEnum;

/** The screen that a jump leads to, by the jump's `num`. */
const jumpScreens: Record<number, GamesUINameEnum> = {
  1: GamesUINameEnum.UI_HOME,
  2: GamesUINameEnum.UI_EQUIP,
  3: GamesUINameEnum.UI_SHOP,
  4: GamesUINameEnum.UI_BACKPACK,
  5: GamesUINameEnum.UI_EQUIP,
  101: GamesUINameEnum.UI_LEVEL,
  102: GamesUINameEnum.UI_NOHOOKAWARDS,
  201: GamesUINameEnum.UI_TASK,
  202: GamesUINameEnum.UI_TASK,
  203: GamesUINameEnum.UI_TASK,
};

const canvas = (): Node | null => director.root?.find('Canvas') ?? null;

/**
 * Opens screens by name. One name stands for the prefab "UI/<name>", its root node, its pool and the class of the
 * screen's component. Screens close themselves.
 */
export class UIMgr {
  private static instance: UIMgr | null = null;
  static get ins(): UIMgr {
    return (this.instance ??= new UIMgr());
  }

  /** The open screens that are listed. */
  openingUI: Record<string, TemplateUI> = {};
  /** The current page of the hall. */
  _openingUI: string | undefined;
  /** How many screens have opened so far, and how many have begun to close. */
  opened = 0;
  closed = 0;

  // --- opening ---

  /**
   * Opens a screen, from its pool if it can. One that is open there is returned as it is; one that is closing opens
   * again when it has closed.
   */
  static createUI<Name extends string>(name: Name, ...given: Given<ScreenOf<Name>>): ScreenOf<Name> | null {
    const opening = openingOf(given);
    const open = findOpen<ScreenOf<Name>>(name, opening, () => this.createUI(name, opening));
    if (open) return open;
    const screen = this.show<ScreenOf<Name>>(name, opening, () => ResMgr.getUIPrefab(name));
    if (!screen) return null;
    const shown = screen as TemplateUI;
    shown.ui_isOpen = true;
    this.ins.addOpeningUI(name, shown);
    return screen;
  }

  /** Opens a page of the hall. */
  static MainUI<Name extends string>(name: Name, ...given: Given<ScreenOf<Name>>): ScreenOf<Name> | null {
    this.ins.setCurrentUI(name);
    return this.createUI(name, onFloor(UIFLOOR_NORMAL, given));
  }

  /** Opens a popup over the hall. */
  static SubUI<Name extends string>(name: Name, ...given: Given<ScreenOf<Name>>): ScreenOf<Name> | null {
    return this.createUI(name, onFloor(UIFLOOR_TWO, given));
  }

  /** Opens a popup over popups. */
  static SubSubUI<Name extends string>(name: Name, ...given: Given<ScreenOf<Name>>): ScreenOf<Name> | null {
    return this.createUI(name, onFloor(UIFLOOR_THREE, given));
  }

  /** Opens a screen that is there before the others are loaded. It isn't listed. */
  static createResourceUI<Name extends string>(
    name: Name,
    ...given: Given<ScreenOf<Name>>
  ): ScreenOf<Name> | null {
    const opening = openingOf(given);
    const open = findOpen<ScreenOf<Name>>(name, opening, () => this.createResourceUI(name, opening));
    return open ?? this.show<ScreenOf<Name>>(name, opening, () => ResMgr.getUIResourcePrefab(name));
  }

  /** A new node of a screen that is always there; its caller manages it. */
  static createFastResourceUI(name: string, parent?: Place, zIndex?: number): Node | null {
    const prefab = ResMgr.getUIResourcePrefab(name);
    if (!prefab) return missing(name);
    const node = prefab.create();
    if (zIndex) node.zIndex = zIndex;
    (parent ?? canvas())?.add(node);
    return node;
  }

  private static show<T extends Component>(
    name: string,
    { parent, compName, data, opener, floor }: Opening,
    findPrefab: () => Prefab | null,
  ): T | null {
    const place = parent ?? canvas();
    if (!place) return null;
    const pooled = PoolMgr.getUINode(name);
    const node = pooled ?? findPrefab()?.create();
    if (!node) return missing(name);
    return this.createUISetNode<T>(node, place, data, compName, name, opener, pooled !== null, floor);
  }

  /** Puts a screen's node on its floor and hands the screen its data. */
  static createUISetNode<T extends Component = TemplateUI>(
    node: Node,
    parent: Node,
    data: unknown,
    compName: string | null | undefined,
    name: string,
    opener: unknown,
    fromPool: boolean,
    floor?: number | null,
  ): T | null {
    this.ins.opened++;
    node.setPosition(0, 0, 0);
    node.zIndex = floor ?? UIFLOOR_NORMAL;
    parent.add(node);
    const screen = node.getComponent<T>(compName || name);
    if (!screen) {
      console.error('[not find ui component]:', node.name);
      return null;
    }
    Object.assign(screen, { ui_data: data || undefined, ui_parent: opener || undefined });
    if (fromPool) reopen(screen);
    return screen;
  }

  // --- the message box ---

  /** Shows a message with one or two buttons. */
  static showTipsUI(
    message: string | TipsMessage | number | null | undefined,
    parent?: Place,
    cb?: TipsCallback | null,
  ): void {
    this.SubSubUI(GamesUINameEnum.UI_TIPS, { parent, data: tipsData(message, cb) });
  }

  // --- closing ---

  static closeUIByName(name: string, parent?: Place, compName?: string | null): void {
    for (const node of [...((parent ?? canvas())?.children ?? [])]) {
      if (node.name === name) node.getComponent<TemplateUI>(compName || name)?.closeUI();
    }
  }

  closeAllUI(): void {
    this.closeBut(null);
  }

  /** Closes all but the current page. */
  closeOtherUI(): void {
    this.closeBut(this._openingUI);
  }

  private closeBut(kept: string | null | undefined): void {
    for (const [name, screen] of Object.entries(this.openingUI)) {
      if (name === kept || screen.mustStay?.()) continue;
      screen.closeUI();
      this.removeOpeningUI(name);
    }
  }

  // --- the open screens ---

  addOpeningUI(name: string, screen: TemplateUI): void {
    if (screen.isAddRemoveUI) this.openingUI[name] = screen;
  }

  removeOpeningUI(name: string): void {
    delete this.openingUI[name];
  }

  checkOpeningUI(name: string): boolean {
    return name in this.openingUI;
  }

  /** Whether the screen that a jump leads to is open. */
  isJumpOpen(jumpId: number | string): boolean {
    const num = JumpExcel.jump[Number(jumpId)]?.num;
    const name = num ? jumpScreens[num] : undefined;
    return name !== undefined && this.checkOpeningUI(name);
  }

  setCurrentUI(name: string): void {
    this._openingUI = name;
  }

  isCurrentUI(name: string): boolean {
    return this._openingUI === name;
  }

  clearCurrentUI(): void {
    this._openingUI = undefined;
  }
}

/** The screen that is open there. If it closes just now, or must show the data too, it opens `again` afterwards. */
function findOpen<T extends Component>(
  name: string,
  { parent, compName, data }: Opening,
  again: () => void,
): T | null {
  for (const node of (parent ?? canvas())?.children ?? []) {
    const screen = node.name === name ? node.getComponent<T & TemplateUI>(compName || name) : null;
    if (!screen) continue;
    if (screen.ui_closeing || (data && screen.mustShow?.(data))) screen.afterClose(again);
    return screen;
  }
  return null;
}

function openingOf([first, compName, data, opener, floor]: Given<unknown>): Opening {
  return first && !(first instanceof Node) ? first : { parent: first, compName, data, opener, floor };
}

function onFloor(usual: number, given: Given<unknown>): Opening {
  const opening = openingOf(given);
  return { ...opening, floor: opening.floor || usual };
}

/** What the engine does for a new screen: its start step and its opening clip. */
function reopen(screen: Component): void {
  // A screen that was closed before its first frame has yet to start: the engine does that.
  if (screen.started) screen.start();
  const animation = screen.getComponent(Animation);
  if (!animation?.playOnLoad) return;
  animation.resume();
  animation.play();
}

function missing(name: string): null {
  console.warn(`The screen ${name},not exist!`);
  return null;
}

function tipsData(message: string | TipsMessage | number | null | undefined, cb?: TipsCallback | null) {
  if (message === null || typeof message !== 'object') {
    return { msg: String(message ?? ''), msgTips: '', type: undefined, cb, isTouchBgClose: false };
  }
  const { msg, msgTips, type, isTouchBgClose } = message;
  return { msg: msg ?? '', msgTips: msgTips || '', type, cb, isTouchBgClose: isTouchBgClose ?? false };
}
