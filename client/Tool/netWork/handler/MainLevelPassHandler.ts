/*
 * Settles the waiting pass request first, whatever the answer says. Only a successful pass then
 * updates the level in the record, refreshes what `DataMgr` derives and opens the victory screen.
 */
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { change } from 'client/Script/game/manager/record';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import { showTips } from 'client/Script/game/util/toasts';
import { passRequest } from 'client/Script/launch/passRequest';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { showRewards } from './screens';

/** A level is won, and the server knows: what it gives for that is shown over the hall. */
export class MainLevelPassHandler implements IHandler {
  execute(data: Uint8Array): void {
    passRequest.answered();
    const { passSuccess, mainLevelInfo, showReward } = bundle.mainLevel.MainLevelPassResp.decode(data);
    if (!passSuccess) return;
    change('mainLevelInfo').mainLevelInfo = mainLevelInfo;
    DataMgr.ins.initGameInformation();
    showRewards(showReward, GamesUINameEnum.UI_VICTORY);
  }

  failed(text: string, status?: number | null): void {
    // The request is settled by a refusal too. Its status decides whether `passRequest` knows the
    // case, and then the player gets no message.
    const isKnown = passRequest.answered(status);
    if (!isKnown) showTips(text);
  }
}
