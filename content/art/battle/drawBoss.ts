/*
 * Puts a boss together from the shapes that its description names, either piece by piece or whole.
 * In the whole machine engines come first, then wings, turrets and the body, so that the body
 * covers the inner ends of the rest.
 */
import { at } from '../svg';
import type { Boss } from './bosses';
import { drawBody, drawEngine, drawGunBase, drawGunHead, drawWing } from './machine';
import { bodyShapes, wingShapes } from './machineShapes';
import { bothSides, onSide, plate } from './metal';

/** The struts that show when a wing has gone. */
const drawStruts = ({ livery, joint: [x, y] }: Boss) =>
  bothSides((side) =>
    [-22, 56]
      .map((top) =>
        plate(
          onSide(side, [
            [x - 40, y + top],
            [x + 8, y + top - 4],
            [x + 8, y + top + 18],
            [x - 40, y + top + 22],
          ]),
          { fill: livery.mid, bevel: 3, shadow: 3 },
        ),
      )
      .join(''),
  );

export const drawBossBody = (boss: Boss) => drawStruts(boss) + drawBody(bodyShapes[boss.body], boss.livery);

export const drawBossWing = ({ livery, wings }: Boss, side: 1 | -1) =>
  drawWing(wingShapes[wings], livery, side);

/** The whole machine in one piece, nose up. */
export function drawBoss(boss: Boss): string {
  // A gun's x is written for a joint at 104 and moves with the real one: with a joint at 84, a gun
  // at 234 lands at 214. Its y ignores the joint.
  const { livery, joint, engine, guns } = boss;
  const turret = drawGunBase(livery) + drawGunHead(livery);
  return (
    bothSides((side) => at(side * engine[0], engine[1], drawEngine(livery))) +
    bothSides((side) => at(side * joint[0], joint[1], drawBossWing(boss, side))) +
    guns.map(([x, y]) => bothSides((side) => at(side * (joint[0] + x - 104), y, turret, 0.9))).join('') +
    drawBossBody(boss)
  );
}
