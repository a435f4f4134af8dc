/*
 * Builds the leaderboards popup: two tabs, a podium for the first three, column headings, a
 * scrolling list per tab and the player's own row at the bottom. Each podium place bundles its
 * labels, pictures and like button into a PodiumPlace component, so code that fills the podium
 * need not search the tree. The lists get their rows from the pool 'leader_item' and name the
 * update method to call as a string.
 */
import { button, Label, type Node, node, part, prefab, scrollView, sprite, Sprite } from 'engine';
import { viewListView } from 'client/Tool/GridList/viewListView';
import { RedPathEnum } from 'client/Script/game/manager/RedDotLogic';
import { PodiumPlace } from 'client/Script/game/ui/leaderboard/PodiumPlace';
import { LeaderboardUI } from 'client/Script/game/ui/LeaderboardUI';
import { avatar, caption, frameSprite, group, iconSprite, popup, pulse, tabs } from 'content/kit';
import { leaderRow, value, valueIcons } from '../items/leader_item';
import { waitingDot } from './redDots';

/** From the first to the third: place, height of the step, and colour of its number. */
const steps = [
  { name: 'first', x: 0, height: 272, color: 0xffd978 },
  { name: 'second', x: -292, height: 248, color: 0xcfdcf5 },
  { name: 'third', x: 292, height: 216, color: 0xf0a868 },
];
/**
 * Height at which the podium's steps stand. The step's panel is centred at half its height, so its
 * lower edge rests here and the first one's top is at 164 + 272 = 436.
 */
const floor = 164;

/** A pilot on a step of the podium, with a button below that gives a like. */
function podiumPlace(i: number): Node {
  // The index runs from 0 to 2 and is the rank less one, so the place shows i + 1.
  const { name, x, height, color } = steps[i];
  // Heights inside a place count from the floor, so the head rides up with the step; for the first
  // it is at 272 + 64 = 336. Index 0 is falsy, which gives the winner the larger scale.
  const head = avatar('avatar', { y: height + 64, scale: i ? 1.12 : 1.36 });
  // Comes back in three pieces: the sign and the number node are both added to the place below,
  // while the line goes to the component that writes it.
  const { node: number, sign, line } = value(18, height - 92, 32);
  const thumb = iconSprite('thumb', 'like', 46, { x: -34, y: 4 });
  const likes = caption('lbl_num', { look: 'number', size: 30, x: 24, y: 2, width: 84 });
  const light = sprite('button_vfx', {
    picture: 'GamePictures/fx/gold',
    width: 250,
    height: 130,
    with: [pulse(1.6, 1.1)],
  });
  // The handler is shared by the three places and tells them apart by this data, '0' for the
  // first. The light comes first among the children and so lies behind the thumb and the count.
  const like = button(
    'like',
    { width: 176, height: 88, y: 52, press: 'scale', tap: 'touchLike', data: String(i) },
    [light, frameSprite('toast', 172, 66), thumb, likes],
  );
  const who = caption('lbl_name', { bold: true, size: 30, color: 0xeaf4ff, y: height - 44, width: 244 });
  // Takes references to nodes and components made above; the same ones must also go into the
  // group, or the component would write to something that isn't on screen.
  const place = part(PodiumPlace, {
    lbl_name: who.getComponent(Label)!,
    lbl_num: line,
    sp: head.at('head', Sprite),
    icon_fight: sign.getComponent(Sprite)!,
    like,
    thumb: thumb.getComponent(Sprite)!,
    lbl_like: likes.getComponent(Label)!,
    button_vfx: light,
    icons: valueIcons,
  });
  // The step goes in first so that the rest lies over it. Steps are 280 wide and 292 apart, which
  // leaves a gap of 12.
  return group(name, { x, y: floor, with: [place] }, [
    group('step', { y: height / 2 }, [frameSprite(i ? 'card' : 'card_gold', 280, height)]),
    head,
    caption('lbl_place', { text: i + 1, look: 'title', size: i ? 46 : 58, color, x: -76, y: height + 18 }),
    i ? null : iconSprite('crown', 'crown', 84, { y: height + 156 }),
    who,
    sign,
    number,
    like,
  ]);
}

/**
 * The two pages sit in the same spot, each with its own list component and its own update method,
 * here 'updatePower' or 'updateMain'.
 */
const page = (name: string, update: string): Node =>
  node(name, {}, [
    scrollView('sv', {
      ...{ width: 904, height: 660, y: -280 },
      with: [
        part(viewListView, {
          poolKey: 'leader_item',
          delegate: { operation: update },
          spaceX: 0,
          spaceY: 10,
        }),
      ],
    }),
  ]);

const column = { size: 28, color: 0x8fa9cc, y: 84, width: 220 };

/**
 * The podium's children are in the order second, third, first, so find a place by its name or
 * index data, not by its position in leaderTop.
 */
export const leaderboards = prefab('LeaderboardUI', () =>
  popup(
    'LeaderboardUI',
    {
      width: 900,
      height: 1560,
      key: 'leaderUI_title',
      y: -16,
      close: 'touchEnd',
      vanishes: true,
      with: [new LeaderboardUI()],
    },
    [
      tabs('toggle', { width: 760, y: 672 }, [
        {
          name: 'toggle1',
          key: 'leaderUI_power',
          tap: 'touchTapPower',
          dot: waitingDot('redDot_power', RedPathEnum.Root_Rank_power),
        },
        {
          name: 'toggle2',
          key: 'leaderUI_main',
          tap: 'touchTapMain',
          dot: waitingDot('redDot_main', RedPathEnum.Root_Rank_main),
        },
      ]),
      node('leaderTop', {}, [podiumPlace(1), podiumPlace(2), podiumPlace(0)]),
      caption('lbl_rank', { ...column, key: 'leaderUI_midPH', x: -362 }),
      caption('lbl_pilot', { ...column, key: 'leaderUI_midName', anchorX: 0, align: 'left', x: -176 }),
      node('midLabel', {}, [caption('lbl_name', { ...column, x: 290 })]),
      page('power', 'updatePower'),
      page('main', 'updateMain'),
      Object.assign(leaderRow('playerLeader', 'row_hot'), { y: -694 }),
    ],
  ),
);
