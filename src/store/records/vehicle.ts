import type { Coordinates } from '../../platform/location';

export type { Coordinates };

export interface Place extends Coordinates {
  address?: string;
}

/** One value of a server enumeration. */
export interface EnumValue {
  id: number;
  name: string;
}

export interface PriceRow {
  item1: string;
  item2: string;
}

/** One vehicle as the cards show it. */
export interface VehicleDetails {
  id: number;
  /** 1 round trip, 5 one way. */
  tavroType: number;
  vType: number;
  vTypeGroup?: string;
  modalityTypeId?: number;
  licencePlate?: string;
  nickName?: string;
  remainingKM?: number;
  /** The id of the fuel type; after the names were looked up, its whole enumeration value. */
  fuelType?: number | EnumValue;
  location?: Place;
  meta?: {
    modelID?: number;
    categoryID?: number;
    optionsList?: number[];
    modelName?: string;
    manufacturer?: string;
    modelImage?: string;
    category?: string;
  };
  pricing?: {
    pricingReference?: string | number;
    ratePrice?: string | number;
    ratePriceDescription?: string;
    minimumPrice?: string | number;
    minimumPriceDescription?: string;
    minimumPricePercentage?: string | number;
  };
  pricingDetails?: {
    a2ARates?: Record<string, PriceRow>;
    a2BRates?: Record<string, PriceRow>;
  };
  billing?: {
    hourPrice?: string | number;
    dayPrice?: string | number;
    upTo50Km?: number;
    from50Km?: number;
    perKm?: number;
  };
  start?: string;
  end?: string;
  isFlexible?: boolean;
  /** Whether the offered start or end differs from the wished one. The server spells it so. */
  isStartFlexiable?: boolean;
  isEndFlexiable?: boolean;
  modelName?: string;
  categoryName?: string;
  features?: EnumValue[];
  availability?: { isFlexible?: boolean; start?: string; end?: string };
  price?: number;
}

/** One car of the answer to a search for round trips. */
export interface SearchA2ACar extends VehicleDetails {
  distance: number;
  fuelLevel?: string;
  meta?: VehicleDetails['meta'] & { transmissionName?: string; fuelType?: string };
}

/** One station with free cars. */
export interface SearchA2AParking extends Coordinates {
  id: number;
  vType: number;
  cars?: SearchA2ACar[];
}

/** A free parking spot; `location` repeats its position and address in the form of the markers. */
export interface FreeParkingSpot extends Coordinates {
  id: number;
  address?: string;
  fullAddress?: string;
  distance?: number;
  assetTypeId?: number;
  modality?: number;
  location?: Place;
}

/** What the server tells of a scanned or typed vehicle code. */
export interface ScannedVehicleInfo {
  id: number;
  vType: number;
  licencePlate?: string;
  tavroType?: number;
  projectId?: number;
  location?: Coordinates;
  isVehicleAvalible?: boolean;
  isLicenseFit?: boolean;
  isRegistrationFit?: boolean;
  pricing?: { pricingReference?: string | number };
}

/** A place where mid-term rentals start and end; the numbers are days. */
export interface Hub extends Coordinates {
  name?: string;
  address: string;
  mindays?: number;
  maxdays?: number;
  advancedays?: number;
}
