import type { PinKind } from './ArrivalMap';

export interface ArrivalKind {
  pin: PinKind;
  /** The ends of the card's text keys: title and subtitle, then both buttons. */
  cardTexts: string;
  buttonTexts: string;
  /** Asks for the way on foot. */
  asksDirections?: true;
  /** Gives the vehicle back without a question. */
  cancelsAtOnce?: true;
  /** Tells analytics of each tap. */
  isReported?: true;
}

const car: ArrivalKind = { pin: 'a2b', cardTexts: 'a2b_cars', buttonTexts: 'a2b', isReported: true };
const moped: ArrivalKind = { pin: 'moped', cardTexts: 'ff', buttonTexts: 'a2b', asksDirections: true };
const kickScooter: ArrivalKind = { ...moped, pin: 'kickScooter', buttonTexts: 'micro' };

/** How the arrival screen differs by vehicle type. */
export const arrivalKinds: Record<number, ArrivalKind | undefined> = {
  1: car,
  2: moped,
  3: kickScooter,
  4: { ...kickScooter, pin: 'mobike', cancelsAtOnce: true },
  5: { ...kickScooter, pin: 'eBike' },
  6: kickScooter,
  7: moped,
  8: moped,
  9: moped,
};

export const kindOf = (vType: number) => arrivalKinds[vType] ?? car;
