import { StyleSheet } from 'react-native';
import NativeMap from 'react-native-maps';

import type { MapViewProps } from '../types';

const PRESS_ON_BARE_MAP = 'press';

/** Google's map on Android, Apple's on iOS. */
export function MapView({ ref, mapStyle, gestures = true, language: _phonesOwn, onPress, ...props }: MapViewProps) {
  return (
    <NativeMap
      {...props}
      ref={ref as React.Ref<NativeMap>}
      style={StyleSheet.absoluteFill}
      googleRenderer="LEGACY"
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
      // Android reports presses on markers and polygons here, too.
      onPress={onPress && (({ nativeEvent: { action, coordinate } }) => {
        if (action === PRESS_ON_BARE_MAP) onPress(coordinate);
      })}
    />
  );
}
