import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { useLabels } from '../text/labels';

/** A spinner that a screen reader can name. */
export function Spinner({ size = 'small', ...rest }: ActivityIndicatorProps) {
  const label = useLabels();
  return <ActivityIndicator size={size} accessibilityLabel={label('loading')} {...rest} />;
}
