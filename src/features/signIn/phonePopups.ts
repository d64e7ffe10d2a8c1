import type { Popup } from '../../components/popups/popupTable';
import { Actions } from '../../navigation/service';
import type { AppThunk, RootState } from '../../store';
import { toggleVerifyPhonePopupAction } from './addPhone';
import { phonePopupPictures as pictures } from './phonePopupPictures';

/** The pages over which these popups open: the map and the account. They never keep a customer from ending a ride. */
const PLACES = ['main', 'editInfo'];

const isOpenWith =
  (status: string, isForced?: boolean) =>
  ({ db, navigator }: RootState) => {
    const phone = db.user?.userPhoneIsVerifiedObj;
    if (!phone?.isPopupOpen || phone.status !== status || !PLACES.includes(navigator.scene)) return false;
    return isForced === undefined || phone.force === isForced;
  };

const close = () => toggleVerifyPhonePopupAction(false);
const closeAnew = () => toggleVerifyPhonePopupAction(false, true);

const addPhone = (): AppThunk => (dispatch) => {
  dispatch(close());
  Actions.AddUserPhonePage();
};

const forcedInvitation = {
  isOpen: isOpenWith('pending', true),
  title: 'verify_phone_popup_title',
  description: 'verify_phone_popup_description',
  approveText: 'verify_phone_popup_approve',
  picture: pictures.authshield,
  onApprove: addPhone,
} satisfies Popup;

/** The popups about the phone number by which the customer should sign in. */
export const phonePopups = {
  ForcedVerifyPhonePopup: forcedInvitation,
  VerifyPhonePopup: {
    ...forcedInvitation,
    isOpen: isOpenWith('pending', false),
    declineText: 'verify_phone_popup_decline',
    onDecline: close,
  },
  SuccessVerifyPhonePopup: {
    isOpen: isOpenWith('finished'),
    title: 'success_verify_phone_popup_title',
    description: 'success_verify_phone_popup_description1',
    boldLine: 'success_verify_phone_popup_description2',
    extraDescription: 'success_verify_phone_popup_description3',
    approveText: 'success_verify_phone_popup_approve',
    picture: pictures.successVerify,
    onApprove: close,
    onDecline: close,
  },
  FaildVerifyPhonePopup: {
    isOpen: isOpenWith('faild'),
    title: 'faild_verify_phone_popup_title',
    description: 'faild_verify_phone_popup_text',
    approveText: 'faild_verify_phone_popup_approve',
    picture: pictures.failVerify,
    onApprove: closeAnew,
    onDecline: closeAnew,
  },
} satisfies Record<string, Popup>;
