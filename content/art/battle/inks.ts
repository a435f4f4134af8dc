import { type Stop, glow } from '../svg';

/** The colours of a shot from its middle outwards. */
export interface Ink {
  pale: string;
  body: string;
  rim: string;
  halo: string;
}

/** The player's shots have rims of their own hue, the enemy's dark ones: so one tells them apart. */
export const inks = {
  cyan: { pale: '#BFF4FF', body: '#35CCFF', rim: '#0C4FBC', halo: '#27B4FF' },
  gold: { pale: '#FFFBDC', body: '#FFF07E', rim: '#CFA83A', halo: '#FFDC4E' },
  mint: { pale: '#D6FFE6', body: '#4FF0A6', rim: '#0C7A5C', halo: '#2FDC96' },
  azure: { pale: '#D8F4FF', body: '#46BCFF', rim: '#0D48CC', halo: '#2496FF' },
  lilac: { pale: '#E8ECFF', body: '#A6B4FF', rim: '#3444CC', halo: '#6C80FF' },
  snow: { pale: '#FFFFFF', body: '#C4E8FF', rim: '#2F74B8', halo: '#8CCFFF' },
  magenta: { pale: '#FFC4E2', body: '#FF2C8E', rim: '#2A0222', halo: '#FF1583' },
  orange: { pale: '#FFE0B0', body: '#FF7A1A', rim: '#2C0A00', halo: '#FF4E00' },
  violet: { pale: '#F0D6FF', body: '#B74DFF', rim: '#1C0434', halo: '#B23CFF' },
} satisfies Record<string, Ink>;

export type InkName = keyof typeof inks;

const haloStops = (color: string, opacity: number): Stop[] => [
  [0, color, opacity],
  [0.5, color, opacity * 0.62],
  [0.74, color, opacity * 0.22],
  [1, color, 0],
];

/** Night round a shot of the enemy: it stands out on every ground, a glowing one too. */
export const gloom = (rx: number, ry: number, { rim }: Ink) =>
  glow(0, 0, rx, ry, [
    [0, rim, 0.95],
    [0.66, rim, 0.72],
    [1, rim, 0],
  ]);

/** The soft light round a shot. */
export const halo = (rx: number, ry: number, { halo: color }: Ink, opacity = 0.5) =>
  glow(0, 0, rx, ry, haloStops(color, opacity));
