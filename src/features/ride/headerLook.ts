import type { ViewStyle } from 'react-native';

import { IS_IOS } from '../../core/rtl';
import { hp } from '../../core/sizes';

export const HEADER_HEIGHT = hp(IS_IOS ? 16 : 13);

const HIGH_PHONE = 850;
export const isLow = hp(100) <= 700;

/** The least height in sight: two lines and the number to call. */
const LEAST_IN_SIGHT = 100;
/** The height of a strip whose end shows under the bar. */
export const STRIP_HEIGHT = hp(20);
export const STRIP_END = Math.max(
  hp(IS_IOS || hp(100) > HIGH_PHONE ? 38 : 41) - (IS_IOS ? 55 : 90),
  HEADER_HEIGHT + LEAST_IN_SIGHT,
);

/** The header bar of the ride screens. */
export const headerBar: ViewStyle = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  height: HEADER_HEIGHT,
  alignItems: 'center',
  borderBottomLeftRadius: 30,
  borderBottomRightRadius: 30,
};
