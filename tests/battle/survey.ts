import type { Node } from 'engine';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import { backToHallEnum } from 'client/Script/game/type/Enum';
import { dodger } from './dodger';
import { Fight } from './Fight';
import { human } from './human';
import { playerAt } from './newPlayer';

const enemyShot = collisionGroups.indexOf('e_bullet');
const frame = 1 / 60;
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

const isSeen = ({ worldPosition: { x, y } }: Node) => Math.abs(x) < 480 && Math.abs(y) < 850;

/** How full the sky of a level is, with the gear that a player has by then. */
export interface Sky {
  won: boolean;
  seconds: number;
  /** Enemies in sight and enemy shots, on average. */
  planes: number;
  shots: number;
  /** Seconds for which an enemy is seen, and the longest time without enemy or shot before the last one. */
  life: number;
  empty: number;
  /** The least share of its health that the plane has had. */
  health: number;
}

/** Flies a level once, at the first try; another seed is another player. */
export function survey(level: number, seed = 1, player = playerAt(level, seed)): Sky {
  const fight = new Fight({ level, seed, pilot: human(dodger, seed), player });
  const { screen, game, plane } = fight;
  const seen = new Map<Node, number>();
  const lives: number[] = [];
  let [frames, planes, shots, empty, longest, health] = [0, 0, 0, 0, 0, 1];
  while (fight.result === null && fight.seconds < 300) {
    fight.step();
    if (!screen.node.valid || plane.isdie) break;
    const inSight = new Set(screen.enemy.children.flatMap((holder) => holder.children).filter(isSeen));
    for (const plane of inSight) seen.set(plane, (seen.get(plane) ?? 0) + frame);
    for (const [plane, time] of seen) {
      if (inSight.has(plane)) continue;
      lives.push(time);
      seen.delete(plane);
    }
    const flying = screen.bullet.children.filter(({ group }) => group === enemyShot).length;
    empty = inSight.size + flying || game.nowPlane >= game.totalPlane ? 0 : empty + frame;
    longest = Math.max(longest, empty);
    health = Math.min(health, plane.hp / plane.MaxHP);
    frames++;
    planes += inSight.size;
    shots += flying;
  }
  const { result, seconds } = fight;
  fight.leave();
  return {
    won: result === backToHallEnum.win,
    seconds,
    planes: planes / frames,
    shots: shots / frames,
    life: median(lives),
    empty: longest,
    health,
  };
}
