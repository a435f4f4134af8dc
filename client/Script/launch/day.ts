import { director } from 'engine';
import { gameDefine } from 'client/Tool/gameDefine';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { GameLanch } from 'client/Script/GameLanch';
import { GameEvent } from 'client/Script/game/manager/GameEvent';

// The server's clock counts on by itself between the times that the server sends.

export function startServerClock(launch: GameLanch): void {
  const { clock } = director;
  launch.ServerTime = 0;
  if (launch.clock !== null) clock.cancel(launch.clock);
  launch.clock = clock.every(1000, () => {
    if (!launch.ServerTime) return;
    launch.ServerTime++;
    launch.checkRefashTime();
  });
}

/** The player's data that has just come is today's: it needn't be asked for again. */
export function watchDay(launch: GameLanch): void {
  GameEvent.on(GameEvent.EVENT_INTOGAME, () => (launch.refashTime = 0));
}

export function setServerTime(launch: GameLanch, seconds: number): void {
  // The clock stands still while the device sleeps, and may miss the end of the day.
  const isNextDay = launch.refashTime !== 0 && seconds > launch.refashTime;
  launch.refashTime = gameDefine.getEndOfDayTimestamp(seconds);
  launch.ServerTime = seconds;
  if (isNextDay) void WskMgr.ins.sendIntoGame(true);
}

/** A new day brings new missions and goods: the player's data is asked for once. */
export function checkRefashTime(launch: GameLanch): void {
  if (!launch.refashTime || gameDefine.isSameDay(launch.ServerTime, launch.refashTime)) return;
  void WskMgr.ins.sendIntoGame(true);
  launch.refashTime = 0;
}
