import { type Shape, disc, put } from './draw';
import { type IconArgument, type IconTable, mark } from './format';
import { gradient, rainbow } from './frames';
import { greenCar } from './greenCar';
import { chevronBold, infinity } from './shapes/arrows';
import { lettering } from './shapes/letters';
import { bolt, check } from './shapes/signs';
import { bow, giftBox } from './shapes/things';
import { bicycle, car, kickScooter, moped } from './shapes/vehicles';
import { whenAsked } from './whenAsked';

const GREEN = '#8AC759';

const vehicle = (canvas: string, shape: Shape) => mark(canvas, put(shape, '{1=white}', { box: `0 0 ${canvas}` }));
const dimmable = (disabled: IconArgument, body: string) => `<g opacity="${disabled ? 0.6 : 1}">${body}</g>`;
/** The car of a past credit is dimmed, by the icon's second argument. */
const carCredit = (canvas: string, body: string) => mark(canvas, (_color, disabled) => dimmable(disabled, body));

const boxWithBow: Shape = { size: giftBox.size, lines: `${giftBox.lines}${bow.lines}` };
const gift = (figure: Shape, ring: string, paint = ring) =>
  `<circle cx="27.5" cy="28" r="26" fill="none" stroke="${ring}" stroke-width="1.56"/>` +
  put(boxWithBow, paint, { box: '18 10.5 19 19', weight: 1.7 }) +
  put(figure, paint, { box: '14.5 34 26 9.5' });
/** The rainbow without its yellow end, which can't be read on white. */
const inkRainbow = gradient('1 0 -.5 1');
const colorfulGift = (figure: Shape) =>
  mark('55 56', rainbow.def + inkRainbow.def + gift(figure, rainbow.url, inkRainbow.url));
const FREE = lettering('FREE');

const freeCircle = (paint: string) =>
  `<circle cx="23" cy="23" r="22" fill="#FFF" stroke="${paint}" stroke-width="1.56"/>` +
  '<text x="23" y="28.5" text-anchor="middle" font-family="Poppins-Bold, Poppins" font-size="15.6" font-weight="500" fill="#1F1F68">Free</text>';

const joker = rainbow.def + put(chevronBold, rainbow.url, { box: '-.5 0 17 17' });

export const creditIcons = whenAsked(() => ({
  qrlCar: mark('30 21 0 0 85 70', `<image x="0" y="0" width="85" height="70" href="${greenCar}"/>`),
  giftIconPrn: colorfulGift(lettering('₪100', 1.6)),
  giftIcon: colorfulGift(FREE),
  giftIconQrl: mark('55 56', gift(FREE, GREEN)),
  cara2a: carCredit(
    '30 21',
    put(car, '{1=white}', { box: '0 7 27 14', weight: 1.5 }) +
      put(infinity, '{1=white}', { box: '15.7 .2 14.1 7.1', weight: 1.5 }),
  ),
  cara2b: carCredit('29 15', put(car, '{1=white}')),
  moped: vehicle('22 18', moped),
  kickscooter: vehicle('25 20', kickScooter),
  joker: mark('16 17', (disabled) => dimmable(disabled, joker)),
  jokerDot: mark('10 10', rainbow.def + disc(5, 5, 5, rainbow.url)),
  checkMark: mark('25 30', put(check, '#FFF', { box: '3 8 19 14' })),
  freeCircle: mark('55 55 0 0 46 46', rainbow.def + freeCircle(rainbow.url)),
  freeCircleQrl: mark('55 55 0 0 46 46', freeCircle(GREEN)),
  bicycles: vehicle('28 21', bicycle),
  ebike: mark('28 27', put(bicycle, '{1=white}', { box: '0 7 28 20' }) + put(bolt, '{1=white}', { box: '1 0 7 10.5' })),
}) satisfies IconTable);
