import { useIsFocused } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect } from 'react';

import { getCurrent } from '../../core/clock';
import { MainStatusEnum, moveToTheNextScreen, PROJECT_TYPE_A2A, SecondaryStatusEnum } from '../../data';
import { reset } from '../../navigation/service';
import { useAppDispatch, useAppSelector, type FlowState } from '../../store';
import { holdEnd } from '../trip/holdEnd';
import { closeExtendPopup, showExpiredPopup, toggleCancellationPopup, toggleLoader } from './hold/holdActions';

/** The server may end a hold so many seconds before the countdown does. */
const ROUNDING = 3;

const isWaiting = ({ mainStatus, secondaryStatus }: FlowState) =>
  mainStatus === MainStatusEnum.Pending || secondaryStatus === SecondaryStatusEnum.Pending;

/** Undefined where the server doesn't tell how long the vehicle waits, and for a booked car, which nobody holds. */
function isTimeUp(trip: FlowState) {
  if (trip.projectId === PROJECT_TYPE_A2A) return undefined;
  const end = holdEnd(trip);
  return end && dayjs(end).diff(getCurrent(), 'second') < ROUNDING;
}

/**
 * Leaves the arrival screen with its trip: to where the trip goes on, or to the map when it is gone. Takes the trip as
 * it is now and as it was last: whoever lost the vehicle because the time was up reads so first.
 */
export function useWayOn(trip: FlowState | null, last: FlowState | null) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // An arrival that is being reported leads on by itself.
  const isBusy = useAppSelector(({ IamHereReducer }) => IamHereReducer.isLoading);

  useEffect(() => {
    if (!isFocused || !trip) return;
    if (!isWaiting(trip)) {
      if (!isBusy) dispatch(moveToTheNextScreen(trip.routToScreen, trip.scene));
    } else if (isTimeUp(trip) === false) {
      // It was added in the last moment.
      dispatch(showExpiredPopup(true));
    }
  }, [trip, isBusy, isFocused, dispatch]);

  useEffect(() => {
    if (!isFocused || trip) return;
    const isOver = !!last && isWaiting(last) && !!isTimeUp(last);
    dispatch(toggleLoader(false));
    dispatch(closeExtendPopup(false));
    dispatch(toggleCancellationPopup(false));
    dispatch(showExpiredPopup(!isOver));
    if (!isOver) reset();
  }, [trip, last, isFocused, dispatch]);
}
