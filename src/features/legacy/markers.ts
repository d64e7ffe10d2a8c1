import { AddressRepository } from '../../data';
import { GeneralActionTypes as General, MapActionTypes as Map, type AppThunk, type Coordinates } from '../../store';
import { LocationManager } from '../position/locationManager';
import { tells } from './tells';

/** Actions of the first map for tapped markers and their cards. */

export const mapTapped = tells(Map.MAP_TAPPED);
export const closeCardPanel = tells(Map.CLOSE_PANEL);
export const closeCardPanelPlease = tells(General.CLOSE_CARD_PANEL_PLEASE);
export const initTavroMapSelectedMarker = tells(Map.INIT_TAVRO_MAP_SELECTED_MARKER);
export const closeParkingNavigation = tells(Map.INIT_TAVRO_MAP_SELECTED_MARKER);

const tellParking = tells(Map.PARKING_MARKER_SELECTED, (payload: { id: number } | null) => ({ payload }));

export const activeDrivingParkingMarkerSelected = () => tellParking(null);

export const parkingMarkerSelected =
  (station: { id: number }): AppThunk =>
  (dispatch, getState) => {
    dispatch(tellParking(station));
    dispatch({ type: General.SELECTED_CAR_PARKING, selectedCarParking: getState().mainReducer.parkings?.[station.id] });
  };

const tellWay = tells(Map.NAVIGATE_TO_PARKING_SUCCESS, (payload: Coordinates[]) => ({ payload }));

export const getDirectionToParking =
  (lat: number, lng: number, { latitude, longitude }: Coordinates): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({ type: Map.NAVIGATE_TO_PARKING });
    const way = await AddressRepository.getDirections({ lat, lng }, { lat: latitude, lng: longitude }).catch(() => '');
    dispatch(Array.isArray(way) ? tellWay(way) : { type: Map.NAVIGATE_TO_PARKING_FAIL });
  };

export const centerSelf =
  (onFound: (position: Coordinates) => void): AppThunk<Promise<void>> =>
  async () => {
    try {
      const found = await LocationManager.getCurrentPosition();
      if (found && 'coords' in found) onFound(found.coords);
    } catch (error) {
      console.warn('No position', error);
    }
  };
