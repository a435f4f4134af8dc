/*
 * Imports all picture modules side by side and puts the bundle before the name of each drawing.
 */
import type { Sheet } from 'content/art/Drawing';
import { pictureModules } from '../content/sources';

/** The full names of all pictures that are drawn, "<Bundle>/<path>". */
export async function drawnPictures(): Promise<string[]> {
  const modules = pictureModules().map(async (file) => {
    const { sheets } = (await import(`../../${file}`)) as { sheets: Sheet[] };
    // The second part of the path, with either slash: `content/A/b.ts` gives `A`.
    const bundle = file.split(/[/\\]/)[1]!;
    return sheets.flatMap(({ drawings }) => drawings).map(({ name }) => `${bundle}/${name}`);
  });
  return (await Promise.all(modules)).flat();
}
