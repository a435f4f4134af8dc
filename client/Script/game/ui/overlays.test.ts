/*
 * Opens the waiting panel and the reconnect overlay from bundles filled by hand, on a canvas made
 * anew for each test. Time moves by director.advance, so no test waits for a real clock.
 */
import { director, node, type Node } from 'engine';
import { UIMgr } from 'client/Script/game/manager/UIMgr';
import { fillBundles } from 'client/Script/game/testing/fillBundles';
import { netOverlay } from 'content/resources/ui/netUI';
import { waitingPanel } from 'content/resources/ui/watingUI';
import { beforeEach, expect, test, vi } from 'vitest';
import type { watingUI } from './watingUI';

vi.spyOn(console, 'warn').mockReturnValue();

let canvas: Node;

beforeEach(async () => {
  canvas = node('Canvas');
  director.run(node('root', {}, [canvas]));
  await fillBundles({ resources: { 'UI/netUI': netOverlay, 'UI/watingUI': waitingPanel } });
});

test('the waiting panel says something after a second', () => {
  const panel = UIMgr.createFastResourceUI('watingUI', null, 99)!;
  panel.getComponent<watingUI>('watingUI')!.showPanel();
  const isShown = () => panel.find('content')!.active;
  director.advance(0.95);
  expect(isShown()).toBe(false);
  // Brings the time to 1.05 seconds, so the two checks enclose the full second from both sides.
  director.advance(0.1);
  expect(isShown()).toBe(true);
});

test('the ball turns in both modes of the reconnect overlay, and after it has opened again', () => {
  const open = () => UIMgr.createResourceUI('netUI')!;
  const overlay = open();
  const ball = overlay.node.find('all/ball')!;
  overlay.setRetryMode(true);
  director.advance(0.3);
  // The ball is hidden by its opacity and stays active, so it can be seen to turn even while the
  // button is offered.
  expect([overlay.btn_out.active, ball.opacity, ball.angle > 0]).toEqual([true, 0, true]);
  overlay.setRetryMode(false);
  overlay.closeUI();
  open();
  // The node from the first opening is still the one on screen, as the overlay is used again.
  const before = ball.angle;
  director.advance(0.3);
  expect([overlay.btn_out.active, ball.opacity, ball.angle > before]).toEqual([false, 255, true]);
});
