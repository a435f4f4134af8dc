import type { Point, Rect } from '../math/Vec';
import { director } from '../time/Director';
import type { Component } from './Component';
import { Events } from './Events';
import { componentClass, type ComponentClass } from './registry';

/** What has changed about a node's place, as bits of `Node.changes`. */
export const Moved = 1;
export const Scaled = 2;
export const Turned = 4;

/** What names a component: its class, a class above it, or its registered name. */
export type Lookup<T extends Component> = ComponentClass<T> | (abstract new () => T) | string;

/** What nodes tell: touches, what changes about them, and what their components say. */
type NodeEvent =
  | `touch${'start' | 'move' | 'end' | 'cancel'}`
  | ('wheel' | 'size')
  | ('finished' | 'played')
  | ('click' | 'scrolling' | 'scroll-ended');

const toRadians = Math.PI / 180;

// Nodes come and go by the hundred in a battle: these leave no garbage behind, as `splice` does.

function insert<T>(list: T[], item: T, index: number): void {
  const at = Math.max(0, Math.min(index, list.length));
  list.push(item);
  for (let i = list.length - 1; i > at; i--) list[i] = list[i - 1];
  list[at] = item;
}

function remove<T>(list: T[], item: T): void {
  const at = list.indexOf(item);
  if (at < 0) return;
  for (let i = at + 1; i < list.length; i++) list[i - 1] = list[i];
  list.pop();
}

/** Some of them may take themselves off the list meanwhile. */
function leaveAll(list: readonly { leaveScene(): void }[]): void {
  for (let i = 0; i < list.length; i++) {
    const one = list[i];
    one.leaveScene();
    if (list[i] !== one) i--;
  }
}

/** A place in the scene: y points up, angles are degrees counter-clockwise. */
export class Node extends Events<NodeEvent> {
  name: string;
  parent: Node | null = null;
  readonly children: Node[] = [];
  readonly components: Component[] = [];

  /** False from the moment that destruction is asked for. */
  valid = true;
  /** In the running scene, with all ancestors active. */
  live = false;
  /** Runs on while the director is paused, with all below it. */
  unpaused = false;
  /** Index of the collision group. */
  group = 0;
  /** False: touches find neither this node nor what it holds. */
  takesTouches = true;
  /** Whether nodes below get a touch that starts here too; a "touchstart" handler may decide it for its touch. */
  passesTouches = false;
  /** Clips drawing and touches of all below to its own box. Set by masks. */
  clips = false;

  /** What the drawing side keeps for this node. */
  view: unknown = null;
  /** Waits in the director's list of changed nodes. */
  queued = false;

  private _x = 0;
  private _y = 0;
  private _z = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _angle = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _width = 0;
  private _height = 0;
  private _opacity = 255;
  private _color = 0xffffff;
  private _active = true;
  private _zIndex = 0;

  private marks = 0;
  private marksBefore = 0;
  private markedAt = -2;

  // World transform, as a 2D matrix; recomputed on demand.
  private stale = true;
  private wa = 1;
  private wb = 0;
  private wc = 0;
  private wd = 1;
  private wx = 0;
  private wy = 0;
  private wz = 0;
  private sin = 0;
  private cos = 1;

  constructor(name = '') {
    super();
    this.name = name;
  }

  // --- place ---

  get x(): number {
    return this._x;
  }
  set x(value: number) {
    this._x = value;
    this.mark(Moved);
  }
  get y(): number {
    return this._y;
  }
  set y(value: number) {
    this._y = value;
    this.mark(Moved);
  }
  get z(): number {
    return this._z;
  }
  set z(value: number) {
    this._z = value;
    this.mark(Moved);
  }
  /** Setting the same position again marks the node as moved all the same. */
  setPosition(x: number | Point, y = 0, z?: number): void {
    if (typeof x === 'object') {
      this._x = x.x;
      this._y = x.y;
      if (x.z !== undefined) this._z = x.z;
    } else {
      this._x = x;
      this._y = y;
      if (z !== undefined) this._z = z;
    }
    this.mark(Moved);
  }
  get position(): Required<Point> {
    return { x: this._x, y: this._y, z: this._z };
  }

  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(value: number) {
    this._scaleX = value;
    this.mark(Scaled);
  }
  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(value: number) {
    this._scaleY = value;
    this.mark(Scaled);
  }
  get scale(): number {
    return this._scaleX;
  }
  set scale(value: number) {
    this._scaleX = this._scaleY = value;
    this.mark(Scaled);
  }

  get angle(): number {
    return this._angle;
  }
  set angle(value: number) {
    if (value !== this._angle) {
      this._angle = value;
      this.sin = Math.sin(value * toRadians);
      this.cos = Math.cos(value * toRadians);
    }
    this.mark(Turned);
  }

  /** Moved, scaled or turned in this frame or the one before. */
  get changes(): number {
    const age = director.frame - this.markedAt;
    return age === 0 ? this.marks | this.marksBefore : age === 1 ? this.marks : 0;
  }

  private mark(bit: number): void {
    const frame = director.frame;
    if (this.markedAt !== frame) {
      this.marksBefore = this.markedAt === frame - 1 ? this.marks : 0;
      this.marks = 0;
      this.markedAt = frame;
    }
    this.marks |= bit;
    if (!this.stale) this.spoil();
    if (!this.queued) director.changed(this);
  }

  /** A stale node has only stale descendants. */
  private spoil(): void {
    this.stale = true;
    for (const child of this.children) if (!child.stale) child.spoil();
  }

  private refresh(): void {
    const { sin, cos, _scaleX: sx, _scaleY: sy, parent } = this;
    const a = cos * sx;
    const b = sin * sx;
    const c = -sin * sy;
    const d = cos * sy;
    if (parent) {
      if (parent.stale) parent.refresh();
      this.wa = parent.wa * a + parent.wc * b;
      this.wb = parent.wb * a + parent.wd * b;
      this.wc = parent.wa * c + parent.wc * d;
      this.wd = parent.wb * c + parent.wd * d;
      this.wx = parent.wa * this._x + parent.wc * this._y + parent.wx;
      this.wy = parent.wb * this._x + parent.wd * this._y + parent.wy;
      this.wz = parent.wz + this._z;
    } else {
      this.wa = a;
      this.wb = b;
      this.wc = c;
      this.wd = d;
      this.wx = this._x;
      this.wy = this._y;
      this.wz = this._z;
    }
    this.stale = false;
  }

  /** Writes the world matrix: 16 numbers in column order. */
  worldMatrix(out: Float64Array | number[]): typeof out {
    if (this.stale) this.refresh();
    out[0] = this.wa;
    out[1] = this.wb;
    out[4] = this.wc;
    out[5] = this.wd;
    out[2] = out[3] = out[6] = out[7] = out[8] = out[9] = out[11] = 0;
    out[10] = out[15] = 1;
    out[12] = this.wx;
    out[13] = this.wy;
    out[14] = this.wz;
    return out;
  }

  /** The node's origin in world space. */
  get worldPosition(): Required<Point> {
    if (this.stale) this.refresh();
    return { x: this.wx, y: this.wy, z: this.wz };
  }

  /** From this node's space (origin at its anchor) to the world. */
  toWorld(point: Point): Required<Point> {
    if (this.stale) this.refresh();
    return {
      x: this.wa * point.x + this.wc * point.y + this.wx,
      y: this.wb * point.x + this.wd * point.y + this.wy,
      z: (point.z ?? 0) + this.wz,
    };
  }

  /** From the world to this node's space (origin at its anchor). */
  toLocal(point: Point): Required<Point> {
    if (this.stale) this.refresh();
    const size = this.wa * this.wd - this.wb * this.wc;
    const x = point.x - this.wx;
    const y = point.y - this.wy;
    const z = (point.z ?? 0) - this.wz;
    if (size === 0) return { x: 0, y: 0, z };
    return { x: (this.wd * x - this.wc * y) / size, y: (this.wa * y - this.wb * x) / size, z };
  }

  /** The node's own box around its anchor, in its own space. */
  get box(): Rect {
    return {
      x: -this._anchorX * this._width,
      y: -this._anchorY * this._height,
      width: this._width,
      height: this._height,
    };
  }

  /** The upright box in the world that holds the node's own box, without its children. */
  get worldBox(): Rect {
    if (this.stale) this.refresh();
    const { x, y, width, height } = this.box;
    let left = Infinity;
    let right = -Infinity;
    let bottom = Infinity;
    let top = -Infinity;
    for (let corner = 0; corner < 4; corner++) {
      const px = corner & 1 ? x + width : x;
      const py = corner & 2 ? y + height : y;
      const wx = this.wa * px + this.wc * py + this.wx;
      const wy = this.wb * px + this.wd * py + this.wy;
      if (wx < left) left = wx;
      if (wx > right) right = wx;
      if (wy < bottom) bottom = wy;
      if (wy > top) top = wy;
    }
    return { x: left, y: bottom, width: right - left, height: top - bottom };
  }

  /** Whether a point of the world falls on the node. May be replaced for another shape. */
  hitTest(point: Point): boolean {
    const { x, y } = this.toLocal(point);
    const box = this.box;
    return x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;
  }

  // --- looks ---

  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(value: number) {
    this._anchorX = value;
    director.changed(this);
  }
  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(value: number) {
    this._anchorY = value;
    director.changed(this);
  }
  setAnchor(x: number, y = x): void {
    this._anchorX = x;
    this._anchorY = y;
    director.changed(this);
  }

  get width(): number {
    return this._width;
  }
  set width(value: number) {
    this.setSize(value, this._height);
  }
  get height(): number {
    return this._height;
  }
  set height(value: number) {
    this.setSize(this._width, value);
  }
  /** Emits "size" when it changes. */
  setSize(width: number, height: number): void {
    if (width === this._width && height === this._height) return;
    this._width = width;
    this._height = height;
    director.changed(this);
    this.emit('size', this);
  }

  /** 0 to 255; passes to children. */
  get opacity(): number {
    return this._opacity;
  }
  set opacity(value: number) {
    if (value === this._opacity) return;
    this._opacity = value;
    director.changed(this);
  }

  /** 0xrrggbb; does not pass to children. */
  get color(): number {
    return this._color;
  }
  set color(value: number) {
    if (value === this._color) return;
    this._color = value;
    director.changed(this);
  }

  /** Draw order among siblings; equal ones are drawn by position in `children`. */
  get zIndex(): number {
    return this._zIndex;
  }
  set zIndex(value: number) {
    if (value === this._zIndex) return;
    this._zIndex = value;
    if (this.parent) director.reordered(this.parent);
  }

  /** The children in the order in which they are drawn. */
  get drawOrder(): readonly Node[] {
    const list = this.children;
    for (let i = 1; i < list.length; i++) {
      if (list[i]._zIndex < list[i - 1]._zIndex) return [...list].sort((a, b) => a._zIndex - b._zIndex);
    }
    return list;
  }

  // --- tree ---

  /** The node's own flag; `live` tells whether its ancestors are active too. */
  get active(): boolean {
    return this._active;
  }
  set active(value: boolean) {
    if (value === this._active) return;
    this._active = value;
    if (!this.valid) return;
    if (value) {
      if (this.parent?.live || this === director.root) this.joinScene();
    } else if (this.live) this.leaveScene();
    director.changed(this);
  }

  /** Adds a child on top of its siblings, or at the given place; takes it from its old parent. */
  add<T extends Node>(child: T, index = this.children.length): T {
    if (!child.valid || !this.valid) {
      console.warn(`A destroyed node can't be joined to the tree: ${child.name} under ${this.name}`);
      return child;
    }
    if (child.parent === this) {
      remove(this.children, child);
      insert(this.children, child, index);
      director.reordered(this);
      return child;
    }
    if (child.contains(this)) throw new Error(`${child.name} can't be put below itself`);
    child.detach(false);
    // Its components may have ended it as it left, or put it elsewhere.
    if (!child.valid || child.parent) return child;
    child.parent = this;
    insert(this.children, child, index);
    child.placed();
    director.reordered(this);
    if (this.live) child.joinScene();
    return child;
  }

  /** Whether a node is this one or lies below it. */
  contains(node: Node | null): boolean {
    for (let at = node; at; at = at.parent) if (at === this) return true;
    return false;
  }

  /** Takes the node out of the tree. With clean-up, tweens on it and on all below it end. */
  detach(cleanUp = true): void {
    if (cleanUp) director.cleanUp(this);
    const parent = this.parent;
    if (!parent) return;
    if (this.live) this.leaveScene();
    if (this.parent !== parent) return;
    remove(parent.children, this);
    this.parent = null;
    this.placed();
    director.removed(this);
  }

  private placed(): void {
    if (!this.stale) this.spoil();
    this.mark(Moved | Scaled | Turned);
  }

  /** Takes all children out, or destroys them. */
  clearChildren(destroy = false): void {
    for (const child of [...this.children]) {
      if (destroy) child.destroy();
      else child.detach();
    }
  }

  destroy(): void {
    if (!this.valid) return;
    this.invalidate();
    if (this.live) this.leaveScene();
    this.detach();
    this.dispose();
  }

  private invalidate(): void {
    this.valid = false;
    for (const child of this.children) child.invalidate();
  }

  private dispose(): void {
    for (const child of [...this.children]) child.dispose();
    for (const component of [...this.components]) this.end(component);
    director.destroyed(this);
    this.silence();
  }

  /** Ends a component, once. */
  private end(component: Component): void {
    if (!component.attached) return;
    component.attached = false;
    component.leaveScene();
    director.timers.removeAll(component);
    if (component.loaded) component.onDestroy();
  }

  /** The place among siblings. */
  get index(): number {
    return this.parent ? this.parent.children.indexOf(this) : 0;
  }
  set index(value: number) {
    this.parent?.add(this, value);
  }

  /** Finds a descendant by path: "a/b" is the first child b of the first child a. */
  find(path: string): Node | null {
    return path
      .split('/')
      .filter((name) => name !== '')
      .reduce<Node | null>((at, name) => at?.children.find((child) => child.name === name) ?? null, this);
  }

  /** A descendant that must be there, by path, or its component of a type. */
  at(path: string): Node;
  at<T extends Component>(path: string, type: Lookup<T>): T;
  at(path: string, type?: Lookup<Component>): Node | Component {
    const node = this.find(path);
    if (!node) throw new Error(`${this.name} has no node ${path}`);
    if (!type) return node;
    const component = node.getComponent(type);
    if (component) return component;
    throw new Error(`${this.name}/${path} has no ${typeof type === 'string' ? type : type.name}`);
  }

  /** Called by the tree alone: the node and what is active below it joins the running scene. */
  joinScene(): void {
    if (this.live || !this._active) return;
    this.live = true;
    this.joinAll(this.components);
    this.joinAll(this.children);
  }

  /** Some of them may take themselves off the list meanwhile, or this node out of the scene. */
  private joinAll(list: readonly { joinScene(): void }[]): void {
    for (let i = 0; i < list.length && this.live; i++) {
      const one = list[i];
      one.joinScene();
      if (list[i] !== one) i--;
    }
  }

  /** Called by the tree alone. */
  leaveScene(): void {
    if (!this.live) return;
    this.live = false;
    leaveAll(this.components);
    leaveAll(this.children);
  }

  // --- components ---

  addComponent<T extends Component>(type: ComponentClass<T> | string | T): T {
    let component: T;
    if (typeof type === 'string') {
      const known = componentClass(type);
      if (!known) throw new Error(`No component is registered as ${type}`);
      component = new known() as T;
    } else component = typeof type === 'function' ? new type() : type;
    component.node = this;
    component.attached = true;
    this.components.push(component);
    component.onAttach();
    if (this.live) component.joinScene();
    director.changed(this);
    return component;
  }

  removeComponent(component: Component): void {
    if (component.node !== this) return;
    this.end(component);
    remove(this.components, component);
    director.changed(this);
  }

  /** By class (subclasses count) or by registered name. */
  getComponent<T extends Component>(type: Lookup<T>): T | null {
    const known = typeof type === 'string' ? componentClass(type) : type;
    if (!known) return null;
    for (let i = 0; i < this.components.length; i++) {
      const component = this.components[i];
      if (component instanceof known) return component as T;
    }
    return null;
  }

  /** The first one on this node or below it, depth first. */
  getComponentInChildren<T extends Component>(type: Lookup<T>): T | null {
    const own = this.getComponent(type);
    if (own) return own;
    for (const child of this.children) {
      const found = child.getComponentInChildren(type);
      if (found) return found;
    }
    return null;
  }

  /** All on this node and below it, depth first. */
  getComponentsInChildren<T extends Component>(type: Lookup<T>, into: T[] = []): T[] {
    const known = typeof type === 'string' ? componentClass(type) : type;
    if (!known) return into;
    for (const c of this.components) if (c instanceof known) into.push(c as T);
    for (const child of this.children) child.getComponentsInChildren(type, into);
    return into;
  }
}
