import { mark } from '../../../icons';
import { disc, line, put } from '../../../icons/draw';
import { person } from '../../../icons/shapes/people';
import { check, cross } from '../../../icons/shapes/signs';
import { bell as bellShape, clock as clockShape } from '../../../icons/shapes/time';
import { smilingCar } from '../../../icons/shapes/vehicles';
import { accent, box, confetti, ink, pale, WHITE } from './parts';

const GREEN = '#5d9e31';

/** The newcomer's card, with room for a sign that tells the verdict. */
const file = (badge: string) =>
  disc(130, 84, 76, pale) +
  box(76, 40, 108, 88, 10, ink) +
  box(86, 54, 34, 44, 5, WHITE) +
  put(person, accent, { box: '91 59 24 34' }) +
  line('M130 60H172M130 74H160M130 88H168', WHITE, 4) +
  badge;

const picture = (body: string) => mark('260 170', body)();

export const success = picture(
  disc(130, 84, 76, pale) +
    confetti +
    put(smilingCar, ink, { box: '78 44 104 74', weight: 3.6 }) +
    disc(176, 118, 20, GREEN) +
    put(check, WHITE, { box: '165 110 22 16', weight: 3.4 }) +
    line('M16 142H244', ink, 3),
);

export const rejection = picture(
  file(disc(180, 124, 20, '#d43b3b') + put(cross, WHITE, { box: '172 116 16 16', weight: 3.2 })),
);

export const manualReview = picture(
  file(
    disc(178, 118, 17, WHITE) +
      line('M191 131L204 144', ink, 7) +
      line('M195 118a17 17 0 1 1-34 0a17 17 0 1 1 34 0', ink, 5),
  ),
);

export const clock = mark('28 28', put(clockShape, accent, { box: '2 2 24 24' }))();
export const bell = mark('28 28', put(bellShape, accent, { box: '2 2 24 24' }))();
