import { FightModeEnum } from 'client/Script/game/type/Enum';
import { endlessConfig, levelConfig } from './battle/levelConfig';
import type { EndlessConfigRow } from './battle/rows';
import { tables } from './Table';

const config = tables({ levelConfig, levelEndless: endlessConfig });

export default config;

/** The row of a main level, or of an endless one. */
export const levelRow = (level: number | string, mode: FightModeEnum): EndlessConfigRow | undefined =>
  (mode === FightModeEnum.MAIN ? config.levelConfig : config.levelEndless)[level];
