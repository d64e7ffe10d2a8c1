import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { colorsV2 } from '../../core/palette';
import { OncePressable } from '../buttons/touchables';
import { Subtitle } from '../lists/Subtitle';

interface RectangleBannerProps {
  text?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A white strip with a text. */
export const RectangleBanner = ({ text, onPress, style, textStyle }: RectangleBannerProps) => (
  <OncePressable accessibilityRole="button" onPress={onPress} style={[styles.strip, style]}>
    <Subtitle textStyle={[{ color: colorsV2().text, textAlign: 'center' }, textStyle]}>{text}</Subtitle>
  </OncePressable>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    height: 40,
    borderRadius: 10,
    backgroundColor: '#ffffff',
    boxShadow: '0 2px 4px rgba(0,0,0,0.15)',
    paddingHorizontal: 15,
  },
});
