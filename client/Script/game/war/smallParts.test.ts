/*
 * Checks small components and the decimal helpers, each against numbers worked out by hand. Every
 * test gets its own collider and root node, and time passes only through the director.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, node, type Node, part, vec } from 'engine';
import { cCollider } from 'client/Tool/collision/Collider';
import { floatObj } from './floatObj';
import { laserHit1 } from './laserHit1';
import { skill } from './skill';
import { upEffect } from './upEffect';

const frame = 1 / 60;
let root: Node;

beforeEach(() => {
  cCollider._inst = new cCollider();
  root = node('root');
  director.run(root);
});

afterEach(() => root.destroy());

// The angle is 360 less the sum of the turns: 30 and 60 give 270, while -30 alone gives 390.
test.each([
  [90, 0, 0, 270],
  [30, 60, 1, 270],
  [-30, 60, 0, 390],
  // Nothing turns above the scene's root.
  [10, 20, 9, 330],
])(
  'an effect below a turn of %i and one of %i, %i further up, is put to %i',
  (own, above, further, angle) => {
    const effect = node('effect', { with: [part(upEffect, { parentUpTime: further })] });
    const plane = node('plane', { angle: own }, [effect]);
    root.add(node('holder', { angle: above }, [plane]));
    director.step(frame);
    expect(effect.angle).toBe(angle);
    // The first frame counts as 1 and 59 more reach dtmax, 60, with the old angle. Only the next
    // frame makes up for these 10 degrees.
    plane.angle += 10;
    director.advance(59 * frame);
    expect(effect.angle).toBe(angle);
    director.step(frame);
    expect(effect.angle).toBe(angle - 10);
  },
);

// Plain floating point gives 0.30000000000000004 for the first sum.
test('decimal fractions are worked out exactly', () => {
  expect([floatObj.add(0.1, 0.2), floatObj.sub(1.25, 0.05), floatObj.mul(0.57, 100)]).toEqual([0.3, 1.2, 57]);
  expect([floatObj.div(0.3, 0.1), floatObj.add(5, 0.25), floatObj.toInteger(-1.25)]).toEqual([
    3,
    5.25,
    { times: 100, num: -125 },
  ]);
});

test("a hit stays at its beam's end; a blade flies on and spins", () => {
  const hit = node('hit', { y: 3, with: [new laserHit1()] });
  const beam = root.add(node('beam', {}, [hit]));
  for (const width of [0, 800, 2400]) {
    beam.width = width;
    director.step(frame);
    expect([hit.x, hit.y]).toEqual([width, 3]);
  }
  const blade = part(skill, { velocity: vec(0, 100) });
  root.add(node('blade', { with: [blade] }));
  director.step(frame);
  // With the frame before, 0.517 seconds have passed: 100 a second gives 52, and a spin of 600
  // gives 310.
  for (let i = 0; i < 5; i++) director.step(0.1);
  expect([blade.node.y, blade.angle].map(Math.round)).toEqual([52, 310]);
});
