/*
 * Draws one row of the daily mission list and looks after the guide finger on the first row. The
 * base class handles the redraw check and the buttons, while this class fills in the texts and the
 * bar. Whether the hint is over is kept in `DataMgr`, shared by all cells; the finger node is held
 * by the cell that added it.
 */
import { type Label, type Node, type ProgressBar, register, type RichText } from 'engine';
import type { AlignmentArray } from 'client/Tool/AlignmentArray';
import type { MissionRow } from 'client/Script/data/economy/rows';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { FingerGuideEnum, FingerMgr } from 'client/Script/game/manager/FingerMgr';
import { awardItems, type Mission, MissionType } from 'client/Script/game/util/missions';
import { MissionCell } from './MissionCell';

const hint = FingerGuideEnum.guide_task_daily;

/** A daily mission. A finger points at the first one until the player has followed or claimed one. */
export class daily_item extends MissionCell {
  lbl_taskName!: Label;
  /** The count of the reward, with its icon. */
  lbl_num!: AlignmentArray;
  /** Spelled so in every prefab. */
  lbl_porgress!: RichText;
  slider_daily!: ProgressBar;
  btn_dailyGo!: Node;
  btn_dailyCla!: Node;
  btn_dailyCom!: Node;
  finger: Node | null = null;

  protected get buttons() {
    return { go: this.btn_dailyGo, claim: this.btn_dailyCla, done: this.btn_dailyCom };
  }

  override refresh(record: Mission, index: number): void {
    // This returns early when nothing has changed, but the finger is still checked afterwards,
    // since the hint may have ended in the meantime.
    super.refresh(record, index);
    this.pointAtButton();
  }

  protected draw(row: MissionRow, isReached: boolean): void {
    this.lbl_taskName.text = this.nameOf(row);
    for (const { num } of awardItems(row.awardId)) this.lbl_num.setString([String(num)]);
    const color = isReached ? '#00ff00' : '#ffffff';
    this.lbl_porgress.text = `<color=${color}>${this.progress}</color>/<color=#ffffff>${row.num}</color>`;
    // Progress 3 of 4 fills the bar to 0.75.
    this.slider_daily.progress = Math.min(1, this.progress / row.num);
  }

  private pointAtButton(): void {
    // A finger that has since left this node is only forgotten, not removed.
    if (this.finger?.parent !== this.node) this.finger = null;
    if (this.index !== 0 || DataMgr.ins.checkotherGuideOver(hint)) this.dropFinger();
    else if (!this.finger) {
      // This may yield no finger; the field then stays null and the next refresh tries again.
      this.finger = FingerMgr.ins.addFinger(hint, this.btn_dailyGo.position, this.node);
      // It comes from below: the word stays free.
      if (this.finger) this.finger.angle = -36;
    }
    // Raises the row above its siblings while it holds the finger, and puts it back when the node
    // shows another mission.
    this.node.zIndex = this.finger ? 1 : 0;
  }

  /**
   * The finger is removed by its hint, not by its node, so a cell that holds none must not ask for
   * it: it could take away another row's.
   */
  private dropFinger(): void {
    if (this.finger) FingerMgr.ins.removeFinger(hint);
    this.finger = null;
  }

  override touchJump(): void {
    // Only following the first row settles the hint, whereas a claim on any row does. The finger
    // itself goes at a later refresh.
    if (this.index === 0) DataMgr.ins.setOtherGuideOver(hint, true);
    super.touchJump();
  }

  touchClaim(): void {
    this.claimAll(MissionType.daily);
    DataMgr.ins.setOtherGuideOver(hint, true);
    this.dropFinger();
  }
}

register('daily_item', daily_item);
