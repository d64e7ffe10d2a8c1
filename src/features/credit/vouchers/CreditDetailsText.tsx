import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { TavroText } from '../../../components';

interface CreditDetailsTextProps {
  text: string;
  style?: StyleProp<TextStyle>;
}

export const CreditDetailsText = ({ text, style }: CreditDetailsTextProps) => (
  <TavroText accessibilityRole="header" fontWeight="bold" style={[styles.text, style]}>
    {text}
  </TavroText>
);

const styles = StyleSheet.create({ text: { fontSize: 17 } });
