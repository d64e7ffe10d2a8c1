import { isCity } from '../../../../core/editions';
import { Marker } from '../../../../platform/map';
import type { Coordinates, MapVehicle } from '../../../../store';
import { picture } from '../pictures';
import { CarMarkerQrl } from './CarMarkerQrl';
import { carPicture, zIndexOf } from './carPictures';

export interface CarMarkerProps {
  /** A car for one way, or a round-trip station. */
  carType: 'a2A' | 'a2B';
  fuelLevel?: string;
  coordinate: Coordinates;
  onPress?: () => void;
  /** The city edition chooses the picture by it. */
  vehicle?: MapVehicle;
  vehicleID?: number | string;
  label?: string;
}

export function CarMarker({ carType, ...car }: CarMarkerProps) {
  if (isCity) return <CarMarkerQrl {...car} />;
  const { fuelLevel, coordinate, onPress, vehicleID, label } = car;
  return (
    <Marker
      key={vehicleID}
      coordinate={coordinate}
      zIndex={zIndexOf(fuelLevel)}
      onPress={onPress}
      label={label}
      testID={`${carType} ${vehicleID}`}
      {...picture(carPicture(carType, fuelLevel))}
    />
  );
}
