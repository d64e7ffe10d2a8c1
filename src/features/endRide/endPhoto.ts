import { VehicleType } from '../../core/operatorNumbers';
import type { RootState } from '../../store';

const { kickScooter, bicycle, ebike, wind } = VehicleType;
const MICRO_MOBILITY: number[] = [kickScooter, bicycle, ebike, wind];

/** Kick scooters, bicycles and their kin always end with a photo, on pages of their own. */
export const isMicroMobility = (vType: number) => MICRO_MOBILITY.includes(vType);

/** Whether the operator wants a photo of each parked vehicle of this type, in the customer's region. */
export const isPhotoMandatory = ({ admin, mainReducer }: RootState, vType: number): boolean =>
  admin.settings?.isTakeAphotoMandatoryObj?.[mainReducer.selectedRegion ?? '']?.[vType] === true;
