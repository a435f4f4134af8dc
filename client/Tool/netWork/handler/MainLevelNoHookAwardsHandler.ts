import type { Component } from 'engine';
import { GameLanch } from 'client/Script/GameLanch';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import type { Reward } from './inventory';
import { reportFailure } from './reportFailure';
import { redraw, showRewards } from './screens';
import { shownScreen } from './shownScreen';

type Home = Component & {
  showBoxEffect?(rewards: readonly Reward[], seconds: number): void;
  hideMask?(): void;
};

/** Claims from the chest in the hall; the others come from the screen of idle rewards. */
const fromChest = 1;

export class MainLevelNoHookAwardsHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) {
      shownScreen<Home>('HomeUI')?.hideMask?.();
      return reportFailure(errorMsg);
    }
    const { type, mainLevelInfo, showReward } = bundle.mainLevel.NoHookReceiveAwardsResp.decode(data);
    const { gameInfo } = GameMgr.ins;
    const idle = GameLanch.ins.getServerTime() - (gameInfo.mainLevelInfo?.receiveTime ?? 0);
    if (type === fromChest) shownScreen<Home>('HomeUI')?.showBoxEffect?.(showReward, idle);
    gameInfo.mainLevelInfo = mainLevelInfo;
    if (type !== fromChest) {
      redraw('NoHookAwardsUI');
      showRewards(showReward);
    }
  }
}
