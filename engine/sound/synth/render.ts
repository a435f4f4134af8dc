import { lengthOf, type Effect, type Part, type Recipe, type Song } from './Recipe';
import { addRoom } from './room';
import { playVoice } from './voice';

/** Renders a recipe: one channel for an effect, two for a song. */
export function render(recipe: Recipe, rate: number): Float32Array[] {
  const channels = recipe.kind === 'song' ? renderSong(recipe, rate) : [renderEffect(recipe, rate)];
  level(channels, recipe.peak ?? 0.8);
  return channels;
}

function renderEffect(effect: Effect, rate: number): Float32Array {
  const out = new Float32Array(Math.round((effect.length + (effect.tail ?? 0)) * rate));
  effect.voices.forEach((voice, i) => {
    const start = Math.round((voice.at ?? 0) * rate);
    // A voice's pitch stands in its own line.
    const sound = playVoice(voice, 1, voice.length ?? effect.length, rate, i);
    const count = Math.min(sound.length, out.length - start);
    for (let s = 0; s < count; s++) out[start + s] += sound[s];
  });
  if (effect.room) addRoom(out.slice(), out, effect.room.length, rate, { share: effect.room.share });
  const fade = Math.min(out.length, Math.round(0.01 * rate));
  for (let i = 0; i < fade; i++) out[out.length - 1 - i] *= i / fade;
  return out;
}

/** Numbers near 0 take the processor many times as long as others, or as 0 itself. */
const isSilent = (x: number) => x < 1e-6 && x > -1e-6;

function renderSong(song: Song, rate: number): Float32Array[] {
  const length = Math.round(lengthOf(song) * rate);
  const sides = [0, 1].map(() => new Float32Array(length));
  const room = new Float32Array(length);
  const ducks = duckLine(song, length, rate);
  for (const part of song.parts) {
    const tracks = (part.wide ? [0, 1] : [0]).map((side) => playPart(part, song, length, rate, side));
    if (part.echo) for (const track of tracks) repeat(track, Math.round((45 / song.tempo) * rate), part.echo);
    mix(part, tracks[0], tracks.at(-1)!, ducks, sides, room);
  }
  sides.forEach((out, side) => addRoom(room, out, song.room, rate, { loop: true, side }));
  return sides;
}

/** Adds a part to both sides, and its share to the room. */
function mix(
  { level, pan = 0, duck = 0, room: share = 0 }: Part,
  left: Float32Array,
  right: Float32Array,
  ducks: Float32Array,
  [leftOut, rightOut]: Float32Array[],
  room: Float32Array,
): void {
  const volume = (side: number) => level * Math.cos(((1 + side) * Math.PI) / 4) * Math.SQRT2;
  const [leftVolume, rightVolume] = [volume(pan), volume(-pan)];
  for (let i = 0; i < room.length; i++) {
    if (left[i] === 0 && right[i] === 0) continue;
    const held = 1 - duck * ducks[i];
    const x = left[i] * leftVolume * held;
    const y = right[i] * rightVolume * held;
    leftOut[i] += x;
    rightOut[i] += y;
    room[i] += ((x + y) / 2) * share;
  }
}

/** The notes of a part. Equal notes are rendered once; what rings beyond the end rings on at the start. */
function playPart(part: Part, song: Song, length: number, rate: number, side: number): Float32Array {
  const track = new Float32Array(length);
  const known = new Map<string, Float32Array>();
  const beat = 60 / song.tempo;
  for (const [at, pitch, beats, volume = 1] of part.notes) {
    const key = `${pitch} ${beats}`;
    let sound = known.get(key);
    if (!sound)
      known.set(key, (sound = playNote(part, 440 * 2 ** ((pitch - 69) / 12), beats * beat, rate, side)));
    addRound(sound, track, Math.round(at * beat * rate) % length, volume);
  }
  return track;
}

/** Adds a sound to a track from a place on; what goes beyond the end comes in at the start. */
function addRound(sound: Float32Array, track: Float32Array, start: number, volume: number): void {
  let to = start;
  for (let i = 0; i < sound.length; i++) {
    track[to] += sound[i] * volume;
    if (++to === track.length) to = 0;
  }
}

function playNote(part: Part, hertz: number, length: number, rate: number, side: number): Float32Array {
  const sounds = part.voices.map((voice, i) => playVoice(voice, hertz, length, rate, i * 2 + side));
  const starts = part.voices.map((voice) => Math.round((voice.at ?? 0) * rate));
  const whole = new Float32Array(Math.max(...sounds.map((sound, i) => starts[i] + sound.length)));
  sounds.forEach((sound, i) => {
    for (let s = 0; s < sound.length; s++) whole[starts[i] + s] += sound[s];
  });
  return whole;
}

/** Brings a looping track back after a delay, and again, ever softer; the second round catches what the first's end left. */
function repeat(track: Float32Array, delay: number, share: number): void {
  const dry = track.slice();
  for (let round = 0; round < 2; round++) {
    let from = track.length - (delay % track.length);
    for (let i = 0; i < track.length; i++) {
      if (from === track.length) from = 0;
      const x = dry[i] + track[from++] * share;
      track[i] = isSilent(x) ? 0 : x;
    }
  }
}

/** 1 at each kick, and back to 0 before the next beat. */
function duckLine(song: Song, length: number, rate: number): Float32Array {
  const line = new Float32Array(length);
  const beat = (60 / song.tempo) * rate;
  for (const [at] of song.parts.find((part) => part.name === 'kick')?.notes ?? []) {
    const start = Math.round(at * beat);
    const attack = rate * 0.004;
    for (let i = 0; i < beat * 0.8; i++) {
      const value = i < attack ? i / attack : (1 - (i - attack) / (beat * 0.8 - attack)) ** 2;
      const to = (start + i) % length;
      if (value > line[to]) line[to] = value;
    }
  }
  return line;
}

/** Rounds off what sticks out, then brings the loudest point to `peak`. */
function level(channels: Float32Array[], peak: number): void {
  const limit = loud(channels) * 4.5;
  if (limit === 0) return;
  let most = 0;
  for (const channel of channels) {
    for (let i = 0; i < channel.length; i++) {
      const x = Math.max(-3, Math.min(3, channel[i] / limit));
      // Close to the hyperbolic tangent, in a tenth of its time.
      channel[i] = (x * (27 + x * x)) / (27 + 9 * x * x);
      if (channel[i] > most) most = channel[i];
      else if (-channel[i] > most) most = -channel[i];
    }
  }
  for (const channel of channels) for (let i = 0; i < channel.length; i++) channel[i] *= peak / most;
}

/** The mean loudness of all but silence. */
function loud(channels: Float32Array[]): number {
  let sum = 0;
  let count = 0;
  for (const channel of channels) {
    for (const x of channel) {
      if (Math.abs(x) < 1e-4) continue;
      sum += x * x;
      count++;
    }
  }
  return count ? Math.sqrt(sum / count) : 0;
}
