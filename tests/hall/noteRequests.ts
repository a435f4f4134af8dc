import { requests, type Senders } from 'client/Tool/netWork/requests';
import { WskMgr } from 'client/Tool/netWork/WskMgr';
import { vi } from 'vitest';

/** Lists, by name, what the game asks of a server that isn't there. */
export function noteRequests(): unknown[][] {
  const sent: unknown[][] = [];
  for (const name of Object.keys(requests) as (keyof Senders)[]) {
    vi.spyOn(WskMgr.ins, name).mockImplementation(
      async (...args: unknown[]) => void sent.push([name, ...args]),
    );
  }
  return sent;
}
