import { redraw } from 'client/Script/game/manager/record';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import type { Reward } from './inventory';

/** Shows what the player has got, also when that is nothing, over screens that know it already. */
export function showRewards(
  rewards: readonly Reward[] | null | undefined,
  screen = GamesUINameEnum.UI_REWARD,
): void {
  redraw();
  UIMgr.SubSubUI(screen, null, null, rewards ?? []);
}
