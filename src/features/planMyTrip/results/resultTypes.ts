export type { SearchA2ACar, SearchA2AParking } from '../../../store';

/**
 * What the results screen shows: a list, its empty form, or a map with all stations or with the car chosen in the list.
 */
export type ResultView = 'list' | 'emptyList' | 'mapAllMarker' | 'mapSingalMarker';

export const isOnMap = (view: ResultView) => view === 'mapAllMarker' || view === 'mapSingalMarker';
