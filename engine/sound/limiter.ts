/** The way to the loudspeakers: keeps a crowded battle from clipping. */
export function limiter(context: BaseAudioContext): AudioNode {
  // Without `knee: 0` it would hardly hold anything back.
  const input = new DynamicsCompressorNode(context, {
    threshold: -6,
    knee: 0,
    ratio: 20,
    attack: 0.002,
    release: 0.2,
  });
  // It makes up for what it takes away, and would clip by that.
  input.connect(new GainNode(context, { gain: 0.8 })).connect(context.destination);
  return input;
}
