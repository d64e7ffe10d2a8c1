import { mark } from '../../../icons';
import { disc, line, put, type Shape } from '../../../icons/draw';
import { circle, gradient } from '../../../icons/frames';
import { letterP } from '../../../icons/shapes/signs';
import { fuelPump, headset, keypad, keys } from '../../../icons/shapes/things';
import { intro } from '../pictures/intro';

const NAVY = '#1F1F68';

const badge = (glyph: string) => mark('60 60', disc(30, 30, 30, NAVY) + disc(30, 30, 27.3, '#F4F4F7') + glyph)();
const inBadge = (...shapes: Shape[]) =>
  badge(shapes.map((shape) => put(shape, NAVY, { box: '18 18 24 24', weight: 2.4 })).join(''));
const stroke = (d: string) => line(d, NAVY, 2.4);
const forbidden = stroke('M17 43L43 17');

/** The rules for a shared car, each with a picture and the key of its text. */
export const rules: [picture: string, key: string][] = [
  [inBadge(keypad, keys), 'ftr_slide3_row1'],
  [badge(stroke('M20 22H40M26 22V18H34V22M22 22L24 42H36L38 22M28 27V37M32 27V37')), 'ftr_slide3_row2'],
  [inBadge(letterP), 'ftr_slide3_row3'],
  [
    badge(stroke('M24 38C24 32 36 32 36 38C36 42 24 42 24 38zM21 28V30M27 22V25M33 22V25M39 28V30') + forbidden),
    'ftr_slide3_row4',
  ],
  [badge(stroke('M17 34H36V38H17zM40 34V38M40 30C40 26 36 27 36 22') + forbidden), 'ftr_slide3_row5'],
  [inBadge(fuelPump), 'ftr_slide3_row6'],
];

export interface FirstRideSlideRow {
  picture?: string;
  pictureHE?: string;
  /** The lines of the slide: the key of the text, its look, and what to show while the configuration has no text. */
  lines: [key: string, look: 'bold' | 'plain' | 'small', fallback: string][];
  /** A picture under the bold line, in place of a stroke. */
  sign?: string;
  hasRules?: true;
}

const allColors = gradient('85 0 0 78', undefined, 'userSpaceOnUse');

/** A clock over "24/7". */
const roundTheClock = mark(
  '85 78',
  allColors.def +
    line(`${circle(42, 21, 18)}M42 11V21L49 26`, allColors.url, 4) +
    line(
      'M10 54C11 46 24 46 24 54C24 61 10 66 10 73H25M44 73V48L32 66H49M60 46L54 76M63 48H77L68 73',
      allColors.url,
      5,
    ),
)();

const EXCITING = 'אזיו התרגשות...';
const FIRST = 'הזמנה ראשונה שלך!';

export const slides: FirstRideSlideRow[] = [
  {
    picture: intro.IntroImage2,
    pictureHE: intro.IntroImage2HE,
    lines: [
      ['ftr_slide1_reg', 'plain', EXCITING],
      ['ftr_slide1_bold', 'bold', FIRST],
      ['ftr_slide1_desc', 'small', 'השירות שלנו שיתופי ולכן חשוב שכולם יהנו ויקבלו רכב ושירות איכותי.'],
    ],
  },
  {
    picture: intro.IntroImage1,
    pictureHE: intro.IntroImage1HE,
    lines: [
      ['ftr_slide2_bold', 'bold', 'הרכב מחכה לך!'],
      ['ftr_slide2_desc', 'small', 'בזמן הנסיעה תוכל תמיד להאריך את ההזמנה (במידה ואין הזמנה אחרת על הרכב)'],
    ],
  },
  { lines: [['ftr_slide3_bold', 'bold', 'ככה כולם נהנהים']], hasRules: true },
  {
    picture: mark(
      '375 420',
      disc(187, 220, 110, '#E3F0FF') + put(headset, NAVY, { box: '122 155 130 130', weight: 7 }),
    )(),
    lines: [
      ['ftr_slide4_reg', 'plain', EXCITING],
      ['ftr_slide4_bold', 'bold', FIRST],
    ],
    sign: roundTheClock,
  },
];
