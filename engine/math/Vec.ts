/** A point or direction; z is 0 for all but depth-sorted and collision work. */
export interface Point {
  x: number;
  y: number;
  z?: number;
}

export interface Size {
  width: number;
  height: number;
}

export interface Rect extends Size {
  /** Left edge. */
  x: number;
  /** Bottom edge. */
  y: number;
}

export const vec = (x = 0, y = 0, z = 0): Required<Point> => ({ x, y, z });

export const clamp = (value: number, low: number, high: number) =>
  value < low ? low : value > high ? high : value;

export const radians = (degrees: number) => (degrees * Math.PI) / 180;
export const degrees = (radians: number) => (radians * 180) / Math.PI;

export const contains = (box: Rect, x: number, y: number) =>
  x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;
