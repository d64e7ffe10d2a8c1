import { VehicleType } from '../../../../core/operatorNumbers';
import type { MapVehicle } from '../../../../store';

/** What a marker stands for: a round-trip station, a one-way car, or a small vehicle. */
export function markerKind({ cars, vType, vTypeGroup }: MapVehicle) {
  if (vType === VehicleType.car) return cars ? 'a2A' : 'a2B';
  return vTypeGroup === 'moped' ? 'moped' : 'kickScooter';
}

export const isSmall = (vehicle: MapVehicle) => vehicle.vType !== VehicleType.car;
