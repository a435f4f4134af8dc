import { GameUtil } from 'client/Script/game/util/GameUtil';

/** Logs the text of a refused request and shows it as a toast. */
export function reportFailure(errorMsg: string): void {
  console.warn(errorMsg);
  GameUtil.showTips(errorMsg);
}
