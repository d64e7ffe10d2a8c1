/** An outline that icons share: lines are drawn with round ends in `weight`, solids are filled. */
export interface Shape {
  /** Width and height of the box that the drawing fills from 0, 0, lines included. */
  readonly size: readonly [number, number];
  readonly lines?: string;
  readonly solid?: string;
  readonly weight?: number;
}

/** The width of the lines that all icons share, in points at an icon's real size. */
const WEIGHT = 1.5;

const short = (value: number) => String(Math.round(value * 1000) / 1000);

export interface Placing {
  /** The box to fill, proportions kept: x, y, width, height. Without it the shape keeps its own size and place. */
  box?: string;
  /** Line width after placing, where it shall differ from the shape's own. */
  weight?: number;
  opacity?: number;
  /** Mirrors left to right. */
  flip?: boolean;
  /** Degrees clockwise about the middle. */
  turn?: number;
}

export const line = (d: string, color: string, weight = WEIGHT) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${short(weight)}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const solid = (d: string, color: string) => `<path d="${d}" fill="${color}" fill-rule="evenodd"/>`;

export const disc = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

/** Draws a shape in a colour. */
export function put(shape: Shape, color: string, { box, weight, opacity, flip, turn }: Placing = {}): string {
  const [width, height] = shape.size;
  const [x, y, wide, high] = (box ?? `0 0 ${width} ${height}`).split(' ').map(Number);
  const scale = Math.min(wide / width, high / height);
  const left = x + (wide - width * scale) / 2;
  const top = y + (high - height * scale) / 2;
  const moves = [
    (left || top) && `translate(${short(left)} ${short(top)})`,
    scale !== 1 && `scale(${short(scale)})`,
    turn && `rotate(${turn} ${short(width / 2)} ${short(height / 2)})`,
    flip && `matrix(-1 0 0 1 ${width} 0)`,
  ].filter(Boolean);
  const body =
    (shape.solid ? solid(shape.solid, color) : '') +
    (shape.lines ? line(shape.lines, color, weight ? weight / scale : shape.weight) : '');
  const attributes = [
    moves.length ? ` transform="${moves.join(' ')}"` : '',
    opacity === undefined ? '' : ` opacity="${opacity}"`,
  ].join('');
  return attributes ? `<g${attributes}>${body}</g>` : body;
}
