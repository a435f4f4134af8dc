/** The colours of one machine. */
export interface Paint {
  hull: string;
  panel: string;
  trim: string;
  dark: string;
  glass: string;
  /** Exhaust, nozzles and lights. */
  glow: string;
  frame: string;
}

/** A colour of the machine's own paint by its name, or any other colour. */
export type Tone = keyof Paint | `#${string}`;

/**
 * A tone starting with '#' comes back unchanged and needs no entry in the paint, so '#4A5674'
 * stays '#4A5674'; a name such as 'hull' is looked up in the paint given. The cast is needed
 * because startsWith does not narrow the type.
 */
export const toneOf = (paint: Paint, tone: Tone) =>
  tone.startsWith('#') ? tone : paint[tone as keyof Paint];

/**
 * `satisfies` checks that each entry has the full set of colours, yet keeps the literal keys,
 * which a plain Record annotation would widen to string.
 */
export const paints = {
  hero: {
    hull: '#E9F0FA',
    panel: '#2257E6',
    trim: '#FFC23E',
    dark: '#2B3B68',
    glass: '#1787D8',
    glow: '#4FE0FF',
    frame: '#142650',
  },
  iron: {
    hull: '#8793B2',
    panel: '#D04A33',
    trim: '#FFA24A',
    dark: '#2B334A',
    glass: '#FFB03A',
    glow: '#FF9440',
    frame: '#1A1F30',
  },
  rust: {
    hull: '#D4553A',
    panel: '#56627F',
    trim: '#FFC05A',
    dark: '#3A2A33',
    glass: '#FFD05A',
    glow: '#FF9440',
    frame: '#25161C',
  },
  violet: {
    hull: '#8B62DC',
    panel: '#463F7C',
    trim: '#FF6FCB',
    dark: '#2A2248',
    glass: '#FF86E4',
    glow: '#FF62D6',
    frame: '#1E1636',
  },
  sand: {
    hull: '#C79A5A',
    panel: '#6B4A3C',
    trim: '#FF7A3C',
    dark: '#3A2E2C',
    glass: '#FF8A3A',
    glow: '#FF9440',
    frame: '#2A1E1A',
  },
  jade: {
    hull: '#4F9E80',
    panel: '#2C4A54',
    trim: '#D6EE6A',
    dark: '#1E3238',
    glass: '#E6FF7A',
    glow: '#B4FF5A',
    frame: '#10262A',
  },
} satisfies Record<string, Paint>;

/**
 * Derived from the keys above, so adding or renaming a paint changes this union with it.
 */
export type PaintName = keyof typeof paints;
