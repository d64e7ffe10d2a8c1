import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { TavroText } from '../TavroText';

interface TitleProps {
  children?: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  titleTexteStyle?: StyleProp<TextStyle>;
}

export const TavroGeneralPopupTitle = ({ children, style, titleStyle, titleTexteStyle }: TitleProps) => (
  <View style={[styles.box, style]}>
    <TavroText fontWeight="bold" accessibilityRole="header" style={[styles.text, titleStyle, titleTexteStyle]}>
      {children}
    </TavroText>
  </View>
);

const styles = StyleSheet.create({
  box: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', marginTop: 15 },
  text: { fontSize: 21, letterSpacing: -0.36, lineHeight: 25, padding: 20, textAlign: 'center' },
});
