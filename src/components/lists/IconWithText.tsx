import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Icon, type IconProps } from '../icon/Icon';
import { framed } from './framed';
import { Subtitle } from './Subtitle';

interface IconWithTextProps {
  icon?: IconProps;
  iconStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  text?: string | ReactElement;
  textStyle?: StyleProp<TextStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  customText?: () => ReactElement;
}

const LINES = 4;

/** An icon above a text. */
export const IconWithText = ({
  icon,
  iconStyle,
  style,
  text,
  textStyle,
  textContainerStyle,
  customText,
}: IconWithTextProps) => (
  <View style={style}>
    {icon?.name ? <Icon {...icon} style={[styles.icon, iconStyle]} /> : null}
    {customText ? (
      customText()
    ) : (
      <Subtitle style={textContainerStyle} textStyle={textStyle} numberOfLines={LINES}>
        {typeof text === 'object' ? <> {text} </> : framed(text)}
      </Subtitle>
    )}
  </View>
);

const styles = StyleSheet.create({ icon: { alignSelf: 'center' } });
