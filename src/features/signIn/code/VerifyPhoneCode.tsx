import { useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View, type TextInput } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

import { useLanguage, useTexts } from '../../../components';
import { WideButton } from '../../../components/buttons/WideButton';
import { TavroText } from '../../../components/TavroText';
import { conf } from '../../../core/editions';
import { isRtl } from '../../../core/rtl';
import { useAppSelector } from '../../../store';
import { CodeCells } from './CodeCells';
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

/** A page on which a code of four signs is typed: one that was sent, or one that the customer chooses. */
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

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);

  const isLoading = customIsLoading || isRegistering;
  const isValid = validForm(code);
  const isDisabled = !isValid || !!disableBtn || isLoading;

  const beginAnew = () => {
    setIsFocused(true);
    setCode('');
    setWrongCodeHandler(false);
  };
  const submit = () => {
    if (isDisabled) return;
    Keyboard.dismiss();
    setIsFocused(false);
    onSubmit(code);
  };

  return (
    <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TavroText style={styles.subtitle}>{subtitleText}</TavroText>
        <TavroText fontWeight={600} style={[styles.subtitle, styles.phone]}>
          {normalizePhoneNumber(phoneToDisplay)}
        </TavroText>
        {textAboveInput ? <TavroText style={styles.above}>{textAboveInput}</TavroText> : null}
        <CodeCells
          value={code}
          isFocused={isFocused}
          isWrong={wrongCode}
          getRef={(input) => {
            field.current = input;
          }}
          onChangeText={setCode}
          onFocus={beginAnew}
          onBlur={() => setIsFocused(false)}
          onSubmitEditing={submit}
        />
        <View accessibilityLiveRegion="polite" style={styles.messages}>
          {userExist && <TavroText style={styles.error}>{text('verify_phone_user_already_exists')}</TavroText>}
          {wrongCode && <TavroText style={styles.error}>{text('verify_phone_wrong_code_text')}</TavroText>}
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
      </ScrollView>
      <View style={styles.foot}>
        <WideButton
          isOnce
          text={mainButton ?? text('phone_verification_continue_button')}
          disabled={isDisabled}
          isLoading={isLoading}
          color={conf.colors.button}
          onPress={submit}
          style={[styles.button, !isValid && styles.pale]}
        />
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  content: { paddingTop: 36, paddingHorizontal: 24 },
  subtitle: { fontSize: 16, textAlign: 'center' },
  phone: { marginTop: 4, marginBottom: 28, writingDirection: 'ltr' },
  above: { textAlign: 'center', marginBottom: 10 },
  messages: { minHeight: 24, marginTop: 12 },
  error: { color: 'red', textAlign: 'center' },
  button: { width: '100%', height: 54 },
  pale: { opacity: 0.5 },
  foot: { paddingHorizontal: 24, paddingVertical: 16 },
});
