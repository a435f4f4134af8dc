/*
 * Holds the two sign-in tracks and their rewards. `Track` ties them together: its values are the
 * keys of `signType` and the `typeId` of each reward, so a changed value must be carried into the
 * reward ids as well.
 */
import type { SignRewardRow, SignTypeRow } from './economy/rows';
import type { Table } from './Table';

/** Rewards for all days of a month on which one signs in, and for the days of a run of seven. */
export enum Track {
  total = 1,
  sevenDays = 2,
}

const signType: Table<SignTypeRow> = {
  [Track.total]: { name: 'signUI_totalDay', refreshRule: 3, countType: 2 },
  [Track.sevenDays]: { name: 'signUI_title', refreshRule: 4, countType: 1 },
};

/**
 * The thousands of a key are the track and the rest is the step, not the day: 1003 is the third
 * step of `total`, due on day 14, with award 13. In the run of seven, step and day agree.
 */
const signReward: Table<SignRewardRow> = {
  1001: { typeId: Track.total, signDay: 2, awardsId: 11 },
  1002: { typeId: Track.total, signDay: 7, awardsId: 12 },
  1003: { typeId: Track.total, signDay: 14, awardsId: 13 },
  1004: { typeId: Track.total, signDay: 23, awardsId: 14 },
  2001: { typeId: Track.sevenDays, signDay: 1, awardsId: 21 },
  2002: { typeId: Track.sevenDays, signDay: 2, awardsId: 22 },
  2003: { typeId: Track.sevenDays, signDay: 3, awardsId: 23 },
  2004: { typeId: Track.sevenDays, signDay: 4, awardsId: 24 },
  2005: { typeId: Track.sevenDays, signDay: 5, awardsId: 25 },
  2006: { typeId: Track.sevenDays, signDay: 6, awardsId: 26 },
  2007: { typeId: Track.sevenDays, signDay: 7, awardsId: 27 },
};

export default { signType, signReward };
