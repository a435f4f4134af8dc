/*
 * Gives the rewards for signing in, on two tracks that share `state.signIn`. The daily sign-in can
 * be taken while `receiveState` is 0; it raises `totalDays` and pays by `consecutiveDays`. The
 * other track pays once for each number of total days that has been reached. Both get their award
 * from `reward`, by track and day.
 */
import SignExcel, { Track } from 'client/Script/data/SignExcel';
import { rowsOf } from 'client/Script/data/Table';
import type { ItemInfo } from 'client/Script/data/GameInfo';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { on } from '../commands';
import { ensure, Status } from '../Refusal';
import { drawAward } from '../rules/awards';
import type { Turn } from '../Turn';

const { systemActivity } = bundle;

function reward({ gains, world }: Turn, track: Track, day: number): ItemInfo[] {
  // The rows come as pairs of id and row. A day that the track does not have is refused.
  const row = rowsOf(SignExcel.signReward).find(
    ([, { typeId, signDay }]) => typeId === track && signDay === day,
  );
  ensure(row, Status.nothingToClaim);
  return gains.add(drawAward(row[1].awardsId, world.chance));
}

export const signIn = [
  on(
    CmdData.TotalDaySignInReceiveSubCmd,
    systemActivity.TotalDaySignInReceiveAwardReq,
    systemActivity.TotalDaySignInReceiveAwardResp,
    (turn, { dayNum }) => {
      const { signIn: info } = turn.state;
      ensure(!info.receiveDays.includes(dayNum), Status.alreadyClaimed);
      // With 7 days in total, the reward of day 3 can still be claimed, in any order with the
      // others.
      ensure(dayNum <= info.totalDays, Status.conditionsNotMet);
      // Comes before the day is recorded, so a day without a reward is refused and not noted as
      // received.
      const showReward = reward(turn, Track.total, dayNum);
      info.receiveDays.push(dayNum);
      return { dayNum, totalDaySignInInfo: info, showReward };
    },
  ),

  on(
    CmdData.SevenDaySignInReceiveSubCmd,
    systemActivity.TotalDaySignInReq,
    systemActivity.TotalDaySignInResp,
    (turn) => {
      const { signIn: info } = turn.state;
      ensure(!info.receiveState, Status.alreadyClaimed);
      // Marks the sign-in as taken, which the check above looks at.
      info.receiveState = 1;
      info.totalDays++;
      // The very first day is still 0.
      info.consecutiveDays ||= 1;
      // `info` is the object of the state itself, so the reply carries the new counts.
      return { totalDaySignInInfo: info, showReward: reward(turn, Track.sevenDays, info.consecutiveDays) };
    },
  ),
];
