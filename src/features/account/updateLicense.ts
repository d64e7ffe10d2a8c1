import { Actions } from '../../navigation/service';
import type { AppThunk } from '../../store';

/** The server doesn't take a new licence from this customer. */
const STAGE_CLOSED = 0;
const UPDATE_REFUSED = 4409;

/** To the pages on which a customer shows his new driving licence, or to the one that says why he can't. */
export const openLicenseUpdate = (): AppThunk => (_, getState) => {
  const stage = getState().db.user?.drivingSettings?.driverLicenseStage;
  if (stage === STAGE_CLOSED) Actions.finishUDLFail({ typeOfError: UPDATE_REFUSED });
  else Actions.updateDriverLicense();
};
