import type { ConfigType } from 'dayjs';

import { A2A_FLOW_ID, A2AcalcState, A2BcalcState, MainStatusEnum, SecondaryStatusEnum } from '../../../data';
import type { FlowState } from '../../../store';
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

const isActive = ({ mainStatus }: FlowState) => mainStatus === Active;

function isPendingTrip({ projectId, mainStatus, secondaryStatus }: FlowState) {
  if (mainStatus === Pending) return secondaryStatus === SecondaryStatusEnum.Pending;
  return mainStatus === Ready && projectId === A2A_FLOW_ID && secondaryStatus === SecondaryStatusEnum.Ready;
}

/**
 * What the header says of the trip that needs its customer most, if anything: of one that is under way before one that
 * waits, then of the one-way trip. That costs by the minute, or is held for minutes only, and nothing else on the map
 * leads to it.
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
    // An unknown hold counts as over.
    holdEnd: isPending && !isRoundTrip ? (holdEnd(trip) ?? new Date(0)) : undefined,
    rideStart: isRoundTrip || isPending ? undefined : rideStart(trip),
  };
}
