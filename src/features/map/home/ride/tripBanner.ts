import dayjs, { type ConfigType } from 'dayjs';

import { A2A_FLOW_ID, A2B_FLOW_ID, MainStatusEnum, SecondaryStatusEnum } from '../../../../data';
import type { FlowState } from '../../../../store';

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

const shifted = (moment: ConfigType, seconds: number) => dayjs(moment).add(seconds, 'second').toDate();

function isPendingTrip({ mainStatus, secondaryStatus }: FlowState, isRoundTrip: boolean) {
  if (mainStatus === Pending) return secondaryStatus === SecondaryStatusEnum.Pending;
  return mainStatus === Ready && isRoundTrip && secondaryStatus === SecondaryStatusEnum.Ready;
}

/**
 * What the header says of the active reservations, if anything. With a round trip and a one-way ride at once, it names
 * and opens the round trip, and its clock is that of the one-way ride.
 */
export function tripBanner(trips: FlowState[]): TripBanner | null {
  const oneWay = trips.find(({ projectId }) => projectId === A2B_FLOW_ID);
  const roundTrip = trips.find(({ projectId }) => projectId === A2A_FLOW_ID);
  const trip = roundTrip ?? oneWay;
  if (!trip) return null;
  const isRoundTrip = !oneWay;
  const isPending = isPendingTrip(trip, isRoundTrip);
  if (!isPending && trip.mainStatus !== Active) return null;

  const { extensionTimeSecondsPassed = 0 } = trip.reservationDate ?? {};
  const driven = oneWay?.reservationDate?.billingStartTimeSecondsPassed;
  return {
    trip,
    isRoundTrip,
    isMidTerm: !!roundTrip?.reservationDetails?.a2aMidTerm,
    isPending,
    end: trip.reservationDetails?.endDate,
    holdEnd: isPending && oneWay ? shifted(trip.lastUpdated, extensionTimeSecondsPassed) : undefined,
    rideStart: driven ? shifted(oneWay.lastUpdated, -driven) : undefined,
  };
}
