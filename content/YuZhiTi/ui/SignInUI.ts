/*
 * Builds the sign-in popup: a bar of total days with four boxes above it, and below them one card
 * for each row of the seven-day rewards. The reward table is read first, because the number of
 * rewards sets how a card is divided and how its icons are numbered. All cards, boxes and labels
 * are made before the screen component, which receives them as parallel lists where an index means
 * the same day or box.
 */
import { button, Label, layout, part, prefab, ProgressBar, sprite } from 'engine';
import { RewardChest } from 'client/Script/game/ui/missions/RewardChest';
import { Track } from 'client/Script/data/SignExcel';
import { rewardsOf, SignInUI } from 'client/Script/game/ui/SignInUI';
import { awardItems } from 'client/Script/game/util/missions';
import { caption, frameSprite, group, popup, progress, redDot, well } from 'content/kit';
import { preview } from './preview';
import { rewardChest } from './rewardChest';

/**
 * The odd stems are deliberate parts of the text keys: 'wednes' gives `signUI_wednesDay`. The
 * length of this list also decides which card is the wide last one.
 */
const days = ['first', 'second', 'wednes', 'thurs', 'fri', 'satur', 'sun'].map((day) => `signUI_${day}Day`);

/** The days that open the boxes. These stand above the bar: on it, they would hide its first days. */
const boxDays = [2, 7, 14, 23];
/**
 * `x` is the left end of the bar, not its middle, so the bar runs from -356 to 344.
 */
const bar = { x: -356, width: 700, y: 382 };

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** A day's card, with places for so many rewards, numbered from `first`. They lie under the mark that claims them. */
function dayCard(i: number, first: number, count: number) {
  const isLast = i === days.length - 1;
  const [width, height] = isLast ? [856, 256] : [272, 296];
  // Rewards stand at most 190 apart and shrink when the card is too narrow. Two on a small card
  // get (272 - 20) / 2 = 126 each, so the scale is 118 / 140, about 0.84, which leaves a gap of 8.
  const step = Math.min(190, (width - 20) / count);
  const scale = Math.min(1, (step - 8) / 140);
  // Centres the row on the card: two rewards at a step of 126 stand at -63 and 63, three at a step
  // of 190 at -190, 0 and 190.
  const rewards = Array.from({ length: count }, (_, k) => (k - (count - 1) / 2) * step);
  const y = -20;
  const icons = rewards.map((x, k) =>
    button(`icon${first + k}`, {
      width: 140,
      height: 140,
      x,
      y,
      scale,
      press: 'none',
      tap: 'touchCover',
      data: String(first + k),
    }),
  );
  const effect = frameSprite('card_gold', width, height, 'effect');
  const taken = { picture: 'GamePictures/cell/taken', width: 168, height: 168, y, scale };
  const ticked = { picture: 'GamePictures/cell/tick', scale: 1.5 * scale, y };
  const cover = group(
    'cover',
    {},
    rewards.flatMap((x) => [sprite('shade', { ...taken, x }), sprite('tick', { ...ticked, x })]),
  );
  // It covers the whole card and comes last among the children, so it lies above the icons and the
  // cover.
  const touch = button('touch', { width, height, press: 'none', tap: 'touchSevenIcon', data: String(i) }, [
    redDot('dot', { x: width / 2 - 18, y: height / 2 - 18 }),
  ]);
  // The first six cards fill two rows of three, at x -292, 0 and 292. The last has a row to
  // itself.
  const place = isLast ? { x: 0, y: -482 } : { x: ((i % 3) - 1) * 292, y: i < 3 ? 130 : -186 };
  const card = group(`day${i + 1}`, { width, height, ...place }, [
    frameSprite('card', width, height),
    effect,
    caption('lbl', { key: days[i], look: 'heading', size: 30, y: height / 2 - 36, width: width - 40 }),
    ...icons,
    cover,
    touch,
  ]);
  return { card, icons, effect, cover, touch };
}

export const signIn = prefab('SignInUI', () => {
  const counts = rewardsOf(Track.sevenDays).map(({ awardsId }) => awardItems(awardsId).length);
  // `first` is the number of rewards on all earlier cards. Counts of 1, 2 and 2 give 0, 1 and 3,
  // so an icon's number equals its index in `icon_totalList`.
  const cards = counts.map((count, i) => dayCard(i, sum(counts.slice(0, i)), count));
  const boxes = boxDays.map((day, i) => {
    const [size, kind] = i === 3 ? [116, 2] : [92, 1];
    // Day 23 is the full length of the bar: day 2 lands at about -295 and day 23 at 344. Adding
    // half the size keeps the lower edges level, though the last box is larger.
    const place = { x: bar.x + (bar.width * day) / 23, y: bar.y + 16 + size / 2 };
    return rewardChest(`box${i}`, { ...place, size, kind, tap: 'checkTotal', data: String(i) });
  });
  const boxTexts = boxes.map(({ x }) => caption('lbl_day', { look: 'number', size: 30, x, y: 338 }));
  const slider = progress('slider_check', {
    width: bar.width,
    height: 28,
    paint: 'gold',
    x: bar.x + bar.width / 2,
    y: bar.y,
  });
  const total = caption('lbl_totalDay', { look: 'goldNumber', size: 40 });
  const award = preview('awardList', 558);
  const screen = part(SignInUI, {
    slider_check: slider.getComponent(ProgressBar)!,
    lbl_totalDay: total.getComponent(Label)!,
    icon_totalList: cards.flatMap(({ icons }) => icons),
    touch_iconNode: cards.map(({ touch }) => touch),
    cover_iconNode: cards.map(({ cover }) => cover),
    effect_iconNode: cards.map(({ effect }) => effect),
    box_totalList: boxes.map((box) => box.getComponent(RewardChest)!),
    lbl_totalList: boxTexts.map((count) => count.getComponent(Label)!),
    awardList: award,
  });
  const look = { key: 'signUI_title', close: 'touchEnd', vanishes: true };
  return popup('SignInUI', { width: 900, height: 1280, ...look, with: [screen] }, [
    well('total', { width: 856, height: 270, y: 435 }),
    layout('days', { kind: 'row', resize: true, gapX: 16, y: 524 }, [
      caption('lbl_total', { key: 'signUI_totalDay', size: 32 }),
      total,
    ]),
    slider,
    ...boxes,
    ...boxTexts,
    ...cards.map(({ card }) => card),
    award,
  ]);
});
