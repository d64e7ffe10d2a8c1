import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BottomSheetRef } from '../../../navigation/appContext';
import { MID_TERM, MID_TERM_LOCATION } from '../../../navigation/routes';
import { navigate } from '../../../navigation/service';
import type { MapHandle } from '../../../platform/map';
import { getState, useAppDispatch, useAppSelector, type Coordinates, type Hub, type MapVehicle } from '../../../store';
import { useLabels } from '../labels';
import { AppMap } from './AppMap';
import {
  getFreeParkingSpots,
  getPolygonsFromServer,
  v2FetchVehiclesAndParkingSpots,
  WHOLE_REGION_ZOOM,
} from './fetchActions';
import { ParkingMarkers } from './layers/ParkingMarkers';
import { Polygons } from './layers/Polygons';
import { CityMarker } from './markers/CityMarker';
import { HubMarker } from './markers/HubMarker';
import { PlaceDot } from './markers/PlaceDot';
import { carTapped, stationTapped } from './taps';
import { useCameraRequests } from './useCameraRequests';
import { useClusters } from './useClusters';
import { useMapTimers } from './useMapTimers';
import { useRegionRoad } from './useRegionRoad';
import { VehicleMarkers } from './VehicleMarkers';

const firstSpan = { latitudeDelta: 0.01335, longitudeDelta: 0.000009 };
const citySpan = { latitudeDelta: 0.01935, longitudeDelta: 0.000013 };
const CLUSTER_ZOOM = 5;

interface V2MapProps {
  /** The card of one-way vehicles. */
  bottomSheetRef: BottomSheetRef;
  /** The card of round-trip cars. */
  a2AVehicleCardRef: BottomSheetRef;
  parkingSliderRef?: unknown;
}

/** The map of the home screen, with all vehicles in the visible part of the town. */
export const V2Map = memo(function V2Map({ bottomSheetRef, a2AVehicleCardRef }: V2MapProps) {
  const dispatch = useAppDispatch();
  const map = useRef<MapHandle>(null);
  const [isReady, setIsReady] = useState(false);
  const [initialRegion] = useState(() => {
    const { userLat, userLng } = getState().location;
    return { latitude: userLat, longitude: userLng, ...firstSpan };
  });

  const { region, ...regionEvents } = useRegionRoad(map);
  const { areCitiesShown, zoom, features } = useClusters(region);
  useCameraRequests(map, isReady, { bottomSheetRef, a2AVehicleCardRef });
  useMapTimers(region);

  const label = useLabels();
  const isMarkerSelected = useAppSelector((state) => state.v2showResultMapReducer.isMarkerSelected);
  const points = useAppSelector(({ v2MapReducer }) => v2MapReducer.points);
  const hubs = useAppSelector(({ v2MapReducer }) => v2MapReducer.hubs);
  const address = useAppSelector(({ v2MapReducer }) => v2MapReducer.address);
  const searched = useAppSelector((state) => state.v2planMyTripReducer.lastSearchedPos);

  const latestRegion = useRef(region);
  useEffect(() => {
    latestRegion.current = region;
  }, [region]);

  const zoomIn = useCallback((place: Coordinates) => {
    const { latitudeDelta, longitudeDelta } = latestRegion.current ?? firstSpan;
    map.current?.animateToRegion({
      ...place,
      latitudeDelta: latitudeDelta / CLUSTER_ZOOM,
      longitudeDelta: longitudeDelta / CLUSTER_ZOOM,
    });
  }, []);

  const selectVehicle = useCallback(
    (vehicle: MapVehicle) =>
      dispatch(vehicle.cars ? stationTapped(vehicle, map, a2AVehicleCardRef) : carTapped(vehicle, map, bottomSheetRef)),
    [dispatch, a2AVehicleCardRef, bottomSheetRef],
  );

  const goToCity = useCallback(
    (place: Coordinates) => {
      if (getState().admin.settings?.getAllVehicles) {
        dispatch(v2FetchVehiclesAndParkingSpots({ coords: place }, WHOLE_REGION_ZOOM));
      }
      map.current?.animateToRegion({ ...place, ...citySpan });
    },
    [dispatch],
  );

  const openHub = useCallback(
    (selectedHub: Hub) => navigate(MID_TERM, { screen: MID_TERM_LOCATION, params: { selectedHub } }),
    [],
  );

  function onMapReady() {
    dispatch(getPolygonsFromServer());
    setIsReady(true);
    const { admin, location } = getState();
    const { userLat: latitude, userLng: longitude } = location;
    if (admin.settings?.getAllVehicles) {
      dispatch(v2FetchVehiclesAndParkingSpots({ coords: { latitude, longitude } }, WHOLE_REGION_ZOOM));
    }
    getFreeParkingSpots(latitude, longitude, dispatch);
  }

  return (
    <View style={styles.ground}>
      <AppMap
        ref={map}
        initialRegion={initialRegion}
        showsUserLocation
        gestures={!isMarkerSelected}
        onMapReady={onMapReady}
        {...regionEvents}
      >
        {isReady && <ParkingMarkers bottomSheetRef={bottomSheetRef} mapRef={map} />}
        {areCitiesShown
          ? points?.map((point) => (
              <CityMarker key={`${point.latitude},${point.longitude}`} {...point} onPress={goToCity} />
            ))
          : zoom > 0 && <VehicleMarkers features={features} onClusterPress={zoomIn} onVehiclePress={selectVehicle} />}
        {Array.isArray(hubs) &&
          hubs.map((hub) => (
            <HubMarker
              key={`${hub.latitude},${hub.longitude}`}
              hub={hub}
              label={`${label('hub')}, ${hub.address}`}
              onPress={openHub}
            />
          ))}
        {isReady && <Polygons />}
        {isReady && searched.lat && searched.long ? (
          <PlaceDot coordinate={{ latitude: searched.lat, longitude: searched.long }} />
        ) : null}
        {isReady && address?.longitude ? <PlaceDot coordinate={address} /> : null}
      </AppMap>
    </View>
  );
});

const styles = StyleSheet.create({ ground: { ...StyleSheet.absoluteFill, backgroundColor: '#f5f5f5' } });
