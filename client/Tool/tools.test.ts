/*
 * Checks the small helpers for layout, movement and nodes against the engine's own nodes and
 * labels. Rows and icons are compared by the x that setting a text gives them, while the mover
 * runs in a real scene whose time the test advances by hand. The last test extends a subclass, so
 * that the engine's Node itself is left as it is.
 */
import { director, input, Label, label, node, Node, part } from 'engine';
import { expect, test, vi } from 'vitest';
import { AlignmentArray } from './AlignmentArray';
import { AlignmentLabel } from './AlignmentLabel';
import { kExtendNode, kGetSpeed, kSetSpeed, kSimpleMove } from './myKTool';

const box = (width: number, x = 0) => node('box', { width, x });
const textOf = (one: Node) => one.getComponent(Label)!.text;

// Each step is the width of the box before it plus the shifting: 10 + 30 + 5 = 45, then 45 + 40 +
// 5 = 90. To the left the same steps are taken away: 10 - 35 = -25, then -25 - 45 = -70.
test.each([
  [false, [10, 45, 90]],
  [true, [10, -25, -70]],
])('a row that runs to the left: %s', (trueLeftFalseRight, places) => {
  const row = part(AlignmentArray, {
    nodeList: [box(30, 10), box(40), box(50)],
    shifting: 5,
    trueLeftFalseRight,
  });
  row.setString([]);
  row.setString(['nobody takes this']);
  expect(row.nodeList.map(({ x }) => x)).toEqual(places);
});

test('texts go to the labels of a row in order; an empty one holds back the rest', () => {
  const row = part(AlignmentArray, {
    nodeList: [box(30), label('a', { text: 'old' }), label('b', { text: 'old' })],
    trueLeftFalseRight: false,
  });
  // The empty text comes first, so even 'b' doesn't reach its label.
  row.text = ['', 'b'];
  expect(row.nodeList.slice(1).map(textOf)).toEqual(['old', 'old']);
  // The box has no label and takes no text: 'Gold' goes to the first label, and the third text
  // finds none.
  row.text = ['Gold', '12', 'more'];
  const [, a, b] = row.nodeList;
  expect([textOf(a), textOf(b), a.x, b.x]).toEqual(['Gold', '12', 30, 30 + a.width]);
});

test('an icon stays beside its text', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const one = new AlignmentLabel();
  one.text = 'lost';
  // Without a label the text is still kept, at the price of one warning.
  expect([one.text, warn.mock.calls.length]).toEqual(['lost', 1]);
  const text = label('cost', {});
  Object.assign(one, { label: text.getComponent(Label), icon: box(20), shifting: 4 });
  one.text = '12,000';
  // The distance between the centres: the shifting of 4, half the text and half of the icon's 20.
  expect(one.icon!.x).toBe(-(4 + text.width / 2 + 10));
  one.trueLeftFalseRight = false;
  one.text = '';
  expect([textOf(text), one.icon!.x]).toEqual(['', 4 + text.width / 2 + 10]);
});

test('a mover stops at its aim, and the speed of the game moves it on', () => {
  const mover = new kSimpleMove();
  const target = node('target', { with: [mover] });
  director.run(node('root', {}, [target]));
  mover.setDestination({ x: 0, y: 100 }, 60);
  kSetSpeed(2);
  director.advance(0.5);
  // 60 a second at double speed for half a second makes 60. The next full second would lead to
  // 120, but the mover stops at 100.
  expect([kGetSpeed(), Math.round(target.y), mover.hasAim]).toEqual([2, 60, true]);
  kSetSpeed(1);
  director.advance(1);
  expect([target.x, target.y, mover.hasAim, mover.getMoveSpeed()]).toEqual([0, 100, false, { x: 0, y: 0 }]);
  // The mover already stands at this aim, so there is no direction to take from it. The speed is
  // then expected along x.
  mover.setDestination({ x: 0, y: 100 }, 60);
  mover.setAccelerate(1);
  director.advance(1);
  expect(mover.getMoveSpeed()).toEqual({ x: 60, y: 0 });
});

test('nodes get a state with a hook, and short names for what they hold', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  class Extended extends Node {
    /**
     * With declare, the class makes no fields of its own that could hide what kExtendNode adds.
     */
    declare kState: string;
    declare kFirstChild?: Node;
    declare kLastChild?: Node;
    declare kComponents: unknown;
    onKStateChange = vi.fn();
  }
  kExtendNode(Extended);
  const one = new Extended();
  expect([one.kFirstChild, one.kLastChild]).toEqual([undefined, undefined]);
  const [first, last] = [one.add(new Node()), one.add(new Node())];
  one.kState = 'open';
  one.kState = 'shut';
  one.kComponents = [];
  // The hook gets the new state first, then the old one.
  expect(one.onKStateChange.mock.lastCall).toEqual(['shut', 'open']);
  expect(one.kFirstChild).toBe(first);
  expect(one.kLastChild).toBe(last);
  expect(one.kComponents).toBe(one.components);
  expect(error).toHaveBeenCalledWith('can not set kComponents, please use addComponent()');
  expect(input.maxTouches).toBeGreaterThan(1);
});
