import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';

import { Loader, SvgMarkup, useLanguage, useTexts } from '../../../components';
import { WideButton } from '../../../components/buttons/WideButton';
import { TavroText } from '../../../components/TavroText';
import { conf, isCity } from '../../../core/editions';
import { isRtl } from '../../../core/rtl';
import { useAppDispatch, useAppSelector } from '../../../store';
import { getPhoneLoginAuthenticationCode, updatePhoneLoginForms } from '../loginActions';
import { PhoneNumberFields } from '../phone/PhoneNumberFields';
import { usePhoneNumber } from '../phone/usePhoneNumber';
import { pictures } from '../pictures';
import { SignUpLink } from '../SignUpLink';

const SHORTEST = 3;
/** So much of the page, the button among it, stays in sight below the field. */
const BELOW_FIELD = 170;

const picture = isCity ? pictures.qrlLogoWithBuildings : pictures.tavroImage;

/** Signs in with a mobile number: the code that is sent there is typed on the next page. */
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
    <View style={styles.page}>
      <KeyboardAwareScrollView
        bottomOffset={BELOW_FIELD}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <SvgMarkup xml={picture} style={styles.picture} />
        <PhoneNumberFields number={number} onSubmit={send} />
        <TavroText style={styles.explanation}>{text('new_login_we_will_send_text')}</TavroText>
        <WideButton
          isOnce
          text={text('main_login_main_button')}
          color={conf.colors.button}
          disabled={!canSend}
          onPress={send}
          style={styles.button}
        />
        <SignUpLink style={[styles.signUp, { flexDirection: isRtl(language) ? 'row-reverse' : 'row' }]} />
      </KeyboardAwareScrollView>
      <Loader visible={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  content: { flexGrow: 1, paddingTop: 24, paddingBottom: 20, paddingHorizontal: 24 },
  button: { width: '100%', height: 54 },
  picture: { alignSelf: 'center', marginBottom: 32 },
  explanation: { fontSize: 14, textAlign: 'center', marginTop: 20, marginBottom: 14 },
  signUp: { marginTop: 12 },
});
