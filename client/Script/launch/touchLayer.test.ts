/*
 * Feeds touches to two buttons below the touch layer and counts which get through. A manual clock
 * sets the time between taps, and `director.step` runs before the calls are counted. No screen
 * really opens: raising `opened` or `closed` in UIMgr is enough for the layer to see a change.
 */
import { director, input, ManualClock, node, type Node } from 'engine';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { beforeEach, expect, test, vi } from 'vitest';
import { makeTouchLayer } from './touchLayer';

const effect = vi.spyOn(ResUtil, 'playEffect').mockReturnValue(undefined);
let clock: ManualClock;
let left: Node;
let right: Node;

beforeEach(() => {
  director.clock = clock = new ManualClock(1000);
  effect.mockClear();
  left = node('left', { x: -200, width: 400, height: 400 });
  right = node('right', { x: 200, width: 400, height: 400 });
  const canvas = node('Canvas', { width: 960, height: 1707 }, [left, right]);
  director.run(node('scene', {}, [canvas]));
  makeTouchLayer(canvas);
});

test('what is left over of a double tap does not reach the screen that the first tap has opened', () => {
  const touched = vi.fn();
  for (const button of [left, right]) button.on('touchstart', touched);
  const tap = (milliseconds: number, x: number) => {
    clock.advance(milliseconds);
    input.feed('start', 0, { x, y: 0 });
    input.feed('end', 0, { x, y: 0 });
    director.step(1 / 60);
    return touched.mock.calls.splice(0).length;
  };

  expect([tap(0, -100), tap(100, -100)]).toEqual([1, 1]);
  UIMgr.ins.closed++;
  // At 200 and 300 ms after the first tap the counters have changed, so both are dropped; at 400
  // ms the limit of 350 is over, and x = 300 is out of reach.
  const taps = [tap(100, -95), tap(100, -90), tap(100, -100), tap(100, 300), tap(100, 300)];
  expect(taps).toEqual([0, 0, 1, 1, 1]);
  UIMgr.ins.opened++;
  expect(tap(400, 300)).toBe(1);
  // Dropped taps are heard too: 2 + 5 + 1.
  expect(effect).toHaveBeenCalledTimes(8);

  // In a battle each touch flies the plane.
  GameMgr.ins.runing = true;
  UIMgr.ins.opened++;
  expect(tap(50, 300)).toBe(1);
  // `beforeEach` leaves this flag alone, so it must go back here.
  GameMgr.ins.runing = false;
});

test('of two buttons that are pressed at once only the first opens its screen', () => {
  const open = vi.fn(() => UIMgr.ins.opened++);
  for (const button of [left, right]) button.on('touchend', open);
  [left, right].forEach(({ position }, finger) => input.feed('start', finger, position));
  // The first release raises `opened` above what both touches noted at their start, so the layer
  // claims the second.
  [left, right].forEach(({ position }, finger) => input.feed('end', finger, position));
  director.step(1 / 60);
  expect(open).toHaveBeenCalledOnce();
});
