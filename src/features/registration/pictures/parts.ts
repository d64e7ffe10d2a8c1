import { conf, isCity } from '../../../core/editions';
import { solid } from '../../../icons/draw';

/** The colours of the pictures for registrations. */
export const ink = conf.colors.textColor;
export const [accent, pale] = isCity ? ['#8AC75A', '#E4F2D9'] : ['#FF2A7F', '#E3F0FF'];
export const WHITE = '#FFFFFF';

export const box = (x: number, y: number, width: number, height: number, radius: number, color: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${color}"/>`;

const SPOTS = [
  [34, 40, 5],
  [58, 18, 3.5],
  [224, 30, 5],
  [204, 12, 3],
  [20, 92, 3],
  [242, 84, 3.5],
];

/** Pieces of paper in the air. */
export const confetti = SPOTS.map(([x, y, size], index) =>
  solid(`M${x} ${y - size}L${x + size} ${y}L${x} ${y + size}L${x - size} ${y}z`, index % 2 ? ink : accent),
).join('');
