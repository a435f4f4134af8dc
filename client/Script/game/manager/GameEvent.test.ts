/*
 * Checks who is called by GameEvent.emit, and in what order. Each call appends a line to a shared
 * log, which the tests compare as a whole, so a missing, extra or misplaced call shows up.
 */
import { beforeEach, expect, test } from 'vitest';
import { GameEvent } from './GameEvent';

let log: string[] = [];
class Display {
  constructor(readonly name: string) {}
  show(...args: unknown[]): void {
    log.push([this.name, ...args].join(' '));
  }
}
/**
 * Taken unbound from the prototype, so the target passed at registration is what supplies `this`,
 * and with it the name in the log.
 */
const show = Display.prototype.show;

beforeEach(() => {
  GameEvent.clearAll();
  log = [];
});

test('displays that share a handler are told apart by their target', () => {
  const displays = ['a', 'b', 'c'].map((name) => new Display(name));
  for (const display of displays) GameEvent.on('count', show, display);
  // A second entry for the same pair is kept, so 'a' is logged again after 'c'.
  GameEvent.on('count', show, displays[0]);
  GameEvent.off('count', show, displays[1]);
  GameEvent.emit('count', 1, 2);
  expect(log).toEqual(['a 1 2', 'c 1 2', 'a 1 2']);
});

test('one-time listeners come last, once, and may be added while the event is under way', () => {
  const [once, late] = [new Display('once'), new Display('late')];
  GameEvent.once('login', show, once);
  GameEvent.on('login', () => {
    log.push('lasting');
    // The length is 1 only in the first emit. 'late' then joins the one-time queue before it is
    // drained, and so still runs in that emit, after 'once'.
    if (log.length === 1) GameEvent.once('login', show, late);
  });
  GameEvent.emit('login');
  GameEvent.emit('login');
  expect(log).toEqual(['lasting', 'once', 'late', 'lasting']);
});

test('a name is cleared without touching others', () => {
  for (const name of ['old', 'other']) {
    GameEvent.on(name, show, new Display(name));
    GameEvent.once(name, show, new Display(name));
  }
  GameEvent.remove('old');
  GameEvent.emit('old');
  GameEvent.emit('other');
  expect(log).toEqual(['other', 'other']);
});
