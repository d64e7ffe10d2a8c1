import { memo } from 'react';

import { Marker } from '../../../../platform/map';
import type { Hub } from '../../../../store';
import { picture } from '../pictures';

interface HubMarkerProps {
  hub: Hub;
  label: string;
  onPress: (hub: Hub) => void;
}

/** A hub, where customers rent cars for weeks. */
export const HubMarker = memo(function HubMarker({ hub, label, onPress }: HubMarkerProps) {
  return <Marker coordinate={hub} onPress={() => onPress(hub)} label={label} testID="hub" {...picture('hubImage')} />;
});
