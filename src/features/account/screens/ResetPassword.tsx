import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  FormPage,
  isEmpty,
  Loader,
  PasswordField,
  PopupsOfTable,
  SceneHeader,
  SvgIcon,
  TavroText,
  useFields,
  useTexts,
} from '../../../components';
import { conf, isCity } from '../../../core/editions';
import { validatePassword } from '../../../core/validatePassword';
import { pop } from '../../../navigation/service';
import { useAppDispatch, useAppSelector } from '../../../store';
import { loginIcons } from '../../signIn/loginIcons';
import { initResetPasswordReducer, resetPasswordPopups, sendLinkResetPasswordPressed } from '../resetPassword';

const lockColors = isCity
  ? { colorA: conf.colors.textColor, colorB: conf.colors.primary }
  : { colorA: '#382890', colorB: '#EE2664' };

const isNoPassword = (text: string) => !validatePassword(text);

/** Lets customers who sign in with a password choose a new one. */
export default function ResetPassword() {
  const dispatch = useAppDispatch();
  const text = useTexts();
  const isLoading = useAppSelector(({ resetPassword }) => resetPassword.isLoading);
  const email = useAppSelector(({ db }) => db.user?.personal?.email ?? '');
  const rule = { isWrong: isNoPassword, message: text('reset_password_rule'), isMarkedWhileTyping: true };
  const { values, fields, isRight } = useFields({
    old: rule,
    password: rule,
    again: {
      isWrong: (typed, { password }) => isEmpty(typed) || (!isNoPassword(password) && typed !== password),
      message: text('reset_password_not_same'),
      isMarkedWhileTyping: true,
    },
  });

  useEffect(() => () => void dispatch(initResetPasswordReducer()), [dispatch]);

  return (
    <>
      <SceneHeader title="reset_password_header_title" onPress={() => pop()} />
      <FormPage
        button={text('reset_password_submit')}
        isReady={isRight}
        onSubmit={() => dispatch(sendLinkResetPasswordPressed(values.password, values.old))}
      >
        <View style={styles.lock}>
          <SvgIcon name="lock_lrg" svgs={loginIcons} width={60} height={60} colors={lockColors} />
        </View>
        <TavroText
          numberOfLines={5}
          style={styles.text}
        >{`${text('reset_password_description')} \n ${email}`}</TavroText>
        <PasswordField field={fields.old} label={text('reset_password_old_password_hint')} />
        <PasswordField
          field={fields.password}
          label={text('reset_password_password_hint')}
          autoComplete="new-password"
        />
        <PasswordField
          isLast
          field={fields.again}
          label={text('reset_password_reenter_password_hint')}
          autoComplete="new-password"
        />
      </FormPage>
      <PopupsOfTable popups={resetPasswordPopups} known={undefined} />
      <Loader visible={isLoading} />
    </>
  );
}

const styles = StyleSheet.create({
  lock: { alignItems: 'center', marginBottom: 12 },
  text: { fontSize: 15, textAlign: 'center', marginBottom: 16 },
});
