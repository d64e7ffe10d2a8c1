/*
 * Draws general pictures as svg trees, which drawElement later sizes and paints. Small helpers
 * turn shapes into markup strings, the strings are joined, and tree or element wraps the result
 * with its extent. A string joined later is painted on top, so the order of each sum matters. A
 * shape painted '{fill}' follows the paint given to the root, while one with a written colour
 * keeps it.
 */
import { type Shape, disc, line, put } from '../draw';
import { type IconTable, tree } from '../format';
import { element, pair, place, rimmedDiamondP } from '../frames';
import { arrowBack, arrowOut, arrowThrough, chevronThin, doorway } from '../shapes/arrows';
import { lettering } from '../shapes/letters';
import { personLine } from '../shapes/people';
import { parkingSquare, pentagon, pinOnLine, twoPins } from '../shapes/places';
import { innerPerson, openRing, bolt, check, cross, exclamation, letterP } from '../shapes/signs';
import * as things from '../shapes/things';
import { speedTimer } from '../shapes/time';
import * as vehicles from '../shapes/vehicles';
import { whenAsked } from '../whenAsked';
import { inviteFriendBottomPart, inviteFriendMiddlePart, inviteFriendTopPart } from './inviteFriend';

/**
 * Close to '#02CCF4', which bugReport and blueSquareParkingMarker spell out, so a change here does
 * not reach those two.
 */
const CYAN = '#02CDF5';
const GREY = '#9B9B9B';
const ORANGE = '#FF9800';

/** A car with a disc over its rear, which tells the kind of trip. */
const trip = (color: string, badge: string) => put(vehicles.car, color, { box: '11.5 1 50 26', weight: 2 }) + badge;
/**
 * The left edge is 13 - 12.2 - 0.75 for half the stroke, so 0.05: a larger radius would be cut off
 * by the canvas, which starts at 0. The white stroke parts the disc from the car beneath.
 */
const tripDisc = (color: string) =>
  `<circle cx="13" cy="14" r="12.2" fill="${color}" stroke="#FFFFFF" stroke-width="1.5"/>`;

/**
 * Called without a colour, it leaves the root with no paint of its own.
 */
const gift = (fill?: string) =>
  tree('0 0 21 25', pair(things.giftBox, '{fill}', things.bow, '{fill}', { box: '0 2 21 21' }), { fill });
/**
 * One object under two names, markerCar and carMarker, so a change shows in both.
 */
const car = element('.3 .1 18 9.8', vehicles.car, '#000');

/**
 * The flip mirrors doorway and arrow together. Login and logout flip in opposite languages: login
 * is mirrored in its He form, logOut in the other.
 */
const door = (bracket: string, arrow: string, flip = false) =>
  tree('0 0 16 13.3', pair(doorway, bracket, arrowThrough, arrow, { flip }));
/**
 * The extent's middle is 1.5 + 27.3 / 2 = 15.15, and the shift of 0.15 moves the marker's own
 * middle from 15 to meet it.
 */
const parkingMarker = (color: string) => tree('1.5 1.3 27.3 27.3', place(0.15, 0, rimmedDiamondP(color)));

/**
 * Five corners and then the centre, in the pentagon's own units. They must stay inside the scaled
 * group of polygonIcon: the top corner lands at 15.5 * .465 + .8, about 8, which is the middle of
 * the 16 wide canvas.
 */
const corners = [
  [15.5, 1.2],
  [29.8, 11.7],
  [24.3, 27.8],
  [6.7, 27.8],
  [1.2, 11.7],
  [15.5, 16],
];
/**
 * Takes the centre, not a corner. The code's box is 8 wide, so it starts 4 to the left and above:
 * 39.5, 15.5 gives the box '35.5 11.5 8 8'. The last two digits of the disc's colour are its
 * opacity, 0.4.
 */
const QR_AT = (x: number, y: number) =>
  disc(x, y, 8, '#FFFFFF66') +
  `<circle cx="${x}" cy="${y}" r="8" fill="none" stroke="${ORANGE}" stroke-width=".6"/>` +
  put(things.qr, '#FFFFFF', { box: `${x - 4} ${y - 4} 8 8` });

/**
 * The box comes last and is shared, so the shapes keep their places relative to each other.
 */
const both =
  (...shapes: Shape[]) =>
  (box: string) =>
    shapes.map((shape) => put(shape, '{fill}', { box })).join('');

/**
 * In shortTrip the group is mirrored by x to 63 - x, which takes the disc's centre from 13 to 50.
 * The timer is added outside the group so that it is not reversed, and its box is centred there
 * too: 41.5 + 17 / 2 = 50.
 */
export const generalElements = whenAsked(() => ({
  giftIcon: gift('#000'),
  parkingOn: element('0 0 30 30', parkingSquare, CYAN),
  shortTripIcon: tree(
    '0 0 61.5 26.9',
    trip('{fill}', tripDisc('{fill}') + put(twoPins, '#FFFFFF', { box: '4 7 18 14' })),
    { fill: '#055767' },
  ),
  roundTripIcon: tree(
    '0 0 61.5 26.9',
    trip(CYAN, tripDisc(CYAN) + pair(arrowOut, '#FFFFFF', arrowBack, '#FFFFFF', { box: '6 7 14 14', flip: true })),
  ),
  parkingIcon: element('.4 .4 8.2 11.2', letterP, CYAN),
  helmetIcon: element('1 1 53.2 58.3', vehicles.helmet, '#EE2664', { stroke: '#EE2664', 'stroke-width': 0.94 }),
  markerCar: car,
  aToBmarkerCar: tree(
    '0 0 18.9 18',
    put(vehicles.smilingCar, '{fill}', { box: '0 4.2 18.9 13.8' }) + put(bolt, '{fill}', { box: '7 0 5 4.2' }),
    { fill: '#3DC5E8' },
  ),
  aToAmarkerCar: element('0 .2 18.9 13.8', vehicles.smilingCar, '#E82438'),
  carMarker: car,
  markerCarAndParking: tree(
    '0 0 13 20',
    put(parkingSquare, '{fill}', { box: '1 0 11 11' }) + put(vehicles.car, '{fill}', { box: '0 13 13 7' }),
    { fill: '#000000' },
  ),
  moped: element('.8 .9 29 19.9', vehicles.moped, '#000000'),
  polygonIcon: tree(
    '0 0 16 15',
    `<g transform="translate(.8 .9) scale(.465)"><path d="${pentagon.lines}" fill="#C9C5DF"/>${line(pentagon.lines ?? '', '#382890', 1.5)}${corners
      .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="1.7" fill="#C9C5DF" stroke="#382890" stroke-width="1.5"/>`)
      .join('')}</g>`,
  ),
  bugReport: tree(
    '0 0 23 21',
    put(things.beetle, '{fill}', { box: '0 2 17 19' }) +
      `<circle cx="17.7" cy="5.3" r="4.6" fill="none" stroke="{fill}" stroke-width="1.3"/>` +
      put(exclamation, '{fill}', { box: '16.7 2.7 2 5.3' }),
    { fill: '#02CCF4' },
  ),
  smallRightArrow: element('0 0 7 12', chevronThin, GREY, { opacity: 0.5 }),
  shortTrip: tree(
    '.5 .2 62.5 27.5',
    `<g transform="matrix(-1 0 0 1 63 0)">${trip('{fill}', tripDisc('{fill}'))}</g>` +
      put(speedTimer, '#FFFFFF', { box: '41.5 8.5 17 11.5' }),
    { fill: 'none' },
  ),
  carRoof: element(
    '1 1 26 16',
    vehicles.carFromAbove,
    '#000000',
    { stroke: '#000000', 'stroke-width': 0.2 },
    { flip: true },
  ),
  carFront: element('0 0 21.8 18', vehicles.carFront, '#000000'),
  gift: gift(),
  menu: element('3 5 18 14', things.evenBars, '#171717'),
  success: tree('16 18 24 17', put(check, '#3CB878', { box: '16 18 24 17' })),
  login: door('#382890', '#EE2664'),
  loginHe: door('#363636', '#FF3535', true),
  menu_non_user_profile: tree('0 0 16 16', pair(openRing, '#FFFFFF', innerPerson, '#E4E9F2')),
  logOut: door('#FFFFFF', '#E4E9F2', true),
  logOutHe: door('#FFFFFF', '#E4E9F2'),
  editInfo: tree('0 0 16 16', pair(things.pencil, '#FFFFFF', things.pencilLine, '#E4E9F2')),
  tutorialIcon: element('1 1 24 23', pinOnLine, CYAN),
  _mail: tree('0 0 18 13', both(things.envelope, things.envelopeFlap)('0 0 18 13'), { fill: GREY }),
  plusCircled: tree(
    '.6 .6 21.8 21.8',
    `<circle cx="11.5" cy="11.5" r="10.3" fill="none" stroke="{fill}" stroke-width="1.2"/>` +
      line('M11.5 7V16M7 11.5H16', '{fill}', 1.4),
  ),
  InputFieldPhoneIcon: element('0 0 20 20', things.handset, GREY),
  fullName: element('.5 .5 19 21', personLine, GREY),
  inviteFriendTopPart,
  inviteFriendMiddlePart,
  inviteFriendBottomPart,
  logo_ostrel: tree(
    '.7 0 624.6 159',
    `<rect x=".7" width="624.6" height="159" fill="#382890"/>${put(lettering('TAVRO'), '#FFFFFF', { box: '60 34 506 91' })}`,
  ),
  redSquareParkingMarker: parkingMarker('#FF4B4B'),
  mobikeParkingMarker: parkingMarker('#FF8223'),
  blueSquareParkingMarker: parkingMarker('#02CCF4'),
  purpleSquareParkingMarker: parkingMarker('#382890'),
  pinkSquareParkingMarker: parkingMarker('#EE2664'),
  closeMenu: tree('0 0 12 12', put(cross, '#FFFFFF', { box: '0 0 12 12' })),
  flashLight: tree(
    '10.6 4 12.4 24.6',
    put(things.torch, '#171717', { box: '10.6 9 12.4 19.6' }) +
      line('M12.5 8.2C12.5 6 14.3 4.8 16.8 4.8S21.1 6 21.1 8.2M16.8 17.5V20', ORANGE),
  ),
  enterCode: tree('0 0 24 20', pair(things.keypad, '#171717', things.keys, ORANGE)),
  qrBycicle: tree(
    '0 0 109.2 70.2',
    put(vehicles.bicycle, '#FFFFFF', { box: '0 0 109.2 70.2', weight: 3.5, flip: true }) +
      QR_AT(39.5, 15.5) +
      QR_AT(72.5, 28.5),
  ),
  lightBall: tree(
    '0 0 10.8 18',
    put(things.bulb, '#FFFFFF', { box: '0 0 10.8 13.7' }) + line('M3.2 15.2H7.6M4 17.3H6.8', '#FF8223', 1.2),
  ),
}) satisfies IconTable);
