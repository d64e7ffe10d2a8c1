/*
 * Holds the older pictures, in every form that the tables allow: elements and trees painted
 * through the root, mark pictures called with arguments, and one that is finished markup. Helpers
 * cover the families that differ only in colour, sign or lettering, such as ringed signs, vehicles
 * beside a parking post, edition icons, funnels and word marks. Most of them use one box for
 * several shapes, which keeps the parts aligned. Parts are painted in the order they are joined,
 * so badges, ticks and labels come last.
 */
import { onPrimary } from '../core/ink';
import { type Shape, disc, line, put, solid } from './draw';
import { type IconTable, mark, tree } from './format';
import { chevron, circle, element, gradient, pair, place, shadow } from './frames';
import * as arrows from './shapes/arrows';
import { lettering } from './shapes/letters';
import { cuff, openHand, thumb } from './shapes/people';
import { navigationArrow, parkingSign, pinOnLine, twoPins } from './shapes/places';
import * as signs from './shapes/signs';
import * as things from './shapes/things';
import { clock, clockOpenCorner, cornerPlus, serviceBell, wallCalendar } from './shapes/time';
import { bicycle, car, carFront, moped, smilingCar } from './shapes/vehicles';
import { whenAsked } from './whenAsked';

const NAVY = '#1F1F68';
const DARK = '#363636';
/**
 * Separate from the '#02CCF4' written out for calendar, which does not follow a change here.
 */
const CYAN = '#02CDF5';

/** Shapes in the root's paint, all in one box. */
const inBox = (box: string, ...shapes: Shape[]) => shapes.map((shape) => put(shape, '{fill}', { box })).join('');
/**
 * Ring and inner shape get the same box, so the inner shape must be drawn with its margins already
 * in it. Without a fill the root has no paint of its own, as for infoPopup; successV passes its
 * green.
 */
const sign = (inner: Shape, extent = '0 0 52 52', fill?: string) =>
  tree(extent, inBox(extent, signs.ring, inner), { fill });

/**
 * Post and vehicle both end at 59, since 26 + 33 = 59, so they stand on the same ground. The
 * vehicle's right edge, 34 + 65 = 99, sets the width that both canvases need.
 */
const onPost = (vehicle: Shape) =>
  put(parkingSign, '{fill}', { box: '.5 0 30 59' }) + put(vehicle, '{fill}', { box: '34 26 65 33' });
/**
 * A tick with the ring's margins built in: it runs from 4.5 to 11.5 in a square of 16, leaving 4.5
 * on either side. A tick that fills its own box, such as signs.check in checkbox, would reach the
 * ring.
 */
const CHECK_IN_RING: Shape = { size: [16, 16], lines: 'M4.5 8.2L7 10.7L11.5 5.8' };

/** Pictures that the main and the island edition have in their own colours. */
const MAIN = ['#343434', '#FF3535'] as const;
/**
 * The const assertion makes it a tuple of two, which the spread into walletIn's two parameters
 * relies on.
 */
const ISLAND = ['#382890', '#EE2664'] as const;
/**
 * Takes two colours rather than a pair, because the main edition's wallet uses DARK and '#FF4B4B',
 * not MAIN.
 */
const walletIn = (body: string, clasp: string) =>
  tree('0 0 16 12', pair(things.wallet, body, things.clasp, clasp), { fill: 'none' });
/**
 * Takes an edition's pair in order, road first and ends second. The colours are written into the
 * shapes, so the root's fill of 'none' does not show in them.
 */
const roadIn = ([road, ends]: readonly [string, string]) =>
  tree('0 0 16 16', pair(arrows.road, road, arrows.roadEnds, ends), { fill: 'none' });
const thereAndBackIn = ([out, back]: readonly [string, string]) =>
  tree('0 0 16 16', pair(arrows.arrowOut, out, arrows.arrowBack, back), { fill: 'none' });

/**
 * Without a dot colour only the funnel is drawn. The dot is painted over it, with a white stroke
 * to part the two, and reaches the canvas edge exactly: 19.5 + 4.5 + 1 = 25.
 */
const funnelIn = (color: string, dot?: string) =>
  mark(
    '25 26',
    put(things.funnel, color, { box: '2 4 19 20', weight: 1.8 }) +
      (dot ? `<circle cx="19.5" cy="6" r="4.5" fill="${dot}" stroke="#fff" stroke-width="2"/>` : ''),
  );

/**
 * The colour is fixed when the mark is made. Sized marks take width and height as their arguments
 * instead, and their canvas must then start with two placeholders, as in '{1|58} {2|12}'. An empty
 * value or 0 falls back to the number after the bar.
 */
const wordMark = (canvas: string, word: string, color: string, box: string, sized = false) =>
  mark(canvas, put(lettering(word), color, { box }), sized ? ['width', 'height'] : undefined);

/**
 * Only the right fist of broFist uses this paint, and broFist prints skin.def first so that the
 * reference can be resolved. The left fist has a plain grey.
 */
const skin = gradient('0 0 0 1', ['#FF9800', '#FF8223 1']);
/** A fist from the side, its arm coming from the left: the palm, four fingers and the thumb over them. */
const fist = (paint: string) =>
  solid('M0 15H16C21 7 28 3 38 3H60V53H36C27 53 20 49 16 41H0z', paint) +
  [33, 37, 36, 30]
    .map(
      (width, finger) =>
        `<rect x="48" y="${3 + finger * 12.5}" width="${width}" height="12.5" rx="6.2" fill="${paint}" stroke="#FFF" stroke-width="2"/>`,
    )
    .join('') +
  `<rect x="27" y="17" width="36" height="14" rx="7" transform="rotate(14 27 17)" fill="${paint}" stroke="#FFF" stroke-width="2"/>`;

/**
 * The tag is left open so that uncheckbox and checkbox can add their own fill and stroke and close
 * it. It spans 1 to 25 on a canvas of 26, which leaves room for the outline.
 */
const BOX = '<rect x="1" y="1" width="24" height="24" rx="8"';

/**
 * The parking entry calls its mark at once, so it is a string and not a function like its
 * neighbours. In broFist the right fist is the left one mirrored by x to 179 - x. The longest
 * finger ends at 48 + 37 = 85, which gives 9 + 85 = 94 on one side and 179 - 85 = 94 on the other,
 * so the fists meet in the middle of the 188 wide canvas. A change to the fingers' length must
 * move both. The flashLight is turned around 13.5, 13, the centre of its canvas.
 */
export const legacyIcons = whenAsked(() => ({
  test: element('1 1 22.7 17', carFront, '#000', { stroke: '#000', 'stroke-width': 0.1 }),
  clock: element('2 0 49 50', clock),
  extraTime: tree('2.3 .1 51.4 49.9', inBox('2.3 .1 51.4 49.9', clockOpenCorner, cornerPlus), { fill: CYAN }),
  stopOver: tree(
    '.5 .5 66 66',
    inBox('.5 .5 66 66', signs.ring) +
      put(openHand, '{fill}', { box: '18 15 31 37' }) +
      line('M12 12L55 55', '{fill}', 3),
  ),
  stopOverParkingMoped: tree('0 0 99 59', onPost(moped), { fill: '#EE2664' }),
  stopOverParking: tree('.5 .4 99 59.2', onPost(car), { fill: CYAN }),
  menu: element('1 1 18 13', things.evenBars, '#000', { stroke: '#000', 'stroke-width': 0.5 }),
  errorLocation: element('.5 .2 52.3 52.3', navigationArrow),
  popUpX: element('.1 .1 17.9 17.9', signs.thinCross, '#000'),
  lineInfo: sign(signs.innerI, '0 0 22 22'),
  // A point shorter than its extent, which ends below the header's canvas of 18.
  backHeaderArrow: element('.5 .4 11.1 18.1', arrows.chevronLeft, '#000', {}, { box: '.5 .4 11.1 17.2' }),
  infoPopup: sign(signs.innerExclamation),
  carLoader: element('0 .2 19 13.8', smilingCar, 'black'),
  car: element('2.5 0 50.6 27', car, undefined, {}, { flip: true }),
  success: element('16 18 24 17', signs.check, '#3CB878', {
    stroke: '#3CB878',
    'stroke-linecap': 'round',
    'stroke-linejoin': 'round',
  }),
  attention: sign(signs.innerExclamation),
  smallRightArrow: element('0 0 7 12', arrows.chevronThin, '#9B9B9B'),
  smallLeftArrow: element('0 0 7 12', arrows.chevronThin, '#9B9B9B', { opacity: 0.5 }),
  smallFilledArrow: mark('11 6', put(arrows.triangleDown, onPrimary, { box: '0 0 11 6' })),
  successV: sign(CHECK_IN_RING, '0 0 52 52', '#3CB878'),
  vi: element('0 0 20 14', signs.check),
  menu_non_user_profile: sign(signs.innerPerson, '0 0 77 77'),
  search: element('0 0 19 19', things.magnifier, '#9B9B9B'),
  calendar: element('0 0 21 18', wallCalendar, '#02CCF4'),
  tutorialIcon: tree('1 1 24 23', put(pinOnLine, CYAN, { box: '1 1 24 23' }), { stroke: CYAN }),
  A2bIcon: element('0 0 28 19', twoPins, '#382890'),
  A2aIcon: tree(
    '0 0 20 20',
    put(arrows.arrowOut, '{fill}', { box: '0 0 20 20', flip: true }) +
      put(arrows.arrowBack, '{fill}', { box: '0 0 20 20', flip: true }),
    { fill: '#EE2664' },
  ),
  bell: element('0 .9 20 14', serviceBell, CYAN),
  parking: mark(
    '50 50 0 0 200 200',
    line(
      'M50 12H150C171 12 188 29 188 50V150C188 171 171 188 150 188H50C29 188 12 171 12 150V50C12 29 29 12 50 12zM78 152V50H112a31 31 0 0 1 0 62H78',
      '#000',
      16,
    ),
  )(),
  threeDots: tree(
    '0 0 2.9 14.4',
    solid(
      'M1.45 0a1.45 1.45 0 1 1 0 2.9a1.45 1.45 0 0 1 0-2.9zM1.45 5.75a1.45 1.45 0 1 1 0 2.9a1.45 1.45 0 0 1 0-2.9zM1.45 11.5a1.45 1.45 0 1 1 0 2.9a1.45 1.45 0 0 1 0-2.9z',
      '#FFFFFF',
    ),
  ),
  closeMenuEurope: mark(
    '100 109',
    shadow(circle(50, 50, 23.5), '#1F1F68', 0.16, 4, 6) +
      disc(50, 50, 24, '#fff') +
      put(signs.cross, NAVY, { box: '44 44 12 12', weight: 2 }),
  ),
  broFist: mark(
    '188 100',
    skin.def +
      place(9, 22, fist('#D6D6DE')) +
      `<g transform="matrix(-1 0 0 1 179 22)">${fist(skin.url)}</g>` +
      line('M94 16V4M82 17L76 7M106 17L112 7M94 84V96M82 83L76 93M106 83L112 93', '#FF9800', 3),
  ),
  bicycleNumber: mark(
    '299 234',
    put(bicycle, '#E4E9F2', { box: '10 90 190 136', weight: 9 }) +
      line('M118 120C140 100 150 80 172 62', '#FF9800', 4) +
      `<rect x="166" y="8" width="126" height="72" rx="10" fill="#FFFFFF" stroke="#FF9800" stroke-width="3"/>` +
      line(
        'M184 22V48M191 22V48M202 22V48M208 22V48M219 22V48M230 22V48M236 22V48M247 22V48M258 22V48M265 22V48M274 22V48',
        DARK,
        3,
      ) +
      `<text x="229" y="69" text-anchor="middle" font-size="15" fill="${DARK}">000 000 0000</text>`,
  ),
  flashLight: mark(
    '27 26',
    `<g transform="rotate(45 13.5 13)">${put(things.torch, '#171717', { box: '8.5 6 10 20', weight: 1.5 })}${line('M13.5 3V.5M8.5 3.5L7 1.5M18.5 3.5L20 1.5', '#FF9800')}</g>`,
  ),
  arrowLeft: mark('16 12', put(arrows.arrowLeft, '{1=#171717}')),
  uncheckbox: mark('26 26', `${BOX} fill="#FFFFFF" stroke="${DARK}" stroke-opacity=".504"/>`),
  checkbox: mark('26 26', `${BOX} fill="${DARK}"/>${put(signs.check, '#FFFFFF', { box: '6.5 8.5 13 9', weight: 2 })}`),
  logo: wordMark('75 19', 'TAVRO', '#FFFFFF', '2 3 71 13'),
  tavroLogo: wordMark('{1|58} {2|12} 0 0 1325 604', 'TAVRO', '#39308E', '20 60 1285 484', true),
  mirvoLogo: wordMark('76 16', 'MIRVO', '#FFFFFF', '2 1 72 14'),
  like: mark('34 34', pair(thumb, DARK, cuff, '#E82438', { box: '0 0 34 34' })),
  mirvoLogoSamll: wordMark('{1|58} {2|12} 0 0 58 12', 'MIRVO', '#231F20', '0 0 58 12', true),
  loginLogoPrn: wordMark('{1|58} {2|12} 0 0 2314 523', 'MIRVO', '#000000', '0 20 2314 483', true),
  'hourDayPricingA2AIcon_vantik.Tavro': walletIn(DARK, '#FF4B4B'),
  'hourDayPricingA2AIcon_vantik.Tavro.ostrel': walletIn(...ISLAND),
  'oneAwayIcon_vantik.Tavro': roadIn(MAIN),
  'oneAwayIcon_vantik.Tavro.ostrel': roadIn(ISLAND),
  'roundtripIcon_vantik.Tavro': thereAndBackIn(MAIN),
  'roundtripIcon_vantik.Tavro.ostrel': thereAndBackIn(ISLAND),
  categoryCarIcon: element('0 .2 19 13.8', smilingCar, 'none'),
  closeX: mark('14 13', put(signs.cross, NAVY, { box: '0 0 14 13' })),
  rightArrow: mark('10 18', chevron('10 18', NAVY)),
  leftArrow: mark('10 18', chevron('10 18', NAVY, 'left')),
  filterQrl: funnelIn('#214082'),
  filterQrlDoted: funnelIn('#214082', '#8AC759'),
  filter: funnelIn(NAVY),
  filterDoted: funnelIn(NAVY, '#FF2A7F'),
  threeDotsVertical: mark('{2|4} {3|13} 0 0 4 13', put(signs.dots, '{1|#fff}')),
  pinkLine: mark('41 7', line('M3.5 3.5H37.5', '#F53689', 6)),
  close: mark('17 17', put(signs.cross, '{1}', { box: '0 0 17 17', weight: 2.2 })),
}) satisfies IconTable);
