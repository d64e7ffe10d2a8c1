import { useAppSelector } from '../../store';

/** Whether a setting that holds a flag for each region is on where the customer drives. */
export const useRegionFlag = (setting: 'displayCreditFlag' | 'radarFlagObj') =>
  useAppSelector(({ admin, mainReducer }) => admin.settings?.[setting]?.[mainReducer.selectedRegion ?? ''] === true);
