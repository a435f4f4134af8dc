import { director, type Node, type Prefab } from 'engine';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import {
  getMyLoginServerUrl,
  getRegisterServerUrl,
  getServerListUrl,
} from 'client/Script/game/util/platform';
import { showTips } from 'client/Script/game/util/toasts';
import { isJSON } from '../define/values';
import { isPrivate } from '../netWork/isPrivate';
import { statusText } from '../netWork/statusText';
import { http, type HttpReply } from './http';

/** An answer, as the server wrote it. */
export type JsonReply = Record<string, unknown>;
export type OnOk = (reply: JsonReply) => void;
/** Gets {`code` -1, `msg`} when there is no usable answer, else the answer itself. */
export type OnFail = (failure: JsonReply) => void;

export interface ServerListRequest {
  channel: number;
  page: number;
  limit: number;
}

const isOk = ({ status }: HttpReply) => status >= 200 && status <= 299;
const failure = ({ text }: HttpReply): JsonReply => ({ code: -1, msg: text });

/** Talks to the services beside the game socket: accounts and the list of game servers. */
export class HttpService {
  private static made: HttpService | null = null;

  static get ins(): HttpService {
    return (this.made ??= new HttpService());
  }

  WaitNode: Node | null = null;
  WaitPrefab: Prefab | null = null;
  /** Requests that keep the waiting panel up. */
  private waiting = 0;

  register(account: string, password: string, ok?: OnOk, fail?: OnFail): void {
    this.sendAccount('/register', account, password, ok, fail);
  }

  login(account: string, password: string, ok?: OnOk, fail?: OnFail): void {
    this.sendAccount('/login', account, password, ok, fail);
  }

  requestGetServerList({ channel, page, limit }: ServerListRequest, ok?: OnOk, fail?: OnFail): void {
    this.requestGet(`${getServerListUrl()}?channel=${channel}&page=${page}&limit=${limit}`, ok, fail);
  }

  /** The game servers that a guest has used. */
  requestGetParamMyServerUrl(touristId: string, ok?: OnOk, fail?: OnFail): void {
    const query = new URLSearchParams({ touristId });
    this.requestGet(`${getMyLoginServerUrl()}?${query}`, ok, fail);
  }

  /** An answer is good when it has `data`. */
  async requestGet(url: string, ok?: OnOk, fail?: OnFail): Promise<void> {
    const reply = await http.send({ method: 'GET', url });
    if (!isOk(reply) || !isJSON(reply.text)) return fail?.(failure(reply));
    const answer = JSON.parse(reply.text) as JsonReply;
    if (answer.data) ok?.(answer);
    else fail?.(answer);
  }

  async requestPost(data: unknown, url: string, ok?: OnOk, fail?: OnFail): Promise<void> {
    this.showWatingPanel();
    const reply = await http.send({ method: 'POST', url, body: JSON.stringify(data) });
    this.hideWatingPanel();
    if (isOk(reply) && isJSON(reply.text)) ok?.(JSON.parse(reply.text) as JsonReply);
    else fail?.(failure(reply));
  }

  showWatingPanel(): void {
    this.waiting++;
    if (this.WaitNode) return;
    this.WaitPrefab ??= ResMgr.ins.getAssetResource('UI/watingUI') as Prefab | null;
    if (!this.WaitPrefab) {
      console.error('The waiting panel is not loaded');
      return;
    }
    this.WaitNode = this.WaitPrefab.create();
    director.root?.add(this.WaitNode);
  }

  /** Takes the panel down with the last request that waits. */
  hideWatingPanel(): void {
    this.waiting = Math.max(0, this.waiting - 1);
    if (this.waiting) return;
    this.WaitNode?.destroy();
    this.WaitNode = null;
  }

  private sendAccount(path: string, account: string, password: string, ok?: OnOk, fail?: OnFail): void {
    const address = getRegisterServerUrl();
    // A password never travels where others can read it.
    if (address && isPrivate(address)) void this.requestPost({ account, password }, address + path, ok, fail);
    else showTips(statusText(-1000));
  }
}
