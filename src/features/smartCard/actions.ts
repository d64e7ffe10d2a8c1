import { callServer, refusalCode, UserRepository } from '../../data';
import { Actions, jump, reset } from '../../navigation/service';
import { SmartCardActionTypes as SmartCard, type AppThunk } from '../../store';
import { navigateByState } from '../trip/activeTrip';

const CODE = /^[a-zA-Z\d]{8,}$/;
const UNKNOWN = 4444;
/** The refusals that are shown under the code: another customer's card, another car's card, no such card. */
const ABOUT_THE_CODE = [4442, 4443, UNKNOWN];

export const changeSmartCard = (value: string) => ({ type: SmartCard.CHANGE_SMART_CARD_VALUE, value });

/** Forgets the code, or only the error about it. */
export const clearSmartCard = (onlyError = false) => ({
  type: onlyError ? SmartCard.CLEAR_SMART_CARD_ERRORS : SmartCard.CLEAR_SMART_CARD_INPUT,
});

/** Links the card in the vehicle's glove compartment to the ride. */
export const setSmartCard =
  (serialNumber: string, reservationId: number | null = null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const fail = (code?: number) => {
      const errorMessage = code ? getState().admin.translations?.[`smart_card_error_${code}`] : undefined;
      return { type: SmartCard.SET_SMART_CARD_FAIL, errorMessage };
    };
    if (!CODE.test(serialNumber)) {
      dispatch(fail(UNKNOWN));
      return;
    }
    if (getState().SmartCardReducer.isLoading) return;
    const askedFrom = Actions.currentScene();
    const untold = Object.fromEntries(ABOUT_THE_CODE.map((code) => [code, () => undefined]));
    const done = await dispatch(
      callServer(() => UserRepository.setSmartCard(serialNumber, reservationId), {
        began: { type: SmartCard.SET_SMART_CARD, value: serialNumber },
        succeeded: { type: SmartCard.SET_SMART_CARD_SUCCESS },
        failed: (error) => {
          const code = Number(refusalCode(error));
          return fail(ABOUT_THE_CODE.includes(code) ? code : undefined);
        },
        refusals: untold,
      }),
    );
    // Who has gone elsewhere meanwhile reads of no success, and finds the code for another press.
    if (!done || Actions.currentScene() !== askedFrom) return;
    // The next ride is in another car, with a card of its own.
    dispatch(clearSmartCard());
    jump('scSuccess', { reservationId });
  };

/** Leads back to the ride during which the card was offered, or to the map when there is no ride any more. */
export const skipFlow =
  (reservationId?: number | null): AppThunk =>
  (_, getState) => {
    const trips = getState().tavroStateManager.tavroState;
    const own = trips.filter((trip) => trip.reservationId === reservationId);
    reset();
    navigateByState(own.length ? own : trips);
  };
