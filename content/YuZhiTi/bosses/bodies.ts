import { type Point, vec } from 'engine';
import { ShapeType } from 'client/Tool/collision/Shape';
import type { BossKind } from 'client/Script/data/battle/bossKinds';
import { bosses } from 'content/art/battle/bosses';
import { type Carried, reactors, signOf } from './BossModel';

/** Everything in a battle flies at one height: bodies need a depth to meet. */
const depth = 40;

/** What can be hit of the right wing, around a middle; y upwards. */
const wingBodies: Record<string, { x: number; y: number; outline: [x: number, y: number][] }> = {
  scythe: { x: 150, y: 66, outline: [[-165, -10], [145, 160], [165, 50], [110, -40], [-40, -160], [-165, -150]] }, // prettier-ignore
  claw: { x: 126, y: 50, outline: [[-126, 0], [40, 140], [80, 140], [130, 12], [126, -84], [50, -140], [-126, -140]] }, // prettier-ignore
  arrow: { x: 160, y: -36, outline: [[-160, 118], [-40, 118], [166, -70], [166, -118], [-160, -40]] }, // prettier-ignore
  slab: { x: 146, y: -10, outline: [[-146, 80], [104, 74], [156, 30], [156, -44], [104, -80], [-146, -80]] }, // prettier-ignore
  blades: {
    x: 160,
    y: -30,
    outline: [
      [-160, 90],
      [100, 160],
      [170, 20],
      [80, -160],
      [-160, -60],
    ],
  },
  disc: { x: 190, y: -8, outline: [[-60, 90], [60, 90], [110, 40], [110, -40], [60, -90], [-60, -90], [-110, 0]] }, // prettier-ignore
};

const boxOf = (outline: readonly Point[]) => ({
  width: 2 * Math.max(...outline.map(({ x }) => Math.abs(x))),
  height: 2 * Math.max(...outline.map(({ y }) => Math.abs(y))),
});

/** What can be hit of hull and wings together. It ends behind their front edges: shots burst on plates. */
function wholeOutline(kind: BossKind): Point[] {
  const { joint, wings } = bosses[kind];
  const { x, y, outline } = wingBodies[wings];
  const right = outline.map(([px, py]) => ({ x: joint[0] + x + px, y: y - joint[1] + py }));
  const front = Math.max(...right.map((point) => point.y));
  const tip = Math.max(...right.map((point) => point.x));
  const half = [{ x: 70, y: 130 }, { x: tip, y: Math.min(front, 20) }, { x: tip, y: -60 }, { x: 90, y: -190 }]; // prettier-ignore
  return [...half, ...half.map((point) => ({ x: -point.x, y: point.y })).reverse()];
}

/** A part's place on its bone, and what of it can be hit. */
export function bodyOf(kind: BossKind, { mount, side }: Carried) {
  const sign = signOf(side);
  const art = bosses[kind];
  if (mount.kind === 'turret') {
    const width = 100 * mount.size;
    return { place: { width, height: width }, shape: { type: ShapeType.Sphere, radius: width / 2 + 6 } };
  }
  if (mount.kind === 'engine') {
    const shape = { size: vec(100, 130, depth) };
    return { place: { y: -46, width: 100, height: 130 }, shape };
  }
  if (mount.kind === 'core') {
    const [y, radius] = reactors[art.body];
    const shape = { type: ShapeType.Sphere, radius: radius * 1.6 };
    return { place: { y, width: radius * 3, height: radius * 3 }, shape };
  }
  if (mount.kind === 'whole') {
    const points = wholeOutline(kind);
    return { place: boxOf(points), shape: { type: ShapeType.Polygon, points } };
  }
  const { x, y, outline } = wingBodies[art.wings];
  const points = outline.map(([px, py]) => ({ x: sign * px, y: py }));
  return { place: { x: sign * x, y, width: 170, height: 170 }, shape: { type: ShapeType.Polygon, points } };
}
