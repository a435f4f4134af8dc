import type { Reward } from 'client/Script/data/GameInfo';
import { change } from 'client/Script/game/manager/record';
import type { Message } from '../protobufBundle/Message';
import { showRewards } from './screens';

interface SignIn {
  totalDaySignInInfo?: Message<'systemActivity.TotalDaySignInInfo'> | null;
  showReward: readonly Reward[];
}

/** Both kinds of sign-in share one record, and both answers carry it whole. */
export function takeSignIn({ totalDaySignInInfo, showReward }: SignIn): void {
  (change('systemActivityInfo').systemActivityInfo ??= {}).totalDaySignInInfo = totalDaySignInInfo;
  showRewards(showReward);
}
