/*
 * Shows two rankings, by power and by level, each with a podium of three, a list of those below
 * and the player's own place. The start empties both rankings and asks the server for them; take
 * stores each answer and draws it only if its tab is the chosen one. Changing tabs therefore draws
 * from what is stored, without a new request. Likes are counted on screen at once, while the
 * number still to give is read anew whenever follow runs.
 */
import { Label, type Node, register, Toggle } from 'engine';
import { showList } from 'client/Tool/GridList/showList';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { leader_item } from 'client/Script/game/item/leader_item';
import { playerRecord } from 'client/Script/game/manager/record';
import { likesLeft } from 'client/Script/game/manager/redDot/dailyChecks';
import { click } from 'client/Script/game/util/click';
import { say } from 'client/Script/game/util/say';
import { PodiumPlace } from './leaderboard/PodiumPlace';
import { type Pilot, Rankings } from './leaderboard/Rankings';

/**
 * The numbers matter: they index the rankings, and one more gives both the server's rank type and
 * the toggle's name. So main, 1, goes with rank type 2 and toggle2.
 */
export enum RankTabEnum {
  power = 0,
  main = 1,
}

const { power, main } = RankTabEnum;
/**
 * Keys of the like counts, in podium order. Their number also decides where the list below the
 * podium begins.
 */
const places = ['Num1', 'Num2', 'Num3'] as const;
/** The servers count the rankings from 1. */
const rankTypeOf = (tab: RankTabEnum) => tab + 1;
const tabOf = (rankType: number): RankTabEnum => rankType - 1;

/** The best pilots, by power and by level. */
export class LeaderboardUI extends Rankings {
  static ins: LeaderboardUI;

  override shows = ['playerInfo'] as const;

  tap = power;

  lbl_midName!: Label;
  leaderTop: PodiumPlace[] = [];
  playerLeader!: leader_item;
  powerNode!: Node;
  mainNode!: Node;
  sv1!: Node;
  sv2!: Node;

  override onLoad(): void {
    this.lbl_midName = this.at('all/midLabel/lbl_name', Label);
    this.leaderTop = ['first', 'second', 'third'].map((name) =>
      this.at(`all/leaderTop/${name}`, PodiumPlace),
    );
    this.playerLeader = this.at('all/playerLeader', leader_item);
    this.powerNode = this.at('all/power');
    this.mainNode = this.at('all/main');
    this.sv1 = this.at('all/power/sv');
    this.sv2 = this.at('all/main/sv');
    this.sv1.on('scroll-ended', this.sendPower, this);
    this.sv2.on('scroll-ended', this.sendMain, this);
  }

  override start(): void {
    // Clears what the last opening left, but not the page: a ranking that had reached page 1 is
    // asked for that page again.
    for (const ranking of this.rankings)
      Object.assign(ranking, { list: [], below: [], mine: undefined, likes: undefined });
    this.tap = power;
    for (const place of this.leaderTop) place.clearEffects();
    this.at('all/toggle/toggle1', Toggle).setChecked(true);
    // The higher page is asked for first: with power at 0 and main at 1, main goes out before
    // power. On a tie power stays first.
    const tabs = [power, main].sort((a, b) => this.rankings[b].page - this.rankings[a].page);
    for (const tab of tabs) void WskMgr.ins.sendRank(rankTypeOf(tab), this.rankings[tab].page);
  }

  // --- further pages, when the list has been scrolled ---

  sendPower(): void {
    this.askForMore(power);
  }
  sendMain(): void {
    this.askForMore(main);
  }

  private askForMore(tab: RankTabEnum): void {
    // Page 1 is the last one asked for, so later scrolls send nothing.
    if (this.rankings[tab].page) return;
    this.rankings[tab].page = 1;
    void WskMgr.ins.sendRank(rankTypeOf(tab), 1);
  }

  /** A page has come. It is drawn when its tab shows. */
  take({ rankType, rankingInfos: list, index, value }: Message<'ranking.RankingSetInfo'>): void {
    const tab = tabOf(rankType);
    const ranking = this.rankings[tab];
    // A rank type that has no tab here is ignored.
    if (!ranking) return;
    const [Num1, Num2, Num3] = list.map(({ likeCount }) => likeCount);
    // An answer replaces the list, it is not appended. Of ten pilots the first three go to the
    // podium and seven to below.
    ranking.list = list;
    ranking.below = list.slice(places.length);
    ranking.mine = { index, value, head: { name: playerRecord().playerInfo.name } };
    ranking.likes = { Num1, Num2, Num3 };
    if (this.node.live && tab === this.tap) this.initUI();
  }

  // --- what shows ---

  override initUI(): void {
    const isPower = this.tap === power;
    this.powerNode.active = isPower;
    this.mainNode.active = !isPower;
    if (isPower) this.initPower();
    else this.initMain();
  }

  initPower(): void {
    this.showRanking(power, 'leaderUI_power', this.sv1);
  }
  initMain(): void {
    this.showRanking(main, 'leaderUI_main', this.sv2);
  }

  private showRanking(tab: RankTabEnum, title: string, sv: Node): void {
    const ranking = this.rankings[tab];
    // Must be read before the podium is drawn, which opens its places for likes only if at least
    // one is left.
    ranking.likesLeft = this.getDailyLikeNum(rankTypeOf(tab));
    this.setTopPlayerInfo(ranking.list, tab, ranking.likesLeft);
    this.lbl_midName.text = i18nMgr.t(title);
    if (ranking.mine) this.playerLeader.refresh(ranking.mine, tab);
    const list = sv.getComponent(viewListView);
    if (list && ranking.below.length) showList(list, ranking.below.length);
  }

  setTopPlayerInfo(list: readonly Pilot[], tab: RankTabEnum, likesLeft: number): void {
    const { likes } = this.rankings[tab];
    this.leaderTop.forEach((place, i) => {
      place.refresh(list[i], tab);
      // Taken from the stored likes, not from the pilot, so that a like given just now survives a
      // change of tabs.
      place.showLikes(likes?.[places[i]]);
      place.isOpen = likesLeft >= 1;
    });
  }

  // The delegates of the lists.
  updatePower(_list: viewListView, index: number, cell: Node): void {
    this.showRow(power, index, cell);
  }
  updateMain(_list: viewListView, index: number, cell: Node): void {
    this.showRow(main, index, cell);
  }

  private showRow(tab: RankTabEnum, index: number, cell: Node): void {
    // Row 0 is the fourth pilot, since below starts after the podium.
    const pilot = this.rankings[tab].below[index];
    if (pilot) cell.getComponent(leader_item)?.refresh(pilot, tab);
  }

  // --- likes ---

  override follow(): void {
    this.checkLikeNum();
  }

  getDailyLikeNum(rankType: number): number {
    return likesLeft(rankType);
  }

  touchLike(_touch: unknown, place: number | string): void {
    const tab = this.powerNode.active ? power : main;
    const { list, likesLeft } = this.rankings[tab];
    // The place may arrive as text, such as '2' for the third pilot. A place without a pilot does
    // nothing.
    const pilot = list[Number(place)];
    if (!pilot?.head) return;
    if (likesLeft < 1) return say('leaderUI_noLikes');
    this.addLikeNum(Number(place), rankTypeOf(tab));
    void WskMgr.ins.sendPlayerGiveRank(pilot.head.playerId, rankTypeOf(tab));
    this.playLikeEffect(Number(place));
  }

  /** Shows the like before the server has confirmed it. */
  addLikeNum(place: number, rankType: number): void {
    const likes = this.rankings[tabOf(rankType)]?.likes;
    if (!likes) return;
    // A place without a count starts at 0, so its first like shows 1; 41 becomes 42. It is stored
    // as well as shown, for the next drawing.
    const count = (likes[places[place]] ?? 0) + 1;
    likes[places[place]] = count;
    this.leaderTop[place].showLikes(count);
  }

  playLikeEffect(place: number): void {
    this.leaderTop[place].playLikeEffect();
  }

  checkLikeNum(): void {
    for (const tab of [power, main]) this.rankings[tab].likesLeft = this.getDailyLikeNum(rankTypeOf(tab));
    // Only closes places. Opening them again is left to setTopPlayerInfo, at the next drawing.
    if (this.rankings[this.tap].likesLeft <= 0) for (const place of this.leaderTop) place.isOpen = false;
  }

  // --- taps ---

  touchTapPower = (): void => this.choose(power);
  touchTapMain = (): void => this.choose(main);

  private choose(tab: RankTabEnum): void {
    click();
    // Set before initUI, which draws whichever tab is stored here.
    this.tap = tab;
    this.at(`all/toggle/toggle${tab + 1}`, Toggle).setChecked(true);
    this.initUI();
  }

  touchEnd(): void {
    this.touchClose();
  }
}

register('LeaderboardUI', LeaderboardUI);
