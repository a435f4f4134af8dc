import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUIFloorEnum, GamesUINameEnum } from 'client/Script/game/type/Enum';
import type { Reward } from './inventory';
import { shownScreen } from './shownScreen';

/** Draws those of the screens anew that are shown. */
export function redraw(...names: string[]): void {
  for (const name of names) shownScreen(name)?.initUI();
}

/** Shows what the player has got, also when that is nothing. */
export function showRewards(
  rewards: readonly Reward[] | null | undefined,
  screen = GamesUINameEnum.UI_REWARD,
): void {
  UIMgr.SubSubUI(screen, null, null, rewards ?? [], null, GamesUIFloorEnum.UIFLOOR_THREE);
}
