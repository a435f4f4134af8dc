import { expect, test } from 'vitest';
import type { SoundClip } from 'engine';
import { render } from 'engine/sound/synth/render';
import { bundle } from './index';

const clips = bundle.list!('').map((name) => bundle.get(name) as SoundClip);

test('every sound can be heard, stays within bounds and ends in silence', { timeout: 60_000 }, () => {
  expect(clips).toHaveLength(78);
  for (const { name, length, recipe } of clips) {
    const rate = recipe.kind === 'song' ? 1000 : 8000;
    const channels = render(recipe, rate);
    for (const channel of channels) {
      const loudest = channel.reduce((most, x) => Math.max(most, Math.abs(x)), 0);
      expect(channel.length, name).toBe(Math.round(length * rate));
      expect(loudest, name).toBeGreaterThan(0.08);
      expect(loudest, name).toBeLessThan(1);
      if (recipe.kind === 'effect') expect(Math.abs(channel.at(-1)!), name).toBeLessThan(0.01);
    }
  }
});
