import type { ConfigType } from 'dayjs';

import { A2A_FLOW_ID, A2B_FLOW_ID, MainStatusEnum, SecondaryStatusEnum } from '../../../data';
import type { FlowState } from '../../../store';
import { leadingTrip } from '../../trip/activeTrip';
import { holdEnd } from '../../trip/holdEnd';
import { rideStart } from '../../trip/rideStart';

const { Active, Pending, Ready } = MainStatusEnum;

export interface TripBanner {
  /** The entry to which a press leads. */
  trip: FlowState;
  isRoundTrip: boolean;
  isMidTerm: boolean;
  /** The customer has not come for the vehicle yet. */
  isPending: boolean;
  end?: ConfigType;
  /** Until when a one-way vehicle waits for the customer. */
  holdEnd?: Date;
  /** Since when a one-way ride costs money. */
  rideStart?: Date;
}

function isPendingTrip({ mainStatus, secondaryStatus }: FlowState, isRoundTrip: boolean) {
  if (mainStatus === Pending) return secondaryStatus === SecondaryStatusEnum.Pending;
  return mainStatus === Ready && isRoundTrip && secondaryStatus === SecondaryStatusEnum.Ready;
}

/**
 * What the header says of the trip that needs its customer most, if anything. Beside a round trip that is under way,
 * the clock is that of a one-way ride, which costs by the minute.
 */
export function tripBanner(trips: FlowState[]): TripBanner | null {
  const trip = leadingTrip(trips);
  if (!trip) return null;
  const isBookedAhead = trip.projectId === A2A_FLOW_ID;
  const isPending = isPendingTrip(trip, isBookedAhead);
  if (!isPending && trip.mainStatus !== Active) return null;

  const driven = trips.find(({ projectId, mainStatus }) => projectId === A2B_FLOW_ID && mainStatus === Active);
  return {
    trip,
    isRoundTrip: isBookedAhead && !driven,
    isMidTerm: isBookedAhead && !!trip.reservationDetails?.a2aMidTerm,
    isPending,
    end: trip.reservationDetails?.endDate,
    // An unknown hold counts as over.
    holdEnd: isPending && !isBookedAhead ? (holdEnd(trip) ?? new Date(0)) : undefined,
    rideStart: driven && rideStart(driven),
  };
}
