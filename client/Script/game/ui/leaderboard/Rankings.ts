import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import type { Ranked } from 'client/Script/game/item/leader_item';
import { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { mirror } from 'client/Script/game/util/mirror';

export type Pilot = Message<'ranking.RankingIndex'>;
/** Likes of the first three. */
export type Likes = Partial<Record<'Num1' | 'Num2' | 'Num3', number>>;

/** What is known of one ranking. */
export class Ranking {
  /** The highest page that has been asked for. It brings the ones before it too. */
  page = 0;
  list: Pilot[] = [];
  /** Those below the podium. */
  below: Pilot[] = [];
  mine: Ranked | undefined;
  likes: Likes | undefined;
  /** Likes that the player has left today. */
  likesLeft = 0;
}

/** A screen with a ranking a tab. */
class Tabs extends TemplateUI {
  /** By power, and by level. */
  readonly rankings = [new Ranking(), new Ranking()];
}

// The names by which others know what the rankings hold.
const ByPower = mirror(Tabs, ({ rankings }: Tabs) => rankings[0], {
  powerPage: 'page',
  powerList: 'list',
  underPowerList: 'below',
  playerPowerInfo: 'mine',
  powerLikeList: 'likes',
  canLikeNum: 'likesLeft',
});
export const Rankings = mirror(ByPower, ({ rankings }: Tabs) => rankings[1], {
  mainPage: 'page',
  mainList: 'list',
  underMainList: 'below',
  playerMainInfo: 'mine',
  mainLikeList: 'likes',
  canLikeNum2: 'likesLeft',
});
