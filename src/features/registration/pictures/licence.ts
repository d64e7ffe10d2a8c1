import { mark } from '../../../icons';
import { disc, line, put } from '../../../icons/draw';
import { person } from '../../../icons/shapes/people';
import { check, cross } from '../../../icons/shapes/signs';
import { accent, box, ink, pale, WHITE } from './parts';

/** A licence with a badge on its corner. */
const licence = (color: string, sign: string) =>
  mark(
    '220 160',
    disc(110, 80, 76, pale) +
      box(44, 38, 132, 84, 10, ink) +
      box(56, 52, 40, 54, 5, WHITE) +
      put(person, accent, { box: '62 58 28 42' }) +
      line('M108 58H162M108 74H148M108 90H156', WHITE, 5) +
      disc(172, 118, 24, WHITE) +
      disc(172, 118, 20, color) +
      sign,
  )();

export const accepted = licence('#5d9e31', put(check, WHITE, { box: '161 110 22 16', weight: 3.4 }));
export const refused = licence('#d43b3b', put(cross, WHITE, { box: '164 110 16 16', weight: 3.2 }));

/** A person who looks straight into the camera, with the whole face in good light. */
export const face = mark(
  '180 230',
  `<path d="M14 230C14 182 48 164 90 164S166 182 166 230z" fill="${accent}"/>` +
    box(72, 132, 36, 44, 16, '#e0a37c') +
    `<ellipse cx="90" cy="92" rx="50" ry="62" fill="#f0bd98"/>` +
    `<path d="M38 96C30 40 60 20 92 20S152 40 142 96C140 72 130 60 118 54C98 66 62 62 52 66C44 72 40 84 38 96z" fill="${ink}"/>` +
    disc(71, 94, 4.5, ink) +
    disc(109, 94, 4.5, ink) +
    line('M62 80C66 76 74 76 78 79M102 79C106 76 114 76 118 80', ink, 3) +
    line('M90 98L86 112H92', '#c98963', 3) +
    line('M74 126C82 134 98 134 106 126', '#b3473e', 4),
)();
