/*
 * Shows missions on three pages behind tabs, one page active at a time. Opening marks the locked
 * tabs, picks the first page and runs initUI; a tap on a tab stores it in tap and runs initUI
 * again. That hides open previews, switches the pages, and hands the filling to the chosen page's
 * own init method. Previews are also hidden by the callback given to catchTouches.
 */
import { type Node, register, Toggle } from 'engine';
import { DataMgr } from 'client/Script/game/manager/DataMgr';
import { FingerGuideEnum, FingerMgr } from 'client/Script/game/manager/FingerMgr';
import { isUnlock, showUnlockTips } from 'client/Script/game/manager/game/unlocks';
import { GameUnlockEnum } from 'client/Script/game/type/Enum';
import { click } from 'client/Script/game/util/click';
import { missionsOf, MissionType } from 'client/Script/game/util/missions';
import { Achievements } from './missions/Achievements';
import { DailyMissions } from './missions/DailyMissions';
import type { MissionTab } from './missions/MissionTab';
import { StoryMissions } from './missions/StoryMissions';
import { catchTouches } from './missions/touchCatcher';
import { TemplateUI } from './TemplateUI';

/**
 * The values are places in features, covers and pages, so all of these must keep one order. Toggle
 * nodes carry the value plus 1.
 */
export enum TaskTabEnum {
  daily = 0,
  story = 1,
  achieve = 2,
}

/** By tab. The locks are numbered from 1. */
const features = [GameUnlockEnum.TaskDailyUI, GameUnlockEnum.TaskStoryUI, GameUnlockEnum.TaskAchieveUI];
const covers = ['btn_stopDaily', 'btn_stopStory', 'btn_stop3'];
/** Without all of these there is nothing to show. */
const lists = [
  ['DailyList', MissionType.daily],
  ['StoryList', MissionType.story],
  ['AchieveList', MissionType.achieve],
  ['ChapterList', MissionType.chapter],
] as const;
const openName = 0xb6fffb;
const lockedName = 0x4a6a68;

/** The player's missions in three tabs: today's, the story's, and the achievements. */
export class TaskUI extends TemplateUI {
  static ins: TaskUI;

  override shows = ['itemPackage', 'missionSetInfo'] as const;

  tap = TaskTabEnum.daily;
  Daily!: DailyMissions;
  Story!: StoryMissions;
  Achieve!: Achievements;
  upTouch: Node | null = null;

  override onLoad(): void {
    this.Daily = this.at('all/DailyTop', DailyMissions);
    this.Story = this.at('all/StoryTop', StoryMissions);
    this.Achieve = this.at('all/AchievementTop', Achievements);
  }

  override start(): void {
    this.updateUIUnlock();
    // Story is the fallback whether or not it is unlocked itself.
    this.tap = isUnlock(features[TaskTabEnum.daily]) ? TaskTabEnum.daily : TaskTabEnum.story;
    // Reset at each opening; choose doesn't touch it.
    this.Story.chapterNum = 1;
    this.initUI();
    this.upTouch = catchTouches(this.node, this.upTouch, () => this.hidePreviews());
  }

  private get pages(): MissionTab[] {
    return [this.Daily, this.Story, this.Achieve];
  }

  override initUI(): void {
    DataMgr.ins.setOtherGuideOver(FingerGuideEnum.guide_btn, true);
    this.hidePreviews();
    this.at(`all/toggle/toggle${this.tap + 1}`, Toggle).setChecked(true);
    this.pages.forEach(({ node }, tab) => (node.active = tab === this.tap));
    for (const [name, type] of lists) {
      // One empty list is enough to stop here, whatever the tab: the page has been switched by
      // then but isn't filled.
      if (!missionsOf(type).length) return console.warn(`${name}  is  empty`);
    }
    if (this.tap === TaskTabEnum.daily) this.Daily.initDaily();
    else if (this.tap === TaskTabEnum.story) this.Story.initStory();
    else this.Achieve.initAchieve();
  }

  private hidePreviews(): void {
    for (const page of this.pages) page.hidePreview();
  }

  // --- tabs ---

  touchTapDaily = (): void => this.choose(TaskTabEnum.daily);
  touchTapStory = (): void => this.choose(TaskTabEnum.story);
  touchTapAchieve = (): void => this.choose(TaskTabEnum.achieve);

  /**
   * A tap on the tab in sight goes the same way and fills its page anew.
   */
  private choose(tab: TaskTabEnum): void {
    click();
    this.tap = tab;
    this.initUI();
  }

  /** Lays covers over the tabs that are locked. */
  updateUIUnlock(): void {
    features.forEach((feature, tab) => {
      const isOpen = isUnlock(feature);
      this.at(`all/${covers[tab]}`).active = !isOpen;
      this.at(`all/toggle/toggle${tab + 1}/Background/lbl`).color = isOpen ? openName : lockedName;
    });
  }

  touchLockTips(_touch: unknown, number: number | string): void {
    // Locks count from 1: number 2 asks for features[1], the story.
    showUnlockTips(features[Number(number) - 1]);
  }

  override touchClose(): void {
    // The finger goes when the screen is closed by touchClose; a direct closeUI doesn't come
    // through here.
    FingerMgr.ins.removeFinger(FingerGuideEnum.guide_task_daily);
    super.touchClose();
  }

  /** The texts of the cells are in another language now. */
  clearAllItemMissionId(): void {
    // Reaches the hidden pages too, and leaves it to others to run initUI.
    for (const page of this.pages) page.forgetCells();
  }
}

register('TaskUI', TaskUI);
