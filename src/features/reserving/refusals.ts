import { showCustomMessage } from '../../core/messages';
import { UserRepository, type Refusal, type Refusals } from '../../data';
import { navigate, type RouteName } from '../../navigation/service';
import { GeneralActionTypes, ReservedCarActionTypes, type VehicleDetails } from '../../store';
import { v2FetchVehiclesAndParkingSpots } from '../map/vehicleMap/fetchActions';
import { saveSelectedMarkerObject, setShowUpdateDriverLicensePopup } from '../registration/upgradeFields';
import {
  driverExceedReservationsLimitPopup,
  driverExceedReservationsLimitPopupPayingCustomer,
  preAuthorizationFailPopup,
  showPlanDoesNotMatchPopup,
} from './popupFlags';

const AFTER_LICENSE_CHECK = 1200;

const page = (route: RouteName, params: object) => () => navigate(route, params);

const wrongRatePlan = page('wrongRatePlan', { wantedService: 'A2A' });

/** What the server's refusals lead to before a reservation is created. */
export const checkRefusals: Refusals = {
  4338: wrongRatePlan,
  4412: ({ dispatch }) => dispatch(setShowUpdateDriverLicensePopup(true)),
  4414: page('finishUDLFail', { errorNum: 4414 }),
  7088: wrongRatePlan,
};

/**
 * The price plan lacks this kind of trip. The popup opens also when the customer has begun an upgrade elsewhere, which
 * the app can't continue.
 */
export const planMismatch =
  (after?: number): Refusal =>
  ({ open }) =>
    open(showPlanDoesNotMatchPopup(true), after);

export const cardMissing: Refusal = async ({ error, getState, open }) => {
  const isOffered = getState().admin.settings?.addCreditCardFlag;
  const isPaying = isOffered && (await UserRepository.getUserData()).data?.accountDetails;
  if (isPaying) open({ type: GeneralActionTypes.SHOW_ADD_CREDIT_CARD_POPUP_CREATE_RESERVATION }, 0);
  else showCustomMessage(error);
};

const tooManyRides: Refusal = ({ getState, open }) => {
  const { admin, db } = getState();
  if (!db.user?.accountDetails || !admin.settings?.upgradePricePlanFlag) {
    open(driverExceedReservationsLimitPopup(true));
    return;
  }
  open((dispatch) => {
    dispatch(saveSelectedMarkerObject());
    dispatch(driverExceedReservationsLimitPopupPayingCustomer(true));
  });
};

const ZOOM_AROUND_THE_CAR = 11;

const vehicleTaken =
  (car: VehicleDetails): Refusal =>
  ({ error, dispatch }) => {
    showCustomMessage(error);
    return dispatch(v2FetchVehiclesAndParkingSpots({ coords: car.location }, ZOOM_AROUND_THE_CAR, {}));
  };

/** What the server's refusals lead to when a one-way vehicle is reserved. */
export const createRefusals = (car: VehicleDetails): Refusals => ({
  4000: vehicleTaken(car),
  4004: cardMissing,
  4052: {
    show: {
      type: ReservedCarActionTypes.LICENSE_TYPE_POPUP_ERROR,
      licenseTypePopupErrorVisble: true,
      licenseErrorNumber: 4052,
    },
    after: AFTER_LICENSE_CHECK,
  },
  4318: tooManyRides,
  4320: { show: { type: ReservedCarActionTypes.MINUTES_RESTRICTION_POPUP_ERROR } },
  4338: planMismatch(),
  4343: { show: preAuthorizationFailPopup(true) },
  4352: planMismatch(),
});
