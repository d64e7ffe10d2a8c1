import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { legacyIcons } from '../../icons';
import { SvgIcon } from '../icon/SvgIcon';
import { useLabels } from '../text/labels';

interface HeaderIconProps {
  name: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function HeaderIcon({ name, onPress, style }: HeaderIconProps) {
  const label = useLabels();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label(name.startsWith('filter') ? 'filter' : 'more')}
      hitSlop={10}
      onPress={onPress}
      style={style}
    >
      <SvgIcon name={name} svgs={legacyIcons} svgType="xml" />
    </TouchableOpacity>
  );
}
