/*
 * Builds the popup for rewards earned while away: what three items bring in a minute, the time
 * gathered, a scrolling tray of rewards and the button that collects them. Texts that may mix
 * styles are rich text, the rest are captions. The NoHookAwardsUI component on the popup handles
 * the taps.
 */
import { type Node, part, prefab, richText, scrollView, sprite } from 'engine';
import { i18nLabel } from 'client/Tool/i18n/i18nLabel';
import { NoHookAwardsUI } from 'client/Script/game/ui/NoHookAwardsUI';
import { caption, goldButton, group, iconSprite, iconText, popup, well, type Words } from 'content/kit';

/** What one item brings in a minute. */
const rate = (i: number): Node[] => {
  // The index counts from 1, so the columns fall at x -250, 0 and 250. The picture is centred 74
  // left of that and the number starts 34 left of it, which leaves 9 units between them.
  const x = (i - 2) * 250;
  return [
    sprite(`sp_res${i}`, { width: 62, height: 62, x: x - 74 }),
    caption(`lbl_${i}`, { look: 'gain', size: 32, anchorX: 0, x: x - 34, align: 'left', width: 150 }),
  ];
};

/** Words on the button. */
const face = (name: string, words: Words) =>
  caption(name, { ...words, font: 'title', size: 50, y: 6, width: 390 });

/**
 * The collect button holds four faces, for free, none left, a price in diamonds and a video. They
 * share the same place, so they'd be drawn over one another if more than one were active.
 */
export const idleRewards = prefab('NoHookAwardsUI', () =>
  popup(
    'NoHookAwardsUI',
    {
      ...{ width: 860, height: 1000, plate: 460, key: 'tips_IdleRewardsTile' },
      outside: 'touchEnd',
      with: [new NoHookAwardsUI()],
    },
    [
      caption('lbl_about', { key: 'tips_IdleRewardsTip', y: 412, width: 760 }),
      well('rate', { width: 780, height: 92, y: 334 }, [1, 2, 3].flatMap(rate)),
      richText('lbl_idleTime', { size: 32, y: 252 }),
      well('tray', { width: 780, height: 396, y: 24 }),
      scrollView('sv', { width: 780, height: 380, y: 24 }),
      richText('lbl_tips', {
        ...{ size: 30, color: 0xc3d5f0, y: -216 },
        with: [part(i18nLabel, { i18n_string: 'lbl_IdleTips' })],
      }),
      richText('lbl_gettime', { size: 30, color: 0xeaf4ff, y: -262 }),
      goldButton('btn_receive', { width: 440, height: 128, y: -370, tap: 'touchReceive' }, [
        face('node_free', { key: 'tips_IdleRewardsFree' }),
        face('node_noTimes', { key: 'tips_IdleRewardsNone' }),
        iconText('node_diamond', {
          icon: 'diamond',
          text: '20',
          font: 'title',
          size: 50,
          y: 6,
          label: 'lbl_price',
        }),
        group('node_ad', { y: 6 }, [iconSprite('video', 'video', 76)]),
      ]),
    ],
  ),
);
