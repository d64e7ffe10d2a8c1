import { isMain } from '../../../core/editions';
import { showCustomMessage, showToast } from '../../../core/messages';
import { translation } from '../../../core/texts';
import { messageOf } from '../../../core/utils';
import { callServer, ReservationRepository, type BookingRequest, type Refusals } from '../../../data';
import { Actions, navigate, reset, stayingOrBack } from '../../../navigation/service';
import { MapActionTypes as Map, ReservedCarActionTypes, type AppThunk, type VehicleDetails } from '../../../store';
import { setIsMarkerSelected } from '../../map/vehicleMap/selectVehicle';
import { preAuthorizationFailPopup } from '../../reserving/popupFlags';
import { cardMissing, planMismatch } from '../../reserving/refusals';

const UNTIL_MOVING_ON = 100;
const AFTER_PLAN_CHECK = 500;
const AFTER_LICENSE_CHECK = 1200;

const licenseUnfit = (licenseErrorNumber: number) => ({
  show: {
    type: ReservedCarActionTypes.LICENSE_TYPE_POPUP_ERROR,
    licenseTypePopupErrorVisble: true,
    licenseErrorNumber,
  },
  after: AFTER_LICENSE_CHECK,
});

/** What the server's refusals to book a car lead to. */
export function bookingRefusals(isRentalCar: boolean): Refusals {
  const ofEdition: Refusals = {};
  if (isMain) ofEdition[4233] = licenseUnfit(4233);
  const wrongRatePlan = () => navigate('wrongRatePlan', { wantedService: isRentalCar ? 'rentalCar' : 'A2A' });
  return {
    ...ofEdition,
    4004: cardMissing,
    4052: licenseUnfit(4052),
    4338: wrongRatePlan,
    4343: { show: preAuthorizationFailPopup(true) },
    4352: planMismatch(AFTER_PLAN_CHECK),
    7088: wrongRatePlan,
  };
}

/** What the summary before a booking knows. */
export interface BookingInfo {
  car: VehicleDetails;
  departureTime: string | null;
  returnTime: string | null;
  projectType: number;
  searchId?: string | number | null;
  isFlexible?: boolean;
  reasonType?: string | null;
  reasonDescription?: string | null;
}

const requestOf = (info: BookingInfo): BookingRequest => ({
  carID: info.car.id,
  start: info.departureTime,
  end: info.returnTime,
  projectID: info.projectType,
  searchID: info.searchId ?? null,
  isFlexible: info.isFlexible ?? false,
  pricingReference: info.car.pricing?.pricingReference,
  coupon: null,
  creditCardID: null,
  reasonType: info.reasonType ?? null,
  reasonDescription: info.reasonDescription ?? null,
});

const tellBooked = () =>
  showToast({
    type: 'success',
    text1: translation('a2a_green_toster_title') || 'Success',
    text2: translation('a2a_green_toster_description') || 'Reservation created successfully',
    autoHide: true,
  });

/** The pages that lead to the summary of a found car. They would go on offering it. */
const OFFERS = [
  'planMyTripShowResultMap',
  'A2aListView',
  'midTermCarsResult',
  'midTermMapView',
  'SecondaryDriverReason',
];

/**
 * Books the car. When the trip begins now its own screen opens, with the map below. Otherwise the map opens. Whoever has
 * gone elsewhere meanwhile stays there, as on the next ride: the map's ride banner leads to the trip.
 */
export const createReservation =
  (info: BookingInfo, isRentalCar = false): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The button drops a second press while the first is under way, but a press may come before the store knows of
    // that.
    if (getState().reservationInfo.loading) return;
    if (!info.car?.pricing) {
      dispatch({ type: Map.CREATE_RESERVATION_FAILURE, payload: 'A car without prices' });
      showCustomMessage(undefined);
      return;
    }
    const askedFrom = Actions.currentScene();
    // A page that she opens later is for another car.
    const isBack = stayingOrBack();
    const isHere = () => isBack() && [askedFrom, ...OFFERS].includes(Actions.currentScene());
    const booked = await dispatch(
      callServer(() => ReservationRepository.bookRoundTrip(requestOf(info), isHere), {
        began: { type: Map.CREATE_RESERVATION },
        failed: (error) => ({ type: Map.CREATE_RESERVATION_FAILURE, payload: messageOf(error) }),
        refusals: bookingRefusals(isRentalCar),
      }),
    );
    if (!booked) return;
    const { response, state } = booked.answer;
    // Without a trip state the customer has been told already, and led to the map.
    if (state) tellBooked();
    setTimeout(() => {
      dispatch({ type: Map.CREATE_RESERVATION_SUCCESS, analytics: { response }, totalCost: response.totalCalculated });
      // Closes the card on the map from which the car was chosen: it would go on offering the car. Whoever is back on the
      // map may have opened that of another vehicle.
      const { cardCars, cardCarsA2a } = getState().v2showResultMapReducer;
      const isOffered = [cardCars, ...cardCarsA2a].some((car) => car?.id === info.car.id);
      if (isOffered || isHere()) dispatch(setIsMarkerSelected(false));
      if (!state || !isHere()) return;
      const { reservationID: reservationId, isEarlierWish } = response;
      const trip = state.find((one) => String(one.reservationId) === String(reservationId));
      reset();
      if (trip) trip.routToScreen?.(trip.scene);
      else if (isEarlierWish) Actions.bookedRideInfo({ reservationId, projectId: info.projectType });
    }, UNTIL_MOVING_ON);
  };
