import { memo } from 'react';

import { Marker } from '../../../../platform/map';
import type { MapVehicle } from '../../../../store';
import { picture } from '../pictures';
import { CarMarker } from './CarMarker';
import { zIndexOf } from './carPictures';
import { markerKind } from './markerKind';

interface VehicleMarkerProps {
  vehicle: MapVehicle;
  label: string;
  onPress: (vehicle: MapVehicle) => void;
}

/**
 * Compares the content of two records: each refresh brings new ones, and a vehicle that hasn't changed needn't be drawn
 * again.
 */
const isSame = (a: VehicleMarkerProps, b: VehicleMarkerProps) =>
  a.onPress === b.onPress && a.label === b.label && JSON.stringify(a.vehicle) === JSON.stringify(b.vehicle);

export const VehicleMarker = memo(function VehicleMarker({ vehicle, label, onPress }: VehicleMarkerProps) {
  const { id, latitude, longitude, fuelLevel } = vehicle;
  const marker = { coordinate: { latitude, longitude }, onPress: () => onPress(vehicle), label };
  const kind = markerKind(vehicle);
  return kind === 'moped' || kind === 'kickScooter' ? (
    <Marker {...marker} zIndex={zIndexOf(fuelLevel)} testID={`${kind} ${id}`} {...picture(kind)} />
  ) : (
    <CarMarker {...marker} carType={kind} vehicle={vehicle} vehicleID={id} fuelLevel={fuelLevel} />
  );
}, isSame);
