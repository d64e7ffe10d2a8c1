import { newestOnly } from '../../core/newest';
import { VehicleType } from '../../core/operatorNumbers';
import { PROJECT_TYPE_A2B } from '../../data';
import { navigate } from '../../navigation/service';
import type { Trace } from '../../platform/analytics';
import { MapActionTypes as Map, type AppThunk, type RootState, type VehicleDetails } from '../../store';
import { dropQuestion } from '../map/vehicleMap/afterLogin';
import { reservationInfoObject } from '../map/vehicleMap/reservationInfo';
import { beforeYouReserveNavigation, setIsScannedVehicle } from '../map/vehicleMap/scannedVehicle';
import { saveRegistrationSourcePage } from '../registration/onboardingFields';
import { createDepartureTimeAndReturnValue } from '../trip/returnTime';
import { checkCreate } from './checkCreate';
import { registrationRoute, sourcePage } from './registrationRoad';

const UPGRADE_WAITS = 1;

const inviteGuest =
  (car: VehicleDetails): AppThunk =>
  (dispatch, getState) => {
    const { registrationFlags = {}, regFlag = true } = getState().admin.settings;
    if (!regFlag) {
      navigate('newLogin');
    } else if (registrationFlags.shortDL || registrationFlags.long) {
      dispatch(saveRegistrationSourcePage(sourcePage(car.vType), false));
      navigate(registrationRoute(car.vType));
    } else {
      dispatch({ type: Map.OPEN_LOGIN_POPUP_PLAN_MY_TRIP, payload: car });
    }
  };

const reserveOneWay =
  (car: VehicleDetails, trace?: Trace | null): AppThunk =>
  (dispatch, getState) => {
    if (getState().ReserveVehicleWithQrReducer.isScannedVehicle) {
      dispatch(setIsScannedVehicle(false));
      dispatch(beforeYouReserveNavigation(car));
    } else if (car.vType === VehicleType.wind) {
      navigate('Scan');
    } else {
      dispatch({ type: Map.OPEN_A2B_RESERVER_CAR_POPUP, car });
      trace?.stop();
    }
  };

const bookRoundTrip =
  (car: VehicleDetails): AppThunk =>
  (_dispatch, getState) => {
    const { v2planMyTripReducer: form, db } = getState();
    const reservationInfo = reservationInfoObject(car, form.departureTime, createDepartureTimeAndReturnValue(form));
    const isReasonAsked = db.user?.drivingSettings?.enableReservationReason;
    navigate(isReasonAsked ? 'SecondaryDriverReason' : 'preBookingDetailsA2A', { reservationInfo });
  };

const nextWish = newestOnly();

/** Begins a wish to reserve. It ends when its card closes or shows another vehicle, or when the next one begins. */
function newWish(getState: () => RootState) {
  const isNewest = nextWish();
  const card = () => {
    const { v2showResultMapReducer: shown, v2vehicleCard } = getState();
    return String([shown.isMarkerSelected, shown.cardCars?.id, shown.cardCarsA2a?.[v2vehicleCard.currentIndex]?.id]);
  };
  const before = card();
  return () => isNewest() && card() === before;
}

const reserve =
  (car: VehicleDetails | null | undefined, trace?: Trace | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWanted = newWish(getState);
    if (!car?.vType) throw new Error('No vehicle to reserve');
    const { db } = getState();
    dispatch({ type: Map.SET_SELECTED_ASSET_BEFORE_LOGIN, payload: car });
    if (!db.user) {
      dispatch(inviteGuest(car));
      return;
    }
    const registrationSourcePage = sourcePage(car.vType);
    dispatch(saveRegistrationSourcePage(registrationSourcePage, false));
    const { personal, accountDetails } = db.user;
    if (personal?.businessTypeOrigin === 'subscription' && accountDetails?.upgradeStatus === UPGRADE_WAITS) {
      const params = { disableX: true, registrationSourcePage };
      navigate('subToSharingUpgradeFlow', { screen: 'STSWelcome', params });
      return;
    }
    if (!(await dispatch(checkCreate(car, isWanted)))) return;
    dispatch(car.tavroType === PROJECT_TYPE_A2B ? reserveOneWay(car, trace) : bookRoundTrip(car));
  };

/** Handles the reserve button of a card. It passes the vehicle, or false for the one on the one-way card. */
export const onReservationTapped =
  (vehicle: VehicleDetails | false = false, trace?: Trace | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dropQuestion();
    try {
      await dispatch(reserve(vehicle || getState().v2showResultMapReducer.cardCars, trace));
    } catch (error) {
      console.warn('Reserving ended early', error);
      dispatch({ type: Map.RESERVE_CAR_FAIL });
    }
  };
