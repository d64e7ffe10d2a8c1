import { isCity, isMain } from '../../../core/editions';

/** Of the frame and the band while the next ride is free. */
export const colors = isCity
  ? (['#8AC759', '#8AC759', '#8AC759'] as const)
  : (['#ffae42', '#FF2A7F', '#9100E9', '#338BF1'] as const);

/** White letters don't show on green, nor on the light end of the others. */
export const bandColors = isCity ? colors : (['#c2185b', '#9100E9', '#1f6fd2'] as const);

export const gift = isMain ? 'giftIconPrn' : isCity ? 'giftIconQrl' : 'giftIcon';
