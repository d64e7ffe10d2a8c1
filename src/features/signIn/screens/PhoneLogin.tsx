import { useRef } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';

import { Loader, SvgMarkup, useLanguage, useTexts } from '../../../components';
import { TavroText } from '../../../components/TavroText';
import { CITY_EDITION, conf } from '../../../core/editions';
import { isRtl } from '../../../core/rtl';
import { useAppDispatch, useAppSelector } from '../../../store';
import { getPhoneLoginAuthenticationCode, updatePhoneLoginForms } from '../loginActions';
import { MainButton } from '../MainButton';
import { PhoneNumberFields } from '../phone/PhoneNumberFields';
import { usePhoneNumber } from '../phone/usePhoneNumber';
import { pictures } from '../pictures';
import { SignUpLink } from '../SignUpLink';
import { useKeyboardMargin } from '../useKeyboardMargin';

const SHORTEST = 3;
const SCROLL_DELAY = 200;

const picture = conf.overRideBundleId === CITY_EDITION ? pictures.qrlLogoWithBuildings : pictures.tavroImage;

/** Signs in with a mobile number: the code that is sent there is typed on the next page. */
export default function PhoneLogin() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const language = useLanguage();
  const isLoading = useAppSelector((state) => state.login.isLoading);
  const number = usePhoneNumber(useAppSelector((state) => state.mainReducer.selectedRegion));
  const page = useRef<ScrollView>(null);
  const fieldsTop = useRef(0);
  const { frame, marginBottom } = useKeyboardMargin();

  const canSend = number.typed.length >= SHORTEST && !isLoading;
  const send = () => {
    const checked = canSend && number.check();
    if (!checked) return;
    dispatch(updatePhoneLoginForms(checked.phoneNumber, checked.countryPreFix, checked.phone));
    dispatch(getPhoneLoginAuthenticationCode(checked.phone, false));
  };
  // The page's end, with the button, comes into view as long as the field stays there, too.
  const showButton = () =>
    setTimeout(() => page.current?.scrollTo({ y: fieldsTop.current, animated: true }), SCROLL_DELAY);

  return (
    <View ref={frame} style={styles.page}>
      <Animated.View style={[styles.fill, { marginBottom }]}>
        <ScrollView ref={page} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <SvgMarkup xml={picture} style={styles.picture} />
          <View onLayout={({ nativeEvent }) => (fieldsTop.current = nativeEvent.layout.y)}>
            <PhoneNumberFields number={number} onFocus={showButton} onSubmit={send} />
          </View>
          <TavroText style={styles.explanation}>{text('new_login_we_will_send_text')}</TavroText>
          <MainButton text={text('main_login_main_button')} disabled={!canSend} onPress={send} />
          <SignUpLink style={[styles.signUp, { flexDirection: isRtl(language) ? 'row-reverse' : 'row' }]} />
        </ScrollView>
      </Animated.View>
      <Loader visible={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingTop: 24, paddingBottom: 20, paddingHorizontal: 24 },
  picture: { alignSelf: 'center', marginBottom: 32 },
  explanation: { fontSize: 14, textAlign: 'center', marginTop: 20, marginBottom: 14 },
  signUp: { marginTop: 12 },
});
