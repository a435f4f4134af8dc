/*
 * Tears the running game down in a fixed order and schedules a fresh initGame. The battle is ended
 * while launch still holds its screens, then the screens are cleared and the references dropped,
 * and only then are the start's flags reset.
 */
import { director } from 'engine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { GameLanch } from 'client/Script/GameLanch';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { FightModeEnum, GameModeEnum } from 'client/Script/game/type/Enum';
import type { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { leaveBattle, releaseLast } from './switching';

const camera = 'Main Camera';

/** Takes everything down, whatever the game is doing, and starts it anew in the next frame. */
export function restart(launch: GameLanch, closeSocket: boolean): void {
  director.resume();
  endBattle(launch);
  clearScreens(launch);
  // The start waits on these flags: left true, isloadingNodeinit and isLogoEnd would let it run
  // past a loading scene or logo that isn't ready. A ServerTime of 0 halts the server clock until
  // a new time comes.
  Object.assign(launch, { islogin: false, isloadingNodeinit: false, isLogoEnd: false, ServerTime: 0 });
  if (closeSocket) WskMgr.ins.closeWebSocketConnection();
  launch.scheduleOnce(() => void launch.initGame());
}

function endBattle(launch: GameLanch): void {
  if (launch.GameUI) GameMgr.ins.outGame();
  if (leaveBattle(launch)) releaseLast();
  GameMgr.ins.gameFightMode = FightModeEnum.MAIN;
  GameMgr.ins.gameMode = GameModeEnum.NONE;
}

/** Screens go back to their pools, the rest ends. */
function clearScreens(launch: GameLanch): void {
  // Loops over a copy, since closing or destroying a child can change the list.
  for (const child of [...launch.node.children]) {
    if (child.name === camera || child === launch.upTouch) continue;
    // A screen's component is looked up under its node's own name; a node without a match is
    // destroyed.
    const screen = child.getComponent<TemplateUI>(child.name);
    if (screen?.closeUI) {
      screen.forgetWaiting();
      screen.closeUI();
    } else child.destroy();
  }
  launch.MainUI = launch.GameUI = launch.LoadingUI = launch.LoadingScenes = null;
}
