/*
 * Draws a story mission with its name, progress and rewards, on top of what MissionCell provides.
 * draw stores the row before it calls creatorItem, which reads the rewards from it. The reward
 * cells come from a pool and are held in StoryAward until the next drawing.
 */
import { type Label, type Node, type ProgressBar, register, type RichText } from 'engine';
import type { MissionRow } from 'client/Script/data/economy/rows';
import MissionExcel from 'client/Script/data/MissionExcel';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { awardItems, MissionType } from 'client/Script/game/util/missions';
import { showItemRow } from './itemRow';
import { MissionCell } from './MissionCell';

/** A mission of the story's current chapter. */
export class story_item extends MissionCell {
  lbl_taskName!: Label;
  lbl_num!: RichText;
  btn_storyCla!: Node;
  btn_storyGo!: Node;
  btn_storyCom!: Node;
  slider_story!: ProgressBar;
  /** Holds the rewards. */
  content!: Node;
  StoryInfo: MissionRow | undefined;
  StoryAward: Node[] = [];

  protected get buttons() {
    return { go: this.btn_storyGo, claim: this.btn_storyCla, done: this.btn_storyCom };
  }

  protected draw(row: MissionRow, isReached: boolean): void {
    this.StoryInfo = row;
    this.lbl_taskName.text = this.nameOf(row);
    const color = isReached ? '#00ff00' : '#ff8a94';
    this.lbl_num.text = `(<color=${color}>${this.progress}</c>/<color=#ffffff>${row.num}</color>)`;
    // 3 of 4 fill the bar to 0.75. Progress beyond the goal, such as 7 of 5, fills it to 1, while
    // the text still says 7.
    this.slider_story.progress = Math.min(1, this.progress / row.num);
    this.creatorItem();
  }

  creatorItem(): void {
    // The old cells go back to the pool before the new row is made, and the list is replaced at
    // once, so that no cell is returned twice.
    for (const cell of this.StoryAward) PoolMgr.put(cell);
    this.StoryAward = showItemRow(this.content, awardItems(this.StoryInfo!.awardId));
  }

  touchClaim(): void {
    // Claims under the mainId of the mission's row, not under its own missionId.
    this.claimAll(MissionType.story, String(MissionExcel.mission[this.missionId]?.mainId));
  }
}

register('story_item', story_item);
