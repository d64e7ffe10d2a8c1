import { StyleSheet, type TextStyle } from 'react-native';
import { hairline } from '../../../core/ink';

/** The styles that all fields of the form share. The field that was touched last has a dark frame. */
export const formLook = StyleSheet.create({
  field: { borderWidth: 1, borderColor: hairline, borderRadius: 12, backgroundColor: 'white', alignItems: 'center' },
  focused: { borderColor: '#1f1f68' },
});

/** For a text field within such a frame: browsers would draw another one around it. */
export const frameless: TextStyle = { outlineStyle: 'solid', outlineWidth: 0 };

export interface Focusable {
  isFocused?: boolean;
  onFocus?: () => void;
}
