import { isIsland } from '../../core/editions';
import { isRtl } from '../../core/rtl';

const isHebrew = (language?: string) => !isIsland && isRtl(language);

export const getFontFamily = (language?: string) => (isHebrew(language) ? 'Heebo-Regular' : 'Poppins-Regular');
export const setTitleFontFamily = (language?: string) => (isHebrew(language) ? 'Heebo-Regular' : 'Poppins-Medium');
