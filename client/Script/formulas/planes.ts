import type { Arsenal, PlaneInfo } from 'client/Script/data/GameInfo';
import { getPlaneBaseSkill } from './growth';

/** The attribute whose value is a skill. */
export const skillAttribute = 401;

/** The plane that the player flies; 0 for none. */
export const getDrivePlaneId = (player: Arsenal): number =>
  player.planeInfos?.find((plane) => plane.isDrive)?.planeId ?? 0;

export const getPlaneInfo = (player: Arsenal, planeId: number): PlaneInfo | undefined =>
  player.planeInfos?.find((plane) => plane.planeId === Number(planeId));

export const getPlaneStar = (player: Arsenal, planeId: number): number =>
  player.planeInfos?.findLast((plane) => plane.planeId === Number(planeId))?.star ?? 0;

/** The highest skill that a plane's stars have brought, or the one it starts with; 0 for none. */
export function getUsePlaneSkill(player: Arsenal, planeId?: number): number {
  const plane = planeId || getDrivePlaneId(player);
  if (!plane) console.warn('not find drivePlaneId = ', plane);
  const skills = getPlaneInfo(player, plane)?.attrInfos.filter(({ id }) => id === skillAttribute) ?? [];
  const skill = Math.max(0, ...skills.map(({ value }) => Number(value))) || getPlaneBaseSkill(plane);
  if (!skill) console.warn('not find skillId  planeId = ', plane);
  return skill;
}
