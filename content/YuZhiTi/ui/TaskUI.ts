/*
 * Builds the mission popup with its three tabs: daily, story and achievements. Each tab function
 * first builds a panel with its children, then looks up the nodes by path for its component, and
 * adds that component last, since the lookups need the children in place. The panels share the
 * list, the lookup helpers and the row of tabs, while the screen component itself gets no fields
 * here. A lock cover lies over each tab.
 */
import { button, Label, type Node, node, part, prefab, ProgressBar, richText, scrollView } from 'engine';
import { AlignmentArray } from 'client/Tool/AlignmentArray';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { i18nLabel } from 'client/Tool/i18n/i18nLabel';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { Achievements } from 'client/Script/game/ui/missions/Achievements';
import { DailyMissions } from 'client/Script/game/ui/missions/DailyMissions';
import { RewardChest } from 'client/Script/game/ui/missions/RewardChest';
import { StoryMissions } from 'client/Script/game/ui/missions/StoryMissions';
import { TaskUI } from 'client/Script/game/ui/TaskUI';
import { caption, iconSprite, popup, progress, tabs, well } from 'content/kit';
import { preview } from './preview';
import { waitingDot } from './redDots';
import { rewardChest } from './rewardChest';

const size = { width: 900, height: 1564 };
/**
 * Shared by the tabs and their lock covers, so that both move together.
 */
const tabsY = 668;
/**
 * Each cover is 40 narrower than this, 252, and the covers stand 278 apart, which leaves 26
 * between neighbours.
 */
const tabWidth = 292;
/** The list ends here. */
const bottom = -742;

/**
 * Only the upper edge differs between tabs. The height and the middle follow from it: a top of 356
 * gives a height of 1098 around y -193, and 396 gives 1138 around -173.
 */
const list = (cell: string, operation: string, top: number): Node =>
  scrollView('sv', {
    ...{ width: 904, height: top - bottom, y: (top + bottom) / 2 },
    with: [part(viewListView, { poolKey: cell, delegate: { operation }, spaceX: 0, spaceY: 16 })],
  });
/**
 * These helpers find a node by its name or by a path with slashes, so renaming a node in a panel
 * means changing the path that is passed here as well.
 */
const listOf = (panel: Node) => panel.at('sv', viewListView);
const labelOf = (panel: Node, path: string) => panel.at(path, Label);
const barOf = (panel: Node, path: string) => panel.at(path, ProgressBar);

/** Points reach from the left end of the bar, at 0, to the last chest, at 100. */
const dailyBar = { x: -322, width: 672, y: 484 };
/**
 * For example, 20 points give -322 + 134.4 = -187.6, and 100 points give 350, the right end of the
 * bar. Chests and their numbers both use this, so they stay in line.
 */
const chestX = (points: number) => dailyBar.x + (dailyBar.width * points) / 100;

function dailyTab(): Node {
  const gem = iconSprite('diamond', 'diamond', 42, { anchorX: 0, x: -398, y: 574 });
  const diamonds = caption('lbl_dailyNum1', { look: 'number', size: 32, anchorX: 0, y: 574 });
  const words = caption('lbl_daily', { key: 'task_DailyGet', size: 28, anchorX: 0, y: 574 });
  // Only the gem has an x of its own. The number and the words get none here, as this part lines
  // them up in the order of `nodeList`, which is not the order of the children.
  const line = part(AlignmentArray, {
    nodeList: [gem, diamonds, words],
    trueLeftFalseRight: false,
    shifting: 8,
  });
  // The part sits on the number's own node, and the same part, rather than the Label, is handed to
  // `DailyMissions` as `lbl_dailyNum1`.
  diamonds.addComponent(line);
  // The tap carries the points, '20' to '100', and not the index. The last chest is larger and of
  // another kind.
  const chests = [20, 40, 60, 80, 100].map((points, i) =>
    rewardChest(`box${points}`, {
      ...{ x: chestX(points), y: dailyBar.y + 4, size: i === 4 ? 104 : 86, kind: i === 4 ? 2 : 1 },
      ...{ tap: 'touchDailyBoxItem', data: String(points) },
    }),
  );
  const panel = node('DailyTop', {}, [
    well('head', { width: 856, height: 236, y: 494 }),
    words,
    gem,
    diamonds,
    iconSprite('clock', 'clock', 38, { x: 92, y: 574 }),
    caption('lbl_time', { anchorX: 0, align: 'left', x: 112, y: 574, size: 28, width: 294 }),
    progress('slider_daily', {
      width: dailyBar.width,
      height: 26,
      paint: 'gold',
      x: dailyBar.x + dailyBar.width / 2,
      y: dailyBar.y,
    }),
    iconSprite('star', 'star', 112, { x: -356, y: dailyBar.y + 4 }),
    caption('lbl_points', { look: 'over', size: 36, x: -356, y: dailyBar.y - 2, width: 80 }),
    ...chests,
    ...[20, 40, 60, 80, 100].map((points) =>
      caption('lbl', { text: points, look: 'number', size: 28, x: chestX(points), y: 406 }),
    ),
    list('daily_item', 'updateDaily', 356),
    preview('awardList', 604),
  ]);
  // The chests go in from the array, in rising order of points, while the other nodes are looked
  // up. `line` is passed directly because it is a part made above and not a Label.
  panel.addComponent(
    part(DailyMissions, {
      list: listOf(panel),
      awardList: panel.at('awardList'),
      lbl_time: labelOf(panel, 'lbl_time'),
      lbl_dailyNum1: line,
      lbl_points: labelOf(panel, 'lbl_points'),
      slider_daily: barOf(panel, 'slider_daily'),
      icon_dailyList: chests.map((chest) => chest.getComponent(RewardChest)!),
    }),
  );
  return panel;
}

/**
 * The story and achievement tabs put their chest in the same place and differ only in kind and
 * tap.
 */
const sideChest = { x: 336, y: 504, size: 136 };

function storyTab(): Node {
  // The chapter, its bar and their background sit under one `head` node, so that they can be
  // switched as a whole. `completed` starts hidden and overlaps the list's area. The component
  // gets both nodes as well as the list.
  const panel = node('StoryTop', {}, [
    node('head', {}, [
      well('bg', { width: 856, height: 196, y: 514 }),
      caption('lbl_chapter', {
        look: 'title',
        size: 42,
        anchorX: 0,
        align: 'left',
        x: -394,
        y: 558,
        width: 560,
      }),
      progress('slider_story', {
        width: 600,
        height: 40,
        paint: 'gold',
        x: -94,
        y: 480,
        label: 'lbl_storyNum',
      }),
    ]),
    rewardChest('icon_box', { ...sideChest, kind: 3, tap: 'touchStoryBoxItem' }),
    list('story_item', 'updateStory', 396),
    node('completed', { active: false }, [
      iconSprite('medal', 'medal', 260, { y: 130 }),
      richText('lbl_stay', { size: 44, y: -70, with: [part(i18nLabel, { i18n_string: 'task_storyStay' })] }),
      caption('lbl_all', { key: 'task_storyAllCom', size: 34, wrap: 680, y: -160 }),
    ]),
    preview('awardList', 622),
  ]);
  // The paths go through `head`, and the number lies one level deeper still, because the bar makes
  // that label itself from its `label` option.
  panel.addComponent(
    part(StoryMissions, {
      list: listOf(panel),
      awardList: panel.at('awardList'),
      head: panel.at('head'),
      lbl_chapter: labelOf(panel, 'head/lbl_chapter'),
      lbl_storyNum: labelOf(panel, 'head/slider_story/lbl_storyNum'),
      slider_story: barOf(panel, 'head/slider_story'),
      chest: panel.at('icon_box', RewardChest),
      completed: panel.at('completed'),
    }),
  );
  return panel;
}

function achievementTab(): Node {
  // There is no `head` node here, so the paths below are plain names. The bar is given no label of
  // its own.
  const panel = node('AchievementTop', {}, [
    well('bg', { width: 856, height: 196, y: 514 }),
    caption('lbl_points', {
      look: 'heading',
      size: 36,
      anchorX: 0,
      align: 'left',
      x: -394,
      y: 558,
      width: 600,
    }),
    progress('bar_achieve', { width: 600, height: 40, paint: 'gold', x: -94, y: 480 }),
    rewardChest('icon_box', { ...sideChest, kind: 4, tap: 'touchAchieveBoxItem' }),
    list('achieve_item', 'updateAchieve', 396),
    preview('awardList', 622),
  ]);
  panel.addComponent(
    part(Achievements, {
      list: listOf(panel),
      awardList: panel.at('awardList'),
      lbl_points: labelOf(panel, 'lbl_points'),
      bar_achieve: barOf(panel, 'bar_achieve'),
      chest: panel.at('icon_box', RewardChest),
    }),
  );
  return panel;
}

/** Keeps touches from a tab that is locked, and says when it opens. */
const cover = (name: string, tab: number): Node =>
  button(
    name,
    {
      ...{ width: tabWidth - 40, height: 88, x: (tab - 2) * 278, y: tabsY },
      ...{ press: 'none', tap: 'touchLockTips', data: String(tab) },
    },
    [iconSprite('lock', 'lock', 40, { x: 118, y: 30 })],
  );

/**
 * The covers come after the tabs so that they lie above them and receive the touches first. They
 * are numbered from 1, and (tab - 2) * 278 puts them at -278, 0 and 278. The three panels are all
 * active as built and lie in the same place. Every tab calls its own operation, so no `data` is
 * needed to tell them apart.
 */
export const missionScreen = prefab('TaskUI', () =>
  popup('TaskUI', { ...size, key: 'task_Tile', y: -16, vanishes: true, with: [new TaskUI()] }, [
    tabs('toggle', { width: 856, size: 36, y: tabsY }, [
      {
        name: 'toggle1',
        key: 'task_DailyTile',
        tap: 'touchTapDaily',
        dot: waitingDot('dot', RedPathEnum.Root_Task_daily),
      },
      {
        name: 'toggle2',
        key: 'task_StoryTile',
        tap: 'touchTapStory',
        dot: waitingDot('dot', RedPathEnum.Root_Task_story),
      },
      {
        name: 'toggle3',
        key: 'task_AchieveTile',
        tap: 'touchTapAchieve',
        dot: waitingDot('dot', RedPathEnum.Root_Task_achieve),
      },
    ]),
    cover('btn_stopDaily', 1),
    cover('btn_stopStory', 2),
    cover('btn_stop3', 3),
    dailyTab(),
    storyTab(),
    achievementTab(),
  ]),
);
