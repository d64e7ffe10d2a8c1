import { Marker } from '../../../../platform/map';
import { picture } from '../pictures';
import type { CarMarkerProps } from './CarMarker';
import { cityCarPicture, zIndexOf } from './carPictures';

/** A car of the city edition. */
export const CarMarkerQrl = ({ vehicle, vehicleID, fuelLevel, ...marker }: Omit<CarMarkerProps, 'carType'>) => (
  <Marker
    key={vehicleID}
    {...marker}
    zIndex={zIndexOf(fuelLevel)}
    testID={`car ${vehicleID}`}
    {...picture(cityCarPicture(vehicle ?? {}, fuelLevel))}
  />
);
