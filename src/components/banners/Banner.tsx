import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { tripIcons } from '../../icons';
import { Icon, type IconProps } from '../icon/Icon';
import { TavroText } from '../TavroText';

interface BannerIcon extends Pick<IconProps, 'name' | 'width' | 'height' | 'viewBox'> {
  color?: string;
  kind?: IconProps['svgType'];
}

interface BannerProps {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  icon?: BannerIcon;
}

const CLOCK: BannerIcon = { name: 'clock', width: 23, height: 23, color: '#9b9b9b' };

export const Banner = ({ text, textStyle, style, icon = CLOCK }: BannerProps) => (
  <View style={[styles.box, style]}>
    <Icon
      name={icon.name}
      svgs={tripIcons}
      width={icon.width}
      height={icon.height}
      viewBox={icon.viewBox}
      svgType={icon.kind}
      fill={icon.color}
      style={styles.icon}
    />
    <TavroText style={[styles.text, textStyle]}>{text}</TavroText>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    justifyContent: 'center',
    height: 30,
    borderRadius: 10,
    backgroundColor: 'rgba(155,155,155,0.1)',
  },
  icon: { marginRight: 5 },
  text: { color: 'black', textAlign: 'left', alignSelf: 'center', textAlignVertical: 'center' },
});
