import { isCity } from '../../../../core/editions';
import { Marker } from '../../../../platform/map';
import { picture } from '../pictures';
import { CarMarkerQrl, type CarProps } from './CarMarkerQrl';
import { carPicture, zIndexOf } from './carPictures';

interface CarMarkerProps extends CarProps {
  /** A car for one way, or a round-trip station. */
  carType: 'a2A' | 'a2B';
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
