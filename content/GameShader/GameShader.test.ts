/*
 * Plays the ball game frame by frame through its prefab and fed touches, then checks the crossing
 * functions by themselves. Each game test begins with a new scene, a new collider and a chance of
 * the same seed, so that places and speeds repeat from run to run.
 */
import { Chance, director, input, type Prefab, screen } from 'engine';
import { cCollider } from 'client/Tool/collision/Collider';
import { beforeEach, describe, expect, test } from 'vitest';
import { bundle } from '.';
import { getIntersectionPoint, getIntersectionPointOfLineAndRectangle } from './crossing';
import type { zzzBall } from './zzzBall';
import { zzzBallGameMgr } from './zzzBallGameMgr';
import { zzzBoundaryManager } from './zzzBoundaryManager';
import { zzzTarget } from './zzzTarget';

const play = (seconds: number) => {
  for (let i = Math.round(60 * seconds); i > 0; i--) director.step(1 / 60);
};

describe('LittleBall', () => {
  let field: zzzBoundaryManager;
  const ball = () => field.ball!;
  const targets = () => field.node.getComponentsInChildren(zzzTarget);

  beforeEach(() => {
    // The old scene must go first: a manager that finds another one in ins destroys itself.
    director.root?.destroy();
    director.chance = new Chance(1);
    cCollider._inst = new cCollider();
    director.run((bundle.get('LittleBall', 'prefab') as Prefab).create());
    field = zzzBoundaryManager.ins!;
    play(0.1);
  });

  /** Lets the pointer turn so often, by 5 degrees each time. */
  function shoot(turns: number): void {
    input.feed('start', 0, { x: 0, y: 0 });
    // One frame more than the turns: 19 frames turn the pointer 18 times.
    play((turns + 1) / 60);
    input.feed('end', 0, { x: 0, y: 0 });
    play(1 / 60);
  }

  test('a shot goes where the pointer was, and comes back from the wall for ten health', () => {
    expect([targets().length, ball().health, ball().node.x]).toEqual([10, 100, screen.width / 2 - 25]);
    // Without targets nothing adds health, so one wall leaves exactly 90.
    targets().forEach(({ node }) => node.destroy());
    // The pointer starts upwards, at 90 degrees; 18 turns of 5 degrees bring it to 0, straight to
    // the right.
    shoot(18);
    const { velocity } = ball();
    // The slowest shot is 800 × 0.7071, about 566.
    expect(velocity.x).toBeGreaterThan(560);
    expect(velocity.y).toBeCloseTo(0);
    const speed = velocity.x;
    // Even that shot covers 56 units in this time, more than the 25 to the wall.
    play(0.1);
    expect([ball().health, velocity.x, field.healthBar!.width]).toEqual([90, -speed, 90]);
  });

  test('points are won, targets come again, and the last health ends the ball; a touch brings a new one', () => {
    const first: zzzBall = ball();
    // 62 turns are 310 degrees, so the ball leaves at -220, which is up and to the left.
    shoot(62);
    let most = 0;
    for (let second = 0; second < 120 && first.valid; second++) {
      play(1);
      most = Math.max(most, first.score);
      expect(targets().length).toBe(10);
    }
    expect(first.valid).toBe(false);
    expect(most).toBeGreaterThan(0);
    expect(field.scoreLabel!.text).toBe(`Score: ${most}`);
    shoot(5);
    expect([ball().valid, ball().health]).toEqual([true, 100]);
  });

  test('a second field or manager gives way; after the scene has ended another one can begin', () => {
    const scene = director.root!;
    const second = scene.add((bundle.get('LittleBall', 'prefab') as Prefab).create());
    play(0.1);
    // The second manager gives way before it builds anything, so it has no targets.
    expect(second.getComponentsInChildren(zzzTarget)).toEqual([]);
    expect(zzzBoundaryManager.ins).toBe(field);
    scene.destroy();
    play(0.1);
    expect([zzzBoundaryManager.ins, zzzBallGameMgr.instance]).toEqual([null, null]);
  });
});

const at = (x: number, y: number) => ({ x, y });

test('segments cross, or meet at an end; parallel ones do not', () => {
  expect(getIntersectionPoint(at(0, 0), at(4, 4), at(0, 4), at(4, 0))).toEqual(at(2, 2));
  expect(getIntersectionPoint(at(0, 0), at(2, 0), at(2, 0), at(2, 5))).toEqual(at(2, 0));
  expect(getIntersectionPoint(at(0, 0), at(2, 0), at(1, 0), at(3, 0))).toBeNull();
  const cross = (from: number, to: number) =>
    getIntersectionPointOfLineAndRectangle(at(from, 0), at(to, 0), at(0, 0), 4, 4);
  // From -1 to 1 the segment lies wholly inside the rectangle, which reaches from -2 to 2, and
  // meets no edge.
  expect([cross(-5, 5), cross(5, -5), cross(-1, 1)]).toEqual([at(2, 0), at(2, 0), null]);
});
