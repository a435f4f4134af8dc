import {
  Component,
  degrees,
  director,
  Moved,
  type Node,
  type Point,
  radians,
  Scaled,
  Turned,
  vec,
} from 'engine';
import type { Mat3, Quat, Vec3 } from './AILib';
import type { Body } from './Body';
import { cCollider } from './Collider';
import { MaskBitByGroup } from './groups';
import { cBox, cPolygon, type cShape, cSphere, ShapeType } from './Shape';

export { GroupIdxByName, MaskBitByGroup } from './groups';

/** States of a contact. */
export enum Trigger {
  default = 0,
  enter = 1,
  stay = 2,
  exit = 3,
}

/** What has changed about an object's place in the world. */
export enum Dirty {
  NON = 0,
  R = 1,
  T = 2,
  S = 4,
  RS = 5,
  RTS = 7,
}

const matrix = new Float64Array(16);
/** The node whose children were looked at last, and what has changed above them. */
const layer = { node: null as Node | null, frameID: -1, localDirty: 0 };

/** The base of all that touches in a battle. A subclass hears of contacts through `onTrigger`. */
export class CollisionObject extends Component {
  /** Contacts are reported to `onTrigger`. */
  trigger = false;
  /** It goes so fast that in a long frame it could pass others unseen. */
  leaps = false;
  type = ShapeType.Box;
  /** The middle of the shape, from the node's place. */
  center = vec();
  /** Of a box. Needs a depth, too: without one, bodies at the same height pass each other. */
  size = vec();
  /** Of a sphere. */
  radius = 0;
  /** Of a polygon, around the middle. */
  points: Point[] = [];

  // Avoidance.
  agent = false;
  weight = 0.5;
  agentNeighborDist = 0;
  maxVelocity = 0;
  tryVelocity = vec();
  velocity = vec();

  /** Bits of what the body has not followed yet. */
  isDirty = Dirty.RTS;
  shape: cShape | null = null;
  body: Body | null = null;

  // Overwritten in place: whoever keeps a value copies it.
  readonly _worldScale = vec();
  readonly _worldRotMat3 = new Float64Array([1, 0, 0, 0, 1, 0, 0, 0, 1]);
  readonly _worldPosition = vec();
  readonly _worldRotation: Quat = { x: 0, y: 0, z: 0, w: 1 };
  readonly _scale = vec();
  readonly _rotation: Quat = { x: 0, y: 0, z: 0, w: 1 };
  readonly _position = vec();

  /** The frame whose changes it has taken over. */
  private seenAt = -1;

  override onLoad(): void {
    this.shape = this.makeShape();
    const body = (this.body = cCollider.inst.createBody(this));
    body.isAgent = this.agent;
    body.weight = this.weight;
    body.neighborDist = this.agentNeighborDist;
    body.maxVelocity = this.maxVelocity;
    body.shape = this.shape;
    body.group = 1 << this.node.group;
    body.mask = MaskBitByGroup(this.node.group);
    cCollider.inst.insert(body);
    this.isDirty = Dirty.RTS;
  }

  override onDestroy(): void {
    cCollider.inst.remove(this.body, true);
    this.shape = this.body = null;
  }

  get worldScale(): Vec3 {
    this.updateWorldRTS();
    return this._worldScale;
  }
  get worldPosition(): Vec3 {
    this.updateWorldRTS();
    return this._worldPosition;
  }
  get worldRotation(): Quat {
    this.updateWorldRTS();
    return this._worldRotation;
  }
  get worldRotatioMat3(): Mat3 {
    this.updateWorldRTS();
    return this._worldRotMat3;
  }

  private makeShape(): cShape {
    if (this.type === ShapeType.Sphere) return new cSphere(this.center, this.radius);
    if (this.type === ShapeType.Polygon) return new cPolygon(this.center, this.points);
    return new cBox(this.center, this.size);
  }

  /** Takes over what has been set about the shape since it was loaded. */
  resetShape(): void {
    this.shape = this.makeShape();
    if (this.body) this.body.shape = this.shape;
    this.isDirty = Dirty.RTS;
  }

  /** The shape stays around the middle of the node's own box. */
  setAnchor({ x, y }: Point): void {
    this.node.setAnchor(x, y);
    if (!this.shape) return;
    this.shape.center.x = (0.5 - x) * this.node.width + this.center.x;
    this.shape.center.y = (0.5 - y) * this.node.height + this.center.y;
    this.isDirty = Dirty.RTS;
  }

  setAngle(angle: number): void {
    this.node.angle = angle;
    this.isDirty |= Dirty.R;
  }
  getAngle(): number {
    return this.node.angle;
  }

  setPosition(position: Point): void {
    this.node.setPosition(position);
    this.isDirty |= Dirty.T;
  }
  getPosition(): Vec3 {
    const { _position, node } = this;
    _position.x = node.x;
    _position.y = node.y;
    _position.z = node.z;
    return _position;
  }

  /** Moves on at its velocity. */
  flyOn(dt: number): void {
    const { node, velocity } = this;
    node.setPosition(node.x + velocity.x * dt, node.y + velocity.y * dt, node.z + velocity.z * dt);
    this.isDirty |= Dirty.T;
  }

  /** Nodes turn in the plane alone. */
  setRotation({ z, w }: Quat): void {
    this.setAngle(degrees(2 * Math.atan2(z, w)));
  }
  getRotation(): Quat {
    const half = radians(this.node.angle / 2);
    this._rotation.z = Math.sin(half);
    this._rotation.w = Math.cos(half);
    return this._rotation;
  }

  setScale({ x, y }: Point): void {
    this.node.scaleX = x;
    this.node.scaleY = y;
    this.isDirty |= Dirty.S;
  }
  getScale(): Vec3 {
    const { _scale, node } = this;
    _scale.x = node.scaleX;
    _scale.y = node.scaleY;
    _scale.z = 1;
    return _scale;
  }

  /** Out of the world and out of the tree. With `retrieve` the body is given up for good. */
  remove(retrieve = false): void {
    cCollider.inst.remove(this.body, retrieve);
    if (this.node.valid && this.node.parent) this.node.detach(false);
  }

  /** Into the world, afresh, and below a parent. */
  insert(parent?: Node | null): void {
    cCollider.inst.insert(this.body, true);
    if (parent && this.node.parent !== parent) parent.add(this.node);
  }

  setAnimation(): void {}

  /** Called after `insert` on what comes from a pool. */
  init(): void {}

  /** A contact with the owner of another body. On `exit` that body may have lost its object. */
  onTrigger(_other: Body, _state: Trigger): void {}

  /** What has changed about a node or any above it. */
  _updateWorldMatrix(node: Node, frame: number): number {
    if (!node.parent) return node.changes;
    // Most bodies lie in one layer: what is above them is looked at once a frame.
    if (layer.node !== node.parent || layer.frameID !== frame) {
      const changes = this._updateWorldMatrix(node.parent, frame);
      layer.node = node.parent;
      layer.frameID = frame;
      // What turns or grows also moves all that it carries.
      layer.localDirty = changes & (Scaled | Turned) ? changes | Moved : changes;
    }
    return layer.localDirty | node.changes;
  }

  /** Brings up to date what the getters return. */
  updateWorldRTS(dirty = Dirty.NON): void {
    const { frame } = director;
    if (this.seenAt !== frame) {
      const changes = this._updateWorldMatrix(this.node, frame);
      this.seenAt = frame;
      if (changes & Moved) this.isDirty |= Dirty.T;
      if (changes & Scaled) this.isDirty |= Dirty.S;
      if (changes & Turned) this.isDirty |= Dirty.R;
    }
    const flags = this.isDirty | dirty;
    if (!flags) return;
    if (flags === Dirty.T && this.node.parent) {
      this.moveOnly(this.node, this.node.parent);
      return;
    }
    this.node.worldMatrix(matrix);
    if (flags & Dirty.T) {
      this._worldPosition.x = matrix[12];
      this._worldPosition.y = matrix[13];
      this._worldPosition.z = matrix[14];
    }
    if (flags & Dirty.S) {
      this._worldScale.x = lengthOf(0);
      this._worldScale.y = lengthOf(4);
      this._worldScale.z = lengthOf(8);
    }
    if (flags & Dirty.R) this.updateRotation();
  }

  /** Most bodies are bullets that fly on: their own matrix isn't asked for, only that of their common layer. */
  private moveOnly({ x, y, z }: Node, layer: Node): void {
    layer.worldMatrix(matrix);
    this._worldPosition.x = matrix[0] * x + matrix[4] * y + matrix[12];
    this._worldPosition.y = matrix[1] * x + matrix[5] * y + matrix[13];
    this._worldPosition.z = matrix[14] + z;
  }

  private updateRotation(): void {
    const { _worldScale: scale, _worldRotMat3: turn } = this;
    // A node without width or height has no direction: it keeps the last one.
    if (!scale.x || !scale.y || !scale.z) return;
    for (let k = 0; k < 3; k++) {
      turn[k] = matrix[k] / scale.x;
      turn[k + 3] = matrix[k + 4] / scale.y;
      turn[k + 6] = matrix[k + 8] / scale.z;
    }
    writeQuaternion(turn, this._worldRotation);
  }
}

const lengthOf = (at: number): number => {
  const x = matrix[at];
  const y = matrix[at + 1];
  const z = matrix[at + 2];
  return y === 0 && z === 0 ? Math.abs(x) : Math.sqrt(x * x + y * y + z * z);
};

/** A mirrored node has no quaternion: its third axis is taken the other way, which is all the same to a box. */
function writeQuaternion(m: Float64Array, out: Quat): void {
  const mirrored = m[0] * m[4] - m[1] * m[3] < 0 ? -1 : 1;
  const m22 = m[8] * mirrored;
  // Nodes turn about the z axis alone, which leaves two of the four cases of the general conversion.
  if (mirrored > 0) {
    const trace = m[0] + m[4] + m22;
    if (trace > 0) {
      const s = 0.5 / Math.sqrt(trace + 1);
      out.x = out.y = 0;
      out.z = (m[1] - m[3]) * s;
      out.w = 0.25 / s;
    } else {
      const s = 2 * Math.sqrt(1 + m22 - m[0] - m[4]);
      out.x = out.y = 0;
      out.z = 0.25 * s;
      out.w = (m[1] - m[3]) / s;
    }
  } else if (m[0] > m[4]) {
    const s = 2 * Math.sqrt(1 + m[0] - m[4] - m22);
    out.x = 0.25 * s;
    out.y = (m[3] + m[1]) / s;
    out.z = out.w = 0;
  } else {
    const s = 2 * Math.sqrt(1 + m[4] - m[0] - m22);
    out.x = (m[3] + m[1]) / s;
    out.y = 0.25 * s;
    out.z = out.w = 0;
  }
}
