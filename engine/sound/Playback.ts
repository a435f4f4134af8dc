import { director } from '../time/Director';
import type { Heard, Output } from './Device';
import type { SoundClip } from './SoundClip';

/** An effect that comes later than this, in seconds, is left out: it would belong to nothing on the screen. */
const latest = 0.2;

/** A clip that plays, by the wall clock: audible or not, it takes its time. */
export class Playback {
  private heard: Heard | null = null;
  private running = false;
  /** Wall-clock time at which it stood, or would have stood, at its beginning. */
  private began = 0;
  private position = 0;

  constructor(
    readonly clip: SoundClip,
    private readonly loop: boolean,
    private volume: number,
    private readonly device: Output | null,
    private readonly pitch = 1,
  ) {
    this.resume();
  }

  /** Neither paused nor over. */
  get playing(): boolean {
    return this.running && !this.over;
  }

  get over(): boolean {
    return this.left <= 0;
  }

  /** Seconds until it is over. */
  get left(): number {
    return this.loop ? Infinity : this.clip.length / this.pitch - this.time;
  }

  private get time(): number {
    return this.running ? (director.clock.now() - this.began) / 1000 : this.position;
  }

  setVolume(volume: number, fade?: number): void {
    this.volume = volume;
    this.heard?.setVolume(volume, fade);
  }

  pause(): void {
    if (!this.running) return;
    this.position = this.time;
    this.running = false;
    this.silence();
  }

  resume(): void {
    if (this.running || this.over) return;
    this.running = true;
    this.began = director.clock.now() - this.position * 1000;
    if (this.device) void this.sound(this.device, this.began);
  }

  stop(): void {
    this.pause();
    this.position = Infinity;
  }

  private async sound(device: Output, turn: number): Promise<void> {
    const [buffer] = await Promise.all([device.ready(this.clip), device.opened]);
    if (!this.running || this.began !== turn || this.heard) return;
    const late = this.time - this.position;
    if (this.loop) this.began += late * 1000;
    else if (late > latest || device.resting) return;
    const offset = (this.position * this.pitch) % this.clip.length;
    this.heard = device.start(buffer, this.loop, this.volume, offset, this.pitch);
  }

  private silence(): void {
    this.heard?.stop();
    this.heard = null;
  }
}
