/*
 * Runs the widgets in a live scene: nodes come from the build functions, touches go in through
 * input, and time moves when the director is stepped or advanced. A test acts as a finger or as
 * code would, then reads places, component state and the calls its callbacks got. Several tests
 * hold the same line: callbacks report what a finger does, while values set by code change the
 * widget silently.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { pictures } from '../bundles/pictures';
import { input, type TouchKind } from '../input/Input';
import { screen } from '../screen';
import { Component } from '../scene/Component';
import { node, part } from '../scene/build';
import type { Node } from '../scene/Node';
import { register } from '../scene/registry';

import { director } from '../time/Director';
import {
  button,
  editBox,
  label,
  layout,
  progressBar,
  scrollView,
  slider,
  sprite,
  toggle,
  toggleGroup,
} from './build';
import { BlockInput } from './BlockInput';
import { Button } from './Button';
import { EditBox } from './EditBox';
import { Label } from './Label';
import { ProgressBar } from './ProgressBar';
import { ScrollView } from './ScrollView';
import { Slider } from './Slider';
import { Sprite } from './Sprite';
import { Toggle } from './Toggle';

let root: Node;

beforeEach(() => {
  root = node('root');
  director.run(root);
});

/**
 * One finger, followed by one frame of 1/60 s, so that a drag takes time and has a speed. Places
 * count from the middle of the screen with y upward, so tap(0) meets a node that was given no
 * place.
 */
function touch(kind: TouchKind, x: number, y = 0): void {
  input.feed(kind, 1, { x, y });
  director.step(1 / 60);
}

function tap(x: number, y = 0): void {
  touch('start', x, y);
  touch('end', x, y);
}

const box = { width: 100, height: 50 };

describe('a button', () => {
  class Screen extends Component {
    heard: unknown[] = [];
    touchBuy(_touch: unknown, text: string): void {
      this.heard.push(text);
    }
  }
  register('TestScreen', Screen);

  test('calls the nearest operation of that name, with its text', () => {
    const own = part(Screen);
    // The button is two levels below the component: the search goes up past the panel, which has
    // no touchBuy. The text from data arrives as the second argument, after the touch.
    root.add(
      node('screen', { with: [own] }, [
        node('panel', {}, [button('btn', { ...box, tap: 'touchBuy', data: '7' })]),
      ]),
    );
    tap(0);
    expect(own.heard).toEqual(['7']);
  });

  test('ignores records without a node, component or operation', () => {
    const taps = [
      { operation: 'none' },
      { component: 'None', operation: 'touchBuy' },
      { node: null, operation: 'x' },
    ];
    const onTap = vi.fn();
    root.add(button('btn', { ...box, taps, onTap }));
    tap(0);
    expect(onTap).toHaveBeenCalledTimes(1);
  });

  test('acts on a touch that ends inside, and only while it can be used', () => {
    const onTap = vi.fn();
    const below = vi.fn();
    // This one lies under the other at the same place. It stays silent through both gestures, so a
    // button that can't be used still keeps the touch from what is below.
    root.add(button('below', { ...box, onTap: below }));
    const made = root.add(button('btn', { ...box, onTap }));
    touch('start', 0);
    touch('move', 300);
    touch('end', 300);
    made.getComponent(Button)!.interactable = false;
    tap(0);
    expect(onTap).not.toHaveBeenCalled();
    expect(below).not.toHaveBeenCalled();
  });

  test('comes back to its place after a press, also when it leaves the scene meanwhile', () => {
    const made = root.add(button('btn', { ...box, y: 10 }));
    // A press lowers the node by 7, from 10 to 3. That is taken back as a difference, not by
    // restoring an old place: moved by 100 meanwhile, the node goes from 103 to 110.
    touch('start', 0);
    director.advance(0.2);
    expect(made.y).toBeCloseTo(3);
    made.y += 100;
    made.detach();
    expect(made.y).toBeCloseTo(110);
    root.add(made);
    tap(0, 110);
    director.advance(0.3);
    expect(made.y).toBeCloseTo(110);
  });

  test('below a blocker is out of reach', () => {
    const onTap = vi.fn();
    root.add(button('btn', { ...box, onTap }));
    root.add(node('cover', { ...box, with: [part(BlockInput)] }));
    tap(0);
    expect(onTap).not.toHaveBeenCalled();
  });
});

describe('toggles', () => {
  const marks = (group: Node) => group.children.map((child) => child.find('checkmark')!.active);
  const tab = (name: string, x: number, onToggle?: () => void, checked = false) =>
    toggle(name, { ...box, x, onToggle, checked }, [node('checkmark')]);

  test('of a group: one is on, and a touch can not turn it off', () => {
    const onToggle = vi.fn();
    const clicked = vi.fn();
    // Both tabs report to the same onToggle. One call after two taps means that neither the tab
    // switched off by its neighbour nor the second tap on a checked tab is reported, though
    // 'click' comes both times.
    const group = root.add(toggleGroup('tabs', {}, [tab('a', 0, onToggle, true), tab('b', 200, onToggle)]));
    group.children[1].on('click', clicked);
    expect(marks(group)).toEqual([true, false]);
    tap(200);
    tap(200);
    expect(marks(group)).toEqual([false, true]);
    expect(onToggle).toHaveBeenCalledTimes(1);
    expect(clicked).toHaveBeenCalledTimes(2);
  });

  test('raise no event when code sets them', () => {
    const onToggle = vi.fn();
    const made = root.add(tab('a', 0, onToggle));
    made.getComponent(Toggle)!.checked = true;
    expect(made.find('checkmark')!.active).toBe(true);
    expect(onToggle).not.toHaveBeenCalled();
    tap(0);
    expect(onToggle).toHaveBeenCalledWith(false);
  });
});

test('a slider follows the finger beyond its ends, and its handle stays on it', () => {
  const onSlide = vi.fn();
  const made = root.add(
    slider('slider', { width: 200, height: 50, progress: 0.5, onSlide }, [node('handle')]),
  );
  touch('start', 50);
  touch('move', 500);
  touch('end', 500);
  // The slider spans -100 to 100, so 50 gives 150 / 200 = 0.75, and 500 is held at 1. The end of
  // the touch, at the same place, adds no call.
  expect(onSlide.mock.calls).toEqual([[0.75], [1]]);
  expect(made.find('handle')!.x).toBe(100);
  made.getComponent(Slider)!.progress = 0;
  expect(onSlide).toHaveBeenCalledTimes(2);
});

test('a progress bar keeps what is above 1, and draws up to 1', () => {
  const made = progressBar('bar', { progress: 1.5 }, [sprite('bar', box)]);
  const bar = made.getComponent(ProgressBar)!;
  const fill = () => made.find('bar')!.getComponent(Sprite)!.fill;
  expect([bar.progress, fill()]).toEqual([1.5, 1]);
  bar.progress = NaN;
  expect([bar.progress, fill()]).toEqual([0, 0]);
});

test('a sprite gives its node the size of its picture, unless the node has one', () => {
  // The size of test/a comes from sw and sh times scale, 30 × 2 and 40 × 2. test/b has none of
  // these and falls back to w and h.
  pictures.addIndex({
    pages: [{ file: 'page', width: 100, height: 100 }],
    pictures: {
      'test/a': { page: 0, x: 0, y: 0, w: 10, h: 20, ox: 1, oy: 2, sw: 30, sh: 40, scale: 2 },
      'test/b': { page: 0, x: 0, y: 0, w: 10, h: 20 },
    },
  });
  const own = sprite('own', { picture: 'test/a' });
  const given = sprite('given', { picture: 'test/a', width: 5, height: 5 });
  expect([own.width, own.height, given.width]).toEqual([60, 80, 5]);
  for (const each of [own, given]) each.getComponent(Sprite)!.picture = 'test/b';
  expect([own.width, own.height, given.width]).toEqual([10, 20, 5]);
});

test('a label gives its node the size of its text at once', () => {
  const made = label('lbl', { text: 'a' });
  const before = made.width;
  made.getComponent(Label)!.text = 'aaaa';
  expect(made.width).toBeCloseTo(4 * before);
});

describe('an edit box', () => {
  test('takes what fits, tells of each change and of the end', () => {
    const onChange = vi.fn();
    const onDone = vi.fn();
    const made = root.add(
      editBox('edit', { width: 200, height: 50, maxLength: 3, placeholder: 'Name', onChange, onDone }),
    );
    const edit = made.getComponent(EditBox)!;
    const shown = () => made.find('view/lbl_text')!.getComponent(Label)!.text;
    expect(shown()).toBe('Name');
    tap(0);
    edit.write('ab');
    edit.write('abcd');
    edit.write('abc');
    edit.blur();
    edit.text = 'code';
    // 'abcd' is cut to 'abc' and reported as such; writing 'abc' again changes nothing and is
    // silent. blur reports the end once, and text set by code is cut to 'cod' without a call.
    expect([onChange.mock.calls, onDone.mock.calls]).toEqual([[['ab'], ['abc']], [['abc']]]);
    expect(shown()).toBe('cod');
    edit.password = true;
    expect(shown()).toBe('•••');
  });
});

describe('a scroll view', () => {
  const onTap = vi.fn();
  let view: ScrollView;
  let made: Node;

  beforeEach(() => {
    onTap.mockClear();
    // The content hangs from the top of the window, so a row of 900 has its middle at -450. With a
    // window of 300 the offset can rest anywhere from 0 to 600.
    const rows = [button('btn', { width: 200, height: 900, y: -450, onTap })];
    made = root.add(scrollView('list', { width: 200, height: 300, content: { height: 900 } }, rows));
    view = made.getComponent(ScrollView)!;
  });

  test('leaves a tap to its rows, and takes a drag from them', () => {
    tap(0);
    expect(onTap).toHaveBeenCalledTimes(1);
    touch('start', 0, -100);
    touch('move', 0, 0);
    expect(view.offset.y).toBeCloseTo(100);
    touch('end', 0, 0);
    expect(onTap).toHaveBeenCalledTimes(1);
  });

  test('coasts after a swift drag, and comes back from beyond the edge', () => {
    const ended = vi.fn();
    made.on('scroll-ended', ended);
    touch('start', 0, -100);
    // Five steps of 20 in five frames bring the offset to 100. What goes beyond that after the
    // finger is lifted comes from coasting.
    for (let i = 1; i <= 5; i++) touch('move', 0, -100 + 20 * i);
    touch('end', 0, 0);
    director.advance(3);
    expect(view.offset.y).toBeGreaterThan(150);
    view.scrollToTop();
    touch('start', 0, 0);
    touch('move', 0, -140);
    expect(view.offset.y).toBeLessThan(-20);
    touch('end', 0, -140);
    director.advance(1);
    expect(view.offset.y).toBeCloseTo(0);
    expect(ended).toHaveBeenCalledTimes(3);
  });

  test('scrolls by code, in time or at once, within its bounds', () => {
    const scrolling = vi.fn();
    made.on('scrolling', scrolling);
    // 5000 is held to 600, which is 900 of content less 300 of window.
    view.scrollToOffset({ x: 0, y: 5000 }, 0.5);
    director.advance(0.25);
    expect(view.offset.y).toBeGreaterThan(300);
    expect(scrolling).toHaveBeenCalledWith(view);
    director.advance(0.3);
    expect(view.offset.y).toBeCloseTo(600);
    // Here y is a share of the way and not a distance: 1 is the top.
    view.scrollTo({ x: 0, y: 1 });
    expect(view.offset.y).toBe(0);
  });

  test('shows the same from its top when its window gets another size, hidden or not', () => {
    view.scrollToOffset({ x: 0, y: 200 });
    // The flag says whether the list is active while its height changes. It is made active again
    // before the offset is read, so a change made in hiding must be caught up with by then.
    for (const [height, isShown] of [
      [200, true],
      [340, false],
      [300, true],
    ] as const) {
      made.active = isShown;
      view.view!.height = height;
      made.active = true;
      expect(view.offset.y).toBeCloseTo(200);
    }
  });

  test('follows the wheel; what cannot move leaves it to the list around it', () => {
    const strip = scrollView('strip', { width: 200, height: 60, y: -40, horizontal: true });
    view.content!.add(strip);
    const turn = (y: number) => {
      // This point lies on the strip: the window's top is at 150, and the strip's middle 40 below
      // it. The strip has nothing to scroll, so the list around it must move.
      const { x, y: top } = screen.toPage(0, 110);
      input.turnPage(x, top, { x: 0, y: y * screen.scale });
      return view.offset.y;
    };
    // The turns add up: 0 + 70, then 1070 held to 600, then -1400 held to 0.
    expect([turn(70), turn(1000), turn(-2000)].map(Math.round)).toEqual([70, 600, 0]);
  });

  test('brings its content back at once when that gets shorter', () => {
    view.scrollToBottom();
    view.content!.height = 400;
    // The offset was 600 and may now be 400 - 300 = 100 at most; content shorter than the window
    // leaves 0.
    expect(view.offset.y).toBeCloseTo(100);
    view.content!.height = 100;
    expect(view.offset.y).toBeCloseTo(0);
  });
});

describe('a layout', () => {
  const cells = (count: number) =>
    Array.from({ length: count }, (_, i) => node(`cell${i}`, { width: 40, height: 20 }));
  const places = (made: Node) => {
    root.add(made);
    return made.children.filter((child) => child.active).map(({ x, y }) => [x, y]);
  };

  test('puts a row side by side, without the inactive ones, and takes its size', () => {
    const children = cells(3);
    children[1].active = false;
    const made = layout('row', { gapX: 10, paddingLeft: 5, resize: true }, children);
    // Padding 5, two cells of 40 and a gap of 10 make 95. From the left edge at -47.5 the first
    // middle is 5 + 20 further, at -22.5, and the next 50 after it.
    expect(places(made)).toEqual([
      [-22.5, 0],
      [27.5, 0],
    ]);
    expect([made.width, made.height]).toEqual([95, 20]);
  });

  test('fills the rows of a grid from the top left', () => {
    const made = layout('grid', { kind: 'grid', width: 100, gapX: 10, gapY: 4, resize: true }, cells(3));
    // Two cells and a gap take 90 of 100, so the third begins a row. Two rows and their gap are 44
    // high, which puts the first middle at 22 - 10 = 12.
    expect(places(made)).toEqual([
      [-25, 12],
      [25, 12],
      [-25, -12],
    ]);
  });
});

test('a node keeps its distance from the edges of its parent, or of the screen', () => {
  const inner = node('inner', { ...box });
  const panel = node('panel', { width: 400, height: 300, x: 77 }, [
    sprite('close', { ...box, at: { right: 10, top: 20 } }),
    inner,
  ]);
  root.add(panel);
  const close = panel.find('close')!;
  // 200 - 10 - 50 = 140 and 150 - 20 - 25 = 105. Places are relative to the parent, so its x of 77
  // plays no part.
  expect([close.x, close.y]).toEqual([140, 105]);
  panel.width = 600;
  expect(close.x).toBe(240);

  // left and right together set the width. Directly under the root the distances are taken from
  // the screen and follow its resizing.
  const bar = root.add(sprite('bar', { ...box, at: { left: 0, right: 0, bottom: 0 } }));
  screen.resize(1080, 2400);
  expect([bar.width, bar.y]).toEqual([screen.width, -screen.height / 2 + 25]);
  screen.resize(960, 1707);
  expect([bar.width, bar.y]).toEqual([960, -828.5]);
});
