import { Button, button, type Node, part, type Props, sprite, type Taps, Mask, node } from 'engine';
import { group } from './group';
import { type ButtonColor, ColorButton } from './ColorButton';
import { sweep } from './motion';
import { kit, margin } from './names';
import { tapsOf } from './taps';
import { caption, iconSprite, iconText, pictureOf, type Words } from './text';

export interface ButtonProps extends Props, Words {
  /** Visible size. 90 high by default; from 110 on it is made of the large pictures. */
  width?: number;
  height?: number;
  /** Size of the letters. */
  size?: number;
  /** Beside the words. */
  icon?: string;
  /** Name of the operation that a tap calls, and the text that it gets. */
  tap?: Taps;
  data?: string;
  onTap?: () => void;
  /** Name of the label on the face: find it as "<button>/face/<label>", or through the tree. */
  label?: string;
}

function colored(
  color: ButtonColor,
  name: string,
  props: ButtonProps,
  children: readonly (Node | null)[] = [],
): Node {
  const {
    width = 260,
    height = 90,
    icon,
    key,
    text,
    label = 'lbl',
    tap,
    data,
    onTap,
    with: more = [],
    ...rest
  } = props;
  const kind = height >= 110 ? 'big' : 'button';
  const lip = kind === 'big' ? 12 : 9;
  const { size = height >= 110 ? 50 : 38, ...place } = rest;
  const room = width - 40;
  const words = { font: 'title', size, key, text, y: lip / 2 } as const;
  const written =
    key === undefined && text === undefined
      ? null
      : icon
        ? iconText('words', { ...words, icon, room, label })
        : caption(label, { ...words, fit: 'shrink', width: room, height: height - lip - 16 });
  const picture = { kind: 'sliced', width: width + 2 * margin, height: height + 2 * margin } as const;
  const face = sprite('face', { ...picture, picture: kit(`${kind}_${color}`) }, [
    written ?? (icon ? iconSprite('icon', icon, size * 1.5, { y: lip / 2 }) : null),
    ...children,
  ]);
  const touch = part(ColorButton, {
    kind,
    color,
    target: face,
    taps: tapsOf(tap, data),
    onTap: onTap ?? null,
  });
  const base = sprite('base', { ...picture, picture: kit(`${kind}_${color}_base`) });
  return group(name, { width, height, ...place, with: [touch, ...more] }, [base, face]);
}

type Build = (name: string, props: ButtonProps, children?: readonly (Node | null)[]) => Node;

/** The one thing to do on a screen. Children lie on the face. */
export const goldButton: Build = (...given) => colored('gold', ...given);
/** Everything else. */
export const cyanButton: Build = (...given) => colored('cyan', ...given);
/** What refuses, leaves or takes away. */
export const redButton: Build = (...given) => colored('red', ...given);

export interface IconButtonProps extends Props {
  icon: string;
  /** Of the drawing; the touch area is never below 88. */
  size?: number;
  tap?: Taps;
  data?: string;
  onTap?: () => void;
}

/** A small square button with an icon. */
export function squareButton(name: string, props: IconButtonProps & { paint?: ButtonColor }): Node {
  const { icon, size = 92, paint: color = 'cyan', tap, data, onTap, with: more = [], ...place } = props;
  const side = { width: 92 + 2 * margin, height: 92 + 2 * margin };
  const face = sprite('face', { ...side, picture: kit(`square_${color}`) }, [
    iconSprite('icon', icon, 56, { y: 4 }),
  ]);
  const touch = part(ColorButton, {
    kind: 'square',
    color,
    target: face,
    taps: tapsOf(tap, data),
    onTap: onTap ?? null,
  });
  const base = sprite('base', { ...side, picture: kit(`square_${color}_base`) });
  const scale = size / 92;
  const room = Math.max(92, 88 / scale);
  return group(name, { width: room, height: room, scale, ...place, with: [touch, ...more] }, [base, face]);
}

/** Closes its screen: calls `touchClose` on the screen's component. */
export const closeButton = (name: string, props: Partial<IconButtonProps> = {}): Node =>
  squareButton(name, { icon: 'close', paint: 'red', tap: 'touchClose', ...props });

/** A round button of the hall, with its name below. */
export function roundButton(
  name: string,
  props: IconButtonProps & Words & { paint?: 'blue' | 'violet' | 'gold'; label?: string; room?: number },
  children: readonly (Node | null)[] = [],
): Node {
  const {
    icon,
    size = 110,
    paint = 'blue',
    key,
    text,
    label = 'lbl',
    room = 144,
    tap,
    data,
    onTap,
    ...place
  } = props;
  const picture = kit(paint === 'blue' ? 'round' : `round_${paint}`);
  const full = paint === 'violet' ? 156 / 132 : 134 / 110;
  const named = key !== undefined || text !== undefined;
  const touch = { press: 'scale', taps: tapsOf(tap, data), onTap: onTap ?? null } as const;
  const made = button(name, { ...place, ...touch, picture, width: size * full, height: size * full }, [
    iconSprite('icon', icon, size * 0.66, { y: 2 }),
    named
      ? caption(label, { key, text, look: 'over', size: 27, bold: false, y: -size / 2 - 18, width: room })
      : null,
    ...children,
  ]);
  // The name can be tapped like the picture.
  if (named) made.at(label).addComponent(part(Button, { ...touch, target: made }));
  return made;
}

/** The great golden button of the hall and of the login. Children lie on its face. */
export function startButton(
  name: string,
  props: Props & Words & { tap?: Taps; onTap?: () => void; label?: string },
  children: readonly (Node | null)[] = [],
): Node {
  const { key, text, label = 'lbl', tap, onTap, with: more = [], ...place } = props;
  const words = caption(label, {
    ...{
      key,
      text,
      font: 'title',
      size: 76,
      color: 0x4a2300,
      width: 460,
      height: 90,
      y: children.length ? 30 : 13,
    },
    shadow: { color: 0xffedb4, x: 0, y: -3, opacity: 0.85 },
  });
  // The face's picture leaves 13 more units below than above.
  const picture = { width: 600, height: 210, y: -6 };
  const face = sprite('face', { ...picture, picture: kit('start') }, [
    node('light', { width: 520, height: 118, y: 13, with: [part(Mask)] }, [
      sprite('shine', { picture: kit('shine'), with: [sweep(700)] }),
    ]),
    words,
    ...children,
  ]);
  return button(
    name,
    { width: 540, height: 150, ...place, target: face, taps: tapsOf(tap), onTap: onTap ?? null, with: more },
    [sprite('base', { ...picture, picture: kit('start_base') }), face],
  );
}

/** A picture that can be tapped, and shrinks a little under the finger. */
export const pictureButton = (
  name: string,
  picture: string,
  { tap, data, ...props }: Props & { tap?: Taps; data?: string } = {},
): Node => button(name, { picture: pictureOf(picture), press: 'scale', taps: tapsOf(tap, data), ...props });
