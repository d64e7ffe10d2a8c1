import { RideActionTypes as Ride } from '../../store';

/** What the customer has typed so far. It ends what was said of the last PIN. */
export const onChangePinCode = (pinCode: string) => ({ type: Ride.ON_CHANGE_PINCODE, pinCode });

export const resetPinCodeError = () => ({ type: Ride.RESET_PINCODE_ERROR });
