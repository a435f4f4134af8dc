import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { Sky } from '../../../tests/battle/survey';
import type { Flight } from './flight';

const program = fileURLToPath(new URL('./flight.ts', import.meta.url));
/** What the game tells while it starts is of no interest here, its errors are. */
const stdio = ['ignore', 'ignore', 'inherit', 'ipc'] as const;

/** One flight after the other, as many at a time as there are processors. */
export async function flyAll(flights: Flight[]): Promise<Sky[]> {
  const skies: Sky[] = [];
  let next = 0;
  const work = async () => {
    const pilot = fork(program, { execArgv: ['--import', 'tsx'], stdio: [...stdio] });
    while (next < flights.length) {
      const i = next++;
      skies[i] = await fly(pilot, flights[i]!);
    }
    pilot.disconnect();
  };
  await Promise.all(Array.from({ length: availableParallelism() }, work));
  return skies;
}

function fly(pilot: ChildProcess, flight: Flight): Promise<Sky> {
  return new Promise((resolve, reject) => {
    const fail = () => reject(new Error(`Level ${flight.level} has ended its pilot's process.`));
    pilot.once('exit', fail).once('message', (sky: Sky) => {
      pilot.off('exit', fail);
      resolve(sky);
    });
    pilot.send(flight);
  });
}
