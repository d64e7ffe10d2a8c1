import {
  A2B_FLOW_ID,
  answered,
  deviceStorage,
  registrationStageOf,
  UserRepository,
  type LoginResponse,
  type UserData,
} from '../../data';
import { getRadarSearch } from '../../data/hub/activeSearch';
import { signalrInit } from '../../data/hub/hub';
import { UPGRADE_SUB_TO_SHARING } from '../../navigation/routes';
import { Actions, reset } from '../../navigation/service';
import { requestNotifications } from '../../platform/permissions';
import {
  DbActionTypes,
  GeneralActionTypes,
  getState,
  GlobalActionTypes,
  LoginActionTypes,
  TripFlowActionTypes,
  type AppDispatch,
  type FlowState,
  type VehicleDetails,
} from '../../store';
import { updateUserDetails } from '../account/updateUserDetails';
import { phoneVerification, setUserData } from '../account/userData';
import { getAllCreditDetails } from '../credit/creditDetails';
import { relogWithSelectedAsset } from '../map/vehicleMap/afterLogin';
import { shouldShowAddCreditCardPopUp } from '../payments/missingCard';
import { islandRegionOf, setDefualtCoordsWhenNoGps } from '../position/homeRegion';
import { forgetNewcomer, saveRegistrationSourcePage } from '../registration/onboardingFields';

const STEP_DELAY = 1000;
const CARD_MISSING = 4;
const UPGRADE_OFFERED = 1;

/**
 * What opens after the login. With "return" the app stays on its page. Any other true value means that the guest wanted
 * to scan a bicycle's code.
 */
export type Routing = boolean | string | null | undefined;

export interface Login {
  by: 'phone' | 'password' | 'refreshToken';
  /** The vehicle that was chosen before the login, to select it again. */
  vehicle?: VehicleDetails | null;
  routing?: Routing;
  /** Whether the customer has gone to another page meanwhile. Then the app stays there. */
  isLeft?: () => boolean;
  onDone?: () => void;
}

/** Opens the map, and over it the screen of the running trip, a one-way trip first. No way back leads to the login. */
function routeAfterLogin(trips: FlowState[], routing: Routing) {
  if (routing === 'return') return;
  if (routing) Actions.navigateTo('scanBikeQR');
  Actions.main({ type: 'reset' });
  const trip = trips.find(({ projectId }) => Number(projectId) === A2B_FLOW_ID) ?? trips[0];
  trip?.routToScreen?.(trip.scene);
}

const openSoon = (route: string) => setTimeout(() => Actions.navigateTo(route), STEP_DELAY);

/**
 * Loads the full data of the customer, since a login brings only some sections. They tell what the customer still has
 * to do.
 */
async function followUp(dispatch: AppDispatch, by: Login['by']) {
  const { data: user } = await answered(UserRepository.getUserData());
  const { personal, accountDetails } = user;
  // Another member is active by now, or nobody.
  if (getState().db.user?.personal?.customerToken !== personal?.customerToken) return;
  dispatch({ type: GeneralActionTypes.GET_CREDITCARDS, user });
  if (by === 'refreshToken') dispatch({ type: DbActionTypes.SYNC_USER, userUpdated: user });
  if (personal?.customerStatusId === CARD_MISSING && accountDetails) {
    dispatch(shouldShowAddCreditCardPopUp(true));
    openSoon('addCreditCard');
  }
  const isSubscriber = personal?.businessTypeOrigin === 'subscription';
  if (by === 'phone' && isSubscriber && accountDetails?.upgradeStatus === UPGRADE_OFFERED) {
    dispatch(saveRegistrationSourcePage('login', false));
    openSoon(UPGRADE_SUB_TO_SHARING);
  }
}

/** Asks whether the app may show notifications. If not, the customer gets messages by SMS. */
async function askForNotifications(dispatch: AppDispatch) {
  const answer = await requestNotifications();
  await dispatch(updateUserDetails(answer !== 'granted'));
}

/**
 * After expired tokens another customer may sign in. Then the pages, cards, invoices and name of the last one are
 * removed.
 */
function forgetLastCustomer(dispatch: AppDispatch, user: UserData) {
  const last = getState().db.user?.personal?.customerToken;
  const next = user.personal?.customerToken;
  if (!last || !next || last === next) return;
  dispatch({ type: GeneralActionTypes.GET_CREDITCARDS, user });
  reset();
  dispatch({ type: GlobalActionTypes.USER_SWITCHED });
}

/** Does all that follows a successful login, in this order. */
export function finishLogin(dispatch: AppDispatch, login: Login, response: LoginResponse) {
  const { by, vehicle, routing, isLeft, onDone } = login;
  const { tokens, data } = response.user;
  const trips = response.state ?? [];
  forgetLastCustomer(dispatch, data);
  // First, since the operator answers what follows for this region.
  const islandRegion = islandRegionOf(data);
  if (islandRegion) dispatch(setDefualtCoordsWhenNoGps(islandRegion));
  signalrInit(dispatch).catch(console.warn);

  const user: UserData = { ...data, registrationStage: registrationStageOf(tokens[0]) };
  const userPhoneIsVerifiedObj = phoneVerification(data.personal?.convertPhoneLoginActionTypeId);
  dispatch(setUserData({ data: { ...user, userPhoneIsVerifiedObj }, tokens }));
  if (by !== 'phone') dispatch(getRadarSearch());
  dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: trips });
  dispatch({ type: LoginActionTypes.LOGIN_SUCCESS, analytics: { user } });
  dispatch(getAllCreditDetails());
  followUp(dispatch, by).catch(console.warn);
  if (by !== 'password') deviceStorage.remove('RegistrationStateObj').catch(console.warn);
  dispatch(forgetNewcomer());

  if (by !== 'refreshToken') askForNotifications(dispatch).catch(console.warn);
  // A chosen vehicle may open a page. If the map opened later, it would close that page.
  if (by === 'refreshToken' && !vehicle) setTimeout(() => isLeft?.() || routeAfterLogin(trips, routing), STEP_DELAY);
  else routeAfterLogin(trips, routing);
  if (vehicle) dispatch(relogWithSelectedAsset(vehicle));
  onDone?.();
}
