/*
 * Shows the missions of the current chapter, how many of them are claimed and the chest at its
 * end; once the last chest is claimed, a notice takes their place. The chapter number counts from
 * 1 and ties it all together: it picks the chest's mission by position and the story missions by
 * their mainId. initStory moves it on before anything is drawn, and title, chest and taps read it
 * afterwards.
 */
import { type Label, type Node, type ProgressBar, register } from 'engine';
import type { viewListView } from 'client/Tool/GridList/viewListView';
import { extractAndReplaceContent } from 'client/Tool/i18n/extractAndReplaceContent';
import { i18nMgr } from 'client/Tool/i18n/i18nMgr';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import MissionExcel from 'client/Script/data/MissionExcel';
import { showPreview } from 'client/Script/game/item/itemRow';
import {
  awardItems,
  type Mission,
  MissionState,
  missionsOf,
  MissionType,
} from 'client/Script/game/util/missions';
import { byState, MissionTab } from './MissionTab';
import type { RewardChest } from './RewardChest';

/** The story: the missions of one chapter after another, each with a chest at its end. */
export class StoryMissions extends MissionTab {
  /** Title, progress and chest of the chapter. */
  head!: Node;
  lbl_chapter!: Label;
  lbl_storyNum!: Label;
  slider_story!: ProgressBar;
  chest!: RewardChest;
  /** Says that there is no further chapter. */
  completed!: Node;
  chapterNum = 1;

  /** The missions in the order of the list. */
  nowStoryList: Mission[] = [];

  initStory(): void {
    const chests = missionsOf(MissionType.chapter);
    // Goes on from the stored chapter and never back. With three chapters and the first two chests
    // claimed it stops at 3, and stays there when the third is claimed too, so the index remains
    // within the list. This relies on missionsOf giving the chests in the order of the chapters.
    while (isClaimed(chests[this.chapterNum - 1]) && this.chapterNum < chests.length) this.chapterNum++;
    const isOver = isClaimed(chests.at(-1));
    for (const node of [this.head, this.list.node]) node.active = !isOver;
    this.completed.active = isOver;
    // Title, chest and list are hidden by now and keep what they showed last.
    if (isOver) return;
    const missions = missionsOf(MissionType.story).filter(
      ({ missionId }) => MissionExcel.mission[missionId]?.mainId === this.chapterNum,
    );
    // A mission that is complete but not yet claimed doesn't count: two claimed of five give "2/5"
    // and a bar at 0.4.
    this.showProgress(missions.filter(isClaimed).length, missions.length);
    this.chest.show(this.isChestDue ? 'due' : 'closed');
    this.nowStoryList = missions;
    this.soreStoryList();
    this.show(this.nowStoryList);
  }

  soreStoryList(): void {
    this.nowStoryList.sort(byState);
  }

  /** The list's delegate. */
  updateStory(_list: viewListView, index: number, cell: Node): void {
    this.bind(cell, this.nowStoryList, index);
  }

  private showProgress(claimed: number, all: number): void {
    const title = extractAndReplaceContent(i18nMgr.t('task_storyChapter'), this.chapterNum);
    this.lbl_chapter.text = title;
    this.lbl_storyNum.text = `${claimed}/${all}`;
    this.slider_story.progress = claimed / all;
  }

  /**
   * Looked up at each use instead of being kept, so a tap goes by what missionsOf says at that
   * moment and not by what was last drawn.
   */
  private get chestMission(): Mission | undefined {
    return missionsOf(MissionType.chapter)[this.chapterNum - 1];
  }

  private get isChestDue(): boolean {
    return this.chestMission?.state === MissionState.complete;
  }

  touchStoryBoxItem(): void {
    if (this.isChestDue) void WskMgr.ins.sendMissionAllFinish(MissionType.chapter, '0');
    else this.showStoryReward();
  }

  private showStoryReward(): void {
    const row = MissionExcel.mission[this.chestMission?.missionId ?? 0];
    // A chest whose mission has no row shows no preview.
    if (row) showPreview(this.awardList, awardItems(row.awardId), this.chest);
  }
}

/**
 * A missing mission counts as not claimed. So an empty list of chapters ends the search at once
 * and isn't taken for a finished story.
 */
const isClaimed = (mission: Mission | undefined): boolean => mission?.state === MissionState.claimed;

register('StoryMissions', StoryMissions);
