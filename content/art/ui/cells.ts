import type { Drawing } from '../Drawing';
import { icons } from './icons';
import * as p from './paint';

/** Side of a cell, and the clear room round it. */
const size = 160;
const room = 16;

/** Frame, light, middle and dark of each quality; none of them mixes with navy. */
const qualities = [
  { frame: '#48618F', light: '#142A52', middle: '#10224A', dark: '#0B1836' },
  { frame: '#4ED08A', light: '#66D69A', middle: '#1E9C66', dark: '#07402F' },
  { frame: '#4FA8FF', light: '#64B2FF', middle: '#2474D8', dark: '#0A2C78' },
  { frame: '#B57BFF', light: '#BE8BFF', middle: '#7A3FD8', dark: '#32107A' },
  { frame: '#FFB23E', light: '#FFBB55', middle: '#F08A1C', dark: '#7A2A04' },
];

/** Small diamonds below a cell tell its quality without its colour. */
function pips(count: number, color: string): string {
  const half = size * 0.052;
  return p
    .times(count, (i) => {
      const x = size / 2 + (i - (count - 1) / 2) * size * 0.115;
      const d = p.polygon([
        [x, size - half],
        [x + half, size],
        [x, size + half],
        [x - half, size],
      ]);
      return p.fill(d, p.lighter(color, 0.72), 'stroke="#060D20" stroke-width="3.5"');
    })
    .join('');
}

function cell(quality: number): string {
  const { frame, light, middle, dark } = qualities[quality];
  const [radius, inset] = [size * 0.125, size * 0.045];
  const outer = p.box(0, 0, size, size, radius);
  const inner = p.box(inset, inset, size - 2 * inset, size - 2 * inset, radius * 0.72);
  const bar = (x: number, wide: number) =>
    p.polygon([
      [size * x, 0],
      [size * (x + wide), 0],
      [size * (x + wide - 0.56), size],
      [size * (x - 0.56), size],
    ]);
  const ground = quality
    ? p.radialAt(
        [
          [light, 0],
          [middle, 0.42],
          [dark, 1],
        ],
        size * 0.46,
        size * 0.38,
        size * 0.78,
      )
    : p.linear([dark, light]);
  return [
    p.fill(outer, p.shade, `opacity=".5" transform="translate(0,4)" filter="${p.blur(4)}"`),
    p.fill(p.box(-2.5, -2.5, size + 5, size + 5, radius + 2.5), '#060D20'),
    p.fill(outer, p.linear([p.lighter(frame, 0.55), frame, p.darker(frame, 0.45)], 65)),
    p.fill(inner, ground),
    p.inside(
      inner,
      (quality ? p.fill(bar(0.62, 0.24) + bar(0.92, 0.06), '#fff', 'opacity=".09"') : '') +
        p.line(inner, '#030818', size * 0.05, `stroke-opacity=".55" filter="${p.blur(3)}"`),
    ),
    quality ? pips(quality, frame) : '',
  ].join('');
}

const framed = (name: string, body: () => string, more?: Partial<Drawing>) =>
  p.drawing(name, size + 2 * room, size + 2 * room, () => p.at(room, room, body()), more);

/** The frame round a chosen cell. */
function chosen(): string {
  const body = p.box(-5, -5, size + 10, size + 10, size * 0.125 + 5);
  return p.line(body, '#fff', 7, `opacity=".6" filter="${p.blur(4)}"`) + p.line(body, '#fff', 4);
}

/** The dark corner for a level: "L.18". */
function corner(): string {
  const d = p.rounded([
    [0, 0, 14],
    [74, 0, 3],
    [61, 33, 5],
    [0, 33, 2],
  ]);
  return p.fill(d, '#060D22', 'opacity=".85"');
}

/** A green disc with a tick, for what is chosen, done or taken. */
export function tick(r: number): string {
  return (
    p.fill(p.circle(0, 0, r), p.linear(['#8BF5BE', '#1FA868']), `stroke="#fff" stroke-width="${r * 0.16}"`) +
    p.line(`M${-r * 0.42},0l${r * 0.32},${r * 0.32}l${r * 0.54},${-r * 0.58}`, '#fff', r * 0.27, p.roundEnds)
  );
}

/** Laid over the picture of a plane where only a shard of it is meant. */
function shardFrame(): string {
  const frame = p.box(11, 11, size - 22, size - 22, 12);
  return (
    p.line(frame, '#060D20', 6, 'opacity=".5"') +
    p.line(frame, p.linear(['#E9FDFF', '#7DD8FF', '#2F83D8'], 60), 3, 'stroke-dasharray="26 9"') +
    p.at(size - 28, 28, icons.piece(), 0.56)
  );
}

/** A cell for each quality, whole, and what is laid over it. Their names come from the tables. */
export const cells = (): Drawing[] => [
  ...qualities.map((_, quality) => framed(`icon_quality${quality}`, () => cell(quality))),
  ...[3, 4].map((quality) =>
    p.drawing(
      `cell/glow_${quality}`,
      256,
      256,
      () => p.fill(p.box(48, 48, 160, 160, 20), qualities[quality].frame, `filter="${p.blur(16)}"`),
      { additive: true, density: 0.4 },
    ),
  ),
  framed('cell/chosen', chosen),
  framed('cell/shard', shardFrame),
  framed('cell/taken', () => p.fill(p.box(0, 0, size, size, size * 0.125), '#050B1C', 'opacity=".6"')),
  p.drawing('cell/level', 74, 33, corner),
  p.drawing('cell/tick', 52, 52, () => p.at(26, 26, tick(21))),
];
