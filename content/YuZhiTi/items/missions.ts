/*
 * Builds the rows of daily missions, story missions and achievements on one common base.
 * missionRow makes the frame, the sign and the three things that share the right end, and puts the
 * children of each kind between them. Each prefab then looks up the finished nodes by path, fills
 * its component with them and adds it last. A node's name, the path that finds it and the kind
 * passed to missionRow therefore have to agree.
 */
import { Label, type Node, part, prefab, ProgressBar, RichText, richText, scrollView, Sprite } from 'engine';
import { AlignmentArray } from 'client/Tool/AlignmentArray';
import { Deed } from 'client/Script/data/MissionExcel';
import { achieve_item } from 'client/Script/game/item/achieve_item';
import { daily_item } from 'client/Script/game/item/daily_item';
import { story_item } from 'client/Script/game/item/story_item';
import {
  caption,
  cyanButton,
  frameSprite,
  framed,
  goldButton,
  group,
  icon,
  iconSprite,
  kit,
  progress,
} from 'content/kit';

/** Left edge of the texts, and their room up to the buttons. */
const left = -286;
/**
 * -286 + 478 = 192, just short of the buttons, whose left edge is at 300 - 208 / 2 = 196.
 */
const room = 478;

/** Pictures for what missions count. */
const signs: Record<Deed, string> = {
  [Deed.login]: 'calendar',
  [Deed.kill]: 'missile',
  [Deed.level]: 'flag',
  [Deed.battle]: 'power',
  [Deed.upgrade]: 'wrench',
  [Deed.video]: 'video',
  [Deed.draw]: 'chest',
  [Deed.purchase]: 'shop',
  [Deed.storyMission]: 'book',
  [Deed.upgradeOf]: 'up',
  [Deed.outfit]: 'gun',
  [Deed.newOutfit]: 'armour',
};
/**
 * The Record type makes the compiler ask for a picture for each Deed, so a new one has to be added
 * to signs. The keys turn into strings on the way, which still match when a Deed is the index.
 */
const icons = Object.fromEntries(Object.entries(signs).map(([deed, name]) => [deed, icon(name)]));
/** By state: running, complete, claimed. */
const frames = [kit('row'), kit('row_hot'), kit('row_off')];

/** A row with a picture at its left, and at its right one of the buttons. */
function missionRow(name: string, kind: string, height: number, children: Node[]) {
  // The missile is only the picture to start with: the component gets this sprite together with
  // the whole table of icons.
  const sign = iconSprite('icon', 'missile', 74);
  // Go, Cla and Com all lie in this one place, so only one of them should be active at a time.
  const place = { width: 208, x: 300 };
  // The kind becomes part of the names: 'daily' gives btn_dailyGo, btn_dailyCla and btn_dailyCom,
  // which the prefab looks up again.
  const row = framed(name, 'row', { width: 856, height }, [
    group('sign', { x: -356 }, [frameSprite('edit', 108, 108), sign]),
    ...children,
    cyanButton(`btn_${kind}Go`, { ...place, key: 'task_itemBtnGo', tap: 'touchJump' }),
    goldButton(`btn_${kind}Cla`, { ...place, key: 'task_itemBtnClaim', tap: 'touchClaim' }),
    group(`btn_${kind}Com`, place, [
      iconSprite('check', 'check', 60, { y: 18 }),
      caption('lbl', { key: 'task_itemBtnCompleted', size: 26, color: 0x6beba6, y: -34, width: 208 }),
    ]),
  ]);
  // The frame brings its own 'bg' node, so the sprite can be taken only once the row exists. It
  // starts as 'row', the first of frames.
  const bg = row.at('bg', Sprite);
  return { row, look: { icons, frames, icon: sign.getComponent(Sprite)!, bg } };
}

/**
 * For the daily and story rows, which differ in height and so pass their own y. The achievement
 * builds its lbl_taskName itself, as rich text under a heading.
 */
const title = (y: number) =>
  caption('lbl_taskName', {
    anchorX: 0,
    align: 'left',
    size: 32,
    bold: true,
    color: 0xeaf4ff,
    x: left,
    y,
    width: room,
  });

/** The count lies on the bar, in colours that need a dark ground. */
function bar(name: string, length: number, count: string): Node {
  // The bar is placed by its centre, so half its length is added to keep its left edge in line
  // with the texts: for 226 that is -286 + 113 = -173.
  const made = progress(name, { width: length, height: 34, x: left + length / 2, y: -28 });
  made.at('bar').color = 0x3d6ea0;
  // As a child of the bar the count is found by a path through it, such as slider_story/lbl_num.
  made.add(richText(count, { size: 28, outline: { color: 0x050b1c, width: 3 } }));
  return made;
}

/** Small cells side by side. */
const rewards = (x: number, length: number, y: number) =>
  scrollView('sv', { width: length, height: 100, x: x + length / 2, y, horizontal: true });

/**
 * The group at the lower right is anchored by its right edges. Only the count has an x of its own;
 * the star and the words get theirs from the AlignmentArray.
 */
export const dailyMission = prefab('daily_item', () => {
  const right = { anchorX: 1, y: -28 };
  const count = caption('lbl_num', { ...right, x: 182, look: 'number', size: 32 });
  const star = iconSprite('star', 'star', 42, right);
  const words = caption('lbl_reward', { ...right, key: 'task_itemRw', size: 26 });
  // The list runs from the right end to the left: count, star, words. The component sits on the
  // count and is itself what daily_item takes as lbl_num.
  const line = part(AlignmentArray, { nodeList: [count, star, words], shifting: 6 });
  count.addComponent(line);
  const { row, look } = missionRow('daily_item', 'daily', 160, [
    title(32),
    bar('slider_daily', 226, 'lbl_porgress'),
    words,
    star,
    count,
  ]);
  // Here the text on the bar is lbl_porgress, since lbl_num is the count of the reward; in the
  // story row lbl_num is the text on the bar.
  const cell = part(daily_item, {
    ...look,
    lbl_taskName: row.at('lbl_taskName', Label),
    lbl_num: line,
    lbl_porgress: row.at('slider_daily/lbl_porgress', RichText),
    slider_daily: row.at('slider_daily', ProgressBar),
    btn_dailyGo: row.at('btn_dailyGo'),
    btn_dailyCla: row.at('btn_dailyCla'),
    btn_dailyCom: row.at('btn_dailyCom'),
  });
  row.addComponent(cell);
  return row;
});

export const storyMission = prefab('story_item', () => {
  // The bar ends at left + 176 and the rewards begin 14 further on, at -96. Their length of 478 -
  // 190 = 288 puts the centre of the scroll view at 48 and its end at the end of the room.
  const { row, look } = missionRow('story_item', 'story', 166, [
    title(44),
    bar('slider_story', 176, 'lbl_num'),
    rewards(left + 190, room - 190, -28),
  ]);
  // The component gets the inner node of the scroll view, where the cells of the rewards belong,
  // and not the view itself.
  const cell = part(story_item, {
    ...look,
    lbl_taskName: row.at('lbl_taskName', Label),
    lbl_num: row.at('slider_story/lbl_num', RichText),
    slider_story: row.at('slider_story', ProgressBar),
    content: row.at('sv/view/content'),
    btn_storyGo: row.at('btn_storyGo'),
    btn_storyCla: row.at('btn_storyCla'),
    btn_storyCom: row.at('btn_storyCom'),
  });
  row.addComponent(cell);
  return row;
});

/** The rewards carry their own counts, so the one beside the caption stays hidden. */
export const achievement = prefab('achieve_item', () => {
  const count = caption('lbl_num', { active: false });
  // The component takes an AlignmentArray as lbl_num here too, so one is made with the hidden
  // caption as its only node.
  const line = part(AlignmentArray, { nodeList: [count] });
  count.addComponent(line);
  const { row, look } = missionRow('achieve_item', 'achieve', 208, [
    caption('lbl_desc', {
      anchorX: 0,
      align: 'left',
      look: 'heading',
      size: 32,
      x: left,
      y: 70,
      width: room,
    }),
    richText('lbl_taskName', { anchorX: 0, align: 'left', size: 27, color: 0xc3d5f0, x: left, y: 26 }),
    caption('lbl_reward', {
      key: 'task_itemRw',
      ...{ anchorX: 0, align: 'left', size: 26, x: left, y: -46 },
      width: 180,
    }),
    count,
    rewards(left + 188, room - 188, -46),
  ]);
  // Unlike in the other two rows, lbl_taskName is a RichText here and lbl_desc is the plain Label.
  const cell = part(achieve_item, {
    ...look,
    lbl_desc: row.at('lbl_desc', Label),
    lbl_taskName: row.at('lbl_taskName', RichText),
    lbl_num: line,
    content: row.at('sv/view/content'),
    btn_achieveGo: row.at('btn_achieveGo'),
    btn_achieveCla: row.at('btn_achieveCla'),
    btn_achieveCom: row.at('btn_achieveCom'),
  });
  row.addComponent(cell);
  return row;
});
