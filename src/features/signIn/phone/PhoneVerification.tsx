import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormPage, TavroText, useLanguage, useSide, useTexts } from '../../../components';
import { androidFlexDirection } from '../../../core/rtl';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { pageOf } from '../../help/webPages';
import { Consent } from '../../registration/Consent';
import { setPrivacyToggle, setTermsToggle, updateRegistrationFormObject } from '../../registration/onboardingFields';
import { QuestionLink } from '../QuestionLink';
import { PhoneNumberFields } from './PhoneNumberFields';
import { useKeyboardClosed } from './useKeyboardClosed';
import { usePhoneNumber } from './usePhoneNumber';

interface PhoneVerificationProps {
  /** Called with the whole number, once for each press. */
  onSubmitHandle: (phone: string) => void;
  withSwitchs?: boolean;
  withAlreadyHaveAccount?: boolean;
  isLoading?: boolean;
}

const SHORTEST = 3;

/** Asks for a new phone number, and for the customer's consent to what comes with it. */
export function PhoneVerification({
  onSubmitHandle,
  withSwitchs = true,
  withAlreadyHaveAccount = true,
  isLoading = false,
}: PhoneVerificationProps) {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const side = useSide();
  const flexDirection = androidFlexDirection(useLanguage());
  const number = usePhoneNumber(
    useAppSelector((state) => state.mainReducer.selectedRegion),
    true,
  );
  const { isClosed, countFocus } = useKeyboardClosed();
  const terms = useAppSelector(pageOf('termAndConditions'));
  const privacy = useAppSelector(pageOf('privacyPolicy'));
  const [agreed, setAgreed] = useState({ age: false, terms: false, privacy: false });
  const isBusy = useAppSelector((state) => state.onBoardingReducer.isLoading) || isLoading;

  const consent = (name: keyof typeof agreed) => ({
    isOn: agreed[name],
    disabled: isBusy,
    onChange(isOn: boolean) {
      setAgreed((all) => ({ ...all, [name]: isOn }));
      if (name === 'terms') dispatch(setTermsToggle(isOn));
      if (name === 'privacy') dispatch(setPrivacyToggle(isOn));
    },
  });

  const submit = () => {
    const checked = number.check();
    if (!checked) return;
    const { phoneNumber, countryPreFix, phone } = checked;
    dispatch(updateRegistrationFormObject({ phoneNumber, countryPrefix: countryPreFix }));
    onSubmitHandle(phone);
  };

  const hasAgreed = !withSwitchs || Object.values(agreed).every(Boolean);
  return (
    <FormPage
      button={text('phone_verification_continue_button')}
      isReady={number.typed.length >= SHORTEST && isClosed && hasAgreed}
      isLoading={isBusy}
      onSubmit={submit}
      below={
        withAlreadyHaveAccount && (
          <QuestionLink
            question={text('phone_verification_already_have_an_account')}
            link={text('phone_verification_login_button')}
            onPress={() => Actions.newLogin()}
            style={[styles.login, { flexDirection }]}
          />
        )
      }
    >
      <TavroText style={[styles.subtitle, side]}>{text('onfido_phone_verification_subtitle')}</TavroText>
      <PhoneNumberFields number={number} onFocus={countFocus} onBlur={countFocus} />
      {withSwitchs && (
        <View style={styles.consents}>
          <Consent text={text('onfido_phone_verification_toggle1')} {...consent('age')} />
          <Consent
            text={text('onfido_phone_verification_toggle2')}
            link={{ text: text('phone_verification_terms_conditions'), address: terms }}
            {...consent('terms')}
          />
          <Consent
            text={text('onfido_phone_verification_toggle3')}
            link={{ text: text('phone_verification_privacy_policy'), address: privacy }}
            {...consent('privacy')}
          />
        </View>
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  subtitle: { fontSize: 16, lineHeight: 23, marginBottom: 20 },
  consents: { gap: 6 },
  login: { marginBottom: 12 },
});
