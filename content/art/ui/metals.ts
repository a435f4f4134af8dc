import * as p from './paint';

// Metals, from light to dark.
export const goldMetal = ['#FFF3B8', '#FFC64B', '#E08A12'];
export const oldGold = ['#FFD97A', '#F0A326', '#A85C08'];
export const steel = ['#F4F8FF', '#B3C2E0', '#5F7199'];
export const blue = ['#6FA0FF', '#2C6BFF', '#1B46C8'];

/** A part of gold, whose shade is brown. */
export const goldPart = (d: string, edge = 2.6, angle = 70, colors = goldMetal) =>
  p.part(d, p.linear(colors, angle), { edge, dark: '#7A3500' });

export const turned = (angle: number, body: string) => p.at(0, 0, body, 1, angle);
