/**
 * Moves a player over a square grid on which y grows downwards. `walk` looks its step up in
 * `steps`, checks the new point against the size, and only then writes position and count
 * together, so a refused step changes nothing.
 */
export enum Direction {
  Up = 'UP',
  Down = 'DOWN',
  Left = 'LEFT',
  Right = 'RIGHT',
}

export class GridPosition {
  constructor(
    public x = 0,
    public y = 0,
    public stepCount = 0,
  ) {}
}

const steps: Partial<Record<string, readonly [x: number, y: number]>> = {
  [Direction.Up]: [0, -1],
  [Direction.Down]: [0, 1],
  [Direction.Left]: [-1, 0],
  [Direction.Right]: [1, 0],
};

/** Walks on a square grid and counts its steps. */
export class GridWalker {
  readonly player = new GridPosition();

  constructor(readonly size = 5) {}

  getPlayerPos(): { x: number; y: number } {
    return { x: this.player.x, y: this.player.y };
  }

  getSteps(): number {
    return this.player.stepCount;
  }

  /** False at the edge. A step in no direction counts. */
  walk(direction: Direction): boolean {
    const [dx, dy] = steps[direction] ?? [0, 0];
    const [x, y] = [this.player.x + dx, this.player.y + dy];
    // With size 5, the coordinates 0 to 4 are allowed.
    if (Math.min(x, y) < 0 || Math.max(x, y) >= this.size) return false;
    Object.assign(this.player, { x, y, stepCount: this.player.stepCount + 1 });
    return true;
  }

  reset(): void {
    // Refills the same object, so references to `player` stay good.
    Object.assign(this.player, new GridPosition());
  }
}
