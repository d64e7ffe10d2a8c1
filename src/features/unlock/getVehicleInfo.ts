import { A2B_FLOW_ID } from '../../core/operatorNumbers';
import type { FlowState } from '../../data';
import { reset } from '../../navigation/service';
import { RideActionTypes as Ride, type AppThunk, type ScannedVehicleInfo } from '../../store';
import { HOME, showVehicle } from '../map/vehicleMap/showVehicle';
import { lookUpCode, type Asker } from './lookUpCode';
import { isVehicleOf } from './submitVehicleCode';
import { unlockByCode } from './unlockByCode';

/** Shows the vehicle's card on the map: from there it is reserved like any other, after a question. */
const showCard =
  (vehicle: ScannedVehicleInfo): AppThunk =>
  (dispatch, getState) => {
    const region = getState().mainReducer.selectedRegion ?? null;
    const { userLat: latitude, userLng: longitude } = getState().location;
    const { isVehicleAvalible = false, isLicenseFit = false, isRegistrationFit = false } = vehicle;
    reset(HOME);
    dispatch({ type: Ride.SAVE_FIELDS_TO_CHECK_BEFORE_CREATE, isVehicleAvalible, isLicenseFit, isRegistrationFit });
    // Whoever has read its code stands beside it.
    const place = vehicle.location ?? { latitude, longitude };
    dispatch(showVehicle(place, vehicle, vehicle.tavroType ?? A2B_FLOW_ID, region, true));
  };

const isArrived = ({ mainStatus }: FlowState) => mainStatus !== 0;

/**
 * Leads from the code of a vehicle to its card, or where the customer has reserved it already, on to its ride. A code
 * alone never reserves anything. Resolves with whether it led anywhere.
 */
export const getVehicleInfo =
  (text: string, asker: Asker = {}): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const vehicle = await dispatch(lookUpCode(text, asker));
    if (!vehicle) return false;
    const trip = getState().tavroStateManager.tavroState.find((one) => isVehicleOf(one, vehicle, asker.isBoardCode));
    if (!trip) dispatch(showCard(vehicle));
    else if (isArrived(trip) && trip.projectId === A2B_FLOW_ID) await dispatch(unlockByCode(trip, asker.isWanted));
    else trip.routToScreen?.(trip.scene);
    return true;
  };
