import type { AdRow } from './economy/rows';
import type { Table } from './Table';

/** Rewarded-video slots; the identifiers are those of the build's own account with the ad network. */
const ad: Table<AdRow> = {
  1: { google: 'corvane/reward', ios: 1 },
  2: { google: 'corvane/test', ios: 1 },
  3: { google: 'corvane/reward', ios: 1 },
  4: { google: 'corvane/reward', ios: 1 },
};

export default { ad };
