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
    liveScreen('PlaneUpUI')?.playPlaneUpStarEffect();
  }
}
