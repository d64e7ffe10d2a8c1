import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { ink } from '../../core/ink';
import { TavroText } from '../TavroText';

export interface BadgeProps {
  text?: string;
  badgeBackgroundStyle?: StyleProp<ViewStyle>;
  badgeTextStyle?: StyleProp<TextStyle>;
}

export const Badge = ({ text, badgeBackgroundStyle, badgeTextStyle }: BadgeProps) => (
  <View style={[styles.box, badgeBackgroundStyle]}>
    <TavroText fontWeight="bold" numberOfLines={1} style={[styles.text, badgeTextStyle]}>
      {text || 'canceled'}
    </TavroText>
  </View>
);

const styles = StyleSheet.create({
  box: { height: 14, borderRadius: 4, backgroundColor: ink.error, justifyContent: 'center' },
  text: {
    fontSize: 10,
    letterSpacing: -0.26,
    lineHeight: 13,
    color: 'white',
    textAlign: 'center',
    textAlignVertical: 'center',
    paddingHorizontal: 5,
    marginBottom: 1,
  },
});
