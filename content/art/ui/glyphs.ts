/*
 * Draws small interface signs as SVG markup around the origin. Most entries hand a bare path to
 * glyph, which strokes it three times, while play is a filled shape with an outline of its own.
 * Each entry is a function, so its markup is built on call.
 */
import * as p from './paint';

/** A thick light stroke with a dark line around it. */
function glyph(d: string, width = 12, [light, low]: readonly string[] = ['#FFFFFF', '#9DB4DE']): string {
  // Later strokes cover earlier ones: width 12 gives 21 of ink, 12 of low and 8.64 of light,
  // shifted so low shows at the lower right.
  return (
    p.line(d, p.ink, width + 9, p.roundEnds) +
    p.line(d, low, width, p.roundEnds) +
    p.line(d, light, width * 0.72, `transform="translate(-.8,-1.2)" ${p.roundEnds}`)
  );
}

const green = ['#A6F7CB', '#2FB877'];

function play(): string {
  const d = p.rounded(
    [
      [-20, -29],
      [30, 0],
      [-20, 29],
    ],
    7,
  );
  return p.outline([d], 8) + p.part(d, p.linear(['#FFFFFF', '#C9D8F2'], 80), { edge: 3 });
}

/** Signs of one plain shape, 96 by 96 around the origin. */
export const glyphs: Record<string, () => string> = {
  pause: () => glyph('M-13,-22L-13,22M13,-22L13,22', 14),
  back: () => glyph('M8,-26L-18,0L8,26M-16,0L28,0'),
  close: () => glyph('M-21,-21L21,21M21,-21L-21,21', 13),
  plus: () => glyph('M0,-24L0,24M-24,0L24,0', 14),
  minus: () => glyph('M-24,0L24,0', 14),
  check: () => glyph('M-25,2L-8,19L26,-17', 13, green),
  arrow: () => glyph('M-11,-25L14,0L-11,25', 14),
  up: () => glyph('M-22,4L0,-20L22,4M0,-16L0,26', 12, green),
  refresh: () => glyph('M26,-10A28,28 0 1 0 27,10M28,-27L27,-9L10,-11', 10),
  // Zero-length lines paint only their round ends, which makes three dots.
  more: () => glyph('M-26,0L-26,0M0,0L0,0M26,0L26,0', 16),
  edit: () => glyph('M-22,22L-18,6L14,-26L26,-14L-6,18ZM6,-18L18,-6', 7),
  leave: () => glyph('M4,-28L-24,-28L-24,28L4,28M-6,0L28,0M16,-13L29,0L16,13', 9),
  info: () => glyph('M0,-24L0,-23M0,-4L0,24', 14),
  eye: () => glyph('M-34,0C-18,-24 18,-24 34,0C18,24 -18,24 -34,0ZM-6,0A6,6 0 1 0 6,0A6,6 0 1 0 -6,0', 8),
  play,
};
