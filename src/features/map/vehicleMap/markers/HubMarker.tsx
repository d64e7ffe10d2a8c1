import { memo } from 'react';

import { Marker } from '../../../../platform/map';
import type { Hub } from '../../../../store';
import { picture } from '../pictures';

interface HubMarkerProps {
  hub: Hub;
  onPress: (hub: Hub) => void;
}

/** Where cars are rented for weeks. */
export const HubMarker = memo(function HubMarker({ hub, onPress }: HubMarkerProps) {
  return <Marker coordinate={hub} onPress={() => onPress(hub)} testID="hub" {...picture('hubImage')} />;
});
