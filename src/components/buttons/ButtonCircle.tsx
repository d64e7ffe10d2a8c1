import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { colors } from '../../core/palette';
import { appIcons } from '../../icons';
import { SvgIcon, type SvgIconProps } from '../icon/SvgIcon';

const LABEL = 'parkingListBt';

interface ButtonCircleProps {
  name?: string;
  svgs?: SvgIconProps['svgs'];
  fill?: string;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  children?: ReactNode;
  /** Draws the icon from the markup of `appIcons`, in the two colours below. */
  isXmlSvg?: boolean;
  svgPrimaryColor?: string;
  svgSecondaryColor?: string;
  accessibilityLabel?: string;
}

/** A round button that floats over the map. It hands on every press, also quick ones. */
export const ButtonCircle = ({
  name,
  svgs = appIcons,
  fill = colors().primary,
  width = 36,
  height = 36,
  style,
  iconStyle,
  onPress,
  children,
  isXmlSvg = false,
  svgPrimaryColor,
  svgSecondaryColor,
  accessibilityLabel = LABEL,
}: ButtonCircleProps) => (
  <TouchableOpacity
    activeOpacity={0.6}
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    testID={LABEL}
    onPress={onPress}
  >
    <View style={[styles.circle, style]}>
      {isXmlSvg ? (
        <View style={styles.markup}>
          <SvgIcon
            name={name}
            svgs={appIcons}
            svgType="xml"
            colors={{ colorA: svgPrimaryColor, colorB: svgSecondaryColor }}
          />
        </View>
      ) : (
        <SvgIcon {...{ name, svgs, fill, width, height }} fillRule="evenodd" style={[styles.icon, iconStyle]} />
      )}
      {children}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  circle: {
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: '#ffffff',
    boxShadow: '0 2px 2px rgba(0, 0, 0, 0.1)',
    justifyContent: 'center',
    alignItems: 'center',
  },
  markup: { marginTop: 5 },
  icon: { alignSelf: 'center' },
});
