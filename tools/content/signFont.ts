/*
 * Puts together the bytes of a TrueType font in memory, without any font tool. Each sign becomes
 * an outline with a single contour, and the tables around the outlines are then joined behind a
 * directory. Signs are sorted by letter once, and the tables of letters, outlines, widths and
 * places all rely on that order, in which glyph 0 is an empty one.
 */
import type { Sign } from 'content/fonts/signs';

const perEm = 1000;
/**
 * Big-endian, as the format wants. Negative numbers come out as two's complement: -200 is written
 * as FF 38.
 */
const u16 = (...list: number[]) => Buffer.concat(list.map((n) => Buffer.from([(n >> 8) & 255, n & 255])));
const u32 = (...list: number[]) => Buffer.concat(list.map((n) => u16(n >>> 16, n & 0xffff)));
/**
 * Fills up with zeros to a multiple of four: 5 bytes get -5 & 3 = 3 more.
 */
const padded = (data: Buffer) => Buffer.concat([data, Buffer.alloc(-data.length & 3)]);
const times = (count: number, value = 0) => Array<number>(count).fill(value);

function boxOf(points: Sign['points']): number[] {
  const [xs, ys] = [0, 1].map((axis) => points.map((point) => point[axis]));
  return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
}

/**
 * Each point is written as its distance from the one before, the first from 0, 0. The flag 1 marks
 * a point on the line whose distances take 16 bits.
 */
function outlineOf({ points }: Sign): Buffer {
  const steps = (axis: 0 | 1) => points.map((point, i) => point[axis] - (i ? points[i - 1][axis] : 0));
  const onLine = Buffer.from(times(points.length, 1));
  const header = u16(1, ...boxOf(points), points.length - 1, 0);
  return padded(Buffer.concat([header, onLine, u16(...steps(0)), u16(...steps(1))]));
}

/** Which sign stands in the place of which letter. */
function letterTable(codes: number[]): Buffer {
  // Each letter is a range of its own, and the format asks for a last one that ends at 0xffff. The
  // glyph is the code plus the number in `places`, modulo 65536: for a first letter "A", 65 + (1 -
  // 65) = 1. Codes must therefore fit in 16 bits.
  const ends = [...codes, 0xffff];
  const search = 2 ** Math.floor(Math.log2(ends.length));
  const places = ends.map((code, i) => (i < codes.length ? i + 1 - code : 1));
  const body = u16(
    ...[ends.length * 2, search * 2, Math.log2(search), (ends.length - search) * 2],
    ...[...ends, 0, ...ends, ...places, ...times(ends.length)],
  );
  return Buffer.concat([u16(0, 1, 3, 1), u32(12), u16(4, body.length + 6, 0), body]);
}

function nameTable(name: string): Buffer {
  const text = Buffer.from(name, 'utf16le').swap16();
  // Four names, all pointing to the same text at offset 0.
  const entries = [1, 2, 4, 6].flatMap((id) => [3, 1, 0x409, id, text.length, 0]);
  return Buffer.concat([u16(0, 4, 6 + 4 * 12), u16(...entries), text]);
}

/** A TrueType font of a few signs, by the letters in whose place they stand. */
export function signFont(name: string, signs: Record<string, Sign>): Buffer {
  // At least one sign is needed, as the first code and the boxes are taken from the list.
  const entries = Object.entries(signs).sort(([a], [b]) => a.codePointAt(0)! - b.codePointAt(0)!);
  const codes = entries.map(([letter]) => letter.codePointAt(0)!);
  const list = entries.map(([, sign]) => sign);
  const count = list.length + 1;
  const outlines = list.map(outlineOf);
  // Starts with two zeros, so that glyph 0 has no length. Outlines of 40 and 36 bytes give 0, 0,
  // 40, 76.
  const places = [0, 0];
  for (const { length } of outlines) places.push(places.at(-1)! + length);
  const box = boxOf(list.flatMap(({ points }) => points));
  const widest = Math.max(...list.map(({ width }) => width));
  const [rise, fall] = [900, 200];
  const tables: Record<string, Buffer> = {
    'OS/2': Buffer.concat([
      u16(4, widest, 800, 5, 0, ...times(10), 0),
      Buffer.alloc(10),
      u32(0, 0, 0, 0),
      Buffer.from('GAME'),
      u16(64, codes[0], codes.at(-1)!, rise, -fall, 0, rise, fall),
      u32(1, 0),
      u16(500, 700, 0, 32, 1),
    ]),
    cmap: letterTable(codes),
    glyf: Buffer.concat(outlines),
    head: Buffer.concat([
      u32(0x10000, 0x10000, 0, 0x5f0f3cf5),
      u16(0, perEm),
      Buffer.alloc(16),
      u16(...box, 0, 8, 2, 1, 0),
    ]),
    hhea: Buffer.concat([u32(0x10000), u16(rise, -fall, 0, widest, 0, 0, widest, 1, ...times(7), count)]),
    hmtx: u16(0, 0, ...list.flatMap(({ width, points }) => [width, boxOf(points)[0]])),
    loca: u32(...places),
    maxp: Buffer.concat([u32(0x10000), u16(count, 8, 1, 0, 0, 1, ...times(8))]),
    name: nameTable(name),
    post: Buffer.concat([u32(0x30000), Buffer.alloc(28)]),
  };
  return withDirectory(Object.entries(tables));
}

/**
 * Writes the tables in the order given. Their tags must ascend, so a new table needs its right
 * place in the list above.
 */
function withDirectory(tables: [name: string, data: Buffer][]): Buffer {
  const search = 2 ** Math.floor(Math.log2(tables.length));
  const start = Buffer.concat([
    u32(0x10000),
    u16(tables.length, search * 16, Math.log2(search), (tables.length - search) * 16),
  ]);
  // The first table follows the header and the rows: with ten tables, at 12 + 160 = 172. Rows
  // state the length without padding, while the next place counts it.
  let place = 12 + 16 * tables.length;
  const rows = tables.map(([name, data]) => {
    const row = Buffer.concat([Buffer.from(name), u32(sumOf(padded(data)), place, data.length)]);
    place += padded(data).length;
    return row;
  });
  return Buffer.concat([start, ...rows, ...tables.map(([, data]) => padded(data))]);
}

function sumOf(data: Buffer): number {
  let sum = 0;
  for (let i = 0; i < data.length; i += 4) sum = (sum + data.readUInt32BE(i)) >>> 0;
  return sum;
}
