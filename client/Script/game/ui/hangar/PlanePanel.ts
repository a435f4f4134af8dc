/*
 * Lists the planes of the table, owned or not, and shows the selected one with its figures,
 * buttons and skill. show comes first: setPanelList adds the planes that are lacking and picks a
 * selection, and setSelectPlaneInfo then draws it. The selection is kept as an id and looked up in
 * nowPlaneList by each method that needs the plane. Taps send requests to the server or open
 * PlaneUpUI; they don't change the records themselves.
 */
import { type Node, register, type Skeleton, Sprite } from 'engine';
import { setButtonOpacity } from 'client/Tool/define/nodes';
import { AlignmentLabel } from 'client/Tool/AlignmentLabel';
import { type Amount, amountsOf } from 'client/Tool/define/cells';
import { showList } from 'client/Tool/GridList/showList';
import type { viewListView } from 'client/Tool/GridList/viewListView';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { AlgoMath } from 'client/Script/AlgoMath';
import type { ListedPlane } from 'client/Script/data/GameInfo';
import PlayerPlaneExcel from 'client/Script/data/PlayerPlaneExcel';
import SkillExcel from 'client/Script/data/SkillExcel';
import { rowsOf } from 'client/Script/data/Table';
import { skillAttribute } from 'client/Script/formulas/planes';
import type { plane_item } from 'client/Script/game/item/plane_item';
import type { skillTips } from 'client/Script/game/item/skillTips';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { playerRecord } from 'client/Script/game/manager/record';
import { RedDotLogic } from 'client/Script/game/manager/RedDotLogic';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { click } from 'client/Script/game/util/click';
import { enough, isCovered, tooFew } from 'client/Script/game/util/costs';
import { NodeHelper } from 'client/Script/game/util/NodeHelper';
import { say } from 'client/Script/game/util/say';
import { showPicture, showPlane } from 'client/Script/game/util/showAsset';
import { type SkillRecord, skillRecord } from 'client/Script/game/util/skillRecord';
import { planeOrder } from './listOrder';

/**
 * What it takes to merge a plane. The first cost in its row counts, and it is the one shown,
 * checked and sent; without a row or a cost the result is undefined.
 */
const shardsOf = (planeId: number): Amount | undefined =>
  amountsOf(PlayerPlaneExcel.plane[planeId]?.mergeItemList)[0];

/** All planes, and the selected one in its figures. */
export class PlanePanel extends NodeHelper {
  /** The player's own list: the planes that he lacks are added to it. */
  nowPlaneList: ListedPlane[] = [];
  /** The selected plane. Answers bring new records, so that its id alone is kept. */
  selectPlaneId = 0;

  viewListView!: viewListView;
  PlayPlaneSp!: Skeleton;
  skillTipsFun!: skillTips;

  /**
   * Null while nothing is selected or the id isn't in the list; the callers then do nothing.
   */
  get selectPlaneInfo(): ListedPlane | null {
    return this.nowPlaneList.find(({ planeId }) => planeId === this.selectPlaneId) ?? null;
  }

  show(): void {
    // Must run before the selected plane is drawn, as it fills the list in which that plane is
    // looked up and sets the first selection.
    this.setPanelList(playerRecord().planeInfos ?? []);
    this.setSelectPlaneInfo();
    const { selectPlaneInfo: plane } = this;
    if (!plane) return;
    showPlane(this.PlayPlaneSp, plane.planeId);
    const skill = SkillExcel.skill[AlgoMath.getUsePlaneSkill(plane.planeId)];
    showPicture(this.at('btn_skill/skillSP').getComponent(Sprite), skill?.skillIcon ?? '');
  }

  // --- the list ---

  setPanelList(list: ListedPlane[]): void {
    // Planes added by an earlier call are in this set as well, so showing the panel again adds
    // none twice.
    const listed = new Set(list.map(({ planeId }) => planeId));
    for (const [planeId, { quality }] of rowsOf(PlayerPlaneExcel.plane)) {
      if (listed.has(planeId)) continue;
      // A plane that is lacking gets a record with no stars and no attributes. isNotGet tells it
      // from an owned one, so code that reads this list must check that mark.
      list.push({ attrInfos: [], isDrive: false, planeId, quality, star: 0, isNotGet: true } as ListedPlane);
    }
    this.nowPlaneList = list;
    // A selection already made is kept. Otherwise the plane in use is taken: with planes 1 and 2
    // and the second in use, the id becomes 2. Without one it stays 0.
    this.selectPlaneId ||= list.find(({ isDrive }) => isDrive)?.planeId ?? 0;
    this.sortPlaneList();
    showList(this.viewListView, list.length);
  }

  sortPlaneList(): void {
    // Sorts in place, and before showList runs, so that the cells' indexes fit the new order.
    this.nowPlaneList.sort(planeOrder);
  }

  updatePlaneItem(_list: viewListView, index: number, cell: Node): void {
    const plane = this.nowPlaneList[index];
    if (plane) cell.getComponent<plane_item>('plane_item')?.refresh(plane);
  }

  selectPlane(plane: ListedPlane): void {
    click();
    this.selectPlaneId = plane.planeId;
    // The open tip belongs to the plane selected before.
    this.hideSkillTips();
    this.show();
  }

  // --- the selected plane ---

  setSelectPlaneInfo(): void {
    const { selectPlaneInfo: plane } = this;
    const row = PlayerPlaneExcel.plane[plane?.planeId ?? 0];
    if (!plane || !row) return;
    this.write('lbl_quality', row.quality);
    this.write('lbl_planeName', i18nMgr.t(row.name));
    this.write('lbl_planeFight', AlgoMath.getPlanePower(plane.planeId));
    // A figure that is zero or empty in the row is shown as 1.
    this.write('lbl_planeATK', row.atk || 1);
    this.write('lbl_planeDEF', row.hp || 1);

    // Records without the mark count as owned.
    const isMissing = plane.isNotGet === true;
    const canDeploy = !plane.isDrive && !isMissing;
    setButtonOpacity(this.at('btn_chuzhan'), canDeploy);
    // A plane that is lacking gets the second wording too, but its button is hidden just below.
    this.write('btn_chuzhan/face/lbl_chuzhan', i18nMgr.t(canDeploy ? 'tips_fight' : 'tips_fighting'));
    // An owned plane offers training and use, one that is lacking offers merging and its shards;
    // the two groups are never active together.
    for (const name of ['btn_peiyang', 'btn_chuzhan']) this.at(name).active = !isMissing;
    for (const name of ['btn_fuse', 'shards']) this.at(name).active = isMissing;
    if (isMissing) this.showShards(plane.planeId);
    else {
      this.at('btn_peiyang/redDot_planeCulbtn').active = RedDotLogic.checkPlaneStarUp(false, plane.planeId);
    }
  }

  private showShards(planeId: number): void {
    const label = this.at('shards').getComponent(AlignmentLabel);
    const cost = shardsOf(planeId);
    if (!label?.label || !cost) return;
    // Held against needed: 12 shards of 30 read "12/30".
    label.text = `${DataMgr.ins.getItem(cost.id)}/${cost.num}`;
    label.label.node.color = isCovered([cost]) ? enough : tooFew;
  }

  /**
   * Sends the request alone. The plane is marked as in use later, by setSelectPlaneDrive.
   */
  touchSetPlaneDirver(): void {
    click();
    if (this.selectPlaneInfo) void WskMgr.ins.sendPlaneDrive(this.selectPlaneInfo.planeId);
  }

  /** The server has agreed. */
  setSelectPlaneDrive(): void {
    const { selectPlaneInfo: plane } = this;
    if (plane) plane.isDrive = true;
  }

  touchPlaneUp(): void {
    const { selectPlaneInfo: plane } = this;
    if (!plane) return;
    click();
    UIMgr.SubUI('PlaneUpUI', { data: plane.planeId, opener: this });
  }

  touchConflatePlane(): void {
    const cost = this.selectPlaneInfo && shardsOf(this.selectPlaneInfo.planeId);
    if (!cost) return;
    // Without enough shards the player is told so and no request goes out.
    if (!isCovered([cost])) return say('tips_noDebris');
    void WskMgr.ins.sendItemMerge(cost.id, cost.num);
  }

  // --- its skill ---

  touchShowSkill(): void {
    click();
    const { selectPlaneInfo: plane } = this;
    if (!plane) return;
    // Below the first star the skill comes from AlgoMath. Planes that are lacking have star 0, so
    // their empty attrInfos are never searched.
    if (plane.star < 1) return this.showSkill(skillRecord(AlgoMath.getUsePlaneSkill(plane.planeId)));
    for (const { id, value } of plane.attrInfos) {
      // From the first star on, the value of this attribute is the id of the skill.
      if (id === skillAttribute) this.showSkill(skillRecord(Number(value)));
    }
  }

  showSkill(data: SkillRecord, worldPos?: { x: number; y: number }): void {
    this.skillTipsFun.show(data, worldPos);
  }

  hideSkillTips(): void {
    this.skillTipsFun.hide();
  }
}

register('PlanePanel', PlanePanel);
