/*
 * Checks how long a won level stays stored and when it is sent again. The socket call is replaced
 * by a spy, and enter plays a player's arrival by setting the record and emitting the event that
 * passRequest listens to.
 */
import type { GameInfo } from 'client/Script/data/GameInfo';
import { GameEvent } from 'client/Script/game/manager/GameEvent';
import { GameMgr } from 'client/Script/game/manager/GameMgr';
import { LocalManager, MemoryStorage } from 'client/Tool/LocalManager';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { beforeEach, expect, test, vi } from 'vitest';
import { passRequest } from './passRequest';

// With no loading scene, repeat may send at once instead of leaving it to the start.
vi.mock('./launcher', () => ({ launcher: () => ({ LoadingScenes: null }) }));

const send = vi.spyOn(WskMgr.ins, 'sendMainLevelPass').mockResolvedValue();

function enter(id: number, passed: number): void {
  GameMgr.ins.gameInfo.playerInfo = { id } as GameInfo['playerInfo'];
  GameMgr.ins.gameInfo.mainLevelInfo = { level: passed } as GameInfo['mainLevelInfo'];
  GameEvent.emit(GameEvent.EVENT_INTOGAME, {});
}

beforeEach(() => {
  LocalManager.storage = new MemoryStorage();
  // Only the first call adds a listener, so running this before each test doesn't multiply the
  // sends.
  passRequest.watch();
  enter(7, 3);
  passRequest.send(4, 1031);
  // Forgets the first send, so the tests count repeats only.
  send.mockClear();
});

test('a win is told again whenever its player returns, until it is answered', () => {
  // The stored win belongs to player 7, so player 8 neither sends nor removes it.
  enter(8, 3);
  expect(send).not.toHaveBeenCalled();
  enter(7, 3);
  enter(7, 3);
  expect(send.mock.calls).toEqual([
    [4, 1031],
    [4, 1031],
  ]);
  expect(passRequest.answered()).toBe(false);
  enter(7, 3);
  expect(send).toHaveBeenCalledTimes(2);
});

test('only an answer that settles the matter ends it', () => {
  // Each row holds the status, what answered returns, and how many sends follow on the next entry.
  const cases = [
    [-1000, false, 1],
    [14, false, 1],
    [100, false, 0],
    [1101, true, 0],
  ] as const;
  for (const [status, isKnown, repeats] of cases) {
    passRequest.send(4, 1031);
    send.mockClear();
    expect(passRequest.answered(status), `${status}`).toBe(isKnown);
    enter(7, 3);
    expect(send, `${status}`).toHaveBeenCalledTimes(repeats);
  }
});

test('a win that the server knows already is not told again', () => {
  enter(7, 4);
  // Level 3 would bring a repeat if the win were still stored, so silence here proves that the
  // entry before removed it.
  enter(7, 3);
  expect(send).not.toHaveBeenCalled();
});
