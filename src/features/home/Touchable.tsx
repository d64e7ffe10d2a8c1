import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';

import { SvgMarkup } from '../../components';
import { colorsV2 } from '../../core/palette';
import { TOUCHABLE_SIZE } from '../../core/sizes';
import { generalIcons } from '../../icons';

interface TouchableProps {
  svg: 'back' | 'menuIcon';
  onPress: () => void;
  accessibilityLabel: string;
  touchableStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
}

/** An icon with a touch area that is large enough for a thumb. */
export const Touchable = ({
  svg,
  onPress,
  accessibilityLabel,
  touchableStyle,
  iconColor = colorsV2().primary,
}: TouchableProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    style={[styles.area, touchableStyle]}
  >
    <SvgMarkup xml={generalIcons[svg](iconColor)} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  area: { width: TOUCHABLE_SIZE, height: TOUCHABLE_SIZE, alignItems: 'center', justifyContent: 'center' },
});
