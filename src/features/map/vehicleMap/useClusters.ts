import { useEffect, useState } from 'react';

import { Actions } from '../../../navigation/service';
import type { MapRegion } from '../../../platform/map';
import { getState, useAppSelector } from '../../../store';
import { clustersIn, type Clusters } from './clustering';
import { windowSize } from './useRegionRoad';

const HOME = 'main';

const nothing: Clusters = { zoom: 0, areCitiesShown: false, features: [] };

/**
 * The markers to show for the vehicles. They don't change while another screen or the choice of a region covers the
 * map.
 */
export function useClusters(region: MapRegion | null) {
  const vehicles = useAppSelector(({ v2MapReducer }) => v2MapReducer.vehicles);
  const a2aCars = useAppSelector(({ quickFiltersReducer }) => quickFiltersReducer.a2aCars);
  const a2bCars = useAppSelector(({ quickFiltersReducer }) => quickFiltersReducer.a2bCars);
  const mopeds = useAppSelector(({ quickFiltersReducer }) => quickFiltersReducer.mopeds);
  const scooters = useAppSelector(({ quickFiltersReducer }) => quickFiltersReducer.scooters);
  const scene = useAppSelector(({ navigator }) => navigator.scene);
  const [clusters, setClusters] = useState(nothing);
  useEffect(() => {
    if (!region || Actions.currentScene() !== HOME || getState().mainReducer.showSelectYourReigonPopup) return;
    // While something covers the map its markers wait, so they can't be computed while drawing.
    // eslint-disable-next-line react-hooks/set-state-in-effect
    setClusters(clustersIn(region, vehicles, { a2aCars, a2bCars, mopeds, scooters }, windowSize));
  }, [region, vehicles, a2aCars, a2bCars, mopeds, scooters, scene]);
  return clusters;
}
