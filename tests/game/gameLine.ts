import { EventEmitter } from 'node:events';
import { director } from 'engine';
import type { Socket } from 'client/Tool/netWork/sockets';
import { Connection } from 'server/Connection';
import { newGuestId } from 'server/players/guestIds';
import type { World } from 'server/World';

const guest = newGuestId();

/**
 * A line to the server in the game's own time: a busy machine changes nothing on it. Each frame takes `delay`
 * milliseconds. After so many frames nothing gets through any more, and the line is cut, or silent.
 */
export function gameLine(world: World, weather: { delay: number; lasts: number; isCut: boolean }): Socket {
  let [frames, arrival, isBroken] = [0, 0, false];
  const near = { readyState: 0, send: (frame) => cross(() => far.emit('message', frame, true)), close } as {
    -readonly [Key in keyof Socket]: Socket[Key];
  };
  const far = Object.assign(new EventEmitter(), {
    ...{ OPEN: 1, readyState: 1, bufferedAmount: 0, terminate: close, close: () => cross(close) },
    send: (frame: Uint8Array) => cross(() => near.onmessage?.({ data: Uint8Array.from(frame).buffer })),
  });

  function cross(arrive: () => void): void {
    const isLost = (isBroken ||= ++frames > weather.lasts);
    const now = director.clock.now();
    arrival = Math.max(arrival, now + weather.delay);
    director.clock.after(arrival - now, () => {
      if (isLost && weather.isCut) close();
      else if (!isLost && far.readyState === 1) arrive();
    });
  }

  function close(): void {
    if (far.readyState === 3) return;
    near.readyState = far.readyState = 3;
    far.emit('close');
    director.clock.after(0, () => near.onclose?.({ code: 1006 }));
  }

  cross(() => {
    near.readyState = 1;
    new Connection(world, far as never, guest);
    near.onopen?.();
  });
  return near;
}
