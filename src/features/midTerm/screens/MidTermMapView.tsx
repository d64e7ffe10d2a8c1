import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TavroText, useTexts } from '../../../components';
import type { BottomSlideHandle } from '../../../components/sheet/BottomSlide';
import { Actions } from '../../../navigation/service';
import type { MapHandle } from '../../../platform/map';
import { useAppDispatch, useAppSelector, type Hub } from '../../../store';
import { AppMap } from '../../map/vehicleMap/AppMap';
import { HubMarker } from '../../map/vehicleMap/markers/HubMarker';
import { dropQuestion } from '../actions';
import { CarSlider } from '../car/CarSlider';
import { RentalHeader } from '../RentalHeader';

const span = (degrees: number) => ({ latitudeDelta: degrees, longitudeDelta: degrees });
/** Moves the map's middle south, so that the car is a little above it. */
const SOUTH = 0.0003;
const MOVE = 2000;
const UNTIL_SECOND_MOVE = 1000;
const UNTIL_OPEN = 200;

/** Shows the chosen car on the map. */
export default function MidTermMapView() {
  const text = useTexts();
  const map = useRef<MapHandle>(null);
  const sheet = useRef<BottomSlideHandle>(null);
  const { car, selectedHub } = useAppSelector(({ midTermReducer }) => midTermReducer);
  const { latitude = selectedHub.latitude ?? 0, longitude = selectedHub.longitude ?? 0 } = car?.location ?? {};
  const [initialRegion] = useState({ latitude, longitude, ...span(0.009) });
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => () => timers.current.forEach(clearTimeout), []);
  const dispatch = useAppDispatch();
  useEffect(() => () => dispatch(dropQuestion()), [dispatch]);

  const showCar = () => {
    if (!car?.location) return;
    const place = { latitude: latitude - SOUTH, longitude };
    map.current?.animateToRegion({ ...place, ...span(0.002) }, MOVE);
    timers.current.push(
      setTimeout(() => map.current?.animateToRegion({ ...place, ...span(0.001) }, MOVE), UNTIL_SECOND_MOVE),
    );
  };
  const openSheet = () => timers.current.push(setTimeout(() => sheet.current?.expand(), UNTIL_OPEN));

  return (
    <>
      <RentalHeader
        renderRight={
          <TavroText onPress={() => Actions.pop()} style={styles.link}>
            {text('header_a2a_result_list')}
          </TavroText>
        }
      />
      <View style={styles.map}>
        <AppMap ref={map} initialRegion={initialRegion} onMapReady={showCar}>
          {car?.location && (
            <HubMarker hub={car.location as Hub} label={car.location.address ?? ''} onPress={openSheet} />
          )}
        </AppMap>
      </View>
      <CarSlider sheet={sheet} />
    </>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1, marginTop: -20 },
  link: { padding: 8, color: 'white', textDecorationLine: 'underline' },
});
