import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { conf } from '../../core/editions';
import { TavroText } from '../TavroText';
import { buttonLook } from './buttonLook';
import { OncePressable } from './touchables';

interface CustomButtonProps {
  children?: ReactNode;
  onPress?: () => void;
  textStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  src?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  disabled?: boolean;
}

/** A wide button in the edition's button colour. */
export const CustomButton = ({
  children,
  onPress,
  textStyle,
  buttonStyle,
  src,
  imageStyle,
  disabled = false,
}: CustomButtonProps) => (
  <OncePressable
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={[
      buttonLook.shadow,
      styles.button,
      { backgroundColor: conf.colors.button },
      buttonStyle,
      { opacity: disabled ? 0.4 : 1 },
    ]}
  >
    {children ? <TavroText style={[buttonLook.label, textStyle]}>{children}</TavroText> : null}
    {src ? <Image source={src} style={imageStyle} /> : null}
  </OncePressable>
);

const styles = StyleSheet.create({ button: { height: 50, borderRadius: 12 } });
