import type { ViewStyle } from 'react-native';

import { IS_IOS } from '../../core/rtl';
import { hp } from '../../core/sizes';

export const HEADER_HEIGHT = hp(IS_IOS ? 16 : 13);

/** The bar over a ride. */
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
