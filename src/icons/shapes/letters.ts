import type { Shape } from '../draw';

/** Capitals, figures and a currency sign of one line width, 10 high without it: their width and their strokes. */
const LETTERS: Record<string, readonly [number, string]> = {
  A: [8, 'M0 10L4 0L8 10M1.6 6.5H6.4'],
  C: [7.5, 'M7.5 2A4.6 5 0 1 0 7.5 8'],
  E: [6, 'M6 0H0V10H6M0 5H5'],
  F: [6, 'M6 0H0V10M0 5H5'],
  I: [0, 'M0 0V10'],
  L: [5.5, 'M0 0V10H5.5'],
  M: [9, 'M0 10V0L4.5 6.5L9 0V10'],
  N: [7, 'M0 10V0L7 10V0'],
  O: [9, 'M9 5A4.5 5 0 1 1 0 5A4.5 5 0 1 1 9 5'],
  P: [6.5, 'M0 10V0H3.5A2.9 2.9 0 0 1 3.5 5.8H0'],
  R: [6.5, 'M0 10V0H3.5A2.9 2.9 0 0 1 3.5 5.8H0M3.5 5.8L6.7 10'],
  S: [6, 'M5.8 1.7C5.2.6 4.2 0 3 0C1.3 0 .2 1 .2 2.5C.2 5.9 6 4.1 6 7.5C6 9 4.8 10 3 10C1.6 10 .5 9.3 0 8.2'],
  T: [8, 'M0 0H8M4 0V10'],
  V: [8, 'M0 0L4 10L8 0'],
  Z: [6.5, 'M0 0H6.5L0 10H6.5'],
  0: [6.5, 'M6.5 5A3.25 5 0 1 1 0 5A3.25 5 0 1 1 6.5 5'],
  1: [3, 'M0 2L3 0V10'],
  '₪': [10.5, 'M0 10V0H4.2A2.8 2.8 0 0 1 7 2.8V6.6M3.5 3.4V10H6.3A4.2 4.2 0 0 0 10.5 5.8V0'],
};

/** Moves the absolute positions of a letter's strokes; its arcs keep their radii. */
const move = (strokes: string, x: number, y: number) =>
  strokes.replace(/([MLHVAC])([^MLHVAC]*)/g, (_, command: string, numbers: string) => {
    const values = numbers.match(/-?\d*\.?\d+/g)?.map(Number) ?? [];
    const moved = values.map((value, index) => {
      if (command === 'V') return value + y;
      if (command === 'H') return value + x;
      if (command === 'A' && index % 7 < 5) return value;
      return value + ((command === 'A' ? index % 7 === 5 : index % 2 === 0) ? x : y);
    });
    return command + moved.map((value) => Math.round(value * 100) / 100).join(' ');
  });

/** A word in plain capitals. */
export function lettering(word: string, weight = 2, spacing = 2.2): Shape {
  const edge = weight / 2;
  let x = edge;
  const lines = [...word].map((letter) => {
    const [width, strokes] = LETTERS[letter];
    const moved = move(strokes, x, edge);
    x += width + weight + spacing;
    return moved;
  });
  return { size: [x - spacing - edge, 10 + weight], weight, lines: lines.join('') };
}
