import { Marker } from '../../../../platform/map';
import type { Coordinates, MapVehicle } from '../../../../store';
import { picture } from '../pictures';
import { cityCarPicture, zIndexOf } from './carPictures';

export interface CarProps {
  fuelLevel?: string;
  coordinate: Coordinates;
  onPress?: () => void;
  /** Chooses the picture in the city edition. */
  vehicle?: MapVehicle;
  vehicleID?: number | string;
  label?: string;
}

/** A car of the city edition. */
export const CarMarkerQrl = ({ vehicle, vehicleID, fuelLevel, ...marker }: CarProps) => (
  <Marker
    key={vehicleID}
    {...marker}
    zIndex={zIndexOf(fuelLevel)}
    testID={`car ${vehicleID}`}
    {...picture(cityCarPicture(vehicle ?? {}, fuelLevel))}
  />
);
