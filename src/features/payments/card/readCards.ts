import { answered, callServer, UserRepository } from '../../../data';
import { DbActionTypes, GeneralActionTypes, type AppThunk } from '../../../store';

/** Reads the customer's data again, which hold the new card. */
export const readCards = (): AppThunk<Promise<unknown>> =>
  callServer(async () => (await answered(UserRepository.getUserData())).data, {
    succeeded: (data) => (dispatch, getState) => {
      const user = { ...getState().db.user, ...data };
      dispatch({ type: DbActionTypes.UPDATE_USER_AND_CREDIT_CARD, user });
      dispatch({ type: GeneralActionTypes.GET_CREDITCARDS, user });
    },
    refusals: 'untold',
  });

/**
 * Reads the customer's data again when the login couldn't bring them: without them a customer has no account for a
 * card.
 */
export const readMissingCards = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!getState().paymentSettings.user?.personal) await dispatch(readCards());
};
