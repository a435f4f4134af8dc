import { Label, type Node, register, Toggle } from 'engine';
import { showList } from 'client/Tool/GridList/showList';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { Message } from 'client/Tool/netWork/protobufBundle/Message';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import CommonExcel from 'client/Script/data/CommonExcel';
import { leader_item, type Ranked } from 'client/Script/game/item/leader_item';
import { playerRecord } from 'client/Script/game/manager/record';
import { click } from 'client/Script/game/util/click';
import { say } from 'client/Script/game/util/say';
import { PodiumPlace } from './leaderboard/PodiumPlace';
import { TemplateUI } from './TemplateUI';

type Pilot = Message<'ranking.RankingIndex'>;
/** Likes of the first three. */
type Likes = Partial<Record<'Num1' | 'Num2' | 'Num3', number>>;

export enum RankTabEnum {
  power = 0,
  main = 1,
}

const { power, main } = RankTabEnum;
const places = ['Num1', 'Num2', 'Num3'] as const;
/** The servers count the rankings from 1. */
const rankTypeOf = (tab: RankTabEnum) => tab + 1;

/** The best pilots, by power and by level. */
export class LeaderboardUI extends TemplateUI {
  static ins: LeaderboardUI;

  override shows = ['playerInfo'] as const;

  tap = power;
  /** The highest page that has been asked for. It brings the ones before it too. */
  powerPage = 0;
  mainPage = 0;
  powerList: Pilot[] = [];
  mainList: Pilot[] = [];
  /** Those below the podium. */
  underPowerList: Pilot[] = [];
  underMainList: Pilot[] = [];
  playerPowerInfo: Ranked | undefined;
  playerMainInfo: Ranked | undefined;
  powerLikeList: Likes | undefined;
  mainLikeList: Likes | undefined;
  /** Likes that the player has left today. */
  canLikeNum = 0;
  canLikeNum2 = 0;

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
  }

  override start(): void {
    this.powerList = [];
    this.mainList = [];
    this.underPowerList = [];
    this.underMainList = [];
    this.playerPowerInfo = this.playerMainInfo = undefined;
    this.powerLikeList = this.mainLikeList = undefined;
    this.tap = power;
    for (const place of this.leaderTop) place.clearEffects();
    this.at('all/toggle/toggle1', Toggle).setChecked(true);
    const pages = [
      [power, this.powerPage],
      [main, this.mainPage],
    ];
    for (const [tab, page] of pages.sort((a, b) => b[1] - a[1]))
      void WskMgr.ins.sendRank(rankTypeOf(tab), page);
    this.sv1.on('scroll-ended', this.sendPower, this);
    this.sv2.on('scroll-ended', this.sendMain, this);
  }

  // --- further pages, when the list has been scrolled ---

  sendPower(): void {
    if (this.powerPage) return;
    this.powerPage = 1;
    void WskMgr.ins.sendRank(rankTypeOf(power), 1);
  }

  sendMain(): void {
    if (this.mainPage) return;
    this.mainPage = 1;
    void WskMgr.ins.sendRank(rankTypeOf(main), 1);
  }

  /** A page has come. It is drawn when its tab shows. */
  take({ rankType, rankingInfos: rows, index, value }: Message<'ranking.RankingSetInfo'>): void {
    const [Num1, Num2, Num3] = rows.map(({ likeCount }) => likeCount);
    const mine = { index, value, head: { name: playerRecord().playerInfo.name } };
    const below = rows.slice(places.length);
    if (rankType === rankTypeOf(power)) {
      this.powerList = rows;
      this.underPowerList = below;
      this.playerPowerInfo = mine;
      this.powerLikeList = { Num1, Num2, Num3 };
    } else if (rankType === rankTypeOf(main)) {
      this.mainList = rows;
      this.underMainList = below;
      this.playerMainInfo = mine;
      this.mainLikeList = { Num1, Num2, Num3 };
    }
    if (this.node.live && rankType === rankTypeOf(this.tap)) this.initUI();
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
    this.canLikeNum = this.getDailyLikeNum(rankTypeOf(power));
    this.setTopPlayerInfo(this.powerList, power, this.canLikeNum);
    this.showRows('leaderUI_power', this.playerPowerInfo, this.sv1, this.underPowerList);
  }

  initMain(): void {
    this.canLikeNum2 = this.getDailyLikeNum(rankTypeOf(main));
    this.setTopPlayerInfo(this.mainList, main, this.canLikeNum2);
    this.showRows('leaderUI_main', this.playerMainInfo, this.sv2, this.underMainList);
  }

  private showRows(key: string, mine: Ranked | undefined, sv: Node | null, rows: readonly Pilot[]): void {
    this.lbl_midName.text = i18nMgr.t(key);
    if (mine) this.playerLeader.refresh(mine, this.tap);
    const list = sv?.getComponent(viewListView);
    if (list && rows.length) showList(list, rows.length);
  }

  setTopPlayerInfo(list: readonly Pilot[], tab: RankTabEnum, likesLeft: number): void {
    const likes = tab === power ? this.powerLikeList : this.mainLikeList;
    this.leaderTop.forEach((place, i) => {
      place.refresh(list[i], tab);
      place.showLikes(likes?.[places[i]]);
      place.isOpen = likesLeft >= 1;
    });
  }

  // The delegates of the lists.
  updatePower(_list: viewListView, index: number, cell: Node): void {
    const pilot = this.underPowerList[index];
    if (pilot) cell.getComponent(leader_item)?.refresh(pilot, power);
  }
  updateMain(_list: viewListView, index: number, cell: Node): void {
    const pilot = this.underMainList[index];
    if (pilot) cell.getComponent(leader_item)?.refresh(pilot, main);
  }

  // --- likes ---

  override follow(): void {
    this.checkLikeNum();
  }

  getDailyLikeNum(rankType: number): number {
    const { allGiveRankMap } = playerRecord().playerInfo;
    const given = allGiveRankMap?.findLast(({ key }) => key === rankType);
    return given ? CommonExcel.common.rankLikeNum - given.value : 0;
  }

  touchLike(_touch: unknown, place: number | string): void {
    const isPower = this.powerNode.active !== false;
    const pilot = (isPower ? this.powerList : this.mainList)[Number(place)];
    if (!pilot?.head) return;
    if ((isPower ? this.canLikeNum : this.canLikeNum2) < 1) return say('leaderUI_noLikes');
    const rankType = rankTypeOf(isPower ? power : main);
    this.addLikeNum(Number(place), rankType);
    void WskMgr.ins.sendPlayerGiveRank(pilot.head.playerId, rankType);
    this.playLikeEffect(Number(place));
  }

  /** Shows the like before the server has confirmed it. */
  addLikeNum(place: number, rankType: number): void {
    const likes = rankType === rankTypeOf(power) ? this.powerLikeList : this.mainLikeList;
    if (!likes) return;
    const count = (likes[places[place]] ?? 0) + 1;
    likes[places[place]] = count;
    this.leaderTop[place].showLikes(count);
  }

  playLikeEffect(place: number): void {
    this.leaderTop[place].playLikeEffect();
  }

  checkLikeNum(): void {
    this.canLikeNum = this.getDailyLikeNum(rankTypeOf(power));
    this.canLikeNum2 = this.getDailyLikeNum(rankTypeOf(main));
    const left = this.tap === power ? this.canLikeNum : this.canLikeNum2;
    if (left <= 0) for (const place of this.leaderTop) place.isOpen = false;
  }

  // --- taps ---

  touchTapPower = (): void => this.choose(power);
  touchTapMain = (): void => this.choose(main);

  private choose(tab: RankTabEnum): void {
    click();
    this.tap = tab;
    this.at(`all/toggle/toggle${tab + 1}`, Toggle).setChecked(true);
    this.initUI();
  }

  touchEnd(): void {
    this.sv1.off('scroll-ended', this.sendPower, this);
    this.sv2.off('scroll-ended', this.sendMain, this);
    this.touchClose();
  }
}

register('LeaderboardUI', LeaderboardUI);
