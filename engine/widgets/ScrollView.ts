import { ignoreTouches, type Touch, type Wheel } from '../input/Input';
import { clamp, type Point, type Rect } from '../math/Vec';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { easings } from '../motion/easing';
import { register } from '../scene/registry';

/** Units that a finger moves before it scrolls instead of tapping. */
const threshold = 12;
/** How much of a drag counts beyond the edge. */
const resistance = 0.4;
/** Share of the speed that is lost each second, as an exponent. */
const friction = 3;
const restSpeed = 15;
const returnTime = 0.25;

interface Glide {
  from: Point;
  to: Point;
  time: number;
  length: number;
}

/**
 * Moves its content, a node below a view that shows part of it, under a finger or by code.
 * Emits "scrolling" whenever the content has moved and "scroll-ended" when it has come to rest, with itself.
 */
export class ScrollView extends Component {
  vertical = true;
  horizontal = false;
  /** The content can be drawn beyond its edges, and comes back. */
  elastic = true;
  /** The content moves on when the finger lets go. */
  inertia = true;

  private _content: Node | null = null;
  private finger: Touch | null = null;
  private dragging = false;
  private grip: Point = { x: 0, y: 0 };
  private speed: Point = { x: 0, y: 0 };
  /** Way of the finger since the last frame. */
  private way: Point = { x: 0, y: 0 };
  private glide: Glide | null = null;
  private coasting = false;
  private untold = false;
  /** The view's box as it was at the last look. */
  private seen: Rect | null = null;

  get content(): Node | null {
    return this._content;
  }
  set content(value: Node | null) {
    this.watch('off');
    this._content = value;
    this.seen = this.view?.box ?? null;
    if (this.running) this.watch('on');
  }

  /** The node that shows part of the content: its parent. */
  get view(): Node | null {
    return this._content?.parent ?? null;
  }

  /** How far the content has moved on: 0 shows its top left, larger values what lies right and below. */
  get offset(): Point {
    const { _content: content, view } = this;
    if (!content || !view) return { x: 0, y: 0 };
    const inner = edges(content);
    const outer = view.box;
    return { x: outer.x - inner.left, y: inner.top - (outer.y + outer.height) };
  }
  set offset(value: Point) {
    this.moveTo(value);
  }

  /** The largest offset. */
  get range(): Point {
    const { _content: content, view } = this;
    if (!content || !view) return { x: 0, y: 0 };
    return {
      x: Math.max(0, content.width * Math.abs(content.scaleX) - view.width),
      y: Math.max(0, content.height * Math.abs(content.scaleY) - view.height),
    };
  }

  get scrolling(): boolean {
    return this.dragging || this.coasting || this.glide !== null;
  }

  /** Without a time, at once. */
  scrollToOffset(offset: Point, seconds = 0): void {
    this.halt();
    const to = this.inside(offset);
    if (seconds > 0) this.glide = { from: this.offset, to, time: 0, length: seconds };
    else {
      this.moveTo(to);
      this.node.emit('scroll-ended', this);
    }
  }

  scrollToTop(seconds = 0): void {
    this.scrollToOffset({ x: this.offset.x, y: 0 }, seconds);
  }

  scrollToBottom(seconds = 0): void {
    this.scrollToOffset({ x: this.offset.x, y: this.range.y }, seconds);
  }

  /** (0, 1) is the top left, (1, 0) the bottom right. */
  scrollTo(anchor: Point, seconds = 0): void {
    const { x, y } = this.range;
    this.scrollToOffset({ x: anchor.x * x, y: (1 - anchor.y) * y }, seconds);
  }

  /** Ends what moves the content by itself. */
  stop(): void {
    this.halt();
    this.settle();
  }

  override onEnable(): void {
    this.node.on('touchstart', this.begin, this);
    this.node.on('touchmove', this.follow, this);
    this.node.on('touchend', this.release, this);
    this.node.on('touchcancel', this.release, this);
    this.node.on('wheel', this.turn, this);
    this.watch('on');
    this.settle();
  }

  override onDisable(): void {
    ignoreTouches(this.node, this);
    this.node.off('wheel', this.turn, this);
    this.watch('off');
    this.finger = null;
    this.dragging = false;
    this.halt();
  }

  override update(dt: number): void {
    if (this.untold) this.tell();
    if (this.dragging) this.measureSpeed(dt);
    else if (this.glide) this.glideOn(dt);
    else if (this.coasting) this.coast(dt);
  }

  private watch(what: 'on' | 'off'): void {
    for (const node of [this._content, this.view]) node?.[what]('size', this.settle, this);
  }

  private halt(): void {
    this.glide = null;
    this.coasting = false;
    this.speed = { x: 0, y: 0 };
  }

  private inside({ x, y }: Point): Point {
    const range = this.range;
    return { x: clamp(x, 0, range.x), y: clamp(y, 0, range.y) };
  }

  /** In a view of another size, the content keeps its distance from the edge at which it is anchored. */
  private followView(): void {
    const { _content: content, seen } = this;
    const now = (this.seen = this.view?.box ?? null);
    if (!content || !seen || !now) return;
    const x = this.horizontal ? now.x - seen.x + (now.width - seen.width) * content.anchorX : 0;
    const y = this.vertical ? now.y - seen.y + (now.height - seen.height) * content.anchorY : 0;
    if (!x && !y) return;
    content.setPosition(content.x + x, content.y + y);
    this.untold = true;
  }

  /** Brings the content back within its bounds at once. */
  private settle(): void {
    this.followView();
    if (this.dragging || !this.view) return;
    const offset = this.offset;
    const to = this.inside(offset);
    if (this.glide) this.glide.to = this.inside(this.glide.to);
    if (!this.place({ x: this.horizontal ? to.x : offset.x, y: this.vertical ? to.y : offset.y })) return;
    this.untold = true;
  }

  private moveTo(offset: Point): void {
    if (this.place(offset)) this.tell();
  }

  private place(offset: Point): boolean {
    const content = this._content;
    if (!content) return false;
    const now = this.offset;
    const x = this.horizontal ? now.x - offset.x : 0;
    const y = this.vertical ? offset.y - now.y : 0;
    if (Math.abs(x) < 1e-4 && Math.abs(y) < 1e-4) return false;
    content.setPosition(content.x + x, content.y + y);
    return true;
  }

  private tell(): void {
    this.untold = false;
    this.node.emit('scrolling', this);
  }

  /** A list that can't follow leaves the wheel to the one around it. */
  private turn(wheel: Wheel): void {
    const { x, y } = this.offset;
    wheel.taken = this.place(this.inside({ x: x + wheel.x, y: y + wheel.y }));
    if (!wheel.taken) return;
    this.halt();
    this.tell();
    this.node.emit('scroll-ended', this);
  }

  private begin(touch: Touch): void {
    if (this.finger || !this.view) return;
    this.finger = touch;
    this.halt();
    this.grip = this.node.toLocal(touch);
  }

  private follow(touch: Touch): void {
    if (touch !== this.finger) return;
    const at = this.node.toLocal(touch);
    const way = { x: at.x - this.grip.x, y: at.y - this.grip.y };
    if (!this.dragging) {
      const along = Math.max(this.vertical ? Math.abs(way.y) : 0, this.horizontal ? Math.abs(way.x) : 0);
      const across = Math.max(this.vertical ? 0 : Math.abs(way.y), this.horizontal ? 0 : Math.abs(way.x));
      if (along < threshold || along < across) return;
      this.dragging = true;
      this.way = { x: 0, y: 0 };
      touch.claim(this.node);
    }
    this.grip = at;
    this.drag({ x: -way.x, y: way.y });
  }

  private drag(way: Point): void {
    const { offset, range } = this;
    const next = { x: drawn(offset.x, way.x, range.x), y: drawn(offset.y, way.y, range.y) };
    this.way.x += way.x;
    this.way.y += way.y;
    this.moveTo(this.elastic ? next : this.inside({ x: offset.x + way.x, y: offset.y + way.y }));
  }

  private measureSpeed(dt: number): void {
    if (dt <= 0) return;
    const { speed, way } = this;
    speed.x = speed.x * 0.4 + (way.x / dt) * 0.6;
    speed.y = speed.y * 0.4 + (way.y / dt) * 0.6;
    this.way = { x: 0, y: 0 };
  }

  private release(touch: Touch): void {
    if (touch !== this.finger) return;
    this.finger = null;
    const dragged = this.dragging;
    this.dragging = false;
    if (this.isOutside()) this.comeBack();
    else if (dragged && this.inertia && this.isFast()) this.coasting = true;
    else if (dragged) this.node.emit('scroll-ended', this);
  }

  private isFast(): boolean {
    return Math.hypot(this.horizontal ? this.speed.x : 0, this.vertical ? this.speed.y : 0) > restSpeed;
  }

  private isOutside(): boolean {
    const offset = this.offset;
    const to = this.inside(offset);
    return (this.horizontal && to.x !== offset.x) || (this.vertical && Math.abs(to.y - offset.y) > 1e-4);
  }

  private comeBack(): void {
    const from = this.offset;
    this.halt();
    this.glide = { from, to: this.inside(from), time: 0, length: returnTime };
  }

  private glideOn(dt: number): void {
    const glide = this.glide!;
    glide.time = Math.min(glide.time + dt, glide.length);
    const part = easings.cubicOut(glide.time / glide.length);
    if (glide.time >= glide.length) this.glide = null;
    this.moveTo({
      x: glide.from.x + (glide.to.x - glide.from.x) * part,
      y: glide.from.y + (glide.to.y - glide.from.y) * part,
    });
    if (!this.scrolling) this.node.emit('scroll-ended', this);
  }

  private coast(dt: number): void {
    const { speed, offset } = this;
    const next = { x: offset.x + speed.x * dt, y: offset.y + speed.y * dt };
    const slower = Math.exp(-friction * dt);
    speed.x *= slower;
    speed.y *= slower;
    this.moveTo(this.elastic ? next : this.inside(next));
    if (!this.coasting) return;
    if (this.isOutside()) this.comeBack();
    else if (!this.isFast() || this.isAtEdge()) {
      this.halt();
      this.node.emit('scroll-ended', this);
    }
  }

  private isAtEdge(): boolean {
    const { offset, range, speed } = this;
    const stuck = (at: number, end: number, v: number) => (v < 0 && at <= 0) || (v > 0 && at >= end);
    return (
      (!this.vertical || stuck(offset.y, range.y, speed.y)) &&
      (!this.horizontal || stuck(offset.x, range.x, speed.x))
    );
  }
}

/** Left and top edge of a node in its parent's space. */
function edges(node: Node): { left: number; top: number } {
  return {
    left: node.x - node.anchorX * node.width * Math.abs(node.scaleX),
    top: node.y + (1 - node.anchorY) * node.height * Math.abs(node.scaleY),
  };
}

/** An offset after a drag, which loses strength beyond the edges. */
function drawn(offset: number, way: number, end: number): number {
  const next = offset + way;
  return next < 0 || next > end ? offset + way * resistance : next;
}

register('ScrollView', ScrollView);
