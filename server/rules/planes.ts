/*
 * Finds planes in a player's state and builds their records for the client. planeInfo goes through
 * planeOf, so a plane that is unknown or not owned is refused before its stars are looked up.
 */
import type { PlaneInfo } from 'client/Script/data/GameInfo';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { growth } from 'client/Script/formulas/growth';
import type { PlayerState } from '../players/PlayerState';
import { ensure, Status } from '../Refusal';

export const owns = (state: PlayerState, planeId: number): boolean =>
  state.planes.some((plane) => plane.planeId === planeId);

export function planeOf(state: PlayerState, planeId: number): { planeId: number; star: number } {
  ensure(PlayerPlaneExcel.plane[planeId], Status.noSuchPlane);
  // This is the state's own object, not a copy: changing its star changes the player.
  const plane = state.planes.find((candidate) => candidate.planeId === planeId);
  ensure(plane, Status.planeNotOwned);
  return plane;
}

/** The record that the client gets: every star reached has brought an attribute. */
export function planeInfo(state: PlayerState, planeId: number): PlaneInfo {
  const { star } = planeOf(state, planeId);
  // Star 0 has a row too, so star 2 takes rows 0, 1 and 2 and gives three attributes.
  const stars = Array.from({ length: star + 1 }, (_, reached) => growth.planeStars[planeId]![reached]!);
  return {
    planeId,
    isDrive: state.flownPlane === planeId,
    star,
    quality: PlayerPlaneExcel.plane[planeId]!.quality,
    attrInfos: stars.map(({ attributeId, num }) => ({ id: attributeId, value: num })),
  };
}

export const planeInfos = (state: PlayerState): PlaneInfo[] =>
  state.planes.map(({ planeId }) => planeInfo(state, planeId));
