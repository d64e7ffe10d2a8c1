import { dial } from '../../platform/openers';
import type { AppThunk, FlowState } from '../../store';

/** Offers to call the operator's people for this region, or those for all. */
export const dialCallCenter = (): AppThunk => (_dispatch, getState) => {
  const { admin, mainReducer } = getState();
  const ours = admin.settings?.callCenterNumber?.[mainReducer.selectedRegion ?? ''];
  dial(ours || admin.translations?.contact_us_support_phone_number).catch(console.warn);
};

/** The same for a trip, which may have a number of its own. */
export const callForHelp =
  ({ reservationDetails }: Pick<FlowState, 'reservationDetails'>): AppThunk =>
  (dispatch) => {
    const own = reservationDetails?.messages?.callCenterNumber;
    if (own) dial(own).catch(console.warn);
    else dispatch(dialCallCenter());
  };
