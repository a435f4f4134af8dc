import type { SignRewardRow, SignTypeRow } from './economy/rows';
import type { Table } from './Table';

const signType: Table<SignTypeRow> = {
  1: { name: 'signUI_totalDay', refreshRule: 3, countType: 2 },
  2: { name: 'signUI_title', refreshRule: 4, countType: 1 },
};

const signReward: Table<SignRewardRow> = {
  1001: { typeId: 1, signDay: 2, awardsId: 11 },
  1002: { typeId: 1, signDay: 7, awardsId: 12 },
  1003: { typeId: 1, signDay: 14, awardsId: 13 },
  1004: { typeId: 1, signDay: 23, awardsId: 14 },
  2001: { typeId: 2, signDay: 1, awardsId: 21 },
  2002: { typeId: 2, signDay: 2, awardsId: 22 },
  2003: { typeId: 2, signDay: 3, awardsId: 23 },
  2004: { typeId: 2, signDay: 4, awardsId: 24 },
  2005: { typeId: 2, signDay: 5, awardsId: 25 },
  2006: { typeId: 2, signDay: 6, awardsId: 26 },
  2007: { typeId: 2, signDay: 7, awardsId: 27 },
};

export default { signType, signReward };
