import { A2A_FLOW_ID, A2B_FLOW_ID, VehicleType } from '../../core/operatorNumbers';
import {
  DrivingActionTypes as Driving,
  MapActionTypes as Maps,
  OnboardingActionTypes as Onboarding,
  ReservedCarActionTypes as ReservedCar,
  RideActionTypes as Ride,
  UserLocationActionTypes as UserLocation,
  type Action,
  type RootState,
} from '../../store';

export interface EventRecord {
  /** The name of the event. */
  key: string;
  [field: string]: unknown;
}

type Rule = (action: Action, state: RootState) => EventRecord;

/** The running trip of a project. A rule that reads one where none runs fails, and its event isn't sent. */
const tripOf = (state: RootState, projectId: number) =>
  state.tavroStateManager.tavroState?.find((trip) => trip.projectId === projectId);

const customerToken = ({ db }: RootState) => db.user?.customerToken ?? null;

/** The customer's position, without the store's other notes about it. */
const position = ({ location: { userLat, userLng } }: RootState) => ({ userLat, userLng });

function place({ location: { userLat: lat, userLng: lng } }: RootState) {
  return { lat, lng };
}

/** Reports expect the longitude of these events as `lan`. */
function placeAtEnd({ location: { userLat: lat, userLng: lan } }: RootState) {
  return { lat, lan };
}

const stationCar = ({ id, address }: { id?: number; address?: string | null }) => ({ carId: id, carAddress: address });

const registration =
  (key: string): Rule =>
  ({ payload }) => ({ key, payload });

const refused =
  (key: string, projectType: string): Rule =>
  ({ message }, state) => {
    const trip = state.tavroStateManager.tavroState?.[0];
    return {
      key,
      projectType,
      customerToken: customerToken(state),
      reservationId: trip?.reservationId ?? null,
      carId: trip?.carId ?? null,
      location: position(state),
      ErrorMsg: message,
    };
  };

const cancelled: Rule = ({ analytics }) => ({
  key: 'cancel_reservation',
  projectType: 'a2b',
  reservationId: analytics.reservationId,
});

const doors =
  (key: string, projectType: string): Rule =>
  ({ analytics }) => ({ key, projectType, carID: analytics.carID, reservationId: analytics.reservationId });

/**
 * What the attribution service learns, by action type. Its reports were built on these records as they are,
 * swapped project types included.
 */
export const eventTable = new Map<string, Rule>([
  [
    Maps.FETCH_MARKER_SELECTED_CARS_SUCCESS,
    ({ payload }) => ({ key: 'view_car_details', selectedCars: payload, projectType: 'a2a' }),
  ],
  [Onboarding.SMS_VALIDETION_SUCSSES, (_, state) => ({ key: 'phone_verification_success', ...place(state) })],
  [Onboarding.CREATE_REGISTRATION, registration('create_registration')],
  [Onboarding.UPDATE_REGISTRATION, registration('update_registration')],
  [Onboarding.FINISH_REGISTRATION, ({ payload }, state) => ({ key: 'finish_registration', ...place(state), payload })],
  [
    Maps.CREATE_RESERVATION_SUCCESS,
    ({ analytics }, { reservationInfo }) => ({
      key: 'make_a_reservation',
      ...stationCar(reservationInfo.reservedCar || {}),
      reservationId: analytics.response.reservationID,
      assetType: VehicleType.car,
      projectType: 'a2a',
    }),
  ],
  [
    Maps.CONFIRM_A2B_RESERVATION_SUCCESS,
    ({ payload }, state) => ({
      key: 'make_a_reservation',
      carId: payload.carID,
      carAddress: tripOf(state, A2B_FLOW_ID)!.reservationDetails!.location!.fullAddressStart,
      assetType: payload.vType,
      projectType: 'a2b',
    }),
  ],
  [
    Ride.END_RESERVATION_CONDITIONS_SUCCESS,
    (_, state) => {
      const { carId, vType } = tripOf(state, A2B_FLOW_ID)!;
      return { key: 'end_reservation', carId, assetType: vType, projectType: 'a2b', ...placeAtEnd(state) };
    },
  ],
  [
    Driving.SUBMIT_CHANGE_RETURN_TIME_SUCCESS,
    ({ analytics: { reservationId, carId, date } }) => ({
      key: 'edit_a_reservation',
      reservationId,
      carId,
      newReservationDate: date,
      carAddress: 'no address',
      projectType: 'a2a',
      isReturnTimeChange: true,
    }),
  ],
  [
    Driving.END_RESERVATION_SUCCESS_A2A,
    ({ analytics: { reservationId, carId, date } }, state) => ({
      key: 'end_reservation',
      reservationId,
      carId,
      newReservationDate: date,
      carAddress: tripOf(state, A2A_FLOW_ID)!.locationDetails?.address ?? '',
      projectType: 'a2a',
      isReturnTimeChange: true,
      customerToken: customerToken(state),
      location: position(state),
    }),
  ],
  [Driving.END_RESERVATION_FAIL_A2B, refused('End_ride_error', 'a2a')],
  [
    Ride.END_RESERVATION_SUCCESS,
    ({ analytics: { reservationId, carId, vType } }, state) => ({
      key: 'end_reservation',
      reservationId,
      carId,
      assetType: vType,
      carAddress: tripOf(state, A2B_FLOW_ID)?.locationDetails?.address ?? '',
      projectType: 'a2b',
      isReturnTimeChange: true,
      location: position(state),
      customerToken: customerToken(state),
      ...placeAtEnd(state),
    }),
  ],
  [Driving.END_RESERVATION_FAIL_A2A, refused('End_ride_error', 'a2b')],
  [
    Ride.PIN_CODE_VALIDATION_SUCCESS,
    ({ analytics: { carId, reservationId, vType } }) => ({
      key: 'vehicle_unlocked',
      projectType: 'a2b',
      carId,
      reservationId,
      vType,
    }),
  ],
  [ReservedCar.CANCEL_RESERVATION_SUCCESS_A2B, cancelled],
  [ReservedCar.EXTEND_RESERVATION_SUCCESS_A2B, cancelled],
  [Driving.PIN_CODE_VALIDATION_SUCCESS_A2A, doors('vehicle_unlocked', 'a2a')],
  [Driving.PIN_CODE_VALIDATION_SUCCESS_A2B, doors('vehicle_unlocked', 'a2b')],
  [Driving.PIN_CODE_VALIDATION_FAIL_A2B, refused('pin_code_validation_fail', 'a2a')],
  [
    Driving.LOCK_DOORS_SUCCESS_A2A,
    (action, state) => ({
      ...doors('vehicle_locked', 'a2b')(action, state),
      location: position(state),
      customerToken: customerToken(state),
    }),
  ],
  [Driving.UNLOCK_DOORS_FAIL_A2A, doors('vehicle_locked', 'a2b')],
  [Driving.UNLOCK_DOORS_FAIL_A2B, doors('vehicle_locked', 'a2b')],
  [
    UserLocation.FIRST_ENTER_LOCATION,
    ({ payload = '' }, state) => ({
      key: `open_app_location${payload}`,
      ...place(state),
      customerToken: state.db.user?.personal?.customerToken ?? 0,
    }),
  ],
]);
