import { NoAnswerError } from '../../core/noAnswer';
import type { FlowState, LastReservationInfo } from '../../store';
import { customerHeaders } from '../client';
import { deviceStorage } from '../deviceStorage';

/** The ride whose end is on its way, or got no answer. It outlives the app, which may be closed meanwhile. */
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

  /** Sends the end of a ride. Only a refusal tells that it goes on; whoever leads the customer on forgets the ride. */
  async send<Answer>(ride: LastReservationInfo, end: () => Promise<Answer>) {
    await keep(ride);
    try {
      return await end();
    } catch (error) {
      // A trip state from before may have taken it for a ride that goes on.
      await (error instanceof NoAnswerError ? keep(ride) : lostEnd.forget());
      throw error;
    }
  },

  /** The kept ride, once the trip state of its customer holds it no more. */
  async doneIn(list: FlowState[]) {
    const ride = await lostEnd.find();
    return ride && ride.customerToken === customerHeaders().customerToken && !isIn(list, ride) ? ride : null;
  },

  /** A ride that is still in the trip state goes on, and its customer may open the vehicle again. */
  async follow(list: FlowState[]) {
    const ride = list.length ? await lostEnd.find() : null;
    if (ride && isIn(list, ride)) await lostEnd.forget();
  },
};
