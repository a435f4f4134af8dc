/*
 * Plays guide tasks over a small scene with a hand-driven clock, and checks what the player sees,
 * which touches reach the game and when a task is over. Each test gets a new clock, a new guide
 * and a screen with one node on the left and one on the right. Time moves only when a test moves
 * it, through play() or the clock itself, so pauses can be checked exactly. The spy on the screen
 * counts touches that get past the guide's layer.
 */
import {
  button,
  director,
  input,
  Label,
  ManualClock,
  Mask,
  node,
  type Node,
  part,
  prefab,
  type Prefab,
} from 'engine';
import type { Continuation, GuideStepRecord, GuideTaskRecord } from 'client/Script/game/guide/GuideTask';
import { makeTouchLayer } from 'client/Script/launch/touchLayer';
import { beforeEach, expect, test, vi } from 'vitest';
import { GuideBoxText } from './GuideBoxText';
import { GuideRunnerTs } from './GuideRunnerTs';
import { LocatorTs } from './locatorTs';
import { starGuide } from './starGuide';

let clock: ManualClock;
let guide: starGuide;
let screen: Node;
const touched = vi.fn();
vi.spyOn(console, 'warn').mockReturnValue();

/**
 * Looked up anew at each call, because removing the guide takes its runner along. The layer must
 * have been made first, by runTask(), initGuideNode() or openDesk().
 */
const runner = () => guide.guideNode!.getComponent(GuideRunnerTs)!;
const finger = (): Prefab => prefab('GuideFinger', () => node('GuideFinger'));
const box = prefab('GuideBoxText', () =>
  node('GuideBoxText', { with: [new GuideBoxText()] }, [
    node('label', { with: [new Label()] }),
    button('btn_go', { width: 90, height: 90, tap: 'touchGo' }),
  ]),
);
const prefabs = { FINGER_PREFAB: finger(), TEXT_PREFAB: box };
/**
 * Has neither a light nor a speech bubble, so the tests also run the runner's paths for prefabs
 * that are null.
 */
const layer = prefab('GuideLayer', () =>
  node('GuideLayer', { with: [part(GuideRunnerTs, prefabs)] }, [
    node('mask', { with: [new Mask()] }, [node('bg')]),
    node('debug', { active: false }, [
      button('record', { width: 90, height: 90, tap: 'startRecordNodeTouch' }),
    ]),
  ]),
);
const task = (...steps: GuideStepRecord[]): GuideTaskRecord => ({ name: 'test', autorun: false, steps });
const drag: GuideStepRecord = {
  command: { cmd: 'fingerToNode', args: 'Screen > left', args_end: 'Screen/right' },
  eventName: 'dragged',
};

/**
 * Moves the clock and the engine together, frame by frame: pauses hang on the clock, schedules and
 * tweens on the director's steps. Half a second makes 30 frames; rounding keeps fractions such as
 * 4.9 * 60 from adding or losing one.
 */
function play(seconds: number): void {
  for (let i = Math.round(seconds * 60); i > 0; i--) {
    clock.advance(1000 / 60);
    director.step(1 / 60);
  }
}

/**
 * Taps at a height of 0, by default between the two nodes; -250 and 250 hit them. The one frame
 * that follows counts as time too.
 */
function touch(x = 0): void {
  input.feed('start', 0, { x, y: 0 });
  input.feed('end', 0, { x, y: 0 });
  play(1 / 60);
}

beforeEach(() => {
  director.clock = clock = new ManualClock();
  guide = part(starGuide, { PREFAB: layer, zIndex: 5 });
  screen = node('Screen', { width: 900, height: 900 }, [
    node('left', { x: -250, width: 90, height: 90 }),
    node('right', { x: 250, width: 90, height: 90 }),
  ]);
  screen.on('touchstart', touched);
  touched.mockClear();
  // The runner looks for its nodes below a node named Canvas, so the screen must hang there.
  director.run(node('scene', {}, [node('Canvas', { with: [guide] }, [screen])]));
});

test('steps follow one another, each with its pause and its hooks; an unknown command ends at once', () => {
  const told: string[] = [];
  const say = (word: string) => (next: Continuation) => {
    told.push(`${word} ${clock.now() - start}`);
    next();
  };
  const start = clock.now();
  const step = (name: string, delayTime?: number): GuideStepRecord => ({
    command: { cmd: 'nothing like this' },
    delayTime,
    onStart: say(`${name} starts`),
    onEnd: say(`${name} ends`),
  });
  guide.runTask(task(step('first', 0.1), step('second')), 'test', () => told.push('over'));
  // The clock alone is enough, as a step's delay needs no frames. The first step waits 0.1 s, so
  // it ends at 100; the second has no delay and ends in the same instant.
  clock.advance(100);
  expect(told).toEqual(['first starts 0', 'first ends 100', 'second starts 100', 'second ends 100', 'over']);
  expect(runner().getTask()).toBeNull();
});

test('a finger drags between two nodes until the event comes, and touches reach the game', () => {
  const over = vi.fn();
  guide.runTask(task(drag), 'test', over);
  const shown = guide.guideNode!.find('GuideFinger')!;
  // The finger starts at -250 and needs a second for each way: near the middle after 0.5 s, at 250
  // after 1 s, and near the middle again after 1.5 s. Only the second look finds it beyond 200.
  const places = [0.5, 0.5, 0.5].map((seconds) => (play(seconds), shown.x > 200));
  expect(places).toEqual([false, true, false]);
  touch();
  expect([touched.mock.calls.length, over.mock.calls.length]).toEqual([1, 0]);
  director.events.emit('dragged');
  expect([over.mock.calls.length, shown.active]).toEqual([1, false]);
});

test('a node that never shows ends its step; until then the game cannot be touched', () => {
  const over = vi.fn();
  screen.find('left')!.active = false;
  guide.runTask(task(drag), 'test', over);
  // The search for a node goes on for about five seconds. Just before that the darkness still
  // holds touches back; just after it the step and the task are over, and touches pass.
  play(4.9);
  touch();
  expect([touched.mock.calls.length, over.mock.calls.length]).toEqual([0, 0]);
  play(0.2);
  touch();
  expect([touched.mock.calls.length, over.mock.calls.length]).toEqual([1, 1]);
});

test('a guide that is taken away goes on no more, and the next one starts afresh', () => {
  const over = vi.fn();
  guide.runTask(task({ ...drag, delayTime: 0.1 }), 'test', over);
  guide.removeGuide();
  // Runs well past the step's delay of 0.1 s, whose timer still fires but must find the runner no
  // longer valid.
  play(1);
  guide.runTask(task(drag));
  guide.removeGuide();
  director.events.emit('dragged');
  expect(over).not.toHaveBeenCalled();
  guide.runTask(task(drag), 'test', over);
  // No frames are needed before this: a node that is already there is found at once, so the step
  // is listening when runTask() returns.
  director.events.emit('dragged');
  expect(over).toHaveBeenCalledOnce();
});

test.each([
  ['Screen/right', 'right'],
  ['right', 'right'],
  [' Screen > left ', 'left'],
  ['Screen#right', 'Screen'],
  ['Screen/right.parent', 'Screen'],
  ['right/left', undefined],
  ['Screen//right', undefined],
])('the selector "%s" leads to %s', (selector, name) => {
  expect(LocatorTs.locateNode(director.root!.find('Canvas')!, selector)?.name).toBe(name);
});

test('a hole can be turned clockwise about a point', () => {
  guide.initGuideNode();
  const corners = runner().getNodePoints({ x: 0, y: 0, width: 10, height: 10 }, 90, { x: 0, y: 0 });
  // The y axis points up, so a quarter turn clockwise takes (10, 0) to (0, -10). Rounding drops
  // the tiny remainders of sine and cosine, and as text a negative zero reads like 0.
  expect(corners.map(({ x, y }) => `${Math.round(x)} ${Math.round(y)}`)).toEqual([
    '0 0',
    '0 -10',
    '10 -10',
    '10 0',
  ]);
});

test('only the node that the finger points at can be touched, and that ends the step', () => {
  const over = vi.fn();
  guide.runTask(task({ command: { cmd: 'finger', args: 'right' } }), 'test', over);
  play(0.1);
  touch(-250);
  expect([touched.mock.calls.length, over.mock.calls.length]).toEqual([0, 0]);
  touch(250);
  expect([touched.mock.calls.length, over.mock.calls.length]).toEqual([1, 1]);
});

test.each(['waitTouch', 'finger'])('%s goes on when its node is destroyed', (cmd) => {
  const over = vi.fn();
  guide.runTask(task({ command: { cmd, args: 'right' } }), 'test', over);
  play(0.1);
  screen.find('right')!.destroy();
  // The runner looks at the node's validity on scheduled frames, so the step can't end before some
  // have passed.
  play(0.1);
  expect(over).toHaveBeenCalledOnce();
});

test('a tap shows the rest of a text, the next one moves on, and none presses what lies below', () => {
  const over = vi.fn();
  guide.runTask(task({ command: { cmd: 'text', args: ['Welcome, pilot', 2] } }), 'test', over);
  const shown = guide.guideNode!.find('GuideBoxText')!;
  const talk = shown.getComponent(GuideBoxText)!;
  play(0.05);
  expect('Welcome, pilot'.startsWith(talk.text) && talk.typing).toBe(true);
  // The first tap completes the 14 letters, which three frames could not. The second brings up the
  // number 2 as text; its single letter is written before the third tap, which therefore closes
  // the box instead of completing anything.
  const seen = [1, 2, 3].map(() => {
    touch();
    play(0.05);
    return [talk.text, shown.active];
  });
  expect(seen).toEqual([
    ['Welcome, pilot', true],
    ['2', true],
    ['2', false],
  ]);
  expect([over.mock.calls.length, touched.mock.calls.length]).toEqual([1, 0]);
});

test('a guide that plays by itself reads its texts, and leaves nothing of them', () => {
  const over = vi.fn();
  guide.initGuideNode();
  // There is no task yet, so this only sets autoplay; the task takes it over when it is set.
  runner().setAutorun(true);
  guide.runTask(task({ command: { cmd: 'text', args: ['one', 'two'] } }), 'test', over);
  // Two texts of 500 ms each take one second, without a tap.
  play(1.1);
  expect([over.mock.calls.length, guide.guideNode!.find('GuideBoxText')!.active]).toEqual([1, false]);
});

test("the author's buttons press nothing that lies below them", () => {
  guide.openDesk();
  const record = vi.spyOn(runner(), 'startRecordNodeTouch');
  touch();
  expect([record.mock.calls.length, touched.mock.calls.length]).toEqual([1, 0]);
  runner().stopRecordNodeTouch();
  // Recording has stopped and no task darkens the screen, so a touch beside the panel's button
  // gets through.
  touch(250);
  expect(touched).toHaveBeenCalledOnce();
});

test('taps are recorded with their pauses, and played back', () => {
  const taps: string[] = [];
  screen.off('touchstart');
  for (const side of ['left', 'right']) screen.find(side)!.on('touchend', () => taps.push(side));
  guide.initGuideNode();
  makeTouchLayer(screen.parent!);
  // Recording replaces this method for all nodes. It is kept here to check that playing back has
  // restored the very same function.
  const { emit } = Object.getPrototypeOf(screen) as Node;
  runner().startRecordNodeTouch();
  play(0.5);
  touch(-250);
  play(1.5);
  touch(250);
  runner().setAutorun(true);
  runner().playRecordNodeTouch();
  expect((Object.getPrototypeOf(screen) as Node).emit).toBe(emit);
  const steps = runner()
    .getTask()!
    .steps.map(({ command, delayTime }) => [command.args, delayTime]);
  // The tolerance is 0.05 s, which leaves room for the frame that touch() adds to the second
  // pause.
  expect(steps).toEqual([
    ['Screen/left', expect.closeTo(0.5, 1)],
    ['Screen/right', expect.closeTo(1.5, 1)],
  ]);
  // Each simulated touch comes a second after its step's pause and lasts 0.2 s: 0.5 + 1.2 + 1.5 +
  // 1.2 makes about 4.4 s, so six are enough.
  play(6);
  expect([taps, runner().getTask()]).toEqual([['left', 'right', 'left', 'right'], null]);
});
