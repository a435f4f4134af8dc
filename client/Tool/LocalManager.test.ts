/*
 * These tests pin how the store turns values into texts and back, and how its days, timers and
 * restoring counts follow the clock. They run against one shared LocalManager whose clock and
 * storage are replaced before each test, so time moves only through clock.advance. Within a test
 * the order of calls matters, since many reads also write: they set a mark, start a timer or store
 * a refilled count.
 */
import { director, ManualClock } from 'engine';
import { beforeEach, expect, test } from 'vitest';
import { LocalManager, MemoryStorage } from './LocalManager';

let clock: ManualClock;
beforeEach(() => {
  clock = new ManualClock(Date.UTC(2024, 2, 5, 23, 59));
  director.clock = clock;
  LocalManager.storage = new MemoryStorage();
});

test('values are kept as texts, and an empty one counts as missing', () => {
  // The text "0" is not empty, so it wins over the default 7.
  LocalManager.write('zero', 0);
  LocalManager.write('no', false);
  LocalManager.write('empty', '');
  LocalManager.write('half', 0.5);
  LocalManager.write('absent', null);
  expect(LocalManager.read('zero', 7)).toBe('0');
  expect(LocalManager.readBool('no', true)).toBe(false);
  expect(LocalManager.read('empty', 'default')).toBe('default');
  expect(LocalManager.read('absent')).toBeNull();
  expect(LocalManager.read('absent', 0.5)).toBe(0.5);
  expect(LocalManager.readFloat('half')).toBe(0.5);
});

test.each([
  ['3.7', 3, 3.7, false],
  ['12px', 12, 12, false],
  ['px', NaN, NaN, false],
  ['1', 1, 1, true],
  ['true', NaN, NaN, true],
  ['TRUE', NaN, NaN, false],
])('"%s" reads as a number and as a flag', (text, whole, real, flag) => {
  LocalManager.write('key', text);
  expect(LocalManager.readInt('key')).toBe(whole);
  expect(LocalManager.readFloat('key')).toBe(real);
  expect(LocalManager.readBool('key')).toBe(flag);
});

test('objects go through JSON, null included', () => {
  LocalManager.writeObject('list', [{ a: 1 }]);
  LocalManager.writeObject('null', null);
  expect(LocalManager.readObject('list')).toEqual([{ a: 1 }]);
  // The stored text is "null", which counts as present, so the default list is not used.
  expect(LocalManager.readObject('null', [])).toBeNull();
  expect(LocalManager.readObject('missing', [])).toEqual([]);
});

test('days and their counters change at midnight UTC', () => {
  expect(LocalManager.getYMD()).toBe('20240305');
  expect([LocalManager.checkNewDay('mark'), LocalManager.checkNewDay('mark')]).toEqual([true, false]);
  expect([LocalManager.addCountOnDay('n'), LocalManager.addCountOnDay('n')]).toEqual([1, 2]);
  // One minute after 23:59 the day mark is stale, so the count of 2 drops to 0.
  clock.advance(60_000);
  expect(LocalManager.checkNewDay('mark')).toBe(true);
  expect(LocalManager.getAddCountOnDay('n')).toBe(0);
  expect(LocalManager.addCountOnDay('n')).toBe(1);
});

test('timers start when first asked, countdowns end at 0', () => {
  expect(LocalManager.getTimer('t')).toBe(0);
  expect(LocalManager.getCountdown('c', 30, true)).toBe(30);
  // Asking without a start stores an end at this very second, so the countdown is over.
  expect(LocalManager.getCountdown('late', 30)).toBe(0);
  clock.advance(20_000);
  expect(LocalManager.getTimer('t')).toBe(20);
  expect(LocalManager.getCountdown('c')).toBe(10);
  clock.advance(20_000);
  expect(LocalManager.getCountdown('c')).toBe(0);
});

test('a count that restores itself keeps what time has added while it is spent', () => {
  expect(LocalManager.getRestoreData('lives', 5, 60)).toEqual({ count: 5, time: 0, preCount: 5 });
  LocalManager.useRestoreData('lives', 5, 60, 3);
  // Spending 3 of 5 stores 2 and restarts the timer. 150 seconds then add two, with 30 left over.
  clock.advance(150_000);
  expect(LocalManager.getRestoreData('lives', 5, 60)).toEqual({ count: 4, time: 30, preCount: 2 });
  expect(LocalManager.useRestoreData('lives', 5, 60, 5)).toBe(false);
  // Below the maximum the timer runs on: 1 is stored, the two gained still count, and the 30
  // seconds stay.
  expect(LocalManager.useRestoreData('lives', 5, 60)).toBe(true);
  expect(LocalManager.getRestoreData('lives', 5, 60)).toEqual({ count: 3, time: 30, preCount: 1 });
  clock.advance(3_600_000);
  expect(LocalManager.getRestoreData('lives', 5, 60)).toEqual({ count: 5, time: 0, preCount: 5 });
});
