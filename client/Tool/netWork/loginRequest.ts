/*
 * Builds what a connection needs to name its player: the socket's address from the fields of
 * WskMgr, and the login message for an account or a tourist, both on the same common fields.
 */
import { getChannel, getGamePlatform } from 'client/Script/game/util/platform';
import type { Fields } from './protobufBundle/Message';
import type { WskMgr } from './WskMgr';

/** The device, as its host application names it. */
export const deviceId = (): string => (globalThis as { GameDevcidID?: string }).GameDevcidID || 'Unknown';

/** Where the socket of a player is opened. It names the player: it belongs in no log. */
export function socketAddress({ serverURL, serverID, useID, touristID }: WskMgr): string {
  const gameId = String(getGamePlatform());
  const serverId = String(serverID);
  // An account goes before a tourist when both ids are set. URLSearchParams escapes the values, so
  // an id may hold characters such as & or =. With neither id the bare address is returned, even
  // without gameId and serverId.
  if (useID) return `${serverURL}?${new URLSearchParams({ openId: useID, gameId, serverId })}`;
  if (touristID) return `${serverURL}?${new URLSearchParams({ gameId, touristId: touristID, serverId })}`;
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
