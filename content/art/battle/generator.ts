/*
 * Turns a class, a seed and perhaps a paint into a Craft. The class sets the bounds; rollPlane
 * first rolls the measures, then the wing and engines, then a set of extras, and last the face and
 * vents. All rolls come from one sequence, so their order and number are part of the result:
 * adding, removing or moving one changes everything rolled after it, and with it the planes whose
 * seeds are already in use. Lengths along the plane are negative towards the nose.
 */
import { lerp, random } from '../svg';
import type { Craft } from './craft';
import { paints, type PaintName } from './paints';
import type { Wing } from './parts';

type Range = [number, number];

/** Within which bounds a plane of a class is rolled. Chord in parts of the length, sweep in parts of the span. */
interface Kind {
  length: Range;
  width: Range;
  span: Range;
  chord: Range;
  sweep: Range;
  tip: Range;
  engine: Range;
  /**
   * How many different extras are rolled; it must not exceed the number the class can choose from.
   */
  extras: number;
}

/**
 * Using satisfies checks the bounds but keeps the three names, from which PlaneKind is made.
 */
const kinds = {
  light: {
    length: [58, 92],
    width: [8, 12],
    span: [28, 50],
    chord: [0.34, 0.55],
    sweep: [-0.5, 0.9],
    tip: [0.28, 0.5],
    engine: [8, 11],
    extras: 1,
  },
  medium: {
    length: [92, 128],
    width: [11, 16],
    span: [50, 82],
    chord: [0.32, 0.62],
    sweep: [-0.38, 0.85],
    tip: [0.24, 0.5],
    engine: [10, 14],
    extras: 2,
  },
  heavy: {
    length: [150, 210],
    width: [20, 28],
    span: [98, 142],
    chord: [0.3, 0.5],
    sweep: [0.1, 0.45],
    tip: [0.34, 0.55],
    engine: [13, 17],
    extras: 4,
  },
} satisfies Record<string, Kind>;

export type PlaneKind = keyof typeof kinds;

/**
 * The order matters: a class chooses from the beginning of this list.
 */
const extras = ['tail', 'booms', 'guns', 'missiles', 'fins', 'fans', 'armour', 'turrets'] as const;

/** A plane from its class and a seed: the same ones give the same plane. */
export function rollPlane(name: PlaneKind, seed: number, paintName?: PaintName): Craft {
  const kind = kinds[name];
  const heavy = name === 'heavy';
  // Light and heavy share an offset, so with equal seeds they start from the same sequence and
  // differ by their bounds.
  const chance = random(seed * 7919 + { light: 155, medium: 186, heavy: 155 }[name]);
  const within = ([from, to]: number[]) => lerp(from, to, chance());
  const oneOf = <T>(list: readonly T[]) => list[Math.floor(chance() * list.length)];

  // Rolled even when a paint is given, so that the paint never changes the shape.
  const rolledPaint = oneOf(['iron', 'rust', 'violet'] as const);
  const paint = paints[paintName ?? rolledPaint];
  const [length, width, span] = [within(kind.length), within(kind.width), within(kind.span)];
  const chord = length * within(kind.chord);
  const sweep = span * within(kind.sweep);
  const tip = chord * within(kind.tip);
  // Wings swept forwards are set further back to make up for it. With length 80, chord 40 and
  // sweep -20 this is -9.6 - 4.8 + 7 = -7.4; with sweep 20 it is -14.4.
  const y = -length * 0.12 - chord * 0.12 - Math.min(0, sweep) * 0.35;
  const craft: Craft = {
    paint,
    length,
    width,
    nose: within([0.08, 0.75]),
    waist: within([0, 0.35]),
    tail: within([0.4, 0.75]),
    rings: [-length * 0.26, length * 0.12],
  };

  const band = within([0.52, 0.76]);
  // Bends are rolled for a span of 80 and scaled to the real one.
  const push = span / 80;
  const wing: Wing = {
    ...{ x: width * 0.6, y, chord, span, sweep, tip, radius: heavy ? 6 : 3 },
    kink: chance() < 0.5 ? [within([0.3, 0.5]), within([-9, 7]) * push] : undefined,
    backKink: chance() < 0.5 ? [0.5, within([-12, 5]) * push] : undefined,
    fill: chance() < 0.25 ? 'panel' : 'hull',
    flap: heavy || chance() < 0.5 ? [0.2, 0.46] : undefined,
  };
  wing.bands = [
    [band, 1.5, wing.fill === 'panel' ? oneOf(['hull', 'trim']) : oneOf(['panel', 'panel', 'trim'])],
  ];
  if (chance() < 0.4) wing.edge = [oneOf(['trim', 'panel']), span / 18];
  // Has to follow the assignment of bands above, which would otherwise discard this one.
  if (chance() < 0.5) wing.bands.push([band - 0.06, band - 0.025, 'trim']);

  const engine = within(kind.engine);
  // A heavy plane is a twin without a roll.
  const twin = heavy || chance() < 0.45;
  craft.engines = [[twin ? width * within([0.7, 1]) : 0, length * 0.43, engine, engine * 2.3]];

  const choice = extras.slice(0, { light: 5, medium: 6, heavy: 8 }[name]);
  const fitted = new Set<(typeof extras)[number]>();
  // Repeats until enough different extras are found, since the set ignores duplicates.
  while (fitted.size < kind.extras) fitted.add(oneOf(choice));
  if (heavy) fitted.add('booms');
  // Fans sit at the ends of a shortened, nearly straight wing: a span of 80 becomes 57.6, with
  // fans of 28.8. Booms are dropped before their turn comes below, so such a plane may have one
  // extra less.
  if (fitted.has('fans') && !heavy) {
    Object.assign(wing, { span: span * 0.72, sweep: 2, kink: undefined, backKink: undefined });
    craft.fans = [[wing.span, y + chord * 0.5, span * 0.36]];
    fitted.delete('booms');
  }

  craft.wings = [wing];
  if (fitted.has('tail')) {
    craft.wings.unshift({
      ...{ x: width * 0.5, y: length * 0.24, chord: length * 0.2, span: span * within([0.42, 0.62]) },
      ...{ sweep: length * within([0.02, 0.18]), tip: length * 0.1, radius: 2, fill: 'panel' },
      bands: chance() < 0.4 ? [[0.72, 1.4, 'trim']] : [],
    });
  }
  if (fitted.has('booms')) {
    // The booms start from the wing's front edge, 0.4 of the way along its sweep.
    const [x, half, top] = [span * within([0.34, 0.48]), width * within([0.42, 0.6]), y + sweep * 0.4];
    craft.booms = [
      {
        x,
        stations: [
          [top - length * 0.1, half * 0.4],
          [top, half * 0.9],
          [top + chord * 0.7, half],
          [top + chord * 1.1, half * 0.8],
        ],
        fill: chance() < 0.6 ? 'panel' : 'hull',
        rings: [top + chord * 0.3],
      },
    ];
    // Adds to the engines set above and places this one near the boom's rear end.
    if (twin) craft.engines.push([x, top + chord * 1.05, half * 1.3, half * 2.8]);
  }
  // The height of the wing's front edge at a part of the span, so that weapons follow the sweep.
  const shoulder = (at: number) => y + sweep * at;
  if (fitted.has('guns')) {
    craft.guns = [[span * within([0.3, 0.8]), shoulder(0.5) - length * 0.16, length * 0.3, heavy ? 8 : 4.5]];
  }
  if (fitted.has('missiles')) {
    const calibre = heavy ? 9 : 6;
    craft.missiles = [
      [span * 0.5, shoulder(0.5) - 6, length * 0.28, calibre],
      [span * 0.72, shoulder(0.72) - 4, length * 0.25, calibre],
    ];
  }
  if (fitted.has('fins')) {
    craft.fins = [[width * 1.1, length * 0.14, length * 0.26, 4, chance() < 0.5 ? 'trim' : 'panel']];
  }
  if (fitted.has('armour')) {
    const half = width * 0.68;
    craft.armour = [
      {
        single: true,
        bevel: 3,
        outline: [
          [0, -length * 0.14, 6],
          [half, -length * 0.06, 4],
          [half, length * 0.2, 4],
          [0, length * 0.27, 6],
          [-half, length * 0.2, 4],
          [-half, -length * 0.06, 4],
        ],
      },
    ];
  }
  if (fitted.has('turrets')) craft.turrets = [[span * 0.66, shoulder(0.66) + tip * 0.7, span * 0.12]];

  // One roll picks exactly one face: canopy 40%, visor 30%, eyes 30%.
  const face = chance();
  if (face < 0.4) craft.canopy = [-length * 0.17, length * 0.27, width * 0.95];
  else if (face < 0.7) craft.visor = [-length * 0.24, width * 1.2, width];
  else craft.eyes = [[0, -length * 0.18, width * 0.46]];
  if (chance() < 0.5) craft.vents = [[0, length * 0.02, width, 3, heavy ? 6 : 4]];
  return craft;
}
