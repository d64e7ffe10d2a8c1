import { mark } from '../../../icons';
import { line, put } from '../../../icons/draw';
import { person } from '../../../icons/shapes/people';
import { licence, sun } from '../../../icons/shapes/things';
import { accent, box, ink, pale, WHITE } from './parts';

/** A licence lies in the phone's frame. */
export const scan = mark(
  '280 180',
  box(0, 0, 280, 180, 16, pale) +
    box(62, 42, 156, 96, 10, ink) +
    box(76, 56, 46, 60, 6, WHITE) +
    put(person, accent, { box: '83 64 32 44' }) +
    line('M136 62H202M136 78H186M136 94H196M136 110H170', WHITE, 5) +
    line('M42 52V26H70M238 52V26H210M42 128V154H70M238 128V154H210', accent, 5),
)();

export const lay = mark('32 32', put(licence, WHITE, { box: '3 5 26 22' }))();
export const light = mark('32 32', put(sun, WHITE, { box: '3 3 26 26' }))();
