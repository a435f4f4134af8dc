import { clamp, type Point, type Rect, vec } from 'engine';

// What touches what. Nothing here allocates: the scratch values are shared, so no test may run inside another.

export type Vec3 = Readonly<Required<Point>>;
export interface Quat {
  x: number;
  y: number;
  z: number;
  w: number;
}
/** A rotation: the directions of the own x, y and z axes in the world, three numbers each. */
export type Mat3 = ArrayLike<number>;

const inBox = vec();
const corners = [vec(), vec(), vec(), vec()];
/** The smallest step between doubles near 1: keeps parallel edges from parting boxes that touch. */
const epsilon = 2 ** -52;

/** A sphere against an upright box around the origin. */
export function sphereAABBDistance(center: Vec3, radius: number, half: Vec3): boolean {
  const x = clamp(center.x, -half.x, half.x) - center.x;
  const y = clamp(center.y, -half.y, half.y) - center.y;
  const z = clamp(center.z, -half.z, half.z) - center.z;
  return x * x + y * y + z * z <= radius * radius;
}

/** A sphere against a turned box. */
export function sphereOBBDistance(sphere: Vec3, radius: number, box: Vec3, turn: Quat, half: Vec3): boolean {
  const x = sphere.x - box.x;
  const y = sphere.y - box.y;
  const z = sphere.z - box.z;
  // The offset in the box's own axes: turned back by the inverse rotation.
  const { w } = turn;
  const qx = -turn.x;
  const qy = -turn.y;
  const qz = -turn.z;
  const tx = 2 * (qy * z - qz * y);
  const ty = 2 * (qz * x - qx * z);
  const tz = 2 * (qx * y - qy * x);
  inBox.x = x + w * tx + qy * tz - qz * ty;
  inBox.y = y + w * ty + qz * tx - qx * tz;
  inBox.z = z + w * tz + qx * ty - qy * tx;
  return sphereAABBDistance(inBox, radius, half);
}

/** Two turned boxes: they are apart if one of fifteen axes parts them. */
export function obbIntersect(cA: Vec3, eA: Vec3, a: Mat3, cB: Vec3, eB: Vec3, b: Mat3): boolean {
  const r00 = a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
  const r01 = a[0] * b[3] + a[1] * b[4] + a[2] * b[5];
  const r02 = a[0] * b[6] + a[1] * b[7] + a[2] * b[8];
  const r10 = a[3] * b[0] + a[4] * b[1] + a[5] * b[2];
  const r11 = a[3] * b[3] + a[4] * b[4] + a[5] * b[5];
  const r12 = a[3] * b[6] + a[4] * b[7] + a[5] * b[8];
  const r20 = a[6] * b[0] + a[7] * b[1] + a[8] * b[2];
  const r21 = a[6] * b[3] + a[7] * b[4] + a[8] * b[5];
  const r22 = a[6] * b[6] + a[7] * b[7] + a[8] * b[8];
  const q00 = Math.abs(r00) + epsilon;
  const q01 = Math.abs(r01) + epsilon;
  const q02 = Math.abs(r02) + epsilon;
  const q10 = Math.abs(r10) + epsilon;
  const q11 = Math.abs(r11) + epsilon;
  const q12 = Math.abs(r12) + epsilon;
  const q20 = Math.abs(r20) + epsilon;
  const q21 = Math.abs(r21) + epsilon;
  const q22 = Math.abs(r22) + epsilon;
  const dx = cB.x - cA.x;
  const dy = cB.y - cA.y;
  const dz = cB.z - cA.z;
  const t0 = dx * a[0] + dy * a[1] + dz * a[2];
  const t1 = dx * a[3] + dy * a[4] + dz * a[5];
  const t2 = dx * a[6] + dy * a[7] + dz * a[8];

  return !(
    Math.abs(t0) > eA.x + eB.x * q00 + eB.y * q01 + eB.z * q02 ||
    Math.abs(t1) > eA.y + eB.x * q10 + eB.y * q11 + eB.z * q12 ||
    Math.abs(t2) > eA.z + eB.x * q20 + eB.y * q21 + eB.z * q22 ||
    Math.abs(t0 * r00 + t1 * r10 + t2 * r20) > eA.x * q00 + eA.y * q10 + eA.z * q20 + eB.x ||
    Math.abs(t0 * r01 + t1 * r11 + t2 * r21) > eA.x * q01 + eA.y * q11 + eA.z * q21 + eB.y ||
    Math.abs(t0 * r02 + t1 * r12 + t2 * r22) > eA.x * q02 + eA.y * q12 + eA.z * q22 + eB.z ||
    Math.abs(t2 * r10 - t1 * r20) > eA.y * q20 + eA.z * q10 + eB.y * q02 + eB.z * q01 ||
    Math.abs(t2 * r11 - t1 * r21) > eA.y * q21 + eA.z * q11 + eB.x * q02 + eB.z * q00 ||
    Math.abs(t2 * r12 - t1 * r22) > eA.y * q22 + eA.z * q12 + eB.x * q01 + eB.y * q00 ||
    Math.abs(t0 * r20 - t2 * r00) > eA.x * q20 + eA.z * q00 + eB.y * q12 + eB.z * q11 ||
    Math.abs(t0 * r21 - t2 * r01) > eA.x * q21 + eA.z * q01 + eB.x * q12 + eB.z * q10 ||
    Math.abs(t0 * r22 - t2 * r02) > eA.x * q22 + eA.z * q02 + eB.x * q11 + eB.y * q10 ||
    Math.abs(t1 * r00 - t0 * r10) > eA.x * q10 + eA.y * q00 + eB.y * q22 + eB.z * q21 ||
    Math.abs(t1 * r01 - t0 * r11) > eA.x * q11 + eA.y * q01 + eB.x * q22 + eB.z * q20 ||
    Math.abs(t1 * r02 - t0 * r12) > eA.x * q12 + eA.y * q02 + eB.x * q21 + eB.y * q20
  );
}

const apart = (x: number, y: number) => Math.sqrt(x * x + y * y);

function cornersOf({ x, y, width, height }: Rect): readonly Point[] {
  const [p0, p1, p2, p3] = corners;
  p0.x = p1.x = x;
  p2.x = p3.x = x + width;
  p0.y = p3.y = y;
  p1.y = p2.y = y + height;
  return corners;
}

/** Tests in the plane. Polygons close from their last point to the first. */
export default class Intersect2D {
  /** Parallel segments never cross, even where they overlap. */
  static lineLine(a1: Point, a2: Point, b1: Point, b2: Point): boolean {
    const ax = a2.x - a1.x;
    const ay = a2.y - a1.y;
    const bx = b2.x - b1.x;
    const by = b2.y - b1.y;
    const scale = by * ax - bx * ay;
    if (scale === 0) return false;
    const onA = (bx * (a1.y - b1.y) - by * (a1.x - b1.x)) / scale;
    const onB = (ax * (a1.y - b1.y) - ay * (a1.x - b1.x)) / scale;
    return onA >= 0 && onA <= 1 && onB >= 0 && onB <= 1;
  }

  /** Whether a segment meets an edge of the rectangle; one wholly inside doesn't. */
  static lineRect(a1: Point, a2: Point, rect: Rect): boolean {
    return this.linePolygon(a1, a2, cornersOf(rect));
  }

  /** Whether a segment meets an edge of the polygon; one wholly inside doesn't. */
  static linePolygon(a1: Point, a2: Point, polygon: readonly Point[]): boolean {
    const count = polygon.length;
    for (let i = 0; i < count; i++) {
      if (this.lineLine(a1, a2, polygon[i], polygon[i + 1 < count ? i + 1 : 0])) return true;
    }
    return false;
  }

  /** Rectangles that touch overlap. */
  static rectRect(a: Rect, b: Rect): boolean {
    return a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;
  }

  static rectPolygon(rect: Rect, polygon: readonly Point[]): boolean {
    return this.polygonPolygon(cornersOf(rect), polygon);
  }

  static rectCircle({ x, y, width, height }: Rect, center: Point, radius: number): boolean {
    return (
      apart(center.x - clamp(center.x, x, x + width), center.y - clamp(center.y, y, y + height)) <= radius
    );
  }

  /** Outlines that cross, or one polygon inside the other. */
  static polygonPolygon(a: readonly Point[], b: readonly Point[]): boolean {
    const count = a.length;
    for (let i = 0; i < count; i++) if (this.linePolygon(a[i], a[i + 1 < count ? i + 1 : 0], b)) return true;
    for (let i = 0; i < b.length; i++) if (this.pointInPolygon(b[i], a)) return true;
    for (let i = 0; i < count; i++) if (this.pointInPolygon(a[i], b)) return true;
    return false;
  }

  /** Circles that only touch don't overlap. */
  static circleCircle(c1: Point, r1: number, c2: Point, r2: number): boolean {
    return apart(c1.x - c2.x, c1.y - c2.y) < r1 + r2;
  }

  static polygonCircle(polygon: readonly Point[], center: Point, radius: number): boolean {
    if (this.pointInPolygon(center, polygon)) return true;
    for (let i = 0, before = polygon.length - 1; i < polygon.length; before = i++) {
      if (this.pointLineDistance(center, polygon[before], polygon[i], true) < radius) return true;
    }
    return false;
  }

  /** Counts the edges to the right of the point. One on the outline may come out either way. */
  static pointInPolygon({ x, y }: Point, polygon: readonly Point[]): boolean {
    let inside = false;
    for (let i = 0, before = polygon.length - 1; i < polygon.length; before = i++) {
      const a = polygon[i];
      const b = polygon[before];
      if (a.y > y !== b.y > y && x < ((b.x - a.x) * (y - a.y)) / (b.y - a.y) + a.x) inside = !inside;
    }
    return inside;
  }

  /** The distance to a segment, or to the whole line through it. */
  static pointLineDistance(point: Point, start: Point, end: Point, isSegment: boolean): number {
    const dx = end.x - start.x;
    const dy = end.y - start.y;
    const length = dx * dx + dy * dy;
    let t = ((point.x - start.x) * dx + (point.y - start.y) * dy) / length;
    if (isSegment) t = length === 0 ? 0 : clamp(t, 0, 1);
    return apart(point.x - start.x - t * dx, point.y - start.y - t * dy);
  }
}
