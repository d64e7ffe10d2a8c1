import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IS_IOS } from '../../../core/rtl';
import { mapPinIcons } from '../../../icons';
import type { BottomSheetRef } from '../../../navigation/appContext';
import { Marker, type MapHandle, type MapRegion } from '../../../platform/map';
import { useAppDispatch, useAppSelector, type Coordinates } from '../../../store';
import { AppMap } from '../../map/vehicleMap/AppMap';
import { numberInCluster } from '../../map/vehicleMap/clustering';
import { CarMarker } from '../../map/vehicleMap/markers/CarMarker';
import { PlaceDot } from '../../map/vehicleMap/markers/PlaceDot';
import { a2AmarkerSelectedFromMap, resetA2aCars, setIsMarkerSelected } from '../../map/vehicleMap/selectVehicle';
import { OFFER_HEIGHT } from '../../vehicleCards/cardHeights';
import { A2AVehicleCardSheet } from '../card/A2AVehicleCardSheet';
import { ReserveA2AButton } from '../card/ReserveA2AButton';
import { resetsearchA2ASingle } from '../formActions';
import { useLabels } from '../labels';
import { CountBox } from './CountBox';
import type { ResultView, SearchA2AParking } from './resultTypes';
import { useSliderPosition } from './useSliderPosition';

const EDGE = 50;
const ABOVE_CARD = { top: -400, left: EDGE, right: EDGE, bottom: EDGE };
const BELOW_CAR = IS_IOS ? 0.83 : 0.43;
const BELOW_HEADER = 116;
const UNTIL_FRAMED = 1000;
const CLOSE_BY = { latitudeDelta: 0.02, longitudeDelta: 0.02 };
const CARD = [OFFER_HEIGHT];

const isRegion = (region: Partial<MapRegion>): region is MapRegion => !!region?.latitudeDelta;

/** The region that the map shows first: that of the results, else that of the form, else around the customer. */
function useFirstRegion(): MapRegion {
  const found = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.region);
  const asked = useAppSelector(({ v2planMyTripReducer }) => v2planMyTripReducer.region);
  const { userLat, userLng } = useAppSelector(({ location }) => location);
  if (isRegion(found)) return found;
  return isRegion(asked) ? asked : { latitude: userLat, longitude: userLng, ...CLOSE_BY };
}

function useSearchedPlace(): Coordinates | undefined {
  const { lastSearchedPos, isCurrentLocation } = useAppSelector((state) => state.v2planMyTripReducer);
  const { userLat, userLng } = useAppSelector(({ location }) => location);
  const [latitude, longitude] = lastSearchedPos?.lat ? [lastSearchedPos.lat, lastSearchedPos.long] : [userLat, userLng];
  return isCurrentLocation || !longitude ? undefined : { latitude, longitude };
}

function Station({ station, onPress }: { station: SearchA2AParking; onPress: (station: SearchA2AParking) => void }) {
  const label = useLabels();
  const count = station.cars?.length ?? 0;
  return (
    <Marker
      coordinate={station}
      svg={count > 1 ? mapPinIcons.clusterSame(numberInCluster(count), '#1F1F68') : mapPinIcons.carA2a()}
      label={`${count} ${label('station')}, ${station.cars?.[0]?.location?.address ?? ''}`}
      testID={`station ${station.id}`}
      onPress={() => onPress(station)}
    />
  );
}

interface StationMapProps {
  view: ResultView;
  cardRef: BottomSheetRef;
  isInstead?: boolean;
}

/** Shows the stations with free cars, or the car that was chosen in the list, with its card. */
export function StationMap({ view, cardRef, isInstead }: StationMapProps) {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const map = useRef<MapHandle>(null);
  const [isReady, setReady] = useState(false);
  const isCardOpen = useSliderPosition(-1) >= 0;
  const isSingle = view === 'mapSingalMarker';
  const [region] = useState(useFirstRegion());
  const searched = useSearchedPlace();
  const stations = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.resultSearchA2aForMap);
  const car = useAppSelector(({ v2showResultMapReducer }) => v2showResultMapReducer.cardCarsA2a[0]);
  const place = isSingle ? car?.location : undefined;

  const showCar = useCallback(() => {
    const edgePadding = { top: EDGE, left: EDGE, right: EDGE, bottom: height * BELOW_CAR };
    if (place) map.current?.fitToCoordinates([place], { edgePadding, animated: true });
  }, [place, height]);

  useEffect(() => {
    if (!isReady) return undefined;
    const timer = setTimeout(showCar, UNTIL_FRAMED);
    return () => clearTimeout(timer);
  }, [isReady, showCar]);

  const chooseStation = ({ cars = [], latitude, longitude }: SearchA2AParking) => {
    cardRef.current?.expand(1);
    map.current?.fitToCoordinates([{ latitude, longitude }], { edgePadding: ABOVE_CARD, animated: true });
    dispatch(a2AmarkerSelectedFromMap(cars));
  };

  const cardClosed = () => {
    dispatch(setIsMarkerSelected(false));
    if (isSingle) return;
    dispatch(resetA2aCars());
    dispatch(resetsearchA2ASingle());
  };

  return (
    <View style={styles.whole}>
      <AppMap ref={map} initialRegion={region} showsUserLocation onMapReady={() => setReady(true)}>
        {searched && <PlaceDot coordinate={searched} />}
        {!isSingle &&
          (stations as SearchA2AParking[]).map((station) => (
            <Station key={station.id} station={station} onPress={chooseStation} />
          ))}
        {place && (
          <CarMarker
            vehicleID={car.id}
            carType="a2A"
            coordinate={place}
            label={place.address ?? undefined}
            onPress={() => {
              showCar();
              cardRef.current?.expand(1);
            }}
          />
        )}
      </AppMap>
      <View pointerEvents="none" style={[styles.count, { top: top + BELOW_HEADER }]}>
        <CountBox isInstead={isInstead} />
      </View>
      <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <BottomSheetModalProvider>
          <A2AVehicleCardSheet ref={cardRef} wichScreenCallMe="a2aList" snapPoint={CARD} onUnmountCard={cardClosed} />
        </BottomSheetModalProvider>
      </View>
      {isCardOpen && <ReserveA2AButton wichScreenCallMe="a2aList" a2AVehicleCardRef={cardRef} />}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  count: { position: 'absolute', left: 0, right: 0 },
});
