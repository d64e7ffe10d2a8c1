import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FormPage, Loader, SvgMarkup, TavroText, useLanguage, useTexts } from '../../../components';
import { useSubmit } from '../../../components/form/submit';
import { isCity } from '../../../core/editions';
import { isRtl } from '../../../core/rtl';
import { useAppDispatch, useAppSelector } from '../../../store';
import { forgotPasswordOtp } from '../forgottenPassword';
import { pictures } from '../pictures';
import { TextInputWithIc } from '../TextInputWithIc';

const picture = isCity ? pictures.qrlLogoWithBuildings : pictures.tavroImage;

function NameField(props: { value: string; onChangeText: (text: string) => void }) {
  const text = useTexts();
  const isRTL = isRtl(useLanguage());
  return (
    <TextInputWithIc
      {...props}
      isRTL={isRTL}
      placeholderTxt={text('forgot_password_otp_placeholder', 'Email / ID')}
      textInputstyle={styles.typed}
      keyboardType="email-address"
      autoComplete="username"
      autoCorrect={false}
      returnKeyType="done"
      onSubmitEditing={useSubmit()}
    />
  );
}

/** Sends the customer a new password. */
export default function ForgotPasswordOTP() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const [name, setName] = useState('');
  const isLoading = useAppSelector((state) => state.forgotPassword.isLoading);
  const toast = { title: text('success_otp_title'), description: text('success_otp_description') };
  return (
    <>
      <FormPage
        button={text('forgot_password_otp_send', 'SEND')}
        isReady={name !== ''}
        onSubmit={() => dispatch(forgotPasswordOtp(name, toast))}
      >
        <SvgMarkup xml={picture} style={styles.picture} />
        <TavroText style={styles.title}>
          {text('forgot_password_otp_title', 'Type your Email / ID and we will send you a new password to login with')}
        </TavroText>
        <NameField value={name} onChangeText={setName} />
      </FormPage>
      <Loader visible={isLoading} />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
  title: { fontSize: 16, lineHeight: 23, textAlign: 'center', marginVertical: 20 },
  typed: { paddingHorizontal: 14 },
});
