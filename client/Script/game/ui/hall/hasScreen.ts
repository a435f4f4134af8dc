import { ResMgr } from 'client/Script/game/manager/ResMgr';
import type { GamesUINameEnum } from 'client/Script/game/type/Enum';

/** Whether the game has the screen yet. Without it, nothing should lead there. */
export const hasScreen = (name: GamesUINameEnum): boolean => ResMgr.getUIPrefab(name) !== null;
