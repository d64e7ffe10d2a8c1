import { NoAnswerError } from '../../core/noAnswer';
import type { FlowState, LastReservationInfo } from '../../store';
import { customerHeaders } from '../client';
import { deviceStorage } from '../deviceStorage';

/** Where the phone keeps the ride whose end is on its way, or got no answer. The app may be closed meanwhile. */
const KEY = 'rideEnd';

type EndingRide = LastReservationInfo & { customerToken?: string };

const isIn = (list: FlowState[], { reservationId }: EndingRide) =>
  list.some((entry) => String(entry.reservationId) === String(reservationId));

async function keep(ride: LastReservationInfo) {
  const { customerToken } = customerHeaders();
  await deviceStorage.set(KEY, { ...ride, customerToken }).catch(console.warn);
}

export const lostEnd = {
  find: () => deviceStorage.find<EndingRide>(KEY).catch(() => null),

  forget: () => deviceStorage.remove(KEY).catch(console.warn),

  /**
   * Sends the end of a ride. After a refusal the ride goes on and is forgotten here; else whoever leads the customer on
   * forgets it.
   */
  async send<Answer>(ride: LastReservationInfo, end: () => Promise<Answer>) {
    await keep(ride);
    try {
      return await end();
    } catch (error) {
      // Kept anew: an older trip state that came meanwhile may have made the app forget it.
      await (error instanceof NoAnswerError ? keep(ride) : lostEnd.forget());
      throw error;
    }
  },

  /** The kept ride, if it has ended: the trip state of its customer doesn't hold it any more. */
  async doneIn(list: FlowState[]) {
    const ride = await lostEnd.find();
    return ride && ride.customerToken === customerHeaders().customerToken && !isIn(list, ride) ? ride : null;
  },

  /**
   * Forgets the kept ride when it is still in the trip state: it goes on, and the customer may open the vehicle again.
   */
  async follow(list: FlowState[]) {
    const ride = list.length ? await lostEnd.find() : null;
    if (ride && isIn(list, ride)) await lostEnd.forget();
  },
};
