/*
 * Passes the award data through `tables` and exports the result.
 */
import { awards } from './economy/awards';
import { tables } from './Table';

export default tables({ awards });
