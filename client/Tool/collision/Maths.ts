/*
 * Supplies plain 2D vector arithmetic and the measures built on it. The `Vector2` operations leave
 * their arguments alone and return new vectors or numbers, so calls nest freely. `AvoidMath`
 * combines them into lengths, determinants and distances, and no state is shared.
 */
import type { Point } from 'engine';

/** A direction, place or velocity in the plane. */
export class Vector2 {
  constructor(
    public x = 0,
    public y = 0,
  ) {}

  /** The dot product. */
  static multiply(a: Point, b: Point): number {
    return a.x * b.x + a.y * b.y;
  }

  static multiply2(scale: number, { x, y }: Point): Vector2 {
    return new Vector2(x * scale, y * scale);
  }

  /** A division by 0 changes nothing. */
  static division({ x, y }: Point, by: number): Vector2 {
    return new Vector2(x / (by || 1), y / (by || 1));
  }

  static subtract(a: Point, b: Point): Vector2 {
    return new Vector2(a.x - b.x, a.y - b.y);
  }

  static addition(a: Point, b: Point): Vector2 {
    return new Vector2(a.x + b.x, a.y + b.y);
  }
}

/** Allows the velocities on its left. */
export class Line {
  constructor(
    public direction = new Vector2(),
    public point = new Vector2(),
  ) {}
}

/**
 * Taken off the class, these run without a `this`, so none of them may use it.
 */
const { multiply, multiply2, division, subtract, addition } = Vector2;

export class AvoidMath {
  /** Lines that are closer than this to parallel count as such. */
  static readonly AVOID_EPSILON = 0.00001;

  static absSq(v: Point): number {
    return multiply(v, v);
  }

  static abs(v: Point): number {
    return Math.sqrt(multiply(v, v));
  }

  static normalize(v: Point): Vector2 {
    return division(v, AvoidMath.abs(v));
  }

  static det(a: Point, b: Point): number {
    return a.x * b.y - a.y * b.x;
  }

  /** From a segment a–b to c. */
  static distSqPointLineSegment(a: Point, b: Point, c: Point): number {
    const way = subtract(b, a);
    // How far along the segment c lies: for a (0,0), b (4,0) and c (6,1) it is 24 / 16 = 1.5, past
    // b, so the result is 2² + 1² = 5.
    const share = multiply(subtract(c, a), way) / AvoidMath.absSq(way);
    if (share < 0) return AvoidMath.absSq(subtract(c, a));
    if (share > 1) return AvoidMath.absSq(subtract(c, b));
    return AvoidMath.absSq(subtract(c, addition(a, multiply2(share, way))));
  }

  /**
   * Positive when c lies left of the way from a to b: (0,0), (1,0) and (0,1) give 1.
   */
  static leftOf(a: Point, b: Point, c: Point): number {
    return AvoidMath.det(subtract(a, c), subtract(b, a));
  }

  static fabs(x: number): number {
    return Math.abs(x);
  }

  static sqr(x: number): number {
    return x * x;
  }

  static sqrt(x: number): number {
    return Math.sqrt(x);
  }

  /**
   * Rounds towards minus infinity: -0.25 becomes -0.3.
   */
  static floorToTenth(x: number): number {
    return Math.floor(10 * x) / 10;
  }
}
