/*
 * Tests the floating toasts on a small scene of a root and a canvas, with time moved on by hand
 * through `director.advance`. Covered are stacking and lifetime, the wrapping of long texts, and
 * the reuse of a pooled reward toast while a picture is still loading.
 */
import { director, Label, node, type Node, Sprite } from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { fillBundles } from 'client/Script/game/testing/fillBundles';
import { showReward, showTips } from 'client/Script/game/util/toasts';
import { rewardToast, textToast } from 'content/resources/ui/toasts';
import { beforeEach, expect, test } from 'vitest';

let canvas: Node;

beforeEach(async () => {
  // Otherwise a toast left over from one test could turn up in the next.
  PoolMgr.ins.clearAllPools();
  canvas = node('Canvas');
  director.run(node('root', {}, [canvas]));
  await fillBundles({
    resources: { 'UI/showTips': textToast, 'UI/showIconReward': rewardToast },
    GamePictures: { icon_small_1: 'GamePictures/icon_small_1', icon_small_2: 'GamePictures/icon_small_2' },
  });
});

test('newer toasts push older ones of their kind up; each lives 1.2 seconds, also while the game is paused', () => {
  // Heights in units of one plate above the start at 200, rounded to a tenth. `step` is set
  // further down, but before the first call.
  const steps = () => canvas.children.map(({ y }) => Math.round((10 * (y - 200)) / step) / 10);
  director.pause();
  showTips('one');
  const step = canvas.children[0].find('bg')!.height;
  director.advance(0.4);
  showTips('two');
  showReward([{ id: 1, num: 5 }]);
  director.advance(0.1);
  showTips('three');
  director.advance(0.3);
  // At 0.8 seconds the first text has been pushed up twice and the second once. The reward stands
  // third and, being of another kind, hasn't moved.
  expect(steps()).toEqual([2, 1, 0, 0]);
  director.advance(0.45);
  // At 1.25 seconds the first is gone, having lived 0.3 + 0.7 + 0.2.
  expect(steps()).toEqual([1, 0, 0]);
  director.advance(0.5);
  expect(canvas.children).toEqual([]);
  director.resume();
});

test('long texts break, and the plate holds them', () => {
  showTips('A wide message '.repeat(12));
  showTips('short');
  const widths = canvas.children.map((toast) => toast.find('lbl_str')!.width);
  expect([widths[0], widths[1] < 200]).toEqual([1000, true]);
  const [long, short] = canvas.children.map((toast) => toast.find('bg/frame')!);
  // The frame adds 140 to the width of the text, which leaves up to 820 for the text itself.
  expect([long.width <= 960, long.height > short.height]).toEqual([true, true]);
});

test('a reward shows its picture, unless it comes after the next reward has taken the toast', async () => {
  // Lets promise callbacks that are already waiting run, such as those of a picture that has
  // loaded.
  const settle = () => new Promise((resolve) => setImmediate(resolve));
  showReward([{ id: 1, num: 5 }]);
  const [toast] = canvas.children;
  const picture = () => toast.find('icon')!.getComponent(Sprite)!.picture;
  // Past the 1.2 seconds of its life, the toast is back in the pool and the next reward gets the
  // same node. Nothing is awaited in between, so the first picture arrives late.
  director.advance(1.3);
  showReward([{ id: 999_999, num: 8 }]);
  await settle();
  // The unknown item has no picture, and the late one of item 1 must not appear in its place.
  expect([canvas.children[0] === toast, picture()]).toEqual([true, '']);
  director.advance(1.3);
  showReward([{ id: 2, num: 8 }]);
  await settle();
  expect([picture(), toast.find('lbl_str')!.getComponent(Label)!.text]).toEqual([
    'GamePictures/icon_small_2',
    'x8',
  ]);
});
