import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface CircleProps {
  radios?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A disc: its border is as wide as its radius. */
export const Circle = ({ radios = 50, color = 'white', style, children }: CircleProps) => (
  <View
    style={[
      {
        width: radios * 2,
        height: radios * 2,
        borderRadius: radios,
        borderWidth: radios,
        borderColor: color,
        flexDirection: 'column',
      },
      style,
    ]}
  >
    {children}
  </View>
);
