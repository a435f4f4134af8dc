import { Component, director, input, type Node, type Point, register } from 'engine';

/** How fast the game runs: 1 is its own pace. */
export function kSetSpeed(scale: number): void {
  director.speed = scale;
}

export const kGetSpeed = (): number => director.speed;

/** How many fingers count at once. Nothing calls it yet. */
export function kSetMaxTouches(count: number): void {
  input.maxTouches = count;
}

type Pair = Partial<Pick<Point, 'x' | 'y'>>;

const pairOf = (a?: number | Pair | null, b?: number): Required<Pair> =>
  a !== null && typeof a === 'object' ? { x: a.x || 0, y: a.y || 0 } : { x: a || 0, y: b || 0 };

/** Moves its node at a speed that changes every frame, and stops at an aim, if any. No prefab carries it yet. */
export class kSimpleMove extends Component {
  static override order = 9999;

  /** Units per second. */
  speed_x = 0;
  speed_y = 0;
  /** Added to the speed once a frame. */
  accelerate_x = 0;
  accelerate_y = 0;
  hasAim = false;
  aimPos_x = 0;
  aimPos_y = 0;

  getMoveSpeed(): Required<Pair> {
    return { x: this.speed_x, y: this.speed_y };
  }
  setMoveSpeed(a?: number | Pair | null, b?: number): void {
    ({ x: this.speed_x, y: this.speed_y } = pairOf(a, b));
  }

  getAccelerate(): Required<Pair> {
    return { x: this.accelerate_x, y: this.accelerate_y };
  }
  setAccelerate(a?: number | Pair | null, b?: number): void {
    ({ x: this.accelerate_x, y: this.accelerate_y } = pairOf(a, b));
  }

  setDestination(pos: Pair, speed = 0, accel = 0): void {
    const { x, y } = pairOf(pos);
    this.aimPos_x = x;
    this.aimPos_y = y;
    const way = { x: x - this.node.x, y: y - this.node.y };
    const distance = Math.hypot(way.x, way.y);
    if (!distance) return this.arrive();
    this.setMoveSpeed((speed * way.x) / distance, (speed * way.y) / distance);
    this.setAccelerate((accel * way.x) / distance, (accel * way.y) / distance);
    this.hasAim = true;
  }

  override update(dt: number): void {
    this.speed_x += this.accelerate_x;
    this.speed_y += this.accelerate_y;
    const before = this.sides();
    this.node.setPosition(this.node.x + this.speed_x * dt, this.node.y + this.speed_y * dt);
    if (this.hasAim && this.sides() !== before) this.arrive();
  }

  /** On which side of the aim the node stands, as one number for both axes. */
  private sides(): number {
    return (this.aimPos_x > this.node.x ? 1 : 0) + (this.aimPos_y > this.node.y ? 2 : 0);
  }

  private arrive(): void {
    this.hasAim = false;
    this.node.setPosition(this.aimPos_x, this.aimPos_y);
    this.setAccelerate();
    this.setMoveSpeed();
  }
}

register('kSimpleMove', kSimpleMove);

type StatefulNode = Node & { _kState: unknown; onKStateChange?: (now: unknown, before: unknown) => void };

/** A property that can only be read. */
const readOnly = (read: (node: Node) => unknown, complaint: string): PropertyDescriptor => ({
  configurable: true,
  get(this: Node) {
    return read(this);
  },
  set: () => console.error(complaint),
});

const child = (name: string, index: (count: number) => number) =>
  readOnly((node) => node.children[index(node.children.length)], `can not set ${name}, please use add()`);

/** Gives nodes of a type a state with a hook, and short names for children and components. Nothing calls it yet. */
export function kExtendNode<T extends { prototype: Node }>(nodeType: T): T {
  Object.defineProperties(nodeType.prototype, {
    _kState: { configurable: true, writable: true, value: 'none' },
    kState: {
      configurable: true,
      get(this: StatefulNode) {
        return this._kState;
      },
      set(this: StatefulNode, state: unknown) {
        const before = this._kState;
        this._kState = state;
        this.onKStateChange?.(state, before);
      },
    },
    kComponents: readOnly((node) => node.components, 'can not set kComponents, please use addComponent()'),
    kFirstChild: child('kFirstChild', () => 0),
    kSecondChild: child('kSecondChild', () => 1),
    kThirdChild: child('kThirdChild', () => 2),
    kLastChild: child('kFirstChild', (count) => count - 1),
    kSetHitTest: {
      configurable: true,
      value(this: Node, hitTest: Node['hitTest']) {
        this.hitTest = hitTest;
      },
    },
  });
  return nodeType;
}
