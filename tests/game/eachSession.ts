import { afterEach, beforeEach, vi } from 'vitest';
import { Session } from './Session';

/** A new game for each test of the file that imports this. */
export let session: Session;
/** Called with all that is written to the console. */
export const logged = vi.fn();

beforeEach(async () => {
  for (const way of ['log', 'warn', 'error'] as const) vi.spyOn(console, way).mockImplementation(logged);
  session = await Session.start();
}, 60_000);

afterEach(() => session.end());
