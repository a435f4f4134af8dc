import { LocalManager } from 'client/Tool/LocalManager';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { GameConfig } from 'client/Script/data/GameConfig';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { passedLevel, playerRecord } from 'client/Script/game/manager/record';
import { launcher } from './launcher';

/** "You have already cleared this level": an earlier request did arrive. */
const passedBefore = 1101;
/** "Something went wrong" and "Server Busy": the win has yet to be counted. */
const temporary = [-1000, 14];

const playerId = () => playerRecord().playerInfo.id;

/**
 * Tells the game server about a level that was won, until it answers: a win counts even if the connection, or the
 * whole game, ends with it.
 */
class PassRequest {
  private isWatching = false;

  send(level: number, planeId: number): void {
    LocalManager.write(GameConfig.passKey, [playerId(), level, planeId].join(';'));
    void WskMgr.ins.sendMainLevelPass(level, planeId);
  }

  /** Takes note of the server's answer. True if the server only says that the level was passed before. */
  answered(errorCode?: number | null): boolean {
    if (!errorCode || !temporary.includes(errorCode)) LocalManager.removeItem(GameConfig.passKey);
    return errorCode === passedBefore;
  }

  /** From now on, sends an unanswered win again whenever its winner comes into the game. */
  watch(): void {
    if (this.isWatching) return;
    this.isWatching = true;
    GameEvent.on(GameEvent.EVENT_INTOGAME, (reply: unknown) => reply && this.repeat());
  }

  repeat(): void {
    const [player, level, planeId] = LocalManager.read(GameConfig.passKey, '').split(';').map(Number);
    if (!level || player !== playerId()) return;
    if (passedLevel() >= level) return void this.answered();
    // What was learnt in the battle may have been lost with the line, too.
    DataMgr.ins.setGuideOver(true);
    // Its rewards show over the hall: the start calls again once that is there.
    if (!launcher().LoadingScenes) void WskMgr.ins.sendMainLevelPass(level, planeId);
  }
}

export const passRequest = new PassRequest();
