/*
 * Raises the stars of a plane and changes the plane that is flown, both after looking the plane up
 * with `planeOf`.
 */
import { growth } from 'client/Script/formulas/growth';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { on } from '../commands';
import { ensure, Status } from '../Refusal';
import { itemList, pay } from '../rules/items';
import { planeInfo, planeOf } from '../rules/planes';

const { plane } = bundle;

export const planes = [
  on(CmdData.PlaneUpStarSubCmd, plane.PlaneUpStarReq, plane.PlaneUpStarResp, ({ state }, { planeId }) => {
    const own = planeOf(state, planeId);
    // The row of the star to come holds its price. With rows up to 5, a plane of star 4 pays what
    // row 5 says, and one of star 5 finds no row and is refused.
    const next = growth.planeStars[planeId]![own.star + 1];
    ensure(next, Status.planeHighestStar);
    pay(state, itemList(next.costList));
    own.star++;
    return { planeId, info: planeInfo(state, planeId) };
  }),

  on(CmdData.PlaneDriveSubCmd, plane.PlaneDriveReq, plane.PlaneDriveResp, ({ state }, { planeId }) => {
    planeOf(state, planeId);
    // Kept before it is overwritten, as the reply names the plane that was replaced.
    const replaceId = state.flownPlane;
    ensure(replaceId !== planeId, Status.planeFlown);
    state.flownPlane = planeId;
    return { replaceId, info: planeInfo(state, planeId) };
  }),
];
