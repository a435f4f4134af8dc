/*
 * Ends the session when the server says so: the connection is closed, the reason shown, and the
 * game restarted through the callback given to the message.
 */
import { GameLanch } from 'client/Script/GameLanch';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { i18nMgr } from '../../i18n/i18nMgr';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { WskMgr } from '../WskMgr';

const reasons = ['KickOut_type0', 'KickOut_type1', 'KickOut_type2'];

/** The server sends the player away. */
export class BroadcastHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { type } = bundle.engin.KickOutResp.decode(data);
    // Comes first: it sets the status to `CLOSED`, without which the socket's end would start a
    // reconnect.
    WskMgr.ins.closeWebSocketConnection();
    const message = { msg: i18nMgr.t(reasons[type]), isTouchBgClose: true };
    UIMgr.showTipsUI(message, null, () => GameLanch.ins.restartGame(false));
  }

  failed(): void {}
}
