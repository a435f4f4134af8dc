/*
 * Tests the piece moves, the chariot on its board and the grid walker. `movesOf` gathers every
 * valid target into one text, so a target too many fails a case just as a missing one does.
 */
import { expect, test } from 'vitest';
import { ChessPiece, PieceType, Side } from './GameLevels/GameLevels';
import { Direction, GridWalker } from './GameTests/ZouGeZi';
import { XiaoqiBoard } from './GameUI/XiaoqiBoard';

const { King, Advisor, Elephant, Horse, Soldier } = PieceType;
const { Red, Black } = Side;

/** All points that a piece may go to, as "xy". */
function movesOf(type: PieceType, side: Side, x: number, y: number): string {
  const piece = new ChessPiece(type, side, { x, y });
  // Covers x 0 to 9 and y 0 to 10, one column and one row beyond the board, so that targets just
  // outside would show. Points come row by row, which sets the order in the expected texts.
  const points = Array.from({ length: 110 }, (_, i) => ({ x: i % 10, y: Math.floor(i / 10) }));
  return points
    .filter((point) => piece.isValidMove(point))
    .map((point) => `${point.x}${point.y}`)
    .join(' ');
}

test.each([
  [Horse, Red, 1, 0, '31 02 22'],
  [Elephant, Red, 2, 4, '02 42'],
  [King, Red, 4, 0, '30 50 41'],
  [Advisor, Black, 4, 8, '37 57 39 59'],
  [Soldier, Red, 4, 3, '44'],
  [Soldier, Red, 4, 5, '35 55 46'],
  [Soldier, Black, 0, 4, '03 14'],
])('a %s of %s at %i, %i goes to %s', (type, side, x, y, points) => {
  expect(movesOf(type, side, x, y)).toBe(points);
});

test('a chariot goes straight on until something is in its way', () => {
  const board = new XiaoqiBoard();
  const chariot = board.getBoard()[0][0]!;
  const may = (...to: [number, number]) => board.canMove(chariot, to);
  // In turn: a free way, an enemy at the end, a slanted move, its own square, a piece of its own
  // side, and a row off the board.
  expect([may(5, 0), may(9, 0), may(1, 1), may(0, 0), may(0, 8), may(10, 0)]).toEqual([
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
  // `getBoard` returns the board itself, so this puts a soldier in the way: row 3 can be taken,
  // row 4 lies behind it.
  board.getBoard()[3][0] = { piece: 'b', side: 'black', position: [3, 0] };
  expect([may(3, 0), may(4, 0)]).toEqual([true, false]);
  expect(board.canMove(board.getBoard()[0][8]!, [1, 8])).toBe(false);
});

test('a walker stays on its grid and counts its steps', () => {
  const walker = new GridWalker();
  expect([walker.walk(Direction.Up), walker.getSteps()]).toEqual([false, 0]);
  // Four steps lead from x 0 to 4; the fifth is refused and not counted.
  const steps = Array.from({ length: 5 }, () => walker.walk(Direction.Right));
  expect([steps, walker.getPlayerPos(), walker.getSteps()]).toEqual([
    [true, true, true, true, false],
    { x: 4, y: 0 },
    4,
  ]);
  expect([walker.walk('' as Direction), walker.getSteps()]).toEqual([true, 5]);
  walker.reset();
  expect([walker.getPlayerPos(), walker.getSteps()]).toEqual([{ x: 0, y: 0 }, 0]);
});
