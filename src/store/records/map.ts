import type { MapRegion } from '../../platform/map';
import type { Coordinates } from './vehicle';

export type { MapRegion };

/** What a map marker stands for: a free vehicle, or a round-trip station with its cars. */
export interface MapVehicle extends Coordinates {
  id: number;
  vType: number;
  vTypeGroup?: string;
  modalityTypeId?: number;
  fuelLevel?: string;
  licencePlate?: string;
  cars?: { id: number; isFlexible?: boolean; start?: string; end?: string }[];
  /** Stands in a parking. */
  p?: boolean;
  /** "e" for an electric car. */
  f?: string;
}

export interface CityPoint extends Coordinates {
  icon: string;
}

export interface ZonePolygon {
  id?: number;
  polygonPoints: Coordinates[];
  holes?: Coordinates[][];
  vTypes?: number[];
  modalityId?: number;
  polygonType?: number;
}

export interface LegendItem {
  inRide: boolean;
  type: string;
  color: string;
  name: string;
  explanation?: string;
}

/** A region that the operator works in. */
export interface Region extends Coordinates {
  id: number;
  name?: string;
}

/** A station's parking; bicycles have `modality` 4. */
export interface Parking {
  id: number;
  modality?: number;
  assetTypeId?: number;
  address?: string;
  fullAddress?: string;
}

export interface QuickFilterEntry {
  state: 'active' | 'inactive' | 'default';
  /** The vehicle kind: "1a2a", "1a2b", "2moped" or "3scooter". */
  v_Type: string;
  svgName: string;
}

/** One suggestion of the address search. */
export interface AddressSuggestion {
  fullAddress: string;
  title?: string;
  subtitle?: string;
}

/** One place of the older search, with how many vehicles stand there and how many fit. */
export interface FreeVehicleEntry {
  vType: number;
  amount: number;
  capacity: number;
  location: Coordinates;
  hasParking?: boolean;
  projectType?: number;
}

/** A kind of car that the search offers. */
export interface CarCategory {
  categoryId: number;
  categoryName?: string;
}
