import { jump } from '../../navigation/service';
import { LoginActionTypes, OnboardingActionTypes, type AppThunk } from '../../store';
import { INVITED, LONG, pages } from './flows';

/** A kind of registration that the newcomer has chosen. */
export interface RegistrationOption {
  registrationSourceTypeId: number;
  vType?: number;
  regionId: number;
  assetImageURL: string;
  /** The token of the customer who has invited this one. */
  customerToken?: string;
}

const CAR = { vType: 1, regionId: 4, assetImageURL: 'https://media.example.com/media/Quenza_RenaultZoe.png' };

export const longRegistration: RegistrationOption = { registrationSourceTypeId: LONG, ...CAR };

export const invitedBy = (customerToken?: string): RegistrationOption => ({
  registrationSourceTypeId: INVITED,
  ...CAR,
  customerToken,
});

export const selectRegestration = (option: RegistrationOption | null) => ({
  type: LoginActionTypes.REGISTRATION_TYPE_SELECTED,
  registrationType: option?.registrationSourceTypeId ?? null,
  registrationVtype: option?.vType ?? null,
  selectedBtn: option,
});

/**
 * The first page of each kind. It opens also when a later page is still open below. 3 is the long registration of older
 * apps.
 */
const beginnings: Record<number, string> = {
  3: pages[LONG].phone!,
  [LONG]: pages[LONG].phone!,
  [INVITED]: pages[INVITED].phone!,
};

export const redirectToSelectedRegistration =
  (option: RegistrationOption): AppThunk =>
  (dispatch) => {
    const { registrationSourceTypeId: source, vType = 0 } = option;
    dispatch({ type: OnboardingActionTypes.SAVE_REG_SELECTED_ASSET, preOBAssetTypeId: vType });
    if (beginnings[source]) jump(beginnings[source], source === INVITED ? option : undefined);
  };
