/*
 * Tests how AudiosMgr plays music and effects, with small made-up clips, storage in memory and a
 * clock moved by hand. The manager's state outlives a single test, so beforeEach resets it before
 * every one. The spies on sound and the console record what reached them.
 */
import { director, ManualClock, sound, type SoundClip } from 'engine';
import { LocalManager, MemoryStorage } from 'client/Tool/LocalManager';
import { fillBundles } from 'client/Script/game/testing/fillBundles';
import { beforeEach, expect, test, vi } from 'vitest';
import { AudiosMgr } from './AudiosMgr';

/**
 * Only the fields used here are filled in; the cast lets them pass as a whole clip.
 */
const clip = (name: string, length: number): SoundClip => ({ name, length, recipe: {} }) as never;

let clock: ManualClock;
const warn = vi.spyOn(console, 'warn').mockReturnValue();
/**
 * Watches without replacing: the real method still runs, so sound.musicPlaying can be checked as
 * well.
 */
const started = vi.spyOn(sound, 'playMusic');
/** Names of the music started since the last call. */
const music = () => started.mock.calls.splice(0).map(([{ name }]) => name);

beforeEach(async () => {
  // Time moves only with clock.advance, so a fade can be checked half-way without waiting.
  director.clock = clock = new ManualClock();
  LocalManager.storage = new MemoryStorage();
  AudiosMgr.canPlayMusic = AudiosMgr.canPlayEffects = null;
  AudiosMgr.cleanClipMap();
  AudiosMgr.stopMusic();
  AudiosMgr.ins.lastMusicPath = '';
  await fillBundles({ Audio: { hall: clip('hall', 60), boss: clip('boss', 60), shot: clip('shot', 0.4) } });
  // The resets above may leave calls of their own behind; both records are emptied so that each
  // test counts just its own.
  warn.mockClear();
  music();
});

test('volumes are kept on the device; silence is a volume too', () => {
  const volumes = () => [AudiosMgr.ins.getMusicVolume(), AudiosMgr.ins.getEffectsVolume()];
  AudiosMgr.initMgr();
  expect(volumes()).toEqual([0.5, 0.5]);
  // 0 must come back as 0 and not be taken for a missing value, which would give 0.5 again.
  AudiosMgr.setMusicVolume(0);
  AudiosMgr.setEffectsVolume(0.7);
  // Overwrites the live volumes, so the next initMgr can pass only by reading the stored ones.
  sound.musicVolume = sound.effectsVolume = 1;
  AudiosMgr.initMgr();
  expect(volumes()).toEqual([0, 0.7]);
});

test('music plays on, starts over after a stop, and remembers its name while switched off', () => {
  AudiosMgr.playMusic('hall');
  AudiosMgr.playMusic('hall');
  expect(music()).toEqual(['hall']);
  AudiosMgr.stopMusic();
  AudiosMgr.playMusic('hall');
  AudiosMgr.switchAudioMusic();
  AudiosMgr.playMusic('boss');
  // This hall is the second start, after the stop; the first one was taken out of the record
  // above. boss is asked for while music is off, so it is not started yet.
  expect([sound.musicPlaying, music()]).toEqual([false, ['hall']]);
  AudiosMgr.switchAudioMusic();
  // Switching on starts boss, the last music asked for, and not hall, which was the last one
  // heard.
  expect(music()).toEqual(['boss']);
});

test('a music that is not loaded silences the old one, and is tried again', async () => {
  AudiosMgr.playMusic('hall');
  AudiosMgr.playMusic('late');
  expect(sound.musicPlaying).toBe(false);
  await fillBundles({ Audio: { late: clip('late', 60) } });
  // The same name must be tried again: the failed attempt may not count as already playing.
  AudiosMgr.playMusic('late');
  expect(music()).toEqual(['hall', 'late']);
});

test('a fading music leaves the player’s volume alone', () => {
  AudiosMgr.setMusicVolume(0.5);
  AudiosMgr.playMusic('hall');
  AudiosMgr.stopMusic(true);
  clock.advance(400);
  // From 0.5 down to 0.1 after 400, and stopped after 500: the live volume falls while the saved
  // one stays at 0.5.
  expect(AudiosMgr.ins.getMusicVolume()).toBeCloseTo(0.1);
  expect([sound.musicPlaying, AudiosMgr.getSavedMusicVolume()]).toEqual([true, 0.5]);
  clock.advance(100);
  expect([sound.musicPlaying, AudiosMgr.ins.getMusicVolume()]).toEqual([false, 0.5]);

  AudiosMgr.playMusic('hall');
  AudiosMgr.stopMusic(true);
  clock.advance(200);
  // Starts a new music in the middle of a fade. The long advance after it shows that the old fade
  // neither stops boss nor keeps its volume down.
  AudiosMgr.playMusic('boss');
  clock.advance(1000);
  expect([sound.musicPlaying, AudiosMgr.ins.getMusicVolume()]).toEqual([true, 0.5]);
});

test('the sound goes on when the player comes back', () => {
  AudiosMgr.initMgr();
  AudiosMgr.playMusic('hall');
  AudiosMgr.pauseMusic();
  director.events.emit('show');
  expect(sound.musicPlaying).toBe(true);
});

test('effects are found by name: their length, their end, and what is missing', () => {
  const id = AudiosMgr.play('shot')!;
  expect([id > 0, AudiosMgr.ins.getAudioTime('shot'), AudiosMgr.ins.getAudioTime('none')]).toEqual([
    true,
    0.4,
    0,
  ]);
  const stop = vi.spyOn(sound, 'stop');
  AudiosMgr.ins.stopEffect('shot');
  AudiosMgr.ins.stopEffect('shot');
  // The second stopEffect finds nothing to stop, so the id reaches sound just once.
  expect(stop.mock.calls).toEqual([[id]]);
  // An empty name gives undefined and an unknown one 0, and both warn.
  expect([AudiosMgr.play(''), AudiosMgr.play('none')]).toEqual([undefined, 0]);
  expect(warn.mock.calls).toEqual([
    ['no find effect = ', ''],
    ['no find effect = ', 'none'],
  ]);
  AudiosMgr.switchAudioEffect();
  // 0 again, though the clip is loaded, because effects are switched off.
  expect(AudiosMgr.play('shot')).toBe(0);
});
