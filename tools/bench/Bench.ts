import { Session, type HeapProfiler } from 'node:inspector';

export interface Figure {
  what: string;
  value: number;
  unit: string;
  /** The figure should not be above this. */
  limit?: number;
}

/** What a module in this folder exports as `bench`. */
export type Bench = () => Figure[] | Promise<Figure[]>;

/** The middle of many measurements, in milliseconds. */
export function median(times: number, work: () => void): number {
  const taken = Array.from({ length: times }, () => {
    const start = performance.now();
    work();
    return performance.now() - start;
  });
  return taken.sort((a, b) => a - b)[times >> 1];
}

/** Kilobytes that a round of work allocates, once warm. */
export function allocated(rounds: number, work: () => void): number {
  const session = new Session();
  session.connect();
  session.post('HeapProfiler.startSampling', {
    samplingInterval: 256,
    includeObjectsCollectedByMajorGC: true,
    includeObjectsCollectedByMinorGC: true,
  });
  for (let i = 0; i < rounds; i++) work();
  let bytes = 0;
  session.post('HeapProfiler.stopSampling', (_, { profile }) => (bytes = sizeOf(profile.head)));
  session.disconnect();
  return bytes / rounds / 1024;
}

const sizeOf = (node: HeapProfiler.SamplingHeapProfileNode): number =>
  node.children.reduce((sum, child) => sum + sizeOf(child), node.selfSize);
