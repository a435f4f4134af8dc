import type { Point } from '../math/Vec';
import { register } from '../scene/registry';
import { Look } from './Look';

export interface Paint {
  /** 0xrrggbb of the inside. */
  fill?: number;
  /** Colour and width of the edge. */
  stroke?: number;
  width?: number;
  /** 0 to 1. */
  opacity?: number;
}

export type Shape = Paint &
  (
    | { kind: 'rect'; x: number; y: number; w: number; h: number; radius: number }
    | { kind: 'ellipse'; x: number; y: number; rx: number; ry: number }
    | { kind: 'polygon'; points: readonly Point[]; open: boolean }
  );

/** Plain shapes in the node's space. They don't set the node's size. */
export class Graphics extends Look {
  shapes: readonly Shape[] = [];

  /** From the left bottom corner. */
  rect(x: number, y: number, w: number, h: number, paint: Paint, radius = 0): this {
    return this.put({ kind: 'rect', x, y, w, h, radius, ...paint });
  }

  circle(x: number, y: number, radius: number, paint: Paint): this {
    return this.ellipse(x, y, radius, radius, paint);
  }

  ellipse(x: number, y: number, rx: number, ry: number, paint: Paint): this {
    return this.put({ kind: 'ellipse', x, y, rx, ry, ...paint });
  }

  polygon(points: readonly Point[], paint: Paint): this {
    return this.put({ kind: 'polygon', points, open: false, ...paint });
  }

  /** A line through points, in the paint's `stroke` colour. */
  line(points: readonly Point[], paint: Paint): this {
    return this.put({ kind: 'polygon', points, open: true, ...paint, fill: undefined });
  }

  clear(): this {
    this.shapes = [];
    this.redraw();
    return this;
  }

  private put(shape: Shape): this {
    this.shapes = [...this.shapes, shape];
    this.redraw();
    return this;
  }
}

register('Graphics', Graphics);
