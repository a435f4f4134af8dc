/*
 * Cuts what a node shows to the outline of its mask component. `sync` joins what the outline
 * depends on into one string and stops if that is the string of last time. Otherwise it redraws a
 * single `Graphics`, in the node's own coordinates, and sets it on the group as mask or takes the
 * mask off.
 */
import { Graphics, type Container } from 'pixi.js';
import type { Point } from '../math/Vec';
import type { Mask, MaskShape } from '../widgets/Mask';
import { drawShapes } from './drawShape';
import type { Shape } from '../widgets/Graphics';

type Polygon = readonly Point[];

/**
 * A lone polygon's first entry is a point, a list's first entry is an array: that tells them
 * apart.
 */
const polygonsOf = (shape: Exclude<MaskShape, string>): readonly Polygon[] =>
  Array.isArray(shape[0]) ? (shape as readonly Polygon[]) : [shape as Polygon];

/** The shape outside of which, or inside of which, nothing of a node shows. */
export class MaskView {
  private readonly shape = new Graphics();
  private seen = '';

  constructor(readonly component: Mask) {}

  sync(group: Container): void {
    const { component, shape } = this;
    const { node, version, enabled, inverted } = component;
    const state = [version, enabled, node.width, node.height, node.anchorX, node.anchorY].join();
    if (state === this.seen) return;
    this.seen = state;
    drawShapes(shape, this.shapes());
    if (shape.parent !== group) group.addChild(shape);
    if (enabled) group.setMask({ mask: shape, inverse: inverted });
    else group.mask = null;
    // With no mask set, the white shape would be drawn like any other child.
    shape.visible = enabled;
  }

  private shapes(): Shape[] {
    const { shape, node } = this.component;
    const { x, y, width: w, height: h } = node.box;
    const fill = 0xffffff;
    if (shape === 'box') return [{ kind: 'rect', x, y, w, h, radius: 0, fill }];
    if (shape === 'ellipse') {
      // A box at -50, -30 of 100 by 60 gives the centre 0, 0 and the radii 50 and 30.
      return [{ kind: 'ellipse', x: x + w / 2, y: y + h / 2, rx: w / 2, ry: h / 2, fill }];
    }
    return polygonsOf(shape).map((points) => ({ kind: 'polygon', points, open: false, fill }));
  }

  destroy(): void {
    this.shape.destroy();
  }
}
