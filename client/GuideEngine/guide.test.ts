import { director, input, ManualClock, Mask, node, type Node, part, prefab, type Prefab } from 'engine';
import type { Continuation, GuideStepRecord, GuideTaskRecord } from 'client/Script/game/guide/GuideTask';
import { beforeEach, expect, test, vi } from 'vitest';
import { GuideRunnerTs } from './GuideRunnerTs';
import { starGuide } from './starGuide';

let clock: ManualClock;
let guide: starGuide;
let screen: Node;
const touched = vi.fn();
vi.spyOn(console, 'warn').mockReturnValue();

const runner = () => guide.guideNode!.getComponent(GuideRunnerTs)!;
const finger = (): Prefab => prefab('GuideFinger', () => node('GuideFinger'));
const layer = prefab('GuideLayer', () =>
  node('GuideLayer', { with: [part(GuideRunnerTs, { FINGER_PREFAB: finger() })] }, [
    node('mask', { with: [new Mask()] }, [node('bg')]),
  ]),
);
const task = (...steps: GuideStepRecord[]): GuideTaskRecord => ({ name: 'test', autorun: false, steps });
const drag: GuideStepRecord = {
  command: { cmd: 'fingerToNode', args: 'Screen > left', args_end: 'Screen/right' },
  eventName: 'dragged',
};

function play(seconds: number): void {
  for (let i = Math.round(seconds * 60); i > 0; i--) {
    clock.advance(1000 / 60);
    director.step(1 / 60);
  }
}

function touch(): void {
  input.feed('start', 0, { x: 0, y: 0 });
  input.feed('end', 0, { x: 0, y: 0 });
  director.step(1 / 60);
}

beforeEach(() => {
  director.clock = clock = new ManualClock();
  guide = part(starGuide, { PREFAB: layer, zIndex: 5 });
  screen = node('Screen', { width: 900, height: 900 }, [
    node('left', { x: -250 }),
    node('right', { x: 250 }),
  ]);
  screen.on('touchstart', touched);
  touched.mockClear();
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
  clock.advance(100);
  expect(told).toEqual(['first starts 0', 'first ends 100', 'second starts 100', 'second ends 100', 'over']);
  expect(runner().getTask()).toBeNull();
});

test('a finger drags between two nodes until the event comes, and touches reach the game', () => {
  const over = vi.fn();
  guide.runTask(task(drag), 'test', over);
  const shown = guide.guideNode!.find('GuideFinger')!;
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
  play(1);
  guide.runTask(task(drag));
  guide.removeGuide();
  director.events.emit('dragged');
  expect(over).not.toHaveBeenCalled();
  guide.runTask(task(drag), 'test', over);
  director.events.emit('dragged');
  expect(over).toHaveBeenCalledOnce();
});
