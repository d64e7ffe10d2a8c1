import { memo } from 'react';

import { CITY_EDITION, overRideBundleId } from '../../../../core/editions';
import { mapPinIcons } from '../../../../icons';
import { Marker } from '../../../../platform/map';
import type { Coordinates } from '../../../../store';

const pin = overRideBundleId === CITY_EDITION ? mapPinIcons.clusterDiffrentQrl : mapPinIcons.clusterDiffrent;

interface ClusterMarkerProps extends Coordinates {
  label: string;
  onPress: (place: Coordinates) => void;
}

/** Stands for vehicles that lie too close to be told apart. */
export const ClusterMarker = memo(function ClusterMarker({ latitude, longitude, label, onPress }: ClusterMarkerProps) {
  const place = { latitude, longitude };
  return <Marker coordinate={place} svg={pin(label)} zIndex={2} onPress={() => onPress(place)} testID="cluster" />;
});
