import { equipIds } from './armoury';
import { planeIds, qualities, shardOf } from './fleet';

/** The gun that every pilot starts with does a third of what others of its quality do. */
const isFirstGun = (id: number) => Math.floor(id / 10) === 1011;

/** Each box gives one of these with equal chances; family n has the ids 100000 + 10 n + quality. */
const content: ((quality: number) => number[])[] = [
  (quality) => equipIds(undefined, quality).filter((id) => !isFirstGun(id)),
  // Who gets a better gun wants to feel it.
  (quality) => equipIds(1, quality).filter((id) => quality === 1 || !isFirstGun(id)),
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
