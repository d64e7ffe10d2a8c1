import { mark } from '../../../icons';
import { disc, line, put, solid } from '../../../icons/draw';
import { clock } from '../../../icons/shapes/time';
import { smilingCar } from '../../../icons/shapes/vehicles';
import { accent, box, confetti as paper, ink, pale, WHITE } from '../../registration/pictures/parts';

/** A car, and a clock that says when it can't be used. */
export const limitedRatePlan = mark(
  '260 170',
  disc(130, 84, 76, pale) +
    put(smilingCar, ink, { box: '62 52 104 74', weight: 3.6 }) +
    disc(184, 52, 27, WHITE) +
    put(clock, accent, { box: '162 30 44 44' }) +
    box(40, 126, 180, 4, 2, ink),
)();

export const confetti = mark('260 110', paper)();

export const diamond = mark(
  '110 92',
  solid('M28 6H82L106 34L55 88L4 34z', accent) +
    solid('M28 6L40 34H4zM82 6L70 34H106z', pale) +
    line('M28 6H82L106 34L55 88L4 34zM4 34H106M28 6L40 34L55 88L70 34L82 6M40 34L55 6L70 34', ink, 2.6),
)();
