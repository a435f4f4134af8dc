import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';

/** All leaderboards at once. Nothing in the game asks for them. */
export class RankingAllHandler implements IHandler {
  execute(data: Uint8Array): void {
    bundle.ranking.RankingSetInfo.decode(data);
  }
}
