import { Animation, type Clip, part, type Track } from 'engine';

type Times = readonly [from: number, to: number];

const fade = (path: string, length: number, [from, to]: Times): Track => ({
  path,
  property: 'opacity',
  keys: [
    [0, from],
    [length, to],
  ],
});

const scale = (path: string, keys: Track['keys']): Track => ({ path, property: 'scale', keys });

const opening = (window: string, dim: number): Clip => ({
  name: 'open',
  length: 0.28,
  tracks: [
    fade('dim', 0.16, [0, dim]),
    fade(window, 0.12, [0, 255]),
    scale(window, [
      [0, 0.86, 'backOut'],
      [0.28, 1],
    ]),
  ],
});

const closing = (window: string, dim: number): Clip => ({
  name: 'close',
  length: 0.16,
  tracks: [
    // It goes last: the screen that follows at once takes it over, and nothing flashes up between them.
    {
      path: 'dim',
      property: 'opacity',
      keys: [
        [0, dim, 'cubicIn'],
        [0.16, 0],
      ],
    },
    fade(window, 0.16, [255, 0]),
    scale(window, [
      [0, 1, 'quadIn'],
      [0.16, 0.92],
    ]),
  ],
});

/** Opens a popup as soon as it shows, and holds the clip that closes it. */
export const popupMotion = (window: string, dim: number): Animation =>
  part(Animation, {
    clips: [opening(window, dim), closing(window, dim)],
    defaultClip: 'open',
    playOnLoad: true,
  });

const endless = (clip: Omit<Clip, 'loop'>): Animation =>
  part(Animation, { clips: [{ ...clip, loop: true }], defaultClip: clip.name, playOnLoad: true });

/** Swells for a moment, again and again. */
export const pulse = (every = 1.2, to = 1.12): Animation =>
  endless({
    name: 'pulse',
    length: every,
    tracks: [
      scale('', [
        [0, 1, 'sineInOut'],
        [every * 0.2, to, 'sineInOut'],
        [every * 0.4, 1],
      ]),
    ],
  });

/** Turns for ever; `seconds` for one turn, clockwise. */
export const spin = (seconds: number): Animation =>
  endless({
    name: 'spin',
    length: seconds,
    tracks: [
      {
        path: '',
        property: 'angle',
        keys: [
          [0, 0],
          [seconds, -360],
        ],
      },
    ],
  });

/** Runs from left to right over what is `width` wide, and rests before it comes again. */
export const sweep = (width: number, every = 3): Animation =>
  endless({
    name: 'sweep',
    length: every,
    tracks: [
      {
        path: '',
        property: 'x',
        keys: [
          [0, -width / 2, 'sineInOut'],
          [0.8, width / 2],
        ],
      },
    ],
  });

/** Rises and sinks a little, as planes in the air do. */
export const hover = (y: number, height = 10, seconds = 3.2): Animation =>
  endless({
    name: 'hover',
    length: seconds,
    tracks: [
      {
        path: '',
        property: 'y',
        keys: [
          [0, y, 'sineInOut'],
          [seconds / 2, y + height, 'sineInOut'],
          [seconds, y],
        ],
      },
    ],
  });
