import { decipher } from 'client/Tool/Cipher';
import { device } from 'client/Tool/device';
import { LocalManager } from 'client/Tool/LocalManager';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import CommonRes, { type LoginLine } from 'client/Script/data/CommonRes';
import { GameConfig } from 'client/Script/data/GameConfig';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { say } from './say';

/** The chosen game server. */
export function getCurServerId(): number {
  return ServerMgr.ins.getServerID();
}

/** Where a line leads; empty when it has no server. */
export function getLineUrl({ isDEBUG, url, secret }: LoginLine): string {
  if (isDEBUG) return ServerMgr.ins.getServerInfo()?.url ?? '';
  return secret ? decipher(url, secret, 256) : url;
}

/** Connects to a line of the login-server table from now on. False when there is none, or no server behind it. */
export function setNetUrl(key: string | number): boolean {
  const line = CommonRes.loginUrl[key];
  if (!line) return false;
  const url = getLineUrl(line);
  if (!url) {
    say('loginUI_closed');
    return false;
  }
  WskMgr.ins.serverURL = url;
  WskMgr.ins.serverURLName = line.name;
  LocalManager.write(GameConfig.serverUrlKey, key);
  return true;
}

/** Connects to an address from now on. False when nothing changes. */
export function setNewNetUrl(url: string): boolean {
  if (!url || url === WskMgr.ins.serverURL) return false;
  WskMgr.ins.serverURL = url;
  return true;
}

/** Opens a page of the web outside the game; no other kind of address. */
export function openUrl(url: string): void {
  const page = globalThis.location?.href;
  const isWeb = url && URL.canParse(url, page) && ['http:', 'https:'].includes(new URL(url, page).protocol);
  if (isWeb) device.openUrl(url);
  else console.warn('Only web addresses are opened');
}

export function openNewUrl(url: string): void {
  openUrl(url);
}
