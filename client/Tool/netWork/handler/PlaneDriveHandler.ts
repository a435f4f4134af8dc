import { change } from 'client/Script/game/manager/record';
import { say } from 'client/Script/game/util/say';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** The player flies another plane from now on. */
export class PlaneDriveHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { replaceId, info } = bundle.plane.PlaneDriveResp.decode(data);
    say(replaceId ? 'plane_Success' : 'plane_Failed');
    if (!replaceId) return;
    const planes = change('planeInfos').planeInfos ?? [];
    planes.forEach((plane, i) => {
      if (plane.planeId === replaceId) plane.isDrive = false;
      if (info && plane.planeId === info.planeId) planes[i] = info;
    });
  }
}
