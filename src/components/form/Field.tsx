import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';

import { hairline, ink } from '../../core/ink';
import { colorsV2 } from '../../core/palette';
import { isRtl } from '../../core/rtl';
import { TextInput, type TextInputProps } from '../inputs/TextInput';
import { TavroText } from '../TavroText';
import { useLanguage } from '../text/useLanguage';
import { useSide } from '../text/useSide';
import { fieldLook } from './fieldLook';
import { useSubmit } from './submit';
import type { FieldState } from './useFields';

interface FieldProps extends Omit<TextInputProps, keyof FieldState> {
  /** What `useFields` returns for this field. */
  field: FieldState;
  label: string;
  /** On the last field the keyboard's own key presses the page's button. On others it leads to the next field. */
  isLast?: boolean;
  /** Stands in the box, after the text. */
  children?: ReactNode;
}

/** A line to type in, with its name above it and its error below it. */
export function Field({ field, label, isLast = false, children, style, onFocus, ...input }: FieldProps) {
  const { isWrong, isGood, message, value, onChangeText, onBlur } = field;
  const verdict = isWrong ? ink.error : isGood && ink.good;
  const side = useSide();
  const rtl = isRtl(useLanguage());
  const submit = useSubmit();
  const [isFocused, setFocused] = useState(false);
  const { text } = colorsV2();
  return (
    <View>
      <TavroText style={[styles.label, side]}>{label}</TavroText>
      <View
        style={[
          fieldLook.box,
          input.editable === false && fieldLook.locked,
          {
            flexDirection: rtl ? 'row-reverse' : 'row',
            borderColor: verdict || (isFocused ? text : hairline),
          },
        ]}
      >
        <TextInput
          accessibilityLabel={label}
          returnKeyType={isLast ? 'done' : 'next'}
          submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
          onSubmitEditing={isLast ? submit : () => KeyboardController.setFocusTo('next')}
          {...input}
          value={value}
          onChangeText={onChangeText}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={() => {
            setFocused(false);
            onBlur();
          }}
          style={[fieldLook.typed, styles.text, side, style]}
        />
        {children}
      </View>
      <TavroText accessibilityLiveRegion="polite" style={[styles.verdict, side, { color: verdict || ink.error }]}>
        {verdict ? message : ''}
      </TavroText>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 14, marginBottom: 6 },
  text: { flex: 1, minWidth: 0, paddingHorizontal: 14 },
  verdict: { minHeight: 20, marginTop: 4, fontSize: 13 },
});
