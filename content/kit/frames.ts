import {
  Align,
  BlockInput,
  type Component,
  type Node,
  node,
  part,
  plain,
  type Props,
  sprite,
  type Taps,
  Button,
} from 'engine';
import { TemplateUI } from 'client/Script/game/ui/TemplateUI';
import { group } from './group';
import { closeButton } from './buttons';
import { popupMotion } from './motion';
import { kit, margin } from './names';
import { tapsOf } from './taps';
import { caption, type Words } from './text';

type Children = readonly (Node | null)[];

export type FrameName =
  | 'panel'
  | 'popup'
  | 'card'
  | 'card_gold'
  | 'well'
  | 'well_round'
  | 'row'
  | 'row_hot'
  | 'row_off'
  | 'toast'
  | 'chip'
  | 'timer'
  | 'edit'
  | 'edit_on';

/** The picture of a frame, for a box of the given size: it reaches beyond it by its shadow. */
export const frameSprite = (frame: FrameName, width: number, height: number, name = 'bg'): Node =>
  sprite(name, {
    picture: kit(frame),
    kind: 'sliced',
    width: width + 2 * margin,
    height: height + 2 * margin,
  });

/** A box with a frame behind its children. */
export function framed(
  name: string,
  frame: FrameName,
  props: Props & { width: number; height: number },
  children: Children = [],
): Node {
  return group(name, props, [frameSprite(frame, props.width, props.height), ...children]);
}

type BoxProps = Props & { width: number; height: number };

/** A sheet of dark glass to group things on. */
export const panel = (name: string, props: BoxProps, children?: Children): Node =>
  framed(name, 'panel', props, children);
/** A sunk field for a line of figures. */
export const well = (name: string, props: BoxProps, children?: Children): Node =>
  framed(name, 'well', props, children);
/** A small panel for one of many; golden for the best. */
export const card = (name: string, props: BoxProps & { gold?: boolean }, children?: Children): Node => {
  const { gold, ...rest } = props;
  return framed(name, gold ? 'card_gold' : 'card', rest, children);
};
/** A row of a list, with a strip in the colour of its state. */
export const listRow = (
  name: string,
  props: BoxProps & { state?: 'ready' | 'done' },
  children?: Children,
): Node => {
  const { state, ...rest } = props;
  return framed(name, state === 'ready' ? 'row_hot' : state === 'done' ? 'row_off' : 'row', rest, children);
};

/** The blue plate with a title, between golden bars. */
export function titlePlate(
  name: string,
  props: Props & Words & { width?: number; size?: number; label?: string },
): Node {
  const { key, text, width = 400, size = 40, label = 'lbl_title', ...place } = props;
  const height = 76;
  const bars = ([-1, 1] as const).map((side) =>
    sprite(side < 0 ? 'left' : 'right', {
      picture: kit(side < 0 ? 'plate_left' : 'plate_right'),
      x: side * (width / 2 + 20),
    }),
  );
  return group(name, { width, height, ...place }, [
    ...bars,
    sprite('bg', {
      picture: kit('plate'),
      kind: 'sliced',
      width: width + 2 * margin,
      height: height + 2 * margin,
    }),
    caption(label, { key, text, look: 'title', size, width: width - 110, y: 2 }),
  ]);
}

export interface PopupProps extends Words {
  width: number;
  height: number;
  /** The screen's own component, and others of its root. */
  with?: Component[];
  /** Width of the title plate; without `key` and `text` there is none. */
  plate?: number;
  /** Shows the red cross. It calls `touchClose`, or the operation given. */
  close?: boolean | Taps;
  /** What a touch beside the window calls: by default, what the cross does. False where one types. */
  outside?: Taps | false;
  /** Name of the window's node, which holds the children. */
  window?: string;
  /** Name of the title's label. */
  label?: string;
  /** Height of the window's centre above the screen's. */
  y?: number;
  /** Darkness behind the window, 0 to 255. */
  dim?: number;
  /** Closes without a motion. */
  vanishes?: boolean;
}

/** A screen that lies over others: darkness, and a window with title and cross that opens and closes with a motion. */
export function popup(name: string, props: PopupProps, children: Children = []): Node {
  const {
    width,
    height,
    key,
    text,
    close = true,
    outside,
    window = 'all',
    y = 0,
    dim = 191,
    vanishes,
    with: more = [],
  } = props;
  const titled = key !== undefined || text !== undefined;
  const tap = close === true ? 'touchClose' : close;
  return overlay(name, { window, dim, vanishes, outside: (outside ?? tap) || undefined, with: more }, [
    node(window, { width, height, y }, [
      node('bg', { width, height, with: [part(BlockInput)] }, [frameSprite('popup', width, height, 'frame')]),
      titled
        ? titlePlate('title', {
            key,
            text,
            label: props.label,
            width: props.plate ?? Math.min(460, width - 260),
            y: height / 2 - 4,
          })
        : null,
      ...children,
      tap ? closeButton('btn_close', { tap, x: width / 2 - 24, y: height / 2 - 8 }) : null,
    ]),
  ]);
}

/** The darkness of a popup, for windows of another make: one of the children is called `window`. */
export function overlay(
  name: string,
  props: { window?: string; dim?: number; vanishes?: boolean; outside?: Taps; with?: Component[] },
  children: Children,
): Node {
  const { window = 'all', dim = 191, vanishes = false, outside, with: more = [] } = props;
  for (const screen of more) if (screen instanceof TemplateUI) screen.isPlayAnimation = !vanishes;
  const fill = () => part(Align, { left: 0, right: 0, top: 0, bottom: 0 });
  const touch = outside ? part(Button, { press: 'none', taps: tapsOf(outside) }) : part(BlockInput);
  return group(name, { with: [fill(), popupMotion(window, dim), ...more] }, [
    sprite('dim', {
      picture: plain,
      color: 0x050b1c,
      opacity: dim,
      width: 960,
      height: 2085,
      with: [fill(), touch],
    }),
    ...children,
  ]);
}
