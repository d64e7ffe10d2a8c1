import type { AxiosError } from 'axios';

import { showCustomMessage } from '../../core/messages';
import { messageOf } from '../../core/utils';
import { asCustomer, getTavroState, UserRepository, type LoginEntry } from '../../data';
import { getRadarSearch } from '../../data/hub/activeSearch';
import { signalrInit } from '../../data/hub/hub';
import { Actions, reset } from '../../navigation/service';
import { wait } from '../../platform/wait';
import {
  DbActionTypes as Db,
  GeneralActionTypes as General,
  GlobalActionTypes,
  TripFlowActionTypes as Trip,
  type AppThunk,
} from '../../store';
import { phoneVerification } from '../account/userData';
import { getAllCreditDetails } from '../credit/creditDetails';

/** By this time the list of members has closed. */
const UNTIL_CLOSED = 200;
const UNAUTHORIZED = 401;

/** Switches to another membership. All of them get new tokens, since those of the chosen one may have run out. */
async function takePlaceOf(member: LoginEntry) {
  try {
    return await UserRepository.getUserAndUserState(member);
  } catch (error) {
    if ((error as AxiosError).response?.status !== UNAUTHORIZED) throw error;
    await asCustomer(() => UserRepository.getUserData());
    return UserRepository.getUserAndUserState(member);
  }
}

/** Switches the app to another member of the account. When that fails, nothing changes. */
export const updateMenuSelectedUser =
  (member: LoginEntry): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await wait(UNTIL_CLOSED);
    dispatch({ type: General.UPDATE_MENU_SELECTED_USER });
    try {
      const { getUserResponse, getStateResponse, users } = await takePlaceOf(member);
      UserRepository.updateUsersAsyncStorage(getUserResponse, users ?? []);
      signalrInit(dispatch).catch(console.warn);

      const { data } = getUserResponse;
      const user = { ...data, userPhoneIsVerifiedObj: phoneVerification(data.personal?.convertPhoneLoginActionTypeId) };
      dispatch({ type: Db.UPDATE_USER_AND_CREDIT_CARD, user });
      dispatch({ type: General.GET_CREDITCARDS, user });
      dispatch({ type: Trip.TAVRO_STATE_CHANGE, payload: getStateResponse });
      dispatch({ type: Db.UPDATE_CURRENT_USER_DATA, user });
      dispatch({ type: General.UPDATE_MENU_SELECTED_USER_SUCCESS, index: member.index ?? 0 });
      // Closes the pages with what they show of the member before. The menu stays open.
      reset();
      Actions.drawerOpen();
      dispatch({ type: GlobalActionTypes.USER_SWITCHED });

      // Loads again what the switch has emptied.
      dispatch(getTavroState());
      dispatch(getAllCreditDetails());
      dispatch(getRadarSearch());
    } catch (error) {
      dispatch({ type: General.UPDATE_MENU_SELECTED_USER_ERROR, message: messageOf(error) });
      showCustomMessage(error);
    }
  };
