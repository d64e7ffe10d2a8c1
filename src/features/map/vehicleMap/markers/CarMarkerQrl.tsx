import { Marker } from '../../../../platform/map';
import { picture } from '../pictures';
import type { CarMarkerProps } from './CarMarker';
import { cityCarPicture, zIndexOf } from './carPictures';

/** A car of the city edition. */
export const CarMarkerQrl = ({ fuelLevel, coordinate, onPress, vehicle, vehicleID }: Omit<CarMarkerProps, 'carType'>) => (
  <Marker
    key={vehicleID}
    coordinate={coordinate}
    zIndex={zIndexOf(fuelLevel)}
    onPress={onPress}
    testID={`car ${vehicleID}`}
    {...picture(cityCarPicture(vehicle ?? {}, fuelLevel))}
  />
);
