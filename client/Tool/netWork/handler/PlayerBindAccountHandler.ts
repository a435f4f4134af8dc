/*
 * Turns the answer to a binding into a message, a bound account, or both. `takeAccount` keeps the
 * account in the record and through `DataMgr`, then brings the open screens up to date.
 * `IntoGameHandler` calls it too, when a fresh record has an account that the old one lacked.
 */
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { change } from 'client/Script/game/manager/record';
import { ServerMgr } from 'client/Script/game/manager/ServerMgr';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { say } from 'client/Script/game/util/say';
import { Binding } from '../codes';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/**
 * A code without an entry here gets no failure message.
 */
const failures: Record<number, string> = {
  [Binding.bindError]: 'error_-1000_Id',
  [Binding.accountError]: 'register_account_tips',
  [Binding.accountMissError]: 'register_accounted_tips',
  [Binding.passwordError]: 'register_password_tips',
  [Binding.faceBookBindError]: 'register_accounted_tips',
};

export class PlayerBindAccountHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { code, openId, faceBookOpenId } = bundle.player.PlayerBindAccountResp.decode(data);
    if (code in failures) say(failures[code]);
    if (openId) takeAccount(openId, faceBookOpenId);
  }
}

/** The player has an account from now on. */
export function takeAccount(openId: string, faceBookOpenId?: string): void {
  change('playerInfo').playerInfo.openId = openId;
  DataMgr.ins.setOpenIDAccount(openId);
  const register = liveScreen('RegisterUI');
  if (register) {
    register.closeUI();
    say('register_BindOk_tips');
  }
  const settings = liveScreen('SettingUI');
  if (!settings) return;
  // Without a Facebook id, as in the call from `IntoGameHandler`, the settings are only drawn anew
  // and say nothing.
  if (faceBookOpenId) {
    const { loginConfig } = ServerMgr.ins;
    if (loginConfig) loginConfig.faceBookOpenId = faceBookOpenId;
    say('register_BindOk_tips');
  }
  settings.bindFun.initUI();
}
