import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import {
  Field,
  FormPage,
  Loader,
  PasswordField,
  SvgMarkup,
  TavroText,
  useKeyboardHidden,
  useLanguage,
  useSide,
  useTexts,
} from '../../../components';
import { isCity } from '../../../core/editions';
import { colorsV2 } from '../../../core/palette';
import { androidFlexDirection } from '../../../core/rtl';
import { deviceSize } from '../../../core/sizes';
import { Actions } from '../../../navigation/service';
import { LoginActionTypes, useAppDispatch, useAppSelector } from '../../../store';
import { validateEmail } from '../emailCheck';
import { loginPressed } from '../loginActions';
import { pictures } from '../pictures';
import { SignUpLink } from '../SignUpLink';

const picture = isCity ? pictures.qrlLogoWithBuildings : pictures.tavroImage;
const nothing = () => undefined;

/** The login with an e-mail address, or an identity number, and a password. */
export default function TavroLogin() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const side = useSide();
  const flexDirection = androidFlexDirection(useLanguage());
  const isKeyboardHidden = useKeyboardHidden();
  // On small phones the picture would push the password out of sight.
  const hasRoom = deviceSize(useWindowDimensions().height) !== 'small';
  const [name, setName] = useState('');
  const [password, setPassword] = useState('');
  const { emailError, isLoading } = useAppSelector((state) => state.login);
  const getsNewPassword = useAppSelector((state) => !!state.admin.settings?.forgotPasswordOtpFlag);
  const vehicle = useAppSelector((state) => state.v2showResultMapReducer.selectedCarBeforeLogin);
  const isQrClicked = useAppSelector((state) => state.drivingMobike.isQrClicked);
  // The next visit begins with an empty field.
  useEffect(() => () => void dispatch({ type: LoginActionTypes.VALIDATE_EMAIL_LOGIN, emailError: false }), [dispatch]);

  const forget = () => {
    // The new one would be typed behind it.
    setPassword('');
    if (getsNewPassword) Actions.forgotPasswordOtp();
    else Actions.forgotPassword();
  };

  return (
    <>
      <FormPage
        button={text('tavro_login_main_button')}
        isReady={name !== '' && password !== '' && !emailError}
        onSubmit={() => dispatch(loginPressed(name, password, vehicle, isQrClicked))}
        below={<SignUpLink page="tavro_login" style={[styles.signUp, { flexDirection }]} />}
      >
        {isKeyboardHidden && hasRoom && <SvgMarkup xml={picture} style={styles.picture} />}
        <Field
          label={text('tavro_login_email')}
          // Checked when the field loses the focus, by the rules of the edition.
          field={{
            value: name,
            isWrong: emailError,
            message: text('invalid_email'),
            onChangeText: setName,
            onBlur: () => dispatch(validateEmail(name)),
          }}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="username"
        />
        <PasswordField
          isLast
          label={text('tavro_login_password')}
          field={{ value: password, isWrong: false, onChangeText: setPassword, onBlur: nothing }}
        />
        <TavroText
          accessibilityRole="link"
          onPress={forget}
          style={[styles.forgotten, side, { color: colorsV2().link }]}
        >
          {text('login_forgot_password')}
        </TavroText>
      </FormPage>
      <Loader visible={isLoading} />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', marginBottom: 20 },
  forgotten: { fontSize: 15, lineHeight: 44, marginTop: -12, textDecorationLine: 'underline' },
  signUp: { marginBottom: 12 },
});
