import { useCallback, useEffect, useRef, type RefObject } from 'react';

import { A2BcalcState, MainStatusEnum, PROJECT_TYPE_A2B } from '../../../data';
import type { BottomSheetRef } from '../../../navigation/appContext';
import type { MapHandle } from '../../../platform/map';
import { getState, useAppDispatch, useAppSelector, type Coordinates } from '../../../store';
import { getDeviceLocation } from '../../position/deviceLocation';
import { LocationManager, type Position } from '../../position/locationManager';
import { clearAddress } from './addressActions';
import { centerMapToCurrentLocation } from './centerMap';
import { selectedParkingMarker } from './layerActions';
import { setScannedVehicleCoords } from './scannedVehicle';
import { centerMarkerAboveTicket } from './taps';

const FLIGHT = 1250;
const STEP = 1000;
const NEAR = { pitch: 0, altitude: 1500, zoom: 18 };
const AROUND_CUSTOMER = { ...NEAR, altitude: 2750 };
/** As much of the town as when the map opens, since the customer may look for the next vehicle. */
const AFTER_RIDE = { ...AROUND_CUSTOMER, zoom: 16 };

const UPGRADE_DONE = 'STSsuccess';

const isFound = (position: unknown): position is Position => !!position && 'coords' in (position as object);

/**
 * Finds the customer after a tap on the button. A refused permission is asked for again, since the customer wants to be
 * found now.
 */
async function findCustomer() {
  const position = await LocationManager.getCurrentPosition();
  if (isFound(position)) return position;
  await LocationManager.requestPermission();
  const found = await LocationManager.getCurrentPosition();
  return isFound(found) ? found : undefined;
}

interface Sheets {
  bottomSheetRef: BottomSheetRef;
  a2AVehicleCardRef: BottomSheetRef;
}

/** Runs steps after a delay, unless the map has gone by then. */
function useLater() {
  const waiting = useRef(new Set<ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const steps = waiting.current;
    return () => steps.forEach(clearTimeout);
  }, []);
  return useCallback((step: () => void, delay: number) => void waiting.current.add(setTimeout(step, delay)), []);
}

/** Moves the map's camera when other parts of the app ask for this through the store. */
export function useCameraRequests(map: RefObject<MapHandle | null>, isReady: boolean, sheets: Sheets) {
  const { bottomSheetRef, a2AVehicleCardRef } = sheets;
  const dispatch = useAppDispatch();
  const later = useLater();
  const isCustomerWanted = useAppSelector((state) => state.v2planMyTripReducer.isCenterMapToCurrentLocation);
  const searched = useAppSelector((state) => state.v2planMyTripReducer.searchedLocation);
  const address = useAppSelector((state) => state.v2MapReducer.address);
  const found = useAppSelector((state) => state.ReserveVehicleWithQrReducer.scannedVehicleCoords);
  const prevScene = useAppSelector((state) => state.navigator.prevScene);
  const carBeforeLogin = useAppSelector((state) => state.v2showResultMapReducer.selectedCarBeforeLogin);

  useEffect(() => {
    if (!isReady || !isCustomerWanted) return;
    findCustomer()
      .then((position) => {
        if (!position?.coords.longitude) {
          dispatch(getDeviceLocation());
          return;
        }
        map.current?.animateCamera({ center: position.coords, ...AROUND_CUSTOMER }, { duration: FLIGHT });
      })
      .catch((error: unknown) => console.warn('The map doesn’t know where to go', error))
      // Done also without a position, since the button wouldn't work again otherwise.
      .finally(() => dispatch(centerMapToCurrentLocation(false)));
  }, [isReady, isCustomerWanted, map, dispatch]);

  useEffect(() => {
    if (!isReady || !searched?.lat || !searched.long) return;
    const center = { latitude: searched.lat, longitude: searched.long };
    map.current?.animateCamera({ center, ...NEAR }, { duration: FLIGHT });
  }, [isReady, searched, map]);

  useEffect(() => {
    if (!isReady || !address?.latitude || !address.longitude) return;
    map.current?.animateCamera({ center: address, ...NEAR }, { duration: FLIGHT });
    later(() => dispatch(clearAddress()), STEP);
  }, [isReady, address, map, dispatch, later]);

  useEffect(() => {
    if (!isReady || !found) return;
    const place: Coordinates = found;
    dispatch(setScannedVehicleCoords(null));
    // A parking would cover the vehicle's card, and the card of a station would take it along.
    dispatch(selectedParkingMarker(null));
    a2AVehicleCardRef.current?.collapse();
    later(() => dispatch(centerMarkerAboveTicket(map, place)), STEP);
    later(() => bottomSheetRef.current?.expand(1), 2 * STEP);
  }, [isReady, found, map, bottomSheetRef, a2AVehicleCardRef, dispatch, later]);

  // A one-way ride ends elsewhere than it began, and the map has stood still meanwhile.
  const isRiding = useAppSelector(
    ({ tavroStateManager }) =>
      A2BcalcState.filterState(tavroStateManager.tavroState)?.mainStatus === MainStatusEnum.Active,
  );
  const wasRiding = useRef(isRiding);
  useEffect(() => {
    const isOver = wasRiding.current && !isRiding;
    wasRiding.current = isRiding;
    if (!isOver) return;
    LocationManager.mayLocate().then((isAllowed) => {
      const { userLat: latitude, userLng: longitude, isAssumed } = getState().location;
      // Without the permission the last known position may be that of yesterday.
      if (!isAllowed || isAssumed) return;
      map.current?.animateCamera({ center: { latitude, longitude }, ...AFTER_RIDE }, { duration: FLIGHT });
    }, console.warn);
  }, [isRiding, map]);

  const lastScene = useRef(prevScene);
  useEffect(() => {
    if (lastScene.current === prevScene) return;
    lastScene.current = prevScene;
    if (prevScene !== UPGRADE_DONE || !carBeforeLogin) return;
    const card = carBeforeLogin.tavroType === PROJECT_TYPE_A2B ? bottomSheetRef : a2AVehicleCardRef;
    card.current?.expand(1);
  }, [prevScene, carBeforeLogin, bottomSheetRef, a2AVehicleCardRef]);
}
