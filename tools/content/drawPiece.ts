/*
 * Renders a drawing's SVG, cuts it to what shows, adds a copied rim and stores the image with its
 * box in the cache. File names are a hash that covers the SVG text, so a changed drawing gets new
 * files and an unchanged one isn't rendered again.
 */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { Drawing } from 'content/art/Drawing';
import { edge, type Piece } from './bake';
import { writeWhole } from './writeWhole';

const cache = '.cache/content';
/** Raise it when the way of baking changes. */
const recipe = 1;

/** Bakes a drawing, or finds it in the cache; `whole` keeps its clear edges and adds none. */
export async function drawPiece(
  drawing: Drawing,
  whole: boolean,
): Promise<Omit<Piece, 'name' | 'sheet' | 'alone' | 'quality'>> {
  const { width, height, insets, additive, density = 1 } = drawing;
  const sw = Math.round(width * density);
  const sh = Math.round(height * density);
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ` +
    `width="${sw}" height="${sh}" viewBox="0 0 ${width} ${height}">${drawing.svg()}</svg>`;
  // Pictures with insets aren't cut either, but unlike `whole` ones they get the rim.
  const keep = whole || insets !== undefined;
  const key = createHash('sha1').update(`${recipe} ${keep} ${svg}`).digest('hex');
  const file = join(cache, `${key}.png`);
  const boxFile = join(cache, `${key}.json`);
  // The box is written after the image, so where it exists the image was finished too.
  if (!existsSync(boxFile)) {
    // Without the system's fonts the result doesn't depend on what a machine has installed.
    const image = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
    const box = keep ? { ox: 0, oy: 0, w: sw, h: sh } : clearEdges(image.pixels, sw, sh);
    const cut = { left: box.ox, top: box.oy, width: box.w, height: box.h };
    // The rim isn't part of the box: a piece of 22 by 22 lies in an image of 24 by 24.
    const rim = whole ? 0 : edge;
    const piece = sharp(image.asPng())
      .extract(cut)
      .extend({ top: rim, bottom: rim, left: rim, right: rim, extendWith: 'copy' });
    mkdirSync(cache, { recursive: true });
    writeWhole(file, await piece.png({ compressionLevel: 3 }).toBuffer());
    writeWhole(boxFile, JSON.stringify(box));
  }
  const box = JSON.parse(readFileSync(boxFile, 'utf8')) as Pick<Piece, 'ox' | 'oy' | 'w' | 'h'>;
  return { ...box, file, sw, sh, density, insets, additive };
}

/** The box of what shows, with one clear pixel around it where the picture has one. */
function clearEdges(pixels: Buffer, width: number, height: number): Pick<Piece, 'ox' | 'oy' | 'w' | 'h'> {
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      // An alpha below 3 of 255 counts as clear.
      if (pixels[(y * width + x) * 4 + 3] < 3) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      // Rows come from top to bottom, so the latest is the lowest.
      bottom = y;
    }
  }
  // `right` is still -1 when no pixel showed.
  if (right < 0) throw new Error('the picture is empty');
  const ox = Math.max(0, left - 1);
  const oy = Math.max(0, top - 1);
  // `right + 2` is the end after one clear pixel: in a width of 80, pixels 30 to 49 give 51 - 29 =
  // 22. At the frame's edge there is no such pixel, and the box stops there.
  return { ox, oy, w: Math.min(width, right + 2) - ox, h: Math.min(height, bottom + 2) - oy };
}
