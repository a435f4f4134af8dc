import { GameLanch } from 'client/Script/GameLanch';
import { change } from 'client/Script/game/manager/record';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { showTips } from 'client/Script/game/util/toasts';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { showRewards } from './screens';

/** Claims from the chest in the hall; the others come from the screen of idle rewards. */
const fromChest = 1;

export class MainLevelNoHookAwardsHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { type, mainLevelInfo, showReward } = bundle.mainLevel.NoHookReceiveAwardsResp.decode(data);
    const record = change('mainLevelInfo');
    const idle = GameLanch.ins.getServerTime() - (record.mainLevelInfo?.receiveTime ?? 0);
    if (type === fromChest) liveScreen('HomeUI')?.showBoxEffect(showReward, idle);
    record.mainLevelInfo = mainLevelInfo;
    if (type !== fromChest) showRewards(showReward);
  }

  failed(text: string): void {
    liveScreen('HomeUI')?.hideMask();
    showTips(text);
  }
}
