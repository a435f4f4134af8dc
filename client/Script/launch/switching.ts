import { director } from 'engine';
import { starGuide } from 'client/GuideEngine/starGuide';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import type { GameLanch } from 'client/Script/GameLanch';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { ResMgr } from 'client/Script/game/manager/ResMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import {
  backToHallEnum,
  ClickRecordEnum,
  FightModeEnum,
  GamesUIFloorEnum,
  GamesUINameEnum,
} from 'client/Script/game/type/Enum';
import type { GameUI } from 'client/Script/game/ui/GameUI';
import type { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { passRequest } from './passRequest';

// The ways between hall and battle. `GameLanch` holds the screens and calls these.

const { UIFLOOR_ZERO, UIFLOOR_ONE, UIFLOOR_TOP } = GamesUIFloorEnum;
const { UI_MAIN, UI_DEFEAT, UI_LOADING, UI_GAME } = GamesUINameEnum;

/** The server is told that the level began so many seconds ago. */
const head = 100;
/** The battle stays in view until its result shows, at most for so many seconds. */
const resultDelay = 1;

// --- to the hall ---

export function openHall(launch: GameLanch, result: backToHallEnum): void {
  const isNewWin = result === backToHallEnum.win && isNewLevel();
  const isLost = result === backToHallEnum.lose;
  if (isNewWin || isLost) director.output?.hold(resultDelay);
  if (leaveBattle(launch)) releaseLast();
  GameMgr.ins.replay = null;
  launch.MainUI ??= UIMgr.MainUI(UI_MAIN, null, null, null, null, UIFLOOR_ONE);
  WskMgr.ins.showTrouble();
  if (isNewWin) passRequest.send(GameMgr.ins.level, AlgoMath.getDrivePlaneId());
  if (isLost) UIMgr.SubSubUI(UI_DEFEAT);
}

/** Only the first win of the newest level counts. */
function isNewLevel(): boolean {
  const { gameFightMode, fightLevel, gameInfo } = GameMgr.ins;
  return gameFightMode === FightModeEnum.MAIN && fightLevel === (gameInfo.mainLevelInfo?.level ?? 0) + 1;
}

// --- into a battle ---

export function startFight(launch: GameLanch, level: number): void {
  if (GameMgr.ins.gameFightMode === FightModeEnum.MAIN) {
    void WskMgr.ins.sendMainLevelStart(GameMgr.ins.level, launch.getServerTime() - head);
  }
  closeHall(launch);
  GameMgr.ins.initSkill();
  load(launch, level, () => {
    play(launch, UIMgr.SubUI<GameUI>(UI_GAME, null, null, null, null, UIFLOOR_ZERO));
  });
}

function leadBeginner(screen: GameUI): void {
  if (DataMgr.ins.checkGuideOver()) return;
  void WskMgr.ins.sendPlayerClickRecord(ClickRecordEnum.game_guide_arrival, 'reached the first battle');
  screen.startBattleGuide();
}

/** The same level once more: what it has loaded stays. */
export function againGame(launch: GameLanch, level: number): void {
  closeHall(launch);
  load(launch, level, () => play(launch, UIMgr.createUI<GameUI>(UI_GAME)));
}

export function nextGame(launch: GameLanch): void {
  closeHall(launch);
  releaseLast();
  const level = GameMgr.ins.getGameLevel();
  if (!DataMgr.ins.getLevelLoadingInfo(level, GameMgr.ins.gameFightMode)) return launch.openHall();
  load(launch, level, () => play(launch, UIMgr.createUI<GameUI>(UI_GAME)));
}

/** Loads what a level needs, behind the loading screen. After a restart nothing follows. */
function load(launch: GameLanch, level: number, loaded: () => void): void {
  const { startUp } = launch;
  const end = () => launch.startUp === startUp && loaded();
  WskMgr.ins.hideWatingPanel();
  launch.LoadingUI = UIMgr.createUI<TemplateUI>(UI_LOADING, null, null, level, end, UIFLOOR_TOP);
}

/** The battle begins a frame after its screen has opened. */
function play(launch: GameLanch, screen: GameUI | null): void {
  launch.GameUI = screen;
  launch.scheduleOnce(() => {
    if (!screen?.valid) return;
    GameMgr.ins.playGame(screen.enemy, screen.blood, screen.enemyLand);
    leadBeginner(screen);
  });
}

// --- leaving ---

/**
 * Whatever is open goes: the hall, what has opened over it, and a battle before. It stays in view until the doors of the
 * loading screen have closed over it.
 */
function closeHall(launch: GameLanch): void {
  director.output?.hold();
  leaveBattle(launch);
  launch.MainUI?.closeUI();
  launch.MainUI = null;
  for (const screen of Object.values(UIMgr.ins.openingUI)) {
    if (screen.ui_closeing) continue;
    // A closing clip would play over its own picture.
    screen.node.active = false;
    screen.closeUI();
  }
}

/** Takes the battle's screen down, and the guide that led through it; false if there is none. */
export function leaveBattle(launch: GameLanch): boolean {
  const screen = launch.GameUI;
  launch.GameUI = null;
  if (!screen) return false;
  launch.getComponent(starGuide)?.removeGuide();
  screen.node.destroy();
  UIMgr.ins.removeOpeningUI(UI_GAME);
  PoolMgr.clearGamePool();
  return true;
}

/** Lets go what the last battle has loaded. */
export function releaseLast(): void {
  if (GameMgr.lastRPK) void ResMgr.ins.releaseResPackage(GameMgr.lastRPK);
  GameMgr.lastRPK = null;
}
