import type { Point } from '../math/Vec';
import type { Node } from '../scene/Node';
import { screen } from '../screen';
import { director } from '../time/Director';

export type TouchKind = 'start' | 'move' | 'end' | 'cancel';

/** One finger, from its start to its end. Points are in the scene's world space. */
export class Touch {
  x: number;
  y: number;
  /** Where it was at the event before. */
  lastX: number;
  lastY: number;
  /** During the start event: whether the nodes below the receiving one get this touch too. */
  passes = false;
  /** Those that follow the touch. */
  readonly nodes: Node[] = [];

  constructor(
    readonly id: number,
    readonly startX: number,
    readonly startY: number,
  ) {
    this.x = this.lastX = startX;
    this.y = this.lastY = startY;
  }

  /** From now on the touch is this node's alone, as when a list begins to scroll: the others get "touchcancel". */
  claim(node: Node): void {
    for (const other of this.nodes.splice(0)) {
      if (other !== node && other.valid) other.emit('touchcancel', this, other);
    }
    this.nodes.push(node);
  }
}

/** A turn of the mouse's wheel: how far what lies below should move on, in units. */
export interface Wheel extends Point {
  /** Somebody has followed it. */
  taken?: boolean;
}

const touchEvents = ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const;

/** Takes all of an owner's touch handlers off a node. */
export function ignoreTouches(node: Node, owner: object): void {
  for (const event of touchEvents) node.off(event, undefined, owner);
}

/** Whether nothing above a node keeps touches from it. */
const isOpen = (node: Node): boolean => node.takesTouches && (!node.parent || isOpen(node.parent));

const listens = (node: Node) => node.has('touchstart') || node.has('touchmove') || node.has('touchend');

/**
 * Brings touches to nodes. A touch goes to the topmost listening node under it and to the listening nodes above
 * that one in the tree, and ends there. When one of them lets it pass, it goes on to what lies below instead, where
 * others decide anew. Nodes get "touchstart", "touchmove", "touchend" (with `touch` and the receiving node) or
 * "touchcancel", also once they take no touches any more.
 */
class Input {
  maxTouches = 5;
  private readonly touches = new Map<number, Touch>();
  private readonly waiting: { kind: TouchKind; id: number; point: Point }[] = [];

  constructor() {
    director.beforeFrame.push(() => this.deliver());
  }

  /** Feeds a touch at a point of the scene; it is delivered at the start of the next frame. */
  feed(kind: TouchKind, id: number, point: Point): void {
    const last = this.waiting.at(-1);
    if (kind === 'move' && last?.kind === 'move' && last.id === id) last.point = point;
    else this.waiting.push({ kind, id, point });
  }

  /** Feeds a touch at a point of the page, in pixels. */
  feedPage(kind: TouchKind, id: number, x: number, y: number): void {
    this.feed(kind, id, screen.fromPage(x, y));
  }

  /** Turns the wheel at a point of the page: what lies there gets "wheel", then what that lies in. */
  turnPage(x: number, y: number, way: Point): void {
    const wheel: Wheel = { x: way.x / screen.scale, y: way.y / screen.scale };
    let node = director.root && this.find(director.root, screen.fromPage(x, y));
    for (; node && !wheel.taken; node = node.parent) node.emit('wheel', wheel);
  }

  /** The topmost node that a touch would reach, or that follows the wheel. */
  private find(node: Node, at: Point): Node | null {
    if (!node.live || !node.takesTouches || (node.clips && !node.hitTest(at))) return null;
    for (const child of [...node.drawOrder].reverse()) {
      const found = this.find(child, at);
      if (found) return found;
    }
    const takes = node.has('wheel') || (listens(node) && !node.passesTouches);
    return takes && node.hitTest(at) ? node : null;
  }

  /**
   * Delivers what waits. Each frame begins so; a page does it when a finger lifts, since browsers open keyboards
   * and windows only while they handle a touch.
   */
  deliver(): void {
    // One by one: what an error in a handler leaves behind comes with the next frame.
    for (let next = this.waiting.shift(); next; next = this.waiting.shift()) {
      const { kind, id, point } = next;
      if (kind === 'start') this.start(id, point);
      else this.follow(kind, id, point);
    }
  }

  private start(id: number, point: Point): void {
    if (this.touches.has(id)) this.follow('cancel', id, point);
    if (this.touches.size >= this.maxTouches || !director.root) return;
    const touch = new Touch(id, point.x, point.y);
    this.touches.set(id, touch);
    this.offer(director.root, touch);
  }

  /** Offers a new touch to a subtree, topmost first; true when it goes no further. */
  private offer(node: Node, touch: Touch): boolean {
    if (!node.live || !node.takesTouches || (node.clips && !node.hitTest(touch))) return false;
    // A copy: handlers may take nodes away.
    const order = [...node.drawOrder];
    for (let i = order.length - 1; i >= 0; i--) if (this.offer(order[i], touch)) return true;
    if (!listens(node) || touch.nodes.includes(node) || !node.hitTest(touch)) return false;
    touch.passes = node.passesTouches;
    let at: Node | null = node;
    do {
      if (listens(at) && !touch.nodes.includes(at)) {
        touch.nodes.push(at);
        at.emit('touchstart', touch, at);
      }
      at = at.parent;
    } while (at && !touch.passes);
    return !touch.passes;
  }

  private follow(kind: 'move' | 'end' | 'cancel', id: number, point: Point): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    touch.lastX = touch.x;
    touch.lastY = touch.y;
    touch.x = point.x;
    touch.y = point.y;
    if (kind !== 'move') this.touches.delete(id);
    for (const node of [...touch.nodes]) {
      if (!touch.nodes.includes(node)) continue;
      const isThere = node.valid && node.live;
      if (!isThere || !isOpen(node)) touch.nodes.splice(touch.nodes.indexOf(node), 1);
      if (isThere) node.emit(isOpen(node) ? `touch${kind}` : 'touchcancel', touch, node);
    }
  }
}

export const input = new Input();
