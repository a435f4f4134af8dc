// Mixes recorded battles as the game would, faster than one could listen.
import type { SoundClip } from 'engine';
import { limiter } from 'engine/sound/limiter';
import { render } from 'engine/sound/synth/render';
import { bundle } from 'content/Audio';
import type { Take } from './Recorder';

const rate = 32000;
const buffers = new Map<string, AudioBuffer>();

function bufferOf(name: string): AudioBuffer {
  const known = buffers.get(name);
  if (known) return known;
  const channels = render((bundle.get(name) as SoundClip).recipe, rate) as Float32Array<ArrayBuffer>[];
  const buffer = new AudioBuffer({
    length: channels[0].length,
    numberOfChannels: channels.length,
    sampleRate: rate,
  });
  channels.forEach((channel, i) => buffer.copyToChannel(channel, i));
  buffers.set(name, buffer);
  return buffer;
}

function schedule(context: BaseAudioContext, output: AudioNode, take: Take, volume: number): void {
  const { clip, at, offset, loop, pitch, volumes, end } = take;
  const source = new AudioBufferSourceNode(context, { buffer: bufferOf(clip), loop, playbackRate: pitch });
  const gain = new GainNode(context, { gain: 0 });
  for (const [time, value, fade] of volumes) {
    if (fade) gain.gain.setTargetAtTime(value * volume, time, fade);
    else gain.gain.setValueAtTime(value * volume, time);
  }
  source.connect(gain).connect(output);
  source.start(at, offset);
  // Infinity doesn't survive its way into the page.
  if (end !== null && end !== Infinity) source.stop(end + 0.15);
}

/** What the ear makes of it: little of the lowest notes, more of the high ones. */
function ear(context: BaseAudioContext): AudioNode {
  const input = new BiquadFilterNode(context, { type: 'highshelf', frequency: 1500, gain: 4 });
  input
    .connect(new BiquadFilterNode(context, { type: 'highpass', frequency: 38, Q: -6 }))
    .connect(context.destination);
  return input;
}

/** Decibels: the mean of all that isn't much softer than the rest. */
function loudnessOf(buffer: AudioBuffer): number {
  const block = rate * 0.4;
  const channels = [0, 1].map((i) => buffer.getChannelData(i));
  const powers: number[] = [];
  for (let from = 0; from + block <= buffer.length; from += block / 2) {
    let sum = 0;
    for (const channel of channels) for (let i = from; i < from + block; i++) sum += channel[i] ** 2;
    powers.push(sum / block);
  }
  const mean = (values: number[]) => values.reduce((a, b) => a + b, 0) / (values.length || 1);
  const heard = powers.filter((power) => power > 1e-7);
  return -0.7 + 10 * Math.log10(mean(heard.filter((power) => power > mean(heard) / 10)) || 1e-9);
}

async function mix(
  takes: readonly Take[],
  seconds: number,
  volume: number,
  way: typeof ear,
): Promise<AudioBuffer> {
  const context = new OfflineAudioContext(2, Math.ceil(seconds * rate), rate);
  const output = way(context);
  for (const take of takes) if (take.at < seconds) schedule(context, output, take, volume);
  return context.startRendering();
}

function peakOf(buffer: AudioBuffer): number {
  let peak = 0;
  for (let c = 0; c < 2; c++) for (const x of buffer.getChannelData(c)) peak = Math.max(peak, Math.abs(x));
  return peak;
}

export interface Mix {
  /** Loudest point with both volumes all the way up. */
  peak: number;
  /** Decibels, at the volumes of the recording. */
  music: number;
  effects: number;
}

/** Mixes a battle recorded at half volume. */
async function measure(takes: readonly Take[], seconds: number): Promise<Mix> {
  const isMusic = ({ clip }: Take) => clip.startsWith('bgm_');
  const loudness = async (part: Take[]) => loudnessOf(await mix(part, seconds, 1, ear));
  return {
    peak: peakOf(await mix(takes, seconds, 2, limiter)),
    music: await loudness(takes.filter(isMusic)),
    effects: await loudness(takes.filter((take) => !isMusic(take))),
  };
}

/** Decibels of a song at the same volume. */
async function measureSong(clip: string): Promise<number> {
  const take: Take = { clip, at: 0, offset: 0, loop: false, pitch: 1, volumes: [[0, 0.5, 0]], end: Infinity };
  return loudnessOf(await mix([take], bufferOf(clip).duration, 1, ear));
}

Object.assign(window, { measure, measureSong });
