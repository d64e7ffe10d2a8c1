import { stateOf } from './world';

/** What customers meet on their rides when somebody throws a switch: all of it off at first. */
export interface Conditions {
  engineOn: boolean;
  tailBoxOpen: boolean;
  /** No ride ends, wherever the vehicle stands. */
  endForbidden: boolean;
  /** The offer to pay less for a damage is withdrawn before it is bought. */
  waiverWithdrawn: boolean;
  /** Round trips are the customer's first, so that a tutorial comes before them. */
  firstTrip: boolean;
  /** What the scratch card holds; "chance" leaves it to the reservation's number. */
  scratchCard: 'chance' | 'none' | 'blank' | 'prize';
}

export const conditions = stateOf(
  (): Conditions => ({
    engineOn: false,
    tailBoxOpen: false,
    endForbidden: false,
    waiverWithdrawn: false,
    firstTrip: false,
    scratchCard: 'chance',
  }),
);
