import { conf, isCity, isMain } from '../../../core/editions';

/** The gradient of the frame and the band while the next ride is free. */
export const colors = isCity
  ? (['#8AC759', '#8AC759', '#8AC759'] as const)
  : (['#ffae42', '#FF2A7F', '#9100E9', '#338BF1'] as const);

/** The band carries text, so it leaves out the light end of the gradient. */
export const bandColors = isCity
  ? ([conf.colors.primary, conf.colors.primary] as const)
  : (['#c2185b', '#9100E9', '#1f6fd2'] as const);

export const gift = isMain ? 'giftIconPrn' : isCity ? 'giftIconQrl' : 'giftIcon';
