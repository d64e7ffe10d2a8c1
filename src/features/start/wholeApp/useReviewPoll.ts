import { useInterval } from '../../../core/utils';
import { useAppDispatch, useAppSelector } from '../../../store';
import { getRegistrationState } from '../../registration/reviewPoll';

const PERIOD = 10_000;
const LAST_POLL = 30;

/** Asks from time to time how a registration was judged, while there is one that waits. */
export function useReviewPoll() {
  const dispatch = useAppDispatch();
  const isAwaited = useAppSelector(
    ({ onBoardingReducer }) => onBoardingReducer.shouldBe && onBoardingReducer.mainCounter !== LAST_POLL,
  );
  useInterval(() => dispatch(getRegistrationState(true)), isAwaited ? PERIOD : null);
}
