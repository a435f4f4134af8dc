/*
 * Counts red dots over a small tree that takes the place of the game's, and listens on the event
 * bus to what is announced. A test puts functions into `checks` under the names of leaves, has
 * `RedDotMgr` count, and compares the announcements that `take` hands over with the numbers the
 * manager returns. The tree is exchanged once for the whole run, while the listeners, the checks
 * and the manager's instance are renewed before each test. The last test puts `RedDotNode`
 * components into a running scene and reads what they show.
 */
import { director, Label, node, part } from 'engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { tree } from './redDot/tree';
import { GameEvent } from './GameEvent';
import { RedDotLogic, RedPathEnum } from './RedDotLogic';
import { RedDotMgr } from './RedDotMgr';
import { RedDotNode, RedDotShowType } from './RedDotNode';

/**
 * `Root_Mail_spare` gets no row in `branches`, which makes it the path without a place.
 */
const { Root, Root_Check, Root_Mail, Root_Mail_spare, Root_Shop } = RedPathEnum;
const { Root_Shop_Regular: shelf, Root_Shop_Shard: parts } = RedPathEnum;
const { Root_Shop_Regular_equipBoxOne: one, Root_Shop_Regular_equipBoxTen: ten } = RedPathEnum;
/** In place of the game's own tree. */
const branches: typeof tree = [
  [Root_Mail, Root],
  [Root_Shop, Root],
  [shelf, Root_Shop],
  [parts, Root_Shop],
  [one, shelf],
  [ten, shelf],
  [Root_Check, Root],
];
// Changed in place, because `RedDotMgr` imports this same array. It has to happen before the first
// `initRedDotMgr`, which builds its nodes from it.
(tree as unknown[]).splice(0, tree.length, ...branches);
const checks = RedDotLogic as unknown as Record<string, () => unknown>;
/** Each announcement: the path and its count. */
const told: [path: number, count: number][] = [];
/**
 * Empties the list as it returns it, so each call sees only what was told since the last one.
 */
const take = () => told.splice(0);

let dots: RedDotMgr;

beforeEach(() => {
  GameEvent.clearAll();
  // A numeric enum also maps its numbers back to names, so its values hold both. Only the numbers
  // make event names.
  for (const path of Object.values(RedPathEnum).filter((value) => typeof value === 'number')) {
    GameEvent.on(`rd_${path}`, (count: number) => void told.push([path, count]));
  }
  for (const name of Object.keys(checks)) delete checks[name];
  // `initRedDotMgr` builds a tree only while the instance has none; an old instance would keep its
  // nodes and counts.
  RedDotMgr._instance = null;
  dots = RedDotMgr.ins;
  told.length = 0;
});

test('counts what waits, from the leaves to the root, and tells each count', () => {
  // Before the tree is built there is no node to ask: the answers are undefined, not false or 0,
  // and nothing is told.
  expect([dots.reFashPathRedDotIsShow(Root_Shop), dots.getAllRedNum(), take()]).toEqual([
    undefined,
    undefined,
    [],
  ]);
  // Only whether something waits counts, not how much.
  checks.Root_Mail = () => 5;
  checks.Root_Check = () => 0;
  // Only leaves are asked.
  checks.Root_Shop = () => true;
  dots.initRedDotMgr();
  // Children come before what lies above them, in the order of `branches`. `Root_Shop` stays at 0
  // although its own check says true, because it has leaves below it.
  const counts = [
    [Root_Mail, 1],
    ...[one, ten, shelf, parts, Root_Shop, Root_Check].map((path) => [path, 0]),
    [Root, 1],
  ];
  expect(take()).toEqual(counts);
  // The tree is built once.
  dots.initRedDotMgr();
  // The second call only counts again: all eight nodes are told once more, though no number has
  // changed, and neither the map nor the list of leaves grows.
  expect([take(), dots.allPointMap!.size]).toEqual([counts, counts.length]);
  expect(dots.allLastPointList.map(({ path }) => path)).toEqual(
    [Root_Mail, one, ten, parts, Root_Check].map((path) => `rd_${path}`),
  );
});

test('one area is counted by itself; what lies above follows in silence', () => {
  checks.Root_Mail = () => true;
  dots.initRedDotMgr();
  take();
  checks.Root_Shop_Regular_equipBoxOne = () => 'free';
  expect(dots.reFashPathRedDotIsShow(Root_Shop)).toBe(true);
  expect(take()).toEqual([
    [one, 1],
    [ten, 0],
    [shelf, 1],
    [parts, 0],
    [Root_Shop, 1],
  ]);
  // Root has gone from 1 to 2, the mail and the box, though no announcement came for it.
  expect([dots.getAllRedNum(), dots.isShow('rd_401'), dots.getRedNum('rd_405')]).toEqual([2, true, 0]);

  checks.Root_Check = vi.fn(() => '');
  expect([dots.reFashPathRedDotIsShow(Root_Check), take()]).toEqual([false, [[Root_Check, 0]]]);
  delete checks.Root_Shop_Regular_equipBoxOne;
  // A leaf whose check is gone counts 0. `reFashPathRedDot` first takes the shop's old 1 off, then
  // counts anew, so Root goes from 2 back to 1.
  expect([dots.reFashPathRedDot(Root_Shop), dots.getAllRedNum()]).toEqual([0, 1]);
});

test('a path that is no part of the tree shows nothing', () => {
  dots.initRedDotMgr();
  take();
  expect([dots.reFashPathRedDotIsShow(Root_Mail_spare), dots.isShow('rd_201'), take()]).toEqual([
    undefined,
    false,
    [],
  ]);
});

test('dots and counts on the screen follow their place, also while they are hidden', () => {
  const place = (showType: RedDotShowType) => {
    const rdNode = node('dot', { with: [new Label()] });
    return node('place', { with: [part(RedDotNode, { rdNode, showType, EventTypeName: Root_Mail })] }, [
      rdNode,
    ]);
  };
  const dot = place(RedDotShowType.NODE);
  const count = place(RedDotShowType.LABEL);
  const shown = () => [
    dot.children[0].active,
    count.children[0].active,
    count.find('dot')!.getComponent(Label)!.text,
  ];
  // Counted before the components exist, so they miss these announcements; `start` has to read the
  // present count itself.
  dots.initRedDotMgr();
  director.run(node('scene', {}, [dot, count]));
  director.step(1 / 60);
  expect(shown()).toEqual([false, true, '0']);
  // This hides the places, not the dots in them. The listeners stay until `onDestroy`, so the
  // children's own `active` and text still change.
  dot.active = count.active = false;
  checks.Root_Mail = () => true;
  dots.reFashPathRedDotIsShow(Root_Mail);
  expect(shown()).toEqual([true, true, '1']);
});
