import type { Component, Node } from 'engine';
import { battle } from './Battle';
import { battleScreen } from './battleScreen';

/** So far above and below the middle, things on the ground come and go. */
export const reach = 2400;

/** At which the ground of the present level scrolls. */
export const levelSpeed = (): number => battle.row?.bgSpeed || 100;

/** Something that scrolls. */
type Scroller = Component & { setSpeed(speed: number): void };

/** Lets the ground of the battle scroll by, in units a second. */
export function setGroundSpeed(speed = 100): void {
  const ground = battleScreen()?.gameBG;
  if (Number.isNaN(speed) || !ground) return;
  for (const kind of ['bgMove', 'bgMoveDown']) {
    ground.getComponentInChildren<Scroller>(kind)?.setSpeed(speed);
  }
}

/** Shows what has come near the screen; what has passed it goes for good. */
export function showPassing(thing: Node, highest: number): void {
  if (thing.y < -reach) thing.destroy();
  else thing.active = thing.y <= highest;
}
