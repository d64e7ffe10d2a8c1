import { VehicleType } from '../../core/operatorNumbers';
import { messageOf } from '../../core/utils';
import {
  A2BcalcState,
  callServer,
  MainStatusEnum,
  PROJECT_TYPE_A2B,
  ReservationRepository,
  SecondaryStatusEnum,
} from '../../data';
import type { BottomSheetRef } from '../../navigation/appContext';
import {
  MapActionTypes as Map,
  RadarActionTypes,
  TripFlowActionTypes,
  type AppThunk,
  type VehicleDetails,
} from '../../store';
import { exactPosition } from '../position/exactPosition';
import { showIsInRangePopup } from './popupFlags';
import { createRefusals } from './refusals';

/** The server wants a card here, but takes the customer's own whatever is sent. */
const ANY_CARD = '1234';

const UNTIL_RANGE_CHECK = 10_000;

/** Warns a customer who is still far from the reserved vehicle and hasn't come nearer. */
export const isInRange =
  (reservationId: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isWaiting = () => {
      const trip = A2BcalcState.filterState(getState().tavroStateManager.tavroState);
      return (
        trip?.reservationId === reservationId &&
        trip.mainStatus === MainStatusEnum.Pending &&
        trip.secondaryStatus === SecondaryStatusEnum.Pending
      );
    };
    if (!isWaiting()) return;
    try {
      const { clientInCarRange, distance } = await ReservationRepository.isInRange(reservationId);
      // The customer may have cancelled meanwhile.
      if (!clientInCarRange && isWaiting()) dispatch(showIsInRangePopup(true, distance));
    } catch (error) {
      console.warn('The distance to the vehicle is unknown', error);
    }
  };

const NO_POSITION = { response: { data: 4345 } };

/** Checks a scooter of another operator. It is known by its plate, and only customers beside it may take it. */
async function foreignScooter({ licencePlate }: VehicleDetails) {
  const position = await exactPosition();
  if (!position) throw NO_POSITION;
  return { LicensePlate: licencePlate, latitude: position.latitude, longitude: position.longitude };
}

/** Reserves the one-way vehicle that the customer has confirmed, and leads on to it. */
export const confirmA2BReservation =
  (car: VehicleDetails, _user: unknown, vType: number, cardSheet?: BottomSheetRef | null): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const request = {
      vType,
      carID: car.id,
      projectID: PROJECT_TYPE_A2B,
      creditCardID: ANY_CARD,
      pricingReference: car.pricing?.pricingReference ?? null,
    };
    const create = async () => {
      const more = vType === VehicleType.wind ? await foreignScooter(car) : {};
      return ReservationRepository.createReservation({ ...request, ...more });
    };
    const created = await dispatch(
      callServer(create, {
        began: { type: Map.CONFIRM_A2B_RESERVATION },
        failed: (error) => ({ type: Map.CONFIRM_A2B_RESERVATION_ERROR, message: messageOf(error) }),
        refusals: createRefusals(car),
      }),
    );
    if (!created) return;

    const { response, state } = created.answer;
    const trip = state && A2BcalcState.filterState(state);
    dispatch({ type: RadarActionTypes.CANCEL_RADAR });
    if (state) dispatch({ type: TripFlowActionTypes.TAVRO_STATE_CHANGE, payload: state });
    trip?.routToScreen?.(trip.scene);
    dispatch({ type: Map.CONFIRM_A2B_RESERVATION_SUCCESS, payload: request });
    cardSheet?.current?.collapse();

    const wait = getState().admin.settings?.isInRangeTime ?? UNTIL_RANGE_CHECK;
    const reservationId = trip?.reservationId ?? response.reservationID;
    if (wait !== 0) setTimeout(() => dispatch(isInRange(reservationId)), wait);
  };
