import { useEffect } from 'react';

import { getState, RideActionTypes as Ride, useAppDispatch } from '../../store';
import { closeOffer } from './purchaseWaiver';

const UNTIL_SHOWN = 800;
/** A longer wait runs out at once. */
const LONGEST = 2 ** 31 - 1;

/** Shows the waiver that was offered for the ride, as long as the offer stands. One that comes later isn't shown. */
export function useWaiverOffer(reservationId?: number) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const offer = getState().IamHereReducer.waverData;
    const { price, popupTimeoutInMili: lasts = 0 } = offer ?? {};
    if (offer?.reservationId !== reservationId) {
      // It is for the customer's other ride.
      dispatch({ type: Ride.HIDE_WAIVER_POPUP });
      return undefined;
    }
    if (typeof price !== 'string' || !price) return undefined;

    const withdraw = () => {
      const now = getState().IamHereReducer.waverData;
      if (now === offer || !now?.waiverId) dispatch(closeOffer());
    };
    const timer = setTimeout(() => {
      dispatch({ type: Ride.SHOW_WAIVER });
      if (lasts > 0 && lasts <= LONGEST) setTimeout(withdraw, lasts);
    }, UNTIL_SHOWN);
    return () => {
      clearTimeout(timer);
      // It lies over all pages, and its ride may be over.
      dispatch({ type: Ride.HIDE_WAIVER_POPUP });
    };
  }, [reservationId, dispatch]);
}
