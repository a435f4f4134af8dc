import { componentClass } from 'engine';
import type { GameLanch } from 'client/Script/GameLanch';

/** Managers find the launcher by name, because the launcher imports the managers. */
export const launcher = (): GameLanch => (componentClass('GameLanch') as unknown as typeof GameLanch).ins;
