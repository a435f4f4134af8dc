/*
 * Compares boxes by centre and size; the point and canvas checks are that one comparison with a
 * fixed second box or a box of no size.
 */
import { type Point, screen } from 'engine';

export interface Box {
  centerX: number;
  centerY: number;
  width: number;
  height: number;
}

/**
 * Centred on zero, so boxes must be measured from the canvas centre.
 */
const canvas: Box = { centerX: 0, centerY: 0, width: screen.designWidth, height: screen.designHeight };

/** Boxes that touch overlap. */
export const isRectOverlap = (a: Box, b: Box): boolean =>
  Math.abs(a.centerX - b.centerX) * 2 <= a.width + b.width &&
  Math.abs(a.centerY - b.centerY) * 2 <= a.height + b.height;

export const isPointInRect = ({ x, y }: Point, box: Box): boolean =>
  isRectOverlap({ centerX: x, centerY: y, width: 0, height: 0 }, box);

/** Whether any of the box is on the canvas. */
export const isInScreen = (box: Box): boolean => isRectOverlap(box, canvas);
