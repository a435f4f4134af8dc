import { radians } from '../math/Vec';
import { Component } from '../scene/Component';
import type { Node } from '../scene/Node';
import { register } from '../scene/registry';
import { Chance } from '../time/Chance';
import { director, type Motion } from '../time/Director';
import { mixColors } from './Curve';

/** One value, or a span from which each particle draws its own. */
export type Span = number | readonly [from: number, to: number];

export interface ParticleData {
  picture: string;
  additive?: boolean;
  /** Particles a second. */
  rate?: number;
  /** Particles at once at every (re)start. */
  burst?: number;
  /** Seconds for which it emits; without it, until it is stopped. */
  duration?: number;
  /** Seconds that a particle lives. */
  life: Span;
  /** Units a second at birth. */
  speed?: Span;
  /** Direction at birth in degrees, and how far it may stray to both sides. */
  angle?: number;
  spread?: number;
  /** Birth place: anywhere in a box of this size around the node. */
  area?: readonly [width: number, height: number];
  /** Units a second squared; positive pulls down. */
  gravity?: number;
  /** Share of the speed that is lost each second. */
  drag?: number;
  /** Width in units at birth and at death. */
  startSize: Span;
  endSize?: number;
  /** 0xrrggbb at birth and at death. */
  startColor?: number;
  endColor?: number;
  /** 0 to 255 at birth and at death. */
  startOpacity?: number;
  endOpacity?: number;
  /** Turn of the picture at birth, in degrees, and degrees a second. */
  turn?: Span;
  spin?: Span;
  /** The picture's right side points where the particle flies. */
  aligned?: boolean;
  /** Particles stay behind when the node moves on, as smoke does: in one line, however slow the frames are. */
  trailing?: boolean;
}

/** Numbers a particle has in `Particles.view`. */
export const particleStride = 6;
const [X, Y, SIZE, TURN, COLOR, OPACITY] = [0, 1, 2, 3, 4, 5];

/** What only the simulation needs of each particle. */
const innerStride = 6;
const [SPEED_X, SPEED_Y, AGE, LIFE, BIRTH_SIZE, SPIN] = [0, 1, 2, 3, 4, 5];

/** Looks have their own chance, so that an effect more or less leaves the game as it is. */
const chance = new Chance(1);

const draw = (span: Span): number =>
  typeof span === 'number' ? span : span[0] + (span[1] - span[0]) * chance.next();
const most = (span: Span): number => (typeof span === 'number' ? span : Math.max(span[0], span[1]));

/**
 * A particle system. The drawing side shows the first `count` particles of `view`, in the node's own space
 * (y up), with `data.picture`; the node is marked as changed in every frame in which they move.
 */
export class Particles extends Component implements Motion {
  /** Per particle: x, y, width in units, turn in radians (counter-clockwise), colour 0xrrggbb, opacity 0 to 1. */
  view = new Float32Array(0);
  /** Living particles. */
  count = 0;
  playOnLoad = true;

  private source: ParticleData | null = null;
  private inner = new Float32Array(0);
  private emitting = false;
  private time = 0;
  /** Particles due, with the share of the next one. */
  private due = 0;
  /** World matrices of the node: now, and in the last step. */
  private readonly place = new Float64Array(16);
  private readonly lastPlace = new Float64Array(16);
  /** Where the node was in the last step, in its own space. */
  private readonly before = { x: 0, y: 0 };
  /** Whether it was in the scene in the last step. Else it has been set down here, and left nothing on its way. */
  private wasHere = false;

  get data(): ParticleData | null {
    return this.source;
  }
  /** Takes effect at the next `restart`. */
  set data(value: ParticleData | null) {
    this.source = value;
    this.count = 0;
    if (value && this.loaded && this.playOnLoad) this.restart();
  }

  override onLoad(): void {
    if (this.playOnLoad && !this.emitting) this.restart();
  }

  override onEnable(): void {
    this.wasHere = false;
  }

  override onDestroy(): void {
    director.stop(this);
  }

  /** Starts over: what still flies is gone. */
  restart(): void {
    const data = this.source;
    if (!data) return;
    this.reserve(Math.ceil((data.burst ?? 0) + (data.rate ?? 0) * most(data.life)) + 1);
    this.count = 0;
    this.time = 0;
    this.due = data.burst ?? 0;
    this.wasHere = false;
    this.emitting = true;
    director.play(this);
  }

  /** Emits no more; what flies lives on. */
  stop(): void {
    this.emitting = false;
  }

  step(dt: number): boolean {
    const data = this.source;
    if (!data) return false;
    if (!this.running) return true;
    if (data.trailing) this.stayBehind();
    this.move(data, dt);
    if (this.emitting) this.emit(data, dt);
    director.changed(this.node);
    return this.emitting || this.count > 0;
  }

  private reserve(particles: number): void {
    if (this.view.length >= particles * particleStride) return;
    this.view = new Float32Array(particles * particleStride);
    this.inner = new Float32Array(particles * innerStride);
  }

  private emit(data: ParticleData, dt: number): void {
    const { duration = Infinity, rate = 0 } = data;
    this.due += rate * Math.min(dt, duration - this.time);
    this.time += dt;
    const room = this.view.length / particleStride;
    for (; this.due >= 1; this.due--)
      if (this.count < room) this.bear(data, this.count++, Math.min(1, (this.due - 1) / (rate * dt || 1)));
    if (this.time >= duration || rate === 0) this.emitting = false;
  }

  /** `back` says where on the way since the last step it is born: 0 is here, 1 where the node was then. */
  private bear(data: ParticleData, index: number, back: number): void {
    const { view, inner, before } = this;
    const at = index * particleStride;
    const on = index * innerStride;
    const { angle = 90, spread = 0, area, startColor = 0xffffff, startOpacity = 255 } = data;
    const way = radians(angle + (chance.next() * 2 - 1) * spread);
    const speed = draw(data.speed ?? 0);
    view[at + X] = before.x * back + (area ? (chance.next() - 0.5) * area[0] : 0);
    view[at + Y] = before.y * back + (area ? (chance.next() - 0.5) * area[1] : 0);
    view[at + SIZE] = inner[on + BIRTH_SIZE] = draw(data.startSize);
    view[at + TURN] = data.aligned ? way : radians(draw(data.turn ?? 0));
    view[at + COLOR] = startColor;
    view[at + OPACITY] = startOpacity / 255;
    inner[on + SPEED_X] = Math.cos(way) * speed;
    inner[on + SPEED_Y] = Math.sin(way) * speed;
    inner[on + AGE] = 0;
    inner[on + LIFE] = draw(data.life);
    inner[on + SPIN] = radians(draw(data.spin ?? 0));
  }

  private move(data: ParticleData, dt: number): void {
    const { view, inner } = this;
    const { endSize, startColor = 0xffffff, endColor = startColor, startOpacity = 255 } = data;
    const { endOpacity = startOpacity, gravity = 0, drag = 0, aligned } = data;
    const kept = drag ? Math.max(0, 1 - drag) ** dt : 1;
    for (let i = 0; i < this.count; i++) {
      const on = i * innerStride;
      const age = (inner[on + AGE] += dt);
      if (age >= inner[on + LIFE]) {
        this.bury(i--);
        continue;
      }
      const at = i * particleStride;
      const share = age / inner[on + LIFE];
      const speedX = (inner[on + SPEED_X] *= kept);
      const speedY = (inner[on + SPEED_Y] = inner[on + SPEED_Y] * kept - gravity * dt);
      view[at + X] += speedX * dt;
      view[at + Y] += speedY * dt;
      if (aligned) view[at + TURN] = Math.atan2(speedY, speedX);
      else view[at + TURN] += inner[on + SPIN] * dt;
      if (endSize !== undefined) {
        view[at + SIZE] = inner[on + BIRTH_SIZE] + (endSize - inner[on + BIRTH_SIZE]) * share;
      }
      if (endColor !== startColor) view[at + COLOR] = mixColors(startColor, endColor, share);
      view[at + OPACITY] = (startOpacity + (endOpacity - startOpacity) * share) / 255;
    }
  }

  /** The last particle takes the place of a dead one. */
  private bury(index: number): void {
    const last = --this.count;
    this.view.copyWithin(index * particleStride, last * particleStride, (last + 1) * particleStride);
    this.inner.copyWithin(index * innerStride, last * innerStride, (last + 1) * innerStride);
  }

  /** Moves and turns all particles back by what the node has moved and turned. */
  private stayBehind(): void {
    const { place, lastPlace, before, view } = this;
    this.node.worldMatrix(place);
    if (!this.wasHere) {
      this.count = 0;
      lastPlace.set(place);
    }
    this.wasHere = true;
    // From where the node was into the world, and from there to where it is now.
    const [a, b, c, d] = [place[0], place[1], place[4], place[5]];
    const size = a * d - b * c || 1;
    const [moveX, moveY] = [lastPlace[12] - place[12], lastPlace[13] - place[13]];
    before.x = (d * moveX - c * moveY) / size;
    before.y = (a * moveY - b * moveX) / size;
    if (place.some((value, i) => value !== lastPlace[i])) {
      for (let i = 0; i < this.count; i++) {
        const at = i * particleStride;
        const [px, py] = [view[at + X], view[at + Y]];
        const x = lastPlace[0] * px + lastPlace[4] * py + moveX;
        const y = lastPlace[1] * px + lastPlace[5] * py + moveY;
        view[at + X] = (d * x - c * y) / size;
        view[at + Y] = (a * y - b * x) / size;
      }
    }
    lastPlace.set(place);
  }
}

register('Particles', Particles);

/** Restarts every particle system on a node and below it. */
export function restartAll(node: Node): void {
  node.getComponent(Particles)?.restart();
  for (const child of node.children) restartAll(child);
}
