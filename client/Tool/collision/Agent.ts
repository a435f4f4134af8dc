import { clamp, type Point, vec } from 'engine';
import type { Body } from './Body';
import { AvoidMath, Line, Vector2 } from './Maths';

/** Usual values of avoidance. Only `timeHorizon` and `timeStep` are used here: the rest is set body by body. */
export class AvoidConfig {
  static readonly agentCount = 10;
  static readonly neighborDist = 0.75;
  static readonly radius = 0.5;
  static readonly maxSpeed = 1;
  static readonly velocity = vec();
  static readonly maxNeighbors = 10;
  /** Seconds that agents look ahead. */
  static readonly timeHorizon = 5;
  static readonly obstacleTimeHorizon = 0;
  /** Seconds in which those that overlap part. */
  static readonly timeStep = 0.05;
}

/** Holds the velocity that is being worked out. */
export class VelocityRef {
  constructor(public value = new Vector2()) {}
}

const { multiply, multiply2, division, subtract, addition } = Vector2;
const { AVOID_EPSILON, absSq, abs, normalize, det } = AvoidMath;

/** How far a velocity lies on the forbidden side of a line; not above 0 if it is allowed. */
const violation = ({ direction, point }: Line, velocity: Vector2): number =>
  det(direction, subtract(point, velocity));

/** What a neighbour asks of a body: the least change of their velocity, and the edge of what it allows. */
interface Demand {
  direction: Vector2;
  change: Vector2;
}

/** Out of a circle of velocities that lead into the neighbour within some time. */
function leaveCircle(way: Vector2, velocity: Vector2, radius: number, seconds: number): Demand {
  const inside = subtract(velocity, division(way, seconds));
  const length = abs(inside);
  const out = division(inside, length);
  return { direction: new Vector2(out.y, -out.x), change: multiply2(radius / seconds - length, out) };
}

/** Past a neighbour that is still away: out of the cone of velocities that lead into it. */
function passBy(way: Vector2, velocity: Vector2, radius: number): Demand {
  const { timeHorizon } = AvoidConfig;
  const inside = subtract(velocity, division(way, timeHorizon));
  const ahead = multiply(inside, way);
  if (ahead < 0 && ahead * ahead > radius * radius * absSq(inside)) {
    return leaveCircle(way, velocity, radius, timeHorizon);
  }
  const distSq = absSq(way);
  const leg = Math.sqrt(distSq - radius * radius);
  const direction =
    det(way, inside) > 0
      ? division(new Vector2(way.x * leg - way.y * radius, way.x * radius + way.y * leg), distSq)
      : division(new Vector2(way.x * leg + way.y * radius, way.y * leg - way.x * radius), -distSq);
  return { direction, change: subtract(multiply2(multiply(velocity, direction), direction), velocity) };
}

/**
 * Lets bodies steer around each other. Each neighbour forbids half of all velocities; of those that are left, a body
 * takes the one that is nearest to what it prefers.
 */
export class Agent {
  private static made: Agent | null = null;

  static get inst(): Agent {
    return (this.made ??= new Agent());
  }

  /** Notes what another body forbids to one. */
  addNeighbor(body: Body, other: Body): void {
    const way = subtract(other.getCenter(), body.getCenter());
    const velocity = subtract(body.newVelocity, other.newVelocity);
    const radius = body.neighborDist + other.neighborDist;
    const { direction, change } =
      absSq(way) > radius * radius
        ? passBy(way, velocity, radius)
        : leaveCircle(way, velocity, radius, AvoidConfig.timeStep);
    const share = body.weight / (body.weight + other.weight);
    const point = addition(body.newVelocity, multiply2(share, change));
    body.avoidLines.push(new Line(direction, point));
  }

  /** Gives all that have neighbours their new velocity. */
  solveAgents(bodies: readonly Body[]): void {
    for (const body of bodies) {
      if (!body.isAgent || !body.avoidLines.length) continue;
      if (body.object && !body.isRemove) Object.assign(body.object.velocity, this.solve(body), { z: 0 });
      body.avoidLines.length = 0;
    }
  }

  private solve({ avoidLines: lines, maxVelocity, prefVelocity, weight }: Body): Vector2 {
    const result = new VelocityRef();
    const kept = this.linearProgram2(lines, maxVelocity, prefVelocity, false, result);
    if (kept < lines.length) this.linearProgram3(lines, weight, 0, kept, maxVelocity, result);
    return result.value;
  }

  /** The best velocity on one line that those before it allow; false if there is none. */
  linearProgram1(
    lines: readonly Line[],
    lineNo: number,
    radius: number,
    optVelocity: Point,
    directionOpt: boolean,
    result: VelocityRef,
  ): boolean {
    const { point, direction } = lines[lineNo];
    const middle = -multiply(point, direction);
    const discriminant = middle * middle + radius * radius - absSq(point);
    if (discriminant < 0) return false;
    let left = middle - Math.sqrt(discriminant);
    let right = middle + Math.sqrt(discriminant);
    for (let i = 0; i < lineNo; i++) {
      const denominator = det(direction, lines[i].direction);
      const numerator = det(lines[i].direction, subtract(point, lines[i].point));
      if (Math.abs(denominator) <= AVOID_EPSILON) {
        if (numerator < 0) return false;
        continue;
      }
      const crossing = numerator / denominator;
      if (denominator > 0) right = Math.min(right, crossing);
      else left = Math.max(left, crossing);
      if (left > right) return false;
    }
    const best = directionOpt
      ? multiply(optVelocity, direction) > 0
        ? right
        : left
      : clamp(multiply(direction, subtract(optVelocity, point)), left, right);
    result.value = addition(point, multiply2(best, direction));
    return true;
  }

  /** The best velocity that all lines allow. Returns how many of them it got through. */
  linearProgram2(
    lines: readonly Line[],
    radius: number,
    optVelocity: Point,
    directionOpt: boolean,
    result: VelocityRef,
  ): number {
    const isTooFast = absSq(optVelocity) > radius * radius;
    if (directionOpt) result.value = multiply2(radius, optVelocity);
    else result.value = multiply2(isTooFast ? radius : 1, isTooFast ? normalize(optVelocity) : optVelocity);
    for (let i = 0; i < lines.length; i++) {
      if (violation(lines[i], result.value) <= 0) continue;
      if (!this.linearProgram1(lines, i, radius, optVelocity, directionOpt, result)) return i;
    }
    return lines.length;
  }

  /** When not all lines can be kept: the velocity that breaks the worst of them least. */
  linearProgram3(
    lines: readonly Line[],
    pointFactor: number,
    numObstLines: number,
    beginLine: number,
    radius: number,
    result: VelocityRef,
  ): void {
    let distance = 0;
    for (let i = beginLine; i < lines.length; i++) {
      const line = lines[i];
      if (violation(line, result.value) <= distance) continue;
      const between = lines
        .slice(numObstLines, i)
        .flatMap((other) => halfway(line, other, pointFactor) ?? []);
      const projLines = [...lines.slice(0, numObstLines), ...between];
      const before = result.value;
      const across = new Vector2(-line.direction.y, line.direction.x);
      const kept = this.linearProgram2(projLines, radius, across, true, result);
      if (kept < projLines.length) result.value = before;
      distance = violation(line, result.value);
    }
  }
}

/** The line on which two lines are broken equally. */
function halfway(line: Line, other: Line, pointFactor: number): Line | null {
  const determinant = det(line.direction, other.direction);
  const isParallel = Math.abs(determinant) <= AVOID_EPSILON;
  if (isParallel && multiply(line.direction, other.direction) > 0) return null;
  const point = isParallel
    ? multiply2(pointFactor, addition(line.point, other.point))
    : addition(
        line.point,
        multiply2(det(other.direction, subtract(line.point, other.point)) / determinant, line.direction),
      );
  const direction = subtract(other.direction, line.direction);
  return absSq(direction) > 0 ? new Line(normalize(direction), point) : null;
}
