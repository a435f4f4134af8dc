/*
 * Runs the moving grounds frame by frame and compares heights before and after the moment at which
 * a tile or a thing has to change. Most strips are set to isHall, so that they keep their own
 * speed.
 */
import { beforeEach, expect, test } from 'vitest';
import { director, type Node, node, part } from 'engine';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { bgMove } from './bgMove';
import { bgMoveDown } from './bgMoveDown';
import { landMoveDown } from './landMoveDown';

/**
 * At 600 units a second, one such frame moves a strip by 10.
 */
const frame = 1 / 60;
const places = (parent: Node) => parent.children.map(({ y }) => y);

beforeEach(() => {
  GameMgr.ins.runing = true;
});

// After 239 frames the lowest of three tiles 1000 high is at -2390. One more frame brings it to
// -2400, and it goes up by the whole column: -2400 + 3000 = 600.
test.each([
  // Low tiles go up again from -2400, tall ones from their own height below.
  [1000, 239, [-2390, -1390, -390], [600, -1400, -400]],
  [2600, 259, [-2590, 10, 2610], [5200, 0, 2600]],
])('a column of tiles %i high never ends', (height, frames, before, after) => {
  const strip = part(bgMove, { isHall: true, speed: 600 });
  const tiles = [0, 1, 2].map((i) => node(`tile${i}`, { width: 960, height }));
  director.run(node('ground', { with: [strip] }, tiles));
  for (let i = 0; i < frames; i++) director.step(frame);
  expect(places(strip.node)).toEqual(before);
  director.step(frame);
  expect(places(strip.node)).toEqual(after);
  strip.setSpeed(0);
  director.advance(1);
  expect(places(strip.node)).toEqual(after);
});

test('laid out again, tiles keep their size', () => {
  const strip = part(bgMove, { isHall: true, speed: 0 });
  director.run(node('ground', { with: [strip] }, [node('a', { height: 1000 }), node('b', { height: 1000 })]));
  director.step(frame);
  // The layout at the start has already added 2 to each height; doing it again must not make 1004
  // of it.
  strip.initMove();
  expect(strip.node.children.map(({ y, height }) => [y, height])).toEqual([
    [0, 1002],
    [1000, 1002],
  ]);
});

test('what lies along the way shows once and is gone', () => {
  const way = part(bgMoveDown, { isHall: true, speed: 600 });
  const land = part(landMoveDown);
  const island = node('island', { y: 3000, height: 400 });
  const tank = node('tank', { y: 2500, height: 400 });
  director.run(
    node('ground', {}, [node('way', { with: [way] }, [island]), node('land', { with: [land] }, [tank])]),
  );
  director.advance(0.1);
  expect([island.active, tank.active]).toEqual([false, false]);
  director.advance(0.6);
  expect([island.active, tank.active]).toEqual([true, true]);
  // This halts the tank alone. The way is in the hall, so in 9 seconds the island sinks 5400
  // further and is destroyed.
  GameMgr.ins.runing = false;
  const { y } = tank;
  director.advance(9);
  expect([island.valid, way.ismove, tank.y]).toEqual([false, false, y]);
});
