import { clamp } from '../math/Vec';
import { director } from '../time/Director';
import { Device } from './Device';
import { Playback } from './Playback';
import type { SoundClip } from './SoundClip';
import type { Effect as EffectRecipe } from './synth/Recipe';

export interface PlayOptions {
  loop?: boolean;
  /** 0 to 1, on top of `effectsVolume`. */
  volume?: number;
}

interface Effect {
  playback: Playback;
  volume: number;
}

/** The same effect again within this time, in milliseconds, is one sound to the ear, only louder. */
const together = 70;
/** After so many milliseconds without it, an effect's turns of pitch begin anew. */
const pause = 900;
/** The music's share behind an effect that leads. */
const behind = 0.25;
/** Lengths are known for this many effects back. */
const remembered = 1000;

/** One music track and any number of effects. Without an audio device everything runs on in silence. */
class Sound {
  private device: Device | null | undefined;
  private music: Playback | null = null;
  private readonly effects = new Map<number, Effect>();
  private readonly lengths = new Map<number, number>();
  private readonly lastStart = new Map<SoundClip, number>();
  private readonly turns = new Map<SoundClip, number>();
  private musicShare = 1;
  private musicReturn = 0;
  private lastId = 0;
  private _musicVolume = 1;
  private _effectsVolume = 1;

  /** 0 to 1. */
  get musicVolume(): number {
    return this._musicVolume;
  }
  set musicVolume(value: number) {
    this._musicVolume = clamp(value || 0, 0, 1);
    this.music?.setVolume(this._musicVolume * this.musicShare);
  }

  /** 0 to 1. */
  get effectsVolume(): number {
    return this._effectsVolume;
  }
  set effectsVolume(value: number) {
    this._effectsVolume = clamp(value || 0, 0, 1);
    for (const { playback, volume } of this.effects.values())
      playback.setVolume(volume * this._effectsVolume);
  }

  /** Plays as the music, in place of what plays. */
  playMusic(clip: SoundClip, loop = true): void {
    this.stopMusic();
    this.music = new Playback(clip, loop, this._musicVolume * this.musicShare, this.find());
  }
  stopMusic(): void {
    this.music?.stop();
    this.music = null;
  }
  pauseMusic(): void {
    this.music?.pause();
  }
  resumeMusic(): void {
    this.music?.resume();
  }
  get musicPlaying(): boolean {
    return this.music?.playing ?? false;
  }

  /** Plays an effect; its id is above 0. */
  play(clip: SoundClip, { loop = false, volume = 1 }: PlayOptions = {}): number {
    const id = ++this.lastId;
    this.lengths.set(id, clip.length);
    this.lengths.delete(id - remembered);
    const now = director.clock.now();
    const gap = now - (this.lastStart.get(clip) ?? -Infinity);
    if (!loop && gap >= 0 && gap < together) return id;
    this.lastStart.set(clip, now);
    const { turns, leads } = clip.recipe as Partial<EffectRecipe>;
    const turn = gap < pause ? (this.turns.get(clip) ?? 0) + 1 : 0;
    this.turns.set(clip, turn);
    if (leads) this.stepBack(clip.length * 1000);
    for (const [old, { playback }] of this.effects) if (playback.over) this.effects.delete(old);
    this.effects.set(id, {
      playback: new Playback(
        clip,
        loop,
        volume * this._effectsVolume,
        this.find(),
        turns?.[turn % turns.length],
      ),
      volume,
    });
    return id;
  }
  stop(id: number): void {
    this.effects.get(id)?.playback.stop();
    this.effects.delete(id);
  }
  pause(id: number): void {
    this.effects.get(id)?.playback.pause();
  }
  resume(id: number): void {
    this.effects.get(id)?.playback.resume();
  }
  /** Seconds, also when the effect is over; 0 for an unknown id. */
  length(id: number): number {
    return this.lengths.get(id) ?? 0;
  }

  /** Pauses effects and music. */
  pauseAll(): void {
    this.pauseMusic();
    for (const { playback } of this.effects.values()) playback.pause();
  }
  resumeAll(): void {
    this.resumeMusic();
    for (const { playback } of this.effects.values()) playback.resume();
  }
  /** Stops every effect. */
  stopAll(): void {
    for (const id of [...this.effects.keys()]) this.stop(id);
  }

  /** Makes a clip ready ahead of its first use. */
  prepare(clip: SoundClip): void {
    void this.find()?.ready(clip);
  }

  private stepBack(ms: number): void {
    director.clock.cancel(this.musicReturn);
    const share = (value: number) => {
      this.musicShare = value;
      this.music?.setVolume(this._musicVolume * value, 0.15);
    };
    share(behind);
    this.musicReturn = director.clock.after(ms, () => share(1));
  }

  private find(): Device | null {
    if (this.device === undefined) this.device = Device.find();
    return this.device;
  }
}

export const sound = new Sound();
