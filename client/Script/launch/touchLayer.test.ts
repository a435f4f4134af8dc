import { director, input, ManualClock, node } from 'engine';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { ResUtil } from 'client/Script/game/util/ResUtil';
import { expect, test, vi } from 'vitest';
import { makeTouchLayer } from './touchLayer';

test('what is left over of a double tap does not reach the screen that the first tap has opened', () => {
  const clock = (director.clock = new ManualClock(1000));
  const effect = vi.spyOn(ResUtil, 'playEffect').mockReturnValue(null);
  const touched = vi.fn();
  const screen = node('screen', { width: 900, height: 900 });
  const canvas = node('Canvas', { width: 960, height: 1707 }, [screen]);
  director.run(node('scene', {}, [canvas]));
  makeTouchLayer(canvas);
  screen.on('touchstart', touched);
  const tap = (milliseconds: number, x: number) => {
    clock.advance(milliseconds);
    input.feed('start', 0, { x, y: 0 });
    input.feed('end', 0, { x, y: 0 });
    director.step(1 / 60);
    return touched.mock.calls.splice(0).length;
  };

  expect([tap(0, 0), tap(100, 0)]).toEqual([1, 1]);
  UIMgr.ins.changes++;
  expect([tap(100, 5), tap(200, 0), tap(200, 10), tap(100, 300), tap(100, 300)]).toEqual([0, 0, 0, 1, 1]);
  UIMgr.ins.changes++;
  expect(tap(400, 300)).toBe(1);
  expect(effect).toHaveBeenCalledTimes(8);

  // In a battle each touch flies the plane.
  GameMgr.ins.runing = true;
  UIMgr.ins.changes++;
  expect(tap(50, 300)).toBe(1);
  GameMgr.ins.runing = false;
});
