import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { TavroText } from '../TavroText';

interface CardTitleProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

export const CardTitle = ({ children, style, titleStyle }: CardTitleProps) => (
  <View style={[styles.box, style]}>
    <TavroText numberOfLines={2} accessibilityRole="header" style={[styles.text, titleStyle]}>
      {children}
    </TavroText>
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, justifyContent: 'center', alignItems: 'center', marginTop: 20 },
  text: {
    fontSize: 25,
    lineHeight: 25,
    letterSpacing: -0.36,
    fontWeight: 'normal',
    fontStyle: 'normal',
    color: '#000000',
    padding: 20,
    height: 100,
    textAlign: 'center',
  },
});
