/*
 * Drives small node trees frame by frame and checks which component steps, timers, tweens and
 * touch handlers ran, and in what order. Each step advances the director by a chosen number of
 * seconds, so no test waits for real time. Fed touches reach their handlers in the next step. The
 * director and the input are shared by all the tests, so a changed speed, a pause or a console spy
 * has to be undone before its test ends.
 */
import { expect, test, vi } from 'vitest';
import { Component, director, input, Node, node, part, tween } from '../index';

/**
 * A step assigned to one instance, through `part` or directly, hides the class's method there, so
 * that probe no longer logs the step.
 */
class Probe extends Component {
  log: string[] = [];
  override onLoad() {
    this.log.push('load');
  }
  override start() {
    this.log.push('start');
  }
  override update() {
    this.log.push('update');
  }
}

const stage = () => {
  const root = new Node('root');
  director.run(root);
  return root;
};

test('a component loads inside the call that adds its node, and starts before the next frame', () => {
  const root = stage();
  const probe = part(Probe);
  const child = node('child', { with: [probe] });
  root.add(child);
  expect(probe.log).toEqual(['load']);
  director.step(1 / 60);
  // The middle frame adds nothing to the log, and coming back brings a further `update` but no
  // second `start`, because `started` outlives the absence.
  child.active = false;
  director.step(1 / 60);
  child.active = true;
  director.step(1 / 60);
  expect(probe.log).toEqual(['load', 'start', 'update', 'update']);
});

test.each([30, 60, 120])('a 0.01 s timer keeps real time at %i frames a second', (rate) => {
  const root = stage();
  const probe = part(Probe);
  root.add(node('host', { with: [probe] }));
  let ticks = 0;
  probe.schedule(() => ticks++, 0.01);
  // At 30 frames a second a frame holds 3.33 intervals. Dropping the remainder each time would
  // give 3 × 300 = 900 calls, so it has to carry over to reach 1000.
  for (let i = 0; i < rate * 10; i++) director.step(1 / rate);
  expect(ticks).toBe(1000);
});

test('a call without delay runs in the next frame; a timer removed in its own call runs no more', () => {
  const root = stage();
  const probe = part(Probe);
  root.add(node('host', { with: [probe] }));
  const calls: string[] = [];
  const repeat = () => {
    calls.push('repeat');
    probe.unschedule(repeat);
  };
  probe.update = () => {
    // Replaces itself on its first run, so the two callbacks are scheduled in one frame only.
    probe.update = () => {};
    probe.scheduleOnce(() => calls.push(`once in ${director.frame}`));
    probe.schedule(repeat, 0.001);
  };
  director.step(1 / 60);
  expect(calls).toEqual([]);
  director.step(1 / 60);
  // A frame of 1/60 s holds sixteen intervals of 0.001 s, yet `repeat` is there once: removing it
  // from inside its own call also cancels the calls still due in that frame.
  expect(calls).toEqual([`once in ${director.frame}`, 'repeat']);
});

test('timers rest while their node is away; a long frame is cut, and a factor speeds all up', () => {
  const root = stage();
  const probe = part(Probe);
  const host = root.add(node('host', { with: [probe] }));
  let ticks = 0;
  probe.schedule(() => ticks++, 0.01);
  const ticksOf = (seconds: number) => {
    const before = ticks;
    director.step(seconds);
    return ticks - before;
  };
  host.active = false;
  expect(ticksOf(0.1)).toBe(0);
  host.active = true;
  // Ten ticks of 0.01 s are 0.1 s, all that counts of a 5 s frame. The time spent inactive is not
  // made up for either.
  expect(ticksOf(5)).toBe(10);
  // Detaching leaves the component attached to its node, so its timer survives and goes on once
  // the node is added again. Only ending the component removes its timers.
  host.detach();
  expect(ticksOf(0.1)).toBe(0);
  root.add(host);
  director.speed = 2;
  expect(ticksOf(0.05)).toBe(10);
  director.speed = 1;
});

test('time slows down for a moment, and comes back by itself', () => {
  director.slow(0.2, 1);
  const passed = [0, 1, 2].map(() => {
    const before = director.time;
    director.advance(0.5);
    return Math.round((director.time - before) * 10) / 10;
  });
  // Half a second at factor 0.2 passes as 0.1 s. The next half second passes as 0.3 s, an average
  // factor of 0.6, and the third runs at full speed.
  expect(passed).toEqual([0.1, 0.3, 0.5]);
});

test('a pause stops updates, timers and tweens, but not touches, nor what is to go on', () => {
  const root = stage();
  const life = ['game', 'pause'].map((name) => {
    const probe = part(Probe);
    const host = node(name, { unpaused: name === 'pause', width: 10, height: 10, with: [probe] });
    root.add(host);
    probe.schedule(() => probe.log.push('timer'), 0.01);
    tween(host).by(1, { x: 1 }).start();
    return probe;
  });
  // Gets the start steps over with before the pause; the logs are then emptied so that they hold
  // only what happens during it.
  director.step(0);
  for (const { log } of life) log.length = 0;
  director.pause();
  root.children[0].on('touchstart', () => life[0].log.push('touch'));
  // Both boxes reach from -5 to 5 around the origin. The upper node has no touch handler, so the
  // touch gets through to the paused one.
  input.feed('start', 1, { x: 0, y: 0 });
  director.step(0.01);
  director.resume();
  expect(life.map(({ log, node }) => [log, node.x])).toEqual([
    [['touch'], 0],
    [['update', 'timer'], 0.01],
  ]);
});

test('an error in one start step or touch handler does not keep others from theirs', () => {
  const root = stage();
  const fail = () => {
    throw new Error('broken');
  };
  const probe = part(Probe);
  const pad = node('pad', { width: 10, height: 10, with: [part(Probe, { start: fail }), probe] });
  root.add(pad);
  expect(() => director.step(0)).toThrow('broken');
  pad.once('touchstart', fail);
  pad.on('touchend', () => probe.log.push('touchend'));
  input.feed('start', 1, { x: 0, y: 0 });
  input.feed('end', 1, { x: 0, y: 0 });
  expect(() => director.step(0)).toThrow('broken');
  director.step(0);
  // The first step ends at the broken `start`, so the probe's own `start` comes only in a later
  // step, after the touch that was fed in between.
  expect(probe.log).toEqual(['load', 'touchend', 'start', 'update']);
});

test('an error in an update, a timer or a tween leaves the rest of the frame as it is', () => {
  const root = stage();
  const fail = vi.fn(() => {
    throw new Error('broken');
  });
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const [broken, probe] = [part(Probe, { update: fail }), part(Probe)];
  const host = root.add(node('host', { with: [broken, probe] }));
  for (const each of [broken, probe]) each.schedule(each === broken ? fail : () => each.log.push('timer'));
  tween(host).call(fail).by(1, { x: 1 }).start();
  for (let i = 0; i < 2; i++) expect(() => director.step(0.01)).toThrow('broken');
  expect(probe.log).toEqual(['load', 'start', 'update', 'timer', 'update', 'timer']);
  // Two steps of 0.01 s move the node by one step's worth: the callback that throws costs the
  // tween a frame, but does not end it or run again.
  expect(host.x).toBeCloseTo(0.01);
  // Two updates, two timers, one callback: one error a frame is thrown, the others are reported.
  expect([fail.mock.calls.length, report.mock.calls.length]).toEqual([5, 3]);
  report.mockRestore();
});

test('world places follow their parents, and marks outlive the frame they were set in', () => {
  const root = stage();
  const parent = root.add(node('parent', { x: 100, angle: 90, scale: 2 }));
  const child = parent.add(node('child', { x: 10, width: 4, height: 2 }));
  // Reading the place here also makes the child's matrix fresh, so the next check proves that
  // turning the parent makes it stale again.
  expect(child.worldPosition).toMatchObject({ x: 100, y: expect.closeTo(20) });
  parent.angle = 0;
  // The child's origin is now at 100 + 2 × 10 = 120, and its 4 by 2 box doubles to 8 by 4 around
  // it, so the left edge is at 116.
  expect(child.worldBox).toEqual({ x: 116, y: -2, width: 8, height: 4 });
  expect(child.toLocal({ x: 122, y: 4 })).toMatchObject({ x: 1, y: 2 });
  director.step(0);
  director.step(0);
  expect(child.changes).toBe(0);
  // The same position still counts as a move. One step later the mark is one frame old and still
  // reported; after two steps it would read 0.
  child.setPosition(child.position);
  director.step(0);
  expect(child.changes).toBe(1);
});

test('a touch stops at the topmost listener unless it passes, and goes to those above it in the tree', () => {
  const root = stage();
  const log: string[] = [];
  const pad = (name: string, x = 0) => {
    const made = node(name, { width: 10, height: 10, x });
    made.on('touchstart', () => log.push(name));
    made.on('touchend', () => log.push(`${name} end`));
    return made;
  };
  root.add(pad('below'));
  const list = root.add(pad('list'));
  list.add(pad('cell'));
  input.feed('start', 1, { x: 1, y: 1 });
  input.feed('end', 1, { x: 1, y: 1 });
  director.step(0);
  // `below` hears nothing, since it is a sibling under the list and not an ancestor of the cell.
  expect(log.splice(0)).toEqual(['cell', 'list', 'cell end', 'list end']);
  list.on('touchstart', (touch: { passes: boolean }) => (touch.passes = true));
  input.feed('start', 1, { x: 1, y: 1 });
  director.step(0);
  expect(log.splice(0)).toEqual(['cell', 'list', 'below']);

  const popup = root.add(pad('popup'));
  popup.add(pad('button'));
  popup.add(pad('layer')).passesTouches = true;
  input.feed('start', 1, { x: 1, y: 1 });
  director.step(0);
  popup.children[0].active = false;
  input.feed('start', 2, { x: 1, y: 1 });
  director.step(0);
  // The layer lets the touch through to the button, and `popup` is told once, after both, though
  // it is the parent of each. It does not pass the touch on, so `list` stays silent. With the
  // button inactive, the second finger finds only the layer and the popup.
  expect(log).toEqual(['layer', 'button', 'popup', 'layer', 'popup']);
});

test('of two fingers on a window, only the first one lifts there if that closes it', () => {
  const window = stage().add(node('window'));
  const log: string[] = [];
  // `x` serves as both position and finger number; the pads span -5 to 5 and 15 to 25, so each
  // finger has its own pad.
  for (const x of [0, 20]) {
    const pad = window.add(node('pad', { width: 10, height: 10, x }));
    pad.on('touchend', () => {
      log.push(`end ${x}`);
      window.takesTouches = false;
    });
    pad.on('touchcancel', () => log.push(`cancel ${x}`));
    input.feed('start', x, { x, y: 0 });
  }
  for (const x of [0, 20]) input.feed('end', x, { x, y: 0 });
  director.step(0);
  expect(log).toEqual(['end 0', 'cancel 20']);
});

test('a touch goes on to the nodes below when the one above takes others away', () => {
  const root = stage();
  const pads = Array.from({ length: 5 }, () => root.add(node('pad', { width: 10, height: 10 })));
  pads[4].passesTouches = true;
  // The handler destroys its own pad and the three under it, so the list of children shrinks from
  // five to one while the touch is still on its way down.
  pads[4].on('touchstart', () => pads.slice(1).forEach((pad) => pad.destroy()));
  const touched = vi.fn();
  pads[0].on('touchstart', touched);
  input.feed('start', 1, { x: 0, y: 0 });
  input.feed('end', 1, { x: 0, y: 0 });
  director.step(0);
  expect(touched).toHaveBeenCalledOnce();
});

test('destruction reaches all below at once and stops their steps', () => {
  const root = stage();
  const probe = part(Probe);
  const parent = root.add(node('parent', {}, [node('child', { with: [probe] })]));
  director.step(0);
  parent.destroy();
  director.step(0);
  expect(probe.valid).toBe(false);
  expect(root.children).toHaveLength(0);
  expect(probe.log).toEqual(['load', 'start', 'update']);
});

test('a node is invalid from the moment that its end is asked for, and ends once', () => {
  const root = stage();
  const log: unknown[] = [];
  class Last extends Component {
    override onDisable() {
      log.push(this.valid);
      this.node.destroy();
    }
    override onDestroy() {
      log.push('destroyed');
    }
  }
  root.add(node('host', { with: [new Last()] })).destroy();
  // `destroy` clears `valid` before it leaves the scene, so `onDisable` already sees false, and
  // the nested `destroy` returns at once instead of ending the component twice.
  expect(log).toEqual([false, 'destroyed']);
});

test.each([
  ['component', (surplus: Component) => surplus.destroy()],
  ['node', (surplus: Component) => surplus.node.destroy()],
])('a %s that ends itself in its load step never starts, and the next one does', (_, end) => {
  const root = stage();
  class Surplus extends Probe {
    override onLoad() {
      // The component is no longer attached when `onLoad` returns, so `joinScene` can't set it
      // running. The parent's walk notices that its list has shifted and steps back, or `b` would
      // be skipped.
      end(this);
    }
    override onDisable() {
      this.destroy();
    }
    override onDestroy() {
      this.log.push('destroyed');
    }
  }
  const surplus = new Surplus();
  const [beside, after] = [part(Probe), part(Probe)];
  const group = node('group', {}, [node('a', { with: [surplus, beside] }), node('b', { with: [after] })]);
  root.add(group);
  surplus.enabled = false;
  // Enabling it again must not revive it: `setRunning` refuses a component that is not attached.
  surplus.enabled = true;
  surplus.scheduleOnce(() => surplus.log.push('timer'));
  director.step(0);
  director.step(0);
  expect(surplus.log).toEqual(['destroyed']);
  // When the whole node goes, `beside` is ended before its turn to load, so its log stays empty.
  // When only the component goes, `beside` runs as usual.
  expect(beside.log).toEqual(beside.valid ? ['load', 'start', 'update', 'update'] : []);
  expect(after.log).toEqual(['load', 'start', 'update', 'update']);
});

test('a node that ends itself as it is moved is nowhere', () => {
  const root = stage();
  const [from, to] = [root.add(node('from')), root.add(node('to'))];
  class Shy extends Component {
    override onDisable() {
      this.node.destroy();
    }
  }
  // `add` first detaches the node from `from`, which triggers `onDisable` and destroys it midway.
  // `add` then finds it invalid and returns it without putting it under `to`.
  const shy = to.add(from.add(node('shy', { with: [new Shy()] })));
  expect([from.children, to.children, shy.live]).toEqual([[], [], false]);
});
