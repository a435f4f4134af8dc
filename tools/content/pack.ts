/*
 * Turns baked pieces into WebP pages. Pieces are grouped by sheet, each group is laid out on as
 * many pages as it needs, and all pages are then written side by side. A page's file name carries
 * a hash of what it is made from, so a page that is already in the folder isn't drawn again.
 */
import { createHash } from 'node:crypto';
import { existsSync, renameSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { MaxRectsPacker } from 'maxrects-packer/dist/maxrects-packer.mjs';
import sharp, { type Sharp, type WebpOptions } from 'sharp';
import { edge, type Piece } from './bake';

const pageSize = 2048;
/** Clear pixels between pieces. */
const gap = 2;

/** Files of the game: nearly as sharp as drawn; large soft grounds may lose a little more. */
const formats: Record<'packed' | 'alone', WebpOptions> = {
  packed: { quality: 88, alphaQuality: 100, smartSubsample: true, effort: 4 },
  alone: { quality: 90, smartSubsample: true, effort: 4 },
};

export interface Page {
  file: string;
  width: number;
  height: number;
  bytes: number;
  places: Place[];
}

/**
 * The corner is that of the piece itself, inside the margin of `edge` pixels that its file has on
 * each side.
 */
interface Place {
  piece: Piece;
  x: number;
  y: number;
}

/** Packs each sheet into pages of its own and writes those that are new. */
export async function packPages(pieces: Piece[], folder: string): Promise<Page[]> {
  const sheets = new Map<string, Piece[]>();
  for (const piece of pieces) {
    // A piece that stands alone goes by its own name, which gives it a page to itself.
    const key = piece.alone ? piece.name : piece.sheet;
    sheets.set(key, [...(sheets.get(key) ?? []), piece]);
  }
  const layouts = [...sheets.values()].flatMap((sheet) =>
    sheet[0].alone ? [single(sheet[0])] : arrange(sheet),
  );
  return Promise.all(layouts.map((layout) => write(layout, folder)));
}

type Layout = Pick<Page, 'width' | 'height' | 'places'>;

const single = (piece: Piece): Layout => ({
  width: piece.w,
  height: piece.h,
  places: [{ piece, x: 0, y: 0 }],
});

function arrange(sheet: Piece[]): Layout[] {
  const packer = new MaxRectsPacker(pageSize, pageSize, gap, { smart: true, pot: false, square: false });
  // Longer sides go first, and the larger area decides between equals: 100 × 20 comes before 90 ×
  // 90, but after 100 × 50.
  const largestFirst = sheet.toSorted(
    (a, b) => Math.max(b.w, b.h) - Math.max(a.w, a.h) || b.w * b.h - a.w * a.h,
  );
  for (const piece of largestFirst) packer.add(piece.w + 2 * edge, piece.h + 2 * edge, piece);
  return packer.bins.map(({ width, height, rects }) => ({
    width,
    height,
    places: rects.map(({ x, y, data }) => ({ piece: data as Piece, x: x + edge, y: y + edge })),
  }));
}

async function write({ width, height, places }: Layout, folder: string): Promise<Page> {
  const { piece } = places[0];
  // A copy, as a piece's own quality must not change the format that other pages share.
  const format = { ...formats[piece.alone ? 'alone' : 'packed'] };
  if (piece.quality) format.quality = piece.quality;
  // Size, format, file paths and positions all count, so a change to any of them gives the page a
  // new name. A piece counts by its path, not by its pixels.
  const hash = createHash('sha1').update(`${width} ${height} ${JSON.stringify(format)}`);
  for (const { piece, x, y } of places) hash.update(`${piece.file} ${x} ${y}`);
  const title = piece.alone ? piece.name.replaceAll('/', '-') : piece.sheet;
  const file = `${title}.${hash.digest('hex').slice(0, 10)}.webp`;
  const path = join(folder, file);
  if (!existsSync(path)) {
    // Drawn under a name of this process's own and renamed when done: a page cut short would
    // otherwise pass the check above in the next run.
    const half = `${path}.${process.pid}`;
    const image = piece.alone ? sharp(piece.file) : compose(width, height, places);
    await image.webp(format).toFile(half);
    renameSync(half, path);
  }
  return { file, width, height, places, bytes: statSync(path).size };
}

function compose(width: number, height: number, places: Place[]): Sharp {
  const canvas = sharp({
    create: { width, height, channels: 4, background: { r: 0, g: 0, b: 0, alpha: 0 } },
  });
  return canvas.composite(
    places.map(({ piece, x, y }) => ({ input: piece.file, left: x - edge, top: y - edge })),
  );
}
