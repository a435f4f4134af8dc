import { Component, director, type Node, register } from 'engine';
import { starGuide } from 'client/GuideEngine/starGuide';
import { cCollider } from 'client/Tool/collision/Collider';
import { getEndOfDayTimestamp } from 'client/Tool/define/times';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AlgoMath } from './AlgoMath';
import { GuideTask } from './game/guide/GuideTask';
import { BuffMgr } from './game/manager/BuffMgr';
import { DataMgr } from './game/manager/DataMgr';
import { GameEvent } from './game/manager/GameEvent';
import { GameMgr } from './game/manager/GameMgr';
import { PoolMgr } from './game/manager/PoolMgr';
import { passedLevel } from './game/manager/record';
import { ResMgr } from './game/manager/ResMgr';
import { SkillMgr } from './game/manager/SkillMgr';
import { UIMgr } from './game/manager/UIMgr';
import {
  backToHallEnum,
  ClickRecordEnum,
  FightModeEnum,
  GameEventEnum,
  GameModeEnum,
  GamesUIFloorEnum,
  GamesUINameEnum,
} from './game/type/Enum';
import type { GameUI } from './game/ui/GameUI';
import type { TemplateUI } from './game/ui/TemplateUI';
import { battle } from './game/war/Battle';
import type { LoadingScene } from './LoadingScene';
import { watchApplication } from './launch/application';
import * as hotUpdate from './launch/hotUpdate';
import { loadRest } from './launch/loadAhead';
import { passRequest } from './launch/passRequest';
import { StartUp } from './launch/StartUp';
import { makeTouchLayer } from './launch/touchLayer';

const { UIFLOOR_ZERO, UIFLOOR_ONE, UIFLOOR_TOP } = GamesUIFloorEnum;
const { UI_MAIN, UI_DEFEAT, UI_LOADING, UI_GAME } = GamesUINameEnum;

const camera = 'Main Camera';
/** Seconds until a request for the new day's data is repeated. */
const askAgain = 30;
/** The server is told that the level began so many seconds ago. */
const headStart = 100;
/** The battle stays in view until its result shows, at most for so many seconds. */
const resultDelay = 1;
/** Seconds until the loading screen's doors have opened. */
const doorTime = 1;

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
  /** When the player turned away, in milliseconds; 0 while the game is looked at. */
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
    this.watchDay();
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
    if (!battle.runing) return;
    cCollider.inst.update(dt);
    BuffMgr.ins.updateBuff(dt);
    SkillMgr.ins.updateSkill(dt);
  }

  // --- the start ---

  /** Starts the game, up to the hall or the first battle. A start-up that is still under way ends. */
  async initGame(): Promise<void> {
    if (!this.upTouch?.valid) this.upTouch = makeTouchLayer(this.node);
    this.startUp = new StartUp(this);
    await this.startUp.run();
  }

  /** Takes everything down, whatever is going on, and starts the game anew in the next frame. */
  restartGame(closeSocket = true): void {
    this.startUp = null;
    director.resume();
    if (this.GameUI) GameMgr.ins.outGame();
    if (this.leaveBattle()) this.releaseLast();
    GameMgr.ins.gameFightMode = FightModeEnum.MAIN;
    GameMgr.ins.gameMode = GameModeEnum.NONE;
    this.clearScreens();
    // They point at what this player has yet to see.
    GameEvent.emit(GameEventEnum.fingerClose);
    this.islogin = this.isloadingNodeinit = this.isLogoEnd = false;
    this.ServerTime = 0;
    if (closeSocket) WskMgr.ins.closeWebSocketConnection();
    this.scheduleOnce(() => void this.initGame());
  }

  /** Screens go back to their pools, all else on the canvas is destroyed. */
  private clearScreens(): void {
    for (const child of [...this.node.children]) {
      if (child.name === camera || child === this.upTouch) continue;
      const screen = child.getComponent<TemplateUI>(child.name);
      if (screen?.closeUI) {
        screen.forgetWaiting();
        screen.closeUI();
      } else child.destroy();
    }
    this.MainUI = this.GameUI = this.LoadingUI = this.LoadingScenes = null;
  }

  loadingOKCB(): void {
    this.isLogoEnd = true;
  }

  // Newer versions, in a native host.
  hotUpdate = (): Promise<void> => hotUpdate.hotUpdate(this);
  checkHotUpdate = (): Promise<void> => hotUpdate.checkHotUpdate(this);
  noNeedUpdate = (): void => hotUpdate.noNeedUpdate(this);

  startGuide(taskName = GuideTask.firstTask.name): void {
    if (DataMgr.ins.checkGuideOver()) return;
    const task = GuideTask[taskName];
    if (task) this.getComponent(starGuide)?.runTask(task, task.name);
    else console.warn('not find guideName = ', taskName);
  }

  // --- the server's time: counts on by itself between the times that the server sends ---

  startServerClock(): void {
    this.ServerTime = 0;
    if (this.clock !== null) director.clock.cancel(this.clock);
    this.clock = director.clock.every(1000, () => {
      if (!this.ServerTime) return;
      this.ServerTime++;
      this.checkRefashTime();
    });
  }

  getServerTime(): number {
    return this.ServerTime;
  }

  setServerTime(seconds: number): void {
    this.ServerTime = seconds;
    // The clock stands still while the device sleeps, and may miss the end of the day.
    if (this.isDayOver) void WskMgr.ins.sendIntoGame(true);
    else this.refashTime = getEndOfDayTimestamp(seconds);
  }

  /** Whether the day is over whose data the player has. */
  private get isDayOver(): boolean {
    return this.refashTime > 0 && this.ServerTime > this.refashTime;
  }

  /** A new day brings new missions and goods: the player's data is asked for until it comes. */
  checkRefashTime(): void {
    const late = Math.floor(this.ServerTime - this.refashTime);
    if (this.isDayOver && late % askAgain === 0) void WskMgr.ins.sendIntoGame(true);
  }

  /** Once the player's data has come anew, the change of day is seen to. */
  private watchDay(): void {
    GameEvent.on(GameEvent.EVENT_INTOGAME, (reply: unknown) => {
      if (reply) this.refashTime = 0;
    });
  }

  // --- to the hall ---

  openHall(result = backToHallEnum.none): void {
    const isNewWin = result === backToHallEnum.win && isNewLevel();
    const isLost = result === backToHallEnum.lose;
    if (isNewWin || isLost) director.output?.hold(resultDelay);
    if (this.leaveBattle()) this.releaseLast();
    this.MainUI ??= UIMgr.MainUI(UI_MAIN, { floor: UIFLOOR_ONE });
    WskMgr.ins.showTrouble();
    if (isNewWin) passRequest.send(GameMgr.ins.level, AlgoMath.getDrivePlaneId());
    if (isLost) UIMgr.SubSubUI(UI_DEFEAT);
  }

  // --- into a battle ---

  /** Begins the level that `GameMgr` holds. The loading screen shows the number. */
  startFight(level: number): void {
    if (GameMgr.ins.gameFightMode === FightModeEnum.MAIN) {
      void WskMgr.ins.sendMainLevelStart(Math.min(level, GameMgr.ins.level), this.ServerTime - headStart);
    }
    this.enter(level, UIFLOOR_ZERO);
  }

  /** The same level once more. */
  againGame(level: number): void {
    this.enter(level);
  }

  nextGame(): void {
    this.enter(GameMgr.ins.getGameLevel());
  }

  /** From wherever the player is, through the loading screen. Only code outside this game looks at the floor. */
  private enter(level: number, floor?: GamesUIFloorEnum): void {
    this.closeAll();
    GameMgr.ins.enterBattle(level);
    WskMgr.ins.hideWatingPanel();
    const play = () => this.play(floor);
    this.LoadingUI = UIMgr.createUI(UI_LOADING, { data: level, opener: play, floor: UIFLOOR_TOP });
  }

  /** The battle begins a frame after its screen has opened. */
  private play(floor?: GamesUIFloorEnum): void {
    const screen = UIMgr.createUI(UI_GAME, { floor });
    this.GameUI = screen;
    this.scheduleOnce(() => {
      if (!screen?.valid) return;
      GameMgr.ins.playGame(screen.enemy, screen.blood, screen.enemyLand);
      if (!battle.isLesson) return;
      void WskMgr.ins.sendPlayerClickRecord(ClickRecordEnum.game_guide_arrival, 'reached the first battle');
      screen.startBattleGuide();
      this.scheduleOnce(() => void loadRest(), doorTime);
    });
  }

  // --- leaving ---

  /**
   * Closes the hall, what has opened over it, and a battle before. The last picture of them stays in view until the
   * doors of the loading screen have closed over it.
   */
  private closeAll(): void {
    director.output?.hold();
    this.leaveBattle();
    this.MainUI?.closeUI();
    this.MainUI = null;
    for (const screen of Object.values(UIMgr.ins.openingUI)) {
      if (screen.ui_closeing || screen.mustStay?.()) continue;
      // Its last picture is still in view: a closing clip would play over that.
      screen.node.active = false;
      screen.closeUI();
    }
  }

  /** Takes the battle's screen down, and the guide that led through it. False if there was no battle. */
  private leaveBattle(): boolean {
    GameMgr.ins.leaveBattle();
    const screen = this.GameUI;
    this.GameUI = null;
    if (!screen) return false;
    this.getComponent(starGuide)?.removeGuide();
    screen.node.destroy();
    UIMgr.ins.removeOpeningUI(UI_GAME);
    PoolMgr.clearGamePool();
    return true;
  }

  /** Lets go what the last battle has loaded. */
  private releaseLast(): void {
    if (GameMgr.lastRPK) void ResMgr.ins.releaseResPackage(GameMgr.lastRPK);
    GameMgr.lastRPK = null;
  }
}

/** Only the first win of the newest level counts. */
function isNewLevel(): boolean {
  const { gameFightMode, fightLevel } = GameMgr.ins;
  return gameFightMode === FightModeEnum.MAIN && fightLevel === passedLevel() + 1;
}

register('GameLanch', GameLanch);
