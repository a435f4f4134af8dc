/*
 * Resizes the shared screen to windows of four shapes and checks the visible units, the frame's
 * place in the page, and the conversion of points both ways.
 */
import { afterAll, expect, test } from 'vitest';
import { screen } from './index';

// The screen outlives each case; this size brings back its initial scale of 1.
afterAll(() => screen.resize(960, 1707));

test.each([
  ['a phone of 9:16 fits the width', [1080, 1920], [960, 1707], [0, 1080]],
  ['a taller one the height', [1080, 2400], [938, 2085], [0, 1080]],
  ['a wide window has a portrait frame in its middle', [1920, 1080], [960, 1707], [656, 607]],
  ['and so has one that would cut off the sides of screens', [460, 2000], [920, 2085], [0, 460]],
])('%s', (_, window, shown, frame) => {
  screen.resize(window[0], window[1]);
  expect([screen.width, screen.height].map(Math.round)).toEqual(shown);
  expect([screen.frame.left, screen.frame.width].map(Math.round)).toEqual(frame);
  const { left, top, width, height } = screen.frame;
  expect(screen.fromPage(window[0] / 2, top)).toEqual({
    x: expect.closeTo(0),
    y: expect.closeTo(screen.height / 2),
  });
  expect(top + height / 2).toBeCloseTo(window[1] / 2);
  // The scene's y points up and the page's down, so a negative y leads to the bottom edge.
  const corner = { x: expect.closeTo(left + width), y: expect.closeTo(top + height) };
  expect(screen.toPage(screen.width / 2, -screen.height / 2)).toEqual(corner);
});
