import { type Label, type Node, type Prefab, register, type ScrollView, Toggle } from 'engine';
import { AlignmentArray } from 'client/Tool/AlignmentArray';
import { extractAndReplaceContent } from 'client/Tool/i18n/extractAndReplaceContent';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { server_item } from 'client/Script/game/item/server_item';
import type { MenuEntry, serverMenu_item } from 'client/Script/game/item/serverMenu_item';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { type ServerInfo, ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { setNewNetUrl } from 'client/Script/game/util/addresses';
import { showTips } from 'client/Script/game/util/toasts';
import { LoginUI } from './LoginUI';
import { TemplateUI } from './TemplateUI';

/** Between the servers of a page. */
const gap = 12;

/** The game servers, page by page: the player's own ones first, then all of them in tens. */
export class SelectServerUI extends TemplateUI {
  /** Of a page's button, and of a server's. */
  memuItem: Prefab | null = null;
  serverItem: Prefab | null = null;
  svMenu!: ScrollView;
  svItem!: ScrollView;

  // What the lights mean.
  lbl_Busy!: Label;
  lbl_Flow!: Label;
  lbl_Maintenance!: Label;

  /** The servers of the page. */
  serverList: ServerInfo[] = [];
  /** The cells of the page, by place. */
  allItemList: Node[] = [];
  /** The buttons of the pages, by number. */
  allMeumItemList: Node[] = [];

  override start(): void {
    const explain = (label: Label, key: string) =>
      label.getComponent(AlignmentArray)?.setString([i18nMgr.t(key)]);
    explain(this.lbl_Busy, 'selectServer_busy');
    explain(this.lbl_Flow, 'selectServer_flow');
    explain(this.lbl_Maintenance, 'selectServer_maintenance');
    this.newInitUI();
  }

  newInitUI(): void {
    const servers = ServerMgr.ins;
    for (const cell of this.allItemList) cell.destroy();
    this.allItemList = [];
    const shown = servers.getPage();
    this.serverList = servers.getListForPage(shown);
    for (let slot = 0; slot < servers.onePageLimit; slot++)
      this.createServerItem(this.serverList[slot], slot);
    for (let page = 0; page <= servers.maxPage; page++) {
      this.createMenuItem({ page, name: this.nameOfPage(page) }, page, page === shown);
    }
    this.svItem.scrollToTop();
  }

  /** "first~last". */
  private nameOfPage(page: number): string {
    if (page === 0) return i18nMgr.t('selectServer_mine');
    const names = ServerMgr.ins.getListForPage(page).map(({ name }) => name);
    return names.length > 1 ? `${names[0]}~${names.at(-1)}` : (names[0] ?? '');
  }

  createServerItem(server: ServerInfo | undefined, slot: number): void {
    if (this.allItemList[slot]) return;
    const cell = PoolMgr.get(this.serverItem, this.svItem.content);
    if (!cell) return;
    cell.y = -cell.height / 2 - slot * (cell.height + gap);
    this.allItemList[slot] = cell;
    this.show(cell, server);
  }

  /** A hidden server leaves its place empty. */
  private show(cell: Node, server: ServerInfo | undefined): void {
    cell.active = Boolean(server?.state);
    cell.getComponent<server_item>('server_item')?.refresh(cell.active ? server : undefined);
  }

  /** A button that is there keeps its mark, and learns the page's name in the language of the moment. */
  createMenuItem(entry: MenuEntry, page: number, isChosen: boolean): void {
    const known = this.allMeumItemList[page];
    const button = known ?? PoolMgr.get(this.memuItem, this.svMenu.content);
    button?.getComponent<serverMenu_item>('serverMenu_item')?.refresh(entry);
    if (known || !button) return;
    this.allMeumItemList[page] = button;
    button.getComponent(Toggle)!.checked = isChosen;
  }

  updateUI(): void {
    const servers = ServerMgr.ins;
    this.serverList = servers.getListForPage(servers.getPage());
    this.allItemList.forEach((cell, slot) => {
      const server = this.serverList[slot];
      this.show(cell, server && (servers.serverListPageMap.get(server.serverId) ?? server));
    });
  }

  switchPage(page: number): void {
    ServerMgr.ins.setPage(page);
    this.updateUI();
  }

  /** Makes a server the one to play on. */
  switchServerUrl(url: string, serverId: number): void {
    const isElsewhere = setNewNetUrl(url);
    ServerMgr.ins.setServerID(serverId);
    if (!isElsewhere) return;
    this.updateUI();
    const name = WskMgr.ins.serverURLName || ServerMgr.ins.getServerName();
    showTips(this.extractAndReplaceContent(i18nMgr.t('selectServer_switched'), name));
    LoginUI.ins?.switchUrlName();
    this.closeUI();
  }

  extractAndReplaceContent = extractAndReplaceContent;
}

register('SelectServerUI', SelectServerUI);
