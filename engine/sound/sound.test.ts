/*
 * Runs the shared sound object on a manual clock, so that its time passes only when a test
 * advances it, and calls the synthesizer directly to look at samples. The sound object and its
 * growing ids carry over between tests, so ids are compared with earlier ones. Only the crowd test
 * puts in a device, and it sets it back to null.
 */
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
/**
 * Repeats are recognised by the clip object, not its name, so a test of them must keep the clip.
 */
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
  // The pause held the position at 3 of 4 seconds, so one more second ends it.
  expect(sound.musicPlaying).toBe(true);
  clock.advance(1000);
  expect(sound.musicPlaying).toBe(false);
  sound.playMusic(clip('hall', 4));
  clock.advance(60_000);
  expect(sound.musicPlaying).toBe(true);
});

test('the same effect too soon is one sound, which can be stopped', () => {
  const shot = clip('shot', 0.5);
  const id = sound.play(shot);
  clock.advance(50);
  expect(sound.play(shot)).toBe(id);
  sound.stop(id);
  expect(sound.play(shot)).toBeGreaterThan(id);
  clock.advance(100);
  expect(sound.play(shot)).toBeGreaterThan(id + 1);

  const skill: SoundClip = { ...clip('skill', 0.5), recipe: { ...tone, apart: 1, lasts: true } };
  const first = sound.play(skill);
  // Each refused call restarts the wait: gaps of 0.7 s stay below 1 although 3.5 s pass in all.
  for (let i = 0; i < 5; i++) {
    clock.advance(700);
    expect(sound.play(skill)).toBe(first);
  }
  clock.advance(1100);
  expect(sound.play(skill)).toBeGreaterThan(first);
});

test('a crowd ends what is nearly over, and the music steps back behind what leads', async () => {
  const heard = new Map<string, { volume: number; over: boolean }>();
  sound.device = {
    opened: Promise.resolve(),
    resting: false,
    ready: (clip) => Promise.resolve(clip as never),
    start: (buffer, _, volume) => {
      const one = { volume, over: false };
      heard.set((buffer as unknown as SoundClip).name, one);
      return { setVolume: (value) => void (one.volume = value), stop: () => void (one.over = true) };
    },
  };
  sound.playMusic(clip('song', 60));
  // Lengths run from 2 to 21 seconds without a repeat, so one effect is always nearest its end.
  for (let i = 0; i < 20; i++) sound.play(clip(`effect${i}`, 2 + ((i * 7) % 20)));
  sound.play({ ...clip('fanfare', 3), recipe: { ...tone, leads: true } });
  // Playbacks reach the device only after their promises settle; those ended before that never
  // start. What remains is 11 effects and the song.
  await new Promise(setImmediate);
  const names = [...heard].filter(([, { over }]) => !over).map(([name]) => name);
  expect(names).toHaveLength(12);
  expect(names).toContain('fanfare');
  expect(heard.get('song')!.volume).toBe(0.25);
  clock.advance(3000);
  expect(heard.get('song')!.volume).toBe(1);
  sound.stopAll();
  sound.device = null;
});

const crossings = (wave: Float32Array) =>
  wave.reduce((n, x, i) => n + (i && x > 0 && wave[i - 1] <= 0 ? 1 : 0), 0);

test('a recipe has its length, pitch and loudest point', () => {
  const [wave] = render(tone, 16000);
  expect(wave).toHaveLength(8000);
  // 440 Hz for half a second gives 220 rising crossings; the precision of -1 allows an error below
  // 5.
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
  // The note sounds from 1.5 s to the end at 2 s, so its release of 0.4 s wraps round to the
  // start.
  expect(loud(0, 0.1)).toBeGreaterThan(0.3);
  expect(loud(0.6, 1.4)).toBeLessThan(0.01);
  // At 8000 samples a second, a full 440 Hz sine moves by at most about 0.346 per sample, so a
  // larger step would be a break at the seam.
  expect(Math.abs(left[0] - left.at(-1)!)).toBeLessThan(0.35);
});
