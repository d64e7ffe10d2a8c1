import { VehicleType, type ByVehicleType } from '../../core/operatorNumbers';
import type { RootState } from '../../store';

const microMobility: ByVehicleType<boolean | undefined> = {
  [VehicleType.car]: false,
  [VehicleType.moped]: false,
  [VehicleType.kickScooter]: true,
  [VehicleType.bicycle]: true,
  [VehicleType.ebike]: true,
  [VehicleType.wind]: true,
};

/** Kick scooters, bicycles and their kin always end with a photo, on pages of their own. */
export const isMicroMobility = (vType: number) => !!microMobility[vType];

/** Whether the operator wants a photo of each parked vehicle of this type, in the customer's region. */
export const isPhotoMandatory = ({ admin, mainReducer }: RootState, vType: number): boolean =>
  admin.settings?.isTakeAphotoMandatoryObj?.[mainReducer.selectedRegion ?? '']?.[vType] === true;
