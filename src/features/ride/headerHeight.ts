import { IS_IOS } from '../../core/rtl';
import { hp } from '../../core/sizes';

/** Of the bar over a one-way ride. */
export const HEADER_HEIGHT = hp(IS_IOS ? 16 : 13);
