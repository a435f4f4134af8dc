import {
  type EditBox,
  editBox as plainEditBox,
  node,
  type Node,
  part,
  progressBar,
  type Props,
  slider as plainSlider,
  sprite,
  Sprite,
  type Taps,
  toggle as plainToggle,
  ToggleGroup,
} from 'engine';
import { loaingBarImg } from 'client/Script/game/util/loaingBarImg';
import { group } from './group';
import { pulse } from './motion';
import { kit, margin } from './names';
import { ParentWidth } from './ParentWidth';
import { SliderFill } from './SliderFill';
import { tapsOf } from './taps';
import { caption, iconSprite, type Words } from './text';

const sliced = (name: string, picture: string, width: number, height: number, props: Props = {}): Node =>
  sprite(name, { picture: kit(picture), kind: 'sliced', width, height, ...props });

export interface BarProps extends Props {
  width: number;
  height?: number;
  paint?: 'cyan' | 'green' | 'gold' | 'red';
  progress?: number;
  /** Name of a label on the bar: "45/100". */
  label?: string;
  text?: string;
}

/** A bar that fills from the left. Its node has the `ProgressBar`. */
export function progress(name: string, props: BarProps): Node {
  const { width, height = 36, paint = 'cyan', progress: share = 0, label, text, ...place } = props;
  // Drawn at its own height and scaled as a whole, so that its ends stay round.
  const scale = height / 36;
  const length = width / scale;
  return progressBar(name, { width, height, ...place, progress: share }, [
    sliced('groove', 'bar', length + 4, 40, { scale }),
    sliced('bar', `fill_${paint}`, length - 6, 30, { scale }),
    label
      ? caption(label, { text, look: 'over', size: Math.max(26, height * 0.78), width: width - 30 })
      : null,
  ]);
}

/** The part of a bar that grows from its left end, and what rides on that end. */
export function growingFill(picture: string, width: number, height: number, rider: Node): Node {
  rider.addComponent(new loaingBarImg());
  return node('fill', { x: -width / 2, width, height, anchorX: 0 }, [
    sprite('paint', { picture, kind: 'sliced', height, anchorX: 0, with: [new ParentWidth()] }),
    rider,
  ]);
}

/** The bar of a loading screen, with a light at the end that grows. */
export const loadingBar = (name: string, { width, ...place }: Props & { width: number }): Node =>
  progressBar(name, { width, height: 36, ...place, bar: 'fill' }, [
    sliced('groove', 'bar', width + 4, 40),
    growingFill(
      kit('fill_cyan'),
      width - 6,
      30,
      sprite('light', { picture: 'resources/logo_light', scale: 0.15 }),
    ),
  ]);

export interface SwitchProps extends Props {
  checked?: boolean;
  /** Called with the toggle. */
  tap?: Taps;
  data?: string;
}

/** A switch with a knob. Its node has the `Toggle`. */
export const toggle = (name: string, { tap, data, ...props }: SwitchProps = {}): Node =>
  plainToggle(name, { width: 124, height: 88, taps: tapsOf(tap, data), ...props }, [
    sprite('off', { picture: kit('toggle') }),
    sprite('knob', { picture: kit('knob'), x: -26, y: -1 }),
    sprite('checkmark', { picture: kit('toggle_on') }, [
      sprite('knob', { picture: kit('knob_on'), x: 26, y: -1 }),
    ]),
  ]);

/** A box to tick, with words to its right. */
export function checkBox(name: string, props: SwitchProps & Words & { label?: string; room?: number }): Node {
  const { key, text, label = 'lbl', room = 560, tap, data, ...rest } = props;
  return plainToggle(name, { width: 88, height: 88, taps: tapsOf(tap, data), ...rest }, [
    sprite('box', { picture: kit('box') }),
    iconSprite('checkmark', 'check', 44),
    caption(label, { key, text, anchorX: 0, x: 40, align: 'left', width: room }),
  ]);
}

/** A handle on a bar. Its node has the `Slider`, and the bar below it follows. */
export function slider(name: string, props: Props & { width: number; progress?: number; tap?: Taps }): Node {
  const { width, tap, with: more = [], ...rest } = props;
  const scale = 0.72;
  const bar = sliced('bar', 'fill_cyan', width / scale, 30, { scale });
  const follow = part(SliderFill, { bar: bar.getComponent(Sprite) });
  return plainSlider(name, { width, height: 88, taps: tapsOf(tap), ...rest, with: [follow, ...more] }, [
    sliced('groove', 'bar', width / scale + 10, 40, { scale }),
    bar,
    sprite('handle', { picture: kit('handle') }),
  ]);
}

type EditProps = Props &
  Pick<
    Partial<EditBox>,
    'text' | 'placeholder' | 'maxLength' | 'password' | 'digits' | 'onChange' | 'onDone' | 'onEnter'
  >;

/** A line to write in. Its node has the `EditBox`. */
export const editBox = (name: string, props: EditProps & { width: number; height?: number }): Node => {
  const { width, height = 80, ...rest } = props;
  const box = plainEditBox(name, { ...rest, picture: '', width, height, size: 34, margin: 26 });
  box.add(sliced('bg', 'edit', width + 2 * margin, height + 2 * margin), 0);
  return box;
};

/** The red dot that says: something waits here. Give the component that shows and hides it in `with`. */
export const redDot = (name: string, props: Props = {}): Node =>
  sprite(name, { picture: kit('dot'), ...props, with: [pulse(), ...(props.with ?? [])] });

/** A red dot with a number. */
export function badge(name: string, props: Props & { text?: string | number; label?: string }): Node {
  const { text = '', label = 'lbl', ...place } = props;
  const width = Math.max(56, String(text).length * 17 + 34);
  return sliced(name, 'badge', width, 54, place).add(caption(label, { text, look: 'number', size: 28 }))
    .parent!;
}

/** Stars side by side. The node `stars` shows the ones that are reached: it is 48 units wide for each. */
export function starRow(
  name: string,
  props: Props & { count: number; reached?: number; size?: number; stars?: string },
): Node {
  const { count, reached = 0, size = 46, stars = 'stars', ...place } = props;
  const scale = size / 48;
  const strip = (part: string, picture: string, length: number) =>
    sprite(part, {
      picture: kit(picture),
      kind: 'tiled',
      anchorX: 0,
      x: (-count * size) / 2,
      width: 48 * length,
      height: 48,
      scale,
    });
  return group(name, { width: count * size, height: size, ...place }, [
    strip('off', 'star_off', count),
    strip(stars, 'star', reached),
  ]);
}

export interface Tab extends Words {
  name: string;
  /** In place of the one that all tabs call. */
  tap?: Taps;
  /** The text that the tapped operation gets. */
  data?: string;
  /** Lies on the tab's upper right corner: a red dot. */
  dot?: Node;
}

/** Swept tabs side by side, one of which is chosen. The group's children carry the `Toggle`s. */
export function tabs(
  name: string,
  props: Props & { width: number; tap?: Taps; size?: number; chosen?: number },
  list: readonly Tab[],
): Node {
  const { width, tap, size = 38, chosen = 0, with: more = [], ...place } = props;
  const overlap = 22;
  const each = (width + overlap * (list.length - 1)) / list.length;
  const made = list.map(({ name, tap: own = tap, data, dot, key, text }, i) => {
    const words = { key, text, font: 'title', size, width: each - 70 } as const;
    const picture = (part: string, file: string, children: Node[]) =>
      sprite(part, { picture: kit(file), kind: 'sliced', width: each + 2 * margin, height: 136 }, children);
    if (dot) dot.setPosition(each / 2 - 32, 36);
    return plainToggle(
      name,
      {
        width: each,
        height: 88,
        x: (i - (list.length - 1) / 2) * (each - overlap),
        taps: tapsOf(own, data),
        checked: i === chosen,
      },
      [
        picture('Background', 'tab', [caption('lbl', { ...words, color: 0x8fa9cc })]),
        picture('checkmark', 'tab_on', [
          caption('lbl', { ...words, color: 0xffffff, outline: { color: 0x0b3f78, width: 3 }, y: 2 }),
        ]),
        dot ?? null,
      ],
    );
  });
  return group(name, { width, height: 88, ...place, with: [part(ToggleGroup), ...more] }, made);
}
