import type { Graphics } from 'pixi.js';
import type { Shape } from '../widgets/Graphics';

/** Too small to hold the middle of a pixel. */
const speck = 0.001;

/** Draws these shapes alone. */
export function drawShapes(pen: Graphics, shapes: readonly Shape[]): void {
  pen.clear();
  // Without a single triangle, as for a box of no size, the library would draw whatever lies in its buffer.
  pen.rect(0, 0, speck, speck).fill(0xffffff);
  for (const shape of shapes) drawShape(pen, shape);
}

/** Adds a shape of the scene, whose y points up. */
function drawShape(pen: Graphics, shape: Shape): void {
  const { fill, stroke, width = 1, opacity = 1 } = shape;
  if (shape.kind === 'rect') {
    const { x, y, w, h, radius } = shape;
    if (radius) pen.roundRect(x, -y - h, w, h, radius);
    else pen.rect(x, -y - h, w, h);
  } else if (shape.kind === 'ellipse') pen.ellipse(shape.x, -shape.y, shape.rx, shape.ry);
  else if (shape.points.length > 1)
    pen.poly(
      shape.points.map(({ x, y }) => ({ x, y: -y })),
      !shape.open,
    );
  if (fill !== undefined) pen.fill({ color: fill, alpha: opacity });
  if (stroke !== undefined) pen.stroke({ color: stroke, width, alpha: opacity });
}
