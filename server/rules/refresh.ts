import CommonExcel from 'client/Script/data/CommonExcel';
import { getEndOfDayTimestamp, getEndOfMonthTimestamp } from 'client/Tool/define/times';
import type { PlayerState } from '../players/PlayerState';
import { refreshGoods } from './goods';
import { countDeed, Deed, resetDailyMissions } from './missions';

const daysOfRun = 7;

const day = 24 * 60 * 60;

/** A clock that was far ahead for a while would keep the next day away until then. One that steps back over midnight repeats no day. */
function comeBack(state: PlayerState, now: number): void {
  if (state.refreshTime > now + day) state.refreshTime = now;
  state.idle.since = Math.min(state.idle.since, now);
}

/** Starts a new day, week or month of a player; gives the goods that can be bought anew. */
export function refresh(state: PlayerState, now: number): number[] {
  comeBack(state, now);
  if (getEndOfDayTimestamp(state.refreshTime) >= now) return [];
  const goods = refreshGoods(state, now);

  resetDailyMissions(state);
  countDeed(state, Deed.login);
  state.items[CommonExcel.common.missionDailyActiveItem] = 0;
  state.dailyChests = [];
  state.idle.quickClaims = 0;
  state.likes.today = {};

  const { signIn } = state;
  if (signIn.receiveState) {
    signIn.receiveState = 0;
    signIn.consecutiveDays = (signIn.consecutiveDays % daysOfRun) + 1;
  }
  if (getEndOfMonthTimestamp(state.refreshTime) < now)
    Object.assign(signIn, { totalDays: 0, receiveDays: [] });

  state.refreshTime = now;
  return goods;
}
