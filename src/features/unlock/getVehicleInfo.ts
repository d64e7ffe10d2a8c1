import { eventBus } from '../../core/eventBus';
import { A2B_FLOW_ID } from '../../core/operatorNumbers';
import type { FlowState } from '../../data';
import { Actions, reset } from '../../navigation/service';
import { RideActionTypes as Ride, type AppThunk, type ScannedVehicleInfo } from '../../store';
import { markerSelected } from '../map/vehicleMap/selectVehicle';
import { lookUpCode } from './lookUpCode';
import { setScannedVehicleCoords } from './scannedVehicle';
import { unlockByCode } from './submitVehicleCode';

const HOME = 'main';
/** The map has reached the vehicle by then. */
const UNTIL_CARD = 3000;

let latest = 0;

/** Shows the vehicle's card on the map: from there it is reserved like any other, after a question. */
const showCard =
  (vehicle: ScannedVehicleInfo): AppThunk =>
  (dispatch, getState) => {
    const region = getState().mainReducer.selectedRegion ?? null;
    const { isVehicleAvalible = false, isLicenseFit = false, isRegistrationFit = false } = vehicle;
    reset(HOME);
    if (vehicle.location) dispatch(setScannedVehicleCoords(vehicle.location));
    dispatch({ type: Ride.SAVE_FIELDS_TO_CHECK_BEFORE_CREATE, isVehicleAvalible, isLicenseFit, isRegistrationFit });
    const wish = ++latest;
    setTimeout(() => {
      if (wish !== latest || Actions.currentScene() !== HOME) return;
      eventBus.emit('hideBottomNavigationListener', true);
      dispatch(markerSelected(vehicle, vehicle.tavroType ?? A2B_FLOW_ID, region, true));
    }, UNTIL_CARD);
  };

const isArrived = ({ mainStatus }: FlowState) => mainStatus !== 0;

/**
 * Leads from the code of a vehicle to its card, or where the customer has reserved it already, on to its ride. A code
 * alone never reserves anything. Resolves with whether it led anywhere.
 */
export const getVehicleInfo =
  (text: string, isScanned = false, isBoardCode = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const vehicle = await dispatch(lookUpCode(text, isScanned, isBoardCode));
    if (!vehicle) return false;
    const trip = getState().tavroStateManager.tavroState.find(({ carId }) => carId === vehicle.id);
    if (!trip) dispatch(showCard(vehicle));
    else if (isArrived(trip) && trip.projectId === A2B_FLOW_ID) await dispatch(unlockByCode(trip));
    else trip.routToScreen?.(trip.scene);
    return true;
  };
