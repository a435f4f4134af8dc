/*
 * Runs a live FingerMgr in a small scene, where a Canvas at x 50 carries the manager and a filled
 * bundle supplies the finger. One finger node is followed from the shared layer to a button, out
 * of use and back under another hint. The second test lets a button die with its finger, then
 * closes the replacement by event.
 */
import { director, node, type Node } from 'engine';
import { fillBundles } from 'client/Script/game/testing/fillBundles';
import { GameEventEnum } from 'client/Script/game/type/Enum';
import { hintFinger } from 'content/YuZhiTi/GameFinger';
import { beforeEach, expect, test, vi } from 'vitest';
import { FingerGuideEnum, FingerMgr } from './FingerMgr';
import { GameEvent } from './GameEvent';

const game = vi.hoisted(() => ({ node: null as unknown as Node }));
vi.mock('client/Script/launch/launcher', () => ({ launcher: () => game }));

const { guide_btn, guide_task_daily } = FingerGuideEnum;
let fingers: FingerMgr;

beforeEach(async () => {
  // The old manager has to go first: its onDestroy clears FingerMgr.ins, and while that is still
  // valid, onLoad makes a new manager destroy itself.
  director.root?.destroy();
  fingers = new FingerMgr();
  game.node = node('Canvas', { x: 50, with: [fingers] });
  director.run(node('root', {}, [game.node]));
  // start must have run before the tests, because it subscribes to the fingerClose event that the
  // last one emits.
  director.step(1 / 60);
  await fillBundles({ YuZhiTi: { GameFinger: hintFinger } });
});

test('each hint has one finger, which moves to where it is asked for', () => {
  fingers.closeAllFinger();
  expect(game.node.children).toEqual([]);
  const button = game.node.add(node('button'));
  const finger = fingers.addFinger(guide_btn, { x: 80, y: 0 })!;
  // World x 80 less the Canvas's 50 gives 30 in the layer. With a parent, as below, x 5 is taken
  // unchanged.
  expect([finger.parent, finger.x, finger.parent!.zIndex]).toEqual([fingers.fingerNode, 30, 14]);
  expect(fingers.addFinger(guide_btn, { x: 5, y: 0 }, button)).toBe(finger);
  expect([finger.parent, finger.x, fingers.allFingerList.length]).toEqual([button, 5, 1]);
  fingers.hideFinger(guide_btn);
  // Asking again returns the hidden finger but doesn't show it.
  expect(fingers.addFinger(guide_btn)!.active).toBe(false);
  finger.scaleX = -1;
  finger.angle = 54;
  fingers.removeFinger(guide_btn);
  // The second removal finds no entry and does nothing, so the node isn't recycled twice.
  fingers.removeFinger(guide_btn);
  expect([fingers.checkIsAddFinish(guide_btn), button.children]).toEqual([true, []]);
  expect(fingers.addFinger(guide_task_daily)).toBe(finger);
  expect([finger.active, finger.scaleX, finger.angle]).toEqual([true, 1, 0]);
});

test('a finger that died with its button is replaced', () => {
  const button = game.node.add(node('button'));
  const dead = fingers.addFinger(guide_task_daily, null, button);
  button.destroy();
  expect(fingers.checkIsAddFinish(guide_task_daily)).toBe(true);
  const finger = fingers.addFinger(guide_task_daily)!;
  expect([finger === dead, finger.valid]).toEqual([false, true]);
  GameEvent.emit(GameEventEnum.fingerClose);
  expect([finger.parent, fingers.allFingerList]).toEqual([null, []]);
});
