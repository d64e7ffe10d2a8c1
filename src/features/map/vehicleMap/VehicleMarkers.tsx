import { memo } from 'react';

import { VehicleType } from '../../../core/operatorNumbers';
import type { Coordinates, MapVehicle } from '../../../store';
import { useLabels } from '../labels';
import { isCluster, type MapFeature, numberInCluster } from './clustering';
import { ClusterMarker } from './markers/ClusterMarker';
import { VehicleMarker } from './markers/VehicleMarker';

interface VehicleMarkersProps {
  features: MapFeature[];
  onClusterPress: (place: Coordinates) => void;
  onVehiclePress: (vehicle: MapVehicle) => void;
}

/**
 * Clusters and single cars; other vehicles show only within clusters. Each marker is known by what it stands for, so
 * that a refresh changes only those that changed: the clusters' own numbers are dealt anew each time.
 */
export const VehicleMarkers = memo(function VehicleMarkers({
  features,
  onClusterPress,
  onVehiclePress,
}: VehicleMarkersProps) {
  const label = useLabels();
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
    if (vehicle.vType !== VehicleType.car) return null;
    return (
      <VehicleMarker
        key={`${vehicle.cars ? 'a2A' : 'a2B'}${vehicle.id}`}
        vehicle={vehicle}
        label={vehicle.cars ? label('a2aCar') : `${label('oneWayCar')}, ${vehicle.licencePlate}`}
        onPress={onVehiclePress}
      />
    );
  });
});
