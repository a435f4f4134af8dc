/*
 * Offers campaign and endless levels as two tables, kept apart by name.
 */
import { campaign } from './battle/levels/campaign';
import { endless } from './battle/levels/endless';
import { tables } from './Table';

export default tables({ level: campaign, levelEndless: endless });
