/*
 * Tries the helpers through the gameDefine object, on real nodes and with the engine's director.
 * The tests of persistence and shaders put a scene in place first and then move time on by hand,
 * since their effects come about only as frames pass.
 */
import { Button, director, Label, node, part, Sprite } from 'engine';
import { expect, test } from 'vitest';
import { gameDefine } from './gameDefine';

test('angles grow counter-clockwise from the right', () => {
  const [right, up] = [
    { x: 1, y: 0 },
    { x: 0, y: 1 },
  ];
  expect([gameDefine.getAngle(right, up), gameDefine.getAngle(up, right)]).toEqual([90, -90]);
  expect(gameDefine.getAngleToPoint({ x: 0, y: 0 }, { x: -1, y: 0 })).toBe(180);
  expect(gameDefine.getDirection(90, 2).y).toBe(2);
  // The middle is (50, 100); the offset of 50 moves only x.
  expect(gameDefine.getBezierArr({ x: 0, y: 0 }, { x: 100, y: 200 }, 50)[1]).toEqual({
    x: 100,
    y: 100,
    z: 0,
  });
  expect(['enemy_sky', 'nobody'].map(gameDefine.GroupIdxByName)).toEqual([4, 0]);
});

test('darkness reaches grandchildren and spares labels, grey reaches every sprite', () => {
  const great = node('great', { with: [part(Sprite)] });
  const grandchild = node('grandchild', {}, [great]);
  const label = node('label', { with: [part(Label)] });
  // The label hangs at the same depth as the grandchild, so it is its Label component that spares
  // it, while great is simply one level too deep.
  const top = node('top', {}, [node('child', {}, [grandchild, label])]);
  gameDefine.setAllDark(top);
  expect([top, grandchild, great, label].map(({ color }) => color)).toEqual([
    0x7d7d7d, 0x7d7d7d, 0xffffff, 0xffffff,
  ]);
  gameDefine.setAllGrey(top);
  expect(great.getComponent(Sprite)!.gray).toBe(true);
});

test('a button is dimmed while it is off; other nodes stay as they are', () => {
  const [button, other] = [node('button', { with: [part(Button)] }), node('other')];
  for (const each of [button, other]) gameDefine.setButtonOpacity(each, false);
  expect([button.opacity, button.getComponent(Button)!.interactable, other.opacity]).toEqual([
    125,
    false,
    255,
  ]);
});

test('a persistent node moves along to the next scene, until it is let go', () => {
  const scenes = [node('one'), node('two'), node('three')];
  director.run(scenes[0]);
  const kept = gameDefine.createPersistRootNode();
  director.run(scenes[1]);
  // The node is moved by a hook that runs before a frame, so changing the scene needs a step to
  // take effect.
  director.step(1 / 60);
  expect(kept.parent).toBe(scenes[1]);
  // Without an argument the node is looked up by name among the children of the running scene's
  // root, so this must come before the next scene runs.
  gameDefine.removePersistRootNode();
  director.run(scenes[2]);
  director.step(1 / 60);
  expect(kept.parent).toBe(scenes[1]);
});

test('a shader loop carries its value in the node, until it is stopped', () => {
  const target = node('target');
  director.run(node('root', {}, [target]));
  const values: number[] = [];
  const material = { setProperty: (_: string, value: number) => values.push(value) };
  let rounds = 0;
  gameDefine.runShaderLoop(target, material, 'glow', 0, 10, 0.5, () => rounds++);
  // A round takes 0.5 seconds there and 0.5 back, so 2.1 seconds complete two rounds and begin a
  // third.
  director.advance(2.1);
  expect([Math.max(...values), values.at(-1), rounds]).toEqual([10, target.x, 2]);
  // The loop runs as a tween of the node itself, which is why stopping the node's tweens ends the
  // writes to the material.
  gameDefine.stopObjTween(target);
  const { length } = values;
  director.advance(1);
  expect(values).toHaveLength(length);
});
