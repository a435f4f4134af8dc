import { endlessConfig, levelConfig } from './battle/levelConfig';
import { tables } from './Table';

export default tables({ levelConfig, levelEndless: endlessConfig });
