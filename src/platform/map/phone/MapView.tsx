import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import NativeMap from 'react-native-maps';

import type { MapHandle, MapViewProps } from '../types';
import { around } from './around';
import { isTaken } from './takenPress';

const PRESS_ON_BARE_MAP = 'press';

/** Google's map on Android, Apple's on iOS. */
export function MapView({ ref, mapStyle, gestures = true, language: _phonesOwn, onPress, ...props }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  useImperativeHandle(
    ref,
    (): MapHandle => ({
      getMapBoundaries: async () => map.current!.getMapBoundaries(),
      animateToRegion: (region, duration) => map.current?.animateToRegion(region, duration),
      animateCamera: (camera, options) => map.current?.animateCamera(camera, options),
      fitToCoordinates: (places, options) =>
        map.current?.fitToCoordinates(around(places, options.edgePadding), options),
    }),
    [],
  );
  return (
    <NativeMap
      {...props}
      ref={map}
      style={StyleSheet.absoluteFill}
      // The app has no dark look, whatever the phone has.
      userInterfaceStyle="light"
      customMapStyle={mapStyle}
      // Apple's map takes no colours: this is its paler form.
      mapType={mapStyle ? 'mutedStandard' : 'standard'}
      showsPointsOfInterests={!mapStyle}
      showsMyLocationButton={false}
      showsCompass={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      scrollEnabled={gestures}
      zoomEnabled={gestures}
      rotateEnabled={gestures}
      pitchEnabled={gestures}
      // A press on a marker or a polygon comes here too.
      onPress={
        onPress &&
        (({ nativeEvent: { action, coordinate } }) => {
          if (action === PRESS_ON_BARE_MAP && !isTaken(coordinate)) onPress(coordinate);
        })
      }
    />
  );
}
