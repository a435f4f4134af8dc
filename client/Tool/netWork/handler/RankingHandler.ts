import type { LeaderboardUI } from 'client/Script/game/ui/LeaderboardUI';
import { knownScreen } from 'client/Script/game/util/liveScreen';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** A page of a leaderboard. */
export class RankingHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return GameUtil.showTips(errorMsg);
    knownScreen<LeaderboardUI>('LeaderboardUI')?.take(bundle.ranking.RankingSetInfo.decode(data));
  }
}
