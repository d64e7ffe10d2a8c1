import type { ReactNode } from 'react';
import { type Insets, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

interface RowSideProps {
  onPress?: () => void;
  label?: string;
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The left or right part of a row. Without an action a touch passes on to what lies beneath. */
export const RowSide = ({ onPress, label, children, ...rest }: RowSideProps) =>
  onPress ? (
    <TouchableOpacity
      {...rest}
      activeOpacity={0.2}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
    >
      {children}
    </TouchableOpacity>
  ) : (
    <View style={rest.style} pointerEvents="none">
      {children}
    </View>
  );
