/** Delays of the echoes, in seconds; no two share a divisor that one would hear. */
const combs = [0.0297, 0.0371, 0.0411, 0.0437, 0.0253, 0.0283];
const diffusers = [0.005, 0.0017, 0.0126];
const damping = 0.35;

/** The sound of a room around `input`, added to `output`. Of a loop, the end rings on into the beginning. */
export function addRoom(
  input: Float32Array,
  output: Float32Array,
  length: number,
  rate: number,
  options: { loop?: boolean; side?: number; share?: number } = {},
): void {
  const { loop = false, side = 0, share = 1 } = options;
  const wet = new Float32Array(input.length);
  const before = loop ? Math.min(input.length, Math.round(length * rate)) : 0;
  for (const seconds of combs) {
    const line = new Float32Array(Math.round((seconds + side * 0.0007) * rate));
    const kept = 10 ** ((-3 * seconds) / length);
    let at = 0;
    let dull = 0;
    for (let i = -before; i < input.length; i++) {
      const old = line[at];
      dull = old * (1 - damping) + dull * damping;
      line[at] = input[i < 0 ? input.length + i : i] + dull * kept;
      if (++at === line.length) at = 0;
      if (i >= 0) wet[i] += old;
    }
  }
  for (const seconds of diffusers) {
    const line = new Float32Array(Math.round((seconds + side * 0.0003) * rate));
    let at = 0;
    // A loop's end is still on its way when it begins again.
    for (let i = loop ? -Math.min(wet.length, line.length * 8) : 0; i < wet.length; i++) {
      const old = line[at];
      const x = wet[i < 0 ? wet.length + i : i] + old * 0.6;
      line[at] = x;
      if (i >= 0) wet[i] = old - x * 0.6;
      if (++at === line.length) at = 0;
    }
  }
  const gain = share / combs.length;
  for (let i = 0; i < wet.length; i++) output[i] += wet[i] * gain;
}
