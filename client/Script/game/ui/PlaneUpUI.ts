/*
 * Turns the plane id it is opened with into a view of that plane's stars: the level reached, the
 * price of the next one and a row for each. initUI looks up the plane, leaves its id and record in
 * fields, and hands on to showStars, initList and the model in turn. showStars leads on to
 * showCost, which notes in isupstar whether the price is covered. touchUpStar judges a tap by that
 * flag and by PlaneInfo, so both must be fresh from a redraw. The new star is asked of the server;
 * nothing here counts it up.
 */
import { Layout, type Node, ProgressBar, register, Skeleton, Sprite } from 'engine';
import { amountsOf } from 'client/Tool/define/cells';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import type { PlaneInfo } from 'client/Script/data/GameInfo';
import ItemExcel from 'client/Script/data/ItemExcel';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import { growth } from 'client/Script/formulas/growth';
import { addCell } from 'client/Script/game/item/addCell';
import type { planeUp_Item } from 'client/Script/game/item/planeUp_Item';
import { skillTips } from 'client/Script/game/item/skillTips';
import { AudiosMgr } from 'client/Script/game/manager/AudiosMgr';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { isCovered } from 'client/Script/game/util/costs';
import { green, red, white } from 'client/Script/game/util/markup';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { say } from 'client/Script/game/util/say';
import { showPicture, showPlane } from 'client/Script/game/util/showAsset';
import type { SkillRecord } from 'client/Script/game/util/skillRecord';
import { endEffects } from './hangar/endEffects';
import { TemplateUI } from './TemplateUI';

const starWidth = 47;
const rowHeight = 127;

/** Gives one of the player's planes its next star, and shows what each star brings. */
export class PlaneUpUI extends TemplateUI {
  /** The plane's id. */
  declare ui_data?: number;
  override shows = ['itemPackage', 'planeInfos'] as const;

  planeID = 0;
  PlaneInfo: PlaneInfo | undefined;
  /** The next star can be paid. */
  isupstar = false;
  content!: Node;
  skillTipsFun!: skillTips;

  override onLoad(): void {
    this.content = this.at('all/sv/view/content');
    this.skillTipsFun = this.at('all/skillTips', skillTips);
  }

  override start(): void {
    this.hideSkillTips();
    this.initUI();
  }

  override beforeCloseUI(): void {
    endEffects(this.node);
  }

  private progress(name: string, share: number): void {
    this.at(`all/${name}`, ProgressBar).progress = share;
  }
  /**
   * Zero for a plane without a table of stars, which showStars then treats as standing at its
   * highest.
   */
  private get maxStar(): number {
    return growth.planeStars[this.planeID]?.max ?? 0;
  }

  override initUI(): void {
    if (!this.ui_data) return;
    this.planeID = this.ui_data;
    this.PlaneInfo = AlgoMath.getPlaneInfo(this.planeID);
    const row = PlayerPlaneExcel.plane[this.planeID];
    if (!this.PlaneInfo || !row) return;
    this.write('all/title/lbl_title', i18nMgr.t(row.name));
    this.showStars(this.PlaneInfo.star, this.maxStar);
    this.initList();
    showPlane(this.at('all/PlayPlaneSp', Skeleton), this.planeID);
  }

  /**
   * With star 2 of 5, pb_star stands at 0.4 and pb_starUp at 0.6, the level after the next rise. A
   * max of 0 gives empty bars instead of a division by zero. At the highest star the price is not
   * looked up, and the panel that would show it is hidden.
   */
  private showStars(star: number, max: number): void {
    const isHighest = star >= max;
    this.progress('pb_star', max ? star / max : 0);
    this.progress('pb_starUp', max ? (star + 1) / max : 0);
    this.at('all/upPanel').active = !isHighest;
    this.at('all/starZero').active = !isHighest;
    this.at('all/img_max').active = isHighest;
    this.at('all/starMax').width = isHighest ? starWidth * max : 0;
    if (!isHighest) this.showCost(AlgoMath.getPlaneStarUpInfoForStar(this.planeID, star + 1)?.costList);
  }

  private showCost(costList: string | undefined): void {
    // The first entry of the list is the whole price as far as this panel goes; amounts behind it
    // are neither shown nor checked.
    const [cost] = amountsOf(costList);
    if (!cost) return;
    const item = ItemExcel.item[cost.id];
    const held = DataMgr.ins.getItem(cost.id);
    // Capped, since a player may hold more than the price: 30 of 40 fills the bar to 0.75, and 90
    // of 40 fills it to 1.
    const share = Math.min(1, held / cost.num);
    this.isupstar = isCovered([cost]);
    showPicture(this.at('all/upPanel/iconbg', Sprite), `icon_quality${item?.quality ?? 0}`);
    showPicture(this.at('all/upPanel/icon', Sprite), item?.icon ?? '');
    this.progress('upPanel/pbUp', share);
    const count = (this.isupstar ? green : red)(String(held));
    this.write('all/upPanel/lbl_desc', white(`${i18nMgr.t(item?.name)}: `) + count + white(`/${cost.num}`));
    // Rounded down, so that 199 of 200 reads 99% and the label does not promise a full price too
    // early.
    this.write('all/upPanel/pbUp/lbl_uph', `${Math.floor(100 * share)}%`);
  }

  /** A row for each star. They come a frame later, when the former ones are gone. */
  initList(): void {
    this.content.clearChildren(true);
    // Drops a run that is still waiting, so that several redraws within a frame fill the list
    // once.
    this.unschedule(this.addRows);
    this.scheduleOnce(this.addRows);
  }

  /**
   * An arrow function in a field: it keeps its `this` when the scheduler calls it, and unschedule
   * finds it again because it is the same function each time.
   */
  private readonly addRows = (): void => {
    const stars = growth.planeStars[this.planeID];
    const content = this.content;
    if (!stars) return;
    // Star 0 has a row of its own, so both ends count: a max of 5 gives up to six rows.
    for (let star = 0; star <= stars.max; star++) {
      const row = stars[star];
      if (!row) continue;
      const cell = addCell('planeUp_Item', content);
      // The flag is true for stars still ahead: at star 2, rows 0 to 2 get false and the later
      // ones true. PlaneInfo is set by then, as initUI turns back before initList without it.
      cell?.getComponent<planeUp_Item>('planeUp_Item')?.refresh(row, this.PlaneInfo!.star < star);
    }
    // Counts the cells really added, not the stars, as either a row or its cell may be lacking.
    // Six cells make 752: 6 times 127, less 10.
    content.height = rowHeight * content.children.length - 10;
    content.getComponent(Layout)?.update();
  };

  touchUpStar(): void {
    if (this.PlaneInfo?.star === this.maxStar) return say('tips_planeUpMax');
    if (!this.isupstar) return say('tips_planeUpLack');
    void WskMgr.ins.sendPlaneUpStar(this.planeID);
  }

  playPlaneUpStarEffect(): void {
    ResUtil.playEffectOver('sound_plane_upStar', this.node, this.at('all/PlayPlaneSp'), false);
    AudiosMgr.play('sound_plane_upStar');
  }

  showSkill(skill: SkillRecord, worldPos?: { x: number; y: number }): void {
    this.skillTipsFun.show(skill, worldPos);
  }

  hideSkillTips(): void {
    this.skillTipsFun.hide();
  }

  override touchClose(): void {
    this.closeUI();
  }
}

register('PlaneUpUI', PlaneUpUI);
