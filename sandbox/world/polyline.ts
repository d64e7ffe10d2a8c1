import type { Position } from './world';

const PRECISION = 1e5;

function encoded(value: number) {
  let rest = value < 0 ? ~(value << 1) : value << 1;
  let letters = '';
  for (; rest >= 0x20; rest >>= 5) letters += String.fromCharCode((0x20 | (rest & 0x1f)) + 63);
  return letters + String.fromCharCode(rest + 63);
}

/** A line of positions in the Encoded Polyline Algorithm Format, precision 5. */
export function encodedLine(line: Position[]) {
  let [latitude, longitude] = [0, 0];
  return line
    .map((point) => {
      const [north, east] = [Math.round(point.latitude * PRECISION), Math.round(point.longitude * PRECISION)];
      const step = encoded(north - latitude) + encoded(east - longitude);
      [latitude, longitude] = [north, east];
      return step;
    })
    .join('');
}
