/*
 * Draws the nodes of the level map, the light round the current one, an empty plate for a number
 * and the dash of the path. A node's kind sets its radius and shape, kind and state together set
 * its colours, and nearly all its measures are fractions of the radius. Nodes and beacon are drawn
 * round the origin and moved to the middle of their picture; plate and dash start at its top left
 * corner.
 */
import type { Drawing } from '../Drawing';
import { icons } from './icons';
import * as p from './paint';

/** The game darkens those that are still to come. */
type State = 'done' | 'now';
type Kind = 'level' | 'boss' | 'big';

const radii = { level: 52, boss: 70, big: 92 };

/** Face of a node from light to dark, and its rim. */
function colors(kind: Kind, state: State): { face: string[]; rim: string } {
  // The current level is gold whatever its kind, so this test has to come before the one for the
  // kind.
  if (state === 'now') return { face: ['#FFEFAE', '#FFC64B', '#C9780F'], rim: p.gold };
  return kind === 'level'
    ? { face: ['#8FE9FF', '#2B9FE0', '#12549E'], rim: p.rim }
    : { face: ['#FFA08F', '#D9433F', '#7A1630'], rim: '#FF7A6A' };
}

function node(kind: Kind, state: State): string {
  const r = radii[kind];
  const { face, rim } = colors(kind, state);
  // A polygon's flat sides lie nearer to the middle than its corners, so the corners are set out
  // to 1.06 of the radius. Starting at 22.5 degrees gives the octagon a flat top, while the
  // hexagon keeps a corner there.
  const shape = (radius: number, drop = 0) => {
    if (kind === 'level') return p.circle(0, drop, radius);
    return kind === 'boss'
      ? p.regular(0, drop, radius * 1.06, 6)
      : p.regular(0, drop, radius * 1.06, 8, 22.5);
  };
  // Two horns on the right become four, as `p.both` adds the mirror image of each. That works
  // because the node is centred on x = 0.
  const horns = [
    p.rounded(
      [
        [r * 0.55, -r * 0.9],
        [r * 1.25, -r * 1.18],
        [r * 1.08, -r * 0.3],
      ],
      5,
    ),
    p.rounded(
      [
        [r * 0.6, r * 0.85],
        [r * 1.2, r * 0.95],
        [r * 1.08, r * 0.25],
      ],
      5,
    ),
  ].flatMap(p.both);
  const hornPaint = p.linear([p.lighter(rim, 0.3), p.darker(rim, 0.4)]);
  const inner = shape(r * 0.84);
  // Later entries cover earlier ones. The horns come before the body, which hides their roots, and
  // the shape lowered by 9 stays visible under the rim as the node's thickness. The plate is 102
  // wide and grows by 1.1 to about 112, so -56 centres it.
  return [
    p.fill(p.ellipse(8, 16, r * 1.04, r), '#021420', `opacity=".5" filter="${p.blur(8)}"`),
    ...(kind === 'level'
      ? []
      : horns.map((d) => p.fill(d, hornPaint, `stroke="${p.ink}" stroke-width="6" stroke-linejoin="round"`))),
    p.fill(shape(r + 4, 10), p.ink) + p.fill(shape(r + 4), p.ink),
    p.fill(shape(r, 9), p.darker(face[2], 0.4)),
    p.fill(shape(r), p.linear([p.lighter(rim, 0.6), rim, p.darker(rim, 0.45)], 60)),
    p.fill(inner, kind === 'big' ? p.radial(['#A02C4C', '#260A1C'], 0.5, 0.5, 0.55) : p.linear(face)),
    p.inside(
      inner,
      p.line(inner, '#fff', 5, `stroke-opacity=".7" transform="translate(1.5,3)"`) +
        p.fill(p.ellipse(0, -r * 0.75, r * 0.8, r * 0.6), '#fff', 'opacity=".2"'),
    ),
    kind === 'boss' ? p.at(0, -6, icons.skull(), r / 96) + p.at(-56, 48, numberPlate(rim), 1.1) : '',
  ].join('');
}

/** Light and rings round the level that is to be played. */
function beacon(): string {
  // The light fades to nothing at radius 150, half the side of its picture, so no edge shows.
  const light: p.Stop[] = [
    ['#FFD978', 0, 0.75],
    ['#FFB52E', 0.45, 0.25],
    ['#FFB52E', 1, 0],
  ];
  return [
    p.fill(p.circle(0, 0, 150), p.radialAt(light, 0, 0, 150)),
    p.line(p.circle(0, 0, 92), '#FFE9A0', 4, 'opacity=".8"'),
    p.line(p.circle(0, 0, 112), '#FFE9A0', 3, 'opacity=".35"'),
  ].join('');
}

function numberPlate(rim: string): string {
  const d = p.rounded(
    [
      [3, 3],
      [99, 3],
      [87, 43],
      [15, 43],
    ],
    6,
  );
  return p.fill(d, p.linear(['#1C2B52', '#0B1530']), `stroke="${rim}" stroke-width="3"`);
}

/** Repeated upwards, it makes a way from level to level. */
const dash = () =>
  p.fill(p.box(9, 8, 12, 21, 6), '#04202C', 'opacity=".5"') +
  p.fill(p.box(6, 5, 12, 21, 6), '#E9FDFF', 'stroke="#0B2A44" stroke-width="2"');

/** Levels, bosses and the way between them. Numbers are labels. */
export const levelMap = (): Drawing[] => [
  ...(['level', 'boss', 'big'] as const).flatMap((kind) =>
    (['done', 'now'] as const).map((state) => {
      // Half the side is 1.35 radii plus 10, which holds horns whose corners lie 1.25 radii out,
      // and their stroke. A level gets 52 * 2.7 + 20 = 160.4.
      const side = radii[kind] * 2.7 + 20;
      return p.drawing(`map/${kind}_${state}`, side, side, () => p.at(side / 2, side / 2, node(kind, state)));
    }),
  ),
  p.drawing('map/beacon', 300, 300, () => p.at(150, 150, beacon())),
  p.drawing('map/number', 102, 46, () => numberPlate('#FF7A6A')),
  p.drawing('map/dash', 24, 32, dash),
];
