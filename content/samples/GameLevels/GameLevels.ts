/*
 * Judges the moves of Chinese chess pieces by geometry alone, on 9 columns and 10 rows. `move`
 * relies on `isValidMove`, which first turns down points off the board and then compares the
 * distances with the piece's type, side and position.
 */
import type { Point } from 'engine';

export enum PieceType {
  King = 'King',
  Advisor = 'Advisor',
  Elephant = 'Elephant',
  Horse = 'Horse',
  Chariot = 'Chariot',
  Cannon = 'Cannon',
  Soldier = 'Soldier',
}

export enum Side {
  Red = 'Red',
  Black = 'Black',
}

const isOnBoard = ({ x, y }: Point) => x >= 0 && x <= 8 && y >= 0 && y <= 9;

/** A piece that knows its moves, and nothing of the other pieces. Red stands on rows 0 to 4. */
export class ChessPiece {
  constructor(
    readonly type: PieceType,
    readonly side: Side,
    public position: Point,
  ) {}

  /**
   * A move that isn't valid is dropped silently: the position stays, and the caller isn't told.
   */
  move(to: Point): void {
    if (this.isValidMove(to)) this.position = to;
  }

  isValidMove(to: Point): boolean {
    if (!isOnBoard(to)) return false;
    const dx = Math.abs(to.x - this.position.x);
    const dy = Math.abs(to.y - this.position.y);
    switch (this.type) {
      case PieceType.King:
        return this.isWithinFortress(to) && dx + dy === 1;
      case PieceType.Advisor:
        return this.isWithinFortress(to) && dx === 1 && dy === 1;
      case PieceType.Elephant:
        return !this.isAcrossRiver(to) && dx === 2 && dy === 2;
      case PieceType.Horse:
        // With whole numbers the product is 2 only for 1 by 2 or 2 by 1.
        return dx * dy === 2;
      case PieceType.Chariot:
      case PieceType.Cannon:
        return dx === 0 || dy === 0;
      case PieceType.Soldier:
        return this.isSoldierMove(to, dx);
    }
  }

  /** One step forward; once across the river also one to the side. */
  private isSoldierMove(to: Point, dx: number): boolean {
    // Positive is towards the enemy for either side. Black going from y 4 to y 3 gets (3 - 4) * -1
    // = 1.
    const ahead = (to.y - this.position.y) * (this.side === Side.Red ? 1 : -1);
    return (dx === 0 && ahead === 1) || (dx === 1 && ahead === 0 && this.isAcrossRiver(this.position));
  }

  isWithinFortress({ x, y }: Point): boolean {
    return x >= 3 && x <= 5 && (this.side === Side.Red ? y >= 0 && y <= 2 : y >= 7 && y <= 9);
  }

  /**
   * The river runs between rows 4 and 5. Elephants ask about their target, soldiers about where
   * they stand.
   */
  isAcrossRiver({ y }: Point): boolean {
    return this.side === Side.Red ? y > 4 : y < 5;
  }
}
