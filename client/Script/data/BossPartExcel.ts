/*
 * Passes the boss parts through `tables` and exports the result.
 */
import { bossParts } from './battle/bossParts';
import { tables } from './Table';

export default tables({ bossPart: bossParts });
