import { limiter } from './limiter';
import { Renderer } from './Renderer';
import type { SoundClip } from './SoundClip';

/** Nothing in these sounds is higher than half of it, and music takes less time and memory than at the usual rate. */
const rate = 32000;
/** So many pieces of music are kept: they are large. */
const songsKept = 3;

/** A clip that is being heard. */
export interface Heard {
  /** `fade` is how fast it gets there, in seconds. */
  setVolume(volume: number, fade?: number): void;
  stop(): void;
}

/** Where clips are heard. */
export type Output = Pick<Device, 'opened' | 'resting' | 'ready' | 'start'>;

/** The page's audio device. It opens at the player's first touch, as browsers demand, and rests while the page is hidden. */
export class Device {
  /** Null where there is no audio device. */
  static find(): Device | null {
    return typeof AudioContext === 'undefined' ? null : new Device();
  }

  /** Resolves at the first touch. */
  readonly opened: Promise<void>;
  private context!: AudioContext;
  private output!: AudioNode;
  private readonly buffers = new Map<SoundClip, Promise<AudioBuffer>>();
  /** A click need not wait until a piece of music is made. */
  private readonly effects = new Renderer();
  private readonly songs = new Renderer();

  private constructor() {
    this.opened = new Promise((done) => {
      const wake = () => {
        if (!this.context) this.open();
        if (!document.hidden) this.resume();
        done();
      };
      for (const event of ['pointerdown', 'pointerup', 'keydown']) addEventListener(event, wake, true);
    });
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) void this.context?.suspend();
      else this.resume();
    });
  }

  /** Refused during a call; the next touch asks again. */
  private resume(): void {
    this.context?.resume().catch(() => {});
  }

  private open(): void {
    this.context = new AudioContext({ sampleRate: rate });
    this.output = limiter(this.context);
  }

  /** Also during a call on the phone: what starts then would all be heard at once when it is over. */
  get resting(): boolean {
    return document.hidden || this.context.state === 'interrupted';
  }

  /** Makes a clip ready to be heard. */
  ready(clip: SoundClip): Promise<AudioBuffer> {
    const buffer = this.buffers.get(clip) ?? this.render(clip);
    // The last one used is the last one to go.
    this.buffers.delete(clip);
    this.buffers.set(clip, buffer);
    this.dropSongs();
    return buffer;
  }

  /** Once it is open. */
  start(buffer: AudioBuffer, loop: boolean, volume: number, offset: number, pitch: number): Heard {
    const { context } = this;
    const source = new AudioBufferSourceNode(context, { buffer, loop, playbackRate: pitch });
    const gain = new GainNode(context, { gain: volume });
    source.connect(gain).connect(this.output);
    source.onended = () => gain.disconnect();
    source.start(0, offset);
    return {
      setVolume: (value, fade = 0.02) => gain.gain.setTargetAtTime(value, context.currentTime, fade),
      stop: () => {
        // A sudden end would click.
        gain.gain.setTargetAtTime(0, context.currentTime, 0.008);
        source.stop(context.currentTime + 0.05);
      },
    };
  }

  private async render(clip: SoundClip): Promise<AudioBuffer> {
    const renderer = clip.recipe.kind === 'song' ? this.songs : this.effects;
    const channels = await renderer.render(clip.recipe, rate);
    const buffer = new AudioBuffer({
      length: channels[0].length,
      numberOfChannels: channels.length,
      sampleRate: rate,
    });
    channels.forEach((channel, i) => buffer.copyToChannel(channel, i));
    return buffer;
  }

  private dropSongs(): void {
    const songs = [...this.buffers.keys()].filter((clip) => clip.recipe.kind === 'song');
    for (const clip of songs.slice(0, -songsKept)) this.buffers.delete(clip);
  }
}
