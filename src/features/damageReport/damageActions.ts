import { showToast } from '../../core/messages';
import { VehicleType } from '../../core/operatorNumbers';
import { translation } from '../../core/texts';
import { callServer, DamageRepository, oneWayKinds, type NewDamage } from '../../data';
import { DAMAGE_REPORT } from '../../navigation/routes';
import { Actions, navigate, reset, type RouteName } from '../../navigation/service';
import { RideActionTypes as Ride, type AppThunk, type DamageEntry, type FlowState } from '../../store';
import { drivingRoute } from '../trip/navigateToDrivingScreen';
import { ownTrip } from '../trip/ownTrip';

const UNTIL_NEXT_SCREEN = 1000;

const listed = (data: DamageEntry[]) => ({
  type: Ride.GET_DAMAGES_REPORT_SUCCESS_V2,
  data,
  dataWithoutPadningDamages: data.filter(({ isPending }) => !isPending),
});

let listedCar: number | undefined;

/**
 * Loads the known damages of a vehicle. Until they have come the last list stays, unless it is that of another vehicle.
 */
export const getCarDamagesReport =
  (carId: number, reservationId: number, projectId: number, vType?: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (carId !== listedCar) dispatch(listed([]));
    listedCar = carId;
    await dispatch(
      callServer(() => DamageRepository.getCarDamageReportV2(carId, reservationId, projectId, vType), {
        began: { type: Ride.INIT_DAMAGES_REPORT_V2 },
        succeeded: listed,
        failed: { type: Ride.GET_DAMAGES_REPORT_ERROR_V2 },
        refusals: 'untold',
        isWanted: () => carId === listedCar,
      }),
    );
  };

/**
 * Reports a damage and returns to the screen where the customer began. After a failure the photo and the text stay, so
 * that they can be sent again.
 */
export const savePhotoAndDescription =
  (damage: NewDamage, cameFrom?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const trip = ownTrip(getState().tavroStateManager.tavroState, Number(damage.reservation));
    const askedFrom = Actions.currentScene();
    const saved = await dispatch(
      callServer(() => DamageRepository.applyNewDamageV2(damage), {
        began: { type: Ride.ADD_DAMAGES_V2 },
        succeeded: (data) => ({ type: Ride.ADD_DAMAGES_SUCCESS_V2, data }),
        failed: { type: Ride.ADD_DAMAGE_ERROR_V2 },
      }),
    );
    if (!saved || Actions.currentScene() !== askedFrom) return;
    if (trip?.passStatus?.isPassDamage) {
      const route = cameFrom ?? drivingRoute(trip);
      if (route) navigate(route as RouteName);
      // During a ride the customer sees no list of damages, so a toast says that this one was added.
      showToast({ type: 'success', text1: translation('damage_report_v2_added'), autoHide: true });
      return;
    }
    reset();
    // The ride may have ended while the photo was on its way.
    if (trip) navigate(DAMAGE_REPORT, { reservationId: trip.reservationId });
  };

export const setDisableBtn = (disableBtn: boolean) => ({ type: Ride.DISABLE_BUTTON_DAMAGE_REPORT_V2, disableBtn });

const openUnlocking = ({ vType, reservationId }: FlowState) =>
  navigate(oneWayKinds[vType]?.hasPin ? 'unlockVehiclePinCode' : 'unlockVehicle', { reservationId });

/** Tells the server that the customer has looked at the vehicle and reported all its damages. */
export const confirmDamagesReport =
  ([trip]: FlowState[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { carId, reservationId, projectId, reservationDetails } = trip;
    const vType = reservationDetails?.carDetails?.vType ?? trip.vType;
    dispatch(setDisableBtn(true));
    const approved = await dispatch(
      callServer(() => DamageRepository.confirmDamagesReportV2(carId, reservationId, projectId, vType), {
        began: { type: Ride.CONFIRM_DAMAGE_REPORT_V2 },
        succeeded: { type: Ride.CONFIRM_DAMAGE_REPORT_SUCCESS_V2 },
        failed: { type: Ride.CONFIRM_DAMAGE_REPORT_ERROR_V2 },
      }),
    );
    if (!approved) {
      dispatch(setDisableBtn(false));
      return;
    }
    setTimeout(() => {
      dispatch(setDisableBtn(false));
      // The next page doesn't open when the customer has gone elsewhere, as to look at a damage.
      if (Actions.currentScene() !== DAMAGE_REPORT) return;
      if (vType === VehicleType.moped) {
        dispatch({ type: Ride.OPEN_HELMET_POP_UP_V2 });
        return;
      }
      dispatch({ type: Ride.DRIVING_RIGHT_AFTER_DAMAGE_REPORT_V2, isJustAfterDamageReport: true });
      openUnlocking(trip);
    }, UNTIL_NEXT_SCREEN);
  };

/** Closes the reminder of the helmet, and goes on to the PIN. */
export function closeHelmetPopup(trip?: FlowState) {
  navigate('unlockVehiclePinCode', { reservationId: trip?.reservationId });
  return { type: Ride.CLOSE_NEW_HELMET_POP_UP_V2 };
}
