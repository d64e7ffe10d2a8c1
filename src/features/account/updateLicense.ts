import { Actions } from '../../navigation/service';
import type { AppThunk } from '../../store';

/** The stage in which the server takes no new licence from a customer. */
const STAGE_CLOSED = 0;
const UPDATE_REFUSED = 4409;

/** Opens the pages that take a new driving licence, or the one that says why this customer can't send one. */
export const openLicenseUpdate = (): AppThunk => (_, getState) => {
  const stage = getState().db.user?.drivingSettings?.driverLicenseStage;
  if (stage === STAGE_CLOSED) Actions.finishUDLFail({ typeOfError: UPDATE_REFUSED });
  else Actions.updateDriverLicense();
};
