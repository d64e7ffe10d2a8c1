import { MapV1ActionTypes as Map } from '../actionTypes';
import { from, payload, slice } from '../slice';

/** The first recent place is the customer's position, which has no address. */
export interface SavedPlace {
  latitude: number;
  longitude: number;
  fullAddress: string | null;
  address: string | null;
  city: string | null;
  title?: string;
  subtitle?: string;
}

interface LocationTabState {
  favorites: SavedPlace[];
  recent: SavedPlace[];
  favoritesLoading: boolean;
  recentLoading: boolean;
  errorMessage?: string;
}

const initial: LocationTabState = { favorites: [], recent: [], favoritesLoading: false, recentLoading: false };

export const locationTab = slice(initial, {
  [Map.FETCH_FAVORITES]: { favoritesLoading: true },
  [Map.FETCH_FAVORITES_SUCCESS]: { favoritesLoading: false, favorites: payload },
  [Map.FETCH_FAVORITES_FAIL]: { favoritesLoading: false, errorMessage: from('message') },
  [Map.FETCH_RECENT]: { recentLoading: true },
  [Map.FETCH_RECENT_SUCCESS]: { recentLoading: false, recent: payload },
  [Map.FETCH_RECENT_FAIL]: { recentLoading: false, errorMessage: from('message') },
});
