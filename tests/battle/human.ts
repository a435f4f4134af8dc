import { Chance } from 'engine';
import type { Pilot } from './dodger';

/** Thoughts that lie between what is seen and what the finger does: together a fifth of a second. */
const late = 3;
/** How wide the spot is that the finger hits when it means a point. */
const spot = 80;

/** Flies as the pilot does, with human hands: too late, and not quite where it wants to. */
export function human(pilot: Pilot, seed: number): Pilot {
  const chance = new Chance(seed);
  const slip = () => spot * (chance.next() - 0.5);
  const goals: ReturnType<Pilot>[] = [];
  return (screen) => {
    goals.push(pilot(screen));
    const { x, y } = goals.length > late ? goals.shift()! : goals[0]!;
    return { x: x + slip(), y: y + slip() };
  };
}
