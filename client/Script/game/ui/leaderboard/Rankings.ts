import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import type { Ranked } from 'client/Script/game/item/leader_item';
import { TemplateUI } from 'client/Script/game/ui/TemplateUI';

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

/** A screen with a ranking a tab: first by power, then by level. What they hold also has the names that others know. */
export abstract class Rankings extends TemplateUI {
  readonly rankings = [new Ranking(), new Ranking()];

  declare powerPage: number;
  declare mainPage: number;
  declare powerList: Pilot[];
  declare mainList: Pilot[];
  declare underPowerList: Pilot[];
  declare underMainList: Pilot[];
  declare playerPowerInfo: Ranked | undefined;
  declare playerMainInfo: Ranked | undefined;
  declare powerLikeList: Likes | undefined;
  declare mainLikeList: Likes | undefined;
  declare canLikeNum: number;
  declare canLikeNum2: number;
}

const known: Record<keyof Ranking, [ofPower: keyof Rankings, ofLevel: keyof Rankings]> = {
  page: ['powerPage', 'mainPage'],
  list: ['powerList', 'mainList'],
  below: ['underPowerList', 'underMainList'],
  mine: ['playerPowerInfo', 'playerMainInfo'],
  likes: ['powerLikeList', 'mainLikeList'],
  likesLeft: ['canLikeNum', 'canLikeNum2'],
};
for (const field of Object.keys(known) as (keyof Ranking)[]) {
  known[field].forEach((name, tab) =>
    Object.defineProperty(Rankings.prototype, name, {
      get(this: Rankings) {
        return this.rankings[tab][field];
      },
      set(this: Rankings, value: never) {
        this.rankings[tab][field] = value;
      },
    }),
  );
}
