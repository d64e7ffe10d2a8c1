import { useEffect, useRef, useState, type RefObject } from 'react';
import { Dimensions } from 'react-native';

import type { MapHandle, MapRegion } from '../../../platform/map';
import { useAppDispatch, useAppSelector } from '../../../store';
import { returnbBox, returnZoom } from './clustering';
import { v2FetchVehiclesAndParkingSpots } from './fetchActions';

const SETTLED_AFTER = 1000;

/** Zoom is reckoned for the window as it was when the app opened. */
export const windowSize = Dimensions.get('window');

/**
 * Follows the map: keeps the region in which it came to rest and fetches the vehicles there, unless the whole
 * region's vehicles are fetched at once.
 */
export function useRegionRoad(map: RefObject<MapHandle | null>) {
  const dispatch = useAppDispatch();
  const isAllFetched = useAppSelector(({ admin }) => !!admin.settings?.getAllVehicles);
  const [region, setRegion] = useState<MapRegion | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  async function fetchVehicles(settled: MapRegion) {
    const boundaries = await map.current?.getMapBoundaries().catch(() => null);
    const zoom = returnZoom(windowSize.width, windowSize.height, returnbBox(settled));
    const { latitude, longitude } = settled;
    dispatch(v2FetchVehiclesAndParkingSpots({ coords: { latitude, longitude } }, zoom, boundaries));
    setRegion(settled);
  }

  function onRegionChangeComplete(settled: MapRegion) {
    if (isAllFetched) {
      setRegion(settled);
      return;
    }
    clearTimeout(timer.current);
    timer.current = setTimeout(() => fetchVehicles(settled), SETTLED_AFTER);
  }

  // The first movement counts as a settled one, so that the map doesn't wait for its first vehicles.
  return { region, onRegionChangeComplete, onRegionChange: region ? undefined : onRegionChangeComplete };
}
