import type { Coordinates, EnumValue } from './vehicle';

/** The vehicle's Bluetooth unit: how to find it and what to say to it. */
export interface BleObject {
  unitname: string;
  isBLE?: boolean;
  blepincode?: string;
  numberOfChecksBLE?: number | null;
  numberOfConnectionReTries?: number | null;
  /** Hexadecimal commands by name; the second set is tried when the first fails. */
  commandsMobile?: Record<string, string>;
  commandsCould?: Record<string, string>;
}

export interface TutorialPreference {
  driverTutorialTypeId: number;
  notToDisplay?: boolean;
}

/** One reservation as the server tells it in full; further fields of the answer travel along. */
export interface ReservationDetails {
  id: number;
  projectType: number;
  mainStatus: number;
  /** The main status, under the name that the server uses in lists of rides. */
  mainStatusID?: number;
  startDate: string;
  endDate: string;
  showFTRTutorial?: boolean;
  enableBle?: boolean;
  ble?: BleObject | null;
  carDetails?: {
    id: number;
    vType: number;
    carModel?: string;
    carImageURL?: string;
    licensePlate?: string;
    boardNumber?: string;
    nickname?: string;
    comment?: string;
    parkingImageURLList?: string[];
    fuelTypeDescription?: string;
    transmissionTypeDescription?: string;
  };
  location?: {
    fullAddressStart?: string;
    fullAddressEnd?: string;
    carFullAddress?: string;
    /** How far the car stands from its parking. */
    distanceToCarInMeters?: number | null;
    startLAT?: number;
    startLNG?: number;
    parkingLAT?: number;
    parkingLNG?: number;
  };
  billing?: {
    hourPrice?: number;
    dayPrice?: number;
    estimatedCost?: number;
    paymentRemainingAmount?: number;
    extensionTotalCost?: number;
    extensionTotalTime?: number;
    stopOverTotalCost?: number;
    stopOverTotalTime?: number;
    drivingWithinPolygonTotalCost?: number;
    drivingWithinPolygonTotalTime?: number;
  };
  messages?: {
    callCenterNumber?: string;
    PreStopOverState?: string;
    StopOverSubTitle?: string;
    StopOverImportantNote?: string;
  };
  driverTutorialPreferenceList?: TutorialPreference[] | null;
  /** A mid-term rental, booked as a round trip. */
  a2aMidTerm?: boolean;
  mid?: { mindays?: number; maxdays?: number } | null;
  nextReservation?: { startDate?: string } | null;
}

/** One line of the ride lists. */
export interface ReservationSummary {
  id: number;
  projectType: number;
  startDate: string;
  mainStatusID: number;
  /** The main status with its name, once that was looked up. */
  mainStatus?: EnumValue;
  location?: { fullAddressStart?: string };
  carDetails?: { vType?: number };
  paymentRemainingAmount?: number;
}

/** Takes the place of the scene where no rule gives one. */
export interface UnhandledScene {
  id: number;
  sceneName: string;
  errorMessage: string;
  nextState: unknown;
}

export type Scene = string | UnhandledScene;

/** One active reservation in the trip state. A list may hold an empty record: guard what you read in it. */
export interface FlowState {
  projectId: number;
  reservationId: number;
  carId: number;
  vType: number;
  modalityId?: number;
  mainStatus: number;
  secondaryStatus: number;
  passStatus?: { isPassDamage?: boolean };
  /** When things begin and end, by the server's clock. Its seconds are those left at `lastUpdated`. */
  reservationDate?: {
    startDate?: string;
    extensionTimeSecondsPassed?: number;
    billingStartTimeSecondsPassed?: number;
    toEndSecondsRemained?: number;
  };
  fuelRangeLevel?: string;
  lastUpdated?: Date;
  isNextState?: boolean;
  reservationDetails?: ReservationDetails;
  locationDetails?: { location?: Coordinates; address?: { fullAddress: string } };
  scene?: Scene;
  routToScreen?: (scene?: Scene) => void;
}

/** A damage of the vehicle; pending ones still wait for the operator's approval. */
export interface DamageEntry {
  imageUrl?: string;
  description?: string;
  isPending?: boolean;
}

/** The waiver of what damages would cost; the operator may leave out most of it. */
export interface WaiverOffer {
  waiverId?: number | string;
  price?: number | string;
  dailyPrice?: number | string;
  dayAmount?: number;
  popupTimeoutInMili?: number;
  /** The ride to which the offer belongs. */
  reservationId?: number;
}

/** What a review can name as the problem. */
export interface RatingOption {
  id: number;
  description: string;
}
