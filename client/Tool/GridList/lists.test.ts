/*
 * Mounts the lists in a scroll view, moves them, and compares the entries that their cells show
 * with rows worked out from the sizes. `show` puts a new Owner above the list for the delegates to
 * find; it writes each entry into the cell's component, and `entries` reads it back from the
 * active cells.
 */
import {
  Component,
  director,
  node,
  type Node,
  type Prefab,
  prefab,
  register,
  ScrollView,
  scrollView,
} from 'engine';
import { PoolMgr } from 'client/Script/game/manager/PoolMgr';
import { fillBundles } from 'client/Script/game/testing/fillBundles';
import { BaseScrollViewItem } from 'client/Tool/gameWork/BaseScrollViewItem';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { GridLayerListView } from './GridLayerListView';
import { GridListView } from './GridListView';
import type { RecyclingList } from './RecyclingList';
import { svListView } from './svListView';
import { viewListView } from './viewListView';

class card_item extends BaseScrollViewItem {
  index = -1;
}
// `GridListView.clear` looks up a component by the name of the cell's node, so component and node
// must share this name.
register('card_item', card_item);

/** What the delegates call: keeps which entry each cell shows. */
class Owner extends Component {
  bound: number[] = [];
  finished = 0;
  fill(_list: Component, index: number, cell: Node): void {
    this.bound.push(index);
    cell.getComponent(card_item)!.index = index;
  }
  finish(): void {
    this.finished++;
  }
}

/**
 * With two children the second is inactive, which lets a test see that a returned part has its own
 * state.
 */
const cell = (width: number, height: number, children = 0): Prefab =>
  prefab('card_item', () =>
    node(
      'card_item',
      { width, height, with: [new card_item()] },
      Array.from({ length: children }, (_, i) => node(`part${i}`, { x: 10, y: -20, active: i !== 1 })),
    ),
  );

let owner: Owner;
vi.spyOn(console, 'error').mockReturnValue();

/** Puts a list into a scroll view of the given size. */
function show<T extends viewListView | RecyclingList>(
  list: T,
  size: { width: number; height: number; horizontal?: boolean },
): T {
  list.delegate = { operation: 'fill' };
  list.poolKey = 'card_item';
  owner = new Owner();
  director.run(node('root', { with: [owner] }, [scrollView('sv', { ...size, with: [list] })]));
  director.step(1 / 60);
  director.step(1 / 60);
  return list;
}

/** The entries that can be seen, in ascending order. */
const entries = (list: { content: Node | null }) =>
  list
    .content!.getComponentsInChildren(card_item)
    .filter(({ node }) => node.active)
    .map(({ index }) => index)
    .sort((a, b) => a - b);
const upTo = (n: number, from = 0) => Array.from({ length: n - from }, (_, i) => from + i);
const scroll = (list: Component, y: number) => list.getComponent(ScrollView)!.scrollToOffset({ x: 0, y });

// The tests use cells of different sizes under one pool key, and a recycling list measures a
// pooled cell: one left over could give wrong rows.
beforeEach(() => PoolMgr.ins.clearAllPools());

describe('the virtual list', () => {
  const view = { width: 720, height: 900 };

  const open = async (count: number) => {
    await fillBundles({ YuZhiTi: { 'item/card_item': cell(200, 195) } });
    const list = new viewListView();
    list.totalCount = count;
    list.init();
    return show(list, view);
  };

  test('makes the cells that can be seen, in centred columns', async () => {
    const list = await open(100);
    // Rows are 200 apart, so a height of 900 shows four and a half: five rows of three.
    expect(entries(list)).toEqual(upTo(15));
    expect(list.content!.children.slice(0, 4).map(({ x, y }) => [x, y])).toEqual([
      [-205, -100],
      [0, -100],
      [205, -100],
      [-205, -300],
    ]);
    // 720 / 205 gives 3 columns, 100 entries then need 34 rows, and 34 * 200 is 6800.
    expect([list.cellNum, list.needCount, list.content!.height]).toEqual([3, 34, 6800]);
    expect(list.content!.children[12].name).toBe('card_item_12');
  });

  test('follows the content, and refills when it is told to', async () => {
    const list = await open(100);
    scroll(list, 1050);
    expect(entries(list)).toEqual(upTo(30, 15));
    owner.bound = [];
    list.init();
    expect(owner.bound).toEqual([]);
    // At an unchanged position `init` has just bound nothing; forgetting that position forces the
    // refill.
    list.lastContentY = undefined;
    list.init();
    expect(owner.bound).toEqual(upTo(30, 15));
  });

  test('keeps its place in a lower window, also after it has been hidden', async () => {
    const list = await open(100);
    scroll(list, 1000);
    list.node.active = false;
    list.node.active = true;
    list.view!.height = 500;
    director.step(1 / 60);
    expect(entries(list)).toEqual(upTo(24, 12));
  });

  test('shows no more than it has laid out when its count grows early', async () => {
    const list = await open(9);
    list.totalCount = 100;
    list.updateItem();
    expect(entries(list)).toEqual(upTo(9));
  });

  test('comes back from beyond its end when it has become shorter', async () => {
    const list = await open(100);
    scroll(list, 5000);
    // 20 entries are 7 rows, 1400 long, so the offset can be 500 at most and the view starts
    // within row 2, whose first entry is 6. 5 entries fit the view whole.
    for (const [count, shown] of [
      [20, upTo(20, 6)],
      [5, upTo(5)],
      [0, []],
    ] as const) {
      list.totalCount = count;
      list.lastContentY = undefined;
      list.init();
      expect(entries(list)).toEqual(shown);
    }
  });

  test('gives cells back under the name by which others file them', async () => {
    const list = await open(9);
    list.totalCount = 0;
    list.lastContentY = undefined;
    list.init();
    // In the list a cell carries its index in its name, as card_item_12 does; in the pool it must
    // have the plain name again.
    const names = upTo(9).map(() => PoolMgr.get(list.prefab!, null, 'card_item').name);
    expect(new Set(names)).toEqual(new Set(['card_item']));
  });

  test('ten thousand rows at speed: two more at most than fit the window', async () => {
    await fillBundles({ YuZhiTi: { 'item/card_item': cell(700, 95) } });
    const list = new viewListView();
    list.totalCount = 10_000;
    show(list, view);
    let most = 0;
    for (let y = 0; y < 990_000; y += 3777) {
      scroll(list, y);
      most = Math.max(most, list.content!.children.length);
    }
    expect(most).toBeLessThanOrEqual(9 + 2);
    // The row at the top edge may be cut; the one after it must be there.
    expect(entries(list)).toContain(Math.floor(list.getComponent(ScrollView)!.offset.y / 100) + 1);
  });

  test('a horizontal one fills column by column', async () => {
    await fillBundles({ YuZhiTi: { 'item/card_item': cell(95, 95) } });
    const list = new viewListView();
    list.totalCount = 50;
    show(list, { width: 300, height: 200, horizontal: true });
    expect(list.content!.children.slice(0, 3).map(({ x, y }) => [x, y])).toEqual([
      [50, 50],
      [50, -50],
      [150, 50],
    ]);
    list.getComponent(ScrollView)!.scrollToOffset({ x: 1050, y: 0 });
    // A pitch of 100 in a height of 200 gives two cells to a column, and 1050 to 1350 touches
    // columns 10 to 13.
    expect(entries(list)).toEqual(upTo(28, 20));
  });
});

describe.each([
  ['the recycling list', svListView],
  ['the grid', GridListView],
  ['the layered grid', GridLayerListView],
])('%s', (_, type) => {
  const open = (count: number, size = { width: 400, height: 600 }, children = 0) => {
    const list = new type();
    list.prefab = cell(120, 100, children);
    list.totalCount = count;
    list.initFinish = { operation: 'finish' };
    return show(list, size);
  };

  test('holds the rows that cover the view and one more, and moves them', () => {
    const list = open(100);
    // The view and one row are 600 + 105 = 705, which takes 7 rows. So a row moves by 7 * 105 =
    // 735, once it is more than 705 / 2 from the middle.
    expect([list.itemSize, list.cellNum, list.needCount, list.offset, list.bufferZone]).toEqual([
      105, 3, 34, 735, 352.5,
    ]);
    expect([list.items.length, entries(list), owner.finished]).toEqual([21, upTo(21), 1]);
    owner.bound = [];
    scroll(list, 200);
    // Row 0 is now 447.5 above the middle and moves to the end as row 7; row 1, at 342.5, is still
    // within 352.5.
    expect(owner.bound).toEqual([21, 22, 23]);
    scroll(list, 0);
    expect(entries(list)).toEqual(upTo(21));
  });

  test('shows the right rows after a long jump, to the end and back', () => {
    const list = open(100);
    list.scrollToBottom(0);
    // The block ends up on rows 27 to 33; the last row has only entry 99, and its other two cells
    // are hidden.
    expect(entries(list)).toEqual(upTo(100, 81));
    list.scrollToRow(4, 0);
    // At offset 420 rows 4 to 8 are in view whole. The block of seven holds two rows more, which
    // are not checked.
    expect(entries(list)).toEqual(expect.arrayContaining(upTo(27, 12)));
    list.scrollToTop(0);
    expect(entries(list)).toEqual(upTo(21));
  });

  test('is built anew for another number of entries, with the same cells', () => {
    const list = open(100);
    const cells = new Set(list.items);
    scroll(list, 1000);
    list.reset(100);
    scroll(list, 500);
    expect(entries(list)).toEqual(expect.arrayContaining(upTo(33, 12)));
    list.reset(4);
    // 4 entries take two rows of three cells; the two cells left over are kept, but hidden.
    expect([entries(list), list.items.length]).toEqual([upTo(4), 6]);
    expect(list.items.every((one) => cells.has(one))).toBe(true);
    expect(list.items.every((one) => one.live === one.active)).toBe(true);
    list.reset(0);
    // An empty list holds no cells but still reports that it has finished: once when built, and
    // once for each of the three resets.
    expect([list.items.length, owner.finished]).toEqual([0, 4]);
  });
});

test('a reload shows the entries of a list anew from the first', () => {
  const list = new svListView();
  list.prefab = cell(120, 100);
  list.totalCount = 100;
  show(list, { width: 400, height: 600 });
  scroll(list, 2000);
  list.reload();
  expect([entries(list), list.getComponent(ScrollView)!.offset.y]).toEqual([upTo(21), 0]);
});

test('the parts of a layered cell follow it, and return to it with its pool', () => {
  const list = new GridLayerListView();
  list.prefab = cell(120, 100, 2);
  list.totalCount = 100;
  show(list, { width: 400, height: 600 });
  expect(list.content!.children.map(({ children }) => children.length)).toEqual([21, 21, 21]);
  const part = list.contents[0].children[0];
  // Cell 0 stands at (-125, -52.5), and the part keeps its (10, -20) from there.
  expect([part.x, part.y]).toEqual([-115, -72.5]);
  scroll(list, 200);
  // Row 0 has moved on by 735, and its part with it.
  expect([part.x, part.y]).toEqual([-115, -807.5]);
  list.clear();
  const pooled = PoolMgr.getNode(list.prefab);
  // Places are relative to the cell again, as noted when it was taken in, and the second part is
  // still inactive.
  expect(pooled.children.map(({ x, y, active }) => [x, y, active])).toEqual([
    [10, -20, true],
    [10, -20, false],
  ]);
});
