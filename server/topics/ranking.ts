import CommonExcel from 'client/Script/data/CommonExcel';
import { CmdData } from 'client/Tool/netWork/CmdData';
import { bundle } from 'client/Tool/netWork/protobufBundle/bundle';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import { on } from '../commands';
import type { PlayerState } from '../players/PlayerState';
import { ensure, Status } from '../Refusal';
import { itemList } from '../rules/items';
import type { Turn } from '../Turn';
import type { World } from '../World';
import { leaderboards, powerOf } from './login';

const { player, ranking } = bundle;

type RankingSetInfo = Message<'ranking.RankingSetInfo'>;

const [byPower, byLevel] = leaderboards;
const rowsAPage = 50;

interface Pilot {
  playerId: number;
  name: string;
  value: number;
}

const callSigns = ['Falcon', 'Comet', 'Raven', 'Ember', 'Drifter', 'Lynx', 'Nomad', 'Sable', 'Vega', 'Wren'];

/** Pilots of the server's own: without them a player would be alone on the leaderboards. Players have higher ids. */
function ownPilots(rankType: number): Pilot[] {
  const { rankAiNum, rankAiPower, rankAiMainLevel } = CommonExcel.common;
  return Array.from({ length: rankAiNum }, (_, i) => ({
    playerId: i + 1,
    name: `${callSigns[(i * 7) % callSigns.length]} ${100 + ((i * 37) % 900)}`,
    // From beginners to some who are close to the end of the campaign.
    value: rankType === byPower ? Math.round(rankAiPower * 1.05 ** i) : rankAiMainLevel + Math.floor(0.9 * i),
  }));
}

const valueOf = (state: PlayerState, rankType: number) =>
  rankType === byPower ? powerOf(state) : state.level;

/** The best of all, best first. */
function board({ players }: World, rankType: number, me: PlayerState): Pilot[] {
  const others = players.all.filter(({ id }) => id !== me.id);
  return [me, ...others]
    .map((state) => ({ playerId: state.id, name: state.name, value: valueOf(state, rankType) }))
    .concat(ownPilots(rankType))
    .sort((a, b) => b.value - a.value)
    .slice(0, CommonExcel.common.rankAiNum);
}

const likesOf = ({ players }: World, rankType: number, playerId: number) =>
  players.all.reduce((sum, { likes }) => sum + (likes.given[rankType]?.[playerId] ?? 0), 0);

/** A page holds the pages before it too: the client puts it in their place. */
function rank({ world, state }: Turn, rankType: number, page: number): RankingSetInfo {
  ensure(leaderboards.includes(rankType), Status.noSuchRanking);
  const pilots = board(world, rankType, state);
  const shown = pilots.slice(0, rowsAPage * (Math.max(0, page) + 1));
  return {
    rankType,
    total: pilots.length,
    page,
    rankingInfos: shown.map(({ playerId, name, value }, i) => ({
      index: i + 1,
      value,
      likeCount: likesOf(world, rankType, playerId),
      head: { playerId, name, sex: 1, lv: 1, icon: 1 },
    })),
    index: pilots.findIndex(({ playerId }) => playerId === state.id) + 1 || -1,
    value: valueOf(state, rankType),
    progressPass: [],
  };
}

export const rankings = [
  on(CmdData.RankingSubCmd, ranking.RankingReq, ranking.RankingSetInfo, (turn, { rankType, page }) =>
    rank(turn, rankType, page),
  ),
  on(CmdData.RankingAllCmd, ranking.RankingAllReq, ranking.RankingSetInfo, (turn, { page }) =>
    rank(turn, byLevel!, page),
  ),

  on(
    CmdData.PlayerGiveRankSubCmd,
    player.PlayerGiveRankReq,
    player.PlayerGiveRankResp,
    ({ state, world, gains }, { toPlayerId, rankType, giveNum }) => {
      const { rankLikeNum, rankLikeAwards } = CommonExcel.common;
      ensure(leaderboards.includes(rankType), Status.noSuchRanking);
      ensure(giveNum > 0, Status.wrongQuantity);
      const isThere = board(world, rankType, state).some(({ playerId }) => playerId === toPlayerId);
      ensure(isThere, Status.noSuchPlayer);
      const { today, given } = state.likes;
      today[rankType] = (today[rankType] ?? 0) + giveNum;
      ensure(today[rankType] <= rankLikeNum, Status.noLikesLeft);
      const mine = (given[rankType] ??= {});
      mine[toPlayerId] = (mine[toPlayerId] ?? 0) + giveNum;
      return { toPlayerId, rankType, giveNum, showReward: gains.add(itemList(rankLikeAwards, giveNum)) };
    },
  ),
];
