import { VehicleType } from '../../../core/operatorNumbers';
import { PROJECT_TYPE_A2B } from '../../../data';
import { navigate } from '../../../navigation/service';
import { MapActionTypes as Map, type AppThunk, type VehicleDetails } from '../../../store';
import { reservationInfoObject } from './reservationInfo';

/** By this time the map is there again. */
const UNTIL_MAP = 4000;

let question: ReturnType<typeof setTimeout> | undefined;

/** Drops the question that comes after a login, since the customer has reserved or chosen a vehicle in the meantime. */
export const dropQuestion = () => clearTimeout(question);

/** Leads a guest who wants to reserve to the login, and keeps the chosen vehicle for afterwards. */
export const onLoginTapped = (): AppThunk => (dispatch) => {
  navigate('newLogin');
  dispatch({ type: Map.ON_LOGIN_TAPPED_POPUP });
};

export const onLoginCancel = () => ({ type: Map.ON_LOGIN_CANCELED_POPUP });

export const setSelectedMarkerAfterLogin = (car: VehicleDetails) => ({
  type: Map.SET_SELECTED_MARKER_AFTER_LOGIN,
  payload: car,
});

/** Opens the vehicle that the customer had chosen before the login. */
export const relogWithSelectedAsset =
  (car: VehicleDetails): AppThunk<Promise<void>> =>
  async (dispatch) => {
    dispatch(setSelectedMarkerAfterLogin(car));
    try {
      if (car.tavroType !== PROJECT_TYPE_A2B) {
        navigate('preBookingDetailsA2A', { reservationInfo: reservationInfoObject(car) });
      } else if (car.vType === VehicleType.bicycle) {
        navigate('scanBikeQR');
      } else {
        dropQuestion();
        question = setTimeout(() => dispatch({ type: Map.OPEN_A2B_RESERVER_CAR_POPUP, car }), UNTIL_MAP);
      }
    } catch (error) {
      console.warn('The vehicle chosen before the login was not taken up', error);
      dispatch({ type: Map.RESERVE_CAR_FAIL });
    }
  };
