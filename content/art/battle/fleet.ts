/*
 * Gathers the enemy's craft into one table whose keys look like prefab_enemy_1001. They come from
 * three places: the ready ones in enemies, planes rolled from a class and a seed, and the mine,
 * rocket and gift carrier put together here. All of it is built once while the module loads, so
 * the builders have to be defined above the table that calls them. In the shapes, y runs from the
 * nose at negative numbers to the tail: the rocket starts at -68 and has its engine at 58. Ready
 * craft are entered as they are, not copied, so a change made in place would also reach enemies.
 */
import { type Point, ring } from '../svg';
import { chevron, type Craft, stripe } from './craft';
import { enemies } from './enemies';
import { type PlaneKind, rollPlane } from './generator';
import { type PaintName, paints, type Tone } from './paints';

/** A ball of explosives on four stubs. */
const mine = (paint: PaintName): Craft => ({
  paint: paints[paint],
  length: 54,
  width: 25,
  stations: [
    [-27, 3],
    [-22, 14],
    [-12, 22],
    [0, 25],
    [12, 22],
    [22, 14],
    [27, 3],
  ],
  marks: [['trim', stripe(-16, 6)]],
  wings: [
    {
      x: 12,
      y: -26,
      chord: 16,
      span: 37,
      sweep: -4,
      tip: 8,
      radius: 2,
      fill: 'panel',
      bands: [[0.6, 1.4, 'trim']],
    },
    {
      x: 12,
      y: 10,
      chord: 16,
      span: 37,
      sweep: 10,
      tip: 8,
      radius: 2,
      fill: 'panel',
      bands: [[0.6, 1.4, 'trim']],
    },
  ],
  armour: [{ single: true, outline: ring(0, 2, 16, 8, Math.PI / 8, 3), bevel: 2.4 }],
  eyes: [[0, 2, 7, '#FF4A3C']],
});

/** Nothing but a warhead and an engine, in the yellow and black that no plane has: its touch is the end. */
const rocket = (warhead: Tone): Craft => ({
  paint: { ...paints.iron, hull: '#FFE01A', panel: '#15121C', trim: warhead, dark: '#15121C' },
  length: 132,
  width: 15,
  stations: [
    [-68, 1],
    [-64, 7],
    [-54, 13],
    [-42, 15.5],
    [-32, 15.5],
    [-24, 12.5],
    [34, 12.5],
    [52, 11],
    [62, 9],
  ],
  rings: [-24, 36],
  marks: [
    ['trim', stripe(-70, 44)],
    ...[-6, 18].map((y): [Tone, Point[]] => ['panel', chevron(y, 9, 9, 16)]),
  ],
  engines: [[0, 58, 17, 92]],
  wings: [
    { x: 8, y: 22, chord: 36, span: 34, sweep: 28, tip: 14, radius: 2, fill: 'hull', edge: ['panel', 5] },
  ],
});

/** Carries a crate with a gift. */
const carrier: Craft = {
  ...enemies.twinfan,
  paint: { ...paints.sand, panel: '#3E7A58', trim: '#FFE07A', glass: '#8CF0B4' },
  armour: [
    {
      single: true,
      fill: 'trim',
      bevel: 2.6,
      outline: [
        [-17, 2, 3],
        [17, 2, 3],
        [17, 34, 3],
        [-17, 34, 3],
      ],
    },
  ],
  vents: [[0, 12, 22, 3, 5]],
};

/**
 * The seed settles the whole shape, so changing it gives a different plane and not a variation. A
 * seed belongs to its class: 16 is used for light, medium and heavy, with three different results.
 * A paint given here replaces only the colours, because the generator makes the same rolls with or
 * without it.
 */
const rolled = (kind: PlaneKind, seed: number, paint?: PaintName) => rollPlane(kind, seed, paint);
/**
 * Copies only the outer object, so the source keeps its own paint: enemies.cross is entered
 * unchanged as 2006 and in jade as 3201. Wings, marks and other lists are still shared by both, so
 * they must not be altered in place.
 */
const repaint = (craft: Craft, paint: PaintName): Craft => ({ ...craft, paint: paints[paint] });

/** The enemy's planes by the number of their kind. */
const kinds: Record<number, Craft> = {
  1001: enemies.fighter,
  1002: enemies.dart,
  1003: enemies.scout,
  1004: rolled('light', 18, 'sand'),
  // It overtakes the player on both sides: in steel, one would take it for a wing man.
  1011: repaint(rolled('light', 16), 'rust'),
  1012: enemies.fork,
  1013: rolled('light', 14),
  1021: rolled('light', 27, 'jade'),
  1022: rolled('light', 25),
  1023: rolled('light', 38),
  1024: rolled('light', 43),
  1031: mine('rust'),
  1032: mine('violet'),
  1033: mine('sand'),
  1041: rolled('light', 29, 'rust'),
  1042: rolled('light', 41),
  1043: rolled('light', 28, 'sand'),
  1051: mine('iron'),
  1061: rocket('#FF2338'),
  1062: rocket('#FF1F9C'),
  1071: rolled('light', 22, 'jade'),
  1072: rolled('light', 37),
  1073: rolled('light', 17),
  1074: rolled('light', 33, 'sand'),

  2001: enemies.delta,
  2005: enemies.wing,
  2006: enemies.cross,
  2007: rolled('medium', 11),

  3011: enemies.twinboom,
  3021: enemies.twinfan,
  3031: rolled('medium', 20),
  3041: rolled('medium', 19, 'jade'),
  3051: rolled('medium', 13, 'rust'),
  3061: rolled('medium', 34, 'sand'),
  3062: rolled('medium', 35),
  3071: rolled('medium', 24, 'violet'),
  3101: rolled('medium', 23, 'jade'),
  3102: rolled('medium', 29, 'iron'),
  3111: rolled('medium', 17, 'rust'),
  3121: enemies.bomber,
  3122: rolled('medium', 16),
  3131: rolled('medium', 15, 'sand'),
  3141: enemies.carrier,
  3151: rolled('medium', 40, 'jade'),
  3161: rolled('heavy', 10),
  3171: rolled('medium', 37, 'iron'),
  3181: rolled('heavy', 13),
  3191: rolled('medium', 33, 'violet'),
  3201: repaint(enemies.cross, 'jade'),
  3211: enemies.fortress,
  3999: carrier,

  7001: rolled('heavy', 9),
  7002: rolled('heavy', 17, 'violet'),
  7003: rolled('heavy', 16, 'sand'),
  7004: rolled('heavy', 18, 'jade'),
};

/** The enemy's planes by the name of their prefab. */
export const enemyPlanes: Record<string, Craft> = Object.fromEntries(
  Object.entries(kinds).map(([kind, craft]) => [`prefab_enemy_${kind}`, craft]),
);
