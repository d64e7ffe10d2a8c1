import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { OncePressable } from '../buttons/touchables';
import { Subtitle } from '../lists/Subtitle';

interface SquareBannerProps {
  title?: string;
  onPress?: () => void;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A coloured strip with a title. */
export const SquareBanner = ({ title, onPress, backgroundColor, style, textStyle }: SquareBannerProps) => (
  <OncePressable accessibilityRole="button" onPress={onPress} style={[styles.strip, { backgroundColor }, style]}>
    <Subtitle numberOfLines={2} textStyle={[styles.text, textStyle]}>
      {title}
    </Subtitle>
  </OncePressable>
);

const styles = StyleSheet.create({
  strip: { width: '100%', height: 55, justifyContent: 'center', paddingHorizontal: 15 },
  text: { color: '#fff', textAlign: 'center' },
});
