import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { GameModeEnum } from 'client/Script/game/type/Enum';
import { TemplateUI } from '../TemplateUI';

/** A screen that logs the player in. It waits for the answer, and closes once the player is in. */
export abstract class LoginScreen extends TemplateUI {
  /** Which one has asked last: it hears of the answer even if it has been closed since. */
  private static asking: LoginScreen | null = null;

  /** To be called with each try. */
  protected awaitLogin(): void {
    const { asking } = LoginScreen;
    if (asking) GameEvent.off(GameEvent.EVENT_LOGIN, asking.onLogin, asking);
    GameEvent.once(GameEvent.EVENT_LOGIN, this.onLogin, this);
    LoginScreen.asking = this;
    // The login follows by itself once a lost connection is back.
    if (WskMgr.ins.isLost) WskMgr.ins.showWatingPanel();
  }

  /** Without a server. */
  touchOut(): void {
    GameMgr.ins.gameMode = GameModeEnum.OFFLINE;
    GameEvent.emit('LoginOK');
    this.closeUI();
  }

  showUI(): void {
    this.at('all').active = true;
  }

  hideUI(): void {
    this.at('all').active = false;
  }

  /** The player can try again. */
  protected onRefused(): void {
    this.showUI();
  }

  protected onEntered(): void {
    this.closeUI();
  }

  private onLogin(reply: unknown): void {
    if (!reply) return this.onRefused();
    GameMgr.ins.gameMode = GameModeEnum.ONLINE;
    this.onEntered();
  }
}
