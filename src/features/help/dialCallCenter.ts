import { dial } from '../../platform/openers';
import type { AppThunk, FlowState, RootState } from '../../store';

/** The call centre's number: the region's own, or the general one. */
export const callCenterNumber = ({ admin, mainReducer }: RootState): string =>
  admin.settings?.callCenterNumber?.[mainReducer.selectedRegion ?? ''] ||
  admin.translations?.contact_us_support_phone_number ||
  '';

/** Opens the dialer with the call centre's number. */
export const dialCallCenter = (): AppThunk => (_dispatch, getState) => {
  dial(callCenterNumber(getState())).catch(console.warn);
};

/** Opens the dialer with the number for this trip, which may have one of its own. */
export const callForHelp =
  ({ reservationDetails }: Pick<FlowState, 'reservationDetails'>): AppThunk =>
  (dispatch) => {
    const own = reservationDetails?.messages?.callCenterNumber;
    if (own) dial(own).catch(console.warn);
    else dispatch(dialCallCenter());
  };
