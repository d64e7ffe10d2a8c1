import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';

import { lettersOn } from '../../core/ink';
import { wp } from '../../core/sizes';
import { BusyLabel } from './BusyLabel';
import { OncePressable } from './touchables';

interface WideButtonProps {
  text?: string;
  color: string;
  onPress?: () => void;
  disabled?: boolean;
  isLoading?: boolean;
  /** Drops a press that comes right after another. */
  isOnce?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The one wide button of a page. It takes no press while its work runs. */
export function WideButton({
  text,
  color,
  onPress,
  disabled = false,
  isLoading = false,
  isOnce = false,
  style,
}: WideButtonProps) {
  const isOff = disabled || isLoading;
  const Touchable = isOnce ? OncePressable : TouchableOpacity;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={text}
      aria-busy={isLoading}
      disabled={isOff}
      onPress={onPress}
      style={[styles.button, { backgroundColor: color, opacity: isOff ? 0.5 : 1 }, style]}
    >
      <BusyLabel isLoading={isLoading} text={text} style={[styles.label, { color: lettersOn(color) }]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: wp(85), borderRadius: 20, justifyContent: 'center', alignItems: 'center' },
  label: { fontSize: 18, textAlign: 'center' },
});
