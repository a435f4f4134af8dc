import { type Point, vec } from 'engine';
import Intersect2D, {
  type Mat3,
  obbIntersect,
  sphereAABBDistance,
  sphereOBBDistance,
  type Vec3,
} from './AILib';
import type { Body } from './Body';

/** Bits, so that two kinds joined by "or" name a pair. */
export enum ShapeType {
  Box = 1,
  Sphere = 2,
  Polygon = 4,
}

/** A shape in the space of its node. */
export class cShape {
  radius = 0;
  /** The outline around the centre; none for a sphere. */
  point2Ds: Point[] = [];
  readonly size = vec();
  readonly center = vec();
  /** The bounds around the node's place in the world: least x, y, z, then greatest. */
  readonly aabb = new Float64Array(6);

  constructor(
    center: Vec3,
    readonly type: ShapeType,
  ) {
    Object.assign(this.center, center);
  }

  resetShape(center: Vec3, size: Vec3): void {
    Object.assign(this.center, center);
    Object.assign(this.size, this.type === ShapeType.Box ? size : vec());
    if (this.type === ShapeType.Box) this.point2Ds = cornersOf(size);
  }

  /** Finds the bounds anew, for the node's scale and rotation in the world. */
  updateAabb(scale: Vec3, turn: Mat3, unturned = true): Float64Array {
    const { aabb, center, size } = this;
    const hx = (size.x * scale.x) / 2;
    const hy = (size.y * scale.y) / 2;
    const hz = (size.z * scale.z) / 2;
    const cx = center.x * scale.x;
    const cy = center.y * scale.y;
    const cz = center.z * scale.z;
    if (unturned) {
      this.setBounds(0, cx, Math.abs(hx));
      this.setBounds(1, cy, Math.abs(hy));
      this.setBounds(2, cz, Math.abs(hz));
      return aabb;
    }
    for (let k = 0; k < 3; k++) {
      const middle = turn[k] * cx + turn[k + 3] * cy + turn[k + 6] * cz;
      const reach = Math.abs(turn[k]) * hx + Math.abs(turn[k + 3]) * hy + Math.abs(turn[k + 6]) * hz;
      this.setBounds(k, middle, reach);
    }
    return aabb;
  }

  private setBounds(axis: number, middle: number, reach: number): void {
    this.aabb[axis] = middle - reach;
    this.aabb[axis + 3] = middle + reach;
  }
}

/** Top left, top right, bottom right, bottom left. */
const cornersOf = ({ x, y }: Vec3): Point[] => [
  { x: -x / 2, y: y / 2 },
  { x: x / 2, y: y / 2 },
  { x: x / 2, y: -y / 2 },
  { x: -x / 2, y: -y / 2 },
];

export class cBox extends cShape {
  constructor(center: Vec3, size: Vec3) {
    super(center, ShapeType.Box);
    this.resetShape(center, size);
  }
}

export class cSphere extends cShape {
  constructor(center: Vec3, radius: number) {
    super(center, ShapeType.Sphere);
    this.radius = radius;
    this.size.x = this.size.y = this.size.z = 2 * radius;
  }
}

/** Keeps the caller's points; its size is that of the points as they are now. Without points it meets nothing. */
export class cPolygon extends cShape {
  constructor(center: Vec3, points: Point[]) {
    super(center, ShapeType.Polygon);
    this.point2Ds = points;
    if (!points.length) return;
    const xs = points.map(({ x }) => x);
    const ys = points.map(({ y }) => y);
    this.size.x = Math.max(...xs) - Math.min(...xs);
    this.size.y = Math.max(...ys) - Math.min(...ys);
  }
}

const offset = vec();

function between(a: Body, b: Body): Vec3 {
  const from = b.getCenter();
  const to = a.getCenter();
  offset.x = to.x - from.x;
  offset.y = to.y - from.y;
  offset.z = to.z - from.z;
  return offset;
}

function boxBox(a: Body, b: Body): boolean {
  // The world asks only about bodies whose bounds overlap: those of an unturned box are the box itself.
  if (a.isIdentity && b.isIdentity) return true;
  return obbIntersect(
    a.getCenter(),
    a.getHalfSize(),
    a.getRotMat3(),
    b.getCenter(),
    b.getHalfSize(),
    b.getRotMat3(),
  );
}

function sphereSphere(a: Body, b: Body): boolean {
  const { x, y, z } = between(a, b);
  const reach = a.getRaidus() + b.getRaidus();
  return x * x + y * y + z * z <= reach * reach;
}

function boxSphere(box: Body, sphere: Body): boolean {
  if (box.isIdentity) return sphereAABBDistance(between(sphere, box), sphere.getRaidus(), box.getHalfSize());
  return sphereOBBDistance(
    sphere.getCenter(),
    sphere.getRaidus(),
    box.getCenter(),
    box.getRotation(),
    box.getHalfSize(),
  );
}

const outlines = (a: Body, b: Body): boolean => Intersect2D.polygonPolygon(a.getPoints(), b.getPoints());

const spherePolygon = (sphere: Body, polygon: Body): boolean =>
  Intersect2D.polygonCircle(polygon.getPoints(), sphere.getCenter(), sphere.getRaidus());

/** The exact test for each pair of kinds, by their joined bits. The body of the lower kind comes first. */
export const ShapeSupport: readonly (((a: Body, b: Body) => boolean) | undefined)[] = [
  undefined,
  boxBox,
  sphereSphere,
  boxSphere,
  outlines,
  outlines,
  spherePolygon,
];
