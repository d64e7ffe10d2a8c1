import { mark } from '../../../icons';
import { disc, line, put } from '../../../icons/draw';
import { percentBadge } from '../../../icons/shapes/things';
import { accent, box, confetti, ink, pale, WHITE } from './parts';

/** A coupon with a part to tear off. */
export const coupon = mark(
  '260 130',
  disc(130, 66, 62, pale) +
    confetti +
    box(62, 34, 136, 66, 10, ink) +
    disc(62, 67, 9, pale) +
    disc(198, 67, 9, pale) +
    `<path d="M156 42V92" stroke="${WHITE}" stroke-width="2" stroke-dasharray="5 5"/>` +
    line('M82 56H138M82 68H126M82 80H110', WHITE, 4) +
    put(percentBadge, accent, { box: '162 52 28 30', weight: 2.4 }),
)();
