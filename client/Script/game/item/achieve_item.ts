/*
 * Draws one row of the achievement list on top of the shared mission cell. The base class decides
 * whether a redraw is due and which button shows; this class hands it the buttons and fills in the
 * texts. The reward nodes are kept in `AchieveAward`, so later draws only rewrite the texts.
 */
import { type Label, type Node, register, type RichText } from 'engine';
import type { AlignmentArray } from 'client/Tool/AlignmentArray';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import type { MissionRow } from 'client/Script/data/economy/rows';
import { awardItems, MissionType } from 'client/Script/game/util/missions';
import { showItemRow } from './itemRow';
import { MissionCell } from './MissionCell';

/** An achievement. All of them bring the same, so a cell makes its rewards once. */
export class achieve_item extends MissionCell {
  lbl_desc!: Label;
  lbl_taskName!: RichText;
  /** The count of the reward, beside its caption. */
  lbl_num!: AlignmentArray;
  /** Holds the rewards. */
  content!: Node;
  btn_achieveGo!: Node;
  btn_achieveCla!: Node;
  btn_achieveCom!: Node;
  AchieveInfo: MissionRow | undefined;
  AchieveAward: Node[] = [];
  awardNum = 0;

  protected get buttons() {
    return { go: this.btn_achieveGo, claim: this.btn_achieveCla, done: this.btn_achieveCom };
  }

  protected draw(row: MissionRow, isReached: boolean): void {
    this.AchieveInfo = row;
    this.lbl_desc.text = i18nMgr.t(row.taskDesc);
    // `refresh` has already capped the progress, so 12 of 10 is written as 10/10 in green.
    const color = isReached ? '#00ff00' : row.condition ? '#ff0000' : '#ff8a94';
    const count = `  <color=${color}>${this.progress}</c>/<color=#ffffff>${row.num}</color>`;
    this.lbl_taskName.text = this.nameOf(row) + count;
    // Has to come before the count is written, because it sets `awardNum`. If no cell could be
    // made, the list stays empty and the next draw tries again.
    if (!this.AchieveAward.length) this.creatorItem();
    this.lbl_num.setString([String(this.awardNum)]);
  }

  creatorItem(): void {
    const items = awardItems(this.AchieveInfo!.awardId);
    // With several rewards the count of the last one is shown, and 0 if there are none.
    this.awardNum = items.at(-1)?.num ?? 0;
    this.AchieveAward = showItemRow(this.content, items);
  }

  touchClaim(): void {
    this.claimAll(MissionType.achieve);
  }
}

register('achieve_item', achieve_item);
