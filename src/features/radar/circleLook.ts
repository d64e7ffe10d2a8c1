import { isCity } from '../../core/editions';

/** The colours of the searched circle, before and during a search. */
export const stroke = isCity ? '#8AC75A' : '#FF2A7F';
export const fill = isCity ? 'rgba(138,199,89, 0.3)' : 'rgba(255,85,159, 0.3)';
