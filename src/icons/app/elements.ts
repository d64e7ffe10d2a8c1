import { line, put, solid } from '../draw';
import { type IconTable, mark, tree } from '../format';
import { circle, element, gradient, pair } from '../frames';
import { arrowBack, arrowOut, arrowToCorner, doubleChevronDown, triangleDown } from '../shapes/arrows';
import { lettering } from '../shapes/letters';
import { personLine } from '../shapes/people';
import { pin } from '../shapes/places';
import { check, cornerCross, thinCross } from '../shapes/signs';
import { camera, lockBody, shackle } from '../shapes/things';
import { speedTimer } from '../shapes/time';
import { car, carFront } from '../shapes/vehicles';
import { whenAsked } from '../whenAsked';

const GREY = '#9B9B9B';
const PIN =
  'M18.25 0A18.25 18.25 0 0 1 36.5 18.1C36.5 27.8 27.3 36 18.25 43.7C9.2 36 0 27.8 0 18.1A18.25 18.25 0 0 1 18.25 0z';

/** Three pins in a bunch: the front one whole, the others half hidden behind it. */
const FRONT = 'M35.5 2A20.5 20.5 0 0 1 56 22.5C56 33 46 43 35.5 61C25 43 15 33 15 22.5A20.5 20.5 0 0 1 35.5 2z';
const SIDES =
  'M17 12.5A15.5 15.5 0 0 0 2 28C2 37 12 46 20 56C22 53.5 25 50 28 47M54 12.5A15.5 15.5 0 0 1 69 28C69 37 59 46 51 56C49 53.5 46 50 43 47';
const BUNCH =
  'M37.6 0A24 24 0 0 1 58 12A18.5 18.5 0 0 1 75.3 31C75.3 42 63 52 54 63C51 61 49 59 47.5 57C44 61 41 65 37.6 69.3C34 65 31 61 27.8 57C26 59 24 61 21.3 63C12 52 0 42 0 31A18.5 18.5 0 0 1 17.3 12A24 24 0 0 1 37.6 0z';
const pinGreen = gradient('.5 .324 .5 1', ['#139231', '#085916 1']);

const flagOnStick = (x: number, y: number, color: string) =>
  `<g opacity=".5">${line(`M${x} ${y + 6}V${y + 22}`, color, 1.2)}${solid(circle(x, y, 6), color)}</g>`;

export const appElements = whenAsked(() => ({
  arrow_europe: element('0 0 14 14', arrowToCorner, undefined, { opacity: 0.4 }),
  vi: element('0 0 20 14', check, '#02CCF4'),
  arrow: element('.4 .4 13.8 13.9', arrowToCorner, GREY, { opacity: 0.4 }),
  receiveInfo: tree(
    '0 0 27.6 23.1',
    put(personLine, '{fill}', { box: '0 0 15.5 23' }) +
      line('M26.9 17a5.3 5.3 0 1 1-10.6 0a5.3 5.3 0 1 1 10.6 0M21.6 16.5V19.5M21.6 14.3H21.61', '{fill}', 1.4),
    { fill: '#000' },
  ),
  deleteAccount: tree(
    '0 0 22.8 23.1',
    put(personLine, '{fill}', { box: '0 0 15.5 23' }) + put(cornerCross, '{fill}', { box: '16 16 6.8 6.8' }),
    { fill: '#E62336' },
  ),
  emptyProfile: tree(
    '0 0 77 77',
    line('M76 38.5a37.5 37.5 0 1 1-75 0a37.5 37.5 0 1 1 75 0M56 20V29M51.5 24.5H60.5', '{fill}', 2) +
      put(camera, '{fill}', { box: '21 25 35 30', weight: 2 }),
  ),
  clusteringPinFront: tree(
    '.7 0 69.9 62.6',
    line(FRONT + SIDES, '{fill}', 2.4) + put(carFront, '{fill}', { box: '22 12 27 22' }),
  ),
  clusteringPinBack: tree('0 0 75.3 69.3', solid(BUNCH, '#FFFFFF')),
  clusteringPinBackChristmas: tree(
    '0 0 36.5 43.7',
    `${pinGreen.def}${solid(PIN, pinGreen.url)}<ellipse cx="18.674" cy="17.6" rx="13.674" ry="13.6" fill="#FFFFFF" stroke="#DC3832" stroke-width="2"/>`,
  ),
  tavroLogo: tree(
    '0 0 75 19',
    `<rect width="75" height="19" fill="#382890"/>${put(lettering('TAVRO'), '#FFFFFF', { box: '7 4 61 11' })}`,
  ),
  page2: tree(
    '.9 .4 290.9 203.4',
    '<path opacity=".05" fill="#02CDF5" d="M40 30C90-5 180-10 240 20C290 45 305 100 280 145C255 190 190 205 130 203C60 202 5 170 1 115C-1 80 15 48 40 30z"/>' +
      line('M20 150C60 110 100 130 140 90S230 60 270 40', '#9B9B9B1F', 3) +
      solid('M51 80L109 60V180L51 200z', '#F5F5F5') +
      solid('M109 60L167 80V200L109 180z', '#FFFFFF') +
      solid('M167 80L225 60V180L167 200z', '#F5F5F5') +
      [
        [196, 64.6],
        [83, 154.6],
      ]
        .map(
          ([x, y]) =>
            `<path opacity=".2" fill="#02CDF5" d="M${x} ${y - 17}a17 17 0 0 1 17 17c0 10-9 19-17 28c-8-9-17-18-17-28a17 17 0 0 1 17-17z"/>${solid(circle(x, y, 9.8), '#FFFFFF')}`,
        )
        .join('') +
      flagOnStick(30, 60, '#F5A623') +
      flagOnStick(258, 150, '#F5A623') +
      flagOnStick(120, 30, '#4A90E2') +
      flagOnStick(250, 75, '#4A90E2') +
      flagOnStick(24, 130, '#50E3C2'),
  ),
  line: tree(
    '0 .6 108.1 98.6',
    line('M1 98.5L28 66L62 62L92 2L107 12', '{fill}', 1.6).replace('<path', '<path stroke-dasharray="4 5"'),
    { fill: '#02CDF5', opacity: 0.4 },
  ),
  marker: element('0 0 36.5 43.7', pin, '#02CCF4'),
  close: element('0 0 18 18', thinCross, '#000'),
  tabCar: element('.5 0 50.5 27', car, '#000', {}, { flip: true }),
  tabRoundTrip: tree(
    '8 7.3 11.5 11.2',
    pair(arrowOut, '{fill}', arrowBack, '{fill}', { box: '8 7.3 11.5 11.2', flip: true }),
    { fill: '#FFFFFF', stroke: '#FFFFFF', 'stroke-width': 3, 'stroke-linecap': 'round', 'stroke-linejoin': 'round' },
  ),
  tabShortTrip: element('3 7 15.8 10.2', speedTimer, '#FFFFFF'),
  password: tree('0 0 17 20', pair(lockBody, '{fill}', shackle, '{fill}', { box: '0 0 17 20' }), { fill: GREY }),
  doubleArrows: mark('7 10', put(doubleChevronDown, '#1F1F68')),
  dropdownArrow: mark('11 9', put(triangleDown, '#1E1932', { box: '0 1 11 6.6' })),
}) satisfies IconTable);
