import { node, part, type NodeProps } from '../scene/build';
import type { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import type { ComponentClass } from '../scene/registry';
import { Align } from './Align';
import { Button } from './Button';
import { EditBox } from './EditBox';
import { Label } from './Label';
import { Layout } from './Layout';
import { Mask } from './Mask';
import { ProgressBar } from './ProgressBar';
import { RichText } from './RichText';
import { ScrollView } from './ScrollView';
import { Slider } from './Slider';
import { Sprite } from './Sprite';
import type { Tap } from './Tap';
import { Toggle } from './Toggle';
import { ToggleGroup } from './ToggleGroup';

/** What every builder takes: the node's fields, and distances from its parent's edges in `at`. */
export interface Props extends NodeProps {
  at?: Pick<Align, 'left' | 'right' | 'top' | 'bottom' | 'centerX' | 'centerY'>;
}

/** The name of an operation of the nearest component up the tree, or a whole record, or several. */
export type Taps = string | Tap | readonly Tap[];

interface Tapped {
  tap?: Taps;
  /** The custom text that a `tap` given by name hands over. */
  data?: string;
}

/** The fields of a component that a prefab may set. */
type Fields<T extends Component, Not extends keyof T | '' = ''> = Partial<
  Omit<T, keyof Component | keyof NodeProps | Not>
>;
type Children = readonly (Node | null)[];

/** The name of a picture that is always there: plain white. */
export const plain = 'plain';

/** Makes a node with components. Each field goes to the first component that has it, or to the node. */
function widget(name: string, types: ComponentClass[], props: Props, children: Children = []): Node {
  const { with: more = [], at, ...fields } = props;
  const components = types.map((type) => new type());
  const own: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(fields)) {
    if (value !== undefined) Object.assign(components.find((c) => key in c) ?? own, { [key]: value });
  }
  if (at) components.push(part(Align, at));
  return node(name, { ...own, with: [...components, ...more] }, children);
}

function tapped<T extends Tapped & { taps?: Tap[] }>({ tap, data: text, ...props }: T) {
  if (tap === undefined) return props;
  if (typeof tap === 'string') return { ...props, taps: [{ operation: tap, text }] };
  return { ...props, taps: 'operation' in tap ? [tap] : [...tap] };
}

/** A picture. Its node is as large as the picture, unless it is given a size. */
export const sprite = (name: string, props: Props & Fields<Sprite> = {}, children?: Children): Node =>
  widget(name, [Sprite], props, children);

/** A rectangle in the node's colour. */
export const rect = (name: string, props: Props = {}, children?: Children): Node =>
  sprite(name, { picture: plain, ...props }, children);

export const label = (
  name: string,
  props: Props & Fields<Label, 'text' | 'block'> & { text?: string | number } = {},
  children?: Children,
): Node => widget(name, [Label], props, children);

export const richText = (
  name: string,
  props: Props & Fields<RichText, 'text' | 'block'> & { text?: string | number } = {},
  children?: Children,
): Node => widget(name, [RichText], props, children);

/** A picture that can be tapped. */
export const button = (
  name: string,
  props: Props & Fields<Sprite> & Fields<Button, 'tap'> & Tapped = {},
  children?: Children,
): Node => widget(name, [Sprite, Button], tapped(props), children);

/** Turns its child "checkmark", or the one named `mark`, on and off. */
export function toggle(
  name: string,
  props: Props & Fields<Toggle, 'mark' | 'tap'> & Tapped & { mark?: string } = {},
  children?: Children,
): Node {
  const { mark = 'checkmark', ...rest } = props;
  const made = widget(name, [Toggle], { press: 'none', ...tapped(rest) } as Props, children);
  const own = made.getComponent(Toggle)!;
  own.mark = made.find(mark);
  own.checked = own.checked || false;
  return made;
}

/** Of the toggles among its children, one is on. */
export const toggleGroup = (
  name: string,
  props: Props & Fields<ToggleGroup> = {},
  children?: Children,
): Node => widget(name, [ToggleGroup], props, children);

/** Fills its child "bar", or the one named `bar`. */
export function progressBar(
  name: string,
  props: Props & Fields<ProgressBar, 'bar'> & { bar?: string } = {},
  children?: Children,
): Node {
  const { bar = 'bar', ...rest } = props;
  const made = widget(name, [ProgressBar], rest, children);
  made.getComponent(ProgressBar)!.bar = made.find(bar);
  return made;
}

/** Moves its child "handle", or the one named `handle`. */
export function slider(
  name: string,
  props: Props & Fields<Slider, 'handle'> & Tapped & { handle?: string } = {},
  children?: Children,
): Node {
  const { handle = 'handle', ...rest } = props;
  const made = widget(name, [Slider], tapped(rest), children);
  made.getComponent(Slider)!.handle = made.find(handle);
  return made;
}

/**
 * Its child "view" shows part of "view/content", which gets the children. `content` has the fields of that node:
 * its size, and the components that it carries.
 */
export function scrollView(
  name: string,
  props: Props & Fields<ScrollView, 'content'> & { content?: NodeProps } = {},
  children?: Children,
): Node {
  const { content: given, ...rest } = props;
  const { width = 0, height = 0, horizontal } = rest;
  const start = horizontal ? { anchorX: 0, x: -width / 2 } : { anchorY: 1, y: height / 2 };
  const content = node('content', { width, height, ...start, ...given }, children);
  const view = node('view', { width, height, with: [new Mask()] }, [content]);
  const made = widget(name, [ScrollView], { vertical: !horizontal, ...rest } as Props, [view]);
  made.getComponent(ScrollView)!.content = content;
  return made;
}

/** A row, a column or a grid of its children. */
export const layout = (name: string, props: Props & Fields<Layout> = {}, children?: Children): Node =>
  widget(name, [Layout], props, children);

/** A line to write in, `margin` away from the edges of its picture. */
export function editBox(
  name: string,
  props: Props &
    Fields<Sprite> &
    Fields<EditBox, 'label' | 'cursor'> &
    Tapped & { size?: number; margin?: number } = {},
): Node {
  const { size = 32, margin = 24, ...rest } = props;
  const made = widget(name, [Sprite, EditBox], tapped(rest));
  const text = label('lbl_text', { size, align: 'left' });
  const cursor = rect('cursor', { width: 3, height: size, color: 0x7edaf8, active: false });
  const inner = { width: made.width - 2 * margin, height: made.height };
  made.add(node('view', { ...inner, with: [new Mask()] }, [text, cursor]));
  const own = made.getComponent(EditBox)!;
  own.cursor = cursor;
  own.label = text.getComponent(Label);
  return made;
}
