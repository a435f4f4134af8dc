import type { Node, Point } from 'engine';

// Places without new objects: a battle asks for hundreds in each frame.

const matrix = new Float64Array(16);

/** Writes where a node is in the world. */
export function worldPlace(node: Node, out: Required<Point>): Required<Point> {
  node.worldMatrix(matrix);
  out.x = matrix[12];
  out.y = matrix[13];
  out.z = matrix[14];
  return out;
}

/** Writes where a place of the world is in the space of a node. */
export function toSpace(space: Node, place: Required<Point>): Required<Point> {
  space.worldMatrix(matrix);
  const a = matrix[0];
  const b = matrix[1];
  const c = matrix[4];
  const d = matrix[5];
  const size = a * d - b * c;
  const x = place.x - matrix[12];
  const y = place.y - matrix[13];
  place.x = size && (d * x - c * y) / size;
  place.y = size && (a * y - b * x) / size;
  place.z -= matrix[14];
  return place;
}

/** Writes where a node is in the space of another. */
export const placeIn = (space: Node, node: Node, out: Required<Point>): Required<Point> =>
  toSpace(space, worldPlace(node, out));

/** A bubble round a wide plane is flatter than a ball: shots end near its skin, and the tips of the wings are inside. */
export function wrapIn(bubble: Node | null, { width, height }: Node): Node | null {
  if (!bubble?.width) return bubble;
  const mean = (width + height) / 2;
  bubble.scaleX = (1.1 * Math.max(width, mean)) / bubble.width;
  bubble.scaleY = Math.max(height, mean) / bubble.width;
  return bubble;
}

/** Makes an effect as large as what it belongs to. */
export function fitTo(effect: Node | undefined, { width, height }: Node): Node | undefined {
  if (effect?.width) effect.scale = Math.max(width, height) / effect.width;
  return effect;
}
