import { pick } from '../core/pick';
import { put } from './draw';
import { type IconTable, mark, tree } from './format';
import { pair } from './frames';
import { arrowLeft, chevronBold, infinity, triangleDown } from './shapes/arrows';
import { hollowPin, pin } from './shapes/places';
import { letterP } from './shapes/signs';
import * as things from './shapes/things';
import { arrowIntoClock, arrowOutOfClock, calendarPage, calendarTabs, clockOpenRight } from './shapes/time';
import { tripIcons } from './tripIcons';
import { whenAsked } from './whenAsked';

const NAVY = '#1F1F68';
const PINK = '#FF2A7F';

const paleTriangle = (turn: number) => mark('10 6', put(triangleDown, NAVY, { turn, opacity: 0.502 }));

export const tripSearchIcons = whenAsked(() => ({
  startTime_sml: mark('20 20 0 0 17 16', pair(clockOpenRight, '{1}', arrowIntoClock, '{1}')),
  endTime_sml: mark('20 20 0 0 17 16', pair(clockOpenRight, '{1}', arrowOutOfClock, '{1}')),
  price_xml: mark('20 20 0 0 16 12', pair(things.wallet, '{1}', things.clasp, '{2}')),
  infinityIcon: mark('44 22', put(infinity, PINK, { box: '0 0 44 22' })),
  location: mark('11 14', put(pin, PINK)),
  calendarIcon: mark('16 16', pair(calendarPage, NAVY, calendarTabs, PINK, { box: '0 0 15.25 15.25' })),
  downArrow: paleTriangle(0),
  upArrow: paleTriangle(180),
  lockedIcon: mark(
    '18 20',
    pair(things.lockBody, NAVY, things.shackle, NAVY) + put(things.keyhole, NAVY, { opacity: 0.5 }),
  ),
  back: mark('16 12', put(arrowLeft, '#FFF')),
  logoGrey: mark('8 8', `<g opacity=".3">${put(chevronBold, '#FFF')}</g>`),
  parkingPin: tree(
    '0 0 36.5 43.7',
    put(hollowPin, '{fill}', { box: '0 0 36.5 43.7' }) + put(letterP, '{fill}', { box: '12 9 14 18', weight: 2 }),
    { fill: '#9B9B9B' },
  ),
  ...pick(
    tripIcons,
    'moped_xml',
    'markerCar',
    'moped',
    'smallRightArrow',
    'calendar',
    'camera',
    'setLocation',
    'search',
    'arrow',
    'marker',
    'smallLineGps',
    '_smallLineGps',
    'setMyLocation',
    'clock',
    'setNewLocationOnMap',
    'departureClock',
    'returnClock',
    'gas',
    'time',
    'familyCar',
    'target',
    'filter',
    'remoteSvg',
    'list',
    'filterIcon',
    'emptyPin',
    'locationPin',
    'wheel',
    'car_sml',
    'gpsLocation_sml',
    'info_sml',
    'dolar',
    'coupon',
    'info',
    'infoBig',
    'returnLarge',
    'departureLarge',
    'creditCard',
    'path',
    'vi',
    'plus',
    'close',
    'popUpX',
    'fuel',
    'snoozeIcon',
    'remainder',
    'infoIcon',
    'electric',
    'bigSearch',
    'a2a',
    'a2b',
    'a2bCaeIcon',
    'a2aCaeIcon',
    'myTripsA2A_vantik.Tavro',
    'myTripsA2A_vantik.Tavro.ostrel',
    'myTripsA2B_vantik.Tavro',
    'myTripsA2B_vantik.Tavro.ostrel',
    'whereAmIlocationPin',
    'blackWhereAmIlocationPin',
    'infinity',
    'walkingMan',
    'battery',
    'pricing',
    'addressPin',
    'endClock',
    'startClock',
    'newRecentClock',
    'parkingIcon',
  ),
}) satisfies IconTable);
