import EquipExcel from 'client/Script/data/EquipExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { wholeState } from '../topics/login';
import type { PlayerState } from './PlayerState';

/** Whether this version of the game knows all that a player has. Others see it, too: on leaderboards. */
export function fits(state: PlayerState): boolean {
  try {
    const { battlePower } = wholeState(structuredClone(state), 0).playerInfo!;
    return (
      state.version === 1 &&
      Array.isArray(state.orders) &&
      Number.isFinite(battlePower) &&
      state.equips.every(({ id }) => EquipExcel.equip[id]) &&
      state.planes.every(({ planeId }) => PlayerPlaneExcel.plane[planeId])
    );
  } catch {
    return false;
  }
}
