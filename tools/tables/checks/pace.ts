import { fireAt } from 'client/Script/data/battle/levels/pace';
import { Chance } from 'engine';
import { Pilot } from '../pilot';

const players = 7;
const levels = [5, 10, 15, 20, 25, 30, 40, 50, 60, 70, 80, 90, 100];
/** How far the weapons that levels are timed for may be from those that players have. */
const tolerance = 1.7;

function damageAt(level: number, seed: number): number {
  const pilot = new Pilot(new Chance(seed));
  while (pilot.level < level - 1 && pilot.liveADay(level - 1));
  return pilot.gear.damage();
}

/** Levels send their planes as fast as weapons can take them: both have to grow together. */
export function pace(): string[] {
  return levels.flatMap((level) => {
    const damages = Array.from({ length: players }, (_, i) => damageAt(level, i + 1)).sort((a, b) => a - b);
    const usual = damages[players >> 1]!;
    const share = fireAt(level) / usual;
    if (share < tolerance && share > 1 / tolerance) return [];
    return `level ${level} is timed for a damage of ${Math.round(fireAt(level))} a second, players do ${Math.round(usual)}`;
  });
}
