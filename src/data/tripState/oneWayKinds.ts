import { VehicleType, type ByVehicleType } from '../../core/operatorNumbers';
import * as routes from '../../navigation/routes';
import type { RouteName } from '../../navigation/service';

export interface OneWayKind {
  name: keyof typeof VehicleType;
  /** Routes: on the way to the vehicle, during the ride, and at its end. */
  imHere: RouteName;
  driving: RouteName;
  ending: RouteName;
  /** Opened by the customer's PIN after a look for damage; all others by the code on the vehicle. */
  hasPin?: true;
}

const moped: OneWayKind = {
  name: 'moped',
  imHere: routes.IM_HERE_MOPED,
  driving: routes.DRIVING_MOPED,
  ending: routes.END_RIDE_MOPED,
};

/** What differs between the one-way vehicles, by `vType`. 7 to 9 are mopeds that open by their code. */
export const oneWayKinds: Readonly<ByVehicleType<OneWayKind | undefined>> = {
  [VehicleType.car]: {
    name: 'car',
    imHere: routes.IM_HERE_A2B,
    driving: routes.DRIVING_A2B,
    ending: routes.END_RIDE_A2B,
    hasPin: true,
  },
  [VehicleType.moped]: { ...moped, hasPin: true },
  [VehicleType.kickScooter]: {
    name: 'kickScooter',
    imHere: routes.IM_HERE_SCOOTER,
    driving: routes.DRIVING_SCOOTER,
    ending: routes.END_RIDE_SCOOTER,
  },
  [VehicleType.bicycle]: {
    name: 'bicycle',
    imHere: routes.IM_HERE_BICYCLE,
    driving: routes.DRIVING_BICYCLE,
    ending: routes.END_RIDE_BICYCLE,
  },
  [VehicleType.ebike]: {
    name: 'ebike',
    imHere: routes.IM_HERE_EBIKE,
    driving: routes.DRIVING_EBIKE,
    ending: routes.END_RIDE_EBIKE,
  },
  // Reserved, reached and opened in one go. The arrival page is for customers who got stuck in between.
  [VehicleType.wind]: {
    name: 'wind',
    imHere: routes.IM_HERE_SCOOTER,
    driving: routes.DRIVING_WIND,
    ending: routes.END_RIDE_SCOOTER,
  },
  7: moped,
  8: moped,
  9: moped,
};
