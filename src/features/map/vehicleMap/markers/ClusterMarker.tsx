import { memo } from 'react';

import { isCity } from '../../../../core/editions';
import { mapPinIcons } from '../../../../icons';
import { Marker } from '../../../../platform/map';
import type { Coordinates } from '../../../../store';

const pin = isCity ? mapPinIcons.clusterDiffrentQrl : mapPinIcons.clusterDiffrent;

/** The size of the digits, by the length of the number. */
const letters: Record<number, number> = { 4: 13, 5: 11 };

function pinWith(count: string) {
  const size = letters[count.length];
  return size ? pin(count).replace(/font-size="\d+"/, `font-size="${size}"`) : pin(count);
}

interface ClusterMarkerProps extends Coordinates {
  count: string;
  label: string;
  onPress: (place: Coordinates) => void;
}

/** Stands for vehicles that are too close to each other to be shown alone. */
export const ClusterMarker = memo(function ClusterMarker({
  latitude,
  longitude,
  count,
  label,
  onPress,
}: ClusterMarkerProps) {
  const place = { latitude, longitude };
  return (
    <Marker
      coordinate={place}
      svg={pinWith(count)}
      zIndex={2}
      onPress={() => onPress(place)}
      label={label}
      testID="cluster"
    />
  );
});
