import { conf, ISLAND_EDITION } from '../../core/editions';
import { isRtl } from '../../core/rtl';

const isHebrew = (language?: string) => conf.overRideBundleId !== ISLAND_EDITION && isRtl(language);

export const getFontFamily = (language?: string) => (isHebrew(language) ? 'Heebo-Regular' : 'Poppins-Regular');
export const setTitleFontFamily = (language?: string) => (isHebrew(language) ? 'Heebo-Regular' : 'Poppins-Medium');
