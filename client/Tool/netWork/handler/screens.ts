import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { GamesUIFloorEnum, GamesUINameEnum } from 'client/Script/game/type/Enum';
import type { Screens } from 'client/Script/game/ui/Screens';
import { liveScreen } from 'client/Script/game/util/liveScreen';
import type { Reward } from './inventory';

/** The names of screens that can be drawn anew. */
type Redrawn = {
  [Name in keyof Screens]: Screens[Name] extends { initUI(): void } ? Name : never;
}[keyof Screens];

/** Draws those of the screens anew that are shown. */
export function redraw(...names: Redrawn[]): void {
  for (const name of names) liveScreen(name)?.initUI();
}

/** Shows what the player has got, also when that is nothing. */
export function showRewards(
  rewards: readonly Reward[] | null | undefined,
  screen = GamesUINameEnum.UI_REWARD,
): void {
  UIMgr.SubSubUI(screen, null, null, rewards ?? [], null, GamesUIFloorEnum.UIFLOOR_THREE);
}
