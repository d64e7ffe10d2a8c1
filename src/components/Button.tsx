import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { OncePressable } from './buttons/touchables';
import { TavroText } from './TavroText';

interface ButtonProps {
  onPress?: () => void;
  children?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  src?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  disabled?: boolean;
  disabledOpacity?: number;
  hitSlop?: number;
  testID?: string;
  accessibilityLabel?: string;
}

export function Button({
  onPress,
  children,
  textStyle,
  buttonStyle,
  src,
  imageStyle,
  disabled = false,
  disabledOpacity = 0.4,
  ...rest
}: ButtonProps) {
  return (
    <OncePressable
      {...rest}
      accessibilityRole="button"
      onPress={onPress}
      disabled={disabled}
      style={[buttonStyle, { opacity: disabled ? disabledOpacity : 1 }]}
    >
      {children ? <TavroText style={textStyle}>{children}</TavroText> : null}
      {src ? <Image source={src} style={imageStyle} /> : null}
    </OncePressable>
  );
}
