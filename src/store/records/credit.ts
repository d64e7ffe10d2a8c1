/** One credit of the customer, with its own end. */
export interface CreditVoucher {
  /** The kind of vehicle; 0 stands for all. */
  vType: number;
  fleettype?: number;
  reason?: string;
  toDate?: string;
  balanceWithSymbol?: string;
  /** How much is left, in percent. */
  progress?: number;
  daysLeft?: number;
  creditTypes?: number[];
}

/** Rides collected so far, and how many make a full card. */
export interface PunchCard {
  punchCardMaxValue?: number;
  punchCardCounter?: number;
}

/** An offer that the operator's messaging service shows among the credits. */
export type { ContentCard as CreditOffer } from '../../platform/messaging';
