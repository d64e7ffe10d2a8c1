import { isCity } from '../../core/editions';

/** The searched circle, resting or looking out. */
export const stroke = isCity ? '#8AC75A' : '#FF2A7F';
export const fill = isCity ? 'rgba(138,199,89, 0.3)' : 'rgba(255,85,159, 0.3)';
