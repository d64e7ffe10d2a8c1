import { showCustomMessage } from '../../core/messages';
import { ReservationRepository, UserRepository, type Refusal, type Refusals } from '../../data';
import { navigate, reset, type RouteName } from '../../navigation/service';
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

/** The server's codes against the wish to reserve, told before anything is created. */
export const checkRefusals: Refusals = {
  4338: wrongRatePlan,
  4412: ({ dispatch }) => dispatch(setShowUpdateDriverLicensePopup(true)),
  4414: page('finishUDLFail', { errorNum: 4414 }),
  7088: wrongRatePlan,
};

const UPGRADE_DONE = 3;
const doneUpgrades: Record<number, RouteName> = { 4: 'whatsNextUpgrade', 6: 'whatsNextShortUpgrade' };
const openUpgrades: Record<number, RouteName> = { 3: 'upgradeFlow', 4: 'upgradeFlow', 6: 'shortUpgradeFlow' };

/** Leads to the upgrade that a customer has begun. */
export function upgradeUserCases(upgradeType: number) {
  if (openUpgrades[upgradeType]) navigate(openUpgrades[upgradeType]);
  else reset();
}

/** The plan lacks this kind of trip: leads to an upgrade that was begun, else says so. */
export const planMismatch =
  (after?: number): Refusal =>
  async ({ open }) => {
    const { upgradeType = 0, upgradeStatusTypeId } = await ReservationRepository.getUpgrade();
    if (upgradeStatusTypeId === UPGRADE_DONE && doneUpgrades[upgradeType]) navigate(doneUpgrades[upgradeType]);
    else if (upgradeType > 0) upgradeUserCases(upgradeType);
    else open(showPlanDoesNotMatchPopup(true), after);
  };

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

/** The server's codes against creating a one-way reservation of this vehicle. */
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
