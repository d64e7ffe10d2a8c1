import { memo } from 'react';

import type { MapVehicle } from '../../../../store';
import { CarMarker } from './CarMarker';

interface VehicleMarkerProps {
  vehicle: MapVehicle;
  label: string;
  onPress: (vehicle: MapVehicle) => void;
}

/** Each refresh brings new records, mostly with the same content: those cars aren't drawn again. */
const isSame = (a: VehicleMarkerProps, b: VehicleMarkerProps) =>
  a.onPress === b.onPress && a.label === b.label && JSON.stringify(a.vehicle) === JSON.stringify(b.vehicle);

export const VehicleMarker = memo(function VehicleMarker({ vehicle, label, onPress }: VehicleMarkerProps) {
  const { id, latitude, longitude, fuelLevel, cars } = vehicle;
  return (
    <CarMarker
      carType={cars ? 'a2A' : 'a2B'}
      vehicle={vehicle}
      vehicleID={id}
      fuelLevel={fuelLevel}
      coordinate={{ latitude, longitude }}
      onPress={() => onPress(vehicle)}
      label={label}
    />
  );
}, isSame);
