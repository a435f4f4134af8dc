/*
 * Hands the decoded page to the leaderboard screen. If `knownScreen` finds none, the page is
 * dropped.
 */
import { knownScreen } from 'client/Script/game/util/liveScreen';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** A page of a leaderboard. */
export class RankingHandler implements IHandler {
  execute(data: Uint8Array): void {
    knownScreen('LeaderboardUI')?.take(bundle.ranking.RankingSetInfo.decode(data));
  }
}
