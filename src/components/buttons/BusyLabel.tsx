import { ActivityIndicator, type StyleProp, type TextStyle } from 'react-native';

import { TavroText } from '../TavroText';

interface BusyLabelProps {
  isLoading?: boolean;
  text?: string;
  style?: StyleProp<TextStyle>;
}

/** A button's label, or a small white spinner while the button's work runs. */
export const BusyLabel = ({ isLoading, text, style }: BusyLabelProps) =>
  isLoading ? <ActivityIndicator size="small" color="white" /> : <TavroText style={style}>{text}</TavroText>;
