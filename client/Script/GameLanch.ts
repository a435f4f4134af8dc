import { Component, type Node, register } from 'engine';
import { backToHallEnum } from './game/type/Enum';

/** Carries the game: starts it, keeps the server's time, and moves the player between hall and battle. */
export class GameLanch extends Component {
  static ins: GameLanch;

  isHotUpdate = false;
  isPlayLogo = false;
  manifest: string | null = null;

  /** The logo has been shown. */
  isLogoEnd = false;
  /** The loading scene has started. */
  isloadingNodeinit = false;
  /** The login of this start-up is done. */
  islogin = false;

  /** Seconds since 1970 as the game server counts them; 0 while unknown. */
  ServerTime = 0;
  /** End of the server's day. */
  refashTime = 0;
  gameHideTime = 0;

  upTouch: Node | null = null;
  LoadingScenes: Component | null = null;
  MainUI: Component | null = null;
  GameUI: Component | null = null;
  LoadingUI: Component | null = null;

  getServerTime(): number {
    return this.ServerTime;
  }
  setServerTime(seconds: number): void {
    this.ServerTime = seconds;
  }

  async initGame(): Promise<void> {}
  loadingOKCB(): void {}
  startGuide(_taskName?: string): void {}
  restartGame(_closeSocket = true): void {}

  openHall(_result = backToHallEnum.none): void {}
  startFight(_level: number): void {}
  againGame(_level: number): void {}
  nextGame(): void {}

  hotUpdate(): void {}
  async checkHotUpdate(): Promise<void> {}
  noNeedUpdate(): void {}
}

register('GameLanch', GameLanch);
