import type { FillFrom, SpriteKind } from '../widgets/Sprite';

/** What the shape of a sprite depends on. Lengths are in units, y points down from the top left corner. */
export interface Plan {
  width: number;
  height: number;
  kind: SpriteKind;
  fill: number;
  fillFrom: FillFrom;
  fillStart: number;
  /** The whole picture. */
  picture: { width: number; height: number; insets?: readonly number[] };
  /** The part of the picture that has pixels. */
  kept: Box;
}

export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** A corner: where it lies on the node, and in the picture. */
type Corner = [x: number, y: number, u: number, v: number];

export interface Mesh {
  positions: Float32Array;
  uvs: Float32Array;
  indices: Uint16Array;
}

/** Stretches of one axis: from and to on the node, from and to in the picture. */
type Span = [from: number, to: number, u0: number, u1: number];

function slicedSpans(length: number, source: number, low: number, high: number): Span[] {
  const squeeze = Math.min(1, length / (low + high || 1));
  const a = low * squeeze;
  const b = length - high * squeeze;
  const all: Span[] = [
    [0, a, 0, low],
    [a, b, low, source - high],
    [b, length, source - high, source],
  ];
  return all.filter(([from, to]) => to > from);
}

function tiledSpans(length: number, source: number): Span[] {
  const spans: Span[] = [];
  for (let at = 0; at < length - 1e-6 && source > 0; at += source) {
    const end = Math.min(at + source, length);
    spans.push([at, end, 0, end - at]);
  }
  return spans;
}

function spansOf(plan: Plan, length: number, source: number, low: number, high: number): Span[] {
  if (plan.kind === 'sliced' && low + high > 0) return slicedSpans(length, source, low, high);
  return plan.kind === 'tiled' ? tiledSpans(length, source) : [[0, length, 0, source]];
}

/** Cuts a span to a range of the node (`side` 0) or of the picture (`side` 2). */
function cut(span: Span, side: 0 | 2, low: number, high: number): Span | null {
  const from = span[side];
  const length = span[side + 1] - from;
  const a = Math.max(0, (low - from) / length);
  const b = Math.min(1, (high - from) / length);
  if (!(b > a)) return null;
  const [x0, x1, u0, u1] = span;
  return [x0 + (x1 - x0) * a, x0 + (x1 - x0) * b, u0 + (u1 - u0) * a, u0 + (u1 - u0) * b];
}

function cutAll(spans: Span[], side: 0 | 2, low: number, high: number): Span[] {
  return spans.map((span) => cut(span, side, low, high)).filter((span) => span !== null);
}

/** The corners of all parts of a sprite, each part a convex polygon. */
export function polygons(plan: Plan): Corner[][] {
  const { width, height, picture, kept, fill, fillFrom } = plan;
  const [left = 0, top = 0, right = 0, bottom = 0] = picture.insets ?? [];
  let columns = cutAll(spansOf(plan, width, picture.width, left, right), 2, kept.left, kept.right);
  let rows = cutAll(spansOf(plan, height, picture.height, top, bottom), 2, kept.top, kept.bottom);
  if (fill < 1) {
    if (fillFrom === 'left') columns = cutAll(columns, 0, 0, width * fill);
    if (fillFrom === 'right') columns = cutAll(columns, 0, width * (1 - fill), width);
    if (fillFrom === 'top') rows = cutAll(rows, 0, 0, height * fill);
    if (fillFrom === 'bottom') rows = cutAll(rows, 0, height * (1 - fill), height);
  }
  const parts = rows.flatMap(([y0, y1, v0, v1]) =>
    columns.map(([x0, x1, u0, u1]): Corner[] => [
      [x0, y0, u0, v0],
      [x1, y0, u1, v0],
      [x1, y1, u1, v1],
      [x0, y1, u0, v1],
    ]),
  );
  return fill < 1 && fillFrom === 'round' ? parts.flatMap((part) => wedges(part, plan)) : parts;
}

/** The parts of a polygon inside the sector that a round fill shows. */
function wedges(part: Corner[], { width, height, fill, fillStart }: Plan): Corner[][] {
  const sector = fill * 360;
  const half = Math.min(sector, 180);
  const parts = [slice(part, width / 2, height / 2, fillStart, fillStart - half)];
  if (sector > 180) parts.push(slice(part, width / 2, height / 2, fillStart - 180, fillStart - sector));
  return parts.filter((corners) => corners.length > 2);
}

/** Cuts a polygon to the clockwise sector between two angles, at most half a circle apart. */
function slice(part: Corner[], x: number, y: number, from: number, to: number): Corner[] {
  if (from === to) return [];
  return clip(clip(part, x, y, from), x, y, to + 180);
}

/** Keeps what lies clockwise of a line through a point. */
function clip(part: Corner[], x: number, y: number, angle: number): Corner[] {
  const sin = Math.sin((angle * Math.PI) / 180);
  const cos = Math.cos((angle * Math.PI) / 180);
  const side = (corner: Corner) => (corner[0] - x) * sin + (corner[1] - y) * cos;
  return part.flatMap((corner, i) => {
    const before = part.at(i - 1)!;
    const a = side(before);
    const b = side(corner);
    const kept: Corner[] = [];
    if (a * b < 0) kept.push(before.map((value, k) => value + ((corner[k] - value) * a) / (a - b)) as Corner);
    if (b >= 0) kept.push(corner);
    return kept;
  });
}

/** Makes triangles of convex polygons; `toPage` brings picture lengths to 0..1 on the page. */
export function toMesh(
  parts: Corner[][],
  origin: { x: number; y: number },
  toPage: (u: number, v: number) => [number, number],
): Mesh {
  const corners = parts.flat();
  const mesh = {
    positions: new Float32Array(corners.length * 2),
    uvs: new Float32Array(corners.length * 2),
    indices: new Uint16Array(parts.reduce((sum, part) => sum + (part.length - 2) * 3, 0)),
  };
  for (const [i, [x, y, u, v]] of corners.entries()) {
    mesh.positions.set([x + origin.x, y + origin.y], i * 2);
    mesh.uvs.set(toPage(u, v), i * 2);
  }
  let first = 0;
  let at = 0;
  for (const part of parts) {
    for (let i = 2; i < part.length; i++) mesh.indices.set([first, first + i - 1, first + i], 3 * at++);
    first += part.length;
  }
  return mesh;
}
