import { type Point, vec } from 'engine';
import type { Mat3, Quat, Vec3 } from './AILib';
import type { Line } from './Maths';
import { type CollisionObject, Dirty } from './Object';
import type { cShape } from './Shape';

/** What is kept until the next change of place: bits of `Body.isDirty`. */
const Center = 1;
const Radius = 2;
const HalfSize = 4;
const Points = 8;
const All = Center | Radius | HalfSize | Points;

/** What the collision world keeps of one collision object. Used again for others, with the same id. */
export class Body {
  id = 0;
  /** Number of its latest insertion. */
  fid = -1;
  /** Bits of the groups that it reacts to. */
  mask = 0;
  /** The bit of its own group. */
  group = 0;
  shape: cShape | null = null;
  weight = 0.5;
  isDirty = All;

  /** Its reach on the axis along which the world sweeps. */
  lower = 0;
  upper = 0;
  /** World box: least x, y, z, then greatest. */
  readonly aabb = new Float64Array(6);
  /** Where the last pass has seen it, if it leaps. */
  readonly last = vec();

  /** Leaves the world at its next update; gets no callbacks any more. */
  isRemove = false;
  /** Goes back to the world for others to use once it has left. */
  isRetrieve = false;
  /** Its node isn't turned at all. */
  isIdentity = false;
  inList = false;

  worldRadius = 0;
  readonly points: Point[] = [];
  readonly center = vec();
  readonly halfSize = vec();
  readonly scale = vec(1, 1, 1);

  // Avoidance.
  isAgent = false;
  neighborDist = 0;
  maxVelocity = 0;
  readonly newVelocity = vec();
  readonly prefVelocity = vec();
  readonly avoidLines: Line[] = [];

  /** Gone once the body waits for its next use. */
  constructor(public object: CollisionObject | null) {}

  /** Follows its object. True when the box has changed. */
  refreshAabb(dirty = Dirty.NON): boolean {
    const object = this.object!;
    object.updateWorldRTS(dirty);
    const changes = dirty | object.isDirty;
    if (this.isAgent) this.refreshVelocity(object);
    if (!changes) return false;
    object.isDirty = Dirty.NON;

    const shape = this.shape!;
    if (changes & Dirty.RS) {
      if (changes & Dirty.S) {
        const { x, y, z } = object._worldScale;
        this.scale.x = Math.abs(x);
        this.scale.y = Math.abs(y);
        this.scale.z = Math.abs(z);
      }
      if (changes & Dirty.R) {
        const { x, y, z, w } = object._worldRotation;
        this.isIdentity = x === 0 && y === 0 && z === 0 && w === 1;
      }
      shape.updateAabb(this.scale, object._worldRotMat3, this.isIdentity);
    }
    const { aabb } = this;
    const bounds = shape.aabb;
    const { x, y, z } = object._worldPosition;
    aabb[0] = bounds[0] + x;
    aabb[1] = bounds[1] + y;
    aabb[2] = bounds[2] + z;
    aabb[3] = bounds[3] + x;
    aabb[4] = bounds[4] + y;
    aabb[5] = bounds[5] + z;
    this.isDirty = All;
    return true;
  }

  /** Puts it elsewhere, without its object. */
  shift(x: number, y: number): void {
    const { aabb } = this;
    aabb[0] += x;
    aabb[1] += y;
    aabb[3] += x;
    aabb[4] += y;
    this.isDirty |= Center | Points;
  }

  overlaps({ aabb: other }: Body): boolean {
    const { aabb } = this;
    for (let k = 0; k < 3; k++) if (aabb[k] > other[k + 3] || other[k] > aabb[k + 3]) return false;
    return true;
  }

  private refreshVelocity(object: CollisionObject): void {
    Object.assign(this.newVelocity, object.velocity);
    Object.assign(this.prefVelocity, object.tryVelocity);
    Object.assign(object.velocity, object.tryVelocity);
  }

  clear(): void {
    this.shape = null;
    this.object = null;
    this.isRemove = false;
    this.inList = false;
    this.avoidLines.length = 0;
  }

  getScale(): Vec3 {
    return this.object!.worldScale;
  }
  getPosition(): Vec3 {
    return this.object!.worldPosition;
  }
  getRotation(): Quat {
    return this.object!.worldRotation;
  }
  getRotMat3(): Mat3 {
    return this.object!.worldRotatioMat3;
  }

  getCenter(): Vec3 {
    const { center, aabb } = this;
    if (this.isDirty & Center) {
      this.isDirty &= ~Center;
      center.x = (aabb[0] + aabb[3]) / 2;
      center.y = (aabb[1] + aabb[4]) / 2;
      center.z = (aabb[2] + aabb[5]) / 2;
    }
    return center;
  }

  getRaidus(): number {
    if (this.isDirty & Radius) {
      this.isDirty &= ~Radius;
      const { x, y, z } = this.scale;
      this.worldRadius = Math.max(x, y, z) * this.shape!.radius;
    }
    return this.worldRadius;
  }

  getHalfSize(): Vec3 {
    const { halfSize, scale } = this;
    if (this.isDirty & HalfSize) {
      this.isDirty &= ~HalfSize;
      const { size } = this.shape!;
      halfSize.x = (scale.x * size.x) / 2;
      halfSize.y = (scale.y * size.y) / 2;
      halfSize.z = (scale.z * size.z) / 2;
    }
    return halfSize;
  }

  /** The outline in the world. */
  getPoints(): readonly Point[] {
    const { points } = this;
    if (!(this.isDirty & Points)) return points;
    this.isDirty &= ~Points;
    const own = this.shape!.point2Ds;
    const turn = this.getRotMat3();
    const center = this.getCenter();
    while (points.length < own.length) points.push({ x: 0, y: 0 });
    points.length = own.length;
    for (let i = 0; i < own.length; i++) {
      const x = own[i].x * this.scale.x;
      const y = own[i].y * this.scale.y;
      points[i].x = x * turn[0] + y * turn[3] + center.x;
      points[i].y = x * turn[1] + y * turn[4] + center.y;
    }
    return points;
  }
}
