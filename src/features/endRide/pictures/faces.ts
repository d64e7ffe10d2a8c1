import { conf } from '../../../core/editions';
import { mark } from '../../../icons';
import { disc, line } from '../../../icons/draw';

const PLAIN = '#D5DBE8';
const WHITE = '#FFFFFF';

/** The mouths of the faces from angry to happy, with brows for some. */
const looks = [
  { mouth: 'M16 34C19 29 29 29 32 34', brows: 'M14 17L20 20M34 17L28 20', color: '#FF4B5A' },
  { mouth: 'M17 33C20 30 28 30 31 33', brows: '', color: '#FF8223' },
  { mouth: 'M17 32H31', brows: '', color: '#FFC140' },
  { mouth: 'M16 30C19 34 29 34 32 30', brows: '', color: '#8AC75A' },
  { mouth: 'M14 28C16 38 32 38 34 28z', brows: 'M14 18C16 15 19 15 20 17M34 18C32 15 29 15 28 17', color: '#02B27A' },
];

const face = ({ mouth, brows }: (typeof looks)[0], ground: string, drawing: string) =>
  mark(
    '48 48',
    disc(24, 24, 23, ground) +
      disc(17, 22, 2.4, drawing) +
      disc(31, 22, 2.4, drawing) +
      line(mouth, drawing, 3) +
      (brows && line(brows, drawing, 2.4)),
  )();

/** Two faces for each rating: a plain one and a chosen one. */
export const faces = looks.map((look) => ({
  plain: face(look, PLAIN, conf.colors.textColor),
  chosen: face(look, look.color, WHITE),
}));
