import { line, put, solid, type Placing, type Shape } from './draw';
import { type Attributes, tree } from './format';
import { letterP } from './shapes/signs';

/** Frames that many icons share, as SVG text. */

const FOUR_COLORS = ['#338BF1', '#9100E9 .266', '#FF2A7F .638', '#FFF53F 1'];

/** A short name for a text. Two texts share one only when they are equal. */
const nameOf = (text: string) =>
  'g' + [...text].reduce((sum, sign) => (Math.imul(sum, 31) + sign.charCodeAt(0)) >>> 0, 7).toString(36);

/**
 * A gradient to paint with: `def` stands in the picture, `url` in the paint. It runs along `axis` (x1, y1, x2, y2 as
 * shares of the painted shape, or in the picture's units). Its id comes from its content, so that two pictures on a
 * page never take each other's colours.
 */
export function gradient(axis: string, stops: readonly string[] = FOUR_COLORS, units?: 'userSpaceOnUse') {
  const [x1, y1, x2, y2] = axis.split(' ');
  const id = nameOf([axis, units, ...stops].join());
  const inner = stops.map((stop) => {
    const [color, offset = 0, opacity] = stop.split(' ');
    return `<stop offset="${offset}" stop-color="${color}"${opacity ? ` stop-opacity="${opacity}"` : ''}/>`;
  });
  const place = `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"${units ? ` gradientUnits="${units}"` : ''}`;
  return {
    def: `<defs><linearGradient id="${id}" ${place}>${inner.join('')}</linearGradient></defs>`,
    url: `url(#${id})`,
  };
}

/** The brand's four colours, from the upper right to the lower left. */
export const rainbow = gradient('.9 .1 .1 .9');

/** A phone draws each copy by itself, and a map has many shadows. With more steps they would look no softer. */
const SHADOW_STEPS = 5;
const SHADOW_STEP_OPACITY = 0.1;
/** How much wider than its blur a shadow's line gets. */
const SHADOW_SPREAD = 4;

/** A soft shadow under an outline: pale copies, each wider and fainter than the last, look alike on every platform. */
export const shadow = (d: string, color: string, opacity: number, blur: number, down: number) =>
  `<g transform="translate(0 ${down})" fill="${color}" stroke="${color}" stroke-linejoin="round" opacity="${opacity}">${Array.from(
    { length: SHADOW_STEPS },
    (_, step) =>
      `<path d="${d}" stroke-width="${Math.round((10 * SHADOW_SPREAD * blur * (step + 0.5)) / SHADOW_STEPS) / 10}" opacity="${Math.round((SHADOW_STEPS - step) * SHADOW_STEP_OPACITY * 10) / 10}"/>`,
  ).join('')}</g>`;

export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${2 * radius} 0a${radius} ${radius} 0 1 1 ${-2 * radius} 0z`;

/** A chevron that fills a canvas (its width and height), to the right unless told. */
export function chevron(canvas: string, color: string, to: 'left' | 'right' = 'right', weight = 2) {
  const [width, height] = canvas.split(' ').map(Number);
  const edge = weight / 2;
  const [back, tip] = to === 'right' ? [edge, width - edge] : [width - edge, edge];
  return line(`M${back} ${edge}L${tip} ${height / 2}L${back} ${height - edge}`, color, weight);
}

/** An element icon of one shape that fills its extent, in the root's paint. */
export const element = (extent: string, shape: Shape, fill?: string, root: Attributes = {}, placing: Placing = {}) =>
  tree(extent, put(shape, '{fill}', { box: extent, ...placing }), { fill, ...root });

/** The pale disc behind the icons of cards and rows. */
export const tile = (content: string) => solid(circle(20, 20, 20), '#F6F8FE') + content;

/** A parking sign: a square on its corner with the letter P, 22 across. */
export const diamondP = (color: string, letter = '#FFF') =>
  `<rect x="3.6" y="3.6" width="14.8" height="14.8" rx="3" transform="rotate(45 11 11)" fill="${color}"/>` +
  put(letterP, letter, { box: '7.8 6.2 6.8 9.4' });

/** The same sign with a white rim, 30 across. */
export const rimmedDiamondP = (color: string, rim = color) =>
  `<rect x="5.3" y="5.3" width="19.4" height="19.4" rx="3.5" transform="rotate(45 15 15)" fill="#FFFFFF" stroke="${rim}"/>` +
  `<rect x="7.3" y="7.3" width="15.4" height="15.4" rx="2.5" transform="rotate(45 15 15)" fill="${color}"/>` +
  put(letterP, '#FFFFFF', { box: '11.6 10 7.4 10' });

/** Moves and scales a group of shapes. */
export const place = (x: number, y: number, content: string, scale = 1) =>
  `<g transform="translate(${x} ${y})${scale === 1 ? '' : ` scale(${scale})`}">${content}</g>`;

export const pair = (first: Shape, color: string, second: Shape, accent: string, placing: Placing = {}) =>
  put(first, color, placing) + put(second, accent, placing);
