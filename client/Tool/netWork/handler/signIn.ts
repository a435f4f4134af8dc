import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import type { Message } from '../protobufBundle/Message';
import type { Reward } from './inventory';
import { recount, redraw, showRewards } from './screens';

interface SignIn {
  totalDaySignInInfo?: Message<'systemActivity.TotalDaySignInInfo'> | null;
  showReward: readonly Reward[];
}

/** Both kinds of sign-in share one record, and both answers carry it whole. */
export function takeSignIn({ totalDaySignInInfo, showReward }: SignIn): void {
  (GameMgr.ins.gameInfo.systemActivityInfo ??= {}).totalDaySignInInfo = totalDaySignInInfo;
  showRewards(showReward);
  recount(RedPathEnum.Root_Check);
  redraw('SignInUI');
}
