import { dial } from '../../platform/openers';
import type { AppThunk, FlowState, RootState } from '../../store';

/** The operator's people for this region, or those for all. */
export const callCenterNumber = ({ admin, mainReducer }: RootState): string =>
  admin.settings?.callCenterNumber?.[mainReducer.selectedRegion ?? ''] ||
  admin.translations?.contact_us_support_phone_number ||
  '';

/** Offers to call them. */
export const dialCallCenter = (): AppThunk => (_dispatch, getState) => {
  dial(callCenterNumber(getState())).catch(console.warn);
};

/** The same for a trip, which may have a number of its own. */
export const callForHelp =
  ({ reservationDetails }: Pick<FlowState, 'reservationDetails'>): AppThunk =>
  (dispatch) => {
    const own = reservationDetails?.messages?.callCenterNumber;
    if (own) dial(own).catch(console.warn);
    else dispatch(dialCallCenter());
  };
