import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { SvgMarkup } from '../icon/SvgMarkup';
import { useLabels } from '../text/labels';

interface IconButtonProps extends TouchableOpacityProps {
  xml: string;
  /** What a screen reader says of the picture. */
  name: 'back' | 'close';
}

/** A picture that leads back or closes. */
export function IconButton({ xml, name, ...touchable }: IconButtonProps) {
  const label = useLabels();
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label(name)} {...touchable}>
      <SvgMarkup xml={xml} />
    </TouchableOpacity>
  );
}
