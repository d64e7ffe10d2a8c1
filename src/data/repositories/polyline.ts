import type { Coordinates } from '../../store/records';

const PRECISION = 1e5;
const CONTINUES = 0x20;
const VALUE_BITS = 5;

/** The numbers of an encoded polyline: each is a difference, its lowest bits first and its sign last. */
function differences(text: string) {
  const values: number[] = [];
  let value = 0;
  let shift = 0;
  for (const character of text) {
    const group = character.charCodeAt(0) - 63;
    value |= (group & (CONTINUES - 1)) << shift;
    shift += VALUE_BITS;
    if (group >= CONTINUES) continue;
    values.push(value & 1 ? ~(value >> 1) : value >> 1);
    value = 0;
    shift = 0;
  }
  return values;
}

export function decodedPolyline(text: string): Coordinates[] {
  const values = differences(text);
  const points: Coordinates[] = [];
  let latitude = 0;
  let longitude = 0;
  for (let index = 0; index + 1 < values.length; index += 2) {
    latitude += values[index];
    longitude += values[index + 1];
    points.push({ latitude: latitude / PRECISION, longitude: longitude / PRECISION });
  }
  return points;
}
