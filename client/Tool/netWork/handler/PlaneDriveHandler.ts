import { change } from 'client/Script/game/manager/record';
import { showTips } from 'client/Script/game/util/toasts';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceFirst } from './inventory';

/** Between the plane and the buttons, one of which changes now. */
const abovePlaneButtons = 310;

/** The player flies another plane from now on. */
export class PlaneDriveHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { replaceId, info } = bundle.plane.PlaneDriveResp.decode(data);
    showTips(i18nMgr.t(replaceId ? 'plane_Success' : 'plane_Failed'), null, abovePlaneButtons);
    if (!replaceId) return;
    const planes = change('planeInfos').planeInfos ?? [];
    const replaced = planes.find(({ planeId }) => planeId === replaceId);
    if (replaced) replaced.isDrive = false;
    if (info) replaceFirst(planes, 'planeId', info);
  }
}
