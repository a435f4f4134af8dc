/*
 * Lists the drawings of ground units; boat, bunker and tank have their guns as separate sprites
 * that can turn on the body. All but the wake are drawn turned by enemyTurn.
 */
import type { Drawing } from '../Drawing';
import { boat, bunker, groundGun, launcher, tank, wake } from './groundUnits';
import { turnedBy } from './metal';
import { centred, enemyTurn } from './sprites';

/**
 * The turn happens inside a function, so building the list draws nothing here.
 */
const unit = (name: string, halfWidth: number, halfHeight: number, draw: () => string) =>
  centred(`ground/${name}`, halfWidth, halfHeight, () => turnedBy(enemyTurn, draw));

/** What stands or swims on the ground: bodies, and the guns that turn on them. */
export const groundUnits: Drawing[] = [
  unit('boat', 36, 104, boat),
  unit('boat_gun', 20, 24, () => groundGun(11.5)),
  centred('ground/wake', 90, 270, wake, { density: 0.5 }),
  unit('bunker', 56, 56, bunker),
  unit('bunker_gun', 34, 46, () => groundGun(26)),
  unit('tank', 38, 48, tank),
  unit('tank_gun', 24, 32, () => groundGun(17)),
  unit('launcher', 36, 54, launcher),
];
