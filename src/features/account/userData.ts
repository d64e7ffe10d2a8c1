import { answered, callServer, UserRepository } from '../../data';
import { reset } from '../../navigation/service';
import { restart } from '../../platform/restart';
import {
  DbActionTypes,
  GlobalActionTypes,
  type AppThunk,
  type LoginEntry,
  type PhoneVerification,
  type UserData,
} from '../../store';

/** What the server asks of a customer who signed in without a verified phone number. */
export const VERIFY_PHONE_ENUM = { NOT_VAILD: 1, OPTINAL: 2, PROMPT: 3, FORCE: 4, CONVERTED: 5 };

const { OPTINAL, PROMPT, FORCE } = VERIFY_PHONE_ENUM;

export const phoneVerification = (actionTypeId?: number): PhoneVerification => ({
  force: actionTypeId === FORCE,
  isPopupOpen: actionTypeId === PROMPT || actionTypeId === FORCE,
  status: [OPTINAL, PROMPT, FORCE].includes(actionTypeId ?? 0) ? 'pending' : 'finished',
});

export const setUserData = ({ data, tokens }: { data: UserData | null; tokens: LoginEntry[] | null }) => ({
  type: DbActionTypes.USER_UPDATE,
  user: data,
  users: tokens,
});

/** Brings the customer's record up to date. */
export const getUser = (): AppThunk<Promise<unknown>> =>
  callServer(async () => (await answered(UserRepository.getUserData())).data, {
    succeeded: (userUpdated) => ({ type: DbActionTypes.SYNC_USER, userUpdated }),
    refusals: 'untold',
  });

/** Signs the customer out on this phone, without telling the server. */
export const logout = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    await UserRepository.logout();
  } catch (error) {
    console.warn('The phone could not forget the customer, who stays signed in', error);
    return;
  }
  reset('main');
  dispatch({ type: GlobalActionTypes.USER_LOGOUT });
  restart();
};

export const initSecondaryDriverReason = (): AppThunk => (dispatch) => {
  dispatch({ type: DbActionTypes.INIT_SECONDARY_DRIVER_REASON_DATA });
};

export const updateSecondaryDriverReason =
  (reasonType: string | null = null, reasonDescription: string | null = null): AppThunk =>
  (dispatch) => {
    dispatch({ type: DbActionTypes.UPDATE_SECONDARY_DRIVER_REASON_DATA, reasonType, reasonDescription });
  };
