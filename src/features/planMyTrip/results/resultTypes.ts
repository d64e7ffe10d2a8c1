import type { Coordinates, MapVehicle, VehicleDetails } from '../../../store';

/** One car of the answer to a search. */
export interface SearchA2ACar extends VehicleDetails {
  distance: number;
  fuelLevel?: string;
  meta?: VehicleDetails['meta'] & { transmissionName?: string; fuelType?: string };
}

/** One station with free cars. */
export interface SearchA2AParking extends Coordinates, Pick<MapVehicle, 'id' | 'vType'> {
  cars?: SearchA2ACar[];
}

/** Cars as a list or its empty twin; on the map all stations, or only the car that was chosen in the list. */
export type ResultView = 'list' | 'emptyList' | 'mapAllMarker' | 'mapSingalMarker';

export const isOnMap = (view: ResultView) => view === 'mapAllMarker' || view === 'mapSingalMarker';
