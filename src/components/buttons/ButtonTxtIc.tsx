import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { colors } from '../../core/palette';
import { SvgIcon, type SvgIconProps } from '../icon/SvgIcon';
import { Spinner } from '../loaders/Spinner';
import { TavroText } from '../TavroText';
import { OncePressable } from './touchables';

interface ButtonTxtIcProps extends Pick<SvgIconProps, 'name' | 'svgs' | 'svgType'> {
  content?: string;
  onPress?: () => void;
  loading?: boolean;
  fill?: string;
  width?: number;
  height?: number;
  svgColors?: SvgIconProps['colors'];
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A white button with an icon and a short text. */
export const ButtonTxtIc = ({
  content,
  onPress,
  loading = false,
  name,
  svgs,
  fill,
  width,
  height,
  svgType,
  svgColors,
  style,
  iconStyle,
  textStyle,
  children,
}: ButtonTxtIcProps) => (
  <OncePressable activeOpacity={0.6} accessibilityRole="button" onPress={onPress} style={[styles.button, style]}>
    {loading ? (
      <Spinner color={colors().primary} />
    ) : (
      <SvgIcon
        {...{ name, svgs, svgType }}
        fill={fill || '#02ccf4'}
        width={width || 36}
        height={height || 36}
        fillRule="evenodd"
        colors={svgColors}
        style={[styles.icon, iconStyle]}
      />
    )}
    <TavroText numberOfLines={2} style={[styles.text, textStyle]}>
      {content}
    </TavroText>
    {children}
  </OncePressable>
);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    width: 60,
    height: 60,
    paddingHorizontal: 16,
    backgroundColor: '#ffffff',
    boxShadow: '0 2px 2px rgba(0, 0, 0, 0.1)',
  },
  icon: { alignSelf: 'center' },
  text: { fontSize: 16, letterSpacing: 0, color: '#000000', width: 90 },
});
