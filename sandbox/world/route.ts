import { drawn, placed, roads } from './town';
import type { Position } from './world';

/** The streets are laid over a grid of squares, some ten metres wide; walkers go from square to square. */
const SQUARE = 0.0001;
const COLUMNS = 100_000;
const HALF = COLUMNS / 2;

const squareOf = (east: number, north: number) =>
  (Math.round(north / SQUARE) + HALF) * COLUMNS + Math.round(east / SQUARE) + HALF;

let squares: Map<number, readonly [number, number]> | undefined;

/** Every square that a road crosses, with a point on that road. */
function roadSquares() {
  if (squares) return squares;
  squares = new Map();
  for (const line of roads()) {
    for (let index = 1; index < line.length; index++) {
      const [from, to] = [line[index - 1], line[index]];
      const steps = Math.ceil(Math.hypot(to[0] - from[0], to[1] - from[1]) / (SQUARE / 2)) || 1;
      for (let step = 0; step <= steps; step++) {
        const point = [
          from[0] + ((to[0] - from[0]) * step) / steps,
          from[1] + ((to[1] - from[1]) * step) / steps,
        ] as const;
        const square = squareOf(...point);
        if (!squares.has(square)) squares.set(square, point);
      }
    }
  }
  return squares;
}

const AROUND = [-1, 0, 1].flatMap((row) => [-1, 0, 1].map((column) => row * COLUMNS + column)).filter(Boolean);
const FURTHEST_ROAD = 30;
const MOST_SQUARES = 60_000;

function nearestSquare(position: Position) {
  const [east, north] = drawn(position);
  const known = roadSquares();
  for (let ring = 0; ring < FURTHEST_ROAD; ring++) {
    for (let row = -ring; row <= ring; row++) {
      for (let column = -ring; column <= ring; column++) {
        const square = squareOf(east + column * SQUARE, north + row * SQUARE);
        if (Math.max(Math.abs(row), Math.abs(column)) === ring && known.has(square)) return square;
      }
    }
  }
  return undefined;
}

/** The way on foot along the streets; nothing when there is none. */
export function walk(from: Position, to: Position): Position[] {
  const [start, goal] = [nearestSquare(from), nearestSquare(to)];
  if (start === undefined || goal === undefined) return [];
  const known = roadSquares();
  const cameFrom = new Map<number, number>([[start, start]]);
  let front = [start];
  while (front.length && !cameFrom.has(goal) && cameFrom.size < MOST_SQUARES) {
    const next: number[] = [];
    for (const square of front) {
      for (const step of AROUND) {
        if (cameFrom.has(square + step) || !known.has(square + step)) continue;
        cameFrom.set(square + step, square);
        next.push(square + step);
      }
    }
    front = next;
  }
  if (!cameFrom.has(goal)) return [];
  const way: Position[] = [to];
  for (let square = goal; square !== start; square = cameFrom.get(square) as number) {
    way.push(placed(known.get(square) as readonly [number, number]));
  }
  return [...way, from].reverse();
}
