import { StyleSheet } from 'react-native';

import { FormPage, Loader, SvgMarkup, TavroText, useLanguage, useTexts } from '../../../components';
import { isCity } from '../../../core/editions';
import { isRtl } from '../../../core/rtl';
import { useAppDispatch, useAppSelector } from '../../../store';
import { getPhoneLoginAuthenticationCode, updatePhoneLoginForms } from '../loginActions';
import { PhoneNumberFields } from '../phone/PhoneNumberFields';
import { usePhoneNumber } from '../phone/usePhoneNumber';
import { pictures } from '../pictures';
import { SignUpLink } from '../SignUpLink';

const SHORTEST = 3;

const picture = isCity ? pictures.qrlLogoWithBuildings : pictures.tavroImage;

/** Asks for a mobile number. The next page asks for the code that is sent there. */
export default function PhoneLogin() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const isLoading = useAppSelector((state) => state.login.isLoading);
  const number = usePhoneNumber(useAppSelector((state) => state.mainReducer.selectedRegion));

  const canSend = number.typed.length >= SHORTEST && !isLoading;
  const send = () => {
    const checked = canSend && number.check();
    if (!checked) return;
    dispatch(updatePhoneLoginForms(checked.phoneNumber, checked.countryPreFix, checked.phone));
    dispatch(getPhoneLoginAuthenticationCode(checked.phone, false));
  };

  return (
    <>
      <FormPage
        button={text('main_login_main_button')}
        isReady={canSend}
        onSubmit={send}
        below={<SignUpLink style={[styles.signUp, { flexDirection: isRtl(language) ? 'row-reverse' : 'row' }]} />}
      >
        <SvgMarkup xml={picture} style={styles.picture} />
        <PhoneNumberFields number={number} />
        <TavroText style={styles.explanation}>{text('new_login_we_will_send_text')}</TavroText>
      </FormPage>
      <Loader visible={isLoading} />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginBottom: 32 },
  explanation: { fontSize: 14, textAlign: 'center', marginTop: 20 },
  signUp: { marginBottom: 12 },
});
