import type { AxiosError } from 'axios';

import { showCustomMessage, showToast } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { CLOSED_ACCOUNT } from '../../core/operatorNumbers';
import { translation } from '../../core/texts';
import {
  answered,
  customerHeaders,
  http,
  registrationStageOf,
  UserRepository,
  type LoginResponse,
  type UserData,
  type UserRecord,
} from '../../data';
import { getRadarSearch } from '../../data/hub/activeSearch';
import { signalrInit } from '../../data/hub/hub';
import { beginTurn } from '../../data/identity';
import { Actions } from '../../navigation/service';
import { launchLinkFollowed } from '../../platform/launchLink';
import { withSpare } from '../../platform/withSpare';
import {
  DbActionTypes,
  GeneralActionTypes,
  getState,
  TripFlowActionTypes,
  type AppDispatch,
  type AppThunk,
} from '../../store';
import { activeMemberName } from '../account/memberName';
import { logout, phoneVerification, setUserData } from '../account/userData';
import { getAllCreditDetails } from '../credit/creditDetails';
import { islandRegionOf, setDefualtCoordsWhenNoGps } from '../position/homeRegion';
import { LocationManager } from '../position/locationManager';
import { checkDeviceTokenIsCorret } from '../signIn/deviceToken';
import { loginPairOf } from './linkParts';
import { offerAgain } from './offerAgain';
import { getFiltersByRegion, getUserRegion } from './regions';
import { splashAnimationFinished } from './splashEnd';
import { checkForChangeInNotification } from './wholeApp/phoneActions';

const SPLASH_END_DELAY = 1000;
const UNAUTHORIZED = 401;
/** From this HTTP status on, the server itself has failed. */
const SERVER_FAILED = 500;
/** The pause before the next try after a start without network. It doubles with each try, up to a limit. */
const NEXT_TRY = 10_000;
const LONGEST_PAUSE = 5 * 60_000;
const PATIENCE = 5000;
const UNTIL_READ = 15_000;

type StoredUser = Pick<UserRecord, 'token' | 'refreshToken' | 'tokenReLogin' | 'userName'> & Partial<UserRecord>;

const messageOf = (error: unknown) => (error as Error | undefined)?.message ?? String(error);

/** The customer's data for the store, with the registration's stage and the state of the phone number. */
function userOf({ tokens, data }: LoginResponse['user'], convertPhoneLoginActionTypeId?: number) {
  return {
    ...data,
    registrationStage: registrationStageOf(tokens[0]),
    userPhoneIsVerifiedObj: phoneVerification(convertPhoneLoginActionTypeId),
  };
}

function openIslandRegion(dispatch: AppDispatch, data: UserData) {
  const regionId = islandRegionOf(data);
  if (regionId) dispatch(setDefualtCoordsWhenNoGps(regionId));
}

async function loginByRefreshToken(dispatch: AppDispatch, users: StoredUser[]) {
  const [{ token, refreshToken = '', userName }] = users;
  const { loginResponse } = await UserRepository.loginRefresh(token, refreshToken, userName, users);
  const [turn, own] = [beginTurn(), customerHeaders()];
  signalrInit(dispatch).catch(console.warn);
  const signedIn = userOf(loginResponse.user);
  dispatch({ type: GeneralActionTypes.USER_LOGIN_SUCCESS, analytics: { user: signedIn } });
  dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: loginResponse.state });
  dispatch(getAllCreditDetails());
  openIslandRegion(dispatch, loginResponse.user.data);

  const look = withSpare(PATIENCE, async () => (await answered(UserRepository.getUserData(own))).data);
  const data = await turn(look.catch(() => null));
  // Without a good answer the data from the login stay.
  const fresh = data?.personal ? data : loginResponse.user.data;
  const actionTypeId =
    fresh.personal?.convertPhoneLoginActionTypeId ?? loginResponse.user.data.personal?.convertPhoneLoginActionTypeId;
  dispatch(setUserData({ data: userOf(loginResponse.user, actionTypeId), tokens: loginResponse.user.tokens }));
  if (fresh.personal?.customerStatusId === CLOSED_ACCOUNT) {
    dispatch(logout());
    return;
  }
  dispatch({ type: DbActionTypes.SYNC_USER, userUpdated: fresh });
  dispatch({ type: GeneralActionTypes.GET_CREDITCARDS, user: fresh });
  checkDeviceTokenIsCorret(dispatch, fresh).catch(console.warn);
  dispatch(getRadarSearch());
}

async function loginByReLoginToken(dispatch: AppDispatch, users: StoredUser[]) {
  const [{ userName, tokenReLogin = '' }] = users;
  const { loginResponse } = await UserRepository.login(userName, tokenReLogin, true, users);
  const { data, tokens } = loginResponse.user;
  const signedIn = userOf(loginResponse.user, data.personal?.convertPhoneLoginActionTypeId);
  dispatch({ type: GeneralActionTypes.USER_LOGIN_SUCCESS, analytics: { user: signedIn } });
  dispatch(getAllCreditDetails());
  dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: loginResponse.state });
  dispatch(setUserData({ data: signedIn, tokens }));
  openIslandRegion(dispatch, data);
  beginTurn()(UserRepository.getUserData())
    .then(({ data: user }) => dispatch({ type: GeneralActionTypes.GET_CREDITCARDS, user }))
    .catch(console.warn);
  dispatch(getRadarSearch());
}

/**
 * Whether a failed login may work later, since the connection, the phone's clock or the server failed. A refused
 * password is never sent again by itself, since the server may count the tries.
 */
const isPassing = (error: unknown, hasRefreshToken: boolean) =>
  hasRefreshToken
    ? error !== UNAUTHORIZED
    : !(Number((error as AxiosError | undefined)?.response?.status) < SERVER_FAILED);

/** Tries the login again later. The customer may have a ride running. */
function tryAgainLater(dispatch: AppDispatch, pause: number) {
  const tryNow = async () => {
    const users = await UserRepository.getAll();
    if (users && !getState().db.user) await loginUser(dispatch, users, Math.min(2 * pause, LONGEST_PAUSE));
  };
  setTimeout(() => tryNow().catch(console.warn), pause);
}

function beginLogin(dispatch: AppDispatch) {
  delete http.defaults.headers.common['g-region'];
  dispatch({ type: GeneralActionTypes.USER_LOGIN });
}

/** Signs the first of the stored users in. Without a refresh token this doesn't wait for the login. */
export async function loginUser(dispatch: AppDispatch, users: StoredUser[], pause = NEXT_TRY) {
  beginLogin(dispatch);
  const failed = (error: unknown) => {
    dispatch({ type: GeneralActionTypes.USER_LOGIN_FAIL, message: messageOf(error) });
    if (isPassing(error, !!users[0].refreshToken)) tryAgainLater(dispatch, pause);
  };

  if (!users[0].refreshToken) {
    loginByReLoginToken(dispatch, users).catch(failed);
    return;
  }
  try {
    await loginByRefreshToken(dispatch, users);
  } catch (error) {
    if (error === UNAUTHORIZED) dispatch(logout());
    failed(error);
  }
}

async function loadHomeRegion(dispatch: AppDispatch, user?: Partial<UserRecord> | null) {
  const [home] = user?.settings?.regions ?? [];
  if (home) dispatch(getFiltersByRegion(home));
  // In editions with several regions the region can't be known yet.
  if (home && !getState().mainReducer.selectedRegion) {
    dispatch({ type: GeneralActionTypes.SELECT_YOUR_REGION, payload: { selectedRegion: home } });
  }
  dispatch(checkForChangeInNotification());
}

const finishSplash = (dispatch: AppDispatch) => {
  setTimeout(() => dispatch(splashAnimationFinished()), SPLASH_END_DELAY);
};

/** Links get forwarded: without the name somebody would add a card to another customer's account. */
function tellWhoseAccount() {
  const text2 = activeMemberName(getState());
  if (text2) showToast({ type: 'info', text1: translation('login_link_account'), text2, duration: UNTIL_READ });
}

/** Signs in the customer of a login link, or tells why that failed. */
async function followLoginLink(dispatch: AppDispatch, pair: StoredUser) {
  beginLogin(dispatch);
  try {
    await loginByRefreshToken(dispatch, [pair]);
  } catch (error) {
    dispatch({ type: GeneralActionTypes.USER_LOGIN_FAIL, message: messageOf(error) });
    if (error instanceof NoAnswerError) offerAgain(() => followLoginLink(dispatch, pair));
    else showCustomMessage(error);
    if (!getState().mainReducer.isSplashFinished) await getUserRegion(dispatch);
    return;
  }
  await UserRepository.getFirst()
    .then((user) => loadHomeRegion(dispatch, user))
    .catch(console.warn);
  finishSplash(dispatch);
  setTimeout(() => {
    if (!['main', 'Splash'].includes(Actions.currentScene() ?? '')) Actions.main();
    tellWhoseAccount();
  }, SPLASH_END_DELAY);
}

/** Finds out who uses the app: a stored customer, the customer of a login link, or a guest in some region. */
export const loadUser =
  (link = ''): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      const pair = loginPairOf(link || getState().mainReducer.deepLink || '');
      if (pair) {
        // Removed even when a customer is signed in already, since the tokens work only once.
        dispatch({ type: GeneralActionTypes.SET_DEEP_LINK_PATH, path: '' });
        launchLinkFollowed();
      }
      const users = await UserRepository.getAll();
      // Starts now, since a slow login would otherwise open the map without a position.
      if (users || pair) LocationManager.getCurrentPosition().catch(console.warn);
      if (users) {
        await loginUser(dispatch, users);
        await loadHomeRegion(dispatch, users[0]);
        finishSplash(dispatch);
      } else if (pair) {
        await followLoginLink(dispatch, pair);
      } else {
        await getUserRegion(dispatch);
      }
    } catch (error) {
      dispatch({ type: GeneralActionTypes.LOAD_USER_FAIL, message: messageOf(error) });
    }
  };
