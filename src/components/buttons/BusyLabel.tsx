import type { StyleProp, TextStyle } from 'react-native';

import { Spinner } from '../loaders/Spinner';
import { TavroText } from '../TavroText';

interface BusyLabelProps {
  isLoading?: boolean;
  text?: string;
  style?: StyleProp<TextStyle>;
}

/** A button's label, or a small white spinner while the button's work runs. */
export const BusyLabel = ({ isLoading, text, style }: BusyLabelProps) =>
  isLoading ? <Spinner color="white" /> : <TavroText style={style}>{text}</TavroText>;
