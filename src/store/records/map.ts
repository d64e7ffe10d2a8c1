import type { Coordinates } from './vehicle';

/** A free one-way vehicle on the map, or a round-trip station: that one has `cars`. */
export interface MapVehicle extends Coordinates {
  id: number;
  vType: number;
  vTypeGroup?: string;
  modalityTypeId?: number;
  fuelLevel?: 'low' | 'med' | 'high' | '';
  licencePlate?: string;
  cars?: { id: number; isFlexible?: boolean; start?: string; end?: string; [field: string]: any }[];
  /** Stands in a parking. */
  p?: boolean;
  /** "e" for an electric car. */
  f?: string;
}

/** An area in which vehicles of the named types may be left. */
export interface ZonePolygon {
  id?: number;
  polygonPoints: Coordinates[];
  holes?: Coordinates[][];
  vTypes: number[];
  modalityId?: number;
  polygonType?: number;
}

/** A place on the far-out map, drawn with its region's flag. */
export interface CityPoint extends Coordinates {
  icon: string;
}
