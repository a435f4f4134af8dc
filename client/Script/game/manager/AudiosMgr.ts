import { director, sound, type SoundClip } from 'engine';
import { abBundleNameEnum } from 'client/Script/game/type/Enum';
import { LocalManager } from 'client/Tool/LocalManager';
import { ResMgr } from './ResMgr';

const musicVolumeKey = 'Music_Volume';
const effectsVolumeKey = 'Effect_Volume';
const musicKey = 'MusicBg';
const effectsKey = 'MusicEffect';

function savedVolume(key: string): number {
  const volume = LocalManager.readFloat(key, 0.5);
  return Number.isNaN(volume) ? 0.5 : volume;
}

/** Plays the music and the sound effects by name, as loud as the player wants them. */
export class AudiosMgr {
  private static instance: AudiosMgr | null = null;
  static get ins(): AudiosMgr {
    return (this.instance ??= new AudiosMgr());
  }

  /** The player's two switches; read from the device at their first use. */
  static canPlayMusic: boolean | null = null;
  static canPlayEffects: boolean | null = null;

  audio_clip_map = new Map<string, SoundClip | null>();
  /** The latest playback of each effect. */
  effectAudioId = new Map<string, number>();
  lastMusicPath = '';

  /** The timer of a music that fades away. */
  private fade: number | null = null;

  /** Sets the stored volumes, and lets the sound go on whenever the player comes back to the game. */
  static initMgr(): void {
    this.ins._setMusicVolume(this.getSavedMusicVolume());
    this.ins._setEffectsVolume(this.getSavedEffectsVolume());
    director.events.on('show', this.resumeAllAudio, this);
  }

  // --- effects ---

  /** Plays an effect; its id, or 0. */
  static play(name: string | null | undefined, loop = false): number | undefined {
    return this.ins.playEffect(name, loop);
  }

  playEffect(name: string | null | undefined, loop = false): number | undefined {
    if (!name) {
      console.warn('no find effect = ', name);
      return undefined;
    }
    return this.isPlayEffects() ? this.playEffectClip(name, loop) : 0;
  }

  /** `volume` is a share of the effects' volume. */
  playEffectClip(name: string, loop = false, volume = 1): number {
    const clip = this.findClip(name);
    if (!clip) {
      console.warn('no find effect = ', name);
      return 0;
    }
    const id = sound.play(clip, { loop, volume });
    this.effectAudioId.set(name, id);
    return id;
  }

  stopEffect(name: string): void {
    const id = this.effectAudioId.get(name);
    if (id === undefined) return;
    this.effectAudioId.delete(name);
    sound.stop(id);
  }

  pauseEffect(name: string): void {
    sound.pause(this.effectAudioId.get(name) ?? 0);
  }

  resumeEffect(name: string): void {
    sound.resume(this.effectAudioId.get(name) ?? 0);
  }

  /** Seconds that the latest playback of an effect takes as a whole. */
  getAudioTime(name: string): number {
    return sound.length(this.effectAudioId.get(name) ?? 0);
  }

  // --- music ---

  /** Plays a music in a loop; the one that plays already goes on. Without a name, the last one. */
  static playMusic(name?: string | null, volume?: number): void {
    const { ins } = this;
    ins.endFade();
    const isPlaying = name === ins.lastMusicPath && sound.musicPlaying;
    ins.lastMusicPath = name || ins.lastMusicPath;
    if (!ins.isPlayMusic()) sound.stopMusic();
    else if (!ins.lastMusicPath) console.warn('There is no music to play');
    else if (!isPlaying) ins.playMusicClip(ins.lastMusicPath, true, volume ?? ins.getMusicVolume());
  }

  /** A clip that isn't loaded ends the music: it is tried again when it is next asked for. */
  playMusicClip(name: string, loop = false, volume = 1): void {
    const clip = this.findClip(name);
    if (!clip) return sound.stopMusic();
    this._setMusicVolume(volume);
    this.doPlayMusic(clip, loop);
  }

  doPlayMusic(clip: SoundClip | null, loop: boolean): void {
    if (clip && this.isPlayMusic()) sound.playMusic(clip, loop);
  }

  /** Ends the music, at once or fading by a tenth every `period` milliseconds. */
  static stopMusic(fades = false, period = 100): void {
    this.ins.endFade();
    if (fades) this.ins.fadeMusic(period);
    else sound.stopMusic();
  }

  private fadeMusic(period: number): void {
    this.fade = director.clock.every(period, () => {
      if (sound.musicVolume > 0.1 + 1e-9) sound.musicVolume -= 0.1;
      else {
        sound.stopMusic();
        this.endFade();
      }
    });
  }

  /** What has faded was the track, not the player's setting. */
  private endFade(): void {
    if (this.fade === null) return;
    director.clock.cancel(this.fade);
    this.fade = null;
    sound.musicVolume = AudiosMgr.getSavedMusicVolume();
  }

  static pauseMusic(): void {
    sound.pauseMusic();
  }

  static resumeMusic(): void {
    sound.resumeMusic();
  }

  // --- everything ---

  static pauseAllEffects(): void {
    sound.pauseAll();
  }

  static resumeAllAudio(): void {
    sound.resumeAll();
  }

  static stopAllAudioEffects(): void {
    sound.stopAll();
  }

  static cleanClipMap(): void {
    this.ins.audio_clip_map.clear();
  }

  private findClip(name: string): SoundClip | null {
    const known = this.audio_clip_map.get(name);
    if (known) return known;
    const clip = ResMgr.ins.getAsset(abBundleNameEnum.Audio, name, 'sound');
    this.audio_clip_map.set(name, clip);
    return clip;
  }

  // --- volumes, from 0 to 1 ---

  static setMusicVolume(volume: number): void {
    this.ins._setMusicVolume(volume);
  }

  static setEffectsVolume(volume: number): void {
    this.ins._setEffectsVolume(volume);
  }

  static getSavedMusicVolume(): number {
    return savedVolume(musicVolumeKey);
  }

  static getSavedEffectsVolume(): number {
    return savedVolume(effectsVolumeKey);
  }

  _setMusicVolume(volume: number): void {
    LocalManager.write(musicVolumeKey, volume);
    sound.musicVolume = volume;
  }

  _setEffectsVolume(volume: number): void {
    LocalManager.write(effectsVolumeKey, volume);
    sound.effectsVolume = volume;
  }

  /** The volume of this moment. */
  getMusicVolume(): number {
    return sound.musicVolume;
  }

  getEffectsVolume(): number {
    return sound.effectsVolume;
  }

  // --- switches ---

  isPlayMusic(): boolean {
    return (AudiosMgr.canPlayMusic ??= LocalManager.readBool(musicKey, true));
  }

  isPlayEffects(): boolean {
    return (AudiosMgr.canPlayEffects ??= LocalManager.readBool(effectsKey, true));
  }

  /** Turned on again, the last music starts over. */
  setPlayMusic(on: boolean): void {
    if (on === this.isPlayMusic()) return;
    LocalManager.write(musicKey, on ? 1 : 0);
    AudiosMgr.canPlayMusic = on;
    AudiosMgr.playMusic();
  }

  setPlayEffects(on: boolean): void {
    if (on === this.isPlayEffects()) return;
    LocalManager.write(effectsKey, on ? 1 : 0);
    AudiosMgr.canPlayEffects = on;
  }

  static switchAudioMusic(): void {
    this.ins.setPlayMusic(!this.ins.isPlayMusic());
  }

  static switchAudioEffect(): void {
    this.ins.setPlayEffects(!this.ins.isPlayEffects());
  }

  static switchAllAudio(): void {
    this.switchAudioMusic();
    this.switchAudioEffect();
  }
}
