import { director } from 'engine';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { HttpService, type JsonReply } from 'client/Tool/httpRequest/HttpService';
import { LocalManager } from 'client/Tool/LocalManager';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { GameConfig } from 'client/Script/data/GameConfig';
import { ServerStatus } from 'client/Script/data/ServerConfig';
import { launcher } from 'client/Script/launch/launcher';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { getGamePlatform } from 'client/Script/game/util/platform';
import { DataMgr } from './DataMgr';
import { ResMgr } from './ResMgr';
import { UIMgr } from './UIMgr';

/** A game server, as the account service lists it. */
export interface ServerInfo {
  serverId: number;
  name: string;
  state: ServerStatus;
  /** How full it is: 1, 2 or 3. */
  type: number;
  /** Address of its socket. */
  url: string;
}

/** A light for each state: its number, and its picture. */
const lights: [ServerStatus, string][] = [
  [ServerStatus.Normal, 'img_Server-Selection_green'],
  [ServerStatus.Maintenance, 'img_Server-Selection_red'],
  [ServerStatus.Closed, 'img_Server-Selection_gray'],
];

const entries = ({ data }: JsonReply): ServerInfo[] => (Array.isArray(data) ? (data as ServerInfo[]) : []);

/** The list of game servers, and the one that the player has chosen. */
export class ServerMgr {
  private static made: ServerMgr | null = null;

  static get ins(): ServerMgr {
    return (this.made ??= new ServerMgr());
  }

  /** The page that the selection shows: 0 holds the player's own servers, -1 is none yet. */
  page = -1;
  maxPage = 1;
  /** The timer of the refresh. */
  dsq: number | null = null;
  defaultServerID = 1;
  /** All servers by id. */
  serverListPageMap = new Map<number, ServerInfo>();
  refreshInterval = 10_000;
  onePageLimit = 10;
  allPageLimit = 99_999;
  /** A list has arrived. */
  isGetUrl = false;
  pageList = new Map<number, ServerInfo[]>();
  /** The number of the light that the chosen server shows. */
  nowServerState: number | null = 0;
  serverID = 0;
  /** The servers take developer commands: what is for developers may show. */
  isDeveloper = false;
  /** The last login's reply. */
  loginConfig: Message<'engin.LoginResp'> | null = null;

  // --- the list ---

  start(): void {
    this.stop();
    this.initServerList();
    this.dsq = director.clock.every(this.refreshInterval, () => this.refreshServerList());
  }

  stop(): void {
    if (this.dsq !== null) director.clock.cancel(this.dsq);
    this.dsq = null;
  }

  initServerList(): void {
    this.refreshMine();
    void this.getServersAllList();
  }

  /** Asks for a page of the list. A silent call fails without a word, and files nothing but the whole list. */
  async getServersAllList(page = 1, limit = this.allPageLimit, silent = false): Promise<ServerInfo[]> {
    const channel = getGamePlatform();
    return new Promise((done) => {
      HttpService.ins.requestGetServerList(
        { channel, page, limit },
        (reply) => done(this.take(reply, !silent || limit === this.allPageLimit)),
        (failure) => {
          console.warn('The list of game servers could not be had:', failure);
          // Who hasn't waited for the list, since that of the last start is known, may be in a battle by now.
          if (!silent && !launcher().islogin) this.offerRestart();
          done([]);
        },
      );
    });
  }

  private take(reply: JsonReply, fillsPages: boolean): ServerInfo[] {
    const servers = entries(reply);
    const total = Number(reply.total);
    this.isDeveloper = reply.developer === true;
    if (total) this.maxPage = Math.ceil(total / this.onePageLimit);
    if (!servers.length) return servers;
    for (const server of servers) this.serverListPageMap.set(server.serverId, server);
    if (fillsPages) this.fillPages(servers);
    this.isGetUrl = true;
    return servers;
  }

  private fillPages(servers: ServerInfo[]): void {
    for (const page of [...this.pageList.keys()]) if (page > 0) this.pageList.delete(page);
    for (let from = 0; from < servers.length; from += this.onePageLimit) {
      this.pageList.set(from / this.onePageLimit + 1, servers.slice(from, from + this.onePageLimit));
    }
  }

  private offerRestart(): void {
    const message = { msg: i18nMgr.t('serverList_tips_fail'), isTouchBgClose: true };
    UIMgr.showTipsUI(message, null, (confirmed) => {
      if (confirmed) launcher().restartGame();
    });
  }

  /** The servers that a guest has played on. */
  async getMyServersAllList(account: string): Promise<ServerInfo[]> {
    return new Promise((done) => {
      HttpService.ins.requestGetParamMyServerUrl(
        account,
        (reply) => {
          const servers = entries(reply);
          if (servers.length) this.pageList.set(0, servers);
          done(servers);
        },
        (failure) => {
          console.warn("The player's own servers could not be had:", failure);
          done([]);
        },
      );
    });
  }

  private refreshMine(): boolean {
    const account = DataMgr.ins.getTouristAccount();
    if (account) void this.getMyServersAllList(account);
    return Boolean(account);
  }

  refreshServerList(): void {
    if (!this.isGetUrl) {
      void this.getServersAllList(1, this.allPageLimit, true);
      return;
    }
    const selection = liveScreen('SelectServerUI');
    if (selection && this.refreshPage()) selection.updateUI();
    if (this.serverID) void this.getServersAllList(this.serverID, 1, true);
  }

  private refreshPage(): boolean {
    if (this.page === 0) return this.refreshMine();
    if (this.page > 0) void this.getServersAllList(this.page, this.onePageLimit, true);
    return this.page > 0;
  }

  cleanServerListPageMap(): void {
    this.serverListPageMap.clear();
    this.pageList = new Map();
  }

  // --- the pages of the selection ---

  getPage(): number {
    if (!(this.page >= 0)) this.page = Math.ceil(this.getServerID() / this.onePageLimit) || 1;
    return this.page;
  }

  setPage(page: number): void {
    if (page >= 0) this.page = page;
  }

  getListForPage(page: number): ServerInfo[] {
    return this.pageList.get(page) ?? [];
  }

  // --- the chosen server ---

  getServerID(): number {
    if (!this.serverID) {
      this.setServerID(LocalManager.readInt(GameConfig.serverIdKey, 0) || this.defaultServerID);
    }
    return this.serverID;
  }

  setServerID(id?: number | null): void {
    if (!id) return;
    LocalManager.write(GameConfig.serverIdKey, id);
    this.serverID = WskMgr.ins.serverID = id;
  }

  /** A server that the list lacks makes way for the first one. */
  getServerInfo(id?: number): ServerInfo | undefined {
    const wanted = id || this.getServerID();
    const server = this.serverListPageMap.get(wanted);
    if (server || !this.serverListPageMap.size) return server;
    console.warn('There is no game server', wanted);
    this.setServerID(this.defaultServerID);
    return this.serverListPageMap.get(this.defaultServerID);
  }

  getServerName(): string {
    return this.getServerInfo()?.name || '';
  }

  getServerState(id?: number): number {
    return Math.max(0, this.getServerInfo(id)?.state ?? 0);
  }

  /** Where the game connects from now on; by default the chosen server. */
  applyServerUrl(url?: string): void {
    const address = url || this.serverListPageMap.get(this.getServerID())?.url;
    if (address) WskMgr.ins.serverURL = address;
  }

  // --- how it shows ---

  /** The pictures of the lights that are loaded. */
  getStateSpfList(): Map<number, string> {
    const loaded = new Map<number, string>();
    for (const [state, name] of lights) {
      const picture = ResMgr.ins.getAsset('GamePictures', name, 'picture');
      if (picture) loaded.set(state, picture);
    }
    return loaded;
  }

  /** The number of a server's light: 0 and null have none. */
  getShowStateSpfNumber(state?: number | string | null, type?: number | string | null): number | null {
    switch (Number(state ?? 0)) {
      case ServerStatus.Normal:
        return [null, 1, 2, 2][Number(type)] ?? null;
      case ServerStatus.Maintenance:
      case ServerStatus.Closed:
        return 3;
      default:
        return 0;
    }
  }

  /** Whether the chosen server lets players in. */
  isServerAvailable(): boolean {
    return this.nowServerState === 1 || this.nowServerState === 2;
  }
}
