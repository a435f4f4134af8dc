/*
 * Holds the ten wing planes as plain data, so nothing is drawn here. When the module loads,
 * `painted` and `stripe` work out a few values, and everything else is written out as numbers.
 * Each record has the shape that `craftSprites` hands to `reachOf` for the size of the picture and
 * to `drawCraft` for its content, so a longer wing or gun here also bears on the size of the
 * plane's picture and shadow. Heights grow downwards: guns and noses have negative ones, engines
 * positive ones. The first three planes share the `paints.hero` object itself, while the other
 * seven each get a paint of their own.
 */
import { type Craft, stripe } from './craft';
import { type Paint, paints } from './paints';

/**
 * Lays the given colours over a copy of the hero's paint, so `paints.hero` stays as it was and
 * whatever isn't named comes from it. `prefab_winman_110`, for example, names `dark` and `glow`
 * and keeps the hero's `panel` and `trim`. The copy is made once, at load. A key given as
 * undefined would still replace the hero's colour, so leave a key out to inherit it. Colours in
 * `eyes` are written separately and don't follow the paint: in `prefab_winman_104` the eye repeats
 * the `glow` '#C79BFF' by hand, so both have to be changed together.
 */
const painted = (paint: Partial<Paint>): Paint => ({ ...paints.hero, ...paint });

/** The planes that fly beside the player, by the name of their prefab. */
export const wingMen: Record<string, Craft> = {
  /** The first: short swept wings with plates at their ends. */
  prefab_winman_101: {
    paint: paints.hero,
    ...{ length: 60, width: 10, nose: 0.45, waist: 0, tail: 0.6 },
    engines: [[0, 22, 10, 26]],
    guns: [[0, -34, 20, 6]],
    wings: [
      {
        x: 6,
        y: -10,
        chord: 28,
        span: 32,
        sweep: 18,
        tip: 12,
        radius: 2,
        edge: ['trim', 3],
        bands: [[0.5, 1.4, 'panel']],
      },
    ],
    fins: [[30, -4, 34, 4]],
    eyes: [[0, -6, 5.5, '#35CCFF']],
  },
  /** On two lift fans. */
  prefab_winman_102: {
    paint: paints.hero,
    ...{ length: 54, width: 9, nose: 0.5, waist: 0, tail: 0.7 },
    engines: [[0, 24, 11, 24]],
    guns: [[0, -34, 16, 6]],
    wings: [{ x: 4, y: -8, chord: 20, span: 22, sweep: 0, tip: 18, radius: 2 }],
    fans: [[22, 2, 14]],
    eyes: [[0, -8, 5, '#35CCFF']],
  },
  /** Wings that reach forward. */
  prefab_winman_103: {
    paint: paints.hero,
    ...{ length: 50, width: 11, nose: 0.6, waist: 0.1, tail: 0.7 },
    engines: [[10, 22, 8, 24]],
    wings: [
      {
        x: 6,
        y: -4,
        chord: 26,
        span: 36,
        sweep: -26,
        tip: 12,
        kink: [0.5, 6],
        radius: 2,
        edge: ['trim', 3],
        bands: [[0.55, 1.5, 'panel']],
      },
      { x: 6, y: 10, chord: 14, span: 24, sweep: 14, tip: 7, fill: 'panel' },
    ],
    eyes: [[0, -8, 6, '#35CCFF']],
  },
  /** An arrow head. */
  prefab_winman_104: {
    paint: painted({ panel: '#7C3FE0', trim: '#FF7AD0', glow: '#C79BFF' }),
    ...{ length: 66, width: 8, nose: 0.1, waist: 0, tail: 0.8 },
    engines: [[0, 28, 10, 30]],
    guns: [[17, -14, 20, 4.5]],
    wings: [
      {
        x: 4,
        y: -20,
        chord: 46,
        span: 34,
        sweep: 40,
        tip: 10,
        radius: 2,
        edge: ['trim', 3],
        bands: [[0.45, 1.4, 'panel', -0.1]],
      },
    ],
    eyes: [[0, -2, 5, '#C79BFF']],
  },
  /** Two small hulls. */
  prefab_winman_105: {
    paint: painted({ panel: '#0E9C8E', trim: '#B9F25A', glow: '#5FFFC8' }),
    ...{ length: 40, width: 9, nose: 0.6, waist: 0, tail: 0.6 },
    engines: [[17, 22, 8, 24]],
    guns: [[17, -42, 18, 4.5]],
    wings: [
      { x: 4, y: -8, chord: 20, span: 34, sweep: 10, tip: 12, radius: 2, bands: [[0.66, 1.4, 'panel']] },
    ],
    booms: [
      {
        x: 17,
        stations: [
          [-30, 1.5],
          [-20, 5],
          [4, 6.5],
          [24, 5],
        ],
        band: [-8, 6, 'panel'],
      },
    ],
    eyes: [[0, -4, 5.5, '#5FFFC8']],
  },
  /** A gun with wings. */
  prefab_winman_106: {
    paint: painted({ panel: '#2B3A66', trim: '#FFB02E', glow: '#FFB45A' }),
    ...{ length: 52, width: 11, nose: 0.7, waist: 0, tail: 0.7 },
    engines: [[0, 24, 13, 26]],
    guns: [[0, -50, 34, 10]],
    wings: [
      {
        x: 6,
        y: -6,
        chord: 28,
        span: 34,
        sweep: 6,
        tip: 18,
        radius: 3,
        fill: 'panel',
        bands: [[0.66, 1.4, 'trim']],
      },
    ],
    armour: [
      {
        outline: [
          [8, -14, 3],
          [17, -6, 3],
          [17, 16, 3],
          [8, 20, 3],
        ],
        fill: 'hull',
      },
    ],
    eyes: [[0, 0, 5, '#FFB02E']],
  },
  /** Four blades. */
  prefab_winman_107: {
    paint: painted({ panel: '#D9304C', trim: '#FFC23E', glow: '#FF9A5A' }),
    ...{ length: 52, width: 9, nose: 0.3, waist: 0, tail: 0.7 },
    engines: [[0, 24, 10, 28]],
    guns: [[33, -36, 24, 4.5]],
    wings: [
      {
        x: 5,
        y: -2,
        chord: 18,
        span: 36,
        sweep: -16,
        tip: 8,
        radius: 2,
        edge: ['trim', 2.6],
        bands: [[0.5, 1.4, 'panel']],
      },
      { x: 5, y: 8, chord: 18, span: 32, sweep: 18, tip: 8, radius: 2, fill: 'panel' },
    ],
    eyes: [[0, -6, 5, '#FFC23E']],
  },
  /** A broad shield of a wing. */
  prefab_winman_108: {
    paint: painted({ panel: '#1FA868', trim: '#8CF0B4', glow: '#7CFFC0' }),
    ...{ length: 48, width: 10, nose: 0.6, waist: 0, tail: 0.6 },
    engines: [[9, 20, 8, 24]],
    guns: [[20, -24, 18, 4.5]],
    wings: [
      {
        x: 3,
        y: -18,
        chord: 38,
        span: 36,
        sweep: 12,
        tip: 18,
        radius: 9,
        kink: [0.5, -5],
        edge: ['trim', 3],
        bands: [[0.6, 1.5, 'panel']],
      },
    ],
    eyes: [[0, -6, 5.5, '#7CFFC0']],
  },
  /** Slender and quick. */
  prefab_winman_109: {
    paint: painted({ panel: '#1B2340', trim: '#FFE14A', glow: '#FFE98A' }),
    ...{ length: 74, width: 8, nose: 0.05, waist: 0.1, tail: 0.8 },
    marks: [['trim', stripe(-40, 12)]],
    engines: [[0, 32, 10, 34]],
    wings: [
      {
        x: 4,
        y: -6,
        chord: 30,
        span: 32,
        sweep: 34,
        tip: 8,
        radius: 2,
        edge: ['trim', 3],
        bands: [[0.4, 1.5, 'panel', -0.1]],
      },
      { x: 4, y: -24, chord: 8, span: 16, sweep: 8, tip: 4, radius: 1, fill: 'panel' },
    ],
    eyes: [[0, -8, 4.5, '#FFE14A']],
  },
  /** Gilded, with blades of light. */
  prefab_winman_110: {
    paint: painted({ dark: '#6B4A12', glow: '#5FE8FF' }),
    ...{ length: 58, width: 10, nose: 0.4, waist: 0, tail: 0.6 },
    feathers: [
      [20, 4, 66, 30, 7],
      [18, 10, 96, 26, 6],
    ],
    engines: [[8, 24, 8, 28]],
    guns: [[18, -26, 18, 4.5]],
    wings: [
      {
        x: 5,
        y: -14,
        chord: 32,
        span: 34,
        sweep: 20,
        tip: 9,
        radius: 2,
        edge: ['trim', 3.6],
        bands: [
          [0.4, 0.76, 'panel', -0.1],
          [0.76, 1.5, 'trim', -0.1],
        ],
      },
    ],
    eyes: [[0, -6, 5.5, '#46DFFF']],
  },
};
