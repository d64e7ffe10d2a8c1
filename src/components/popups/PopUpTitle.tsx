import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { TavroText } from '../TavroText';

interface PopUpTitleProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

export const PopUpTitle = ({ title, titleStyle, style }: PopUpTitleProps) =>
  title ? (
    <View style={[styles.box, style]}>
      <TavroText fontWeight={600} accessibilityRole="header" style={[styles.title, titleStyle]}>
        {title}
      </TavroText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  title: { fontSize: 16, letterSpacing: 0, color: '#1f1f68', textAlign: 'center' },
});
