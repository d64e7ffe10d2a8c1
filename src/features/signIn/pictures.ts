import { conf } from '../../core/editions';
import { mark } from '../../icons';
import { disc, line, put, solid } from '../../icons/draw';
import { pin } from '../../icons/shapes/places';
import { car, smilingCar } from '../../icons/shapes/vehicles';

interface Paint {
  pale: string;
  ink: string;
  accent: string;
}

const { primary, textColor: ink } = conf.colors;
const blue: Paint = { pale: '#E3F0FF', ink, accent: '#02CDF5' };
const green: Paint = { pale: '#E4F2D9', ink, accent: '#8AC75A' };
const own = primary === ink ? blue : green;

const house = (x: number, width: number, top: number, ground: number) =>
  `M${x} ${ground}V${top + 5}a5 5 0 0 1 5 -5H${x + width - 5}a5 5 0 0 1 5 5V${ground}z`;

/** A street of houses, each as its left edge, width and top. */
const houses = (ground: number, color: string, ...places: [number, number, number][]) =>
  places.map(([x, width, top]) => solid(house(x, width, top, ground), color)).join('');

const street = (width: number, ground: number, { ink }: Paint) => line(`M8 ${ground}H${width - 8}`, ink, 3);

const carInTown = (paint: Paint) =>
  mark(
    '300 138.3',
    houses(122, paint.pale, [18, 44, 62], [68, 34, 30], [108, 50, 48], [204, 38, 22], [248, 34, 56]) +
      put(pin, paint.accent, { box: '150 6 40 50' }) +
      street(300, 122, paint) +
      put(car, paint.ink, { box: '90 64 116 60', weight: 3.4 }),
  )();

const message = ({ accent }: Paint) =>
  solid(
    'M128 20H196a12 12 0 0 1 12 12V56a12 12 0 0 1 -12 12H150L134 82V68H128a12 12 0 0 1 -12 -12V32a12 12 0 0 1 12 -12z',
    accent,
  ) + [136, 153, 170, 187].map((x) => disc(x, 44, 4.6, '#FFFFFF')).join('');

const phone = ({ ink }: Paint) =>
  solid(
    'M82 14H130a10 10 0 0 1 10 10V112a10 10 0 0 1 -10 10H82a10 10 0 0 1 -10 -10V24a10 10 0 0 1 10 -10z',
    '#FFFFFF',
  ) +
  line(
    'M82 14H130a10 10 0 0 1 10 10V112a10 10 0 0 1 -10 10H82a10 10 0 0 1 -10 -10V24a10 10 0 0 1 10 -10zM99 23H113',
    ink,
    3.4,
  ) +
  put(smilingCar, ink, { box: '86 82 40 30', weight: 2.6 });

const codeOnPhone = (paint: Paint) =>
  mark(
    '241 138',
    houses(122, paint.pale, [14, 30, 70], [48, 40, 40], [150, 34, 84], [188, 36, 60]) +
      street(241, 122, paint) +
      phone(paint) +
      message(paint),
  )();

/** The pictures on top of the login pages. */
export const pictures = {
  Welcome: carInTown(own),
  wellcomeQrl: carInTown(green),
  tavroImage: codeOnPhone(own),
  qrlLogoWithBuildings: codeOnPhone(green),
};
