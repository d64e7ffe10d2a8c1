import { conf, pale } from '../../../core/editions';
import { mark } from '../../../icons';
import { disc, line, put, type Shape } from '../../../icons/draw';
import { innerExclamation } from '../../../icons/shapes/signs';
import { gear, gearHub, keyhole, lockBody, shackle } from '../../../icons/shapes/things';
import { car } from '../../../icons/shapes/vehicles';
import { rune } from './rune';

const { textColor: ink, secondary: accent } = conf.colors;
const GREEN = '#4CAF7D';
const AMBER = '#FF8223';

const raisedShackle: Shape = { size: [18, 20], lines: 'M4.5 8.2V2.25a4.5 4.5 0 0 1 9 0V3.6' };

const scene = (...parts: string[]) => mark('160 140', disc(80, 70, 62, pale) + parts.join(''))();
const carBelow = put(car, ink, { box: '38 58 84 44', weight: 3 });
const badge = (color: string, shape: Shape, box = '109 33 18 22') =>
  disc(118, 44, 19, color) + put(shape, '#FFFFFF', { box, weight: 3 });
const padlock = (bow: Shape, color: string) =>
  [lockBody, bow, keyhole].map((shape) => put(shape, color, { box: '50 30 60 72', weight: 5 })).join('');
const waves = (x: number, y: number, color: string) =>
  [14, 26, 38].map((r) => line(`M${x - r} ${y}a${r} ${r} 0 0 1 ${2 * r} 0`, color, 3.4)).join('');

/** The still pictures of the doors' sheet. */
export const pictures = {
  pairing: scene(carBelow, badge(accent, rune)),
  radar: scene(put(car, ink, { box: '46 72 68 36', weight: 3 }), waves(80, 62, accent)),
  alarm: scene(carBelow, badge(AMBER, innerExclamation, '103 29 30 30')),
  bleSettings: scene(
    put(rune, ink, { box: '52 36 40 62', weight: 5 }),
    put(gear, accent, { box: '88 72 36 36', weight: 4 }),
    put(gearHub, accent, { box: '88 72 36 36', weight: 4 }),
  ),
  Bluetooth: scene(put(rune, ink, { box: '56 32 48 76', weight: 6 })),
  unlocked: scene(padlock(raisedShackle, GREEN)),
  Locked: scene(padlock(shackle, GREEN)),

  // These three stand in the middle of an animation.
  serverLock: scene(padlock(shackle, ink)),
  serverUnlock: scene(padlock(raisedShackle, ink)),
  radio: scene(put(rune, ink, { box: '56 32 48 76', weight: 6 })),
};
