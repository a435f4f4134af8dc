import { Component, director, type Node, register } from 'engine';
import { cCollider } from 'client/Tool/collision/Collider';
import { backToHallEnum } from './game/type/Enum';
import { BuffMgr } from './game/manager/BuffMgr';
import { DataMgr } from './game/manager/DataMgr';
import { GameMgr } from './game/manager/GameMgr';
import { SkillMgr } from './game/manager/SkillMgr';
import type { GameUI } from './game/ui/GameUI';
import type { TemplateUI } from './game/ui/TemplateUI';
import type { LoadingScene } from './LoadingScene';
import { watchApplication } from './launch/application';
import * as day from './launch/day';
import * as guide from './launch/guide';
import * as hotUpdate from './launch/hotUpdate';
import { passRequest } from './launch/passRequest';
import { restart } from './launch/restart';
import { StartUp } from './launch/StartUp';
import * as switching from './launch/switching';
import { makeTouchLayer } from './launch/touchLayer';

/** Carries the game: starts it, keeps the server's time, and moves the player between hall and battle. */
export class GameLanch extends Component {
  static ins: GameLanch;

  isPlayLogo = false;
  /** Native builds look for a newer version at the start, by this manifest. */
  isHotUpdate = false;
  manifest = '';

  /** The logo has been shown. */
  isLogoEnd = false;
  /** The loading scene has started. */
  isloadingNodeinit = false;
  /** The login of this start-up is done. */
  islogin = false;

  /** Seconds since 1970 as the game server counts them; 0 while unknown. */
  ServerTime = 0;
  /** End of the server's day; 0 once its change is seen to. */
  refashTime = 0;
  /** When the player last turned away, in milliseconds. */
  gameHideTime = 0;
  /** The timer of the server's clock. */
  clock: number | null = null;

  upTouch: Node | null = null;
  LoadingScenes: LoadingScene | null = null;
  MainUI: TemplateUI | null = null;
  GameUI: GameUI | null = null;
  LoadingUI: TemplateUI | null = null;

  /** The start-up that is under way, or the last one. */
  startUp: StartUp | null = null;

  override onLoad(): void {
    if (GameLanch.ins?.valid) {
      this.destroy();
      return;
    }
    GameLanch.ins = this;
    DataMgr.ins.initData();
    watchApplication(this);
    day.watchDay(this);
    passRequest.watch();
  }

  override onDestroy(): void {
    for (const event of ['hide', 'show']) director.events.off(event, undefined, this);
    if (this.clock !== null) director.clock.cancel(this.clock);
  }

  override start(): void {
    this.startServerClock();
    void this.initGame();
  }

  /** Steps the battle. */
  override update(dt: number): void {
    if (!GameMgr.ins.runing) return;
    cCollider.inst.update(dt);
    BuffMgr.ins.updateBuff(dt);
    SkillMgr.ins.updateSkill(dt);
  }

  /** Starts the game, up to the hall or the first battle. One that is still under way ends. */
  async initGame(): Promise<void> {
    if (!this.upTouch?.valid) this.upTouch = makeTouchLayer(this.node);
    this.startUp = new StartUp(this);
    await this.startUp.run();
  }

  restartGame(closeSocket = true): void {
    this.startUp = null;
    restart(this, closeSocket);
  }

  loadingOKCB(): void {
    this.isLogoEnd = true;
  }

  // --- the server's time ---

  startServerClock = (): void => day.startServerClock(this);
  checkRefashTime = (): void => day.checkRefashTime(this);
  setServerTime(seconds: number): void {
    day.setServerTime(this, seconds);
  }
  getServerTime(): number {
    return this.ServerTime;
  }

  // --- newer versions, in a native host ---

  hotUpdate = (): Promise<void> => hotUpdate.hotUpdate(this);
  checkHotUpdate = (): Promise<void> => hotUpdate.checkHotUpdate(this);
  noNeedUpdate = (): void => hotUpdate.noNeedUpdate(this);

  startGuide(taskName?: string): void {
    guide.startGuide(this, taskName);
  }

  // --- hall and battle ---

  openHall(result = backToHallEnum.none): void {
    switching.openHall(this, result);
  }
  startFight(level: number): void {
    switching.startFight(this, level);
  }
  againGame(level: number): void {
    switching.againGame(this, level);
  }
  nextGame(): void {
    switching.nextGame(this);
  }
}

register('GameLanch', GameLanch);
