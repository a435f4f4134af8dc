import EquipExcel from 'client/Script/data/EquipExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { wholeState } from '../topics/login';
import type { PlayerState } from './PlayerState';

/** Whether this version of the game can play on with what a player has. Others see it, too: on leaderboards. */
export function fits(state: PlayerState): boolean {
  try {
    const { battlePower } = wholeState(sortOut(structuredClone(state)), 0).playerInfo!;
    return state.version === 1 && Array.isArray(state.orders) && Number.isFinite(battlePower);
  } catch {
    return false;
  }
}

/** Puts pieces and planes that the tables lack out of the game's sight, and brings back those that they have again. */
export function sortOut(state: PlayerState): PlayerState {
  const equips = [...state.equips, ...(state.unknown?.equips ?? [])];
  const planes = [...state.planes, ...(state.unknown?.planes ?? [])];
  const isPiece = ({ id }: { id: number }) => id in EquipExcel.equip;
  const isPlane = ({ planeId }: { planeId: number }) => planeId in PlayerPlaneExcel.plane;
  state.equips = equips.filter(isPiece);
  state.planes = planes.filter(isPlane);
  const isFlown = ({ planeId }: { planeId: number }) => planeId === state.flownPlane;
  if (!state.planes.some(isFlown)) state.flownPlane = state.planes[0].planeId;
  const unknown = {
    equips: equips.filter((piece) => !isPiece(piece)).map((piece) => ({ ...piece, dress: false })),
    planes: planes.filter((plane) => !isPlane(plane)),
  };
  if (unknown.equips.length || unknown.planes.length) state.unknown = unknown;
  else delete state.unknown;
  return state;
}
