import { change } from 'client/Script/game/manager/record';
import type { Message } from '../protobufBundle/Message';
import { showRewards } from './screens';

/** Both kinds of sign-in share one record, and both answers carry it whole. */
export function takeSignIn(reply: Message<'systemActivity.TotalDaySignInResp'>): void {
  (change('systemActivityInfo').systemActivityInfo ??= {}).totalDaySignInInfo = reply.totalDaySignInInfo;
  showRewards(reply.showReward);
}
