import { useInterval } from '../../../core/utils';
import type { MapRegion } from '../../../platform/map';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { getCreditVehicleTypesForInterval } from '../../credit/vehicleTypeCredit';
import { getFreeParkingSpots } from './fetchActions';

const CREDIT_INTERVAL = 60_000;
const PARKING_INTERVAL = 20_000;

/** Runs a step when the screen has nothing else to do. */
const whenIdle = (step: () => void) => (globalThis.requestIdleCallback ?? setTimeout)(step);

/** Keeps the customer's credit and the free parking spots fresh, also while another screen covers the map. */
export function useMapTimers(region: MapRegion | null) {
  const dispatch = useAppDispatch();
  const parkingInterval = useAppSelector(({ admin }) => {
    const interval = admin.settings?.freeParkingIntervalTimer;
    return interval === undefined ? PARKING_INTERVAL : interval;
  });
  useInterval(() => dispatch(getCreditVehicleTypesForInterval(getState().db.user)), CREDIT_INTERVAL);
  useInterval(() => {
    whenIdle(() => {
      if (region?.latitude && region.longitude) getFreeParkingSpots(region.latitude, region.longitude, dispatch);
    });
  }, parkingInterval);
}
