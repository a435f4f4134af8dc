import { type Node, type Props, sprite } from 'engine';
import { group } from './group';
import { caption } from './text';

/** Parts that a cell may have, each with the name of its node. */
export interface CellParts {
  /** The frame in the colour of the quality: `cellFrame(quality)`. */
  frame?: string;
  icon?: string;
  /** "×12" at the lower right. */
  count?: string;
  /** "L.18" on a dark corner. */
  level?: string;
  /** "+3" at the upper right. */
  star?: string;
  /** Over planes of which only a shard is meant. */
  shard?: string;
  /** A white frame and a tick. */
  chosen?: string;
  /** Darkness and a tick. */
  taken?: string;
}

/** Picture of a cell's frame; 0 is an empty one. */
export const cellFrame = (quality: number) => `GamePictures/icon_quality${quality}`;

export interface CellProps extends Props {
  /** Visible side. */
  size?: number;
  quality?: number;
  picture?: string;
  parts?: CellParts;
}

/** A cell for an item. Screens set the pictures of "iconbg" and "icon" when they show one. */
export function itemCell(name: string, props: CellProps = {}, children: readonly (Node | null)[] = []): Node {
  const {
    size = 160,
    quality = 0,
    picture = '',
    parts = { frame: 'iconbg', icon: 'icon', count: 'lbl_num' },
    ...place
  } = props;
  const full = size * 1.2;
  const whole = (part: string | undefined, file: string, on = true) =>
    part ? sprite(part, { picture: file, width: full, height: full, active: on }) : null;
  const number = (
    part: string | undefined,
    at: readonly [x: number, y: number],
    share: number,
    props: object,
  ) =>
    part
      ? caption(part, {
          look: 'over',
          size: Math.max(26, size * share),
          x: size * at[0],
          y: size * at[1],
          width: size * 0.8,
          anchorX: 1,
          align: 'right',
          ...props,
        })
      : null;
  const tick = (x: number, y: number, side: number) =>
    sprite('tick', {
      picture: 'GamePictures/cell/tick',
      x: size * x,
      y: size * y,
      width: size * side,
      height: size * side,
    });
  const corner = parts.level
    ? sprite(
        'corner',
        {
          picture: 'GamePictures/cell/level',
          width: size * 0.46,
          height: size * 0.21,
          x: -size * 0.225,
          y: size * 0.35,
        },
        [
          caption(parts.level, {
            look: 'number',
            size: Math.max(24, size * 0.175),
            x: -size * 0.02,
            width: size * 0.36,
          }),
        ],
      )
    : null;
  const chosen = whole(parts.chosen, 'GamePictures/cell/chosen', false);
  chosen?.add(tick(0.4, -0.4, 0.32));
  const taken = whole(parts.taken, 'GamePictures/cell/taken', false);
  taken?.add(tick(0, 0, 0.5));
  return group(name, { width: size, height: size, ...place }, [
    whole(parts.frame, cellFrame(quality)),
    parts.icon
      ? sprite(parts.icon, { picture, width: size * 0.78, height: size * 0.78, y: size * 0.02 })
      : null,
    whole(parts.shard, 'GamePictures/cell/shard', false),
    corner,
    number(parts.star, [0.44, 0.34], 0.2, { color: 0xffe27a }),
    number(parts.count, [0.44, -0.33], 0.215, {}),
    ...children,
    taken,
    chosen,
  ]);
}
