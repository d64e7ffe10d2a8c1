import { StyleSheet } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';

import {
  FormPage,
  Loader,
  PopupsOfTable,
  SvgMarkup,
  TavroText,
  Title,
  useLanguage,
  useSide,
  useTexts,
} from '../../../components';
import type { Popup } from '../../../components/popups/popupTable';
import { isCity } from '../../../core/editions';
import { ink } from '../../../core/ink';
import { colorsV2 } from '../../../core/palette';
import { isRtl } from '../../../core/rtl';
import { appIcons } from '../../../icons';
import { Actions } from '../../../navigation/service';
import { useAppDispatch, useAppSelector, type AppThunk } from '../../../store';
import {
  initForgotPasswordReducer,
  resetEmailErrorForgotPassword,
  sendLinkForgotPasswordPressed,
  tryAgainErrorPopupPressedForgotPassword,
  updateForgotPasswordForms,
  validateEmailForgotPassword,
} from '../forgottenPassword';
import { loginIcons } from '../loginIcons';
import { TextInputWithIc } from '../TextInputWithIc';

const lock = loginIcons.lock_lrg(...(isCity ? ['#003B89', '#8AC759'] : ['#382890', '#EE2664']));

const leave = (): AppThunk => (dispatch) => {
  dispatch(initForgotPasswordReducer());
  Actions.pop();
};

/** The popups that tell whether the link was sent. */
const outcomes: Record<string, Popup> = {
  sent: {
    isOpen: ({ forgotPassword }) => forgotPassword.errorSendLink === false,
    title: 'forgot_password_success_popup_title',
    description: 'forgot_password_success_popup_content',
    approveText: 'forgot_password_success_popup_action',
    onApprove: leave,
    onDecline: leave,
  },
  failed: {
    isOpen: ({ forgotPassword }) => forgotPassword.errorSendLink === true,
    title: 'forgot_password_error_popup_title',
    description: 'forgot_password_error_popup_content',
    approveText: 'forgot_password_error_popup_action',
    onApprove: tryAgainErrorPopupPressedForgotPassword,
    onDecline: tryAgainErrorPopupPressedForgotPassword,
  },
};

/** Sends a link to a page where the customer chooses a new password. */
export default function ForgotPassword() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const side = useSide();
  const isRTL = isRtl(useLanguage());
  const { userName, userNameError, isLoading } = useAppSelector((state) => state.forgotPassword);
  const asksId = useAppSelector((state) => state.admin.settings?.showIDFlag === true);

  const type = (value: string) => {
    dispatch(updateForgotPasswordForms({ prop: 'userName', value }));
    dispatch(resetEmailErrorForgotPassword());
  };
  return (
    <>
      <FormPage
        button={text('forgot_password_send_link')}
        isReady={userName !== ''}
        onSubmit={() => dispatch(validateEmailForgotPassword(userName))}
        contentStyle={styles.content}
      >
        <SvgMarkup xml={lock} style={styles.lock} />
        <Title numberOfLines={5} textStyle={styles.description}>
          {text('forgot_password_description')}
        </Title>
        {asksId && (
          <TextInputWithIc
            svgs={loginIcons}
            svgName="username"
            svgStyle={{ width: 20, height: 22, fill: colorsV2().secondary }}
            placeholderTxt={text('forgot_password_username_hint')}
            isRTL={isRTL}
            value={userName}
            onChangeText={type}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => KeyboardController.setFocusTo('next')}
          />
        )}
        <TextInputWithIc
          svgs={appIcons}
          svgName="_fullName_sml"
          colors={{ colorA: 'rgba(155,155,155,0.5)' }}
          placeholderTxt={text('forgot_password_email_hint')}
          isRTL={isRTL}
          isError={!!userNameError}
          value={userName}
          onChangeText={type}
          onFocus={() => dispatch(resetEmailErrorForgotPassword())}
          keyboardType="email-address"
          autoComplete="email"
          autoCorrect={false}
          returnKeyType="done"
          onSubmitEditing={() => userName && !userNameError && dispatch(sendLinkForgotPasswordPressed(userName))}
        />
        <TavroText accessibilityLiveRegion="polite" style={[styles.error, side]}>
          {userNameError ? text('valid_password_error') : ' '}
        </TavroText>
      </FormPage>
      <PopupsOfTable popups={outcomes} known={undefined} />
      <Loader visible={isLoading} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 14 },
  lock: { alignSelf: 'center' },
  description: { textAlign: 'center' },
  error: { color: ink.error },
});
