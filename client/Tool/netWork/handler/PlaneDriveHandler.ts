import { change } from 'client/Script/game/manager/record';
import { say } from 'client/Script/game/util/say';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceFirst } from './inventory';

/** The player flies another plane from now on. */
export class PlaneDriveHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { replaceId, info } = bundle.plane.PlaneDriveResp.decode(data);
    say(replaceId ? 'plane_Success' : 'plane_Failed');
    if (!replaceId) return;
    const planes = change('planeInfos').planeInfos ?? [];
    const replaced = planes.find(({ planeId }) => planeId === replaceId);
    if (replaced) replaced.isDrive = false;
    if (info) replaceFirst(planes, 'planeId', info);
  }
}
