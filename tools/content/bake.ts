import { fork, type ChildProcess } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';

/** Each piece's edge is copied outwards once, so that pictures that fill their frame don't fade there. */
export const edge = 1;

/** One baked picture, cut to what is not clear; its pixels lie in `file`. */
export interface Piece {
  name: string;
  sheet: string;
  alone: boolean;
  quality?: number;
  file: string;
  /** Size in pixels, and where the piece lay on the untrimmed picture of `sw` by `sh`. */
  w: number;
  h: number;
  ox: number;
  oy: number;
  sw: number;
  sh: number;
  density: number;
  insets?: [number, number, number, number];
  additive?: boolean;
}

/** A drawing by its place: the workers load the modules themselves, since functions don't travel. */
export interface Job {
  module: string;
  sheet: number;
  drawing: number;
}

/** The pictures of a module; not `whole` when a drawing failed. */
export interface Baked {
  pieces: Piece[];
  whole: boolean;
}

export type Answer = { jobs: Job[] } | { piece: Piece } | { error: string };

const jobsForAWorker = 25;

/** Bakes the drawings of picture modules, each module's in the order in which they are declared. */
export async function bakeAll(modules: string[]): Promise<{ baked: Map<string, Baked>; errors: string[] }> {
  const baked = new Map<string, Baked>();
  const errors: string[] = [];
  if (!modules.length) return { baked, errors };

  const scout = startWorker();
  const jobs: Job[] = [];
  for (const module of modules) {
    const answer = await ask(scout, { list: module });
    if ('jobs' in answer) jobs.push(...answer.jobs);
    else if ('error' in answer) errors.push(answer.error);
  }

  const answers: Answer[] = [];
  let next = 0;
  const work = async (worker: ChildProcess) => {
    while (next < jobs.length) {
      const i = next++;
      answers[i] = await ask(worker, jobs[i]);
    }
    worker.disconnect();
  };
  const helpers = Math.min(availableParallelism(), Math.ceil(jobs.length / jobsForAWorker)) - 1;
  await Promise.all([scout, ...Array.from({ length: Math.max(0, helpers) }, startWorker)].map(work));

  for (const module of new Set(jobs.map((job) => job.module))) {
    const own = answers.filter((_, i) => jobs[i].module === module);
    const failed = own.flatMap((answer) => ('error' in answer ? answer.error : []));
    const pieces = own.flatMap((answer) => ('piece' in answer ? answer.piece : []));
    errors.push(...failed);
    baked.set(module, { pieces, whole: !failed.length });
  }
  return { baked, errors };
}

function startWorker(): ChildProcess {
  return fork(fileURLToPath(new URL('./worker.ts', import.meta.url)), { execArgv: ['--import', 'tsx'] });
}

function ask(worker: ChildProcess, question: Job | { list: string }): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const fail = () => reject(new Error('A drawing worker has stopped.'));
    worker.once('exit', fail).once('message', (answer: Answer) => {
      worker.off('exit', fail);
      resolve(answer);
    });
    worker.send(question);
  });
}
