/*
 * Serves sound clips by name, building each from its recipe on first request and handing back the
 * same object from a map afterwards.
 */
import type { BundleSource, SoundClip } from 'engine';
import { lengthOf } from 'engine/sound/synth/Recipe';
import { effects } from './effects';
import { songs } from './music/songs';

const made = new Map<string, SoundClip>();

function find(name: string): SoundClip | undefined {
  // Effects win a shared name; a song is composed only here.
  const recipe = effects[name] ?? songs[name]?.();
  return recipe && { name, length: lengthOf(recipe), recipe };
}

export const bundle: BundleSource = {
  get(path) {
    const clip = made.get(path) ?? find(path);
    if (clip) made.set(path, clip);
    return clip;
  },
  list: (folder) =>
    [...Object.keys(songs), ...Object.keys(effects)].filter((name) => name.startsWith(folder)),
};
