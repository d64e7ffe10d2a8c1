import { messageOf } from '../../core/utils';
import { ReservationRepository } from '../../data';
import { RideActionTypes as Ride, type AppThunk } from '../../store';

/** Asks whether the customer may pay less for a damage on this ride. The PIN page shows the offer. */
export const getWaiverOffer =
  (reservationId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!reservationId || !getState().admin.settings?.waiverFlag) return;
    try {
      const [offer] = await ReservationRepository.getWaiverInsuranceOffer(reservationId);
      const isAlive = getState().tavroStateManager.tavroState.some((trip) => trip.reservationId === reservationId);
      if (!isAlive) return;
      const payload = offer ? { data: { ...offer, reservationId } } : { displayWaverPopUp: false, data: {} };
      dispatch({ type: Ride.GET_WAIVER_SUCCESS, payload });
    } catch (error) {
      dispatch({ type: Ride.GET_WAIVER_FAIL, payload: messageOf(error) });
    }
  };
