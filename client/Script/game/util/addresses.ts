import { decipher } from 'client/Tool/Cipher';
import { device } from 'client/Tool/device';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { LocalManager } from 'client/Tool/LocalManager';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import CommonRes, { type LoginLine } from 'client/Script/data/CommonRes';
import { GameConfig, GamePlatform, PayPlatform } from 'client/Script/data/GameConfig';
import { ServerConfig } from 'client/Script/data/ServerConfig';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { showTips } from './toasts';

export function getGamePlatform(): GamePlatform {
  if (!device.isNative) return GamePlatform.ANDROID_H5PAY;
  return device.system === 'ios' ? GamePlatform.APPLE : GamePlatform.ANDROID_GOOGLE;
}

export function getPayPlatform(): PayPlatform {
  const store = device.system === 'ios' ? PayPlatform.APPLE : PayPlatform.ANDROID_GOOGLE;
  const platform = device.isNative ? store : PayPlatform.ANDROID_H5PAY;
  console.log('getPayPlatform', platform);
  return platform;
}

/** What the servers know this edition by. */
export function getChannel(): GamePlatform {
  return getGamePlatform();
}

/** The chosen game server, as `ServerMgr` has stored it; the first one before any choice. */
export function getCurServerId(): number {
  return LocalManager.readInt(GameConfig.serverIdKey, 0) || 1;
}

const endpoints = (channel: GamePlatform = getGamePlatform()) => ServerConfig.endpoints[channel];

export function getServerListUrl(channel?: GamePlatform): string {
  return endpoints(channel).ServerListUrl;
}
export function getMyLoginServerUrl(channel?: GamePlatform): string {
  return endpoints(channel).historyUrl;
}
export function getRegisterServerUrl(channel?: GamePlatform): string {
  return endpoints(channel).registerUrl;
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
    showTips(i18nMgr.t('loginUI_closed'));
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
