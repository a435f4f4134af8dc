/**
 * Sets up a board of 10 rows and 9 columns and tells whether a piece may move; it doesn't carry
 * moves out. `canMove` turns down targets off the board or held by the same side, and leaves
 * chariots to `moveRook`. That reads the start from the piece's own `position`, which must
 * therefore agree with its cell.
 */
type Place = [row: number, column: number];

export interface BoardPiece {
  /** "c" is the chariot, "b" a soldier. */
  piece: string;
  side: string;
  position: Place;
}

type Board = (BoardPiece | null)[][];

/** A board with four pieces, of which the chariots can move. */
export class XiaoqiBoard {
  readonly board: Board = this.initializeBoard();

  initializeBoard(): Board {
    const board: Board = Array.from({ length: 10 }, () => Array<null>(9).fill(null));
    const put = (row: number, column: number, piece: string, side: string) =>
      (board[row][column] = { piece, side, position: [row, column] });
    put(0, 0, 'c', 'red');
    put(0, 8, 'b', 'red');
    put(9, 0, 'b', 'black');
    put(9, 8, 'c', 'black');
    return board;
  }

  getBoard(): Board {
    return this.board;
  }

  canMove(piece: BoardPiece, to: Place): boolean {
    const [row, column] = to;
    if (row < 0 || row > 9 || column < 0 || column > 8) return false;
    if (this.board[row][column]?.side === piece.side) return false;
    return piece.piece === 'c' && this.moveRook(piece, to);
  }

  /** Straight on, as far as the way is free. */
  moveRook({ position: [fromRow, fromColumn] }: BoardPiece, [row, column]: Place): boolean {
    // Exactly one coordinate may stay the same: both would be no move, neither a slanted one.
    if ((row === fromRow) === (column === fromColumn)) return false;
    const [down, right] = [Math.sign(row - fromRow), Math.sign(column - fromColumn)];
    // Looks only between start and target, so an enemy on the target doesn't block: from row 0 to
    // row 3 it checks rows 1 and 2.
    for (let r = fromRow + down, c = fromColumn + right; r !== row || c !== column; r += down, c += right) {
      if (this.board[r][c]) return false;
    }
    return true;
  }
}
