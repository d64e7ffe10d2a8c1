import { isIsland } from '../../core/editions';
import { RegionId } from '../../core/operatorNumbers';
import { http } from '../../data';
import {
  GeneralActionTypes,
  UserLocationActionTypes,
  type AppThunk,
  type Coordinates,
  type UserData,
} from '../../store';
import { LocationManager } from './locationManager';

export const ostrel: Coordinates = { latitude: 35.915595, longitude: 14.415573 };
export const quenza: Coordinates = { latitude: 40.438131, longitude: -3.819619 };

/** Moves the map to a place while the customer's position isn't known. */
export const showOnMap = ({ latitude, longitude }: Coordinates) => ({
  type: UserLocationActionTypes.USER_LOCATION_CHANGE,
  payload: { lat: latitude, lng: longitude, isAssumed: true },
});

/** The customer's home region in the island edition. Other editions have none. */
export const islandRegionOf = ({ settings }: UserData): number | undefined =>
  isIsland ? (settings?.regions?.[0] ?? RegionId.ostrel) : undefined;

const defaultPlaces: Record<number, Coordinates> = { [RegionId.ostrel]: ostrel, [RegionId.quenza]: quenza };

/**
 * For the island edition. From now on the app and all its requests are about the customer's home region. The map opens
 * there when the phone has no position.
 */
export const setDefualtCoordsWhenNoGps =
  (regionId: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    http.defaults.headers.common['g-region'] = regionId;
    // Before the position, which may take a minute: a vehicle that is tapped meanwhile sends the app's region.
    dispatch({ type: GeneralActionTypes.SELECT_YOUR_REGION, payload: { selectedRegion: regionId } });
    const position = await LocationManager.getCurrentPosition().catch(() => null);
    const place = defaultPlaces[regionId];
    if (place && !(position && 'coords' in position)) dispatch(showOnMap(place));
  };
