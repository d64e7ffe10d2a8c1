/*
 * Builds pictures as markup templates whose numbered placeholders are filled from the arguments of
 * the call. The canvas string gives width and height, followed by a viewBox where the drawing uses
 * other units. Helpers fix a recurring layout, such as main shape and accent, a sign in a ring or
 * a round button, and the table supplies shapes and sizes. Pictures with fixed colours use the
 * constants or written values instead, so arguments do not repaint them.
 */
import { type Shape, disc, line, put, solid } from '../draw';
import { type IconTable, mark } from '../format';
import { chevron, gradient, pair, rimmedDiamondP } from '../frames';
import { arrowLeft, chevronBold, longArrowLeft } from '../shapes/arrows';
import { lettering } from '../shapes/letters';
import { person, cuff, thumb } from '../shapes/people';
import { navigationArrow } from '../shapes/places';
import * as signs from '../shapes/signs';
import * as things from '../shapes/things';
import { bell, bellSound, calendarPage, calendarTabs, stopwatch } from '../shapes/time';
import { bicycle, moped } from '../shapes/vehicles';
import { whenAsked } from '../whenAsked';

/**
 * The arrows and tavroLogoPale repeat this value inside their placeholders, so a change here
 * leaves their defaults as they were.
 */
const NAVY = '#1F1F68';
/**
 * Halfway from NAVY to white: (31 + 255) / 2 = 143, which is 8F, and (104 + 255) / 2 rounds to
 * 180, B4. It is written out and does not follow NAVY.
 */
const GREY_NAVY = '#8F8FB4';

/** Most pictures take the colour of their main shape, then that of the accent. */
const duo = (canvas: string, main: Shape, accent: Shape, box?: string) =>
  mark(canvas, pair(main, '{1}', accent, '{2}', { box: box ?? `0 0 ${canvas}` }));
/**
 * Passes no box, unlike duo, whose default puts '0 0' before the canvas. That works for '16 16'
 * but not for a canvas with a viewBox or placeholders, as info and favorite have.
 */
const inRing = (canvas: string, accent: Shape) => mark(canvas, pair(signs.openRing, '{1}', accent, '{2}'));

/**
 * The rear card is an open line that stops where the front card begins, at 13.5 beside the front
 * edge at 13.25. Nothing is filled, so a full outline would show through the front card.
 */
const paymentCard =
  line(
    'M3.5 2.5V2.2C3.5 1.4 4.2.75 5 .75H13.7C14.6.75 15.25 1.4 15.25 2.3V7.5C15.25 8.3 14.6 8.9 13.8 8.9H13.5',
    '{2}',
  ) +
  line(
    'M2.2 2.9H11.8C12.6 2.9 13.25 3.5 13.25 4.3V9.9C13.25 10.7 12.6 11.3 11.8 11.3H2.2C1.4 11.3.75 10.7.75 9.9V4.3C.75 3.5 1.4 2.9 2.2 2.9zM.9 5.6H13.1',
    '{1}',
  ) +
  line('M3.2 8.8H4.7M7 8.8H8.5', '{2}');

/**
 * Takes only width and height. The viewBox is 14 high and the envelope 12, which leaves 1 free
 * above and below.
 */
const envelope = (canvas: string) =>
  mark(`${canvas} 0 0 16 14`, pair(things.envelope, '{1}', things.envelopeFlap, '{2}', { box: '0 1 16 12' }));

/**
 * The radius of 17.5 and half of the stroke's default width of 1 make 18, so the ring just touches
 * the edge of the canvas.
 */
const roundButton = (glyph: string) =>
  mark('36 36', `<circle cx="18" cy="18" r="17.5" fill="#FFFFFF" stroke="#363636" stroke-opacity=".2"/>${glyph}`);
/**
 * Centred in the button: 10 + 16 / 2 = 18.
 */
const IN_BUTTON = '10 10 16 16';

/** The share of the minimum price that a stopwatch's face shows, in quarters. */
const SECTORS = [
  '',
  'M10 14V7.5A6.5 6.5 0 0 1 16.5 14z',
  'M10 14V7.5A6.5 6.5 0 0 1 10 20.5z',
  'M10 14V7.5A6.5 6.5 0 1 1 3.5 14z',
  'M10 7.5a6.5 6.5 0 1 1 0 13a6.5 6.5 0 0 1 0-13z',
];
/**
 * Takes whole quarters from 0 to 4, the indexes of SECTORS. At 0 no sector is drawn at all. The
 * sector goes first so that the watch stays visible over it. Four quarters need a circle of two
 * half arcs, because an arc that ends where it starts draws nothing.
 */
const timer = (quarters: number) =>
  mark('20 24', (quarters ? solid(SECTORS[quarters], GREY_NAVY) : '') + put(stopwatch, NAVY));

/**
 * The font is raw attribute text set directly after font-size="12", so it must bring its own
 * leading space, as insCircle does.
 */
const coin = (sign: string, font = '') =>
  mark(
    '20 20',
    put(signs.openRing, NAVY, { box: '0 0 20 20', weight: 1.5 }) +
      `<text x="5" y="14" font-size="12"${font} fill="${GREY_NAVY}">${sign}</text>`,
  );

/**
 * A gradient comes in two parts: def, the definition, and url, the paint that refers to it. A
 * picture that uses url must also print def, or the reference finds nothing.
 */
const wordLine = gradient('1 0 0 1');
const chevronPaint = gradient('.9 .1 .1 .9', ['#338BF1', '#9100E9 .323', '#FF2A7F .656', '#FFF53F 1']);
/**
 * The tip is at 18.5, 44, the bottom of bikeMarker's canvas. The white disc and the bicycle share
 * the centre 18.5, 17.6, as 8.5 + 20 / 2 and 10.6 + 14 / 2 show.
 */
const BIKE_PIN =
  'M18.5 0A18.3 18.3 0 0 1 36.8 18.2C36.8 28 27.5 36 18.5 44C9.5 36 .2 28 .2 18.2A18.3 18.3 0 0 1 18.5 0z';

/**
 * Placeholder numbers are argument positions, so they differ by picture: info takes its size third
 * and fourth, after two colours, while favoriteLocation has fixed colours and takes its size
 * first. In credit, replace changes only the first '<path', which is enough because all the
 * strokes there share one path.
 */
export const generalMarkup = whenAsked(() => ({
  moped_xml: mark('21 19', put(moped, '{1}', { box: '0 1 21 17' })),
  settings: duo('15 16', things.gear, things.gearHub),
  contactUs: duo('16 16', things.headset, things.headsetArc),
  faq: inRing('16 16', signs.innerQuestion),
  legal: duo('14 16', things.sheet, things.sheetLines),
  info: inRing('{3|16} {4|16} 0 0 16 16', signs.innerI),
  discount: duo('16 16', things.giftBox, things.bow),
  myRides: duo('16 16', things.stack, things.stackBars),
  editPencil: mark('11 16', put(things.pencil, '{1}', { box: '0 2.5 11 11', weight: 1.3 })),
  reviewYourRequest: duo('20 24', things.sheet, things.sheetLines),
  registrationLike: duo('24 24', thumb, cuff),
  notifyYou: duo('24 25', bell, bellSound),
  addPayment: duo('16 16', signs.openSquare, signs.innerPlus),
  paymentSettings: mark('17 16 0 0 16 12', paymentCard),
  paymentSettingsMenu: mark('15 13 0 0 16 13', paymentCard),
  favoriteLocation: mark('{1=25} {2=25} 0 0 16 16', pair(signs.openRing, '#343434', signs.innerHeart, '#FF3535')),
  favorite: inRing('18 18 0 0 16 16', signs.innerHeart),
  maill: envelope('25 23'),
  maill_sml: envelope('23 18'),
  languegs: mark(
    '20 20 0 -3 19 19',
    line(
      'M12.2 3A5.8 5.8 0 1 0 5.8 9.77M18.2 10a5.5 5.5 0 1 1-11 0a5.5 5.5 0 1 1 11 0M10.5 12.6L12.7 7L14.9 12.6M11.3 10.9H14.1',
      '{1}',
      1.2,
    ) + line('M3.9 1.9H6.3L4 6.3M8.3.8V6.2M8.3 3.5H9.6', '{2}', 1.1),
  ),
  phone: mark(
    '25 25 0 0 16 16',
    put(things.handset, '{1}', { box: '.5 3.5 12 12', weight: 1.3 }) + put(things.signalArcs, '{2}', { weight: 1.3 }),
  ),
  _fullName_sml: mark('12 14', put(person, '{1}')),
  whatsapp: mark(
    '25 25 0 0 16 16',
    line('M8 .75A7.25 7.25 0 1 1 4.3 14.2L.9 15.2L1.9 11.9A7.25 7.25 0 0 1 8 .75z', '{1}', 1.3) +
      put(things.handset, '{2}', { box: '4.5 4.2 7.2 7.2', weight: 1.2 }),
  ),
  memberIcon: inRing('16 16', signs.innerPerson),
  listView: duo('19 19', things.listBars, things.listDots),
  magnifyingGlass: duo('19 19', things.magnifier, things.glint),
  filter: duo('19 19', things.funnel, things.funnelBar),
  calander: duo('19 19', calendarPage, calendarTabs),
  unloack_sml: mark(
    '30 32',
    `<g fill="#363636">${put(things.lockBody, '{1}', { box: '2 2 26 29' })}${put(things.openShackle, '{1}', { box: '2 2 26 29' })}${put(things.keyhole, '{2}', { box: '2 2 26 29' })}</g>`,
  ),
  generalSquareParkingMarker: mark('30 30', rimmedDiamondP('{1}')),
  p2pCar: duo('16 15', things.crown, things.crownBar),
  backIcon: mark('16 12', put(arrowLeft, '{1=#FFFFFF}')),
  greenVi: mark(
    '25 25 0 0 16 16',
    '<rect x="1" y="1" width="14" height="14" rx="4" fill="#56AF45" stroke="white" stroke-width=".8"/>' +
      put(signs.check, 'white', { box: '4 4.5 8 7', weight: 1.5 }),
  ),
  listViewTopAction: roundButton(pair(things.listBars, '{1}', things.listDots, '{2}', { box: IN_BUTTON })),
  magnifyingGlassTopAction: roundButton(put(things.magnifier, '{1}', { box: IN_BUTTON, weight: 2 })),
  filterTopAction: roundButton(pair(things.funnel, '{1}', things.funnelBar, '{2}', { box: IN_BUTTON })),
  qrCode: mark('25 25 0 0 16 16', put(things.qr, '#000')),
  bikeMarker: mark(
    '37 44',
    solid(BIKE_PIN, '#FF8223') + disc(18.5, 17.6, 13.6, 'white') + put(bicycle, '#FF8223', { box: '8.5 10.6 20 14' }),
  ),
  logo: mark(
    '83 17',
    put(lettering('TAVRO', 2.6, 5.6), '{1|#FFF}', { box: '0 0 83 12' }) +
      `${wordLine.def}<rect y="15.5" width="83" height="1.5" rx=".75" fill="${wordLine.url}"/>`,
  ),
  menuIcon: mark('17 14', put(things.menuBars, '{1|#fff}')),
  search: mark('18 18', put(things.magnifier, '#fff', { box: '0 0 18 18', weight: 2 })),
  filterIcon: mark('16 18', pair(things.funnel, '#fff', things.funnelBar, '#fff', { box: '0 0 16 18' })),
  back: mark('16 12', put(arrowLeft, '{1}')),
  euroCircle: coin('€'),
  insCircle: coin('₪', ' font-family="Heebo-Regular, Heebo"'),
  noTime: timer(0),
  quarterTime: timer(1),
  halfTime: timer(2),
  threeQuartersTime: timer(3),
  fullTime: timer(4),
  rightArrow: mark('10 18', chevron('10 18', '{1=#1F1F68}')),
  leftArrow: mark('10 18', chevron('10 18', '{1=#1F1F68}', 'left')),
  notificationDot: mark('25 25', disc(19.5, 9, 5.5, '#ff2a7f')),
  credit: mark(
    '25 25',
    put(things.moneyBag, '{1}') +
      line('M15.8 12.7A4.3 4.3 0 1 0 15.8 19.3M8 14.8H13.5M8 17.2H13', NAVY, 1.4).replace(
        '<path',
        '<path opacity=".504"',
      ),
  ),
  location: mark('14 14', put(navigationArrow, NAVY)),
  biggerBackIcon: mark('19 16', put(longArrowLeft, '{1=#1F1F68}')),
  chveron: mark('22 24', chevronPaint.def + put(chevronBold, chevronPaint.url, { box: '0 1 22 22' })),
  tavroLogoPale: mark('8 8', `<g opacity=".205">${put(chevronBold, '{1=#1F1F68}')}</g>`),
}) satisfies IconTable);
