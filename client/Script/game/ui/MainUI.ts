/*
 * Runs the hall: a tab bar that swaps one page for another, covers over locked features, and the
 * way into endless mode. A touch on a tab sets index, whose setter closes the old page and opens
 * the new one through onTabChange; the toggles are checked separately. The value None stands for
 * no chosen tab, and is what start and wake rely on to get a page opened again.
 */
import { type Node, register, Toggle } from 'engine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { isUnlock, showUnlockTips } from 'client/Script/game/manager/game/unlocks';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GameUnlockEnum, TipsEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { toggleImg } from 'client/Script/game/util/toggleImg';
import type { EquipUI } from './EquipUI';
import type { HomeUI } from './HomeUI';
import { jumpTo } from './hall/jumps';
import { menuEnum, pages } from './hall/pages';
import { TemplateUI } from './TemplateUI';

export { menuEnum };

/** Tabs from left to right. */
const toggles: Partial<Record<menuEnum, string>> = {
  [menuEnum.Shop]: 'toggle1',
  [menuEnum.Equip]: 'toggle2',
  [menuEnum.Home]: 'toggle3',
  [menuEnum.Bag]: 'toggle4',
};

/** What lies over a tab until its feature unlocks, by the tab's number. */
const covers: Record<number, GameUnlockEnum> = {
  1: GameUnlockEnum.ShopUI,
  2: GameUnlockEnum.EquipUI,
  4: GameUnlockEnum.ItemUI,
  5: GameUnlockEnum.HallTab5UI,
};

/** The hall: a bar of tabs over one page at a time. */
export class MainUI extends TemplateUI {
  static ins: MainUI;

  override shows = ['mainLevelInfo'] as const;

  /** Jumps close all other screens, never the hall. */
  override isAddRemoveUI = false;

  toggle!: Node;
  btn_endless!: Node;
  /** The page that shows. */
  lastUI: TemplateUI | null = null;
  HomeUI: HomeUI | null = null;
  EquipUI: EquipUI | null = null;
  ShopUI: TemplateUI | null = null;
  BackpackUI: TemplateUI | null = null;

  private _index = menuEnum.None;

  /** The chosen tab. */
  get index(): menuEnum {
    return this._index;
  }
  set index(value: menuEnum | string) {
    // Accepts a number or its string form, so '2' and 2 are the same tab. Choosing the current tab
    // again does nothing, which keeps its page from being closed and reopened.
    const tab = Number(value);
    if (tab === this._index) return;
    // Runs before _index changes, so index still gives the old tab while the pages are swapped.
    this.onTabChange(tab);
    this._index = tab;
  }

  override onLoad(): void {
    this.toggle = this.at('bottom/toggle_menu');
    this.btn_endless = this.at('btn_endless');
  }

  override start(): void {
    // A tab chosen before start is kept. Setting index opens the page but does not check the
    // toggle, hence the extra call.
    if (this.index === menuEnum.None) {
      this.index = menuEnum.Home;
      this.check(this.toggleOf(menuEnum.Home));
    }
    this.updateUIUnlock();
  }

  // --- tabs ---

  touchBtn(toggle: Toggle | null, value: menuEnum | string): void {
    click();
    const hasPage = Number(value) !== menuEnum.Friend;
    if (hasPage) this.index = value;
    else showUnlockTips(GameUnlockEnum.FriendUI);
    // Friend has no page and leaves index as it was, so the check goes back to the toggle of the
    // tab that is still open.
    this.check(hasPage ? toggle : this.toggleOf(this.index));
  }

  private check(toggle: Toggle | null): void {
    toggle?.setChecked(true);
    this.checkOtherToggle();
  }

  toggleOf(tab: menuEnum): Toggle | null {
    // Gives null for a tab without an entry in toggles, as long as no node is named '-'.
    return this.toggle.find(toggles[tab] ?? '-')?.getComponent(Toggle) ?? null;
  }

  onTabChange(tab: menuEnum): void {
    this.lastUI?.closeUI();
    // Cleared here because a tab without an entry in pages opens nothing, and the closed page must
    // not linger as the current one.
    this.lastUI = null;
    if (tab in pages) {
      const name = pages[tab as keyof typeof pages];
      this.lastUI = UIMgr.MainUI(name);
      // Stores the page in the field that bears its name, so names in pages and the fields of this
      // class have to agree.
      Object.assign(this, { [name]: this.lastUI });
    }
    this.btn_endless.active = tab === menuEnum.Home;
    this.checkOtherToggle();
  }

  checkOtherToggle(): void {
    for (const tab of this.toggle.children) tab.getComponent(toggleImg)?.show();
  }

  // --- what is locked ---

  override initUI(): void {
    this.updateUIUnlock();
  }

  updateUIUnlock(): void {
    // The keys are part of the node names: 4 leads to btn_stop4, which shows while ItemUI is
    // locked. There is no 3, so the Home tab has no cover to update.
    for (const [number, feature] of Object.entries(covers)) {
      this.at(`bottom/btn_stop${number}`).active = !isUnlock(feature);
    }
  }

  touchStop(_touch: unknown, number: number | string): void {
    const feature = covers[Number(number)];
    if (feature) showUnlockTips(feature);
  }

  // --- endless mode ---

  touchEndless(): void {
    const message = { msg: i18nMgr.t('mainUI_endlessAsk'), type: TipsEnum.OK_CANCEL };
    UIMgr.showTipsUI(message, null, (confirmed) => {
      if (!confirmed) return;
      // Goes to the Home tab first, by the same path as a touch, so that the page and the checked
      // toggle agree before endless mode starts.
      this.touchBtn(this.toggleOf(menuEnum.Home), menuEnum.Home);
      GameMgr.ins.startEndless();
    });
  }

  // --- the end ---

  /** The hall sleeps, without a page, while the level map is open. */
  wake(): void {
    if (this.node.active) return;
    this.node.active = true;
    // Written past the setter, so no page is closed or opened now. The next tab set, even the one
    // shown before, differs from None and opens its page.
    this._index = menuEnum.None;
  }

  closeAllWindow(): void {
    this.index = menuEnum.None;
    for (const page of [this.HomeUI, this.EquipUI, this.BackpackUI]) page?.closeUI();
    this.HomeUI = this.EquipUI = this.BackpackUI = this.lastUI = null;
  }

  override closeUI(cb?: (() => void) | null): void {
    // The pages are closed before the hall itself, while its fields still lead to them.
    this.closeAllWindow();
    super.closeUI(cb);
  }

  jumoToGame(jumpId: number | string): void {
    jumpTo(this, jumpId);
  }
}

register('MainUI', MainUI);
