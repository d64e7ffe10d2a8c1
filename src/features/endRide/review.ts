import { NoAnswerError } from '../../core/noAnswer';
import { callServer, refusalCode, ReservationRepository } from '../../data';
import { Actions, reset } from '../../navigation/service';
import { ReviewRideActionTypes as Review, type AppThunk } from '../../store';

export const initReviewRideState = () => ({ type: Review.INIT_REVIEW_RIDE_STATE });
export const reviewRideRateChanged = (payload: number) => ({ type: Review.REVIEW_RIDE_RATE_CHANGED, payload });
export const reviewRideContentChanged = (payload: string) => ({ type: Review.REVIEW_RIDE_CONTENT_CHANGED, payload });

/** Loads the problems from which a review can choose. */
export const getListOfPossibleProblems =
  (reservationId: number, projectId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const loaded = await dispatch(
      callServer(() => ReservationRepository.getListOfPossibleProblems(reservationId, projectId), {
        began: { type: Review.GET_RATING_OPTIONS },
        failed: { type: Review.GET_RATING_OPTIONS_ERROR },
      }),
    );
    if (!loaded) return;
    // A new list empties the note, so the text that the customer has written by now is kept.
    const { content } = getState().reviewRide;
    dispatch({ type: Review.GET_RATING_OPTIONS_SUCCESS, ratingOptions: loaded.answer });
    if (content) dispatch(reviewRideContentChanged(content));
  };

/** Marks a problem, or removes its mark. */
export const updateaActriveProblems =
  (id: number): AppThunk =>
  (dispatch, getState) => {
    const { ratingOptionsSelected: marked } = getState().reviewRide;
    const payload = marked.includes(id) ? marked.filter((one) => one !== id) : [...marked, id];
    dispatch({ type: Review.UPDATE_MARKED_PROBLEMS, payload });
  };

/** The ride whose review got no answer, or was refused. */
let tried: number | undefined;

/**
 * Sends a review. The server takes one for each ride, and the page has no other way on: whoever is refused a second time
 * goes on as if it had been accepted.
 */
async function sendReview(...review: Parameters<typeof ReservationRepository.reviewRide>) {
  const [reservationId] = review;
  try {
    await ReservationRepository.reviewRide(...review);
  } catch (error) {
    const isRefused = refusalCode(error) > 0;
    const isAgain = isRefused && tried === reservationId;
    if (isRefused || error instanceof NoAnswerError) tried = isAgain ? undefined : Number(reservationId);
    if (!isAgain) throw error;
  }
}

/**
 * Sends the rating and opens the map. When that fails, the text stays. Whoever has left the page meanwhile may be on the
 * next ride, and stays there.
 */
export const submitReviewForRide =
  (
    reservationId: number,
    projectId: number,
    rate: number,
    content: string,
    ratingOptionsSelected?: number[],
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const askedFrom = Actions.currentScene();
    const sent = await dispatch(
      callServer(() => sendReview(reservationId, projectId, rate, content, ratingOptionsSelected), {
        began: { type: Review.SUBMIT_REVIEW_FOR_RIDE },
        succeeded: { type: Review.SUBMIT_REVIEW_FOR_RIDE_SUCCESS },
        failed: { type: Review.SUBMIT_REVIEW_FOR_RIDE_ERROR },
      }),
    );
    if (sent && Actions.currentScene() === askedFrom) reset();
  };
