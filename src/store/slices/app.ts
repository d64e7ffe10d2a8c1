import { validator } from '../../core/clock';
import { conf, homeRegions } from '../../core/editions';
import { GeneralActionTypes as General } from '../actionTypes';
import type {
  FreeParkingSpot,
  FreeVehicleEntry,
  MapRegion,
  MapVehicle,
  Parking,
  Region,
  ZonePolygon,
} from '../records';
import { type Action, copy, flip, from, payload, slice } from '../slice';

const searchTimes = () => ({
  departureTime: validator.departureMinDateTime(),
  returnTime: validator.returnDateTime(),
});

interface ForceUpdateTexts {
  force_popup_title?: string;
  force_popup_description?: string;
  force_popup_approve?: string;
}

const initial = {
  connectionError: false,
  forceUpdate: false,
  textsObjForForceUpdatePopup: {} as ForceUpdateTexts,
  isSplashFinished: false,
  appState: 'active',

  gpsError: false,
  locationIsDisable: false,
  regions: [] as Region[],
  selectedRegion: homeRegions[conf.overRideBundleId] as number | undefined,
  showSelectYourReigonPopup: false,
  selectedLanguage: null as string | null,

  deepLink: null as string | null,
  deepLinkScreen: null as string | null,
  deepLinkParams: null as Record<string, any> | null,
  screenBeforeDeepLink: null as string | null,

  ...searchTimes(),

  aToA: [] as FreeVehicleEntry[],
  aToB: [] as FreeVehicleEntry[],
  aToBMoped: [] as FreeVehicleEntry[],
  availableVehicles: [] as MapVehicle[] | undefined,
  parkingsA2A: [] as FreeVehicleEntry[],
  parkingsA2B: [] as FreeParkingSpot[],
  parkingSpotsA2b: [] as FreeParkingSpot[],
  aToBMobikeParkings: [] as Parking[],
  mopedPolygons: [] as ZonePolygon[],
  markersFinishLoaded: false,
  markersLastUpdated: null as number | null,
  noCarsNearby: null as FreeVehicleEntry | MapVehicle | boolean | null,
  nearestVehicle: null as MapVehicle | null,
  currentRegion: {} as Partial<MapRegion>,

  isShortTripSelected: true,
  isShowTabs: true,
  showCars: true,
  showParkings: false,
  isP2pPopUpShown: false,
  isFromA2A: false,
  showExitPopup: false,
  isShowNoVehiclesNearBy: false,
  hideBottomNavigation: false,
  selectedVehicle: null as MapVehicle | null,
  isShowPlanDoesNotMatchPopup: false,
};

interface AddedLater {
  connectionErrorType?: string;
  aToBMobike?: FreeVehicleEntry[];
  parkings?: Record<number, Parking> | null;
  selectedCarParking?: Parking;
  isMarkerLoaded?: boolean;
}

const connectionFailed = {
  connectionError: true,
  connectionErrorType: ({ errorType }: Action) => errorType || 'general',
};

export const mainReducer = slice(initial as typeof initial & AddedLater, {
  [General.ADMIN_DATA_FAIL]: connectionFailed,
  [General.GET_CARS_FROM_SERVER_ERROR]: connectionFailed,
  [General.DISABLE_SPLASH_CONNECTION_ERROR_POPUP]: (state) =>
    state.connectionError ? { ...state, connectionError: false } : state,
  [General.FORCE_UPDATE]: { forceUpdate: true, textsObjForForceUpdatePopup: from('textsObj') },
  [General.SPLASH_ANIMATION_FINISHED]: { isSplashFinished: true },
  [General.APP_STATE_CHANGED_SPLASH]: copy('appState'),

  [General.GET_DEVICE_LOCATION_SUCCESS]: { gpsError: false },
  [General.GET_DEVICE_LOCATION_ERROR]: { gpsError: true, locationIsDisable: false },
  // Sent when the popup about the missing position is closed.
  [General.GPS_ERROR_OCCURRED]: { gpsError: false },
  [General.TOOGLE_LOCATIONIS_DISABLE]: flip('locationIsDisable'),
  [General.SHOW_SELECT_YOUR_REGION_POPUP]: {
    regions: ({ payload }) => payload.regions,
    showSelectYourReigonPopup: false,
  },
  [General.SELECT_YOUR_REGION]: {
    selectedRegion: ({ payload }) => payload.selectedRegion,
    showSelectYourReigonPopup: false,
  },
  [General.SET_SELECTED_LANGUAGE]: copy('selectedLanguage'),

  [General.SET_DEEP_LINK_PATH]: { deepLink: from('path') },
  [General.SET_DEEP_LINK_SCREEN]: { deepLinkScreen: from('deepLinkScreen'), deepLinkParams: from('params') },
  [General.SET_SCREEN_BEFORE_DEEPLINK]: copy('screenBeforeDeepLink'),

  [General.UPDATE_VEHICLES_SEARCH_TIME]: (state) => ({ ...state, ...searchTimes() }),

  [General.GET_CARS_FROM_SERVER_SUCCESS]: {
    ...copy('parkingsA2A', 'aToA', 'aToB', 'aToBMoped', 'availableVehicles', 'aToBMobike', 'noCarsNearby'),
    markersFinishLoaded: true,
    markersLastUpdated: () => Date.now(),
  },
  [General.GET_PARKINGS_SUCCESS]: { parkings: from('parkings'), aToBMobikeParkings: from('mobikeParkings') },
  [General.GET_PARKINGS_ERRROR]: { parkings: null },
  [General.GET_PARKING_SPOTS_A2B]: { parkingsA2B: from('parkings') },
  [General.SELECTED_CAR_PARKING]: copy('selectedCarParking'),
  [General.GET_POLYGONS_FROM_SERVER_SUCCESS]: { mopedPolygons: payload },
  [General.SET_MAP_LOADED_TRUE]: { isMarkerLoaded: true },
  [General.ON_MAP_REGION_CHANGED]: { currentRegion: from('region') },
  [General.CLOSE_CARD_PANEL_PLEASE]: { noCarsNearby: false },
  [General.OPEN_CARD_PANEL_PLEASE]: { noCarsNearby: true },
  [General.SET_NEAREST_VEHICLE]: { noCarsNearby: from('vehicle') },

  [General.ON_MAIN_TAB_PRESSED]: { isShortTripSelected: from('isSelected') },
  [General.SET_TABS_ACCORDING_TO_ADMIN_SERVICES]: {
    isShortTripSelected: from('oneWay'),
    isShowTabs: ({ oneWay, roundTrip }) => Boolean(oneWay && roundTrip),
  },
  [General.INIT_SWITCH_ITEMS]: copy('isFromA2A'),
  [General.TOGGLE_EXIT_POPUP]: flip('showExitPopup'),
  [General.HIDE_BOTTOM_NAVIGATION]: copy('hideBottomNavigation'),
  [General.SHOW_PRICING_POPUP]: { selectedVehicle: from('vehicle') },
  [General.SHOW_HIDE_PLAN_DOES_NOT_MATCH]: { isShowPlanDoesNotMatchPopup: from('showPlanDoesNotMatchPopup') },
});
