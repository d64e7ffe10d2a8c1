import { operatorColors } from '../../core/editions';
import { type Shape, disc, line, put, solid } from '../draw';
import { type IconArgument, type IconTable, mark, tree } from '../format';
import { circle, gradient, pair, place, rimmedDiamondP, tile } from '../frames';
import * as arrows from '../shapes/arrows';
import { walker } from '../shapes/people';
import { pin, pinLine } from '../shapes/places';
import * as signs from '../shapes/signs';
import { calendarPage, calendarTabs, clockOpenRight, arrowIntoClock, arrowOutOfClock } from '../shapes/time';
import * as vehicles from '../shapes/vehicles';
import { whenAsked } from '../whenAsked';
import { tripPurposes } from './purpose';

const NAVY = '#1F1F68';
const PINK = '#FF2A7F';
const SIZE = ['width', 'height'];

/** A round trip's two arrows, in the colours of the main and the island edition. */
const thereAndBack = (out: string, back: string) => mark('16 16', pair(arrows.arrowOut, out, arrows.arrowBack, back));
const oneWay = (road: string, ends: string) => mark('16 16', pair(arrows.road, road, arrows.roadEnds, ends));

const pinIn = (color: string) => put(pin, color, { box: '0 0 12 15' });
const palePin = (opacity: number) => mark('11 14', put(pin, NAVY, { opacity }));

/** A vehicle with the operator's chevrons, in the palette's text colour unless told. */
const marked = (canvas: string, vehicle: string, chevrons: string) =>
  mark(canvas, vehicle + put(arrows.doubleChevron, '{1=@text}', { box: chevrons, weight: 0.9 }));
const own = (vehicle: Shape, box?: string) => put(vehicle, '{1=@text}', { box, weight: 1.5 });

const clock = (ringOpacity: number, handsOpacity: number) =>
  mark(
    '16 16',
    put(signs.openRing, NAVY, { opacity: ringOpacity }) + put(signs.innerHands, NAVY, { opacity: handsOpacity }),
  );
const calendar = (canvas: string, page: string, tabs: string, opacity?: number, weight?: number) =>
  mark(canvas, put(calendarPage, page, { weight }) + put(calendarTabs, tabs, { opacity, weight }));

const blue = gradient('0 0 1 1', ['#83A6FF', '#5A78FF 1']);
const pink = gradient('0 0 1 1', ['#FF66A9', '#F53689 1']);

/** The outline of a check mark, to be cut out of a shape. */
const CHECK_HOLE =
  'M8.4 12.2L11.1 14.85L16.8 8.65A1 1 0 0 1 18.25 10L11.85 17A1 1 0 0 1 10.4 17L7 13.6A1 1 0 0 1 8.4 12.2z';

const darkClock = (arrow: Shape) =>
  mark('{1|17} {2|16} 0 0 17 16', pair(clockOpenRight, '#363636', arrow, '#363636'), SIZE);

export const tripRides = whenAsked(() => ({
  'myTripsA2A_vantik.Tavro': thereAndBack('#343434', '#FF3535'),
  'myTripsA2A_vantik.Tavro.ostrel': thereAndBack('#382890', '#EE2664'),
  'myTripsA2B_vantik.Tavro': oneWay('#343434', '#FF3535'),
  'myTripsA2B_vantik.Tavro.ostrel': oneWay('#382890', '#EE2664'),
  whereAmIlocationPin: mark('12 15', (edition: IconArgument) => {
    const known = typeof edition === 'string' && Object.hasOwn(operatorColors, edition);
    return pinIn(operatorColors[known ? edition : 'default']);
  }),
  blackWhereAmIlocationPin: mark('{1|12} {2|15} 0 0 12 15', pinIn('black'), SIZE),
  infinity: mark('20 10', put(arrows.infinity, '{1}')),
  walkingMan: mark('10 16', put(walker, '{1}')),
  battery: mark(
    '12 20',
    line(
      'M4 1.5H8M3 3.2H9C10.2 3.2 11.2 4.1 11.2 5.3V17.1C11.2 18.3 10.2 19.2 9 19.2H3C1.8 19.2.8 18.3.8 17.1V5.3C.8 4.1 1.8 3.2 3 3.2z',
      '#e62334',
      1.3,
    ) + put(signs.bolt, '#e62334', { box: '3 6 6 10.5' }),
  ),
  pricing: mark(
    '20 13',
    solid(
      'M2.5 0H17.5C18.9 0 20 1.1 20 2.5V10.5C20 11.9 18.9 13 17.5 13H2.5C1.1 13 0 11.9 0 10.5V2.5C0 1.1 1.1 0 2.5 0zM0 3.2V5.6H20V3.2zM14.5 8.3a1 1 0 0 0 0 2H16.5a1 1 0 0 0 0-2z',
      '{1}',
    ),
  ),
  addressPin: palePin(0.6),
  endClock: darkClock(arrowIntoClock),
  startClock: darkClock(arrowOutOfClock),
  newRecentClock: tree('0 0 24 24', pair(signs.openRing, '{fill}', signs.innerHands, '{fill}', { box: '0 0 24 24' }), {
    fill: '#989898',
  }),
  parkingIcon: mark('37 36', place(0.5, 0, rimmedDiamondP('{1}'), 1.2)),
  newRecentClockNew: clock(1, 0.5),
  recentClock: clock(0.6, 0.3),
  location: palePin(0.5),
  car_a2b_sml_new: marked('29 15', own(vehicles.car), '11.7 6.7 5.6 3.6'),
  car_a2a_sml_new: marked(
    '30 21',
    own(vehicles.car, '0 7 27 14') + own(arrows.infinity, '15.7 .2 14.1 7.1'),
    '10.9 13.3 5.2 3.4',
  ),
  car_moped_sml_new: marked('22 18', own(vehicles.moped), '3.4 9.2 4.2 2.8'),
  car_bike_sml_new: marked('28 20', own(vehicles.bicycle), '12.9 7.6 3 2'),
  info_sml_new: mark('16 16', put(signs.openRing, NAVY) + put(signs.innerI, NAVY, { opacity: 0.5 })),
  kickscooter_sml: marked('25 20', own(vehicles.kickScooter), '8.3 11.8 4.8 3.2'),
  calendar_new: calendar('29 25 0 0 16 16', NAVY, NAVY, 0.5, 1.15),
  calendar_prn_new: calendar('29 25 0 0 16 16', '#e62334', '#e62334', 1, 1.15),
  close_new: mark('24 24', put(signs.thinCross, '{1}', { box: '6 6 12 12', weight: 1.5 })),
  fromToArrow: mark('19 16', put(arrows.longArrowLeft, NAVY, { flip: true })),
  date: mark('17 17', pair(calendarPage, NAVY, calendarTabs, '#338BF1', { box: '0 0 17 17' })),
  carA2aIcon: mark(
    '40 40',
    tile(
      put(vehicles.car, NAVY, { box: '7.5 17 24 12.5', weight: 1.5 }) +
        put(arrows.infinity, NAVY, { box: '20 10 13.5 7', weight: 1.5 }),
    ),
  ),
  locationIcon: mark('40 40', tile(put(pinLine, NAVY, { box: '10 10 20 20', weight: 1.5 }))),
  clockIcon: mark(
    '40 40',
    tile(
      put(signs.openRing, NAVY, { box: '11 11 18 18' }) +
        put(signs.innerHands, NAVY, { box: '11 11 18 18', opacity: 0.5 }),
    ),
  ),
  xIcon: mark('13 13', put(signs.cross, '{1|#1F1F68}', { weight: 2.4 })),
  parkingInfo: mark(
    '121 120',
    blue.def +
      pink.def +
      disc(60.5, 60, 52, '#EAEEF9') +
      '<rect x="32.5" y="32" width="56" height="56" rx="12" transform="rotate(45 60.5 60)" fill="white"/>' +
      solid(
        'M51.5 40H64.5C72 40 77.5 45 77.5 52S72 64 64.5 64H58.5V78C58.5 79.7 57.2 81 55.5 81H51.5C49.8 81 48.5 79.7 48.5 78V43C48.5 41.3 49.8 40 51.5 40zM58.5 48.5V55.5H64C66.2 55.5 67.8 54 67.8 52S66.2 48.5 64 48.5z',
        blue.url,
      ) +
      solid(circle(14, 30, 5), blue.url) +
      solid(circle(106, 92, 4), blue.url) +
      solid(circle(104, 20, 6), pink.url) +
      solid(circle(20, 98, 3.5), pink.url) +
      disc(60, 4, 3, '#EAEEF9') +
      disc(116, 56, 3.5, '#EAEEF9') +
      disc(5, 64, 3, '#EAEEF9'),
  ),
  parkingImgClose: mark('19 16', put(arrows.longArrowLeft, 'white')),
  calendarIcon: calendar('16 16', NAVY, PINK),
  calendarIconOff: mark(
    '16 16',
    `<g opacity=".5">${put(calendarPage, NAVY)}${put(calendarTabs, NAVY, { opacity: 0.5 })}</g>`,
  ),
  attention: mark('6 20', put(signs.exclamation, NAVY)),
  threeDotsVertical: mark('{2|4} {3|13} 0 0 4 13', put(signs.dots, '{1}')),
  greenRoundedVi: mark(
    '25 25',
    solid(`${circle(12.5, 12.5, 12)}${CHECK_HOLE}`, '#03A65A'),
  ),
  ...tripPurposes,
  roundedVi: mark('30 31', disc(15, 15.97, 15, '{1=#338BF1}') + line('M9 16.5L13.5 21L21.5 11.5', '#FEFEFE', 2)),
}) satisfies IconTable);
