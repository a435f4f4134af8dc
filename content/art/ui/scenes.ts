import type { Drawing } from '../Drawing';
import { bigChest, blueChest, pad, steelChest, violetChest } from './chest';
import { goldPart } from './metals';
import * as p from './paint';
import { cloud, isle, sea } from './sea';

/** Height of the tallest screen. */
const tall = 2085;

/** Three sunbeams from the upper left. */
function beams(): string {
  const colors: p.Stop[] = [
    ['#BFF6FF', 0, 0.34],
    ['#8FE6F0', 0.5, 0.13],
    ['#8FE6F0', 1, 0],
  ];
  const beam = (angle: number, half: number) => {
    const end = (a: number) => [-60 + 2300 * Math.cos(a), -120 + 2300 * Math.sin(a)];
    const d = p.polygon([[-60, -120], end(angle - half), end(angle + half)]);
    return p.fill(d, p.radialAt(colors, -60, -120, 1700), `filter="${p.blur(10, 0.1)}"`);
  };
  return beam(0.62, 0.05) + beam(0.86, 0.09) + beam(1.12, 0.06);
}

/** The sight around the plane of the hall. */
function aimRing(): string {
  const arc = p.line('M-34,-332A334,334 0 0 1 34,-332', p.rim, 5, `opacity=".75" ${p.roundEnds}`);
  const light: p.Stop[] = [
    ['#7DE6FF', 0, 0.26],
    ['#38C6F4', 0.5, 0.1],
    ['#38C6F4', 1, 0],
  ];
  return [
    p.line(p.circle(0, 0, 318), p.rim, 2, 'opacity=".28"'),
    p.line(p.circle(0, 0, 300), p.rim, 7, 'stroke-dasharray="3 21" opacity=".3"'),
    ...p.times(4, (i) => p.at(0, 0, arc, 1, i * 90 + 45)),
    p.fill(p.circle(0, 0, 330), p.radialAt(light, 0, 0, 330)),
  ].join('');
}

/** Steel plates seen from above, with runway paint, lamps and a pool of light. */
function hangarFloor(width: number, height: number): string {
  const chance = p.random(3);
  const rows = p.times(Math.ceil(height / 118) + 1, (i) => `M0,${i * 118}H${width}`);
  const columns = p.times(width / 120 + 1, (i) => `M${i * 120},0V${height}`);
  const seams = [...rows, ...columns].join('');
  const plates = p.times(16, () => {
    const [x, y] = [Math.floor(chance() * 8) * 120, Math.floor((chance() * height) / 118) * 118];
    return p.fill(p.box(x + 5, y + 5, 110, 108), chance() > 0.5 ? '#fff' : '#000', 'opacity=".025"');
  });
  const arrows = p.times(Math.ceil(height / 92) + 1, (i) => {
    const y = i * 92 - 20;
    return p.fill(
      p.polygon([
        [480, y],
        [520, y + 40],
        [520, y + 58],
        [480, y + 18],
        [440, y + 58],
        [440, y + 40],
      ]),
      '#8FB8F0',
      'opacity=".17"',
    );
  });
  const lamps = [330, 630].flatMap((x) =>
    p.times(Math.floor(height / 180), (i) => {
      const y = 150 + i * 180;
      const glow = p.radialAt(
        [
          ['#BFF6FF', 0, 0.8],
          ['#38C6F4', 0.4, 0.3],
          ['#38C6F4', 1, 0],
        ],
        x,
        y,
        24,
      );
      return p.fill(p.circle(x, y, 24), glow) + p.fill(p.circle(x, y, 5), '#fff');
    }),
  );
  const pool = p.radialAt(
    [
      ['#9FE4FF', 0, 0.5],
      ['#4FA8FF', 0.5, 0.18],
      ['#4FA8FF', 1, 0],
    ],
    480,
    500,
    460,
  );
  const sides: p.Stop[] = [
    ['#050B1C', 0, 0.75],
    ['#050B1C', 0.2, 0],
    ['#050B1C', 0.8, 0],
    ['#050B1C', 1, 0.7],
  ];
  return [
    p.fill(p.box(0, 0, width, height), p.linear(['#101D3C', '#1D315E', '#14254B'])),
    ...plates,
    p.line(seams, '#060D20', 5, 'opacity=".55"'),
    p.line(seams, '#5F86C8', 1.4, 'opacity=".28" transform="translate(2.5,2.5)"'),
    p.fill(`M300,0H312V${height}H300ZM648,0H660V${height}H648Z`, '#FFB52E', 'opacity=".5"'),
    ...arrows,
    p.fill(p.ellipse(480, 500, 460, 470), pool),
    ...lamps,
    p.fill(p.box(0, 0, width, height), p.linear(sides, 0)),
  ].join('');
}

/** The striped cloth over the shop, with its shadow. */
function awning(): string {
  // An odd number: both ends have the same colour.
  const [count, width] = [9, 960 / 9];
  const arc = `A${width / 2},46 0 0`;
  const cloth = p.times(count, (i) => {
    const [left, right] = [i * width, (i + 1) * width];
    const colors = i % 2 ? ['#2A55C8', '#3F7BFF', '#1F48B8'] : ['#C9780F', '#FFC64B', '#E8961F'];
    const d = `M${left},6H${right}V102${arc} 1 ${left},102Z`;
    const hem = `M${left},102${arc} 0 ${right},102`;
    return (
      p.fill(d, p.linear(colors)) +
      p.line(hem, p.ink, 5) +
      p.line(`M${right},20V102`, '#04102e', 2, 'opacity=".3"')
    );
  });
  return [
    p.fill(
      p.box(0, 38, 960, 170),
      p.linear([
        [p.shade, 0, 0.7],
        [p.shade, 1, 0],
      ]),
    ),
    ...cloth,
    p.fill(p.box(0, 14, 960, 22), p.shade, 'opacity=".3"'),
    p.fill(p.box(0, 0, 960, 14), p.linear(['#E9F2FF', '#7D90BC'])),
  ].join('');
}

function shopWall(): string {
  const stripes = p.times(20, (i) => {
    const x = (i - 6) * 120;
    return p.polygon([
      [x, 0],
      [x + 50, 0],
      [x - 550, tall],
      [x - 600, tall],
    ]);
  });
  return (
    p.fill(p.box(0, 0, 960, tall), p.linear(['#1A3768', '#10224A', '#0B1730'])) +
    p.fill(stripes.join(''), '#4FA8FF', 'opacity=".035"')
  );
}

/** Pale blue rays behind rewards. The gold in their middle is a light of its own, shown additively. */
function rays(radius: number, count: number): string {
  const chance = p.random(5);
  const shafts = p.times(count, (i) => {
    const angle = (i * 2 * Math.PI) / count + chance() * 0.1;
    const half = 0.075 + chance() * 0.05;
    const end = (a: number) => [radius * Math.cos(a), radius * Math.sin(a)];
    return p.polygon([[0, 0], end(angle - half), end(angle + half)]);
  });
  const back: p.Stop[] = [
    ['#2E8BFF', 0, 0.8],
    ['#1E5FE0', 0.4, 0.5],
    ['#1436A0', 1, 0],
  ];
  const shaft: p.Stop[] = [
    ['#E9FBFF', 0, 0.8],
    ['#7CD2FF', 0.4, 0.5],
    ['#4FA8FF', 1, 0],
  ];
  return (
    p.fill(p.circle(0, 0, radius), p.radialAt(back, 0, 0, radius)) +
    p.fill(shafts.join(''), p.radialAt(shaft, 0, 0, radius))
  );
}

/** A round light of one colour. */
export const glow = (radius: number, color: string, strength = 1) =>
  p.fill(
    p.circle(radius, radius, radius),
    p.radialAt(
      [
        [p.lighter(color, 0.75), 0, strength],
        [p.lighter(color, 0.3), 0.3, strength * 0.55],
        [color, 0.6, strength * 0.2],
        [color, 1, 0],
      ],
      radius,
      radius,
      radius,
    ),
  );

/**
 * Three golden feathers to the right of the origin: for the title and for victories. Their ends there lean, so that two
 * wings that are turned upwards still meet.
 */
export function wing(lean = 0): string {
  const end = (y: number): [number, number] => [-lean * y, y];
  const feather = (i: number) =>
    p.rounded([end(i * 38), [266 - i * 44, -50 + i * 50], [230 - i * 44, 4 + i * 46], end(50 + i * 36)], 5);
  const feathers = [2, 1, 0].map(feather);
  return (
    p.outline(feathers, 12) +
    feathers
      .map(
        (d) =>
          p.outline([d], 6, '#3A1B00') +
          p.part(d, p.linear(['#FFF8DA', '#FFC64B', '#C9780F'], 70), { edge: 4, dark: '#7A3500' }),
      )
      .join('')
  );
}

/** A golden branch of laurel that rises to the right of the origin. */
export function laurel(): string {
  /** Pointed at both ends, from a place towards an angle. */
  const leaf = (x: number, y: number, angle: number, length: number) => {
    const [dx, dy] = [length * Math.cos(angle), length * Math.sin(angle)];
    const bend = (side: number) => [x + dx * 0.45 - side * dy * 0.34, y + dy * 0.45 + side * dx * 0.34];
    const curve = (side: number, end: number[]) => [...bend(side), ...end].map(Math.round).join(' ');
    return `M${Math.round(x)} ${Math.round(y)}Q${curve(1, [x + dx, y + dy])}Q${curve(-1, [x, y])}Z`;
  };
  // The stem bends upwards: both rows of leaves follow it.
  const leaves = p
    .times(6, (i) => {
      const [x, y, turn] = [44 + i * 34, 30 - 1.9 * i * i, -0.1 - i * 0.11];
      const length = 62 - i * 3;
      return [leaf(x, y, turn - 0.62, length), leaf(x, y, turn + 0.62, length)];
    })
    .flat();
  const all = [...leaves, leaf(236, -24, -0.72, 50)];
  const stem = 'M0 32Q130 34 240 -26';
  return (
    p.outline(all, 9) +
    p.line(stem, p.ink, 13, p.roundEnds) +
    p.line(stem, '#C9780F', 6, p.roundEnds) +
    all
      .map((d) => p.part(d, p.linear(['#FFF8DA', p.gold, '#C9780F'], 70), { edge: 2.4, dark: '#7A3500' }))
      .join('')
  );
}

/** The squadron's badge: a white plane on blue enamel, set in gold. */
export function badge(): string {
  const [disc, field] = [p.circle(0, 0, 58), p.circle(0, 0, 43)];
  const plane = p.symmetric('M0,-32C6,-26 7,-16 7,-7L33,13L33,22L7,14L5,24L14,31L14,35L0,31');
  return (
    p.outline([disc], 9) +
    goldPart(disc, 4) +
    p.outline([field], 4, '#3A1B00') +
    p.part(field, p.linear(['#4FA8FF', '#2257E6', '#12307F'], 70), { edge: 3 }) +
    p.outline([plane], 6) +
    p.part(plane, p.linear(['#fff', '#CFE4FA'], 70), { edge: 2 })
  );
}

/** A four-pointed sparkle. */
const spark = (r: number) =>
  `M${r},0Q${r * 1.1},${r * 0.9} ${r * 2},${r}Q${r * 1.1},${r * 1.1} ${r},${r * 2}Q${r * 0.9},${r * 1.1} 0,${r}Q${r * 0.9},${r * 0.9} ${r},0Z`;

const trail = () =>
  p.fill(
    'M6,0H16L13,380H9Z',
    p.linear([
      ['#fff', 0, 0.55],
      ['#DFF8FF', 0.5, 0.22],
      ['#fff', 1, 0],
    ]),
    `filter="${p.blur(2.5)}"`,
  );

/** Each in a file of its own: they fill the screen. */
export const backdrops = (): Drawing[] => [
  // Its lower edge goes on at its upper one.
  p.drawing('scene/map', 960, 1400, () =>
    sea({ width: 960, height: 1400, seed: 15, tiles: true, colors: ['#115D76'] }),
  ),
  p.drawing('scene/hangar', 960, 1120, () => hangarFloor(960, 1120)),
  p.drawing('scene/shop', 960, tall, shopWall, { density: 0.5 }),
];

/** What floats over the sea. */
export const sky = (): Drawing[] => [
  ...[14, 35, 21, 42].map((seed, i) =>
    p.drawing(`scene/cloud_${i + 1}`, 660, 600, () => p.at(290, 250, cloud(520, seed)), { density: 0.8 }),
  ),
  p.drawing('scene/beams', 960, 1707, beams, { density: 0.3, additive: true }),
];

const [large, small] = [150, 44].map((size) => ({ size, wide: 1.12, opacity: 0.85 }));

/** What lies in the sea of the level map. */
export const isles = (): Drawing[] => [
  ...[3, 14, 27, 41, 66].map((seed, i) => isle(`scene/island_${i + 1}`, { ...large, seed }, 0.8)),
  isle('scene/island_6', { ...small, seed: 91 }, 0.8),
  // A large one and a small one for each other ground of the levels.
  ...(['snow', 'sand', 'ash', 'city'] as const).flatMap((ground) => [
    isle(`scene/island_${ground}_1`, { ...large, seed: 27, ground }, 0.5),
    isle(`scene/island_${ground}_2`, { ...small, seed: 91, ground }, 0.5),
  ]),
  // Colours a stretch of the sea; the next stretch begins where this one fades.
  p.drawing(
    'scene/tint',
    16,
    400,
    () =>
      p.fill(
        p.box(0, 0, 16, 400),
        p.linear([
          ['#fff', 0, 0],
          ['#fff', 0.475, 1],
          ['#fff', 0.525, 1],
          ['#fff', 1, 0],
        ]),
      ),
    { insets: [4, 190, 4, 190], density: 0.5 },
  ),
];

/** What surrounds the plane of the hall; rays and lights for rewards; chests. */
export const stage = (): Drawing[] => [
  p.drawing('hall/trail', 22, 380, trail, { density: 0.5 }),
  p.drawing('hall/ring', 680, 680, () => p.at(340, 340, aimRing()), { density: 0.8 }),
  p.drawing('scene/rays', 1640, 1640, () => p.at(820, 820, rays(820, 20)), { density: 0.45 }),
  p.drawing('scene/awning', 960, 210, awning),
  p.drawing('fx/gold', 256, 256, () => glow(128, '#FFB52E'), { additive: true, density: 0.5 }),
  p.drawing('fx/cyan', 256, 256, () => glow(128, '#38C6F4'), { additive: true, density: 0.5 }),
  p.drawing('fx/white', 256, 256, () => glow(128, '#FFFFFF'), { additive: true, density: 0.5 }),
  p.drawing('fx/spark', 64, 64, () => p.fill(spark(32), '#fff')),
  p.drawing('fx/laurel', 310, 170, () => p.at(12, 88, laurel())),
  p.drawing('fx/badge', 136, 136, () => p.at(68, 68, badge())),
  p.drawing('fx/wing', 530, 304, () => p.at(76, 102, wing(0.24), 1.6)),
  p.drawing('fx/pad_gold', 300, 260, () => p.at(150, 210, pad(250, p.gold))),
  p.drawing('fx/pad_cyan', 300, 260, () => p.at(150, 210, pad(250, p.rim))),
  ...Object.entries({ blue: blueChest, violet: violetChest, steel: steelChest }).flatMap(([name, look]) =>
    (['closed', 'ajar', 'open'] as const).map((state) =>
      p.drawing(`chest/${name}_${state}`, 290, 280, () => p.at(145, 152, bigChest(state, look))),
    ),
  ),
];
