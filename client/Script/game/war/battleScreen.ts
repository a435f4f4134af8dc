import type { GameUI } from 'client/Script/game/ui/GameUI';
import { liveScreen } from 'client/Script/game/util/liveScreen';

/** The open battle screen. Battle objects find it by name: it imports them. */
export const battleScreen = (): GameUI | null => liveScreen('GameUI');
