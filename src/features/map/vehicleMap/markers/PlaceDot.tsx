import { StyleSheet, View } from 'react-native';

import { Marker } from '../../../../platform/map';
import type { Coordinates } from '../../../../store';

/** Marks a place that the customer searched for. */
export const PlaceDot = ({ coordinate }: { coordinate: Coordinates }) => (
  <Marker coordinate={coordinate} zIndex={10}>
    <View style={styles.dot} />
  </Marker>
);

const styles = StyleSheet.create({ dot: { width: 14, height: 14, borderRadius: 7, backgroundColor: '#e62336' } });
