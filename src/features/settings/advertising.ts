import { flag } from '../../core/kinds';
import { answered, callServer, UserRepository } from '../../data';
import { DbActionTypes, GeneralActionTypes as General, type AppThunk } from '../../store';

const PROP = 'mailNotificationAdvertisement';

/** Saves the setting in the store and on the phone. */
const keep =
  (value: boolean): AppThunk =>
  (dispatch, getState) => {
    const { user } = getState().db;
    if (!user) return;
    const notification = { ...user.notification, [PROP]: value };
    dispatch({ type: DbActionTypes.UPDATE_CURRENT_USER_DATA, user: { ...user, notification } });
    UserRepository.setMailNotificationAdvertisement(value).catch(console.warn);
  };

/**
 * Turns advertising by e-mail on or off. The phone shows this at once, and shows the old setting again when the server
 * refuses.
 */
export const toggleChange =
  (value: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const customerToken = getState().db.user?.personal?.customerToken;
    dispatch(keep(value));
    dispatch({ type: General.TOGGLE_CHANGE, prop: PROP, value });
    const body = {
      personal: { customerToken },
      notification: { [PROP]: value },
      drivingSettings: null,
      accountDetails: null,
      settings: null,
    };
    const done = await dispatch(callServer(() => UserRepository.update(body), { refusals: 'untold' }));
    if (done) dispatch({ type: General.TOGGLE_CHANGE_SUCCESS });
    // Another member is active by now, whose setting stays as it is.
    else if (customerToken === getState().db.user?.personal?.customerToken) {
      dispatch({ type: General.TOGGLE_CHANGE_FAIL, prop: PROP, value: !value });
      dispatch(keep(!value));
    }
  };

async function loadFlag() {
  const { data } = await answered(UserRepository.getUserData());
  const isOn = flag(data.notification?.[PROP]);
  if (isOn === undefined) throw new Error('The answer doesn’t tell of advertising');
  return isOn;
}

/**
 * Asks the server whether the customer gets advertising. When the customer has changed this meanwhile, the answer is
 * dropped.
 */
export const getUpdatedUserData = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const known = () => getState().db.user?.notification;
  const before = known();
  return dispatch(
    callServer(loadFlag, {
      succeeded: (payload) => ({ type: General.UPDATE_AD_VALUE, payload }),
      refusals: 'untold',
      isWanted: () => known() === before,
    }),
  );
};
