/*
 * Follows small drawings through real baking and packing and reads the colours back from the
 * written page. It also checks that islands and clouds keep clear of their frames, and that a
 * module's fingerprint follows its imports. Pages and sample modules go to new temporary folders,
 * while baked pieces go through the usual cache.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import type { Drawing } from 'content/art/Drawing';
import { isles, sky } from 'content/art/ui/scenes';
import { drawPiece } from './drawPiece';
import { packPages } from './pack';
import { fingerprint } from './sources';

const folder = () => mkdtempSync(join(tmpdir(), 'content-'));

const square = (x: number, y: number, size: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${size}" height="${size}" fill="${color}"/>`;

test('pictures lie on their page where the index says, cut to what shows', async () => {
  const bake = async (drawing: Drawing) => ({
    ...(await drawPiece(drawing, false)),
    ...{ name: drawing.name, sheet: 'test', alone: false },
  });
  // The dot has clear space around it and is cut; the tile fills its frame, so its copied edge can
  // be seen.
  const pieces = [
    await bake({ name: 'dot', width: 40, height: 20, density: 2, svg: () => square(15, 5, 10, '#f00') }),
    await bake({ name: 'tile', width: 8, height: 8, svg: () => square(0, 0, 8, '#00f') }),
  ];
  const out = folder();
  const [page, ...more] = await packPages(pieces, out);
  expect(more).toEqual([]);
  const { data, info } = await sharp(join(out, page.file)).raw().toBuffer({ resolveWithObject: true });
  const colorAt = (x: number, y: number) => {
    // Four bytes a pixel, with alpha last.
    const [red, green, blue, alpha] = data.subarray((y * info.width + x) * 4);
    return alpha < 128 ? 'clear' : red > 128 ? 'red' : blue > 128 ? 'blue' : `green ${green}`;
  };

  const dot = page.places.find(({ piece }) => piece.name === 'dot')!;
  // At density 2 the square of 10 at (15, 5) covers 20 pixels from (30, 10). One clear pixel on
  // each side makes that 22 from (29, 9).
  expect(dot.piece).toMatchObject({ ox: 29, oy: 9, w: 22, h: 22, sw: 80, sh: 40 });
  // Offsets 0 and 21 are the clear pixels, 1 and 20 the first and last red ones.
  expect([0, 1, 20, 21].map((i) => colorAt(dot.x + i, dot.y + 10))).toEqual(['clear', 'red', 'red', 'clear']);

  const tile = page.places.find(({ piece }) => piece.name === 'tile')!;
  // The tile covers 0 to 7; -1 and 8 are its copied edge. A place left of the page counts as
  // clear.
  const across = [-2, -1, 0, 7, 8, 9].map((i) =>
    tile.x + i < 0 ? 'clear' : colorAt(tile.x + i, tile.y + 4),
  );
  expect(across).toEqual(['clear', 'blue', 'blue', 'blue', 'blue', 'clear']);
});

test('the edge of its picture cuts no island and no cloud', async () => {
  const cut = [];
  for (const drawing of [...isles(), ...sky()].filter(({ name }) => /island|cloud/.test(name))) {
    const { ox, oy, w, h, sw, sh } = await drawPiece(drawing, false);
    // The box includes one clear pixel, so a drawing is also listed when it comes within one pixel
    // of its frame.
    if (!ox || !oy || ox + w >= sw || oy + h >= sh) cut.push(drawing.name);
  }
  expect(cut).toEqual([]);
});

test('a module counts as changed when anything that it imports has changed', () => {
  const root = folder();
  const write = (file: string, text: string) => writeFileSync(join(root, file), text);
  write('pictures.ts', "import {\n  plane,\n} from './plane';\nimport type { Size } from './size';\n");
  write('plane.ts', "export { red } from './paint';\n");
  write('paint.ts', "export const red = '#f00';\n");
  write('size.ts', 'export type Size = number;\n');
  const now = () => fingerprint(join(root, 'pictures.ts'));
  const before = now();
  // A type import is gone when the code runs, so a change there can't alter a picture.
  write('size.ts', 'export type Size = string;\n');
  expect(now()).toBe(before);
  // This file is two steps away, reached through the `export … from` in `plane.ts`.
  write('paint.ts', "export const red = '#e00';\n");
  expect(now()).not.toBe(before);
});
