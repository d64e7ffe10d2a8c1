import { DrivingActionTypes as Driving } from '../../actionTypes';
import type { Coordinates, Parking } from '../../records';
import { type Action, busy, copy, done, from, payload, slice } from '../../slice';

interface DrivingMobikeState {
  parkings: Parking[] | null;
  appState: string;
  isReservationPressed: boolean;
  isLoading: boolean;
  loginPopupVisible: boolean;
  isLoginPopupVisible?: boolean;
  selectedCarBeforeLogin: Record<string, any> | null;
  selectedMarker: Record<string, any> | null;
  isParkingMarker: boolean;
  navigateToParkingCoordinates: Coordinates | null;
  mobileLoginPopupVisible: boolean;
  isQrClicked: boolean;
  selectedQrCode: string | null;
  qrCodeScanTime: Date | null;
  isMarkerSelected: boolean;
  aToBMobikeParkings: Parking[];
  mobikeReservation: Record<string, any> | null;
  inDrivingMobike: boolean;
  mobikeState: Record<string, any> | null;
  showGpsPopup: boolean;
  isShowParkingPopup: boolean;
}

const notRiding = { ...done, inDrivingMobike: false };

export const drivingMobike = slice(
  {
    parkings: null,
    appState: 'active',
    isReservationPressed: false,
    isLoading: false,
    loginPopupVisible: false,
    selectedCarBeforeLogin: null,
    selectedMarker: null,
    isParkingMarker: false,
    navigateToParkingCoordinates: null,
    mobileLoginPopupVisible: false,
    isQrClicked: false,
    selectedQrCode: null,
    qrCodeScanTime: null,
    isMarkerSelected: false,
    aToBMobikeParkings: [],
    mobikeReservation: null,
    inDrivingMobike: false,
    mobikeState: null,
    showGpsPopup: false,
    isShowParkingPopup: false,
  } as DrivingMobikeState,
  {
    [Driving.GET_MOBIKE_PARKING_SPOTS]: copy('parkings'),
    [Driving.GET_PARKING_SPOTS_MOBIKE]: { aToBMobikeParkings: from('parkings') },
    [Driving.SUBMIT_BICYCLES_CODE]: {
      ...busy,
      isReservationPressed: true,
      selectedQrCode: payload,
      ...copy('qrCodeScanTime'),
    },
    [Driving.SUBMIT_BICYCLES_CODE_SUCCESS]: done,
    [Driving.SUBMIT_BICYCLES_CODE_ERROR]: done,
    [Driving.SUBMIT_BICYCLES_CREATE_RESERVATION]: busy,
    [Driving.CONFIRM_BICYCLE_RESERVATION]: busy,
    [Driving.CONFIRM_BICYCLE_RESERVATION_SUCCESS]: { ...busy, mobikeReservation: payload },
    [Driving.CONFIRM_BICYCLE_RESERVATION_ERROR]: done,
    [Driving.UNLOCK_DOORS_MOBIKE]: busy,
    [Driving.UNLOCK_DOORS_MOBIKE_SUCCESS]: { ...done, inDrivingMobike: true },
    [Driving.UNLOCK_DOORS_MOBIKE_FAIL]: done,
    [Driving.SUBMIT_BICYCLES_PHOTO]: busy,
    [Driving.SUBMIT_BICYCLES_PHOTO_SUCCESS]: done,
    [Driving.SUBMIT_BICYCLES_PHOTO_ERROR]: done,
    [Driving.BICYCLE_LOCKING_ERROR_POPUP_OPENED]: notRiding,
    [Driving.TAKING_BICYLE_PHOTO_SCREEN_OPENED]: notRiding,
    [Driving.END_RESERVATION_SUCCESS_BICYCLE]: notRiding,
    [Driving.END_RESERVATION_BICYCLE]: { ...busy, inDrivingMobike: false },
    [Driving.ON_LOGIN_CANCELED_POPUP_MOBIKE]: { loginPopupVisible: false, selectedCarBeforeLogin: null },
    [Driving.ON_LOGIN_TAPPED_POPUP_MOBIKE]: {
      isLoginPopupVisible: false,
      selectedMarker: null,
      isParkingMarker: false,
      navigateToParkingCoordinates: null,
      mobileLoginPopupVisible: false,
      isQrClicked: true,
    },
    [Driving.BICYCLE_SET_PARKING_CARD_VISIBILITY]: { isMarkerSelected: payload, selectedMarker: null },
    [Driving.BICYCLE_UPDATE_STATE]: { ...done, mobikeState: from('state') },
    [Driving.SHOW_HIDE_LOADER]: { isLoading: ({ show }: Action) => show },
    [Driving.BICYCLE_GPS_POPUP]: copy('showGpsPopup'),
    [Driving.BICYCLE_SHOW_PARKING_POPUP]: copy('isShowParkingPopup'),
  },
);
