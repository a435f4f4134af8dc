import type { Recipe } from './synth/Recipe';

/** A sound or a piece of music: written as a recipe, made audible when first needed. */
export interface SoundClip {
  name: string;
  /** Seconds. */
  length: number;
  recipe: Recipe;
}
