import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { CodeCells, FormPage, TavroText, useLanguage, useTexts } from '../../../components';
import { Spoken } from '../../../components/Spoken';
import { ink } from '../../../core/ink';
import { IS_IOS, isRtl } from '../../../core/rtl';
import { useAppSelector } from '../../../store';
import { normalizePhoneNumber } from './normalizePhoneNumber';
import { ResendRow } from './ResendRow';

interface VerifyPhoneCodeProps {
  subtitleText?: string;
  phoneToDisplay?: string;
  wrongCode?: boolean;
  userExist?: boolean;
  validForm: (code: string) => boolean;
  onSubmit: (code: string) => void;
  handleResend?: () => void;
  setWrongCodeHandler: (isWrong: boolean) => void;
  hasAresend?: boolean;
  mainButton?: string;
  textAboveInput?: string;
  customIsLoading?: boolean;
}

const FOCUS_DELAY = 1000;

/** A page for a code of four characters: one that was sent, or one that the customer chooses. */
export function VerifyPhoneCode({
  subtitleText,
  phoneToDisplay,
  wrongCode = false,
  userExist = false,
  validForm,
  onSubmit,
  handleResend,
  setWrongCodeHandler,
  hasAresend = false,
  mainButton,
  textAboveInput,
  customIsLoading = false,
}: VerifyPhoneCodeProps) {
  const text = useTexts();
  const rtl = isRtl(useLanguage());
  const { disableBtn, isLoading: isRegistering } = useAppSelector((state) => state.onBoardingReducer);
  const [code, setCode] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  const field = useRef<TextInput>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    timer.current = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer.current);
  }, []);

  const isLoading = customIsLoading || isRegistering;
  const isReady = validForm(code) && !disableBtn;

  const beginAnew = () => {
    // Without this the delayed focus would return to this cell, and clear what was typed by then.
    clearTimeout(timer.current);
    setIsFocused(true);
    setCode('');
    setWrongCodeHandler(false);
  };
  const submit = () => {
    setIsFocused(false);
    onSubmit(code);
  };

  return (
    <FormPage
      button={mainButton ?? text('phone_verification_continue_button')}
      isReady={isReady}
      isLoading={isLoading}
      onSubmit={submit}
    >
      <TavroText style={styles.subtitle}>{subtitleText}</TavroText>
      <TavroText fontWeight={600} style={[styles.subtitle, styles.phone]}>
        {normalizePhoneNumber(phoneToDisplay)}
      </TavroText>
      {textAboveInput ? <TavroText style={styles.above}>{textAboveInput}</TavroText> : null}
      <CodeCells
        value={code}
        isFocused={isFocused}
        isWrong={wrongCode}
        // A code that the customer chooses isn't offered from messages.
        autoComplete={hasAresend ? 'one-time-code' : 'off'}
        getRef={(input) => {
          field.current = input;
        }}
        onChangeText={setCode}
        onFocus={beginAnew}
        onBlur={() => setIsFocused(false)}
      />
      <View accessibilityLiveRegion="polite" style={styles.messages}>
        {userExist && <TavroText style={styles.error}>{text('verify_phone_user_already_exists')}</TavroText>}
        {wrongCode && <TavroText style={styles.error}>{text('verify_phone_wrong_code_text')}</TavroText>}
        {IS_IOS && wrongCode && <Spoken text={text('verify_phone_wrong_code_text')} />}
      </View>
      {hasAresend && (
        <ResendRow
          isLoading={isLoading}
          rtl={rtl}
          onPress={() => {
            setCode('');
            field.current?.focus();
            handleResend?.();
          }}
        />
      )}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  subtitle: { fontSize: 16, textAlign: 'center' },
  phone: { marginTop: 4, marginBottom: 28, writingDirection: 'ltr' },
  above: { textAlign: 'center', marginBottom: 10 },
  messages: { minHeight: 24, marginTop: 12 },
  error: { color: ink.error, textAlign: 'center' },
});
