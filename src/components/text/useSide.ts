import type { TextStyle } from 'react-native';

import { isRtl } from '../../core/rtl';
import { useLanguage } from './useLanguage';

const left: TextStyle = { textAlign: 'left' };
const right: TextStyle = { textAlign: 'right' };

/** The style that puts a text to the side where lines begin in the selected language. */
export const useSide = () => (isRtl(useLanguage()) ? right : left);
