/*
 * Shows the leaderboards and lets players give likes to those on them. Both ways start at
 * `boardOf`, which refuses a kind of ranking without a board. Likes are kept with the giver, in
 * `state.likes`: `today` counts them by ranking for the limit, and `given` counts them by ranking
 * and receiver.
 */
import CommonExcel from 'client/Script/data/CommonExcel';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { RankType } from 'client/Tool/netWork/codes';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import { on } from '../commands';
import type { Leaderboard } from '../players/Leaderboard';
import { ensure, Status } from '../Refusal';
import { itemList } from '../rules/items';
import type { Turn } from '../Turn';
import type { World } from '../World';

const { player, ranking } = bundle;

type RankingSetInfo = Message<'ranking.RankingSetInfo'>;

const rowsAPage = 50;

function boardOf({ players }: World, rankType: number): Leaderboard {
  const board = players.leaderboards.get(rankType);
  ensure(board, Status.noSuchRanking);
  return board;
}

/** A page holds the pages before it too: the client puts it in their place. */
function rank({ world, state }: Turn, rankType: number, page: number): RankingSetInfo {
  const board = boardOf(world, rankType);
  const pilots = board.best;
  // With 50 rows a page, page 0 shows 50 pilots and page 2 shows 150. A negative page is taken as
  // 0.
  const shown = pilots.slice(0, rowsAPage * (Math.max(0, page) + 1));
  // The player's own place counts from 1. Whoever is not listed gets -1: `findIndex` gives -1,
  // adding 1 makes 0, and `||` turns that back into -1. The player's value is told either way.
  return {
    rankType,
    total: pilots.length,
    page,
    rankingInfos: shown.map(({ playerId, name, value }, i) => ({
      index: i + 1,
      value,
      likeCount: board.likesOf(playerId),
      head: { playerId, name, sex: 1, lv: 1, icon: 1 },
    })),
    index: pilots.findIndex(({ playerId }) => playerId === state.id) + 1 || -1,
    value: board.valueOf(state),
    progressPass: [],
  };
}

/**
 * The second request names no ranking and gets the one by level.
 */
export const rankings = [
  on(CmdData.RankingSubCmd, ranking.RankingReq, ranking.RankingSetInfo, (turn, { rankType, page }) =>
    rank(turn, rankType, page),
  ),
  on(CmdData.RankingAllCmd, ranking.RankingAllReq, ranking.RankingSetInfo, (turn, { page }) =>
    rank(turn, RankType.level, page),
  ),

  on(
    CmdData.PlayerGiveRankSubCmd,
    player.PlayerGiveRankReq,
    player.PlayerGiveRankResp,
    ({ state, world, gains }, { toPlayerId, rankType, giveNum }) => {
      const { rankLikeNum, rankLikeAwards } = CommonExcel.common;
      const { best } = boardOf(world, rankType);
      // Without this a negative number would win back likes for today.
      ensure(giveNum > 0, Status.wrongQuantity);
      // Just players on this board can be liked, not everyone with an id.
      const isThere = best.some(({ playerId }) => playerId === toPlayerId);
      ensure(isThere, Status.noSuchPlayer);
      const { today, given } = state.likes;
      today[rankType] = (today[rankType] ?? 0) + giveNum;
      // The limit is for all receivers of a ranking together and includes the likes being given.
      // With a limit of 5 and 3 given, 2 more pass and 3 are refused.
      ensure(today[rankType] <= rankLikeNum, Status.noLikesLeft);
      // The first like in a ranking creates its list.
      const mine = (given[rankType] ??= {});
      mine[toPlayerId] = (mine[toPlayerId] ?? 0) + giveNum;
      // The award is paid for each like, so two likes bring twice the items.
      return { toPlayerId, rankType, giveNum, showReward: gains.add(itemList(rankLikeAwards, giveNum)) };
    },
  ),
];
