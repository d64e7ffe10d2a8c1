import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { svgIcons } from '../../icons';
import { SvgMarkup } from '../icon/SvgMarkup';
import { useLabels } from '../text/labels';

interface CloseCrossProps {
  color?: string;
  onPress?: () => void;
  style: StyleProp<ViewStyle>;
}

/** A cross that closes what it stands on. The style gives it its place, and room enough for a thumb. */
export function CloseCross({ color = '#ffffff', onPress, style }: CloseCrossProps) {
  const label = useLabels();
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label('close')} onPress={onPress} style={style}>
      <SvgMarkup xml={svgIcons.xBtn(color)} />
    </TouchableOpacity>
  );
}
