import type { Sprite } from 'engine';

/** The best quality shines with the first light, the next one with all others. */
export function showGlow(lights: readonly Sprite[], quality: number | undefined): void {
  lights.forEach(({ node }, i) => (node.active = quality === (i ? 3 : 4)));
}
