/*
 * Answers the requests around the main levels: starting a battle, passing a level and claiming the
 * rewards of waiting. Progress is kept in `state.level`, waiting in `state.idle`. A claim goes
 * through `claimIdle` to the chest or to a quick claim, and both end in `idleRewards`, which turns
 * seconds into draws at the player's level. The handlers add the items to the gains of the turn
 * and build `mainLevelInfo` last, so that the reply shows the changed state.
 */
import CommonExcel from 'client/Script/data/CommonExcel';
import type { ItemInfo } from 'client/Script/data/GameInfo';
import LevelConfigExcel from 'client/Script/data/LevelConfigExcel';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { IdleClaim, ShopBuyType } from 'client/Tool/netWork/codes';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import { diamonds } from 'client/Script/data/itemIds';
import { accept, on } from '../commands';
import type { PlayerState } from '../players/PlayerState';
import { ensure, Refusal, Status } from '../Refusal';
import { drawAward } from '../rules/awards';
import { pay, sumUp } from '../rules/items';
import { countDeed, Deed, reachLevel } from '../rules/missions';
import { planeOf } from '../rules/planes';
import type { Turn } from '../Turn';

const { mainLevel } = bundle;

type ClaimRequest = Message<'mainLevel.NoHookReceiveAwardsReq'>;

export const mainLevelInfo = ({ level, idle }: PlayerState): Message<'mainLevel.MainLevelInfo'> => ({
  level,
  isActive: true,
  freeNum: 0,
  adNum: 0,
  receiveNum: idle.quickClaims,
  receiveTime: idle.since,
});

/**
 * The order of the checks decides which refusal the player sees. At level 5, level 5 is already
 * cleared, level 7 is locked if the table has it, and level 6 passes. Once this returns, the row
 * of the level exists, which the `!` in the pass handler relies on.
 */
function ensureIsNext(state: PlayerState, level: number): void {
  ensure(level > state.level, Status.levelCleared);
  ensure(LevelConfigExcel.levelConfig[level], Status.allLevelsCleared);
  ensure(level === state.level + 1, Status.levelLocked);
}

/** What a time of waiting is worth at the player's level. */
function idleRewards({ state, world }: Turn, seconds: number): ItemInfo[] {
  const { mainLevelIdleRewardFixedTime, mainLevelIdleRewardRandomTime } = CommonExcel.common;
  const row = LevelConfigExcel.levelConfig[state.level];
  ensure(row, Status.levelLocked);
  // `untilDraw` holds the seconds left over from earlier claims. With a random time of 600, 500
  // kept and 1250 new seconds make 1750: two draws, and 550 stay for the next claim.
  const untilDraw = state.idle.untilDraw + seconds;
  state.idle.untilDraw = untilDraw % mainLevelIdleRewardRandomTime;

  // A fraction of a draw is cut off, so less than one whole interval gives an empty list. Each
  // draw asks `drawAward` anew.
  const draw = (award: number, times: number) =>
    Array.from({ length: Math.floor(times) }, () => drawAward(award, world.chance)).flat();
  return [
    ...draw(row.idleAwards1, seconds / mainLevelIdleRewardFixedTime),
    ...draw(row.idleAwards2, untilDraw / mainLevelIdleRewardRandomTime),
  ];
}

/** The chest of the hall. */
function openChest(turn: Turn): ItemInfo[] {
  const { mainLevelIdleRewardFixedTime, mainLevelIdleRewardMaxTime } = CommonExcel.common;
  // Waiting beyond the maximum earns nothing more. The time has to be taken before `since` is
  // moved to now, or it would be 0.
  const seconds = Math.min(turn.now - turn.state.idle.since, mainLevelIdleRewardMaxTime);
  // At least one fixed interval must be over, so an opened chest holds one draw of `idleAwards1`
  // or more.
  ensure(seconds >= mainLevelIdleRewardFixedTime, Status.chestNotReady);
  turn.state.idle.since = turn.now;
  return idleRewards(turn, seconds);
}

/** Each claim of the day has its price; the first ones of price 0 are free or cost a video. */
function quickClaim(turn: Turn, model: number): ItemInfo[] {
  const common = CommonExcel.common;
  // The costs are one text with a price for each claim of the day. With "0;0;20" the third claim
  // costs 20, and a fourth finds no price and is refused.
  const prices = common.mainLevelIdleRewardCost.split(';').map(Number);
  const { idle } = turn.state;
  const price = prices[idle.quickClaims];
  ensure(price !== undefined, Status.noClaims);

  // Counts the earlier claims whose price was 0; priced ones in between use up no gift. With one
  // free and one video claim allowed, the first gift (0 before it) is free and the second (1
  // before it) costs a video.
  const gifts = prices.slice(0, idle.quickClaims).filter((earlier) => !earlier).length;
  const isFree = !price && gifts < common.mainLevelIdleRewardFreeTimes;
  const isVideo =
    !price && !isFree && gifts < common.mainLevelIdleRewardFreeTimes + common.mainLevelIdleRewardAdTimes;
  ensure(model !== ShopBuyType.free || isFree, Status.noFreeClaims);
  ensure(model !== ShopBuyType.ad || isVideo, Status.noVideoClaims);
  // Free and video claims are possible at price 0 alone, so for them this asks for 0 diamonds.
  pay(turn.state, [{ id: diamonds, num: price }]);
  idle.quickClaims++;
  // Worth a fixed time, however long the player has waited. `since` stays as it is, so the chest
  // goes on filling, but the seconds do count towards the next random draw.
  return idleRewards(turn, common.mainLevelIdleRewardFast);
}

function claimIdle(turn: Turn, { type, model }: ClaimRequest): ItemInfo[] {
  if (type === IdleClaim.chest) return openChest(turn);
  if (type === IdleClaim.quick && model in ShopBuyType) return quickClaim(turn, model);
  throw new Refusal(Status.notValid);
}

export const levels = [
  accept(CmdData.MainLevelStartSubCmd, mainLevel.MainLevelStartReq, ({ state, now }, { level }) => {
    // Levels already cleared may be played again; beyond them just the next one is open.
    ensure(level >= 1 && level <= state.level + 1, Status.levelLocked);
    state.battle = { level, time: now };
    countDeed(state, Deed.battle);
  }),

  on(
    CmdData.MainLevelPassSubCmd,
    mainLevel.MainLevelPassReq,
    mainLevel.MainLevelPassResp,
    (turn, { level, planeId }) => {
      const { state, gains, world } = turn;
      ensureIsNext(state, level);
      planeOf(state, planeId);
      // Has to come before `mainLevelInfo` is built, which reads the new level from the state.
      state.level = level;
      reachLevel(state);
      const rewards = drawAward(LevelConfigExcel.levelConfig[level]!.passAwards, world.chance);
      const showReward = gains.add(rewards, { scrapWhenFull: true });
      return { level, passSuccess: true, mainLevelInfo: mainLevelInfo(state), showReward };
    },
  ),

  on(
    CmdData.MainLevelNoHookAwardsSubCmd,
    mainLevel.NoHookReceiveAwardsReq,
    mainLevel.NoHookReceiveAwardsResp,
    (turn, request) => {
      const showReward = sumUp(turn.gains.add(claimIdle(turn, request)));
      return {
        type: request.type,
        model: request.model,
        mainLevelInfo: mainLevelInfo(turn.state),
        showReward,
      };
    },
  ),
];
