import { useState } from 'react';

import { useTexts } from '../../../components';
import { Actions } from '../../../navigation/service';
import { getState, useAppDispatch, useAppSelector } from '../../../store';
import { pageOf } from '../../help/webPages';
import { Announcement } from '../../registration/Announcement';
import { Consent } from '../../registration/Consent';
import { welcome } from '../subscriber/pictures';
import { createAndUpdate, RegistrationSourceTypeId } from '../subscriber/steps';
import { StepTitle } from '../subscriber/StepTitle';

interface WelcomeParams {
  /** Hides the cross. The customer has chosen a vehicle and can't reserve it without joining. */
  disableX?: boolean;
  registrationSourcePage?: string;
}

/** Offers a subscriber to join car sharing, too. */
export default function WelcomeSubToSharingUpgrade({ params = {} }: { params?: WelcomeParams }) {
  const { disableX = false, registrationSourcePage = '' } = params;
  const dispatch = useAppDispatch();
  const text = useTexts();
  const word = (key: string) => text(key, key);
  const terms = useAppSelector(pageOf('termAndConditions'));
  const isLoading = useAppSelector(({ upgradeFlowReducer }) => upgradeFlowReducer.isLoading);
  const [isAgreed, setAgreed] = useState(false);
  // A guest may have come here by a link. The question comes again after the login.
  const join = () => {
    if (!getState().db.user) Actions.newLogin();
    else dispatch(createAndUpdate('STSWelcome', { RegistrationSourceTypeId, registrationSourcePage }));
  };
  return (
    <Announcement
      header={<StepTitle onClose={disableX ? undefined : Actions.pop}>{word('sts_welcome_title')}</StepTitle>}
      pieces={[
        { picture: welcome },
        { title: word('sts_welcome_subtitle') },
        { text: word('sts_welcome_description') },
        { text: `<b>${word('sts_welcome_letsgo')}</b>` },
        {
          element: (
            <Consent
              text={text('onfido_phone_verification_toggle2')}
              link={{ text: text('phone_verification_terms_conditions'), address: terms }}
              isOn={isAgreed}
              onChange={setAgreed}
              disabled={isLoading}
            />
          ),
        },
      ]}
      button={word('sts_welcome_button')}
      disabled={!isAgreed}
      isLoading={isLoading}
      onPress={join}
    />
  );
}
