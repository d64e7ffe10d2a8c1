import { registrationStageOf, UserRepository } from '../../data';
import { Actions, reset } from '../../navigation/service';
import { MapActionTypes as Map, type AppThunk, type VehicleDetails } from '../../store';
import { saveRegistrationSourcePage } from '../registration/onboardingFields';
import { tells } from './tells';

const FIRST_PAGE = 'shortRegistrationWithDL';

/** The pages of the first registration, by the stage at which it goes on. */
const pages: Record<number, string> = {
  1: 'phoneVerification',
  2: 'smsVerification',
  3: 'driverLicensePage',
  4: 'choosePlan',
  5: 'paymentPage',
  6: 'summaryRegistrationPage',
};

export const displayLoginPopup = tells(Map.OPEN_LOGIN_POPUP_PLAN_MY_TRIP, (payload: VehicleDetails) => ({ payload }));
export const closeRegistrationPopup = tells(Map.CLOSE_CONTINUE_REGISTRATION_POPUP);

export const redirectToRegistration = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(closeRegistrationPopup());
  const user = await UserRepository.getFirst();
  const page = user && pages[registrationStageOf(user)];
  if (page) Actions.navigateTo(page);
  else reset();
};

export const onReservationTappedOrScanned =
  (vehicle: VehicleDetails): AppThunk =>
  (dispatch) => {
    dispatch(displayLoginPopup(vehicle));
    dispatch(saveRegistrationSourcePage('Scan'));
    Actions.navigateTo(FIRST_PAGE);
  };
