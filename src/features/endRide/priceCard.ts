import { callServer, ReservationRepository } from '../../data';
import { wait } from '../../platform/wait';
import { ReviewRideActionTypes as Review, type AppThunk } from '../../store';
import { getAllCreditDetails } from '../credit/creditDetails';

/** The ride is over: nobody waits longer for a game. */
const PATIENCE = 10_000;

/** Whether a card to scratch follows the ride. No answer is a no. */
export const isEligibleForPriceCard =
  (reservationId: number, projectId: number): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const ask = () =>
      Promise.race([ReservationRepository.eligibleForPriceCard(reservationId, projectId), wait(PATIENCE)]);
    const asked = await dispatch(
      callServer(ask, {
        began: { type: Review.GET_PRICE_CARD_ELIGIBILITY },
        succeeded: (isEligibleForPriceCard) => ({
          type: Review.GET_PRICE_CARD_ELIGIBILITY_SUCCESS,
          isEligibleForPriceCard,
        }),
        failed: { type: Review.GET_PRICE_CARD_ELIGIBILITY_ERROR },
      }),
    );
    return !!asked?.answer && asked.answer.value === 'True';
  };

/** Asks what the card of a ride holds. Resolves with whether it has been told. */
export const getPriceCard =
  (reservationId: number, projectId: number): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const card = await dispatch(
      callServer(() => ReservationRepository.getPriceCard(reservationId, projectId), {
        began: { type: Review.GET_PRICE_CARD },
        succeeded: (priceCard) => ({ type: Review.GET_PRICE_CARD_SUCCESS, priceCard }),
        failed: { type: Review.GET_PRICE_CARD_ERROR },
      }),
    );
    if (card?.answer.isPrizeWon === true) dispatch(getAllCreditDetails());
    return !!card;
  };
