import { onPrimary } from '../../core/ink';
import { type Shape, line, put } from '../draw';
import { type IconTable, mark } from '../format';
import { pair } from '../frames';
import { generalIcons } from '../generalIcons';
import { pin } from '../shapes/places';
import * as signs from '../shapes/signs';
import * as things from '../shapes/things';
import { wheelHub, wheelSpokes } from '../shapes/vehicles';
import { whenAsked } from '../whenAsked';
import { invitations } from './invitations';

const NAVY = '#1F1F68';
const GREEN = '#8AC759';

/**
 * An icon of the menu, on the edition's first colour: a main shape, and an accent in the same colour at half strength.
 */
const accented = (canvas: string, main: Shape, accent: Shape, color = onPrimary, accentColor = color) =>
  mark(
    canvas,
    put(main, color, { box: `0 0 ${canvas}` }) + put(accent, accentColor, { box: `0 0 ${canvas}`, opacity: 0.5 }),
  );

const favorite = mark('{1=25} {2=25} 0 0 16 16', pair(signs.openRing, '{@text}', signs.innerHeart, '{@subtitle}'), [
  'width',
  'height',
]);

const crossMark = (color: string, weight: number) => mark('25 25', line('M7 7L19 19M19 7L7 19', color, weight));

export const appMarkup = whenAsked(() => ({
  driverSignUp: mark(
    '16 16',
    put(signs.openRing, onPrimary) + put(wheelHub, onPrimary) + put(wheelSpokes, onPrimary, { opacity: 0.5 }),
  ),
  settingsEurope: accented('15 16', things.gear, things.gearHub),
  contactUsEurope: accented('16 16', things.headset, things.headsetArc),
  packages: mark(
    '16 17',
    put(things.card, onPrimary, { box: '0 5 16 12' }) +
      put(things.cardStripe, onPrimary, { box: '0 5 16 12' }) +
      put(things.cardDigits, onPrimary, { box: '0 5 16 12', opacity: 0.5 }) +
      `<g opacity=".501">${line('M8 5.4C7.8 2.9 6.7.75 5 .75C3.5.75 3 2.2 3.7 3.4C4.5 4.8 6.3 5.4 8 5.4C9.7 5.4 11.5 4.8 12.3 3.4C13 2.2 12.5.75 11 .75C9.3.75 8.2 2.9 8 5.4z', onPrimary, 1.3)}</g>`,
  ),
  midTermSvg: mark(
    '17 17',
    line(
      'M3.5 2.75H13C14.7 2.75 15.5 3.6 15.5 5.25V13C15.5 14.6 14.7 15.5 13 15.5H3.5C1.9 15.5 1 14.6 1 13V5.25C1 3.6 1.9 2.75 3.5 2.75zM1.2 6.8H15.3M4.95.8V4M11.5.8V4',
      onPrimary,
    ) + `<rect x="8.8" y="9.3" width="4.1" height="3.6" rx="1.8" fill="${onPrimary}" opacity=".5"/>`,
  ),
  faqEurope: accented('16 16', signs.openRing, signs.innerQuestion),
  legal: generalIcons.legal,
  legalEurope: accented('14 17', things.sheet, things.sheetLines),
  register: accented('16 17', signs.openSquare, signs.innerPlus),
  loginEurope: accented('16 17', signs.openRing, signs.innerPerson),
  infoEurope: accented('16 16', signs.openRing, signs.innerI),
  discountEurope: accented('16 16', things.giftBox, things.bow),
  myRidesEurope: accented('16 16', things.stack, things.stackBars),
  editPencil: accented('16 16', things.pencil, things.pencilLine, '{1}'),
  editInfoXml: accented('17 17', signs.openRing, signs.innerPerson),
  paymentSettingsEurope: mark(
    '17 16 0 0 16 12',
    line(
      'M2.2.75H11.8C12.6.75 13.25 1.4 13.25 2.2V7.5C13.25 8.3 12.6 8.9 11.8 8.9H2.2C1.4 8.9.75 8.3.75 7.5V2.2C.75 1.4 1.4.75 2.2.75zM.9 3.3H13.1',
      '{1}',
      1.2,
    ) +
      `<g opacity=".5">${line('M3.2 6.3H4.7M7 6.3H8.5M15.25 3V9.7C15.25 10.6 14.6 11.25 13.7 11.25H4', '{2}', 1.2)}</g>`,
  ),
  favoriteLocation: favorite,
  favoriteLocationEurope: favorite,
  favoriteEurope: accented('16 16', signs.openRing, signs.innerHeart, NAVY),
  favoriteQrl: accented('16 16', signs.openRing, signs.innerHeart, GREEN),
  languegsEurope: accented('17 17', things.latinA, things.ideograph, NAVY),
  languegsQrl: accented('17 17', things.latinA, things.ideograph, GREEN),
  tavroLogo_new: generalIcons.logo,
  locationPin: mark('15 17', put(pin, '{1}', { box: '0 0 12 14.4', opacity: 0.5 })),
  scan: mark(
    '24 18',
    line(
      'M4 16.5H20.5C21.9 16.5 23 15.4 23 14V6C23 4.6 21.9 3.5 20.5 3.5H17.5L16 1H8L6.5 3.5H3.5C2.1 3.5 1 4.6 1 6V13M9.5 6.6A4 4 0 1 1 8.2 11',
      '{1}',
    ),
  ),
  upgradePlanMenuIcon: accented('17 15', things.crown, things.crownBar),
  successVi: mark('25 25', put(signs.check, '#8AC75A', { box: '6 6 16 12', weight: 2.2 })),
  errorX: crossMark('#F05454', 2),
  clearX: crossMark('#1f1f68', 2.5),
  ...invitations,
}) satisfies IconTable);
