import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, ManualClock, sound, SystemClock, type SoundClip } from '../index';
import { render } from './synth/render';
import type { Effect, Song } from './synth/Recipe';

const tone: Effect = {
  kind: 'effect',
  length: 0.5,
  peak: 0.7,
  voices: [{ wave: 'sine', pitch: 440, envelope: [0.01, 0.1, 1, 0.05] }],
};
const clip = (name: string, length: number): SoundClip => ({ name, length, recipe: tone });

let clock: ManualClock;
beforeEach(() => {
  director.clock = clock = new ManualClock();
});
afterEach(() => {
  sound.stopMusic();
  director.clock = new SystemClock();
});

test('without an audio device, sounds take their time all the same', () => {
  const id = sound.play(clip('laser', 1.5));
  expect(id).toBeGreaterThan(0);
  expect(sound.length(id)).toBe(1.5);
  sound.playMusic(clip('fanfare', 4), false);
  clock.advance(3000);
  sound.pauseMusic();
  clock.advance(5000);
  expect(sound.musicPlaying).toBe(false);
  sound.resumeMusic();
  expect(sound.musicPlaying).toBe(true);
  clock.advance(1000);
  expect(sound.musicPlaying).toBe(false);
  sound.playMusic(clip('hall', 4));
  clock.advance(60_000);
  expect(sound.musicPlaying).toBe(true);
});

const crossings = (wave: Float32Array) =>
  wave.reduce((n, x, i) => n + (i && x > 0 && wave[i - 1] <= 0 ? 1 : 0), 0);

test('a recipe has its length, pitch and loudest point', () => {
  const [wave] = render(tone, 16000);
  expect(wave).toHaveLength(8000);
  expect(crossings(wave)).toBeCloseTo(220, -1);
  expect(Math.max(...wave)).toBeCloseTo(0.7, 1);
});

test("a song's last note rings on into its beginning", () => {
  const song: Song = {
    kind: 'song',
    tempo: 120,
    beats: 4,
    room: 0.5,
    parts: [
      {
        name: 'bell',
        level: 1,
        voices: [{ wave: 'sine', envelope: [0.01, 0.1, 1, 0.4] }],
        notes: [[3, 69, 1]],
      },
    ],
  };
  const [left, right] = render(song, 8000);
  expect(left).toHaveLength(16000);
  expect(right).toHaveLength(16000);
  const loud = (from: number, to: number) => Math.max(...left.subarray(from * 8000, to * 8000));
  expect(loud(0, 0.1)).toBeGreaterThan(0.3);
  expect(loud(0.6, 1.4)).toBeLessThan(0.01);
  expect(Math.abs(left[0] - left.at(-1)!)).toBeLessThan(0.35);
});
