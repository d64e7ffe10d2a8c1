import type { FlowState } from '../../store';
import { isShort } from './isShort';

const ROUNDING = 2500;
const SECOND = 1000;

/** The moments at which the server's clocks began or run out. While a clock just runs on, its moment stays the same. */
function momentsOf({ lastUpdated, reservationDate: clocks }: FlowState) {
  const {
    extensionTimeSecondsPassed: hold,
    billingStartTimeSecondsPassed: driven,
    toEndSecondsRemained: left,
  } = clocks ?? {};
  // A clock that doesn't run stands at 0.
  return [hold, driven && -driven, left].map((seconds) => (seconds ? Number(lastUpdated) + seconds * SECOND : 0));
}

const isOver = ({ reservationDate }: FlowState) => Number(reservationDate?.toEndSecondsRemained) < 0;

const restOf = ({ lastUpdated, reservationDate, passStatus, ...rest }: FlowState) => ({
  ...rest,
  isPassDamage: passStatus?.isPassDamage,
  startDate: reservationDate?.startDate,
});

/** Whether nothing but the clocks has changed between two polls. */
export function isSameTrip(one?: FlowState | null, other?: FlowState | null) {
  if (one === other) return true;
  if (!one || !other || isOver(one) !== isOver(other) || isShort(one) !== isShort(other)) return false;
  const [a, b] = [restOf(one), restOf(other)] as Record<string, unknown>[];
  const keys = Object.keys(a);
  if (keys.length !== Object.keys(b).length || keys.some((key) => a[key] !== b[key])) return false;
  const moments = momentsOf(other);
  return momentsOf(one).every((moment, index) => Math.abs(moment - moments[index]) < ROUNDING);
}

export const areSameTrips = (one: FlowState[], other: FlowState[]) =>
  one === other || (one.length === other.length && one.every((trip, index) => isSameTrip(trip, other[index])));
