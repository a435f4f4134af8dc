import { GamePlatform, setting } from './GameConfig';

export enum ServerStatus {
  Hide = 0,
  Normal = 1,
  Maintenance = 2,
  Closed = 3,
}

/** How full a game server is. Nothing reads it: the list shows the number itself. */
export enum ServerQueueStatus {
  Smooth = 1,
  Busy = 2,
  Congested = 3,
}

/** Addresses of the services around the game server. An empty one means that there is none. */
export interface Endpoints {
  name: string;
  ServerListUrl: string;
  historyUrl: string;
  /** "/register" and "/login" follow. */
  registerUrl: string;
  hotUpdateUrl: string;
  noticeUrl: string;
}

/** All services of one host. */
export const endpointsAt = (host: string, name: string): Endpoints => ({
  name,
  ServerListUrl: `${host}/api/getServerList`,
  historyUrl: `${host}/api/getHistoryServer`,
  registerUrl: host,
  hotUpdateUrl: `${host}/update`,
  noticeUrl: `${host}/system/notice/list`,
});

/** The host that the page comes from serves them, unless the build names another one. */
const host = setting('SERVER', globalThis.location?.origin ?? 'http://localhost:4180');

export class ServerConfig {
  /** Whether the server selection shows its list. */
  static readonly serverListEnabled = true;

  /** By `GamePlatform`. */
  static readonly endpoints: Record<number, Endpoints> = {
    [GamePlatform.ANDROID_GOOGLE]: endpointsAt(host, 'Google'),
    [GamePlatform.APPLE]: endpointsAt(host, 'Apple'),
    [GamePlatform.ANDROID_ATEST]: { ...endpointsAt(host, 'Test'), registerUrl: '' },
    [GamePlatform.ANDROID_H5PAY]: endpointsAt(host, 'H5PAY'),
    [GamePlatform.WEB_H5]: { ...endpointsAt(host, 'Web'), hotUpdateUrl: '' },
  };
}
