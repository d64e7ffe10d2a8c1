import type { Trace } from '../../platform/analytics';
import { MapActionTypes as Map } from '../actionTypes';
import type {
  CarCategory,
  Coordinates,
  MapRegion,
  MapVehicle,
  SearchA2ACar,
  SearchA2AParking,
  VehicleDetails,
} from '../records';
import { copy, from, payload, slice } from '../slice';

const emptyHeader = { category: '', start: '', end: '', address: '', days: '', hours: '' };

const initial = {
  isMarkerSelected: false,
  isMarkerBeingSelected: false,
  cardCars: null as VehicleDetails | null | undefined,
  cardCarsA2a: [] as VehicleDetails[],
  isLoadingCars: false as boolean | null,
  isHeaderOpen: true,
  isParkingMarker: false,
  navigateToParkingCoordinates: null as Coordinates | null,
  traceA2bMarker: null as Trace | null,
  a2aMarker: null as MapVehicle | null,
  vehicleDetails: null as VehicleDetails | null,
  hideCard: false,
  nearestVehicles: [] as { key: string; distance: number; vType: number }[],
  updateMePlease: false,
  errorWhileFatchingCarsCloseCard: false,

  loading: false,
  showA2BConfirmReservation: false,
  a2BSelectedCar: null as VehicleDetails | null,
  isLoginPopupVisible: false,
  selectedCarBeforeLogin: null as VehicleDetails | null,
  isRegistrationPopupVisible: false,
  driverMaxReservationsPopup: false,
  driverMaxReservationsPopupPayingCustomer: false,
  preAuthorizationPopup: false,
  preAuthorizationPopupExtend: false,
  displayIsInRangePopup: false,
  clientCarRange: 0,
  showA2ASuccessPopup: false,
  isShowNoCarsInSearchPopupVisible: false,

  carCategories: [] as CarCategory[],
  carCategoriesWithFilter: [] as CarCategory[],
  filteredCars: [] as MapVehicle[],
  selectedCarCategory: -1,
  resultSearchA2aForList: [] as SearchA2ACar[],
  resultSearchA2aForMap: [] as SearchA2AParking[],
  resultSearchA2ASingle: [] as VehicleDetails[] | null,
  loadingA2A: false,
  headerListReasult: emptyHeader,
  originalStart: null as string | Date | null,
  originalEnd: null as string | Date | null,
  searchId: null as string | number | null,
  region: {} as Partial<MapRegion>,
  departureTime: null,
  returnTime: null,
  address: null,
};

interface AddedLater {
  selectedMarker?: MapVehicle | null;
  isMarkerAlreadySelected?: boolean;
  mobileLoginPopupVisible?: boolean;
  isQrClicked?: boolean;
}

const noParking = { isParkingMarker: false, navigateToParkingCoordinates: null };
const nothingSelected = { selectedMarker: null, ...noParking };
const confirmationOver = { loading: false, showA2BConfirmReservation: false };
/** The customer has the vehicle now, or doesn't want it any more. The next login won't lead back to it. */
const wishOver = { selectedCarBeforeLogin: null };
const loginTapped = { isLoginPopupVisible: false, ...nothingSelected };

export const v2showResultMapReducer = slice(initial as typeof initial & AddedLater, {
  [Map.INIT_TAVRO_MAP_SELECTED_MARKER]: {
    ...nothingSelected,
    isHeaderOpen: true,
    errorWhileFatchingCarsCloseCard: false,
  },
  [Map.MARKER_SELECTED]: {
    ...copy('isMarkerAlreadySelected'),
    selectedMarker: payload,
    isHeaderOpen: true,
    isLoadingCars: true,
  },
  [Map.MARKER_BEING_SELECTED]: { isMarkerBeingSelected: payload },
  [Map.SET_IS_MARKER_SELECTED]: { isMarkerSelected: from('isSelected'), cardCars: null },
  [Map.SET_SELECTED_MARKER_AFTER_LOGIN]: { selectedMarker: payload },
  [Map.PARKING_MARKER_SELECTED]: { ...noParking, selectedMarker: payload, isParkingMarker: true },
  [Map.PARKING_MARKER_UNSELECTED]: { isParkingMarker: false },
  [Map.UNSELECT_TAVROMAP_MARKER]: nothingSelected,
  [Map.MAP_TAPPED]: { ...nothingSelected, cardCars: null, isLoadingCars: null },
  [Map.CLOSE_PANEL]: { ...noParking, cardCars: null, isLoadingCars: null },
  [Map.IS_LOADING_CARS]: { isLoadingCars: true },
  [Map.FETCH_MARKER_SELECTED_CARS_SUCCESS]: { isLoadingCars: false, cardCars: ({ payload }) => payload?.[0] },
  [Map.FETCH_MARKER_SELECTED_CARS_SUCCESS_A2A]: { isLoadingCars: false, cardCarsA2a: payload },
  [Map.FETCH_MARKER_SELECTED_CARS_FAILURE]: { isLoadingCars: false, isMarkerSelected: false },
  [Map.NULLIFY_CARD_CARS]: { cardCars: null },
  [Map.NAVIGATE_TO_PARKING]: { isLoadingCars: true },
  [Map.NAVIGATE_TO_PARKING_SUCCESS]: { isLoadingCars: false, navigateToParkingCoordinates: payload },
  [Map.NAVIGATE_TO_PARKING_FAIL]: { isLoadingCars: false, navigateToParkingCoordinates: null },
  [Map.SET_TRACE_TAP_A2B_MARKER]: { traceA2bMarker: payload },
  [Map.STOP_TRACE_TAP_A2B_MARKER]: { traceA2bMarker: payload },
  [Map.RESET_TRACE_TAP_A2B_MARKER]: { traceA2bMarker: null },
  [Map.SAVE_A2A_MARKER]: { a2aMarker: payload },
  [Map.SELECTED_VEHICLE]: copy('vehicleDetails'),
  [Map.HIDE_CARD]: copy('hideCard'),
  [Map.NEAREST_VEHICLES]: copy('nearestVehicles'),
  [Map.UPDATE_TAVRO_MAP]: { updateMePlease: true },

  [Map.RESERVE_CAR]: { loading: true },
  [Map.RESERVE_CAR_SUCCESS_A2A]: {
    ...nothingSelected,
    loading: false,
    isHeaderOpen: (_, { selectedMarker, isHeaderOpen }) => Boolean(selectedMarker) || isHeaderOpen,
  },
  [Map.OPEN_A2B_RESERVER_CAR_POPUP]: {
    loading: false,
    showA2BConfirmReservation: true,
    a2BSelectedCar: from('car'),
  },
  // A confirmation that is open stays open; a failure alone must not open one.
  [Map.RESERVE_CAR_FAIL]: { loading: false },
  [Map.CONFIRM_A2B_RESERVATION]: { loading: true, showA2BConfirmReservation: true },
  [Map.CONFIRM_A2B_RESERVATION_SUCCESS]: { ...confirmationOver, ...wishOver },
  [Map.CONFIRM_A2B_RESERVATION_ERROR]: confirmationOver,
  [Map.CLOSE_CONFIRM_A2B_RESERVATION_POPUP]: { ...confirmationOver, ...wishOver, a2BSelectedCar: null },
  [Map.CREATE_RESERVATION_SUCCESS]: wishOver,
  [Map.NO_CREDIT_CARD_A2B]: confirmationOver,
  [Map.OPEN_LOGIN_POPUP_PLAN_MY_TRIP]: { isLoginPopupVisible: true, selectedCarBeforeLogin: payload },
  [Map.OPEN_LOGIN_POPUP_BICYCLE]: { isLoginPopupVisible: true },
  [Map.SET_SELECTED_ASSET_BEFORE_LOGIN]: { selectedCarBeforeLogin: payload },
  [Map.NULLIFY_SELECTED_CAR_BEFORE_LOGIN]: { selectedCarBeforeLogin: null },
  [Map.ON_LOGIN_CANCELED_POPUP]: { isLoginPopupVisible: false, selectedCarBeforeLogin: null },
  [Map.ON_LOGIN_TAPPED_POPUP]: loginTapped,
  [Map.ON_LOGIN_TAPPED_POPUP_MOBIKE]: { ...loginTapped, mobileLoginPopupVisible: false, isQrClicked: true },
  [Map.OPEN_CONTINUE_REGISTRATION_POPUP]: { isRegistrationPopupVisible: true },
  [Map.CLOSE_CONTINUE_REGISTRATION_POPUP]: { isRegistrationPopupVisible: false },
  [Map.DRIVER_EXCEED_RERESRVTION_LIMIT_POPUP]: copy('driverMaxReservationsPopup'),
  [Map.DRIVER_EXCEED_RESERVATION_LIMIT_POPUP_PAYING_CUSTOMER]: copy('driverMaxReservationsPopupPayingCustomer'),
  [Map.PRE_AUTHORIZATION_FAIL_POPUP]: copy('preAuthorizationPopup'),
  [Map.PRE_AUTHORIZATION_FAIL_POPUP_EXTEND]: copy('preAuthorizationPopupExtend'),
  [Map.SET_SHOW_IS_IN_RANGE_POPUP]: copy('displayIsInRangePopup', 'clientCarRange'),
  [Map.SET_SHOW_A2A_POPUP]: copy('showA2ASuccessPopup'),
  [Map.IS_FILTERED_CARS_ARE_AVALIBALE_POPUP]: { loading: false, isShowNoCarsInSearchPopupVisible: payload },

  [Map.INIT_PROPS_SHOW_RESULT_MAP]: { filteredCars: from('aToA'), isShowNoCarsInSearchPopupVisible: false },
  [Map.FETCH_CAR_CATEGORIES]: { carCategories: payload },
  [Map.SET_CAR_CATEGORIES_WITH_FILTERS]: { carCategoriesWithFilter: payload },
  [Map.GET_CAR_CATEGORIES_SUCCESS]: { carCategoriesWithFilter: payload },
  [Map.UPDATE_CAR_CATEGORIES_WITH_FILTERS]: { carCategoriesWithFilter: ({ payload }) => [...payload] },
  [Map.FILTERED_CARS]: { filteredCars: payload, selectedCarCategory: from('categoryId') },
  [Map.CENTER_SELF_SUCCESS]: {},
  [Map.CENTER_SELF_ERROR]: {},

  [Map.RESULT_SEARCH_A2A]: {
    ...copy('resultSearchA2aForList', 'resultSearchA2aForMap', 'headerListReasult'),
    ...copy('originalStart', 'originalEnd', 'searchId', 'region'),
    loadingA2A: false,
  },
  [Map.RESULT_SEARCH_A2A_RESET]: {
    resultSearchA2aForList: [],
    resultSearchA2aForMap: [],
    headerListReasult: emptyHeader,
    originalStart: null,
    originalEnd: null,
    searchId: null,
    region: {},
    loadingA2A: true,
  },
  [Map.LOADING_A2A]: copy('loadingA2A'),
  [Map.RESULT_SEARCH_A2A_SINGLE]: {
    ...copy('resultSearchA2ASingle', 'searchId'),
    originalStart: (action, state) => action.originalStart ?? state.originalStart,
    originalEnd: (action, state) => action.originalEnd ?? state.originalEnd,
  },
  [Map.NULLFY_RESULT_SEARCH_A2A_SINGLE]: copy('resultSearchA2ASingle'),
});
