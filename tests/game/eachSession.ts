import type { Command } from 'client/Tool/netWork/CmdData';
import type { Fault } from 'server/World';
import { afterEach, beforeEach, vi } from 'vitest';
import { Session } from './Session';

/** A new game for each test of the file that imports this. */
export let session: Session;
/** Called with all that is written to the console. */
export const logged = vi.fn();

beforeEach(async () => {
  for (const way of ['log', 'warn', 'error'] as const) vi.spyOn(console, way).mockImplementation(logged);
  session = await Session.start();
});

afterEach(() => session.end());

/** The next requests of a kind go wrong. Gives how often it has been asked since. */
export function spoil({ Cmd, SubCmd }: Command, times: number, fault: Fault): () => number {
  let count = 0;
  session.server.world.fault = (asked) =>
    asked.Cmd === Cmd && asked.SubCmd === SubCmd && ++count <= times ? fault : undefined;
  return () => count;
}
