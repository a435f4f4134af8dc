import { getCurServerId } from 'client/Script/game/util/addresses';
import { getChannel, getGamePlatform } from 'client/Script/game/util/platform';
import type { Fields } from './protobufBundle/Message';

/** The device, as its host application names it. */
export const deviceId = (): string => (globalThis as { GameDevcidID?: string }).GameDevcidID || 'Unknown';

/** Where the socket of a player is opened. It names the player: it belongs in no log. */
export function socketAddress(serverURL: string, openId: string | null, touristId: string | null): string {
  const gameId = String(getGamePlatform());
  const serverId = String(getCurServerId());
  if (openId) return `${serverURL}?${new URLSearchParams({ openId, gameId, serverId })}`;
  if (touristId) return `${serverURL}?${new URLSearchParams({ gameId, touristId, serverId })}`;
  return serverURL;
}

type LoginFields = Fields<'engin.LoginReq'>;

const common = (continueGame: boolean): LoginFields => ({
  jwt: '',
  deviceId: deviceId(),
  gameId: getGamePlatform(),
  icon: 1,
  sex: 1,
  continueGame,
  channel: getChannel(),
  serverId: getCurServerId(),
});

export const accountLogin = (
  openId: string | null,
  faceBookOpenId: string | null,
  continueGame: boolean,
): LoginFields => ({ ...common(continueGame), openId, touristId: '', faceBookOpenId, version: '1.0.0' });

export const touristLogin = (touristId: string | null, continueGame: boolean): LoginFields => ({
  ...common(continueGame),
  openId: '',
  touristId: touristId || '',
  version: '1.0.0-guest',
});
