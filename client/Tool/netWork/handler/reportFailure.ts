import { GameUtil } from 'client/Script/game/util/GameUtil';

/** Tells the player why a request was refused. */
export function reportFailure(errorMsg: string): void {
  GameUtil.showTips(errorMsg);
}
