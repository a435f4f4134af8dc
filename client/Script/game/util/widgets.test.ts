/*
 * Checks small UI components by their effect on a live scene. Before each test a new root starts
 * running; the test adds its nodes there, feeds touches or sets properties, and then reads
 * counters, flags or node values. No real time is waited for: frames run where a test steps the
 * director.
 */
import { director, input, node, type Node, part, screen, toggle, toggleGroup } from 'engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { AdaptiveScreen } from './AdaptiveScreen';
import { BtnTouchSwallow } from './BtnTouchSwallow';
import { loaingBarImg } from './loaingBarImg';
import { toggleImg } from './toggleImg';
import { upIIndex } from './upIIndex';

let root: Node;
const size = { width: 100, height: 100 };

beforeEach(() => director.run((root = node('root'))));

function touch(x = 0): void {
  input.feed('start', 1, { x, y: 0 });
  input.feed('end', 1, { x, y: 0 });
  director.step(1 / 60);
}

test('a sensor tells of touches and lets them on, until it is to keep them', () => {
  const below = root.add(node('below', size));
  const reached = vi.fn();
  below.on('touchstart', reached);
  const sensor = new BtnTouchSwallow();
  sensor.setSwallow(true);
  root.add(node('above', { ...size, with: [sensor] }));
  const felt = vi.fn();
  sensor.setCallback(felt);
  // Running totals that include the touch made by the call itself: [2, 1] after [1, 1] means that
  // the sensor felt the second touch and the node below did not.
  const counts = () => {
    touch();
    return [felt.mock.calls.length, reached.mock.calls.length];
  };
  expect([sensor.swallowing, counts()]).toEqual([true, [1, 1]]);
  sensor.swallowing = true;
  expect(counts()).toEqual([2, 1]);
  sensor.eventReset();
  sensor.eventReset();
  expect(counts()).toEqual([3, 2]);
  sensor.clearCallback();
  expect(counts()).toEqual([3, 3]);
});

// The choice flips between two close shapes: 960 / 2085 is about 0.460 and fits the width, 1080 /
// 2400 is 0.45 and fits the height.
test.each([
  [960, 2085, true],
  [1080, 2400, false],
  [1536, 2048, true],
])('a screen of %i × %i fits the width of the canvas: %s', (width, height, fitWidth) => {
  const frame = vi.spyOn(screen, 'frame', 'get').mockReturnValue({ left: 0, top: 0, width, height });
  const fit = new AdaptiveScreen();
  root.add(node('canvas', { with: [fit] }));
  expect([fit.fitWidth, fit.fitHeight]).toEqual([fitWidth, !fitWidth]);
  frame.mockRestore();
});

test('the chosen tab hides its background', () => {
  const tab = (name: string, x: number, checked = false) =>
    toggle(name, { ...size, x, checked, with: [new toggleImg()] }, [node('Background')]);
  const tabs = root.add(toggleGroup('tabs', {}, [tab('one', 0, true), tab('two', 200)]));
  const shown = () => tabs.children.map((one) => one.find('Background')!.opacity);
  expect(shown()).toEqual([0, 255]);
  // The second touch at 200 hits the tab that is already chosen, which must stay chosen.
  for (const [x, expected] of [
    [200, [255, 0]],
    [200, [255, 0]],
    [0, [0, 255]],
  ] as const) {
    touch(x);
    director.step(1 / 60);
    expect(shown()).toEqual(expected);
  }
});

test('a sign rides on the end of its bar, and can be lifted above it', () => {
  const sign = node('sign', { with: [new loaingBarImg(), part(upIIndex, { drawOrder: 7 })] });
  const bar = root.add(node('bar', { width: 40 }, [sign]));
  director.step(1 / 60);
  // The bar grows only after a frame at width 40, so ending at 90 proves that the sign follows
  // later changes too.
  bar.width = 90;
  director.step(1 / 60);
  expect([sign.x, sign.zIndex]).toEqual([90, 7]);
});
