import { useLanguage } from '../../components';
import { isRtl } from '../../core/rtl';

/** In Hebrew, what comes next lies to the left. */
export const useIsHeb = () => isRtl(useLanguage());
