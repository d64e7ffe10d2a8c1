import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SceneHeader } from '../../../components';
import { hp } from '../../../core/sizes';
import { Actions } from '../../../navigation/service';
import { Circle, type MapHandle } from '../../../platform/map';
import { getState, radarSpan, useAppDispatch, useAppSelector, type Coordinates } from '../../../store';
import { AppMap } from '../../map/vehicleMap/AppMap';
import { CenterIcon } from '../../map/vehicleMap/CenterIcon';
import { fill, stroke } from '../circleLook';
import { RadarBottomsheet } from '../RadarBottomsheet';
import { RadarCircle } from '../RadarCircle';
import { setLocation } from '../search';

const FLIGHT = 1000;
const FIRST_SPAN = { latitudeDelta: 0.3, longitudeDelta: 0.000002 };

const customer = (): Coordinates => {
  const { userLat, userLng } = getState().location;
  return { latitude: userLat, longitude: userLng };
};

/** Starts a search for cars that get free near a place, and shows it. */
export default function RadarMainPage() {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const { isActive, location, radius, radarId } = useAppSelector(({ radar }) => radar);
  const zoomLevel = radarSpan(radius);
  const map = useRef<MapHandle>(null);
  const [isReady, setReady] = useState(false);
  const [initialRegion] = useState(() => ({ ...customer(), ...FIRST_SPAN }));
  /** The share of the window that the map takes. The store keeps the span for a map in the whole window. */
  const [share, setShare] = useState(0.5);

  useEffect(() => {
    const { radar } = getState();
    if (!radar.isActive) dispatch(setLocation(customer(), radarSpan(radar.radius)));
  }, [dispatch]);

  const show = useCallback(
    (place: Coordinates | null) => {
      if (!place) return;
      const { latitude, longitude } = place;
      const region = { latitude, longitude, latitudeDelta: zoomLevel * share, longitudeDelta: 0.000001 };
      map.current?.animateToRegion(region, FLIGHT);
    },
    [zoomLevel, share],
  );
  useEffect(() => {
    if (isReady) show(location);
  }, [isReady, location, show]);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (nativeEvent.layout.height) setShare(nativeEvent.layout.height / hp(100));
  };

  return (
    <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.page}>
      <SceneHeader
        title={isActive ? 'active_radar_header_text' : 'set_radar_header_text'}
        onPress={() => Actions.pop()}
      />
      <View style={styles.ground} onLayout={measure}>
        <AppMap
          ref={map}
          initialRegion={initialRegion}
          showsUserLocation
          gestures={!isActive}
          onMapReady={() => setReady(true)}
          onPress={Keyboard.dismiss}
        >
          {isReady && isActive && location && <RadarCircle location={location} radius={radius} />}
          {isReady && !isActive && (
            <Circle
              center={location ?? customer()}
              radius={radius}
              strokeWidth={1}
              strokeColor={stroke}
              fillColor={fill}
            />
          )}
        </AppMap>
        <CenterIcon height="4%" positionStyle={styles.center} onPress={() => show(customer())} />
      </View>
      <Pressable accessible={false} onPress={Keyboard.dismiss} style={[styles.sheet, { paddingBottom: bottom + 16 }]}>
        <RadarBottomsheet
          id={radarId}
          {...{ radius, isActive, zoomLevel, location }}
          getUserToCurrentLocation={() => show(getState().radar.location)}
        />
      </Pressable>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The map reaches under the round corners of the boxes above and below it.
  ground: { flex: 1, marginVertical: -20, zIndex: -1 },
  center: { position: 'absolute', right: 12 },
  sheet: {
    paddingHorizontal: 24,
    paddingTop: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: 'white',
  },
});
