import { useEffect, useImperativeHandle, type ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

import type { MapHandle, MapRegion, MapViewProps, MarkerProps, PolygonProps } from './types';

/** The map in tests: a test can move it, and read where the app moved it. */
export const scriptedMap = {
  /** The movements that the app asked for, the latest last. */
  moves: [] as { how: keyof MapHandle; to: unknown; options?: unknown }[],
  bounds: { northEast: { latitude: 32.072, longitude: 34.787 }, southWest: { latitude: 32.058, longitude: 34.779 } },
  /** Acts as if the customer had moved the map. */
  settle: (_region: MapRegion) => {},
  reset() {
    scriptedMap.moves.length = 0;
  },
};

function MapView({ ref, onMapReady, onRegionChange, onRegionChangeComplete, gestures = true, children }: MapViewProps) {
  useEffect(() => {
    scriptedMap.settle = (region) => {
      onRegionChange?.(region);
      onRegionChangeComplete?.(region);
    };
  });
  // Once, like a real map.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useEffect(() => void onMapReady?.(), []);
  useImperativeHandle(ref, () => ({
    getMapBoundaries: async () => scriptedMap.bounds,
    animateToRegion: (to, options) => void scriptedMap.moves.push({ how: 'animateToRegion', to, options }),
    animateCamera: (to, options) => void scriptedMap.moves.push({ how: 'animateCamera', to, options }),
    fitToCoordinates: (to, options) => void scriptedMap.moves.push({ how: 'fitToCoordinates', to, options }),
  }));
  return (
    <View testID="map" accessibilityState={{ disabled: !gestures }}>
      {children}
    </View>
  );
}

const Marker = ({ onPress, label, testID = 'marker', svg, children }: MarkerProps) => (
  <Pressable testID={testID} accessibilityLabel={label} onPress={onPress}>
    {svg ? <Text>{/<text[^>]*>([^<]*)/.exec(svg)?.[1]}</Text> : children}
  </Pressable>
);

const Polygon = ({ onPress, strokeColor }: PolygonProps) => (
  <Pressable testID={`polygon ${strokeColor}`} onPress={onPress} />
);

const Nothing = (): ReactNode => null;

export const map = {
  MapView,
  Marker,
  Polygon,
  Polyline: Nothing,
  Circle: Nothing,
} as unknown as typeof import('./index');
