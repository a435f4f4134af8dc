/*
 * Takes over the level information after idle rewards were claimed. A chest plays its effect on
 * the home screen, any other claim goes to the reward screen.
 */
import { GameLanch } from 'client/Script/GameLanch';
import { change } from 'client/Script/game/manager/record';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import { showTips } from 'client/Script/game/util/toasts';
import { IdleClaim } from '../codes';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { showRewards } from './screens';

export class MainLevelNoHookAwardsHandler implements IHandler {
  execute(data: Uint8Array): void {
    const { type, mainLevelInfo, showReward } = bundle.mainLevel.NoHookReceiveAwardsResp.decode(data);
    const record = change('mainLevelInfo');
    // Needs the old `receiveTime`, so it comes before the record is overwritten. With 400 stored
    // and a server time of 1000, the rewards have gathered for 600.
    const idle = GameLanch.ins.getServerTime() - (record.mainLevelInfo?.receiveTime ?? 0);
    if (type === IdleClaim.chest) liveScreen('HomeUI')?.showBoxEffect(showReward, idle);
    record.mainLevelInfo = mainLevelInfo;
    if (type !== IdleClaim.chest) showRewards(showReward);
  }

  failed(text: string): void {
    liveScreen('HomeUI')?.hideMask();
    showTips(text);
  }
}
