import { TouchableOpacity, TouchableWithoutFeedback } from 'react-native';

import { ButtonWrapper } from './ButtonWrapper';

/** The toolkit's touchables with the filter against repeated presses. */
export const OncePressable = ButtonWrapper(TouchableOpacity);
export const OncePressableWithoutFeedback = ButtonWrapper(TouchableWithoutFeedback);
