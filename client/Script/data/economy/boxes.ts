import { equipIds } from './armoury';
import { planeIds, qualities, shardOf } from './fleet';

/** Each box gives one of these with equal chances; family n has the ids 100000 + 10 n + quality. */
const content: ((quality: number) => number[])[] = [
  // Any equipment but the gun that every pilot starts with.
  (quality) => equipIds(undefined, quality).filter((id) => id !== 10110 + quality),
  (quality) => equipIds(1, quality),
  (quality) => equipIds(2, quality),
  (quality) => equipIds(3, quality),
  (quality) => equipIds(4, quality),
  (quality) => equipIds(5, quality),
  (quality) => planeIds(quality),
  (quality) => planeIds(quality).map(shardOf),
];

export function boxIds(): number[] {
  return content.flatMap((_, family) => qualities.map((quality) => 100000 + family * 10 + quality));
}

export function boxContent(id: number): number[] {
  return content[Math.floor(id / 10) % 10]!(id % 10);
}
