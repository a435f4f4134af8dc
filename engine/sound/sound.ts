import { clamp } from '../math/Vec';
import { director } from '../time/Director';
import { Device, type Output } from './Device';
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

/** What a clip did last: the id of its sound, when that was last asked for, and its turn of pitch. */
interface Latest {
  id: number;
  at: number;
  turn: number;
}

/** The same effect again within so many seconds is one sound to the ear, only louder. */
const together = 0.07;
/** After so many seconds without it, an effect's turns of pitch begin anew. */
const pause = 0.9;
/** Effects that can be told apart beside the music. */
const most = 11;
/** The music's share behind an effect that leads. */
const behind = 0.25;
/** Lengths are known for this many effects back. */
const remembered = 1000;

/** One music track and any number of effects. Without an audio device everything runs on in silence. */
class Sound {
  /** Where it is heard; looked for at the first sound. */
  device: Output | null | undefined;

  private music: Playback | null = null;
  private readonly effects = new Map<number, Effect>();
  private readonly lengths = new Map<number, number>();
  private readonly latest = new Map<SoundClip, Latest>();
  private musicShare = 1;
  private musicReturn = { timer: 0, at: 0 };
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

  /** Plays an effect; its id is above 0. What comes too soon after its like joins it, under the same id. */
  play(clip: SoundClip, { loop = false, volume = 1 }: PlayOptions = {}): number {
    const now = director.clock.now() / 1000;
    const { apart = together, lasts, turns, leads } = clip.recipe as Partial<EffectRecipe>;
    const before = this.latest.get(clip);
    const gap = before ? now - before.at : Infinity;
    if (before && !loop && gap >= 0 && gap < apart) {
      if (lasts) before.at = now;
      return before.id;
    }
    const id = ++this.lastId;
    const turn = before && gap < pause ? before.turn + 1 : 0;
    this.latest.set(clip, { id, at: now, turn });
    this.lengths.set(id, clip.length);
    this.lengths.delete(id - remembered);
    if (leads && this._effectsVolume > 0) this.stepBack(clip.length);
    this.makeRoom();
    const pitch = turns?.[turn % turns.length];
    const playback = new Playback(clip, loop, volume * this._effectsVolume, this.find(), pitch);
    this.effects.set(id, { playback, volume });
    return id;
  }
  stop(id: number): void {
    const playback = this.end(id);
    if (playback) this.latest.delete(playback.clip);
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
    for (const id of [...this.effects.keys()]) this.end(id);
    this.latest.clear();
  }

  /** Makes a clip ready ahead of its first use. */
  prepare(clip: SoundClip): void {
    void this.find()?.ready(clip);
  }

  /** Ends what would be over first, when there is too much to hear. */
  private makeRoom(): void {
    for (const [id, { playback }] of this.effects) if (playback.over) this.effects.delete(id);
    if (this.effects.size < most) return;
    const [[id]] = [...this.effects].sort(([, a], [, b]) => a.playback.left - b.playback.left);
    this.end(id);
  }

  private end(id: number): Playback | undefined {
    const playback = this.effects.get(id)?.playback;
    playback?.stop();
    this.effects.delete(id);
    return playback;
  }

  private stepBack(seconds: number): void {
    const { clock } = director;
    const at = clock.now() + seconds * 1000;
    // Another one leads for longer.
    if (this.musicShare < 1 && at < this.musicReturn.at) return;
    clock.cancel(this.musicReturn.timer);
    this.shareMusic(behind);
    this.musicReturn = { timer: clock.after(seconds * 1000, () => this.shareMusic(1)), at };
  }

  private shareMusic(share: number): void {
    this.musicShare = share;
    this.music?.setVolume(this._musicVolume * share, 0.15);
  }

  private find(): Output | null {
    if (this.device === undefined) this.device = Device.find();
    return this.device;
  }
}

export const sound = new Sound();
