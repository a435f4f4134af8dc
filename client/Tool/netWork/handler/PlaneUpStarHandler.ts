import { change } from 'client/Script/game/manager/record';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { showTips } from 'client/Script/game/util/toasts';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceFirst } from './inventory';

/** Between the plane and its stars, one of which lights up now. */
const aboveStars = 310;

export class PlaneUpStarHandler implements IHandler {
  execute(data: Uint8Array): void {
    const reply = bundle.plane.PlaneUpStarResp.decode(data);
    showTips(i18nMgr.t('plane_UpStar'), null, aboveStars);
    if (reply.planeId && reply.info) {
      replaceFirst(change('planeInfos').planeInfos, 'planeId', reply.info);
    }
    const screen = liveScreen('PlaneUpUI');
    // On a slow line the player may look at another plane by now.
    if (screen?.planeID === reply.planeId) screen.playPlaneUpStarEffect();
  }
}
