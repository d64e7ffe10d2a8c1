import { combineReducers } from 'redux';

import { GlobalActionTypes } from './actionTypes';
import type { Action, CarriedBy } from './slice';
import { editInfo, menu, settings } from './slices/account';
import { admin } from './slices/admin';
import { mainReducer } from './slices/app';
import { damageReportReducer, IamHereReducer, reservedCar } from './slices/arrival';
import { bleBottomSheet } from './slices/bleBottomSheet';
import { creditReducer } from './slices/credit';
import { deleteAccountReducer } from './slices/deleteAccount';
import { drivingA2A, drivingA2B } from './slices/driving';
import { InvoicesReducer } from './slices/invoices';
import {
  addDamageReport,
  contactUs,
  damagesReport,
  drivingMobike,
  faq,
  favorites,
  listResult,
  registration,
  reservedCarA2A,
  reservedCarA2B,
  slidingCardReducer,
} from './slices/legacy';
import { location } from './slices/location';
import { locationTab } from './slices/locationTab';
import { v2MapReducer } from './slices/map';
import { v2showResultMapReducer } from './slices/mapSelection';
import { midTermReducer } from './slices/midTerm';
import { MonthlyWaiverReducer } from './slices/monthlyWaiver';
import { SceneReducer } from './slices/navigator';
import { offline } from './slices/offline';
import { brazePackageReducer, packagesReducer } from './slices/packages';
import { paymentSettings } from './slices/paymentSettings';
import { locations, reservationInfo } from './slices/planning';
import { quickFiltersReducer } from './slices/quickFilters';
import { radar } from './slices/radar';
import { referral } from './slices/referral';
import { onBoardingReducer } from './slices/registration';
import { drivingReducerV2, EndRidePhotoReducer, reviewRide } from './slices/ride';
import { bookedRideInfo, myBookedRides, myPastRides, myRides, pastRideInfo } from './slices/rides';
import { v2planMyTripReducer } from './slices/roundTripSearch';
import { SmartCardReducer } from './slices/smartCard';
import { tavroStateManager } from './slices/tripState';
import { ReserveVehicleWithQrReducer, unlockVehicle } from './slices/unlock';
import { UpdateDriverLicenseReducer, upgradeFlowReducer, UpgradePricePlanReducer } from './slices/upgrades';
import { db, forgotPassword, login, resetPassword } from './slices/user';
import { v2vehicleCard } from './slices/vehicleCard';

const reducers = {
  // The app and its customer
  mainReducer,
  admin,
  location,
  navigator: SceneReducer,
  tavroStateManager,
  db,
  login,
  forgotPassword,
  resetPassword,

  // Map and planning
  v2MapReducer,
  v2showResultMapReducer,
  quickFiltersReducer,
  v2vehicleCard,
  radar,
  v2planMyTripReducer,
  locations,
  locationTab,
  midTermReducer,
  reservationInfo,

  // From the reservation to the end of the ride
  reservedCar,
  IamHereReducer,
  damageReportReducer,
  unlockVehicle,
  UnlockVehicleReducer: unlockVehicle,
  ReserveVehicleWithQrReducer,
  drivingReducerV2,
  drivingA2A,
  drivingA2B,
  bleBottomSheet,
  offline,
  EndRidePhotoReducer,
  reviewRide,

  // Ride history
  bookedRideInfo,
  pastRideInfo,
  myRides,
  myPastRides,
  myBookedRides,

  // Registration and account
  onBoardingReducer,
  upgradeFlowReducer,
  UpgradePricePlanReducer,
  UpdateDriverLicenseReducer,
  menu,
  settings,
  editInfo,
  SmartCardReducer,
  deleteAccountReducer,

  // Money
  paymentSettings,
  creditReducer,
  packagesReducer,
  brazePackageReducer,
  InvoicesReducer,
  MonthlyWaiverReducer,
  referral,

  // First generation
  listResult,
  favorites,
  contactUs,
  faq,
  registration,
  reservedCarA2A,
  reservedCarA2B,
  addDamageReport,
  damagesReport,
  drivingMobike,
  slidingCardReducer,
};

const slices = combineReducers(reducers);

type Together<Parts> = (Parts extends unknown ? (part: Parts) => void : never) extends (whole: infer Whole) => void
  ? Whole
  : never;

/** What the actions of each type have to carry for the slices that listen to them. */
export type Carried = Together<CarriedBy<(typeof reducers)[keyof typeof reducers]>>;

export type RootState = ReturnType<typeof slices>;

const keptForNextMember: (keyof RootState)[] = [
  'db',
  'admin',
  'navigator',
  'mainReducer',
  'location',
  'paymentSettings',
  'v2MapReducer',
  'quickFiltersReducer',
];

/** After a logout all slices begin anew. After a switch to another member, some keep their state. */
export function rootReducer(state: RootState | undefined, action: Action): RootState {
  switch (action.type) {
    case GlobalActionTypes.USER_LOGOUT:
      return slices(undefined, action);
    case GlobalActionTypes.USER_SWITCHED:
      return slices(state && Object.fromEntries(keptForNextMember.map((key) => [key, state[key]])), action);
    default:
      return slices(state, action);
  }
}
