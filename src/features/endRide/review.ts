import { NoAnswerError } from '../../core/noAnswer';
import { callServer, refusalCode, ReservationRepository } from '../../data';
import { reset } from '../../navigation/service';
import { ReviewRideActionTypes as Review, type AppThunk } from '../../store';

export const initReviewRideState = () => ({ type: Review.INIT_REVIEW_RIDE_STATE });
export const reviewRideRateChanged = (payload: number) => ({ type: Review.REVIEW_RIDE_RATE_CHANGED, payload });
export const reviewRideContentChanged = (payload: string) => ({ type: Review.REVIEW_RIDE_CONTENT_CHANGED, payload });

/** Loads what can have been wrong with the ride. */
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
    // The list empties the note, which may be half written by now.
    const { content } = getState().reviewRide;
    dispatch({ type: Review.GET_RATING_OPTIONS_SUCCESS, ratingOptions: loaded.answer });
    if (content) dispatch(reviewRideContentChanged(content));
  };

/** Marks a problem, or takes its mark away. */
export const updateaActriveProblems =
  (id: number): AppThunk =>
  (dispatch, getState) => {
    const { ratingOptionsSelected: marked } = getState().reviewRide;
    const payload = marked.includes(id) ? marked.filter((one) => one !== id) : [...marked, id];
    dispatch({ type: Review.UPDATE_MARKED_PROBLEMS, payload });
  };

/** The ride whose review got no answer. */
let lost: number | undefined;

/** A ride is reviewed once: who is refused after a lost answer has been heard the first time. */
async function sendReview(...review: Parameters<typeof ReservationRepository.reviewRide>) {
  const [reservationId] = review;
  try {
    await ReservationRepository.reviewRide(...review);
  } catch (error) {
    const isHeard = lost === reservationId && refusalCode(error) > 0;
    if (error instanceof NoAnswerError) lost = Number(reservationId);
    if (!isHeard) throw error;
  }
}

/** Sends the rating and opens the map. When that fails, all that was typed stays. */
export const submitReviewForRide =
  (
    reservationId: number,
    projectId: number,
    rate: number,
    content: string,
    ratingOptionsSelected?: number[],
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const sent = await dispatch(
      callServer(() => sendReview(reservationId, projectId, rate, content, ratingOptionsSelected), {
        began: { type: Review.SUBMIT_REVIEW_FOR_RIDE },
        succeeded: { type: Review.SUBMIT_REVIEW_FOR_RIDE_SUCCESS },
        failed: { type: Review.SUBMIT_REVIEW_FOR_RIDE_ERROR },
      }),
    );
    if (sent) reset();
  };
