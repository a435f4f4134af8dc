import type { Reward } from 'client/Script/data/GameInfo';
import { redraw } from 'client/Script/game/manager/record';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUINameEnum } from 'client/Script/game/type/Enum';
import { showReward } from 'client/Script/game/util/toasts';
import { isInBattle } from 'client/Script/launch/isInBattle';

/**
 * Shows what the player has got, also when that is nothing, over screens that know it already. An answer that comes
 * late, in a battle, covers nothing.
 */
export function showRewards(
  rewards: readonly Reward[] | null | undefined,
  screen = GamesUINameEnum.UI_REWARD,
): void {
  redraw();
  if (isInBattle()) showReward(rewards);
  else UIMgr.SubSubUI(screen, { data: rewards ?? [] });
}
