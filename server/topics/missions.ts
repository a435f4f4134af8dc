/*
 * Pays out three kinds of mission rewards: the daily chests, the achievement chest and all
 * finished missions of one kind. Points are ordinary items, counted with `countOf`. Each handler
 * first checks that there is something to claim, then records the claim or takes the points, and
 * at last draws the awards into the gains of the turn. The daily chests leave the points alone,
 * while the achievement chest uses them up.
 */
import CommonExcel from 'client/Script/data/CommonExcel';
import MissionExcel from 'client/Script/data/MissionExcel';
import { rowsOf } from 'client/Script/data/Table';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import { achievementChest } from 'client/Script/formulas/achievementChest';
import { on } from '../commands';
import { ensure, Status } from '../Refusal';
import { drawAward } from '../rules/awards';
import { countOf, itemList, pay, sumUp } from '../rules/items';
import {
  claimMission,
  currentChapter,
  missionInfos,
  missionState,
  MissionState,
  MissionType,
} from '../rules/missions';

const { mission } = bundle;

export const missions = [
  /** All daily chests that the day's points have reached. */
  on(
    CmdData.MissionFinishSubCmd,
    mission.MissionDayActiveRewardReq,
    mission.MissionDayActiveRewardResp,
    (turn) => {
      const { state, gains, world } = turn;
      const { missionDailyActiveAwards, missionDailyActiveItem } = CommonExcel.common;
      const points = countOf(state, missionDailyActiveItem);
      // The list is read in an unusual way: `id` is the points a chest needs and `num` the award
      // in it. With chests at 20, 40 and 60, 45 points and 20 already claimed, just the one at 40
      // is left.
      const reached = itemList(missionDailyActiveAwards).filter(
        ({ id }) => id <= points && !state.dailyChests.includes(id),
      );
      ensure(reached.length, Status.conditionsNotMet);
      // Chests are remembered by their points. This is what keeps a chest from being claimed
      // twice, as the points themselves are not spent.
      state.dailyChests.push(...reached.map(({ id }) => id));
      turn.redrawsShop = true;
      const rewards = reached.flatMap(({ num }) => drawAward(num, world.chance));
      // `gainList` names all chests on record, not just the new ones.
      return { gainList: state.dailyChests, showReward: sumUp(gains.add(rewards)) };
    },
  ),

  /** The achievement chest costs its points. */
  on(
    CmdData.MissionFinishRewardSubCmd,
    mission.MissionAchieveRewardReq,
    mission.MissionAchieveRewardResp,
    (turn) => {
      const { state, gains, world } = turn;
      const { item, points, award } = achievementChest();
      // One request opens one chest, even if the points would do for several.
      ensure(countOf(state, item) >= points, Status.conditionsNotMet);
      turn.redrawsShop = true;
      pay(state, [{ id: item, num: points }]);
      return { showReward: gains.add(drawAward(award, world.chance)) };
    },
  ),

  /** All missions of a kind that are done; of the story those of one chapter. */
  on(
    CmdData.MissionAllFinishSubCmd,
    mission.MissionFinishRewardOneKeyReq,
    mission.MissionFinishRewardOneKeyResp,
    (turn, { type, param }) => {
      const { state, gains, world } = turn;
      // Matters for the story alone; other kinds never look at it. A text that is no number
      // becomes NaN, which fails the comparison below, so a story request with it is refused.
      const chapter = Number(param);
      ensure(type !== MissionType.story || chapter <= currentChapter(state), Status.conditionsNotMet);
      // The list is settled before the first claim, so the claims below cannot change what is in
      // it. Missions that are not complete are left out without a word.
      const done = rowsOf(MissionExcel.mission).filter(
        ([id, row]) =>
          row.type === type &&
          (type !== MissionType.story || row.mainId === chapter) &&
          missionState(state, id) === MissionState.complete,
      );
      ensure(done.length, Status.nothingToClaim);
      // Stands before `missionInfos` is read for the reply, which is to show the missions as
      // claimed.
      for (const [id] of done) claimMission(state, id);
      turn.redrawsShop = true;
      const rewards = done.flatMap(([, { awardId }]) => drawAward(awardId, world.chance));
      const showReward = sumUp(gains.add(rewards));
      // The reply tells about the missions of this claim, not about all the player has.
      const isClaimed = new Set(done.map(([id]) => id));
      return {
        type,
        missionInfos: missionInfos(state).filter(({ missionId }) => isClaimed.has(missionId)),
        showReward,
      };
    },
  ),
];
