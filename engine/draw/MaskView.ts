import { Graphics, type Container } from 'pixi.js';
import type { Point } from '../math/Vec';
import type { Mask, MaskShape } from '../widgets/Mask';
import { drawShape } from './drawShape';

type Polygon = readonly Point[];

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
    this.draw();
    if (shape.parent !== group) group.addChild(shape);
    if (enabled) group.setMask({ mask: shape, inverse: inverted });
    else group.mask = null;
    shape.visible = enabled;
  }

  private draw(): void {
    const { component, shape } = this;
    const { x, y, width: w, height: h } = component.node.box;
    const fill = 0xffffff;
    shape.clear();
    if (component.shape === 'box') drawShape(shape, { kind: 'rect', x, y, w, h, radius: 0, fill });
    else if (component.shape === 'ellipse') {
      drawShape(shape, { kind: 'ellipse', x: x + w / 2, y: y + h / 2, rx: w / 2, ry: h / 2, fill });
    } else {
      for (const points of polygonsOf(component.shape)) {
        drawShape(shape, { kind: 'polygon', points, open: false, fill });
      }
    }
  }

  destroy(): void {
    this.shape.destroy();
  }
}
