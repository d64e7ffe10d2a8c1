export {
  answered,
  customerHeaders,
  dropCustomerHeaders,
  http,
  isStageServer,
  maskedUrl,
  setCustomerHeaders,
} from './client';
export { callServer } from './callServer';
export { answerRefusal, refusalCode, type Refusal, type Refusals } from './refusals';
export { deviceStorage } from './deviceStorage';
export { TUTORIAL_SHOWN } from './reservationRecord';
export { registrationStageOf, schemes } from './schemes';
export type * from './types';
export type {
  FlowState,
  LoginEntry,
  RatingOption,
  ReservationDetails,
  ReservationSummary,
  UserData,
  WaiverOffer,
} from '../store/records';
export { UserDbController } from './userDb';

export { AddressDbController, type AddressRecord } from './addressDb';
export {
  AddressApi,
  addToFavorite,
  fetchAllFavorites,
  getLocationByAddress,
  ID_TYPE_CAR,
  ID_TYPE_PARKING,
  ID_TYPE_RESERVATION,
  removeFromFavorite,
} from './api/addressApi';
export { RadarApi, type RadarSearch } from './api/radarApi';
export { ReservationApi, type Photo } from './api/reservationApi';
export type { PackagePurchase } from './api/billingApi';
export type { BillingParameters, ProviderTarget } from './api/cardApi';
export type { RegistrationBody } from './api/registrationApi';
export { UserApi } from './api/userApi';
export { bleOfRide, isBleRideStored } from './bleRide';
export { NetworkManager } from './connectionWatcher';
export { EnumsTypes, getEnumByType, getEnums, typeById } from './enums';
export { ATTEMPT_ID, startLogNetwork } from './interceptors';
export { AddressRepository, type FavoriteRecord } from './repositories/addressRepository';
export type { CardFormData } from './repositories/cardBodies';
export { CreditRepository } from './repositories/creditRepository';
export { DamageRepository, type NewDamage } from './repositories/damageRepository';
export { getInvoicePdf, getReceipt } from './receipt';
export { ReservationRepository, type BookingRequest } from './repositories/reservationRepository';
export { UserRepository } from './repositories/userRepository';
export { apiHelper } from './upload';

export { A2AcalcState } from './tripState/a2aCalcState';
export { A2BcalcState } from './tripState/a2bCalcState';
export {
  clearStateIterator,
  flipShowFTRTutorial,
  getTavroState,
  moveToTheNextScreen,
  startTavroStateIterator,
} from './tripState/poll';
export { lostEnd } from './tripState/lostEnd';
export { asCustomer, reloginAfter } from './tripState/relogin';
export { tripOfPage, type OfTrip } from './tripState/tripOfPage';
export { oneWayKinds, type OneWayKind } from './tripState/oneWayKinds';
export { MainStatusEnum, SecondaryStatusEnum } from './tripState/statuses';
export { A2A_FLOW_ID, A2B_FLOW_ID } from '../core/operatorNumbers';
export { safeReservationId, TavroStateRepository } from './tripState/tavroStateRepository';

export { CarRepository } from './repositories/carRepository';
export { VehiclesRepository } from './repositories/vehiclesRepository';
export { A2A_TYPE, A2B_TYPE, PROJECT_TYPE_A2A, PROJECT_TYPE_A2B } from './api/vehiclesApi';
export type { FreeVehicleEntry } from './api/vehiclesApi';
