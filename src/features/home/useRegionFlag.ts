import { useAppSelector } from '../../store';

/** Whether a setting with a flag for each region is on in the customer's region. */
export const useRegionFlag = (setting: 'displayCreditFlag' | 'radarFlagObj') =>
  useAppSelector(({ admin, mainReducer }) => admin.settings?.[setting]?.[mainReducer.selectedRegion ?? ''] === true);
