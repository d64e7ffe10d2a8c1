import { memo } from 'react';

import { useAppSelector, type Coordinates, type MapVehicle } from '../../../store';
import { useLabels } from '../labels';
import { isCluster, type MapFeature, numberInCluster } from './clustering';
import { ClusterMarker } from './markers/ClusterMarker';
import { isSmall, markerKind } from './markers/markerKind';
import { VehicleMarker } from './markers/VehicleMarker';

const labels = { a2A: 'a2aCar', a2B: 'oneWayCar', moped: 'oneMoped', kickScooter: 'oneScooter' } as const;

interface VehicleMarkersProps {
  features: MapFeature[];
  onClusterPress: (place: Coordinates) => void;
  onVehiclePress: (vehicle: MapVehicle) => void;
}

/**
 * Draws clusters and single cars. Small vehicles show only within clusters, unless the operator wants them alone too.
 * The keys of the markers come from what they stand for, since the clusters' own numbers change with each refresh: so
 * only markers that have changed are drawn again.
 */
export const VehicleMarkers = memo(function VehicleMarkers({
  features,
  onClusterPress,
  onVehiclePress,
}: VehicleMarkersProps) {
  const label = useLabels();
  const areSmallShown = useAppSelector(({ admin }) => !!admin.settings?.showSingleSmallVehicles);
  return features.map((feature) => {
    if (isCluster(feature)) {
      const [longitude, latitude] = feature.geometry.coordinates;
      const count = numberInCluster(feature.properties.point_count);
      return (
        <ClusterMarker
          key={`cluster-${latitude},${longitude}`}
          latitude={latitude}
          longitude={longitude}
          count={count}
          label={`${count} ${label('cluster')}`}
          onPress={onClusterPress}
        />
      );
    }
    const { vehicle } = feature;
    if (isSmall(vehicle) && !areSmallShown) return null;
    const kind = label(labels[markerKind(vehicle)]);
    return (
      <VehicleMarker
        key={`${vehicle.cars ? 'a2A' : 'a2B'}${vehicle.id}`}
        vehicle={vehicle}
        label={vehicle.cars ? kind : `${kind}, ${vehicle.licencePlate}`}
        onPress={onVehiclePress}
      />
    );
  });
});
