import { director } from 'engine';
import { getEndOfDayTimestamp } from 'client/Tool/define/times';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import type { GameLanch } from 'client/Script/GameLanch';
import { GameEvent } from 'client/Script/game/manager/GameEvent';

/** Seconds until a request for the new day's data is repeated. */
const askAgain = 30;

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

/** The player's data that has just come is today's. Until then the day before holds. */
export function watchDay(launch: GameLanch): void {
  GameEvent.on(GameEvent.EVENT_INTOGAME, (reply: unknown) => {
    if (reply) launch.refashTime = 0;
  });
}

export function setServerTime(launch: GameLanch, seconds: number): void {
  launch.ServerTime = seconds;
  // The clock stands still while the device sleeps, and may miss the end of the day.
  if (isOver(launch)) void WskMgr.ins.sendIntoGame(true);
  else launch.refashTime = getEndOfDayTimestamp(seconds);
}

/** A new day brings new missions and goods: the player's data is asked for until it comes. */
export function checkRefashTime(launch: GameLanch): void {
  const late = Math.floor(launch.ServerTime - launch.refashTime);
  if (isOver(launch) && late % askAgain === 0) void WskMgr.ins.sendIntoGame(true);
}

/** Whether the day is over whose data the player has. */
const isOver = ({ refashTime, ServerTime }: GameLanch): boolean => refashTime > 0 && ServerTime > refashTime;
