import { conf, isCity } from '../../core/editions';
import { mark } from '../../icons';
import { disc, put, solid } from '../../icons/draw';
import { personLine } from '../../icons/shapes/people';
import { cross, innerQuestion, openRing, warning } from '../../icons/shapes/signs';
import { headset, headsetArc, keypad, keys } from '../../icons/shapes/things';
import { smilingCar } from '../../icons/shapes/vehicles';

const ink = conf.colors.textColor;
const [accent, pale] = isCity ? ['#8AC75A', '#E4F2D9'] : ['#02CDF5', '#E3F0FF'];
const RED = '#F05C5C';

const bubble = solid('M6 4H26a4 4 0 0 1 4 4V20a4 4 0 0 1 -4 4H14L7 30V24H6a4 4 0 0 1 -4 -4V8a4 4 0 0 1 4 -4z', accent);

export const helpPictures = {
  /** A person from the call centre. */
  avatar: mark(
    '120 110',
    disc(60, 55, 52, pale) +
      put(personLine, ink, { box: '38 28 44 54', weight: 3 }) +
      put(headset, accent, { box: '26 14 68 56', weight: 3 }) +
      put(headsetArc, accent, { box: '26 14 68 56', weight: 3 }),
  )(),
  carDoesntStart: mark(
    '90 70',
    disc(45, 38, 30, pale) +
      put(smilingCar, ink, { box: '17 24 56 38', weight: 3 }) +
      disc(72, 16, 12, RED) +
      put(cross, '#FFFFFF', { box: '67 11 10 10', weight: 2.4 }),
  )(),
  unlockIssue: mark(
    '90 70',
    disc(45, 38, 30, pale) + put(keypad, ink, { box: '29 20 32 36' }) + put(keys, ink, { box: '29 20 32 36' }),
  )(),
  chat: mark('32 32', bubble + [10, 16, 22].map((x) => disc(x, 14, 1.8, '#FFFFFF')).join(''))(),
  accident: mark('32 32', put(warning, RED, { box: '3 4 26 24' }))(),
  faq: mark('32 32', put(openRing, ink, { box: '3 3 26 26' }) + put(innerQuestion, accent, { box: '3 3 26 26' }))(),
};
