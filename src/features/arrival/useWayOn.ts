import { useIsFocused } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect } from 'react';

import { getCurrent } from '../../core/clock';
import { MainStatusEnum, moveToTheNextScreen, PROJECT_TYPE_A2A, SecondaryStatusEnum } from '../../data';
import { reset } from '../../navigation/service';
import { useAppDispatch, useAppSelector, type FlowState } from '../../store';
import { holdEnd } from '../trip/holdEnd';
import { closeExtendPopup, showExpiredPopup, toggleCancellationPopup, toggleLoader } from './hold/holdActions';

/** The server may end a hold this many seconds before the countdown does. */
const ROUNDING = 3;

const isWaiting = ({ mainStatus, secondaryStatus }: FlowState) =>
  mainStatus === MainStatusEnum.Pending || secondaryStatus === SecondaryStatusEnum.Pending;

/**
 * Whether the time to reach the vehicle is up. Undefined where the server doesn't tell the time, and for a booked car,
 * which isn't held.
 */
function isTimeUp(trip: FlowState) {
  if (trip.projectId === PROJECT_TYPE_A2A) return undefined;
  const end = holdEnd(trip);
  return end && dayjs(end).diff(getCurrent(), 'second') < ROUNDING;
}

/**
 * Leaves the arrival screen when the trip goes on elsewhere, or for the map when the trip is gone. Takes the trip as it
 * is now, and as it was last. When the time was up, the customer first reads so.
 */
export function useWayOn(trip: FlowState | null, last: FlowState | null) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // Reporting the arrival leads on by itself.
  const isBusy = useAppSelector(({ IamHereReducer }) => IamHereReducer.isLoading);

  useEffect(() => {
    if (!isFocused || !trip) return;
    if (!isWaiting(trip)) {
      if (!isBusy) dispatch(moveToTheNextScreen(trip.routToScreen, trip.scene));
    } else if (isTimeUp(trip) === false) {
      // The customer has added time in the last moment. This takes the popup away, if it is there.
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
