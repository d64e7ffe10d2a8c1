/*
 * Draws the pictures for a ride in progress, in two forms. Elements and trees carry an extent and
 * take one paint through '{fill}', while the mark pictures take numbered colours as arguments.
 * Several subjects, such as parking, padlocks and damage, exist in both forms, told apart by a
 * leading underscore on the name. The fuel pumps are composed once as strings and reused for both
 * reading directions.
 */
import { type Shape, line, put, solid } from './draw';
import { type IconTable, mark, tree } from './format';
import { diamondP, element, gradient, pair, rimmedDiamondP, shadow } from './frames';
import { arrowLeft } from './shapes/arrows';
import { openHand } from './shapes/people';
import { compass, flag, navigationArrow, parkingSquare } from './shapes/places';
import * as signs from './shapes/signs';
import * as things from './shapes/things';
import { clockOpenCorner, cornerPencil, returning } from './shapes/time';
import { moped } from './shapes/vehicles';
import { svgIcons } from './svgIcons';
import { whenAsked } from './whenAsked';

/**
 * Used by the two parking squares only; more, endRide and navigate spell out the slightly
 * different '#02CCF4'.
 */
const CYAN = '#02CDF5';
const WHITE = '#FFFFFF';

/**
 * The extent is both canvas and box for all three parts, so they stay aligned and fill the
 * picture. The keyhole goes last, on top of the body.
 */
const padlock = (extent: string, shackle: Shape) =>
  tree(
    extent,
    [things.lockBody, shackle, things.keyhole].map((shape) => put(shape, '{fill}', { box: extent })).join(''),
  );
/**
 * Here the box is separate from the canvas: _unlockDoors puts '5 0 23 30' on a canvas 28 wide,
 * which keeps 5 units free on the left. Only the keyhole takes the second colour.
 */
const markedPadlock = (canvas: string, body: Shape, shackle: Shape, box: string) =>
  mark(canvas, put(body, '{1}', { box }) + put(shackle, '{1}', { box }) + put(things.keyhole, '{2}', { box }));

/**
 * The ring is an arc left open at the lower right, between 18.3, 26.5 and 22.5, 21.8. Given fixed
 * colours in place of placeholders, as in _stopOverWhite, the picture ignores its arguments.
 */
const stopOverWatch = (ring: string, accent: string) =>
  mark(
    '25 30',
    line('M18.3 26.5A11.2 11.2 0 1 1 22.5 21.8M20 7.5L22.3 5.2', ring, 2) +
      line('M8.5 1.2H16.5M12.5 1.2V5M12.5 11V17.5', accent, 2),
  );

/** The pump's hose hangs on the left; Hebrew gets the mirror image. */
const PUMP = 'M16.5 5H30.5C32.7 5 34.5 6.8 34.5 9V35H12.5V9C12.5 6.8 14.3 5 16.5 5z';
/**
 * The outline, base and hose share one colour and only the body is filled. Passing the same colour
 * twice, as lowFuel does, gives a solid silhouette.
 */
const pump = (color: string, body: string) =>
  `<path d="${PUMP}" fill="${body}" stroke="${color}" stroke-width="2.4" stroke-linejoin="round"/>` +
  line(
    'M9.5 36.2H37.5M12.5 20.5H10.5C9.1 20.5 8 21.6 8 23V27.5a2.6 2.6 0 0 1-5.2 0V15.5C2.8 14.7 3.1 14 3.6 13.5L8 9.2',
    color,
    2.4,
  );
/**
 * Turns x into width - x, so the width must be that of the canvas or the picture slides off it.
 * With 42, the exclamation mark's box from 19.5 to 27.5 lands at 14.5 to 22.5.
 */
const mirrored = (width: number, body: string) => `<g transform="matrix(-1 0 0 1 ${width} 0)">${body}</g>`;

const lowFuel = pump('#F05454', '#F05454') + put(signs.exclamation, '#F6F8FE', { box: '19.5 9.5 8 21' });
const outline = gradient('0 0 1 1');
/**
 * The shadow is made from the pump's own path and comes before it, so it lies underneath. In the
 * violet path the inner rectangle runs the opposite way round to the outer one, which leaves a
 * hole and a frame 1.5 wide. The replace dims that whole path.
 */
const mediumFuel =
  outline.def +
  shadow(PUMP, '#000', 0.14, 1.5, 2) +
  pump(outline.url, WHITE) +
  solid('M17.5 9.5H29.5V17.5H17.5zM19 11V16H28V11zM17.5 21H29.5V24.5H17.5z', '#9100E9').replace(
    '<path',
    '<path opacity=".25"',
  );

/**
 * parkingIconsQrl is the very entry of svgIcons, so a change there shows here. _parkingIcon and
 * _parking read only the second colour and ignore the first. The scale in _parking brings a
 * drawing of 30 to 30 * 1.133, about 34, the size of its canvas.
 */
export const inRideIcons = whenAsked(() => ({
  parkingLarge: element('.9 .9 44 44', parkingSquare, CYAN),
  parking: element('.5 .5 21 21', parkingSquare, CYAN),
  stopOver: tree(
    '.5 .5 29.1 29.1',
    put(signs.ring, '{fill}', { box: '.5 .5 29.1 29.1', weight: 1.8 }) +
      put(openHand, '{fill}', { box: '8 7 14 16', weight: 1.4 }),
    { fill: WHITE },
  ),
  phone: element('0 0 20 20', things.handset, '#9B9B9B'),
  menu: element('1 1 18 13', things.evenBars, '#000', { stroke: '#000', 'stroke-width': 0.5 }),
  more: tree(
    '.3 .3 27.5 6.5',
    solid(
      'M3.5.3a3.25 3.25 0 1 1 0 6.5a3.25 3.25 0 0 1 0-6.5zM14 .3a3.25 3.25 0 1 1 0 6.5a3.25 3.25 0 0 1 0-6.5zM24.5.3a3.25 3.25 0 1 1 0 6.5a3.25 3.25 0 0 1 0-6.5z',
      '{fill}',
    ),
    { fill: '#02CCF4' },
  ),
  endRide: element('.1 .3 24.6 24.6', flag, '#02CCF4'),
  changeReturnTime: tree(
    '.5 .1 26.4 25.4',
    pair(clockOpenCorner, '{fill}', cornerPencil, '{fill}', { box: '.5 .1 26.4 25.4' }),
  ),
  navigate: element('.3 .3 25.5 25.5', compass, '#02CCF4'),
  lockDoors: padlock('0 .4 21 29.6', things.openShackle),
  unlockDoors: padlock('0 .5 21 28.5', things.shackle),
  damageReport: element('0 0 23 21', signs.warning),
  returnTime: element('.1 0 27.9 20.9', returning),
  popUpX: element('.1 .1 17.9 17.9', signs.thinCross, '#000'),
  moped: element('.8 .9 29 19.9', moped, '#000000'),
  _parkingIcon: mark('30 30', rimmedDiamondP('{2}')),
  parkingIcon: mark('35 35 0 0 22 22', diamondP('{1|#FF2A7F}')),
  parkingIconsQrl: svgIcons.parkingIconsQrl,
  _lockDoors: markedPadlock('23 30', things.openLockBody, things.shackle, '0 0 23 30'),
  _unlockDoors: markedPadlock('28 30', things.lockBody, things.swungShackle, '5 0 23 30'),
  _damageReport: mark(
    '33 30',
    line('M28.5 28.5H4.5C2 28.5.6 26 1.8 23.8L14 2.8C15.1.9 17.9.9 19 2.8L31.3 23.8', '{1}', 2) +
      line('M16.5 10V18M16.5 23H16.51', '{2}', 2.4),
  ),
  _navigate: mark(
    '30 30',
    put(signs.openRing, '{1}', { box: '0 0 30 30', weight: 2 }) +
      put(navigationArrow, '{2}', { box: '8 8 13.5 13.5', weight: 1.8 }),
  ),
  _parking: mark('34 34', `<g transform="scale(1.133)">${rimmedDiamondP('{2}', '#363636')}</g>`),
  _changeReturnTime: mark(
    '30 30',
    pair(signs.openRing, '{1}', signs.innerHands, '{2}', { box: '0 0 30 30', weight: 2 }),
  ),
  _stopOver: stopOverWatch('{1}', '{2}'),
  _stopOverWhite: stopOverWatch('#ffffff', '#ffffff'),
  _watch: mark('16 16', pair(signs.openRing, WHITE, signs.innerHands, WHITE)),
  swipeArrow: mark('16 12', put(arrowLeft, '#171717', { flip: true })),
  lowFuelEn: mark('42 41', lowFuel),
  lowFuelHe: mark('42 41', mirrored(42, lowFuel)),
  mediumFuelEn: mark('45 45', mediumFuel),
  mediumFuelHe: mark('46 45', mirrored(46, mediumFuel)),
}) satisfies IconTable);
