/*
 * Turns text into SVG path data, so that the drawing carries outlines and needs no font where it
 * is shown. A face is read from its package at first use and kept in `open` for later calls.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { create, type Font } from 'fontkit';

const files = {
  title: '@fontsource/exo-2/files/exo-2-latin-900-italic.woff2',
  numbers: '@fontsource/roboto-condensed/files/roboto-condensed-latin-800-normal.woff2',
};
const open = new Map<string, Font>();

function fontOf(face: keyof typeof files): Font {
  let font = open.get(face);
  if (!font) {
    font = create(readFileSync(createRequire(import.meta.url).resolve(files[face]))) as Font;
    open.set(face, font);
  }
  return font;
}

/** The outline of drawn lettering, centred at a point: x is its middle, y its baseline. */
export function lettering(
  text: string,
  x: number,
  y: number,
  size: number,
  face: keyof typeof files,
  spacing = 0,
): string {
  const font = fontOf(face);
  const scale = size / font.unitsPerEm;
  const { glyphs, positions } = font.layout(text);
  // Starting at minus one spacing leaves gaps only between glyphs: three advances of 10 with
  // spacing 2 give -2 + 3 * 12 = 34.
  const width = positions.reduce((sum, { xAdvance }) => sum + xAdvance * scale + spacing, -spacing);
  let pen = x - width / 2;
  return glyphs
    .map((glyph, i) => {
      // Font outlines have y upwards and SVG has it downwards, hence the negative scale.
      const placed = glyph.path.scale(scale, -scale).translate(pen, y).toSVG();
      pen += positions[i].xAdvance * scale + spacing;
      return placed;
    })
    .join('');
}
