import type { Recipe } from './Recipe';
import { render } from './render';

/** Renders recipes apart from the game's own thread, one after the other. */
addEventListener('message', ({ data }: MessageEvent<{ id: number; recipe: Recipe; rate: number }>) => {
  const channels = render(data.recipe, data.rate);
  postMessage({ id: data.id, channels }, { transfer: channels.map((channel) => channel.buffer) });
});
