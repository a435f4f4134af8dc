import type { Node } from 'engine';
import { levelRow } from 'client/Script/data/LevelConfigExcel';
import { GameMgr } from 'client/Script/game/manager/GameMgr';

/** So far above and below the middle, things on the ground come and go. */
export const reach = 2400;

/** At which the ground of the present level scrolls. */
export function levelSpeed(): number {
  const { ins } = GameMgr;
  return levelRow(ins.getGameLevel(), ins.gameFightMode)?.bgSpeed || 100;
}

/** Shows what has come near the screen; what has passed it goes for good. */
export function showPassing(thing: Node, highest: number): void {
  if (thing.y < -reach) thing.destroy();
  else thing.active = thing.y <= highest;
}
