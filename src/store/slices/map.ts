import type { MapBounds } from '../../platform/map';
import { GeneralActionTypes as General } from '../actionTypes';
import type {
  AddressSuggestion,
  CityPoint,
  Coordinates,
  FreeParkingSpot,
  Hub,
  MapRegion,
  MapVehicle,
  Parking,
} from '../records';
import { copy, flip, from, payload, slice } from '../slice';

export const v2MapReducer = slice(
  {
    vehicles: [] as MapVehicle[],
    points: [] as CityPoint[],
    /** Hubs do not change while the app runs: the first ones that arrive stay. */
    hubs: [] as Hub[],
    a2bParkings: [] as FreeParkingSpot[],
    selectedParkingMarker: null as FreeParkingSpot | Parking | null,
    noAssetsNearby: null as unknown,
    isParkingAndPolygons: false,
    isLegendPopupVisible: false,
    isLegendPopupVisibleDriving: false,
    mapCurrentCoords: null as Coordinates | null,
    boundaries: null as MapBounds | null,
    mapCurrentRegion: null as MapRegion | null,
    address: null as Coordinates | null,
    searchTerm: '',
    /** An empty record once cleared: only a positive length means results. */
    searchResult: [] as AddressSuggestion[] | Record<string, never>,
    /** The address as the customer reads it. */
    selectedAddress: null as string | null,
    a2bCarArray: [] as MapVehicle[],
    mopedsArray: [] as MapVehicle[],
    scooterArray: [] as MapVehicle[],
    inBoundsAvailableVehicles: [] as MapVehicle[],
  },
  {
    [General.GET_CARS_FROM_SERVER_SUCCESS_v2]: {
      ...copy('vehicles', 'points'),
      hubs: ({ mid }, { hubs }) => (hubs.length ? hubs : (mid ?? [])),
    },
    [General.SAVE_MAP_COORDS]: copy('mapCurrentCoords'),
    [General.SET_BOUNDARIES_AND_CURRENT_REGION]: copy('boundaries', 'mapCurrentRegion'),
    [General.GET_PARKING_SPOTS_A2B_V2]: copy('a2bParkings'),
    [General.PARKING_MARKER_SELECTED_V2]: { selectedParkingMarker: from('selectedParking') },
    [General.NO_ASSETS_NEARBY]: copy('noAssetsNearby'),
    [General.IS_POLYGON_SHOWN]: flip('isParkingAndPolygons'),
    // The main map tells whether its legend is open now, the driving map whether it should be open.
    [General.TURN_LEGEND_ON]: { isLegendPopupVisible: ({ isShown }) => !isShown },
    [General.TURN_LEGEND_ON_DRIVING]: { isLegendPopupVisibleDriving: from('isShown') },
    [General.SEARCH_TERM_CHANGE_QRL]: { searchTerm: payload },
    [General.FETCH_SEARCH_RESULTS_QRL]: { searchResult: payload },
    [General.CLEAR_SEARCH_RESULTS_QRL]: { searchResult: {} },
    [General.SELECTED_ADDRESS_QRL]: { selectedAddress: payload },
    [General.FETCH_LOCATION_BY_ADDRESS_SUCCESS_QRL]: { address: payload },
  },
);
