import { conf } from '../../core/editions';
import { mark, tree, type IconTable } from '../../icons';
import { line, put, solid, type Shape } from '../../icons/draw';
import { circle, element, pair, place } from '../../icons/frames';
import { personLine } from '../../icons/shapes/people';
import { envelope, envelopeFlap, keyhole, lockBody, shackle } from '../../icons/shapes/things';

const GRAY = '#9B9B9B';
const { textColor } = conf.colors;

const doorWithArrow: Shape = {
  size: [46, 52],
  weight: 3.2,
  lines:
    'M16 12V6.6A5 5 0 0 1 21 1.6H39.4A5 5 0 0 1 44.4 6.6V45.4A5 5 0 0 1 39.4 50.4H21A5 5 0 0 1 16 45.4V40' +
    'M1.6 26H30M21 17L30 26L21 35',
};

/** A closed padlock, 11 by 16, with the keyhole in a colour of its own. */
const padlock =
  line('M2.7 6.6V3.9a2.8 2.8 0 0 1 5.6 0V6.6', '{1}', 1.5) +
  solid(
    'M1.6 6.2H9.4A1.6 1.6 0 0 1 11 7.8V14.4A1.6 1.6 0 0 1 9.4 16H1.6A1.6 1.6 0 0 1 0 14.4V7.8A1.6 1.6 0 0 1 1.6 6.2z',
    '{1}',
  ) +
  solid('M5.5 9a1.3 1.3 0 0 1 .7 2.4V13.2H4.8V11.4A1.3 1.3 0 0 1 5.5 9z', '{2}');

const inRing = (shape: string) =>
  tree('0 0 104 104', line(circle(52, 52, 50.5), '{fill}', 3) + shape, { fill: textColor });

/** The pictures of the login pages, by name. */
export const loginIcons = {
  loginPopup: element('0 0 46 52', doorWithArrow, textColor),
  loginWithCircle: inRing(put(doorWithArrow, '{fill}', { box: '27 26 46 52' })),
  lockWithCircle: inRing(
    put(lockBody, '{fill}', { box: '29 24 46 52', weight: 3.2 }) +
      put(shackle, '{fill}', { box: '29 24 46 52', weight: 3.2 }) +
      put(keyhole, '{fill}', { box: '29 24 46 52' }),
  ),
  mail: tree('0 0 18 13', pair(envelope, '{fill}', envelopeFlap, '{fill}'), { fill: GRAY }),
  password: tree('0 0 17 20', pair(lockBody, '{fill}', shackle, '{fill}', { box: '0 0 17 20' }), { fill: GRAY }),
  username: element('0 0 20 22', personLine, GRAY),
  password_sml: mark('18 23 0 0 11 16', padlock),
  new_login_password: mark('17 19', pair(lockBody, '{1}', shackle, '{1}', { box: '0 0 17 19' })),
  lock_lrg: mark('70 70 0 0 12 16', place(0.5, 0, padlock)),
} satisfies IconTable;
