import dayjs from 'dayjs';

import { showToast } from '../../core/messages';
import { NoAnswerError } from '../../core/noAnswer';
import { SignedOutError } from '../../core/signedOut';
import { asCustomer, callServer, RadarApi, type RadarSearch } from '../../data';
import { platformName } from '../../platform/device';
import { openSettings } from '../../platform/openers';
import { requestNotifications } from '../../platform/permissions';
import { showAlert } from '../../platform/systemAlert';
import { RadarActionTypes as Radar, type AppThunk, type Coordinates } from '../../store';
import { requestPermission } from '../permissions/pushRegistration';
import { checkDeviceTokenIsCorret } from '../signIn/deviceToken';

/** By this time the screen has moved to the circle. */
const UNTIL_ACTIVE = 1000;

export interface ToastTexts {
  text1: string;
  text2: string;
  isRtl?: boolean;
}

export interface AlertTexts {
  title: string;
  text: string;
  accept: string;
  cancel: string;
}

export const setRadius = (radius: number) => ({ type: Radar.SET_RADIUS, radius });

export const setLocation = ({ latitude, longitude }: Coordinates, latitudeDelta: number) => ({
  type: Radar.SET_RADAR_LOCATION,
  region: { latitude, longitude, latitudeDelta, longitudeDelta: 0.000001 },
});

const tell = (type: 'success' | 'error', texts: ToastTexts) => showToast({ type, ...texts, autoHide: true });

/** Sends what the customer has pressed, and tells a failure. Who has to sign in again has just read why. */
const press = <Answer>(call: () => Promise<Answer>, failure: ToastTexts) =>
  asCustomer(call).catch((error: unknown) => {
    if (!(error instanceof SignedOutError)) tell('error', failure);
    throw error;
  });

/** Ends all searches. The server is asked which ones run, since the answer to a start or an end may have got lost. */
async function endSearches() {
  const running = await RadarApi.getRadarSearch();
  try {
    await Promise.all(running.map(({ id }) => RadarApi.cancelRadarSearch(id)));
  } catch (error) {
    // Refused is also the end of a search that has ended, as when a proxy repeats the call.
    if (error instanceof NoAnswerError || (await RadarApi.getRadarSearch()).length) throw error;
  }
}

const registerPhone = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  await requestPermission();
  const { user } = getState().db;
  if (user) await checkDeviceTokenIsCorret(dispatch, user);
};

/** Lets the server watch a circle for free cars. First the phone has to be allowed to show what is found. */
export const activateRadar =
  (
    { latitude, longitude }: Coordinates,
    radius: number,
    failure: ToastTexts,
    permission: AlertTexts,
    success: ToastTexts,
    onStarted?: () => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if ((await requestNotifications()) !== 'granted') {
      showAlert(permission.title, permission.text, [
        { text: permission.accept, onPress: openSettings },
        { text: permission.cancel, style: 'cancel' },
      ]);
      return;
    }
    if (platformName === 'ios') dispatch(registerPhone()).catch(console.warn);

    const startDate = new Date();
    const activate = ({ id, expiresOn }: RadarSearch) => {
      const endDate = expiresOn ? dayjs(expiresOn) : dayjs(startDate).add(1, 'hour');
      onStarted?.();
      setTimeout(() => {
        dispatch({ type: Radar.ACTIVATE_RADAR, timer: { startDate, endDate: endDate.toDate() }, id, loading: false });
        tell('success', success);
      }, UNTIL_ACTIVE);
    };
    const start = async () => {
      await endSearches();
      return RadarApi.createRadarSearch(latitude, longitude, radius);
    };
    const started = await dispatch(
      callServer(() => press(start, failure), {
        began: { type: Radar.ACTIVATE_RADAR_REQUEST, loading: true },
        failed: { type: Radar.ACTIVATE_RADAR_REQUEST, loading: false },
        refusals: 'untold',
      }),
    );
    if (started) activate(started.answer);
  };

/** Ends the search. Only the server can do that. */
export const cancelRadar =
  (_id: number | null, failure: ToastTexts): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(
      callServer(() => press(endSearches, failure), { succeeded: { type: Radar.CANCEL_RADAR }, refusals: 'untold' }),
    );
  };
