import { i18nLabel } from 'client/Tool/i18n/i18nLabel';
import { type FontName, type Label, label, type Node, part, type Props, sprite } from 'engine';
import { group } from './group';
import { icon, iconScale } from './names';
import { FitWidth } from './FitWidth';

type LabelProps = NonNullable<Parameters<typeof label>[1]>;
type Look = Partial<Pick<Label, 'font' | 'bold' | 'outline' | 'shadow' | 'gradient'>> & {
  size: number;
  color: number;
};

/** How texts look, by what they are for. */
export const looks = {
  /** Headings of screens and popups. */
  title: { font: 'title', size: 40, color: 0xeaf4ff, outline: { color: 0x0a1c58, width: 4 } },
  /** Headings inside a screen, names of things. */
  heading: { font: 'title', size: 36, color: 0xeaf4ff },
  body: { size: 30, color: 0xc3d5f0 },
  /** Less important than the body. */
  small: { size: 26, color: 0x8fa9cc },
  number: { bold: true, size: 36, color: 0xeaf4ff },
  /** A number or name that lies on a picture. */
  over: { bold: true, size: 28, color: 0xffffff, outline: { color: 0x050b1c, width: 4 } },
  gain: { bold: true, size: 36, color: 0x6beba6 },
  goldNumber: { bold: true, size: 38, color: 0xffd978 },
} satisfies Record<string, Look>;
export type LookName = keyof typeof looks;

/** What a text says: a text key, shown in the player's language, or the text itself. */
export interface Words {
  key?: string;
  text?: string | number;
}

export interface CaptionProps extends LabelProps, Words {
  look?: LookName;
}

/** A text in one of the looks. With `width` it keeps to one line there and shrinks; with `wrap` it breaks. */
export function caption(name: string, props: CaptionProps = {}): Node {
  const { key, look = 'body', with: more = [], ...rest } = props;
  const fitted: LabelProps =
    rest.width && !rest.wrap ? { fit: 'shrink', height: (rest.size ?? looks[look].size) * 1.3 } : {};
  const translated = key ? [part(i18nLabel, { i18n_string: key })] : [];
  return label(name, { ...looks[look], ...fitted, ...rest, with: [...translated, ...more] });
}

export interface IconTextProps extends Props, Words {
  /** Name of the icon, or of any picture with a bundle in front. */
  icon: string;
  /** Of the icon, in times of the text's size. */
  iconSize?: number;
  look?: LookName;
  font?: FontName;
  size?: number;
  /** The group grows no wider than this: it shrinks. */
  room?: number;
  /** Name of the text's node. */
  label?: string;
}

export const pictureOf = (name: string) => (name.includes('/') ? name : icon(name));

/** An icon and a text, centred together: the children are called "icon" and "lbl", or as given. */
export function iconText(name: string, props: IconTextProps): Node {
  const { icon: sign, iconSize = 1.35, look = 'body', font, room = 0, label: text = 'lbl', ...rest } = props;
  const { key, text: words, size = looks[look].size, with: more = [], ...place } = rest;
  const side = size * iconSize * iconScale;
  return group(name, { ...place, with: [part(FitWidth, { room }), ...more] }, [
    sprite('icon', { picture: pictureOf(sign), width: side, height: side }),
    caption(text, { key, text: words, look, size, ...(font && { font }) }),
  ]);
}

/** An icon of the interface, `size` units high. */
export const iconSprite = (name: string, sign: string, size: number, props: Props = {}): Node =>
  sprite(name, { picture: pictureOf(sign), width: size * iconScale, height: size * iconScale, ...props });

/** A player's power, which the text gives as "F5021": a bolt stands before the number in the place of the letter. */
export function powerText(name: string, { size, ...props }: CaptionProps & { size: number }): Node {
  const number = caption(name, { look: 'goldNumber', unseen: 'F', size, ...props });
  const at = { left: -1.25 * size, centerY: 0 };
  number.add(iconSprite('icon', 'power', 1.15 * size, { at }));
  return number;
}
