import { oneWayKinds, type OneWayKind } from '../../data';
import type { PinKind } from './ArrivalMap';

export interface ArrivalKind {
  pin: PinKind;
  /** Suffixes of the card's text keys: `cardTexts` for title and subtitle, `buttonTexts` for both buttons. */
  cardTexts: string;
  buttonTexts: string;
  /** Whether the map shows the way on foot. */
  asksDirections?: true;
  /** Whether a reservation is cancelled without a question. */
  cancelsAtOnce?: true;
  /** Whether analytics are told of each tap. */
  isReported?: true;
  /** Whether the phone's back button does nothing. Else it leads to the map. */
  keepsCustomer?: true;
}

const car: ArrivalKind = {
  pin: 'a2b',
  cardTexts: 'a2b_cars',
  buttonTexts: 'a2b',
  isReported: true,
  keepsCustomer: true,
};
const moped: ArrivalKind = { pin: 'moped', cardTexts: 'ff', buttonTexts: 'a2b', asksDirections: true };
const kickScooter: ArrivalKind = { ...moped, pin: 'kickScooter', buttonTexts: 'micro' };

/** How the arrival screen differs from kind to kind. */
export const arrivalKinds: Record<OneWayKind['name'], ArrivalKind> = {
  car,
  moped,
  kickScooter,
  bicycle: { ...kickScooter, pin: 'mobike', cancelsAtOnce: true },
  ebike: { ...kickScooter, pin: 'eBike' },
  wind: kickScooter,
};

export const kindOf = (vType: number) => arrivalKinds[oneWayKinds[vType]?.name ?? 'car'];
