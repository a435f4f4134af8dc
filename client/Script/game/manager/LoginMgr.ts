import { device } from 'client/Tool/device';
import { callHost } from 'client/Tool/hostBridge';
import { LocalManager } from 'client/Tool/LocalManager';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { GameConfig } from 'client/Script/data/GameConfig';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { DataMgr } from './DataMgr';
import { ServerMgr } from './ServerMgr';
import { UIMgr } from './UIMgr';

/** Stands for a guest whom the server has yet to name. */
const newGuest = '-1';
const playRecord = 'game_play_click';

/** The ways into the game, and out of it. */
export class LoginMgr {
  /** Opens the login screen. It doesn't wait for the login. */
  static async openLoginUI(opened?: () => void): Promise<void> {
    UIMgr.createResourceUI('LoginUI');
    opened?.();
  }

  /** The account that the device remembers. */
  static get account(): string | null {
    const signedIn = device.system === 'ios' ? DataMgr.ins.useInfo?.id : null;
    return signedIn || DataMgr.ins.getOpenIDAccount();
  }

  static login(): void {
    if (device.system === 'android') this.checkRecord(playRecord);
    const { account } = this;
    if (!account) {
      console.warn('The device remembers no account');
      return;
    }
    WskMgr.ins.firstGame = true;
    void WskMgr.ins.login(account);
    liveScreen('LoginUI')?.hideUI();
  }

  static touristLogin(): void {
    this.checkRecord(playRecord);
    void WskMgr.ins.touristLogin(DataMgr.ins.getTouristAccount() || newGuest);
  }

  /** Notes a step of the start. */
  static checkRecord(name: string): void {
    console.log('Start:', name);
    if (device.system === 'android') callHost('checkRecord', name);
  }

  /** Forgets what belongs to the player who leaves. The game is to be restarted after it. */
  static loginOut(): void {
    if (device.system === 'ios') LocalManager.removeItem(GameConfig.iosLoginKey);
    callHost('logOut', device.system === 'ios' ? 'loginOut' : 'logOutCallBackOK');
    DataMgr.ins.clearServerData();
    ServerMgr.ins.cleanServerListPageMap();
    ServerMgr.ins.isGetUrl = false;
  }

  /** Address of the server line that a developer has chosen. */
  static getStoredUrlKey(): string | null {
    return LocalManager.read(GameConfig.lineUrlKey);
  }
}
