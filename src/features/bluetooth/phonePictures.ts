import { conf, pale } from '../../core/editions';
import { mark } from '../../icons';
import { disc, line, put, solid } from '../../icons/draw';
import { innerI, ring } from '../../icons/shapes/signs';
import { rune } from './sheet/rune';

const { textColor: ink, secondary: accent } = conf.colors;
const GRAY = '#C9C9DA';
const BLUE = '#338BF1';

const box = (x: number, y: number, width: number, height: number, corner: number) => {
  const [across, down] = [width - 2 * corner, height - 2 * corner];
  const turn = (dx: number, dy: number) => `a${corner} ${corner} 0 0 1 ${dx} ${dy}`;
  return `M${x + corner} ${y}h${across}${turn(corner, corner)}v${down}${turn(-corner, corner)}h${-across}${turn(-corner, -corner)}v${-down}${turn(corner, -corner)}z`;
};

const phone = (x: number, y: number, width: number, height: number) =>
  solid(box(x, y, width, height, 18), pale) +
  line(box(x, y, width, height, 18), ink, 4) +
  line(`M${x + width / 2 - 12} ${y + 13}h24`, ink, 4);

const info = (place: string) =>
  put(ring, BLUE, { box: place, weight: 2 }) + put(innerI, BLUE, { box: place, weight: 2 });

export const phonePictures = {
  /** The system's question, with a finger on the right answer. */
  permission: mark(
    '300 238',
    phone(88, 6, 124, 226) +
      solid(box(70, 74, 160, 96, 14), '#FFFFFF') +
      line(box(70, 74, 160, 96, 14), ink, 3) +
      put(rune, accent, { box: '138 82 24 32', weight: 3 }) +
      line('M96 125H204', GRAY, 5) +
      line('M70 140H230M150 140V170', GRAY, 2) +
      line('M98 156H124', '#9B9B9B', 5) +
      line('M176 156H204', accent, 5) +
      disc(190, 156, 22, `${accent}33`),
  )(),

  /** The phone's list of devices. A mark at each one leads to its page. */
  devices: mark(
    '161 188',
    phone(24, 4, 113, 180) +
      put(rune, ink, { box: '70 30 20 28', weight: 3 }) +
      [78, 106, 134].map((y) => line(`M40 ${y}h52`, GRAY, 6) + info(`106 ${y - 9} 18 18`)).join(''),
  )(),

  /** The mark from that list alone. */
  info: mark('16 16', info('0 0 16 16'))(),
};
