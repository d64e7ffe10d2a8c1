import { PROJECT_TYPE_A2A } from '../../data';
import { navigate } from '../../navigation/service';
import type { AppThunk, VehicleDetails } from '../../store';
import { saveRegistrationSourcePage } from '../registration/onboardingFields';
import { checkCreateMidTerm } from './actions';

const UPGRADE_WAITS = 1;
const UNTIL_UPGRADE = 1000;
const SOURCE = 'rentalCar';

/** The press on the button under the rental car. It leads to the summary, or to what the customer has to do first. */
export const handleReservButton =
  (car: VehicleDetails, { start, end }: { start?: string; end?: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { user } = getState().db;
    if (!user) {
      dispatch(saveRegistrationSourcePage(SOURCE, false));
      navigate('redirectToRegistration');
      return;
    }
    const { personal, accountDetails, drivingSettings } = user;
    if (personal?.businessTypeOrigin === 'subscription' && accountDetails?.upgradeStatus === UPGRADE_WAITS) {
      dispatch(saveRegistrationSourcePage(SOURCE, false));
      const params = { disableX: true, registrationSourcePage: SOURCE };
      setTimeout(() => navigate('subToSharingUpgradeFlow', { screen: 'STSWelcome', params }), UNTIL_UPGRADE);
      return;
    }
    if (!(await dispatch(checkCreateMidTerm(car)))) return;
    const reservationInfo = { car, projectType: PROJECT_TYPE_A2A, start, end };
    const isReasonAsked = drivingSettings?.enableReservationReason;
    navigate(isReasonAsked ? 'SecondaryDriverReason' : 'preBookingDetailsA2A', { reservationInfo, isMidTerm: true });
  };
