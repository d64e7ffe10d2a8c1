import type { Shape } from '../../../icons/draw';

/** The Bluetooth logo. */
export const rune: Shape = { size: [14, 22], weight: 2, lines: 'M1.5 6.2L12.5 16L7 20.7V1.3L12.5 6L1.5 15.8' };
