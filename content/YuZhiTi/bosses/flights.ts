import type { Clip, Key } from 'engine';
import type { BossKind } from 'client/Script/data/battle/bossKinds';
import { agonyOf } from 'content/TeXiao/agony';
import { moodClip } from './Fury';
import { type BossStage, type Entry, home, plans, type Way } from './plans';

/** The effect with which a boss of this kind goes up. */
export const endOf = (kind: BossKind): string => `dieBoss${kind}`;

/** Out of sight, on the tallest screen. */
const above = 1500;

const track = (property: string, keys: Key[], smooth = false) => ({ path: '', property, keys, smooth });

const entries: Record<Entry, Clip> = {
  /** Down from above, a little too far, and back. */
  dive: {
    name: 'enter1',
    length: 2.4,
    tracks: [
      track('y', [[0, above, 'quadOut'], [1.5, home.y - 70, 'sineInOut'], [2.2, home.y]]), // prettier-ignore
      track('scale', [[0, 1.25, 'quadOut'], [1.5, 1]]), // prettier-ignore
    ],
  },
  /** Over the player's head and away; then it comes back. */
  overhead: {
    name: 'enter1',
    length: 3.6,
    tracks: [
      track('y', [[0, -above, 'quadIn'], [1.4, above], [1.9, above, 'quadOut'], [3.2, home.y - 50, 'sineInOut'], [3.6, home.y]]), // prettier-ignore
      track('angle', [[0, 0], [1.4, 0], [1.45, 180]]), // prettier-ignore
      track('scale', [[0, 1.35], [1.4, 1.35], [1.9, 1.1, 'quadOut'], [3.2, 1]]), // prettier-ignore
    ],
  },
  /** Sinks out of the sky, huge at first. */
  descend: {
    name: 'enter1',
    length: 3.2,
    tracks: [
      track('y', [[0, above, 'quadOut'], [2.6, home.y + 30, 'sineInOut'], [3.2, home.y]]), // prettier-ignore
      track('scale', [[0, 1.7, 'quadOut'], [2.8, 1]]), // prettier-ignore
    ],
  },
};

/** Between stages it rears up before it strikes. */
const enter = (stage: number): Clip => ({
  name: `enter${stage}`,
  length: 1.2,
  tracks: [
    track('y', [[0, home.y, 'quadOut'], [0.5, home.y + 60, 'quadInOut'], [1.1, home.y]]), // prettier-ignore
    track('scale', [[0, 1], [0.5, 1.08, 'quadIn'], [1.1, 1]]), // prettier-ignore
  ],
});

const roam = (name: string, way: Way): Clip => ({
  name,
  length: way.at(-1)![0],
  loop: true,
  tracks: [
    track('x', way.map(([time, x]) => [time, x]), true), // prettier-ignore
    track('y', way.map(([time, , y]) => [time, y]), true), // prettier-ignore
    track('angle', way.map(([time, , , lean = 0]) => [time, 180 + lean]), true), // prettier-ignore
  ],
});

const repeat = ({ way }: BossStage, stage: number) => roam(`repeat${stage}`, way);

const isShed = (kind: BossKind, stage: number) =>
  plans[kind].shells?.some(({ until }) => until === stage) ?? false;

/** Between stages it takes a breath; what breaks off then takes a little longer. */
function over(kind: BossKind, stage: number): Clip {
  const sheds = isShed(kind, stage);
  return {
    name: `over${stage}`,
    length: sheds ? 1.4 : 0.9,
    tracks: [],
    events: sheds ? [{ time: 0, operation: 'breakUp' }] : [],
  };
}

/** It hangs in the air until the explosions have done their work; the largest lists and sinks. */
function last(kind: BossKind, stage: number): Clip {
  const length = agonyOf(endOf(kind)) + 0.2;
  const sinks = length > 3;
  const fade: Key[] = [[0, 255], [length - 0.15, 255], [length, 0]]; // prettier-ignore
  const tracks = [
    track('scale', [[0, 1], [length, sinks ? 0.78 : 0.9]]), // prettier-ignore
    track('opacity', fade),
  ];
  if (sinks) tracks.push(track('angle', [[0, 180, 'quadIn'], [length, 196]])); // prettier-ignore
  return { name: `over${stage}`, length, tracks, events: [{ time: 0, operation: 'end' }] };
}

const clips = new Map<BossKind, Clip[]>();

/** Clips that carry a boss: into each stage, through it, and out of it. */
export function clipsOf(kind: BossKind): Clip[] {
  if (!clips.has(kind)) {
    const { entry, stages, moods = [] } = plans[kind];
    const all = stages.flatMap((stage, i) => [
      i ? enter(i + 1) : entries[entry],
      repeat(stage, i + 1),
      i < stages.length - 1 ? over(kind, i + 1) : last(kind, i + 1),
    ]);
    all.push(...moods.map(([, way], i) => roam(moodClip(i), way)));
    clips.set(kind, all);
  }
  return clips.get(kind)!;
}
