import { callServer, ReservationRepository } from '../../data';
import { wait } from '../../platform/wait';
import { ReviewRideActionTypes as Review, type AppThunk } from '../../store';
import { getAllCreditDetails } from '../credit/creditDetails';

/** How long the customer waits for the card. The ride is over, and this is only a game. */
const PATIENCE = 10_000;

/** Whether the customer gets a card to scratch after the ride. Without an answer there is none. */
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

/** Asks what is on the card of a ride. Resolves with whether the server has told it. */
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
