import { conf } from '../../core/editions';
import { mark } from '../../icons';
import { disc, line, put, type Shape } from '../../icons/draw';
import { longArrowLeft } from '../../icons/shapes/arrows';
import { pinOnGround } from '../../icons/shapes/places';
import { keyhole, lockBody, openShackle, shackle } from '../../icons/shapes/things';
import { wallCalendar } from '../../icons/shapes/time';
import { carFront } from '../../icons/shapes/vehicles';

const { textColor: ink, primary } = conf.colors;
const RED = '#FF4B5A';

/** Radio waves that are crossed out. */
const silence =
  line('M33 55a17 17 0 0 1 24 0M25 46a28 28 0 0 1 40 0M17 37a40 40 0 0 1 56 0', ink, 4) + disc(45, 65, 4, ink);

const padlock = (bow: Shape) =>
  mark(
    '60 60',
    [lockBody, bow, keyhole].map((shape) => put(shape, ink, { box: '12 8 36 44', weight: 3.4 })).join(''),
  )();

export const pictures = {
  offline: mark('90 90', disc(45, 45, 45, '#FFFFFF') + silence + line('M24 70L66 24', RED, 5))(),
  car: mark('191 67', put(carFront, ink, { box: '45 3 101 62', weight: 3.2 }))(),
  delivery: mark('24 24', put(pinOnGround, primary, { box: '1 1 22 22' }))(),
  calendar: mark('24 24', put(wallCalendar, primary, { box: '2 2 20 20' }))(),
  arrow: mark('19 16', put(longArrowLeft, ink))(),
  lock: padlock(shackle),
  unlock: padlock(openShackle),
};
