import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colorsV2 } from '../../core/palette';
import { IS_IOS } from '../../core/rtl';
import { hp } from '../../core/sizes';
import { mapPinIcons } from '../../icons';
import { Marker, Polyline, type MapHandle } from '../../platform/map';
import { useAppSelector, type Coordinates } from '../../store';
import { AppMap } from '../map/vehicleMap/AppMap';
import { CarMarkerQrl } from '../map/vehicleMap/markers/CarMarkerQrl';
import { useCustomerWatch } from '../position/useCustomerWatch';
import { framing } from './framing';

const firstSpan = { latitudeDelta: 0.01335, longitudeDelta: 0.000009 };
const UNTIL_FRAMED = 1000;
const HEADER = hp(24);
const PIN = 50;
/** The least height for the places that the map frames. On low phones the label of the distance may cover them. */
const LEAST = 45;
const SIDE = 40;
const METRES = 10;

/** The pins for the vehicle that waits for its customer. */
const pins = {
  a2a: mapPinIcons.carA2a,
  a2b: mapPinIcons.carA2b,
  a2aNIHP: mapPinIcons.a2aNIHP,
  moped: mapPinIcons.scooter,
  kickScooter: mapPinIcons.kickscooter,
  mobike: mapPinIcons.bicycle,
  eBike: mapPinIcons.eBike,
};

export type PinKind = keyof typeof pins;

interface ArrivalMapProps {
  pin: PinKind;
  /** Where the vehicle stands, once that is known. */
  place?: Coordinates | null;
  /** How much of the page the card covers, from below. */
  cardHeight: number;
  /** The id of a car that has a picture of its own in the city edition. */
  cityCar?: number;
}

/** The customer, the vehicle and the way between them. */
export const ArrivalMap = memo(function ArrivalMap({ pin, place, cardHeight, cityCar }: ArrivalMapProps) {
  const map = useRef<MapHandle>(null);
  const { userLat, userLng, isAssumed } = useAppSelector((state) => state.location);
  const way = useAppSelector(({ reservedCar }) => reservedCar.coordinates);
  const [initialRegion] = useState({ latitude: userLat, longitude: userLng, ...firstSpan });
  const [isReady, setReady] = useState(false);
  useCustomerWatch(METRES);

  // Frames the customer and the vehicle once. Afterwards the map moves only with the customer's fingers.
  const isFramed = useRef(false);
  const latitude = place?.latitude;
  const longitude = place?.longitude;
  useEffect(() => {
    if (!isReady || isFramed.current || latitude === undefined || longitude === undefined) return undefined;
    const timer = setTimeout(() => {
      const customer = isAssumed ? undefined : { latitude: userLat, longitude: userLng };
      const places = framing(customer, { latitude, longitude });
      isFramed.current = !isAssumed;
      // Between the header and the card.
      const edgePadding = {
        top: HEADER + PIN - ground.top,
        bottom: Math.min(cardHeight, hp(100) - HEADER - PIN - LEAST) - ground.bottom - padding.bottom,
        left: SIDE,
        right: SIDE,
      };
      if (places.length) map.current?.fitToCoordinates(places, { edgePadding, animated: true });
    }, UNTIL_FRAMED);
    return () => clearTimeout(timer);
  }, [isReady, latitude, longitude, userLat, userLng, isAssumed, cardHeight]);

  return (
    <View style={styles.ground}>
      <AppMap
        ref={map}
        initialRegion={initialRegion}
        mapPadding={padding}
        showsUserLocation
        onMapReady={() => setReady(true)}
      >
        {isReady && way?.length ? (
          <Polyline coordinates={way} strokeColor={colorsV2().primary} strokeWidth={4} />
        ) : null}
        {isReady && place && cityCar ? <CarMarkerQrl coordinate={place} vehicleID={cityCar} fuelLevel="" /> : null}
        {isReady && place && !cityCar && <Marker coordinate={place} svg={pins[pin]()} testID="reserved vehicle" />}
      </AppMap>
    </View>
  );
});

const padding = { top: 0, right: 0, bottom: 80, left: 0 };

/** On Android the map begins above the page, since the card covers its lower half. */
const ground = { top: IS_IOS ? 0 : -180, bottom: 50 };

const styles = StyleSheet.create({
  ground: { position: 'absolute', left: 0, right: 0, ...ground, backgroundColor: '#f5f5f5' },
});
