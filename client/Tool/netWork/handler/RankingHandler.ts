import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { knownScreen, liveScreen } from 'client/Script/game/util/liveScreen';
import { GameUtil } from 'client/Script/game/util/GameUtil';
import { deepClone } from '../../define/values';
import type { IHandler } from '../IHandler';
import { bundle } from '../protobufBundle/bundle';
import type { Message } from '../protobufBundle/Message';

/** The screen's fields, and the tab that shows them, by kind of ranking. */
const boards: Record<number, { tab: number; name: 'power' | 'main' } | undefined> = {
  1: { tab: 0, name: 'power' },
  2: { tab: 1, name: 'main' },
};
const podium = 3;

/** A page of a leaderboard. */
export class RankingHandler implements IHandler {
  execute(data: Uint8Array, errorMsg?: string | null): void {
    if (errorMsg) return GameUtil.showTips(errorMsg);
    const page = bundle.ranking.RankingSetInfo.decode(data);
    const board = boards[page.rankType];
    const screen = knownScreen('LeaderboardUI');
    if (!board || !screen) return;
    Object.assign(screen, fieldsOf(board.name, page));
    if (Number(screen.tap) === board.tab) liveScreen('LeaderboardUI')?.initUI();
  }
}

function fieldsOf(name: 'power' | 'main', page: Message<'ranking.RankingSetInfo'>) {
  const { rankingInfos: rows, index, value } = page;
  const title = name === 'power' ? 'Power' : 'Main';
  const [Num1, Num2, Num3] = rows.map(({ likeCount }) => likeCount);
  return {
    [`${name}List`]: rows,
    [`under${title}List`]: deepClone(rows.slice(podium)),
    [`player${title}Info`]: { index, value, head: { name: GameMgr.ins.gameInfo.playerInfo?.name ?? '' } },
    [`${name}LikeList`]: { Num1, Num2, Num3 },
  };
}
