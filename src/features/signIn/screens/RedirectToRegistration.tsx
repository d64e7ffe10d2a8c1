import { useEffect } from 'react';

import { useTexts } from '../../../components';
import { useAppDispatch } from '../../../store';
import { Announcement } from '../../registration/Announcement';
import { longRegistration, redirectToSelectedRegistration, selectRegestration } from '../../registration/choice';
import { needed, stepLine } from '../../registration/pictures/redirection';
import { useGuestsOnly } from '../../registration/useGuestsOnly';

/** Tells a guest what is needed for a registration, before it begins. */
export default function RedirectToRegistration() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  useGuestsOnly();
  useEffect(() => () => void dispatch(selectRegestration(null)), [dispatch]);

  return (
    <Announcement
      pieces={[
        { title: text('onfido_pre_onboarding_title') },
        { text: text('onfido_pre_onboarding_subtite') },
        { icon: needed.driverLicense, text: text('onfido_pre_onboarding_description1') },
        { icon: stepLine, text: '' },
        { icon: needed.selfie, text: text('onfido_pre_onboarding_description2') },
        { icon: stepLine, text: '' },
        { icon: needed.creditCard, text: text('onfido_pre_onboarding_description3') },
      ]}
      button={text('onfido_pre_onboarding_main_button')}
      onPress={() => {
        dispatch(selectRegestration(longRegistration));
        dispatch(redirectToSelectedRegistration(longRegistration));
      }}
    />
  );
}
