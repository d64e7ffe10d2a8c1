export type { SearchA2ACar, SearchA2AParking } from '../../../store';

/** Cars as a list or its empty twin; on the map all stations, or only the car that was chosen in the list. */
export type ResultView = 'list' | 'emptyList' | 'mapAllMarker' | 'mapSingalMarker';

export const isOnMap = (view: ResultView) => view === 'mapAllMarker' || view === 'mapSingalMarker';
