/*
 * Builds a table of finished SVG marks: map pins, ride controls, parking signs, guides and arrows.
 * Small helpers wrap a shape in a fixed pin, button or frame, and the table at the end combines
 * them by name. Markup is joined as text, and SVG paints in that order, so backgrounds come first
 * and glyphs last. Colours are either fixed or markers such as {1} and {2}, some with a value
 * after a bar or equals sign. The table is handed to whenAsked as a function, while a few shared
 * pieces are built as the module loads.
 */
import { type Shape, disc, line, put, solid } from './draw';
import { type IconTable, mark } from './format';
import { chevron, circle, diamondP, place, rainbow, shadow, tile } from './frames';
import * as arrows from './shapes/arrows';
import { lettering } from './shapes/letters';
import { walker } from './shapes/people';
import { pentagon, pin, target } from './shapes/places';
import * as signs from './shapes/signs';
import * as things from './shapes/things';
import { calendarPage, calendarTabs } from './shapes/time';
import * as vehicles from './shapes/vehicles';
import { whenAsked } from './whenAsked';

/**
 * Covers the slider handle, newParkIcon and simanKria. Other icons write the same navy out
 * themselves, so a change here does not reach them.
 */
const NAVY = '#1F1F68';
const DARK = '#363636';

/** A map pin with a white disc that holds a vehicle in the pin's colour. */
const MARKER = 'M18.5 0A18.3 18.3 0 0 1 36.8 18.2C36.8 28 27.5 36 18.5 44C9.5 36 .2 28 .2 18.2A18.3 18.3 0 0 1 18.5 0z';
/**
 * The colour goes in twice, here for the pin and again in the glyph, and the two must match for
 * the vehicle to look cut from the pin. The white disc has to come between them.
 */
const marker = (color: string, glyph: string) =>
  mark('37 44', solid(MARKER, color) + disc(18.5, 17.6, 13.6, '#FFF') + glyph);
/**
 * The box is centred on the marker's disc: 8.5 + 20 / 2 = 18.5 and 10.6 + 14 / 2 = 17.6. Keep that
 * sum if the size changes.
 */
const inMarker = (vehicle: Shape, color: string) => put(vehicle, color, { box: '8.5 10.6 20 14' });
/**
 * The car is smaller and lower than in inMarker, starting at y 13, because the bolt above it takes
 * y 5.5 to 12.5. Both are centred on x 18.5.
 */
const electricCar = (color: string) =>
  put(vehicles.smilingCar, color, { box: '10 13 17 13' }) + put(signs.bolt, color, { box: '16 5.5 5 7' });

const VEHICLE_PIN = 'M18 0A18 18 0 0 1 36 18C36 27 27 35.5 18 43C9 35.5 0 27 0 18A18 18 0 0 1 18 0z';
/**
 * Unlike marker(), the vehicle usually has its own dark colour, so the one given here reaches just
 * the pin. The argument is finished markup, which lets callers append a bolt to it.
 */
const vehiclePin = (color: string, vehicle: string) =>
  mark('36 43', solid(VEHICLE_PIN, color) + disc(18, 18, 14, '#FFFFFF') + vehicle);
/**
 * Centred on the disc at 18, 18, since 8 + 20 / 2 and 11 + 14 / 2 both give 18.
 */
const inPin = (vehicle: Shape, color = DARK) => put(vehicle, color, { box: '8 11 20 14', weight: 1.3 });
/**
 * Sits at the upper left of the disc. The box corner 9.5, 7.5 is about 13.5 from the centre, just
 * within the radius of 14, so a larger bolt could run onto the coloured pin.
 */
const smallBolt = (color: string) => put(signs.bolt, color, { box: '9.5 7.5 4.5 6.5' });

/** A white control of the ride screen, with its soft shadow. */
const control = (color: string, x: number, y: number, radius: number, width: number, glyph: string) =>
  shadow(circle(x, y, radius), '#9E9E9E', 0.12, 6, 8) +
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="#FFF" stroke="${color}" stroke-width="${width}"/>` +
  glyph;

/**
 * The drawing is symmetrical about x 11, and the offset of 36 brings that to 47, the centre of the
 * control it is used with.
 */
const lamp = (color: string) =>
  place(
    36,
    25,
    line(
      'M7 17.5C4.5 16 3.3 13.6 3.3 11A7.7 7.7 0 0 1 18.7 11C18.7 13.6 17.5 16 15 17.5V20H7zM8 23.3H14M11 .8V-1.5M1 4L-.8 2.8M21 4L22.8 2.8',
      color,
    ),
  );
/**
 * The offset suits a control centred on 47, 37. hornEu centres its control on 45, 35 and therefore
 * shifts this result by another -2, -2.
 */
const horn = (color: string) =>
  place(
    34,
    25,
    line(
      'M1 8.5H6L15 3V19L6 13.5H1zM4.5 13.7L6.5 20M18.5 7.5C20 9.5 20 12.5 18.5 14.5M21.8 5C24.5 8.5 24.5 13.5 21.8 17',
      color,
    ),
  );

/**
 * Drawn on an 80 by 80 view and shown at 75 by 75. The shadow's circle is half a unit smaller than
 * the disc painted over it, so what shows is its soft edge. The three dots are 5.5 apart around x
 * 40.5, the middle of the speech bubble.
 */
const chatButton = (color: string) =>
  mark(
    '75 75 0 0 80 80',
    shadow(circle(40, 36, 29.5), color, 0.22, 3, 4) +
      disc(40, 36, 30, color) +
      line(
        'M33 25H47C50.3 25 53 27.7 53 31V38C53 41.3 50.3 44 47 44H37.5L30.5 49.5C29.5 50.3 28 49.6 28 48.3V31C28 27.7 30 25 33 25z',
        'white',
        2,
      ) +
      disc(35, 34.5, 1.7, 'white') +
      disc(40.5, 34.5, 1.7, 'white') +
      disc(46, 34.5, 1.7, 'white'),
  );

/** Greys out a parking where the operator marks its own by a picture. */
const GREY_PIN = 'M20.5 2.5A17.5 17.5 0 0 1 38 20C38 29.5 29 39 20.5 47.5C12 39 3 29.5 3 20A17.5 17.5 0 0 1 20.5 2.5z';
/**
 * The same outline serves for the shadow and for the pin, so the two cannot drift apart. The grey
 * is fixed; no colour marker is offered.
 */
const greyParkingPin =
  shadow(GREY_PIN, '#000', 0.3, 1, 1) +
  `<path d="${GREY_PIN}" fill="#C3C3C3" stroke="#fff" stroke-width="2"/>` +
  put(signs.letterP, '#fff', { box: '13.7 12 14.5 18' });

/**
 * Shared by parkingIcons and parkingIcon, which differ in their frames: one shows it at 25 by 25
 * with no margin, the other adds a border around the same 22 units.
 */
const diamond = diamondP('{1|#FF2A7F}');
/**
 * The canvas text goes to both the frame and the chevron, so the arrow is made for the size it is
 * shown at. A caller that wants another size passes it once.
 */
const chevronRight = (color: string, canvas = '10 17') => mark(canvas, chevron(canvas, color));

/**
 * The two strings differ in kind: the first is finished markup, the second a box of x, y, width
 * and height for the white chevrons. They are added last so that they lie over the vehicle.
 */
const photoGuide = (vehicle: string, chevrons: string) =>
  vehicle + put(arrows.doubleChevron, '#FFF', { box: chevrons });

/**
 * The keys are the names callers use, so keep their spelling as it is. An icon that paints with
 * rainbow.url also includes rainbow.def in the same mark, because the url needs that definition to
 * point to. A glyph's box is given in the units of its own view, so changing a frame's last four
 * numbers means checking the boxes inside it. satisfies checks the table against IconTable yet
 * keeps the exact keys in its type.
 */
export const svgIcons = whenAsked(() => ({
  infoIcon: mark(
    '24 24',
    put(signs.openRing, '#FFF', { box: '0 0 24 24' }) + put(signs.innerI, '#FFF', { box: '0 0 24 24', opacity: 0.501 }),
  ),
  // With room around it for a thumb.
  parkingIcons: mark('42 42 -2.2 -4.4 26.4 26.4', diamond),
  parkingNotAloowedPolygon: mark(
    '31 29',
    `<path d="${pentagon.lines}" fill="#ffffff" fill-opacity=".304"/>` + put(pentagon, '{1}', { weight: 1 }),
  ),
  polygon: mark(
    '31 29',
    `<path d="${pentagon.lines}" fill="{1}" fill-opacity=".15"/>` + put(pentagon, '{1}', { weight: 2.243 }),
  ),
  backIcon: mark('19 16', put(arrows.longArrowLeft, '{1|#ffffff}')),
  backIconWithColor: mark('16 12', put(arrows.arrowLeft, '{1|white}')),
  phone: mark(
    '25 25 0 0 16 16',
    put(things.handset, '{1}', { box: '.5 3.5 12 12', weight: 1.3 }) + put(things.signalArcs, '{2}', { weight: 1.3 }),
  ),
  a2aMarkerPrn: marker('#E62334', inMarker(vehicles.carFront, '#E62334')),
  a2aMarkerEuro: marker('#EE2664', inMarker(vehicles.carFront, '#EE2664')),
  a2bMarkerEuro: marker('#382890', electricCar('#382890')),
  a2bMarkerPrn: marker('#3DC5E8', electricCar('#3DC5E8')),
  mobikeMarkerPrn: marker('#FF8223', inMarker(vehicles.bicycle, '#FF8223')),
  eBike: vehiclePin('{2}', inPin(vehicles.bicycle) + smallBolt(DARK)),
  kickScooter: vehiclePin('#E62334', inPin(vehicles.kickScooter) + smallBolt(DARK)),
  bicycles: vehiclePin('#E62334', inPin(vehicles.bicycle, '#171717')),
  moped: vehiclePin('#382890', inPin(vehicles.moped) + smallBolt(DARK)),
  distanceLableGuy: mark('11 16 0 0 9 14', put(walker, 'white', { box: '0 0 9 14' })),
  handleSliderIcon: mark(
    '49 5',
    `<path d="M2.5 2.5H46.5" stroke="${NAVY}" stroke-width="4" stroke-linecap="round" opacity=".15"/>`,
  ),
  lights: mark('94 94', control('#E62334', 47, 37, 25.5, 1, lamp('#E62334'))),
  lightsEu: mark('94 94', rainbow.def + control(rainbow.url, 47, 37, 25.5, 1, lamp(rainbow.url))),
  horn: mark('94 94', control('{1}', 47, 37, 25.5, 1, horn('{1}'))),
  hornEu: mark('92 92', rainbow.def + control(rainbow.url, 45, 35, 24, 2, place(-2, -2, horn(rainbow.url)))),
  addressIconEu: mark('11 14', rainbow.def + put(pin, rainbow.url)),
  addressIconQrl: mark('11 14', put(pin, '#8AC759')),
  addressIcon: mark('11 14', put(pin, '{1}')),
  xBtn: mark('13 13', put(signs.cross, '{1}')),
  parkingIcon: mark('25 25 0 0 22 22', diamond),
  parkingIconsQrl: mark('41 52', greyParkingPin),

  selfCenter: mark('60 60', disc(30, 30, 30, 'white') + put(target, '{1}', { box: '17 17 26 26', weight: 1.8 })),
  bicycle: mark('257 168 0 0 28 20', photoGuide(put(vehicles.bicycle, '#FFF', { weight: 0.8 }), '12.9 7.6 3 2')),
  scooter: mark(
    '212 212 0 0 25 20',
    photoGuide(put(vehicles.kickScooter, '#FFF', { weight: 0.8 }), '8.5 12.6 3.6 2.4'),
  ),
  explanationArrow: chevronRight('#3DC5E8', '6 9'),
  carCameraSvg: mark(
    '246 120',
    photoGuide(put(vehicles.car, '#FFF', { box: '0 0 246 120', weight: 6 }), '109 59 28 19'),
  ),
  mopedCameraSvg: mark(
    '203 170',
    photoGuide(put(vehicles.moped, '#FFF', { box: '0 0 203 170', weight: 6 }), '34 90 28 19'),
  ),
  infoSvg: mark(
    '24 24',
    line(
      'M12 1.5A10.5 10.5 0 1 1 7.2 21.3L2.3 22.3C1.8 22.4 1.4 22 1.5 21.5L2.7 16.8A10.5 10.5 0 0 1 12 1.5z',
      '#338bf1',
      1.8,
    ) + put(signs.innerI, '#338bf1', { box: '1 1 22 22', weight: 2 }),
  ),
  smallLockSvg: mark(
    '12 16',
    line(
      'M3 6.5V3.8a3 3 0 0 1 6 0V6.5M7.3 15.3H2.5C1.5 15.3.7 14.5.7 13.5V8.3C.7 7.3 1.5 6.5 2.5 6.5H9.5C10.5 6.5 11.3 7.3 11.3 8.3V13.5C11.3 14.5 10.5 15.3 9.5 15.3',
      '#1f1f68',
      1.2,
    ) + put(signs.innerQuestion, '#1f1f68', { box: '1.5 6.5 9 9', weight: 1 }),
  ),
  readMoreSvg: chevronRight('{1=#0063F7}', '6 10'),
  attention: mark('41 41', tile(put(signs.warning, '{1|#1F1F68}', { box: '9 10 22 19' }))),
  arrowRight: chevronRight('{1|#1F1F68}', '9 16'),
  arrowLeft: mark('10 17', chevron('10 17', '{1|#1F1F68}', 'left')),
  helpSection: chatButton('#FF2A7F'),
  helpSectionVSK: chatButton('#003B89'),
  hub: mark(
    '72 81',
    solid('M25 66H47L37.5 79.5C36.8 80.5 35.2 80.5 34.5 79.5z', '#338BF1') +
      '<circle cx="36" cy="36" r="34.25" fill="white" stroke="#338BF1" stroke-width="3.5"/>' +
      put(vehicles.car, '#338BF1', { box: '17 22.5 38 19.7', weight: 1.9 }) +
      put(calendarPage, '#338BF1', { box: '40 10 13.5 13.5', weight: 1.6 }) +
      put(calendarTabs, '#338BF1', { box: '40 10 13.5 13.5', weight: 1.6 }) +
      put(lettering('CAR'), '#338BF1', { box: '24 45.5 24 7.3' }) +
      put(lettering('RENTAL'), '#338BF1', { box: '18 55 36 7.3' }),
  ),
  newParkIcon: mark(
    '41 41',
    tile(
      `<rect x="12" y="12" width="16" height="16" rx="3" transform="rotate(45 20 20)" fill="none" stroke="${NAVY}" stroke-width="2"/>` +
        put(signs.letterP, NAVY, { box: '17 15 7 10' }),
    ),
  ),
  newArrow: chevronRight('{1}'),
  simanKria: mark('6 20', put(signs.exclamation, NAVY)),
}) satisfies IconTable);
