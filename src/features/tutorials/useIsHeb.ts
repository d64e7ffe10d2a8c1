import { useLanguage } from '../../components';
import { isRtl } from '../../core/rtl';

/** Whether the pages run from right to left. */
export const useIsHeb = () => isRtl(useLanguage());
