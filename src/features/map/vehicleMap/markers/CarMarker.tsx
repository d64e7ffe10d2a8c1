import { CITY_EDITION, overRideBundleId } from '../../../../core/editions';
import { Marker } from '../../../../platform/map';
import type { Coordinates, MapVehicle } from '../../../../store';
import { picture } from '../pictures';
import { carPicture, zIndexOf } from './carPictures';
import { CarMarkerQrl } from './CarMarkerQrl';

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
  if (overRideBundleId === CITY_EDITION) return <CarMarkerQrl {...car} />;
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
