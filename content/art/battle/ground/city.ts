/*
 * Draws the city as one SVG string from three layers, streets, roofs and lights, which the helpers
 * inside city fill and the last step joins in that order. One sample of density turns each block
 * into a park or a set of houses. The helpers share a single chance, so an extra call anywhere
 * shifts the numbers of whatever is drawn later. The river and its bridges go over the finished
 * blocks, and a dark sheet dims the whole.
 */
import { lerp, lit, n, radial, random } from '../../svg';
import { backdrop, disc, hills, ownSeed, tile, varied } from './Relief';

/**
 * The street takes the first 17 units of each block, along its top and left edges.
 */
const [columns, rows, street] = [5, 10, 17];
const [blockWidth, blockHeight] = [tile.width / columns, tile.height / rows];

/** A city at night: streets with cars, roofs cut out of each block, parks, and a river under bridges. */
export function city(): string {
  const chance = random(ownSeed(4));
  const density = hills(41, 340, 3);
  const streets: string[] = [];
  const roofs: string[] = [];
  const lights: string[] = [];

  // One car for every 26 units of street. Odd cars take the lane at 4 with orange light, even ones
  // the lane at 10 in red, and both fit into the street's 17 units.
  const cars = (x: number, y: number, length: number, down: boolean) => {
    for (let i = 0; i < length / 26; i++) {
      const [along, lane] = [chance() * length, i % 2 ? 4 : 10];
      const [carLength, opacity] = [5 + chance() * 9, 0.25 + chance() * 0.4];
      const place = down
        ? `x="${n(x + lane)}" y="${n(y + along)}" width="2.2" height="${n(carLength)}"`
        : `x="${n(x + along)}" y="${n(y + lane)}" width="${n(carLength)}" height="2.2"`;
      streets.push(`<rect ${place} rx="1" fill="${i % 2 ? '#FFD29A' : '#FF7070'}" opacity="${n(opacity)}"/>`);
    }
  };
  for (let j = 0; j < rows; j++) {
    streets.push(`<rect y="${n(j * blockHeight)}" width="${tile.width}" height="${street}" fill="#222F5E"/>`);
    cars(0, j * blockHeight, tile.width, false);
  }
  for (let i = 0; i < columns; i++) {
    streets.push(`<rect x="${n(i * blockWidth)}" width="${street}" height="${tile.height}" fill="#222F5E"/>`);
    // Cars start at least 20 units above the lower edge and are shorter than 14, so none is cut
    // where the tile ends.
    cars(i * blockWidth, 0, tile.height - 20, true);
  }

  const house = (x: number, y: number, w: number, h: number, crowded: number) => {
    // Multiplying two draws makes low houses common and towers rare. With crowded at 0.6 the
    // height runs from 5 to 31, and a house above 20 also gets the blue glare and red lamp below.
    const height = 5 + chance() * chance() * 26 * (0.4 + crowded);
    const base = ['#23356B', '#2A3C74', '#213064', '#2E3F6E'][Math.floor(chance() * 4)];
    const color = lit(base, -0.16 + chance() * 0.16);
    // The shadow falls right and down in proportion to the height, and the bright line follows the
    // left and top edges, so the light comes from above left.
    roofs.push(
      `<path d="M${n(x)} ${n(y + h)}l${n(height * 0.7)} ${n(height)}H${n(x + w + height * 0.7)}V${n(y + height)}L${n(x + w)} ${n(y)}Z" fill="#050A20" opacity=".5"/>`,
      `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" fill="${color}"/>`,
      `<path d="M${n(x + 0.8)} ${n(y + h)}V${n(y + 0.8)}H${n(x + w)}" fill="none" stroke="#9DBBFF" stroke-opacity="${n(0.16 + height * 0.012)}" stroke-width="1.8"/>`,
      `<rect x="${n(x + 6)}" y="${n(y + 6)}" width="${n(w - 12)}" height="${n(h - 12)}" fill="#0A1230" opacity=".18"/>`,
    );
    for (let i = Math.floor(chance() * 3); i > 0; i--) {
      const [bx, by] = [x + 9 + chance() * (w - 26), y + 9 + chance() * (h - 24)];
      roofs.push(
        `<rect x="${n(bx)}" y="${n(by)}" width="${n(6 + chance() * 9)}" height="${n(5 + chance() * 8)}" fill="${lit(color, 0.13)}"/>`,
      );
    }
    if (chance() < 0.34) {
      const neon = ['#FFC98A', '#62D8FF', '#FF86C8'][Math.floor(chance() * 3)];
      lights.push(
        `<path d="M${n(x + 3)} ${n(y + h - 2)}h${n((w - 6) * (0.4 + chance() * 0.6))}" stroke="${neon}" stroke-width="2.4" opacity=".6"/>`,
      );
    }
    if (height > 20) {
      const [cx, cy] = [x + w / 2, y + h / 2];
      const glare = radial(cx, cy, 30, [
        [0, '#56B8FF', 0.26],
        [1, '#56B8FF', 0],
      ]);
      lights.push(disc(cx, cy, 30, glare), disc(cx, cy, 2.2, '#FF8A8A'));
    }
  };

  /** Cuts a block in two until the pieces are as small as houses. */
  const divide = (x: number, y: number, w: number, h: number, crowded: number): void => {
    // Crowded blocks get smaller houses: at 0.5 the limit lies between 34 and 76, at 0.9 between
    // 34 and 48. It is drawn anew for each piece.
    const smallest = 34 + 70 * chance() * (1.1 - crowded);
    if (Math.max(w, h) <= smallest * 1.5) return house(x + 2.5, y + 2.5, w - 5, h - 5, crowded);
    const part = 0.36 + chance() * 0.28;
    if (w > h) {
      // The left or upper piece goes first, so that later roofs cover the shadows falling on them
      // from the left and from above.
      divide(x, y, w * part, h, crowded);
      divide(x + w * part, y, w * (1 - part), h, crowded);
    } else {
      divide(x, y, w, h * part, crowded);
      divide(x, y + h * part, w, h * (1 - part), crowded);
    }
  };

  const park = (x: number, y: number, w: number, h: number) => {
    roofs.push(`<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" rx="14" fill="#173F52"/>`);
    for (let i = 0; i < 46; i++) {
      const [tx, ty, r] = [x + 10 + chance() * (w - 20), y + 10 + chance() * (h - 20), 4 + chance() * 6];
      roofs.push(
        disc(tx + 2, ty + 3, r, '#0A1E30', 0.5) +
          disc(tx, ty, r, '#1F5460') +
          disc(tx - r * 0.3, ty - r * 0.3, r * 0.5, '#3B7C80', 0.7),
      );
    }
  };

  for (let j = 0; j < rows; j++) {
    for (let i = 0; i < columns; i++) {
      // The 20 clears the street and leaves a gap of 3; the 23 leaves the same gap at the far
      // side.
      const [x, y, w, h] = [i * blockWidth + 20, j * blockHeight + 20, blockWidth - 23, blockHeight - 23];
      const crowded = density(i * blockWidth + 96, j * blockHeight + 102);
      if (crowded < 0.38) park(x, y, w, h);
      else divide(x, y, w, h, crowded);
    }
  }
  return (
    backdrop('#141F45') +
    [streets, roofs, lights].map((layer) => layer.join('')).join('') +
    river() +
    `<rect width="${tile.width}" height="${tile.height}" fill="#0A1230" opacity=".3"/>`
  );
}

function river(): string {
  // Whole waves per tile give the same value at the top and bottom edges.
  const turn = (y: number, times: number) =>
    Math.sin((y / tile.height) * 2 * Math.PI * times + (times === 1 ? 1.1 : 0));
  // Starts at 0.67 of the tile's width. The variants below turn about that start, so they agree at
  // the edges: where this course is at 0.50, tile 1 has 0.85 and the other 0.62.
  const course = (_: number, y: number) => tile.width * (0.46 + 0.24 * turn(y, 1) + 0.05 * turn(y, 2));
  // On the other tiles it bends to the other side, or hardly at all.
  const bends = varied(course, (tile) => (x, y) => lerp(course(x, 0), course(x, y), tile === 1 ? -1 : 0.3));
  const middle = (y: number) => bends(0, y);
  const heights = Array.from({ length: 88 }, (_, i) => i * 24 - 32);
  // The outline runs down the left bank and back up the right one, hence the reversed list.
  const band = (half: number, shift = 0) => {
    const left = heights.map((y) => `${n(middle(y) - half + shift)} ${y}`);
    const right = heights.map((y) => `${n(middle(y) + half + shift)} ${y}`).reverse();
    return `M${[...left, ...right].join('L')}Z`;
  };
  // Bridges sit at the tops of rows, where the streets cross, and their 21 units hide the street's
  // 17.
  const bridges = [1, 4, 7].map((row) => {
    const [x, y] = [middle(row * blockHeight), row * blockHeight];
    return (
      `<path d="M${n(x - 78)} ${n(y + 30)}H${n(x + 82)}V${n(y + 14)}H${n(x - 78)}Z" fill="#050A20" opacity=".5"/>` +
      `<rect x="${n(x - 80)}" y="${n(y - 2)}" width="160" height="21" fill="#34457A"/>` +
      `<path d="M${n(x - 80)} ${n(y - 1)}H${n(x + 80)}" stroke="#9DBBFF" stroke-opacity=".5" stroke-width="2"/>` +
      `<path d="M${n(x - 76)} ${n(y + 8)}H${n(x + 76)}" stroke="#FFD29A" stroke-opacity=".7" stroke-width="2.2" stroke-dasharray="8 17"/>`
    );
  });
  return (
    `<path d="${band(62)}" fill="#2B3A6A"/><path d="${band(52)}" fill="#0B2746"/><path d="${band(44, 5)}" fill="#103457"/>` +
    `<path d="${band(57)}" fill="none" stroke="#FFD29A" stroke-opacity=".5" stroke-width="2.4" stroke-dasharray="3 21"/>` +
    bridges.join('')
  );
}
