import { showCustomMessage } from '../../../core/messages';
import { ReservationRepository, UserRepository } from '../../../data';
import { navigate, reset } from '../../../navigation/service';
import {
  GeneralActionTypes,
  ReservedCarActionTypes,
  type Action,
  type AppDispatch,
  type AppThunk,
  type RootState,
  type VehicleDetails,
} from '../../../store';
import { saveSelectedMarkerObject, setShowUpdateDriverLicensePopup } from '../../registration/upgradeFields';
import { v2FetchVehiclesAndParkingSpots } from '../vehicleMap/fetchActions';
import {
  driverExceedReservationsLimitPopup,
  driverExceedReservationsLimitPopupPayingCustomer,
  preAuthorizationFailPopup,
  showPlanDoesNotMatchPopup,
} from './popupFlags';

interface Refused {
  error: unknown;
  /** The vehicle that can't be had. */
  car?: VehicleDetails;
  dispatch: AppDispatch;
  getState: () => RootState;
  /** Opens a popup once the screen before it has closed. */
  open(popup: Action | AppThunk): void;
}

interface Answer {
  effect(refused: Refused): unknown;
  /** How long a popup waits. */
  delay?: number;
}

type Answers = Record<number, Answer>;

const SOON = 1000;
const AFTER_LICENSE_CHECK = 1200;

const popup = (flag: Action, delay = SOON): Answer => ({ delay, effect: ({ open }) => open(flag) });
const page = (route: string, params: object): Answer => ({ effect: () => navigate(route, params) });

const wrongRatePlan = page('wrongRatePlan', { wantedService: 'A2A' });

/** The server's codes against the wish to reserve, told before anything is created. */
export const checkRefusals: Answers = {
  4338: wrongRatePlan,
  4412: { effect: ({ dispatch }) => dispatch(setShowUpdateDriverLicensePopup(true)) },
  4414: page('finishUDLFail', { errorNum: 4414 }),
  7088: wrongRatePlan,
};

const UPGRADE_DONE = 3;
const doneUpgrades: Record<number, string> = { 4: 'whatsNextUpgrade', 6: 'whatsNextShortUpgrade' };
const openUpgrades: Record<number, string> = { 3: 'upgradeFlow', 4: 'upgradeFlow', 6: 'shortUpgradeFlow' };

/** Leads to the upgrade that a customer has begun. */
export function upgradeUserCases(upgradeType: number) {
  if (openUpgrades[upgradeType]) navigate(openUpgrades[upgradeType]);
  else reset();
}

const planMismatch: Answer = {
  delay: SOON,
  async effect({ open }) {
    const { upgradeType = 0, upgradeStatusTypeId } = await ReservationRepository.getUpgrade();
    if (upgradeStatusTypeId === UPGRADE_DONE && doneUpgrades[upgradeType]) navigate(doneUpgrades[upgradeType]);
    else if (upgradeType > 0) upgradeUserCases(upgradeType);
    else open(showPlanDoesNotMatchPopup(true));
  },
};

const cardMissing: Answer = {
  delay: 0,
  async effect({ error, getState, open }) {
    const isOffered = getState().admin.settings?.addCreditCardFlag;
    const isPaying = isOffered && (await UserRepository.getUserData()).data?.accountDetails;
    if (isPaying) open({ type: GeneralActionTypes.SHOW_ADD_CREDIT_CARD_POPUP_CREATE_RESERVATION });
    else showCustomMessage(error);
  },
};

const tooManyRides: Answer = {
  delay: SOON,
  effect({ getState, open }) {
    const { admin, db } = getState();
    if (!db.user?.accountDetails || !admin.settings?.upgradePricePlanFlag) {
      open(driverExceedReservationsLimitPopup(true));
      return;
    }
    open((dispatch) => {
      dispatch(saveSelectedMarkerObject());
      dispatch(driverExceedReservationsLimitPopupPayingCustomer(true));
    });
  },
};

const ZOOM_AROUND_THE_CAR = 11;

const vehicleTaken: Answer = {
  effect({ error, car, dispatch }) {
    showCustomMessage(error);
    return dispatch(v2FetchVehiclesAndParkingSpots({ coords: car?.location }, ZOOM_AROUND_THE_CAR, {}));
  },
};

/** The server's codes against creating a one-way reservation. */
export const createRefusals: Answers = {
  4000: vehicleTaken,
  4004: cardMissing,
  4052: popup(
    {
      type: ReservedCarActionTypes.LICENSE_TYPE_POPUP_ERROR,
      licenseTypePopupErrorVisble: true,
      licenseErrorNumber: 4052,
    },
    AFTER_LICENSE_CHECK,
  ),
  4318: tooManyRides,
  4320: popup({ type: ReservedCarActionTypes.MINUTES_RESTRICTION_POPUP_ERROR }),
  4338: planMismatch,
  4343: popup(preAuthorizationFailPopup(true)),
  4352: planMismatch,
};

/** Tells the customer why the server refused: by the code's own popup or page, else by a toast. */
export const answerRefusal =
  (answers: Answers, error: unknown, car?: VehicleDetails): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const code = Number((error as { response?: { data?: unknown } } | undefined)?.response?.data);
    const answer = answers[code];
    if (!answer) {
      showCustomMessage(error);
      return;
    }
    const open: Refused['open'] = (flag) => {
      setTimeout(() => dispatch(flag), answer.delay);
    };
    try {
      await answer.effect({ error, car, dispatch, getState, open });
    } catch (failure) {
      console.warn(`The refusal ${code} could not be told in full`, failure);
    }
  };
