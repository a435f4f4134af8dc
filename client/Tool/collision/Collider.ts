import { Agent } from './Agent';
import { Body } from './Body';
import { Dirty, type CollisionObject, Trigger } from './Object';
import { ShapeSupport } from './Shape';

/** Two bodies in contact. */
interface Pair {
  id: number;
  a: Body;
  b: Body;
  /** The insertions of the two that met. */
  fida: number;
  fidb: number;
  /** The last sweep that found them. */
  frameID: number;
}

/** Axis codes: the sweep axis in the lowest two bits, then the two others. */
const code = (first: number, second: number, third: number) => first | (second << 2) | (third << 4);
const [X, Y, Z] = [0, 1, 2];

/** Notes how far a body reaches on the sweep axis. */
function measure(body: Body, axis: number): void {
  body.lower = body.aabb[axis];
  body.upper = body.aabb[axis + 3];
}

/** Whole numbers: a difference would be a new object each time. */
const byLower = (a: Body, b: Body) => (a.lower < b.lower ? -1 : Number(a.lower > b.lower));

/** Seconds of a short frame. */
const moment = 1 / 60;

/** Whose callbacks an `onTrigger` may make. */
const TellA = 1;
const TellB = 2;
const tellsOf = (a: Body, b: Body) => (a.mask & b.group ? TellA : 0) | (b.mask & a.group ? TellB : 0);

/**
 * Finds what touches in a battle. Each update sorts the bodies along the axis on which they are spread out most
 * and tests only those whose reaches on it overlap.
 */
export class cCollider {
  static _inst: cCollider | null = null;

  static get inst(): cCollider {
    return (this._inst ??= new cCollider());
  }

  /** The next new body's id. */
  id = 0;
  readonly bodyPool: Body[] = [];
  axis = -1;
  /** Number of the running sweep. */
  frameID = 0;
  insertID = 0;
  readonly bodies: Body[] = [];
  isDirty = false;
  readonly pairs = new Map<number, Pair>();

  private readonly ended: Pair[] = [];
  /** Records of contacts that are over: new contacts take them. */
  private readonly spare: Pair[] = [];
  /** Where each sorted body begins. */
  private keys = new Float64Array(0);
  private readonly swept = new Swept();

  /** A body for an object: one that was used before, if there is any. The caller sets it up and inserts it. */
  createBody(object: CollisionObject): Body {
    const used = this.bodyPool.pop();
    if (used) {
      used.object = object;
      return used;
    }
    const body = new Body(object);
    body.id = this.id++;
    return body;
  }

  /** Lists a body. Its contacts begin anew, even if it was listed already. */
  insert(body: Body | null | undefined, force = false): void {
    if (!body) return;
    if (!body.inList) {
      this.bodies.push(body);
      body.inList = true;
    }
    body.isRemove = body.isRetrieve = false;
    body.fid = this.insertID++;
    if (force && body.object) body.object.isDirty = Dirty.RTS;
  }

  /** No contact reaches the body any more; it leaves the list at the next update. */
  remove(body: Body | null | undefined, retrieve = false): void {
    if (!body) return;
    body.isRemove = true;
    body.isRetrieve = retrieve;
  }

  /** Takes all bodies back. */
  recycleAll(): void {
    for (let i = this.bodies.length - 1; i >= 0; i--) this.bodyPool.push(this.bodies[i]);
    this.forgetAll();
  }

  clear(): void {
    this.id = 0;
    this.bodyPool.length = 0;
    this.forgetAll();
  }

  private forgetAll(): void {
    for (let i = this.bodies.length - 1; i >= 0; i--) this.bodies[i].clear();
    this.bodies.length = 0;
    // Ids are given out again: an old contact must not pass for one of theirs.
    this.pairs.clear();
    this.axis = -1;
    this.frameID = 0;
    this.isDirty = true;
  }

  /** One pass: callbacks are made from within. */
  update(dt = 0): void {
    this.sortBodies();
    // What callbacks insert from now on waits for the next pass: here it would still stand in its old place.
    const fresh = this.insertID;
    for (const body of this.bodies) if (body.object?.leaps) this.lookBack(body, dt, fresh);
    this.sweep(fresh);
    Agent.inst.solveAgents(this.bodies);
  }

  /** Finds what a body has met on its way since the last pass, where short frames would have looked. */
  private lookBack(body: Body, dt: number, fresh: number): void {
    const { last } = body;
    const { x, y } = body.getCenter();
    const way = { x: x - last.x, y: y - last.y };
    last.x = x;
    last.y = y;
    for (let ago = moment * (Math.round(dt / moment) - 1); ago > moment / 2; ago -= moment) {
      const back = -ago / dt;
      body.shift(way.x * back, way.y * back);
      for (const other of this.bodies) {
        const tells = tellsOf(body, other);
        if (!tells || other.isRemove || other.fid >= fresh) continue;
        const { velocity } = other.object!;
        other.shift(-velocity.x * ago, -velocity.y * ago);
        const meets = body.overlaps(other) && touch(body, other);
        other.shift(velocity.x * ago, velocity.y * ago);
        if (meets) this.onTrigger(body, other, tells);
      }
      body.shift(-way.x * back, -way.y * back);
    }
  }

  sweep(fresh = this.insertID): void {
    this.frameID++;
    const { bodies, swept, axis } = this;
    swept.take(bodies, (axis >> 2) & 3, (axis >> 4) & 3);
    const { count, lower, upper, low2, high2, low3, high3, kind, partners } = swept;
    for (let i = 0; i < count; i++) {
      const a = bodies[i];
      if (a.isRemove || a.fid >= fresh) continue;
      const own = partners[kind[i]];
      const { places } = own;
      while (own.next < own.count && places[own.next] <= i) own.next++;
      for (let at = own.next; at < own.count; at++) {
        const j = places[at];
        if (lower[j] >= upper[i]) break;
        if (low2[i] > high2[j] || low2[j] > high2[i] || low3[i] > high3[j] || low3[j] > high3[i]) continue;
        const b = bodies[j];
        if (b.isRemove || b.fid >= fresh) continue;
        if (a.isAgent && b.isAgent) {
          Agent.inst.addNeighbor(a, b);
          Agent.inst.addNeighbor(b, a);
        }
        const tells = tellsOf(a, b);
        if (!tells || !touch(a, b)) continue;
        this.onTrigger(a, b, tells);
        if (a.fid >= fresh) break;
      }
    }
    this.reportExits();
  }

  /** Tells those concerned that two bodies touch. */
  onTrigger(a: Body, b: Body, tells: number): void {
    const high = Math.max(a.id, b.id);
    const low = Math.min(a.id, b.id);
    const id = (high * (high + 1)) / 2 + low - 1;
    let state = Trigger.enter;
    let pair = this.pairs.get(id);
    if (pair && isSame(pair, a, b)) state = Trigger.stay;
    else {
      if (!pair) this.pairs.set(id, (pair = this.spare.pop() ?? ({} as Pair)));
      pair.id = id;
      pair.a = a;
      pair.b = b;
      pair.fida = a.fid;
      pair.fidb = b.fid;
    }
    pair.frameID = this.frameID;
    if (tells & TellA) tell(a, b, state);
    if (tells & TellB) tell(b, a, state);
  }

  /** Contacts that this sweep has not found, or that lost a body, are over. */
  reportExits(): void {
    const { ended } = this;
    try {
      this.pairs.forEach(this.checkPair);
    } finally {
      // Also when a callback has failed: it would be called again in every frame.
      for (let i = 0; i < ended.length; i++) this.pairs.delete(ended[i].id);
      this.spare.push(...ended);
      ended.length = 0;
    }
  }

  private readonly checkPair = (pair: Pair): void => {
    const { a, b } = pair;
    if (pair.frameID === this.frameID && !a.isRemove && !b.isRemove) return;
    this.ended.push(pair);
    if (pair.fida !== a.fid || pair.fidb !== b.fid) return;
    tell(a, b, Trigger.exit);
    tell(b, a, Trigger.exit);
  };

  sortBodies(): void {
    const found = this.preBuildAxis();
    const isTurned = this.axis < 0 || (found & 3) !== (this.axis & 3);
    if (isTurned) this.axis = found;
    if (!isTurned && !this.isDirty) return;
    this.isDirty = false;
    if (isTurned) {
      for (const body of this.bodies) measure(body, this.axis & 3);
      this.bodies.sort(byLower);
    } else this.insertionSort(this.bodies);
  }

  /** Quick on a list that is nearly in order, as it is from one frame to the next. */
  insertionSort(list: Body[]): void {
    const { length } = list;
    if (length > this.keys.length) this.keys = new Float64Array(2 * length);
    const { keys } = this;
    for (let i = 0; i < length; i++) {
      const body = list[i];
      const { lower } = body;
      let to = i;
      while (to > 0 && keys[to - 1] > lower) {
        keys[to] = keys[to - 1];
        list[to] = list[to - 1];
        to--;
      }
      keys[to] = lower;
      if (to !== i) list[to] = body;
    }
  }

  /** Drops removed bodies, moves the others, and finds the axis on which they are spread out most. */
  preBuildAxis(): number {
    const { bodies, sums } = this;
    const along = Math.max(this.axis, 0) & 3;
    sums.fill(0);
    let count = 0;
    let moved = false;
    for (let i = 0; i < bodies.length; i++) {
      const body = bodies[i];
      if (body.isRemove) {
        this.drop(body);
        continue;
      }
      bodies[count++] = body;
      if (body.refreshAabb()) {
        moved = true;
        measure(body, along);
      }
      const { aabb } = body;
      for (let k = 0; k < 3; k++) {
        const extent = aabb[k + 3] - aabb[k];
        const center = (aabb[k] + aabb[k + 3]) / 2;
        sums[k] += extent * extent;
        sums[k + 3] += center;
        sums[k + 6] += center * center;
      }
    }
    bodies.length = count;
    this.isDirty = moved;

    const x = this.spread(X, count);
    const y = this.spread(Y, count);
    const z = this.spread(Z, count);
    if (x > y) {
      if (!(x > z)) return code(Z, X, Y);
      return y > z ? code(X, Y, Z) : code(X, Z, Y);
    }
    if (!(y > z)) return code(Z, Y, X);
    return x > z ? code(Y, X, Z) : code(Y, Z, X);
  }

  /** Squared extents, centres and squared centres of all bodies, summed up for each axis. */
  private readonly sums = new Float64Array(9);

  /** How far the bodies are spread on an axis, measured by their size. */
  private spread(axis: number, count: number): number {
    const [extents, centers, squares] = [this.sums[axis], this.sums[axis + 3], this.sums[axis + 6]];
    const weight = extents > 0 ? count / extents : 0;
    return (squares - (centers * centers) / count) * weight || weight;
  }

  private drop(body: Body): void {
    if (body.isRetrieve) {
      this.bodyPool.push(body);
      body.clear();
    }
    body.inList = false;
  }
}

/** Whether a contact is still that of the same two insertions. */
const isSame = (pair: Pair, a: Body, b: Body): boolean =>
  (pair.a === a && pair.b === b && pair.fida === a.fid && pair.fidb === b.fid) ||
  (pair.a === b && pair.b === a && pair.fida === b.fid && pair.fidb === a.fid);

function touch(a: Body, b: Body): boolean {
  const typeA = a.shape!.type;
  const typeB = b.shape!.type;
  const test = ShapeSupport[typeA | typeB]!;
  return typeA > typeB ? test(b, a) : test(a, b);
}

function tell(body: Body, other: Body, state: Trigger): void {
  if (!body.isRemove && body.object?.trigger) body.object.onTrigger(other, state);
}

/** Bodies of one group and mask, agents apart, and where all those stand that they can meet. */
class Partners {
  places = new Int32Array(0);
  count = 0;
  /** The first place that lies ahead of the sweep. */
  next = 0;

  constructor(
    readonly group: number,
    readonly mask: number,
    readonly isAgent: boolean,
  ) {}

  /** Agents see each other, whatever their groups. */
  meets(other: Partners): boolean {
    if (this.isAgent && other.isAgent) return true;
    return (this.mask & other.group) !== 0 || (other.mask & this.group) !== 0;
  }
}

/** The numbers that a sweep compares, side by side. Most bodies of a battle are bullets, which never meet. */
class Swept {
  count = 0;
  lower = new Float64Array(0);
  upper = this.lower;
  low2 = this.lower;
  high2 = this.lower;
  low3 = this.lower;
  high3 = this.lower;
  /** The place of each body's kind in `partners`. */
  kind = new Uint8Array(0);
  readonly partners: Partners[] = [];

  take(bodies: readonly Body[], second: number, third: number): void {
    this.count = bodies.length;
    if (this.count > this.lower.length) this.grow(this.count * 2);
    for (let i = 0; i < this.count; i++) {
      const { aabb, lower, upper } = bodies[i];
      this.lower[i] = lower;
      this.upper[i] = upper;
      this.low2[i] = aabb[second];
      this.high2[i] = aabb[second + 3];
      this.low3[i] = aabb[third];
      this.high3[i] = aabb[third + 3];
      this.kind[i] = this.kindOf(bodies[i]);
    }
    for (const own of this.partners) this.findPartners(own);
  }

  private kindOf({ group, mask, isAgent }: Body): number {
    const { partners } = this;
    for (let i = 0; i < partners.length; i++) {
      const own = partners[i];
      if (own.group === group && own.mask === mask && own.isAgent === isAgent) return i;
    }
    const own = new Partners(group, mask, isAgent);
    own.places = new Int32Array(this.lower.length);
    return partners.push(own) - 1;
  }

  private findPartners(own: Partners): void {
    let meets = 0;
    for (let k = 0; k < this.partners.length; k++) if (own.meets(this.partners[k])) meets |= 1 << k;
    own.count = own.next = 0;
    for (let i = 0; i < this.count; i++) if (meets & (1 << this.kind[i])) own.places[own.count++] = i;
  }

  private grow(size: number): void {
    const numbers = () => new Float64Array(size);
    [this.lower, this.upper, this.low2] = [numbers(), numbers(), numbers()];
    [this.high2, this.low3, this.high3] = [numbers(), numbers(), numbers()];
    this.kind = new Uint8Array(size);
    for (const own of this.partners) own.places = new Int32Array(size);
  }
}
