import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { conf } from '../../core/editions';
import { onPrimary } from '../../core/ink';
import { TavroText } from '../TavroText';
import { buttonLook } from './buttonLook';
import { OncePressable, OncePressableWithoutFeedback } from './touchables';

interface ButtonPlainProps {
  children?: ReactNode;
  onPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** False takes away the ground and the feedback to a press, not the press itself. */
  clickable?: boolean;
}

export function ButtonPlain({
  children,
  onPress,
  textStyle,
  buttonStyle,
  disabled,
  clickable = true,
}: ButtonPlainProps) {
  const label = <TavroText style={[buttonLook.label, styles.label, textStyle]}>{children}</TavroText>;
  if (!clickable) {
    return (
      <OncePressableWithoutFeedback accessibilityRole="button" onPress={onPress}>
        <View style={[buttonLook.shadow, styles.button, buttonStyle]}>{label}</View>
      </OncePressableWithoutFeedback>
    );
  }
  return (
    <OncePressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={[buttonLook.shadow, styles.button, { backgroundColor: conf.colors.primary }, buttonStyle]}
    >
      {label}
    </OncePressable>
  );
}

const styles = StyleSheet.create({
  button: { height: 60, borderRadius: 20 },
  label: { fontWeight: '500', color: onPrimary },
});
