/*
 * Builds the table of icons for planning and describing a trip. Two styles meet in it: marks,
 * whose colours are mostly numbered markers, and elements or trees, which get an extent and
 * usually a fill at their root. Inside a tree, {fill} refers to that root paint, so one value
 * colours several shapes. The helpers cover the repeated combinations: stacked shapes, a clock
 * with an arrow, and a vehicle with a badge. Two entries are taken over from generalIcons instead
 * of being drawn again.
 */
import { type Shape, disc, put } from '../draw';
import { type IconTable, mark, tree } from '../format';
import { diamondP, element, pair } from '../frames';
import { generalIcons } from '../generalIcons';
import * as arrows from '../shapes/arrows';
import * as places from '../shapes/places';
import * as signs from '../shapes/signs';
import * as things from '../shapes/things';
import * as time from '../shapes/time';
import * as vehicles from '../shapes/vehicles';
import { whenAsked } from '../whenAsked';

/**
 * The usual accent here, but several entries write #02CDF5 or #00CAF9 themselves and do not follow
 * a change to this value.
 */
const CYAN = '#02CCF4';
const GREY = '#9B9B9B';
const NAVY = '#1f1f68';

/** Shapes in the root's paint, all in one box. */
const group = (extent: string, fill: string | undefined, ...shapes: Shape[]) =>
  tree(extent, shapes.map((shape) => put(shape, '{fill}', { box: extent })).join(''), { fill });

/**
 * Used under two names, familyCar and remoteSvg, so an edit changes both. closeCross is shared in
 * the same way by close and popUpX.
 */
const van = element('1 0 55.4 25', vehicles.van, '#000', { opacity: 0.6 });
const closeCross = element('.1 .1 17.8 17.8', signs.thinCross, '#000');
/**
 * Passed as the fifth argument of element(), after an empty object that holds the place of the
 * extra attributes.
 */
const upright = { turn: 90 };

/**
 * Rim and arrow are both drawn on 17 by 16, which is also the view, so they line up without a box.
 * The arrow is at half opacity and has its own colour marker.
 */
const clock = (arrow: Shape) =>
  mark('20 20 0 0 17 16', put(time.clockOpenRight, '{1}') + put(arrow, '{2=#000000}', { opacity: 0.5 }));

/** A vehicle with a disc at its lower left, which tells the kind of trip. */
const trip = (extent: string, fill: string, vehicle: Shape, badge: (box: string) => string) => {
  // The first two numbers are skipped and everything below is placed from zero, so an extent must
  // begin with 0 0. For '0 0 39.8 21' the vehicle gets the box 9 0 30.8 21, the disc is centred on
  // 7.5, 13.5, and the badge gets 2 8 11 11.
  const [, , width, height] = extent.split(' ').map(Number);
  // The order matters: the disc covers the vehicle's lower left, and the badge goes on top of the
  // disc. The badge box is 11 wide from x 2, so its middle is 7.5, the same as the disc's.
  return tree(
    extent,
    put(vehicle, '{fill}', { box: `9 0 ${width - 9} ${height}` }) +
      disc(7.5, height - 7.5, 7.5, '{fill}') +
      badge(`2 ${height - 13} 11 11`),
    { fill },
  );
};
/**
 * White, because it lies on a disc painted in the trip's own fill. It has the same signature as
 * thereAndBack, so trip() can take either as its badge.
 */
const fromTo = (box: string) => put(places.twoPins, '#FFFFFF', { box });
const thereAndBack = (box: string) =>
  pair(arrows.arrowOut, '#FFFFFF', arrows.arrowBack, '#FFFFFF', { box, flip: true });

/**
 * Entries that pass no colour leave the fill to element() or tree(). bike_sml draws the bicycle
 * twice: first with weight 2.6 in the given colour, then with 1.6 in near black on top, which
 * leaves a rim of .5 on both sides of each line. In remainder, the small ring starts at 43 and is
 * 22.6 wide, so it ends at 65.6, exactly where the extent does (.3 + 65.3). Trees whose shapes
 * carry their own colours set the root fill to none.
 */
export const tripPlaces = whenAsked(() => ({
  markerCar: generalIcons.markerCar,
  moped: trip('0 0 39.8 21', '#382890', vehicles.moped, fromTo),
  moped_xml: generalIcons.moped_xml,
  refresh: mark('16 17', put(arrows.refresh, '#1F1F68')),
  smallRightArrow: element('0 0 7 12', arrows.chevronThin, GREY, { opacity: 0.5 }),
  calendar: element('0 0 29 25', time.wallCalendar, CYAN),
  camera: element('0 0 23 20', things.camera, CYAN),
  setLocation: element('0 0 22 22', places.foldedMap),
  setLocation_europe: element('0 0 22 22', places.foldedMap, NAVY),
  search: element('0 0 19 19', things.magnifier, GREY),
  arrow: element('.4 .4 13.8 13.8', arrows.arrowToCorner, GREY, { opacity: 0.4 }),
  marker: element('.6 .7 19.7 24.4', places.pinLine, GREY),
  marker_europe: element('.6 .7 19.7 24.4', places.pinLine),
  arrow_europe: element('.4 .4 13.8 13.8', arrows.arrowToCorner, undefined, { opacity: 0.4 }),
  smallLineGps: element('.6 .7 18.7 22.4', places.pinLine),
  _smallLineGps: element('.9 .9 13.6 18.2', places.pin),
  setMyLocation: element('.2 0 18.6 20', places.pinOnGround, CYAN),
  setMyLocationEurope: element('.2 0 18.6 20', places.pinOnGround, '#1e1e68'),
  clock: element('0 0 21 21', time.clock, CYAN),
  setNewLocationOnMap: element('0 0 22 22', places.foldedMap),
  departureClock: element('.1 0 17.9 14', time.departure),
  returnClock: element('.1 0 17.9 14', time.returning),
  gas: element('.1 0 17.8 16', things.fuelPump, CYAN),
  time: element('0 .2 16 17.6', time.hourglass, CYAN),
  familyCar: van,
  target: element('0 0 36 36', places.target, CYAN),
  filter: element('1 1 30 26', things.sliders, CYAN, { 'stroke-width': 0.5 }),
  remoteSvg: van,
  list: element('1.3 1.3 25.4 21.4', things.ringList, CYAN),
  filterIcon: element('0 0 29 29', things.uprightSliders, '#02CDF5'),
  parkingPin: tree('.8 .8 20.4 20.4', diamondP(GREY), { fill: 'none' }),
  emptyPin: element('0 0 36.5 43.7', places.hollowPin, GREY),
  locationPin: tree(
    '0 0 36.5 43.7',
    put(places.hollowPin, '{fill}', { box: '0 0 36.5 43.7' }) +
      put(vehicles.carFront, '{fill}', { box: '9.5 9 17.5 17' }),
  ),
  wheel: element('1 1 21 21', vehicles.steeringWheel, CYAN, { stroke: '#FFFFFF', 'stroke-width': 0.1 }),
  car_sml: mark('25 19 0 0 19 15', put(vehicles.smilingCar, '{1}')),
  bike_sml: mark(
    '32 21',
    put(vehicles.bicycle, '{1}', { box: '1 .5 30 20', weight: 2.6 }) +
      put(vehicles.bicycle, '#171717', { box: '1 .5 30 20', weight: 1.6 }),
  ),
  gpsLocation_sml: mark('20 25 0 0 16 16', put(places.pin, '{1}', { box: '0 0 12 15' })),
  info_sml: mark('20 20 0 0 16 16', pair(signs.openRing, '{1}', signs.innerI, '{2}')),
  startTime_sml: clock(time.arrowIntoClock),
  endTime_sml: clock(time.arrowOutOfClock),
  price_xml: mark('20 20 0 0 16 12', put(things.wallet, '{1}') + put(things.clasp, '{2}', { opacity: 0.5 })),
  dolar: group('.1 0 20.8 20.8', CYAN, signs.ring, things.dollar),
  coupon: element('1 1 22 22', things.percentBadge, CYAN, { 'stroke-width': 0.5 }),
  info: group('0 0 18 18', '#000000', signs.ring, signs.innerI),
  infoBig: group('0 0 21 21', '#000', signs.ring, signs.innerI),
  returnLarge: element('.1 0 27.9 21', time.returning),
  departureLarge: element('.1 0 27.9 21', time.departure),
  creditCard: group('.2 .1 24.6 16.8', CYAN, things.card, things.cardStripe),
  path: element('.5 .5 7 12', arrows.chevronThin, GREY, { opacity: 0.5 }),
  vi: element('0 0 20 14', signs.check, CYAN),
  plus: group('.6 .6 30.8 30.8', undefined, signs.thinRing, signs.smallPlus),
  close: closeCross,
  popUpX: closeCross,
  fuel: element('.1 0 21.8 21', things.fuelPump, CYAN),
  snoozeIcon: tree(
    '0 0 60 65',
    put(time.moon, '#02CDF5', { box: '0 17 44 48' }) + put(time.snores, '#02CDF5', { box: '32 0 28 34' }),
    { fill: 'none' },
  ),
  remainder: tree(
    '.3 .3 65.3 65.3',
    put(time.clock, '{fill}', { box: '.3 .3 54 54' }) +
      put(signs.ring, '{fill}', { box: '43 43 22.6 22.6' }) +
      put(signs.innerExclamation, '{fill}', { box: '43 43 22.6 22.6' }),
    { fill: '#02CDF5' },
  ),
  infoIcon: tree('0 0 26 26', pair(signs.ring, CYAN, signs.innerI, CYAN, { box: '0 0 26 26' }), { fill: 'none' }),
  electric: element('0 0 16 21', things.charger, '#02CDF5'),
  bigSearch: element('.1 .1 25.7 25.7', things.magnifier, CYAN),
  a2a: element('0 0 20 16', arrows.refresh, '#00CAF9', {}, upright),
  a2b: element('0 .4 23.4 15.6', places.twoPins, '#02CDF5'),
  a2bCaeIcon: trip('0 0 43 19', '#382890', vehicles.car, fromTo),
  a2aCaeIcon: trip('0 0 43 19', '#EE2664', vehicles.car, thereAndBack),
}) satisfies IconTable);
