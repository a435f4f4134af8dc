import { director, type SoundClip } from 'engine';
import type { Output } from 'engine/sound/Device';

/** A clip as it was heard; times are seconds since the recording began. */
export interface Take {
  clip: string;
  at: number;
  /** Seconds into the clip. */
  offset: number;
  loop: boolean;
  pitch: number;
  /** Volumes, and how fast each is reached. */
  volumes: [at: number, volume: number, fade: number][];
  end: number;
}

/** Takes the place of the loudspeakers, and notes what would be heard. */
export class Recorder implements Output {
  readonly opened = Promise.resolve();
  readonly resting = false;
  readonly takes: Take[] = [];
  private readonly began = director.clock.now();

  private get now(): number {
    return (director.clock.now() - this.began) / 1000;
  }

  ready(clip: SoundClip): Promise<AudioBuffer> {
    return Promise.resolve(clip as never);
  }

  start(buffer: AudioBuffer, loop: boolean, volume: number, offset: number, pitch: number) {
    const { name, length } = buffer as unknown as SoundClip;
    const at = this.now;
    const end = loop ? Infinity : at + (length - offset) / pitch;
    const take: Take = { clip: name, at, offset, loop, pitch, volumes: [[at, volume, 0]], end };
    this.takes.push(take);
    return {
      setVolume: (value: number, fade = 0.02) => void take.volumes.push([this.now, value, fade]),
      stop: () => void (take.end = Math.min(take.end, this.now)),
    };
  }
}
