import { useEffect, useRef, useState, type RefObject } from 'react';
import { Dimensions } from 'react-native';

import type { MapBounds, MapHandle, MapRegion } from '../../../platform/map';
import { useAppDispatch, useAppSelector } from '../../../store';
import { returnbBox, returnZoom } from './clustering';
import { v2FetchVehiclesAndParkingSpots, WHOLE_REGION_ZOOM } from './fetchActions';

const HOME = 'main';
const SETTLED_AFTER = 1000;

/**
 * How far beyond the visible part vehicles are kept, for the clusters at its edge. Without them each small movement
 * would change half of the clusters.
 */
const MARGIN = 0.25;

/** The zoom is computed for the size that the window had when the app opened. */
export const windowSize = Dimensions.get('window');

function withMargin({ northEast, southWest }: MapBounds): MapBounds {
  const high = MARGIN * (northEast.latitude - southWest.latitude);
  const wide = MARGIN * (northEast.longitude - southWest.longitude);
  return {
    northEast: { latitude: northEast.latitude + high, longitude: northEast.longitude + wide },
    southWest: { latitude: southWest.latitude - high, longitude: southWest.longitude - wide },
  };
}

/**
 * Follows the map: keeps the region at which it came to rest, and loads the vehicles there, unless the operator has all
 * of a region's vehicles loaded at once.
 */
export function useRegionRoad(map: RefObject<MapHandle | null>) {
  const dispatch = useAppDispatch();
  const isAllFetched = useAppSelector(({ admin }) => !!admin.settings?.getAllVehicles);
  const [region, setRegion] = useState<MapRegion | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasFetched = useRef(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  // Loads again when the customer comes back to the map, from another page or from another app: a vehicle may be
  // reserved now, or much time has passed.
  const isSeen = useAppSelector(
    ({ navigator, mainReducer }) =>
      mainReducer.appState !== 'background' && (!navigator.scene || navigator.scene === HOME),
  );
  const wasSeen = useRef(isSeen);
  useEffect(() => {
    const isBack = isSeen && !wasSeen.current;
    wasSeen.current = isSeen;
    if (!isBack || !region) return;
    if (isAllFetched) dispatch(v2FetchVehiclesAndParkingSpots({ coords: region }, WHOLE_REGION_ZOOM));
    else fetchVehicles(region);
  });

  async function fetchVehicles(settled: MapRegion) {
    const visible = await map.current?.getMapBoundaries().catch(() => null);
    const zoom = returnZoom(windowSize.width, windowSize.height, returnbBox(settled));
    const { latitude, longitude } = settled;
    dispatch(v2FetchVehiclesAndParkingSpots({ coords: { latitude, longitude } }, zoom, visible && withMargin(visible)));
    setRegion(settled);
  }

  function onRegionChangeComplete(settled: MapRegion) {
    if (isAllFetched) {
      setRegion(settled);
      return;
    }
    clearTimeout(timer.current);
    timer.current = setTimeout(() => fetchVehicles(settled), hasFetched.current ? SETTLED_AFTER : 0);
    hasFetched.current = true;
  }

  // The first movement counts as a settled one, so that the map doesn't wait for its first vehicles.
  return { region, onRegionChangeComplete, onRegionChange: region ? undefined : onRegionChangeComplete };
}
