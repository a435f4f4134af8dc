import { componentClass } from 'engine';
import type { GameLanch } from 'client/Script/GameLanch';

/** The launcher. Managers find it by name: it imports them. */
export const launcher = (): GameLanch => (componentClass('GameLanch') as unknown as typeof GameLanch).ins;
