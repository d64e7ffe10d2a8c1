import { VehicleType } from '../../../core/operatorNumbers';
import { PROJECT_TYPE_A2B } from '../../../data';
import { navigate } from '../../../navigation/service';
import { MapActionTypes as Map, type AppThunk, type VehicleDetails } from '../../../store';
import { reservationInfoObject } from './reservationInfo';

/** The map stands again by then. */
const UNTIL_MAP = 4000;

let question: ReturnType<typeof setTimeout> | undefined;

/** Who reserves or chooses by hand before the question after a login comes, isn't asked it any more. */
export const dropQuestion = () => clearTimeout(question);

/** A guest who wants to reserve goes to sign in; the chosen vehicle waits. */
export const onLoginTapped = (): AppThunk => (dispatch) => {
  navigate('newLogin');
  dispatch({ type: Map.ON_LOGIN_TAPPED_POPUP });
};

export const onLoginCancel = () => ({ type: Map.ON_LOGIN_CANCELED_POPUP });

export const setSelectedMarkerAfterLogin = (car: VehicleDetails) => ({
  type: Map.SET_SELECTED_MARKER_AFTER_LOGIN,
  payload: car,
});

/** Takes up the vehicle that was chosen before the login. */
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
