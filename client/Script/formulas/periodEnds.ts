import {
  getEndOfDayTimestamp,
  getEndOfMonthTimestamp,
  getEndOfWeekTimestamp,
} from 'client/Tool/define/times';

/** When the period of a refresh rule ends; nothing for goods that never refresh. */
export const periodEnds: Record<number, ((seconds: number) => number) | undefined> = {
  1: getEndOfDayTimestamp,
  2: getEndOfWeekTimestamp,
  3: getEndOfMonthTimestamp,
};
