/*
 * Builds the hall's node trees from the kit's smaller pieces. Each builder takes its own options
 * out of the props and hands the rest to `group`, so a caller's position or size overrides the
 * defaults. Taps go through `tapsOf` to named operations, and nodes that screens look up keep
 * agreed names such as `btn_more`, `toggle_menu` and `checkmark`.
 */
import {
  Align,
  Button,
  node,
  type Node,
  part,
  type Props,
  rect,
  sprite,
  type Taps,
  toggle,
  ToggleGroup,
} from 'engine';
import CommonExcel from 'client/Script/data/CommonExcel';
import { toggleImg } from 'client/Script/game/util/toggleImg';
import { group } from './group';
import { frameSprite } from './frames';
import { hover } from './motion';
import { kit } from './names';
import { tapsOf } from './taps';
import { caption, iconSprite, type Words } from './text';

const hall = (name: string) => `GamePictures/hall/${name}`;

/** Money or another count with its icon. A tap leads to where one gets more, and `plus` promises that. */
export function currencyChip(
  name: string,
  props: Props & { icon: string; label: string; width?: number; tap?: Taps; plus?: boolean; text?: string },
): Node {
  const { icon, label, width = 248, tap, plus, text, ...place } = props;
  // Right end of the figures, leaving room for the plus. At width 248 with a plus it is 124 - 62 =
  // 62, and the label is 62 + 124 - 72 = 114 wide, so it starts at -52, clear of the icon.
  const right = width / 2 - (plus ? 62 : 24);
  const chip = group(name, { width, height: 62, ...place }, [
    frameSprite('chip', width, 62),
    iconSprite('icon', icon, 74, { x: 30 - width / 2 }),
    caption(label, {
      text,
      look: 'number',
      anchorX: 1,
      x: right,
      align: 'right',
      width: right + width / 2 - 72,
    }),
    plus ? sprite('plus', { picture: kit('plus'), x: width / 2 - 31 }) : null,
  ]);
  // The touch node is 88 high over a chip of 62, and its target is the chip, so the whole chip
  // reacts to the press.
  if (tap) {
    const touch = part(Button, { press: 'scale', taps: tapsOf(tap), target: chip });
    chip.add(node('btn_more', { width, height: 88, with: [touch] }));
  }
  return chip;
}

export interface PageTab extends Words {
  name: string;
  icon: string;
  /**
   * Text that the shared `tap` gets, which tells the pages apart.
   */
  data?: string;
  /** Lies beside the icon: a red dot. */
  dot?: Node;
}

/** The hall's bar at the lower edge; the open page's tab stands out. Its children carry the `Toggle`s. */
export function bottomBar(
  name: string,
  props: Props & { tap?: Taps; chosen?: number },
  list: readonly PageTab[],
): Node {
  const { tap, chosen = 0, with: more = [], ...place } = props;
  // Tabs share the width evenly: four are 240 wide each, with centres at -360, -120, 120 and 360.
  const width = 960 / list.length;
  const pages = list.map(({ name, icon, data, dot, key, text }, i) => {
    // Moves the given node itself, so each tab needs a dot of its own.
    dot?.setPosition(44, 54);
    const raised = sprite('checkmark', { picture: hall('tab'), y: 22 }, [
      iconSprite('icon', icon, 118, { y: 22 }),
      caption('lbl', {
        key,
        text,
        look: 'title',
        size: 34,
        outline: { color: 0x0a2460, width: 4 },
        y: -72,
        width: 170,
      }),
    ]);
    return toggle(
      name,
      {
        width,
        height: 170,
        x: (i - (list.length - 1) / 2) * width,
        taps: tapsOf(tap, data),
        checked: i === chosen,
        with: [new toggleImg()],
      },
      [
        node('Background', {}, [
          iconSprite('icon', icon, 88, { y: 19 }),
          caption('lbl', { key, text, size: 28, color: 0xb9cbe8, y: -51, width: 170 }),
        ]),
        raised,
        dot ?? null,
      ],
    );
  });
  // Components from `with` go to `toggle_menu`, beside the `ToggleGroup`, and not to the returned
  // node. The floor's upper edge is at 1 - 85 = -84, one unit above the bar's lower edge, so the
  // two overlap without a gap.
  return group(name, { width: 960, height: 170, with: [part(Align, { bottom: 0, centerX: 0 })], ...place }, [
    // Where the screen has a strip below.
    rect('floor', { color: 0x0d2a47, width: 960, height: 200, anchorY: 1, y: 1 - 170 / 2 }),
    sprite('bg', { picture: hall('bar'), y: 13 }),
    node('toggle_menu', { width: 960, height: 170, with: [part(ToggleGroup), ...more] }, pages),
  ]);
}

/** A plane in a sight, with an escort at each side. */
export function showPlane(name: string, props: Props & { plane: Node; companion: () => Node }): Node {
  const { plane, companion, ...place } = props;
  // Calls `companion` once for each side, so it must make a new node every time.
  const escort = (side: -1 | 1) =>
    node(side < 0 ? 'left' : 'right', { x: side * 322, with: [hover(-282, 14, side < 0 ? 2.9 : 3.4)] }, [
      companion(),
    ]);
  return group(name, place, [sprite('ring', { picture: hall('ring') }), escort(-1), escort(1), plane]);
}

/** A pilot's head in its frame; screens may set the pictures of both. */
export const avatar = (name: string, props: Props & { head?: string; frame?: string } = {}): Node => {
  const { head = 'head', frame = 'frame', ...place } = props;
  // Read when an avatar is built, so `CommonExcel.common` must be filled by then.
  const { playerDefaultAvatarRes, playerAvatarFrameRes } = CommonExcel.common;
  return group(name, { width: 108, height: 108, ...place }, [
    sprite(head, { picture: `GamePictures/${playerDefaultAvatarRes}`, width: 120, height: 120 }),
    sprite(frame, { picture: `GamePictures/${playerAvatarFrameRes}`, width: 120, height: 120 }),
  ]);
};
