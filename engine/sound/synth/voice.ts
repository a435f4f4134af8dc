/*
 * Turns the description of a voice into samples. Pitch, cutoff, bend depth and loudness are looked
 * up once per block, while phases, filter state and the loudness ramp move on with each sample. A
 * sample passes from wave to filter, then drive, then loudness. All changing state lives within
 * one playVoice call, so calls can't disturb each other.
 */
import type { Line, Voice } from './Recipe';

/** Slow values are worked out once per so many samples. */
const block = 32;
const turn = 2 * Math.PI;

/**
 * A line is a plain number or a flat list of time, value, time, value, with times rising. Outside
 * its points the nearest value holds. Between two values above 0 it moves by equal ratios, so 0,
 * 100, 1, 400 gives 200 at 0.5; otherwise it moves straight.
 */
export function valueAt(line: Line, time: number): number {
  if (typeof line === 'number') return line;
  let i = 0;
  while (i < line.length - 2 && line[i + 2] <= time) i += 2;
  const from = line[i + 1];
  if (i === line.length - 2 || time <= line[i]) return from;
  const to = line[i + 3];
  const share = (time - line[i]) / (line[i + 2] - line[i]);
  return from > 0 && to > 0 ? from * (to / from) ** share : from + (to - from) * share;
}

function envelopeAt(voice: Voice, length: number, time: number): number {
  const [attack, decay, hold, release] = voice.envelope;
  // Stops at the note's end, so the release fades from whatever level was reached: with attack 0.1
  // and length 0.05 that is 0.5.
  const held = Math.min(time, length);
  let level: number;
  if (held < attack) level = held / attack;
  else level = hold + (1 - hold) * fade((held - attack) / decay);
  return time > length ? level * fade((time - length) / release) : level;
}

/** From 1 to 0 as things that ring out do. */
const fade = (share: number) => (share >= 1 ? 0 : (Math.exp(-5 * share) - Math.exp(-5)) / (1 - Math.exp(-5)));

/** Seconds from a voice's beginning to its silence. */
export const soundingTime = (voice: Voice, length: number): number => {
  const [attack, decay, hold, release] = voice.envelope;
  // With nothing held, the sound is silent once the decay ends, and no samples are spent on the
  // rest.
  return hold === 0 ? Math.min(length + release, attack + decay) : length + release;
};

/** Rounds off the jump of a wave, which would ring in false tones. */
function corner(phase: number, step: number): number {
  // Runs from -1 to 0 in the step after the wrap, and from 0 to 1 in the step before it;
  // subtracted from a saw, both ends of the jump meet at 0.
  if (phase < step) {
    const t = phase / step;
    return t + t - t * t - 1;
  }
  if (phase > 1 - step) {
    const t = (phase - 1) / step;
    return t * t + t + t + 1;
  }
  return 0;
}

/** Plays one voice at a pitch (Hz) for a length (seconds). The same seed gives the same sound. */
export function playVoice(
  voice: Voice,
  pitch: number,
  length: number,
  rate: number,
  seed: number,
): Float32Array {
  const count = Math.ceil(soundingTime(voice, length) * rate);
  const out = new Float32Array(count);
  const { wave, copies = 1, detune = 0, vibrato, bend, filter, drive = 0 } = voice;
  // The lowest bit is set because a state of 0 would stay 0 through all the shifts below.
  let chance = (Math.imul(seed + 1, 0x9e3779b1) | 1) >>> 0;
  const random = () => {
    chance ^= chance << 13;
    chance ^= chance >>> 17;
    chance ^= chance << 5;
    return (chance >>> 0) / 2 ** 32;
  };
  const phases = new Float64Array(copies);
  const factors = new Float64Array(copies);
  for (let c = 0; c < copies; c++) {
    phases[c] = copies > 1 ? random() : 0;
    factors[c] = 2 ** ((copies > 1 ? (c / (copies - 1) - 0.5) * detune : 0) / 1200);
  }
  const volume = 1 / Math.sqrt(copies);
  let bendPhase = 0;
  let low = 0;
  let band = 0;
  let level = 0;

  for (let from = 0; from < count; from += block) {
    const time = from / rate;
    const to = Math.min(count, from + block);
    const waver = vibrato ? vibrato.depth * Math.min(1, time * 3) * Math.sin(turn * vibrato.speed * time) : 0;
    const step = (pitch * valueAt(voice.pitch ?? 1, time) * 2 ** (waver / 1200)) / rate;
    // Taken at the block's end, so that the ramp from the last level arrives there without a jump.
    const end = envelopeAt(voice, length, to / rate) * valueAt(voice.level ?? 1, to / rate) * volume;
    const rise = (end - level) / (to - from);
    const depth = bend ? valueAt(bend.depth, time) : 0;
    // The tangent runs off to infinity at half the rate, so the cutoff stops short of it.
    const g = filter ? Math.tan(Math.PI * Math.min(0.45, valueAt(filter.cutoff, time) / rate)) : 0;
    const k = filter ? 1 / (filter.resonance ?? 0.7) : 0;
    const a = 1 / (1 + g * (g + k));
    for (let i = from; i < to; i++) {
      let x = 0;
      if (wave === 'noise') x = random() * 2 - 1;
      else {
        if (bend) bendPhase = (bendPhase + step * bend.pitch) % 1;
        for (let c = 0; c < copies; c++) {
          const own = step * factors[c];
          let p = phases[c] + own;
          if (p >= 1) p -= Math.floor(p);
          phases[c] = p;
          if (wave === 'sine') x += Math.sin(turn * p + (bend ? depth * Math.sin(turn * bendPhase) : 0));
          else if (wave === 'saw') x += 2 * p - 1 - corner(p, own);
          else if (wave === 'triangle') x += 4 * Math.abs(p - 0.5) - 1;
          else x += (p < 0.5 ? 1 : -1) + corner(p, own) - corner((p + 0.5) % 1, own);
        }
      }
      if (filter) {
        // A filter that keeps its balance while its cutoff moves.
        const high = (x - low - (g + k) * band) * a;
        const middle = g * high + band;
        const bottom = g * middle + low;
        band = g * high + middle;
        low = g * middle + bottom;
        x = filter.kind === 'low' ? bottom : filter.kind === 'high' ? high : middle * k;
      }
      if (drive) x = Math.tanh(x * drive);
      level += rise;
      out[i] = x * level;
    }
  }
  return out;
}
