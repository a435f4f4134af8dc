import { change } from 'client/Script/game/manager/record';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { say } from 'client/Script/game/util/say';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { replaceFirst } from './inventory';

export class PlaneUpStarHandler implements IHandler {
  execute(data: Uint8Array): void {
    const reply = bundle.plane.PlaneUpStarResp.decode(data);
    say('plane_UpStar');
    if (reply.planeId && reply.info) {
      replaceFirst(change('planeInfos').planeInfos, 'planeId', reply.info);
    }
    const screen = liveScreen('PlaneUpUI');
    // On a slow line the player may look at another plane by now.
    if (screen?.planeID === reply.planeId) screen.playPlaneUpStarEffect();
  }
}
