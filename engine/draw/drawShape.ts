import type { Graphics } from 'pixi.js';
import type { Shape } from '../widgets/Graphics';

/** Adds a shape of the scene, whose y points up. */
export function drawShape(pen: Graphics, shape: Shape): void {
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
