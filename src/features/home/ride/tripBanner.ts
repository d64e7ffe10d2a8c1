import type { ConfigType } from 'dayjs';

import { A2A_FLOW_ID, A2AcalcState, A2BcalcState, MainStatusEnum, SecondaryStatusEnum } from '../../../data';
import type { FlowState } from '../../../store';
import { holdEnd } from '../../trip/holdEnd';
import { rideStart } from '../../trip/rideStart';

const { Active, Pending, Ready } = MainStatusEnum;

export interface TripBanner {
  /** The trip that a press opens. */
  trip: FlowState;
  isRoundTrip: boolean;
  isMidTerm: boolean;
  /** Whether the customer has yet to come to the vehicle. */
  isPending: boolean;
  end?: ConfigType;
  /** The time until which a one-way vehicle is held for the customer. */
  holdEnd?: Date;
  /** The time since which a one-way ride has been charged. */
  rideStart?: Date;
}

const isActive = ({ mainStatus }: FlowState) => mainStatus === Active;

function isPendingTrip({ projectId, mainStatus, secondaryStatus }: FlowState) {
  if (mainStatus === Pending) return secondaryStatus === SecondaryStatusEnum.Pending;
  return mainStatus === Ready && projectId === A2A_FLOW_ID && secondaryStatus === SecondaryStatusEnum.Ready;
}

/**
 * What the header says about one of the customer's trips, if there are any. A trip under way goes before one that
 * waits, and then a one-way trip before a round trip: it is charged by the minute, or held for minutes only, and
 * nothing else on the map leads to it.
 */
export function tripBanner(trips: FlowState[]): TripBanner | null {
  const told = [A2BcalcState.filterState(trips), A2AcalcState.filterState(trips)]
    .filter((one) => one !== null)
    .filter((one) => isActive(one) || isPendingTrip(one));
  const trip = told.find(isActive) ?? told[0];
  if (!trip) return null;
  const isRoundTrip = trip.projectId === A2A_FLOW_ID;
  const isPending = !isActive(trip);
  return {
    trip,
    isRoundTrip,
    isMidTerm: isRoundTrip && !!trip.reservationDetails?.a2aMidTerm,
    isPending,
    end: trip.reservationDetails?.endDate,
    // When the end of the hold isn't known, it counts as over.
    holdEnd: isPending && !isRoundTrip ? (holdEnd(trip) ?? new Date(0)) : undefined,
    rideStart: isRoundTrip || isPending ? undefined : rideStart(trip),
  };
}
