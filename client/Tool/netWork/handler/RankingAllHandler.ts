import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import { reportFailure } from './reportFailure';

/** All leaderboards at once. Nothing in the game asks for them. */
export class RankingAllHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return reportFailure(errorMsg);
    bundle.ranking.RankingSetInfo.decode(data);
  }
}
