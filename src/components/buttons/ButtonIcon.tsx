import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  TouchableWithoutFeedback,
  View,
} from 'react-native';

import { colors } from '../../core/palette';
import { Icon, type IconProps } from '../icon/Icon';
import { TavroText } from '../TavroText';

interface ButtonIconProps {
  icon?: string;
  path?: IconProps['svgs'];
  fill?: string;
  width?: number;
  height?: number;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  /** False takes away the feedback to a press, not the press itself. */
  clickable?: boolean;
}

/** An icon with its text beside it. It hands on every press, also quick ones. */
export function ButtonIcon({
  icon,
  path,
  fill = colors().primary,
  width = 18,
  height = 20,
  text,
  textStyle,
  onPress,
  clickable = true,
}: ButtonIconProps) {
  const Touchable = clickable ? TouchableOpacity : TouchableWithoutFeedback;
  return (
    <Touchable accessibilityRole="button" hitSlop={8} onPress={onPress}>
      <View style={styles.row}>
        <Icon name={icon} svgs={path} {...{ fill, width, height }} />
        <View style={styles.text}>
          <TavroText style={[styles.label, textStyle]}>{text}</TavroText>
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-start', paddingTop: 10 },
  text: { justifyContent: 'space-around' },
  label: { color: '#000000' },
});
